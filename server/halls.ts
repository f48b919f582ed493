import { DAY } from '../src/core/CommonTime';
import { fameType } from '../src/core/enums/social';
import type { FameTemp } from '../src/net/records';
import { isNeighbour, type Standing } from './boards';
import { defendersOf } from './fights';
import type { GameServer } from './GameServer';
import type { Player } from './player';
import type { Session } from './Session';
import { titlePlace } from './titles';
import { unionOf } from './unions';

declare module './player' {
  interface Player {
    /** How often somebody bowed to him in the hall of fame. */
    popularity: number;
    /** He has bowed today. */
    hasWorship: boolean;
  }
}
declare module './commons' {
  interface Commons {
    /** Champions by hall, the latest first. */
    halls: Record<number, Champion[]>;
  }
}

interface Champion extends FameTemp {
  /** Where he has won; those who were there before the first player are known on all servers. */
  serverId?: number;
}

/** Halls that had champions before the first player came; the last one waits for its first. */
const OLD_HALLS = 8;
const FORMER = 3;
/** So many are remembered in each, about those of a year. Every client hears of all of them at each login. */
const REMEMBERED = 100;

/** Seconds. Each time everybody hears of all halls, and a champion may found and dissolve unions without end. */
const PAUSE = 10;
/** Towns that haven't heard yet how a champion looks by now. */
const behind = new WeakSet<GameServer>();
/** When each may hear of it again. */
const rested = new WeakMap<GameServer, number>();

/** On each server the first of a race's board enters the hall that it leads to, and everybody hears of it. */
export function crown(game: GameServer, kind: number, board: readonly Standing[]): void {
  hallsOf(game);
  for (const { serverId } of game.servers) {
    const best = board.find(({ person }) => isNeighbour(person, { serverId }));
    if (best) enterHall(game, kind, best.person, best.value, { serverId });
  }
  for (const session of game.present) tellHalls(session);
}

/** A champion is seen there as he is by now. */
export function showInHalls(game: GameServer, player: Player): void {
  const entries = Object.values(game.commons.halls).flat();
  const own = entries.filter(({ playerId }) => playerId === player.playerId);
  if (!own.length) return;
  for (const entry of own) Object.assign(entry, portrait(player));
  behind.add(game);
  showLatest(game);
}

/** At once, but not again and again. */
export function showLatest(game: GameServer): void {
  if (!behind.has(game) || game.now() < (rested.get(game) ?? 0)) return;
  behind.delete(game);
  rested.set(game, game.now() + PAUSE);
  for (const session of game.present) tellHalls(session);
}

const portrait = (player: Player) => ({
  playerName: player.playerName,
  headUrl: player.headUrl,
  titleId: player.identityId,
  titleName: titlePlace(player),
  city: player.city,
  unionName: player.unionName,
});

export function tellHalls(session: Session): void {
  const kinds = Object.keys(hallsOf(session.game)).map(Number);
  const hallOfFameList = kinds.map(kind => ({ fameType: kind, fameList: championsFor(session, kind) }));
  session.push('M_ID_SYNC_HALL_OF_FAME', { hallOfFameList, hasWorship: session.player.hasWorship });
}

/** Those whom a player finds in a hall, the latest first. */
export const championsFor = ({ game, player }: Session, kind: number): FameTemp[] =>
  (game.commons.halls[kind] ?? [])
    .filter(({ serverId = player.serverId }) => serverId === player.serverId)
    .map(({ serverId, ...entry }) => entry);

function enterHall(
  game: GameServer,
  kind: number,
  champion: Player,
  totalAsset: string,
  { serverId, enterTime = game.now() }: Partial<Champion>,
): void {
  const { halls } = game.commons;
  const [talent] = defendersOf(champion).talents;
  const car = champion.vehicles.find(({ talentId }) => talentId === talent?.talentId) ?? champion.vehicles.at(-1);
  const entry: Champion = {
    ...portrait(champion),
    playerId: champion.playerId,
    totalAsset,
    enterTime,
    serverId,
    likeValue: champion.popularity,
    talentId: talent?.talentId ?? null,
    vehicleTypeId: car?.typeId ?? null,
    vehicleLevel: car?.lv ?? null,
  };
  halls[kind] = [entry, ...(halls[kind] ?? [])].slice(0, REMEMBERED);
}

function hallsOf(game: GameServer): Record<number, Champion[]> {
  const { halls } = game.commons;
  if (!Object.keys(halls).length) remember(game);
  return halls;
}

/** The town has a past. The halls of the unions are for their masters. */
function remember(game: GameServer): void {
  const heroes = game.population.some(OLD_HALLS, OLD_HALLS);
  const masters = Object.values(game.commons.unions).flatMap(
    union => game.find(unionOf(game, union)?.ownerId ?? 0) ?? [],
  );
  for (const hero of [...heroes, ...masters]) hero.popularity ||= 20 + (hero.playerId % 97);
  for (let kind = 1; kind <= OLD_HALLS; kind++) {
    const champions = kind < fameType.FAME_TYPE_7 ? heroes : masters;
    for (let week = FORMER; week > 0; week--) {
      const hero = champions[(kind + week) % champions.length]!;
      enterHall(game, kind, hero, hero.goldSpeed, { enterTime: game.now() - 7 * week * DAY });
    }
  }
}
