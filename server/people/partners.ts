import { MINUTE } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import type { CooperationTemp } from '../../src/net/records';
import { getCompanyScaleGrade, IDLE, oldestOffer, PUBLISHED } from '../../src/player/companies';
import { canCooperate, found, worthOf } from '../companies';
import type { GameServer } from '../GameServer';
import { Pace } from '../Pace';
import type { Player } from '../player';
import type { Session } from '../Session';
import { anyOf } from './whims';

/** Who offers a company to whom, and who would be ready to talk. */

declare module '../player' {
  interface Player {
    /** Offers that he doesn't want to see again. */
    refused: { userid: number; id: number; time: number }[];
  }
}

const PARTNERS = 8;
/** Each reader is told of so many offers to all: where hundreds play his red point would never go out, and hide a friend's. */
const news = new Pace(5 * MINUTE, 5);

/** To one player, or to all. Who can't cooperate yet would be called to a closed door. */
export function publish(game: GameServer, company: CooperationTemp, addressee?: Player | null): void {
  Object.assign(company, {
    status: PUBLISHED,
    cooperationTime: game.now(),
    cooperationId: addressee?.playerId ?? 0,
    cooperationNickName: addressee?.playerName ?? '',
  } satisfies Partial<CooperationTemp>);
  const readers = addressee ? [addressee] : game.players.all;
  for (const reader of readers) {
    if (reader.playerId === company.userid || !canCooperate(reader)) continue;
    const session = game.online(reader.playerId);
    if (session && (addressee || news.allows(session))) session.push('M_ID_COOPERATION_HAVE_NEW_REQUEST', {});
  }
}

/** Offers lapse by themselves. */
export const isOpen = (game: GameServer, { cooperationTime, status }: CooperationTemp): boolean =>
  status === PUBLISHED && cooperationTime >= oldestOffer(game.now());

/** What nobody has taken up can be offered again. */
export function withdrawLapsed(game: GameServer, { cooperations }: Player): void {
  for (const company of cooperations) if (!isOpen(game, company)) company.status = IDLE;
}

export const concerns = ({ cooperationId }: CooperationTemp, { playerId }: Player): boolean =>
  !cooperationId || cooperationId === playerId;

export function offersFor(game: GameServer, player: Player): CooperationTemp[] {
  const oldest = oldestOffer(game.now());
  player.refused = player.refused.filter(({ time }) => time >= oldest);
  // Only that time: whoever offers the same company once more asks anew.
  const isRefused = ({ cooperationTime, id, userid }: CooperationTemp) =>
    player.refused.some(other => other.id === id && other.userid === userid && other.time >= cooperationTime);
  const offers: CooperationTemp[] = [];
  // Each login asks, and thousands have three companies each: those who are away for longer have offered nothing since.
  for (const other of game.people) {
    if (other.playerId === player.playerId || (other.account && other.lastSeen < oldest)) continue;
    for (const offer of other.cooperations) {
      if (isOpen(game, offer) && concerns(offer, player) && !isRefused(offer)) offers.push(offer);
    }
  }
  return offers;
}

/** The list itself is asked for when he looks at it. */
export function tellOffers(session: Session): void {
  const { game, player } = session;
  if (canCooperate(player) && offersFor(game, player).length) session.push('M_ID_COOPERATION_HAVE_NEW_REQUEST', {});
}

/** Companies of about the same size: some of the same industry, and one of a friend. */
export function partnersFor(game: GameServer, player: Player, grade: number, typeId: number): CooperationTemp[] {
  const { population } = game;
  const distance = ({ goldSpeed }: Player) => Math.abs(getCompanyScaleGrade(worthOf(goldSpeed)) - grade);
  const others = population.all.filter(({ playerId }) => !player.friends.includes(playerId));
  const lots = new Map(others.map(person => [person, distance(person) + Math.random()]));
  const nearest = others.sort((a, b) => lots.get(a)! - lots.get(b)!).slice(0, PARTNERS - 1);
  const friend = anyOf(player.friends.filter(id => population.isOne(id)));
  // Whoever is asked for is written with the answer: of two hundred friends only the one who is shown.
  const chosen = [...nearest.map(({ playerId }) => playerId), friend ?? 0];
  const people = chosen.flatMap(id => population.get(id) ?? []);
  return people.map((person, index) => companyOf(person, index % 3 ? undefined : typeId));
}

/** One that he has idle, or a new one. */
export function companyOf(person: Player, wanted?: number): CooperationTemp {
  const idle = person.cooperations.find(
    ({ status, typeId }) => status === IDLE && (wanted === undefined || typeId === wanted),
  );
  if (idle) return idle;
  const typeId = wanted ?? Number(anyOf(Object.keys(reg.db.InvestCompanyDB)));
  const name = `${anyOf(Object.keys(reg.db.InvestNameDB))} ${reg.db.InvestCompanyDB[typeId]!.shortName}`;
  return found(person, name, typeId, worthOf(person.goldSpeed));
}
