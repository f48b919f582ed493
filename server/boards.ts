import { rankType } from '../src/core/enums/social';
import { reg } from '../src/core/registry';
import type { rankTemp } from '../src/net/records';
import { UNION_BOARD } from '../src/player/activities';
import { playerTiers, rewardOf, unionTiers } from '../src/player/tiers';
import type { Run } from './calendar';
import { features } from './feature';
import type { GameServer } from './GameServer';
import type { Player } from './player';
import { UNRANKED } from './protocol';
import { badgeOf } from './titles';
import { byMerit } from './unions';

/** Who stands where: players and unions, by whatever a feature says that a board compares. */

declare module './commons' {
  interface Commons {
    /** The last boards of races that are over, by activity id. */
    finals: Record<number, Final>;
  }
}

interface Final {
  players: { id: number; value: string }[];
  unions: (Omit<UnionStanding, 'members' | 'master'> & { members: number[]; master: number })[];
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
  const board = game.people.map(person => ({ person, value: String(measure(person)) }));
  return board.filter(({ value }) => Number(value) > 0).sort((a, b) => Number(b.value) - Number(a.value));
}

/** The same, on a player's own server. */
export const localStandings = (
  game: GameServer,
  player: Player,
  type: number,
  standings = standingsOf(game, type),
): Standing[] => standings.filter(({ person }) => isNeighbour(person, player));

export function playerBoard(
  game: GameServer,
  player: Player,
  type: number,
  board = localStandings(game, player, type),
) {
  return {
    worldRanks: { rankList: board.slice(0, PLACES).map(({ person, value }) => entryOf(person, value)) },
    myRank: rankAmong(board, player),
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
}

/** What the members of each union have together, the best first. */
export function unionStandings(game: GameServer, type: number): UnionStanding[] {
  const final = game.commons.finals[type];
  if (final) {
    const people = peopleOf(game);
    return final.unions.flatMap(({ members, master, ...union }) =>
      people([master]).map(person => ({ ...union, members: people(members), master: person })),
    );
  }
  const measure = measureOf(game, type);
  // Sorted once: anybody can found a union, and whoever looks at a thousand of them would hold up everybody.
  const membersOf = new Map<string, Player[]>();
  for (const person of game.people) {
    const members = membersOf.get(person.unionName) ?? [];
    members.push(person);
    membersOf.set(person.unionName, members);
  }
  const standings = Object.values(game.commons.unions).map(({ unionId, unionName, experience, ownerId }) => {
    const members = membersOf.get(unionName) ?? [];
    const master = members.find(({ playerId }) => playerId === ownerId) ?? byMerit(members)[0]!;
    const value = measure ? reg.arith.sum(members.map(measure)) : '0';
    return { unionId, unionName, experience, members, master, value };
  });
  return standings.filter(({ value }) => Number(value) > 0).sort((a, b) => Number(b.value) - Number(a.value));
}

/**
 * Those of the server that a player's union is from, so that all its members read the same; without one, of his own. Where
 * one of the made-up people leads it, the first of its players says which.
 */
export function localUnions(
  game: GameServer,
  player: Player,
  type: number,
  standings = unionStandings(game, type),
): UnionStanding[] {
  const own = standings.find(({ members }) => members.includes(player));
  const { serverId } = (own && [own.master, ...own.members].find(({ account }) => account)) ?? player;
  return standings.filter(({ master }) => isNeighbour(master, { serverId }));
}

/** Who stands where when a race ends: from then on its board stays as it is, whoever grows or changes his union. */
export function closeBoard(game: GameServer, type: number): void {
  const players = standingsOf(game, type).map(({ person, value }) => ({ id: person.playerId, value }));
  const unions = unionStandings(game, type).map(({ members, master, ...union }) => ({
    ...union,
    members: members.map(({ playerId }) => playerId),
    master: master.playerId,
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

export const rankAmong = (board: readonly Standing[], player: Player): number =>
  placeOf(board, ({ person }) => person === player);

/**
 * Tells what somebody has won in a race between players, or between unions. Who asks for many keeps the answer: the
 * board is looked up once.
 */
export function winnersOf(game: GameServer, { activity, activityId, tiers: rows }: Run) {
  if (activity.childType !== UNION_BOARD) {
    const standings = standingsOf(game, activityId);
    const tiers = playerTiers(rows);
    return (player: Player) => {
      const board = localStandings(game, player, activityId, standings);
      const rank = rankAmong(board, player);
      return { rank, prize: rewardOf(tiers, rank), isPresident: false };
    };
  }
  const standings = unionStandings(game, activityId);
  const tiers = unionTiers(rows);
  return (player: Player) => {
    const unions = localUnions(game, player, activityId, standings);
    const rank = placeOf(unions, ({ members }) => members.includes(player));
    const isPresident = unions[rank - 1]?.master === player;
    return { rank, prize: rewardOf(tiers, rank, isPresident), isPresident };
  };
}
