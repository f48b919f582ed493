import { prize } from '../assets/tables/ids';
import { reg } from '../src/core/registry';
import type { RichAreaFightRecordTemp, RichAreaRankTemp, SelfRichAreaDataTemp } from '../src/net/records';
import { MOST_NOTICES } from '../src/player/businessWar';
import { numberSeats } from '../src/player/seats';
import type { UserMgr } from '../src/player/UserMgr';
import { isOn, runsAt } from './calendar';
import { ofToday } from './day';
import { fight, teamOf } from './fights';
import type { GameServer } from './GameServer';
import { announce, townNews } from './news';
import { countAway } from './participation';
import type { Filled, Player } from './player';
import { earn, noteFinance, passOver } from './purse';
import { badgeOf, updated } from './titles';
import { formulas } from './world';

/** The seats of the rich area: who holds which, what they earn, and how they change hands. */

export interface TakenSeat {
  userId: number;
  talentIds: number[];
  /** Server time up to which it has been paid. */
  since: number;
  /** What they can do together. */
  strength: number;
}

export type SquareSeat = Filled<SelfRichAreaDataTemp>;

declare module './commons' {
  interface Commons {
    /** Held seats by number. */
    seats: Record<number, TakenSeat>;
  }
}

declare module './player' {
  interface Player {
    /** Where nobody can drive him away. */
    square: SquareSeat[];
    seatReports: RichAreaFightRecordTemp[];
    unreadReports: number;
    /** What he has earned on seats is counted in the coins of today. */
    hasSmallCoins: boolean;
    /** The seat from which he was driven last, or 0. */
    lostSeat: number;
  }
}

export const SEATS = numberSeats(reg.db.RichBattleDB).seats;

export const seatsOf = ({ commons }: GameServer, playerId: number): [number, TakenSeat][] =>
  Object.entries(commons.seats).flatMap(([id, seat]) => (seat.userId === playerId ? [[Number(id), seat]] : []));

/** Talents who sit somewhere. */
export const postedOf = (game: GameServer, { playerId, square }: Player): Set<number> =>
  new Set([
    ...seatsOf(game, playerId).flatMap(([, { talentIds }]) => talentIds),
    ...square.flatMap(({ talentId }) => talentId),
  ]);

/** As others see it. With many to tell of, the people are looked up once. */
export function recordOf(game: GameServer, id: number, people?: Map<number, Player>): RichAreaRankTemp {
  const seat = game.commons.seats[id];
  const holder = seat && (people ? people.get(seat.userId) : game.find(seat.userId));
  return {
    id,
    userId: holder?.playerId ?? 0,
    headUrl: holder?.headUrl ?? '',
    nickname: holder?.playerName ?? '',
    totalAttribute: seat?.strength ?? 0,
    getRewardTime: seat?.since ?? 0,
    unionName: holder?.unionName || null,
  };
}

/**
 * Seats that somebody may take from one player in a day, and only until about half are left: he would find him wherever he
 * sits down again, and whoever comes once a day has no more than a few.
 */
const MOST_TAKEN = 5;

/** Those of the town are left to whoever can take them. */
export function hasTakenEnough(game: GameServer, { playerId }: Player, holder: number): boolean {
  const reports = ofToday(game.players.look(holder)?.seatReports ?? [], game.now());
  const taken = reports.filter(({ enmyUserId, isWin }) => isWin && enmyUserId === playerId);
  return taken.length >= Math.min(MOST_TAKEN, seatsOf(game, holder).length);
}

/** The race for what seats bring, by the id of its activity. */
export const SEAT_RACE = 25;

/** What they had brought before it began is no gain in it: whoever comes after weeks and collects once would win it. */
export const seatRaceBegin = (now: number): number =>
  runsAt(now).find(run => run.activity.id === SEAT_RACE && isOn(run, now))?.beginTime ?? 0;

/**
 * What a seat has earned since it was last paid, until now or an earlier time. Whoever asks for many of one holder brings
 * his formulas along.
 */
export function incomeOf(game: GameServer, id: number, known?: UserMgr, until = game.now()): string {
  const [seat, place] = [game.commons.seats[id], SEATS[id]];
  const holder = seat && game.find(seat.userId);
  if (!holder || !place) return '0';
  const user = known ?? formulas(holder);
  const rate = user.getRichStationFinanceAdd(place.stationId, place.pos) ?? 0;
  return user.getSeatIncome(seat.talentIds, rate, until - seat.since);
}

/** How strong everybody was when his teams were counted last. */
const weighed = new WeakMap<Player, number>();

/** Counts anew what his teams can do together, once he has grown: others weigh by it whether to attack. */
export function weighTeams(game: GameServer, player: Player): void {
  if (weighed.get(player) === player.strength) return;
  weighed.set(player, player.strength);
  const own = seatsOf(game, player.playerId);
  if (!own.length) return;
  const user = formulas(player);
  for (const [, seat] of own) seat.strength = user.getDATalentAllAttriValue(seat.talentIds);
}

/** Pays the holder and frees the seat. */
export function leave(game: GameServer, id: number): string {
  const income = vacate(game, id);
  game.broadcast('M_ID_SYNC_RICH_AREA_RANK', recordOf(game, id));
  return income;
}

function vacate(game: GameServer, id: number): string {
  const seat = game.commons.seats[id];
  const holder = seat && game.find(seat.userId);
  if (!holder) return '0';
  const user = formulas(holder);
  const income = incomeOf(game, id, user);
  const early = incomeOf(game, id, user, seatRaceBegin(game.now()));
  delete game.commons.seats[id];
  post(game, holder, seat.talentIds, 0);
  const session = game.online(holder.playerId);
  if (Number(income) === 0) return income;
  if (session) {
    earn(session, prize({ finance: income }));
    passOver(holder, early);
  } else {
    countAway(game, holder, () => {
      holder.finance = reg.arith.add(holder.finance, income);
      noteFinance(holder, income);
      passOver(holder, early);
    });
  }
  return income;
}

function post(game: GameServer, player: Player, talentIds: number[], richareaId: number): void {
  const team = player.talents.filter(({ talentId }) => talentIds.includes(talentId));
  for (const talent of team) talent.richareaId = richareaId;
  game.online(player.playerId)?.push('M_ID_SYNC_TALENT_LIST', { list: team });
}

/**
 * Where a damaged world has lost a seat, its talents would be busy for good; where it knows the player only as he was
 * earlier, they would seem free and go nowhere else.
 */
export function callBack(game: GameServer, player: Player): void {
  const own = seatsOf(game, player.playerId);
  for (const { talentId, richareaId } of player.talents) {
    const [id] = own.find(([, { talentIds }]) => talentIds.includes(talentId)) ?? [0];
    if (richareaId !== id) post(game, player, [talentId], id);
  }
}

/** A free seat is simply taken; for any other there is a fight. */
export function attack(game: GameServer, attacker: Player, talentIds: number[], id: number) {
  const seat = game.commons.seats[id];
  const holder = seat && game.find(seat.userId);
  const fought = holder ? fight(teamOf(attacker, talentIds), teamOf(holder, seat.talentIds), { bothCall: true }) : null;
  // Whoever falls with the last of them has won nothing.
  const isWon = !fought || (fought.felled === fought.enemyTalentList.length && fought.lost < talentIds.length);
  if (isWon) {
    vacate(game, id);
    const strength = formulas(attacker).getDATalentAllAttriValue(talentIds);
    game.commons.seats[id] = { userId: attacker.playerId, talentIds, since: game.now(), strength };
    // A player hears of them behind the answer: the lineup stands until then, and would tell who wins.
    for (const talent of attacker.talents) if (talentIds.includes(talent.talentId)) talent.richareaId = id;
    game.broadcast('M_ID_SYNC_RICH_AREA_RANK', recordOf(game, id));
  }
  if (holder) report(game, attacker, holder, id, isWon);
  const { pos, static: house } = SEATS[id]!;
  if (holder && isWon && pos === 1) announce(game, attacker, townNews.SEAT, house.name);
  return { isWon, fought };
}

/** Of whoever comes in vain only the latest attempt stands: thirty quick ones would hide who has taken a seat. */
function report(game: GameServer, attacker: Player, holder: Player, id: number, isWin: boolean): void {
  const others = holder.seatReports.filter(other => other.isWin || other.enmyUserId !== attacker.playerId);
  const latest = { lastupdatetime: game.now(), richareaId: String(id), isWin, ...attackerOf(attacker) };
  holder.seatReports = [latest, ...others].slice(0, MOST_NOTICES);
  holder.unreadReports++;
  if (isWin) holder.lostSeat = id;
  game.online(holder.playerId)?.push('M_ID_RICH_AREA_FIGHT_RECORD_LIST', reportsFor(game, holder));
}

const attackerOf = (person: Player) => ({
  enmyUserId: person.playerId,
  enmyNickName: person.playerName,
  ...badgeOf(person),
});

/** Who came for his seats, and how many he hasn't read of. */
export const reportsFor = (game: GameServer, { seatReports, unreadReports }: Player) => ({
  list: seatReports.map(report => updated(game, report, report.enmyUserId, attackerOf)),
  newRecord: unreadReports,
});
