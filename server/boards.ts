import { rankType } from '../src/core/enums/social';
import { reg } from '../src/core/registry';
import type { rankTemp } from '../src/net/records';
import { UNION_BOARD } from '../src/player/activities';
import { playerTiers, rewardOf, unionTiers } from '../src/player/tiers';
import { unionLevel } from '../src/player/union';
import type { Run } from './calendar';
import { features } from './feature';
import type { GameServer } from './GameServer';
import type { Player } from './player';
import { UNRANKED } from './protocol';
import { badgeOf } from './titles';
import { byMerit, membersByUnion } from './unions';

/** Who stands where: players and unions, by whatever a feature says that a board compares. */

declare module './commons' {
  interface Commons {
    /** The last boards of races that are over, by activity id. */
    finals: Record<number, Final>;
  }
}

interface Final {
  players: { id: number; value: string }[];
  unions: (Omit<UnionStanding, 'members' | 'master' | 'expelled'> & {
    members: number[];
    master: number;
    expelled?: number[];
  })[];
}

const PLACES = 50;

type Measure = (player: Player) => string | number;

/** What belongs to no feature alone. */
const measures: Record<number, Measure> = {
  [rankType.GOLD_SPEED]: player => player.goldSpeed,
  [rankType.TALENT_ATTRI]: player => player.strength,
  [rankType.INVESTMENT_COOPERATION_GOLD_SPEED]: player => player.totalCooperationGoldSpeed,
  [rankType.VEHICLE_LOOSE_MONEY]: player => player.looseMoneyReward,
};

function measureOf(game: GameServer, type: number): Measure | undefined {
  for (const feature of features) {
    const measure = feature.board?.(type, game);
    if (measure) return measure;
  }
  return measures[type];
}

/** The server on which a player meets somebody. The made-up people are at home on each. */
export const serverOf = (person: Player, player: Pick<Player, 'serverId'>): number =>
  person.account ? person.serverId : player.serverId;

export const isNeighbour = (person: Player, player: Pick<Player, 'serverId'>): boolean =>
  serverOf(person, player) === player.serverId;

export interface Standing {
  person: Player;
  value: string;
}

/** Everybody with something to show, the best first. */
export function standingsOf(game: GameServer, type: number): Standing[] {
  const final = game.commons.finals[type];
  if (final) {
    const people = peopleOf(game);
    return final.players.flatMap(({ id, value }) => people([id]).map(person => ({ person, value })));
  }
  const measure = measureOf(game, type);
  if (!measure) return [];
  return bestFirst(game.people.map(person => ({ person, value: String(measure(person)) })));
}

/** Whoever has something. Each value is read once: thousands may be on the board. */
const bestFirst = <T extends { value: string }>(board: T[]): T[] =>
  board
    .map(entry => ({ entry, size: Number(entry.value) }))
    .filter(({ size }) => size > 0)
    .sort((a, b) => b.size - a.size)
    .map(({ entry }) => entry);

/** Where he stands on his own server by what he earns. Only who is ahead is counted: each login asks for it. */
export function rankByIncome({ people }: GameServer, player: Player): number {
  const own = Number(player.goldSpeed);
  if (own <= 0) return UNRANKED;
  const place = people.indexOf(player);
  const isAhead = (person: Player, index: number) => {
    const lead = Number(person.goldSpeed) - own;
    return (lead > 0 || (lead === 0 && index < place)) && isNeighbour(person, player);
  };
  return 1 + people.filter(isAhead).length;
}

/** As a player sees it, on his own server. */
export function playerBoard(
  game: GameServer,
  player: Player,
  type: number,
  board = standingsOf(game, type).filter(({ person }) => isNeighbour(person, player)),
) {
  return {
    worldRanks: { rankList: board.slice(0, PLACES).map(({ person, value }) => entryOf(person, value)) },
    myRank: placeOf(board, ({ person }) => person === player),
    value: String(measureOf(game, type)?.(player) ?? 0),
  };
}

export const entryOf = (person: Player, totalAsset: string): rankTemp => ({
  playerId: person.playerId,
  playerName: person.playerName,
  headType: null,
  ...badgeOf(person),
  totalAsset,
});

export interface UnionStanding {
  unionId: number;
  unionName: string;
  experience: number;
  members: Player[];
  master: Player;
  value: string;
  /** Whom it threw out during a race that is over: they share in what it has won. */
  expelled: Player[];
}

export const isWith = (player: Player, { members, expelled }: UnionStanding): boolean =>
  members.includes(player) || expelled.includes(player);

/** What the members of each union have together, the best first. */
export function unionStandings(game: GameServer, type: number): UnionStanding[] {
  const final = game.commons.finals[type];
  if (final) {
    const people = peopleOf(game);
    const { unions } = game.commons;
    return final.unions.flatMap(({ members, master, expelled = [], ...union }) =>
      people([master]).map(person => ({
        ...union,
        // It may have taken another one since.
        unionName: unions[union.unionId]?.unionName ?? union.unionName,
        members: people(members),
        master: person,
        expelled: people(expelled),
      })),
    );
  }
  const measure = measureOf(game, type);
  const membersOf = membersByUnion(game);
  const standings = Object.values(game.commons.unions).map(({ unionId, unionName, experience, ownerId }) => {
    const members = membersOf({ unionName });
    const master = members.find(({ playerId }) => playerId === ownerId) ?? byMerit(members)[0]!;
    const value = measure ? reg.arith.sum(members.map(measure)) : '0';
    return { unionId, unionName, experience, members, master, value, expelled: [] };
  });
  return bestFirst(standings);
}

/**
 * Those of the server that a player's union is from, so that all its members read the same; without one, of his own. Where
 * one of the made-up people leads it, the first of its players says which.
 */
export function localUnions(game: GameServer, player: Player, type: number): UnionStanding[] {
  const standings = unionStandings(game, type);
  const own = standings.find(union => isWith(player, union));
  return unionsOn(homeOf(player, own), standings);
}

const homeOf = (player: Player, own?: UnionStanding): number =>
  ((own && [own.master, ...own.members].find(({ account }) => account)) ?? player).serverId;

const unionsOn = (serverId: number, standings: UnionStanding[]): UnionStanding[] =>
  standings.filter(({ master }) => isNeighbour(master, { serverId }));

/**
 * Who stands where when a race ends: from then on its board stays as it is, whoever grows or changes his union. Whom a union
 * has thrown out since it began, and who has found no other, is paid with the members, as long as they are no more than it
 * may have: a leader who fell out with him could take four days' work from him in the last minute.
 */
export function closeBoard(game: GameServer, type: number, beginTime = 0): void {
  const standings = standingsOf(game, type);
  const players = standings.map(({ person, value }) => ({ id: person.playerId, value }));
  const outcasts = standings
    .map(({ person }) => person)
    .filter(({ account, member, unionName }) => account && !unionName && member.quitTime >= beginTime);
  const unions = unionStandings(game, type).map(({ members, master, ...union }) => ({
    ...union,
    members: members.map(({ playerId }) => playerId),
    master: master.playerId,
    expelled: outcasts
      .filter(({ expelledFrom }) => expelledFrom === union.unionId)
      .slice(0, Math.max(0, unionLevel(union.experience).MaxPeopleNum - members.length))
      .map(({ playerId }) => playerId),
  }));
  game.commons.finals[type] = { players, unions };
}

/** Finds them by their ids; whoever is gone is left out. */
function peopleOf(game: GameServer): (ids: number[]) => Player[] {
  const people = new Map(game.people.map(person => [person.playerId, person]));
  return ids => ids.flatMap(id => people.get(id) ?? []);
}

/** A union on the boards of unions. */
export const rankedUnion = ({ unionId, unionName, experience, members, master, value }: UnionStanding) => ({
  unionId,
  unionName,
  masterName: master.playerName,
  totalEarnMoney: value,
  currentPeopleCount: members.length,
  exp: experience,
});

export function placeOf<T>(board: readonly T[], isOwn: (entry: T) => boolean): number {
  const place = board.findIndex(isOwn);
  return place < 0 ? UNRANKED : place + 1;
}

/** Tells for thousands how each stands on his own server. */
export function ranksOn(standings: readonly Standing[]): (player: Player) => number {
  const ranks = perServer(serverId => {
    const board = standings.filter(({ person }) => isNeighbour(person, { serverId }));
    return new Map(board.map(({ person }, index) => [person, index + 1]));
  });
  return player => ranks(player.serverId).get(player) ?? UNRANKED;
}

/** Reckons up each server once. */
function perServer<T>(reckon: (serverId: number) => T): (serverId: number) => T {
  const known = new Map<number, T>();
  return serverId => {
    if (!known.has(serverId)) known.set(serverId, reckon(serverId));
    return known.get(serverId)!;
  };
}

/**
 * Tells what somebody has won in a race between players, or between unions. Who asks for many keeps the answer: the
 * board is looked up once.
 */
export function winnersOf(game: GameServer, { activity, activityId, tiers: rows }: Run) {
  if (activity.childType !== UNION_BOARD) {
    const rankOf = ranksOn(standingsOf(game, activityId));
    const tiers = playerTiers(rows);
    return (player: Player) => {
      const rank = rankOf(player);
      return { rank, prize: rewardOf(tiers, rank), isPresident: false };
    };
  }
  const standings = unionStandings(game, activityId);
  const ownUnions = new Map(
    standings.flatMap(union => [...union.members, ...union.expelled].map(member => [member, union])),
  );
  const boards = perServer(serverId => unionsOn(serverId, standings));
  const tiers = unionTiers(rows);
  return (player: Player) => {
    const own = ownUnions.get(player);
    const rank = placeOf(boards(homeOf(player, own)), union => union === own);
    const isPresident = own?.master === player;
    return { rank, prize: rewardOf(tiers, rank, isPresident), isPresident };
  };
}
