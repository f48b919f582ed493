import { ids, prize } from '../assets/tables/ids';
import { HOUR } from '../src/core/CommonTime';
import { unionPositionType, unionReason } from '../src/core/enums/rivals';
import { reg } from '../src/core/registry';
import type { Prize, UnionLevel } from '../src/data/rows';
import type { smUnionAll, UnionBuildingTemp, UnionMemberTemp, UnionTemp } from '../src/net/records';
import { unionLevel } from '../src/player/union';
import type { GameServer } from './GameServer';
import type { Filled, Player } from './player';
import type { MessageName, Reply } from './protocol';
import type { Session } from './Session';
import { gaps, keepLatest } from './talks';
import { titlePlace } from './titles';

/*
 * Unions. Who belongs to one says so himself, by its name: `player.unionName`.
 *
 *     membersOf(game, player)     him and his fellow members, to look at; none without a union
 *     tellMembers(game, player, 'M_ID_…', record)     whoever of them is online hears it
 *     presentOf(game, player)     the sessions of those
 */

declare module './commons' {
  interface Commons {
    /** By their ids. */
    unions: Record<number, Union>;
  }
}

declare module './player' {
  interface Player {
    /** What he did for his union and has not spent yet. */
    contribution: number;
    member: Membership;
  }
}

type Membership = Filled<
  Pick<
    UnionMemberTemp,
    | 'unionId'
    | 'position'
    | 'constructID'
    | 'lastBuildingTime'
    | 'totalContribution'
    | 'totalBuildingMoney'
    | 'buildingTimes'
    | 'quitTime'
  >
>;

export interface Union
  extends Pick<
    UnionTemp,
    | 'unionId'
    | 'unionName'
    | 'outNotice'
    | 'innerNotice'
    | 'experience'
    | 'weiXin'
    | 'qqMessage'
    | 'isAllowRandomJoin'
    | 'wealth'
  > {
  /** 0 until the founders have chosen somebody. */
  ownerId: number;
  /** The master who stayed away, while one of the town's own leads in his place. */
  awaited?: number;
  /** The deputies and the elites whom he had. */
  deputies?: number[];
  elites?: number[];
  buildings: UnionBuildingTemp[];
  /** Who wants in, and since when. */
  requests: { playerId: number; time: number }[];
  /** Whom its leaders have thrown out, until they let him in again. */
  banished?: number[];
  /** When its leaders last turned away all of them at once, some of the town's own among them. */
  emptied?: number;
  /** When one of the town's own last asked to be let in. */
  asked?: number;
  news: { type: number; content: string; sendTime: number }[];
}

/** What can be told of a union, by the numbers of the notices. */
export const news = {
  JOINED: 101,
  LEFT: 102,
  EXPELLED: 103,
  APPOINTED: 104,
  HANDED_OVER: 105,
  BUILT: 106,
  DONATED: 107,
  BUILDING_LEVEL: 108,
  LEVEL: 109,
  BOSS_OPENED: 110,
  BOSS_KILLED: 111,
  BANQUET: 112,
  NOTICE: 113,
};
const MOST_NEWS = 50;
/** What every member does each day. Sixty of them would leave no room for who came, who went and who leads. */
const CHORES = [news.BUILT, news.DONATED];
const MOST_CHORES = 20;
/** Costs nothing, and may go on all day: only the latest of each kind stands there, and isn't told again within the hour. */
const AT_WILL = [news.JOINED, news.LEFT, news.EXPELLED, news.APPOINTED, news.NOTICE];

type Named = Pick<Player, 'unionName'>;

export const newUnion = (unionId: number, unionName: string): Union => ({
  unionId,
  unionName,
  ownerId: 0,
  outNotice: '',
  innerNotice: '',
  weiXin: '',
  qqMessage: '',
  isAllowRandomJoin: true,
  experience: 0,
  wealth: 0,
  buildings: [...new Set(Object.values(reg.db.UnionBuilding).map(({ ID }) => ID))].map(buildingId => ({
    buildingId,
    exp: 0,
    lv: 1,
  })),
  requests: [],
  news: [],
});

export const outsider = (): Membership => ({
  unionId: 0,
  position: unionPositionType.CUSTOM,
  constructID: 0,
  lastBuildingTime: 0,
  totalContribution: 0,
  totalBuildingMoney: '0',
  buildingTimes: 0,
  quitTime: 0,
});

/** By the time, or boards of races that are over would show the new one in the place of one that has ended. */
export const freeUnionId = (game: GameServer): number =>
  Math.max(game.now(), 1 + Math.max(0, ...Object.keys(game.commons.unions).map(Number)));

/** The first who asks here has its founders choose a leader: in `commons.unions` an old one may still lack him. */
export function unionOf(game: GameServer, { unionName }: Named): Union | undefined {
  if (!unionName) return undefined;
  const union = Object.values(game.commons.unions).find(other => other.unionName === unionName);
  if (union && !union.ownerId) choosePosts(game, union);
  return union;
}

/** What a player's union may do; null without one. */
export function levelOf(game: GameServer, player: Named): UnionLevel | null {
  const union = unionOf(game, player);
  return union ? unionLevel(union.experience) : null;
}

/** The members of a union, of a player's own for example. Who is to be changed is asked of `game.find`. */
export function membersOf(game: GameServer, { unionName }: Named): Player[] {
  if (!unionName) return [];
  const isMember = (person: Player) => person.unionName === unionName;
  // Without a list of everybody: thousands may live here, and each second many ask.
  return [...game.players.all.filter(isMember), ...game.population.all.filter(isMember)];
}

/** For who looks at many: anybody can found a union, and to go through thousands for each of them would hold up everybody. */
export function membersByUnion(game: GameServer): (union: Named) => Player[] {
  const members = new Map<string, Player[]>();
  for (const person of game.people) {
    const others = members.get(person.unionName);
    if (others) others.push(person);
    else members.set(person.unionName, [person]);
  }
  return ({ unionName }) => members.get(unionName) ?? [];
}

/** Only players with an account are ever online. */
export const presentOf = (game: GameServer, { unionName }: Named): Session[] =>
  game.present.filter(({ player }) => player.unionName === unionName);

export const tellMembers = <M extends MessageName>(game: GameServer, union: Named, name: M, record: Reply<M>): void =>
  game.broadcast(name, record, presentOf(game, union));

/** Diamonds for the first union of his life. He was promised them where he looked for one. */
export const firstPresent = ({ member }: Player): number =>
  member.quitTime ? 0 : Number(reg.db.UNION_FIRST_JOIN_REWARD);

/**
 * After whatever changes a union: nobody goes on with an old copy. A newcomer is told why he hears of it, and then what
 * it has brought him.
 */
export function tellUnion(game: GameServer, union: Union, newcomers: number[] = [], why = unionReason.JOINED): void {
  const present = presentOf(game, union);
  if (!present.length) return;
  const state = stateOf(game, union);
  const isNew = ({ player }: Session) => newcomers.includes(player.playerId);
  const others = present.filter(session => !isNew(session));
  game.broadcast('M_ID_UNION_ALL', { ...state, type: unionReason.UPDATE }, others);
  for (const session of present.filter(isNew)) {
    session.push('M_ID_UNION_ALL', { ...state, type: why });
    const diamonds = firstPresent(session.player);
    if (diamonds) session.push('M_ID_RANDOM_REWARD', { reward: prize({ diamonds }) });
  }
}

export function stateOf(game: GameServer, union: Union): Pick<smUnionAll, 'union' | 'buildingList' | 'memberList'> {
  const members = membersOf(game, union);
  return {
    union: recordOf(game, union, members),
    buildingList: union.buildings,
    memberList: members.map(member => memberOf(member, union)),
  };
}

export function recordOf(game: GameServer, union: Union, members = membersOf(game, union)): UnionTemp {
  const { unionId, unionName, outNotice, innerNotice, experience, ownerId, weiXin, qqMessage } = union;
  const speed = reg.arith.sum(members.map(({ goldSpeed }) => goldSpeed));
  return {
    unionId,
    unionName,
    outNotice,
    innerNotice,
    weiXin,
    qqMessage,
    isAllowRandomJoin: union.isAllowRandomJoin,
    wealth: union.wealth,
    experience,
    lv: unionLevel(experience).Lv,
    ownerId,
    ownerNickName: game.look(ownerId)?.playerName ?? '',
    currentPeopleCount: members.length,
    totalEarnGold: speed,
    exist: true,
  };
}

/** A player as his union sees him; without one the id of his union is 0. */
export const memberOf = (player: Player, union?: Union): UnionMemberTemp => ({
  ...player.member,
  unionId: union?.unionId ?? 0,
  userId: player.playerId,
  nickName: player.playerName,
  headUrl: player.headUrl,
  goldSpeed: player.goldSpeed,
  contribution: player.contribution,
  titleId: player.identityId,
  titleName: titlePlace(player),
});

/** The same, for himself. */
export const tellMember = (session: Session): void =>
  session.push('M_ID_SYNC_SELF_MEMBER', { member: memberOf(session.player, unionOf(session.game, session.player)) });

/** What somebody's work brings his union. Whoever lets him work tells the others of it. */
export function enrich(game: GameServer, player: Player, goods: number, count: number): void {
  const union = unionOf(game, player);
  if (!union) return;
  if (goods === ids.unionWealth) union.wealth += count;
  else {
    const { Lv } = unionLevel(union.experience);
    union.experience += count;
    const reached = unionLevel(union.experience).Lv;
    if (reached > Lv) report(game, union, news.LEVEL, reached);
  }
}

/** What somebody without a client gets for his work. Goods other than these he has no use for. */
export function credit(game: GameServer, person: Player, reward: Prize): void {
  for (const { typeId, count } of reg.goods.CreatePrize(reward)) {
    if (typeId === ids.contribution) {
      person.contribution += Number(count);
      person.member.totalContribution += Number(count);
    } else if (typeId === ids.unionExp || typeId === ids.unionWealth) enrich(game, person, typeId, Number(count));
  }
}

/** Puts a line into the news of a union; the values go where its sentence has gaps. */
export function report(game: GameServer, union: Union, type: number, ...values: (string | number)[]): void {
  const line = { type, content: gaps(...values), sendTime: game.now() };
  const isSame = (other: typeof line) => other.type === type && other.content === line.content;
  const former = AT_WILL.includes(type) ? union.news.find(isSame) : undefined;
  if (former) union.news.splice(union.news.indexOf(former), 1);
  const isChore = CHORES.includes(type);
  union.news.push(line);
  keepLatest(union.news, isChore ? MOST_CHORES : MOST_NEWS, other => CHORES.includes(other.type) === isChore);
  if (!former || former.sendTime + HOUR <= line.sendTime) tellMembers(game, union, 'M_ID_SYNC_WORLD_TALK', line);
}

/** Who gave most leads, the next ones help him. Without members nobody does. */
export function choosePosts(game: GameServer, union: Union): void {
  const { MASTER, DEPUTY_MASTER, CREAM, CUSTOM } = unionPositionType;
  const { FuMengZhuCount, JingYingCount } = unionLevel(union.experience);
  const posts = [MASTER, ...Array(FuMengZhuCount).fill(DEPUTY_MASTER), ...Array(JingYingCount).fill(CREAM)];
  for (const [place, { playerId, member }] of byMerit(membersOf(game, union)).entries()) {
    const post = posts[place] ?? CUSTOM;
    // To get to know everybody would take a while.
    if (member.position !== post) game.find(playerId)!.member.position = post;
    if (!place) union.ownerId = playerId;
  }
}

export const byMerit = (members: Player[]): Player[] =>
  members.toSorted((a, b) => b.member.totalContribution - a.member.totalContribution || b.strength - a.strength);
