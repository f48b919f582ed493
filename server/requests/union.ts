import { prize } from '../../assets/tables/ids';
import { HOUR } from '../../src/core/CommonTime';
import { unionPositionType, unionReason } from '../../src/core/enums/rivals';
import { rankType } from '../../src/core/enums/social';
import { nameFault, unionTitle } from '../../src/core/names';
import { reg } from '../../src/core/registry';
import { neededFor } from '../../src/player/union';
import { isSameName } from '../accounts';
import { localUnions, placeOf, rankedUnion } from '../boards';
import type { Answers, Feature } from '../feature';
import type { GameServer } from '../GameServer';
import {
  admit,
  answer,
  apply,
  endUnion,
  expel,
  handOver,
  hasRoom,
  isLeader,
  quit,
  release,
  repeatUnheard,
  sayGoodbye,
  setUnionName,
  tellRequests,
} from '../membership';
import { Pace } from '../Pace';
import { oldUnions } from '../people/oldUnions';
import { anyOf, happens } from '../people/whims';
import type { Player } from '../player';
import { pay } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { endBanquet } from '../unionBanquets';
import { appoint, daysBefore, isAbsent, noteToday, postsOf, renewPosts, restoreMaster } from '../unionPosts';
import {
  freeUnionId,
  memberOf,
  membersByUnion,
  membersOf,
  news,
  newUnion,
  outsider,
  recordOf,
  report,
  stateOf,
  tellUnion,
  type Union,
  unionOf,
} from '../unions';
import { desert } from '../unionWars';
import { isClearName, isReadableNotice, isRude, isUnfitName } from '../wording';

declare module '../player' {
  interface Player {
    /** How many he has thrown out today as a deputy. */
    expelled: number;
  }
}

const { MASTER, DEPUTY_MASTER, CREAM, CUSTOM } = unionPositionType;

/** Whom a deputy may throw out in a day: his master may be asleep, and would come back to an empty union. */
const MOST_EXPELLED = 5;
/** Bytes of the longest text that clients keep. */
const LONGEST = 126;
/** Seconds after which the made-up leaders have thought about a request. */
const THINKING = 10;
/** Seconds after which whoever has left a union is taken by the next: its members read of all who come and go. */
const FAREWELL = 3;
/** Requests by made-up people at one time, and seconds between two: neighbours by number would come one behind the other. */
const [MOST_FANS, APART] = [3, 70];
/** For so long none of them troubles a leader who has turned them all away. */
const PEACE = HOUR;
/** One of so many turns of a made-up person makes him leave, or join another union. */
const RESTLESS = 5000;

const answers: Answers = {
  /** Leaders choose by what those who want in earn: newcomers are ten times as rich within the hour. */
  M_ID_UNION_ALL({ game, player }) {
    const union = unionOf(game, player);
    if (isLeader(player)) tellRequests(game, player);
    return { ...(union && stateOf(game, union)), type: unionReason.UPDATE };
  },

  M_ID_UNION_CREATE(session, { name, weixin, qq, outNotice, isAllowRandomJoin }) {
    const { game, player } = session;
    const { unions } = game.commons;
    demand(!unionOf(game, player), refusals.inUnion);
    checkName(game, name);
    checkTexts(weixin, qq, outNotice);
    pay(session, prize({ diamonds: reg.db.UNION_CREATE_COST ?? 0 }));
    const unionId = freeUnionId(game);
    const texts = { weiXin: weixin, qqMessage: qq, outNotice };
    const union = { ...newUnion(unionId, name), ...texts, isAllowRandomJoin, ownerId: player.playerId };
    unions[unionId] = union;
    admit(game, player, union, MASTER);
    session.afterwards(() => tellUnion(game, union, [player.playerId], unionReason.CREATED));
    return {};
  },

  /** Without an id he goes wherever anybody may. */
  M_ID_UNION_JOIN(session, { unionId }) {
    const { game, player } = session;
    demand(!unionOf(game, player), refusals.inUnion);
    if (unionId) applyTo(session, unionId);
    else joinAny(session);
    return {};
  },

  /** What is said inside stays there. */
  M_ID_UNION_SEARCH({ game, player }, { unionName }) {
    // Comparing an endless text with each name would hold up everybody.
    demand(unionName.length <= LONGEST, refusals.noSuchUnion);
    const union =
      unionOf(game, { unionName }) ?? unionTitled(game, unionName) ?? unionTitled(game, unionName, soundsAlike);
    demand(union, refusals.noSuchUnion);
    const { memberList } = stateOf(game, union);
    const record = recordOf(game, union);
    const isMember = union.unionName === player.unionName;
    return { union: isMember ? record : { ...record, innerNotice: '' }, memberList };
  },

  M_ID_UNION_RANK_LIST({ game, player }) {
    const board = localUnions(game, player, rankType.GOLD_SPEED);
    const myRank = placeOf(board, ({ unionName }) => unionName === player.unionName);
    return { unionList: { worldRanks: board.map(rankedUnion) }, myRank };
  },

  M_ID_UNION_HANDEL_REQUEST(session, { isOneKey, userId, isAgree }) {
    const { game } = session;
    const union = ledBy(session);
    const asked = union.requests.filter(({ playerId }) => isOneKey || playerId === userId);
    demand(asked.length, refusals.alreadyHandled);
    const playerIds = asked.map(({ playerId }) => playerId);
    answer(game, union, playerIds, isAgree);
    const isOfTown = (id: number) => game.population.isOne(id);
    if (isOneKey && !isAgree && playerIds.some(isOfTown)) union.emptied = game.now();
    return {};
  },

  /** One message carries all that a union says of itself; who may change what is decided field by field. */
  M_ID_UNION_MODIFY(session, { name, weixin, qq, outNotice, innerNotice, isAllowRandomJoin }) {
    const { game, player } = session;
    const union = ledBy(session);
    const isRenamed = name !== union.unionName;
    const isMasters = isRenamed || weixin !== union.weiXin || qq !== union.qqMessage || outNotice !== union.outNotice;
    demand(!isMasters || player.member.position === MASTER, refusals.notYourPost);
    checkTexts(weixin, qq, outNotice, innerNotice);
    if (isRenamed) {
      checkName(game, name);
      pay(session, prize({ unionRenameCard: 1 }));
      for (const { playerId } of membersOf(game, union)) setUnionName(game, game.find(playerId)!, name);
    }
    const isNews = innerNotice !== union.innerNotice;
    Object.assign(union, { unionName: name, weiXin: weixin, qqMessage: qq, outNotice, innerNotice, isAllowRandomJoin });
    if (isNews && innerNotice) report(game, union, news.NOTICE, player.playerName);
    tellUnion(game, union);
    return { union: recordOf(game, union) };
  },

  M_ID_UNION_POSITION_SET(session, { userId, position }) {
    const { game, player } = session;
    const union = ledBy(session);
    const member = subordinate(session, userId);
    demand([MASTER, DEPUTY_MASTER, CREAM, CUSTOM].includes(position), refusals.notNow);
    demand(position !== member.member.position, refusals.notNow);
    demand(position > DEPUTY_MASTER || player.member.position === MASTER, refusals.notYourPost);
    if (position > member.member.position) demandLedByPlayer(game, union);
    demand(member.member.totalContribution >= neededFor(position), refusals.tooLittleGiven);
    const posts = postsOf(union)[position] ?? Number.POSITIVE_INFINITY;
    const holders = membersOf(game, union).filter(other => other.member.position === position);
    demand(holders.length < posts, refusals.postsFull);
    if (position === MASTER) handOver(game, union, member);
    else appoint(game, union, member, position);
    tellUnion(game, union);
    return { member: memberOf(member, union) };
  },

  M_ID_UNION_KICK_PLAYER(session, { userId }) {
    const { game, player } = session;
    const union = ledBy(session);
    const member = subordinate(session, userId);
    demandLedByPlayer(game, union);
    if (player.member.position !== MASTER) {
      demand(player.expelled < MOST_EXPELLED, refusals.usedUpToday);
      player.expelled++;
    }
    expel(game, union, member);
    union.banished = [...(union.banished ?? []), userId];
    return {};
  },

  /** Whoever leaves of his own accord leaves half of what he could still spend. */
  M_ID_UNION_QUIT(session) {
    const { game, player } = session;
    const union = ownUnion(session);
    demand(player.member.position !== MASTER, refusals.masterStays);
    quit(game, player, union);
    session.afterwards(() => sayGoodbye(game, player, union, unionReason.LEFT));
    return {};
  },

  M_ID_UNION_DELETE(session) {
    const { game, player } = session;
    const union = ledBy(session);
    demand(player.member.position === MASTER, refusals.notYourPost);
    const members = membersOf(game, union).map(({ playerId }) => game.find(playerId)!);
    endBanquet(game, union);
    for (const member of members) {
      member.contribution = Math.floor(member.contribution / 2);
      release(game, member);
    }
    endUnion(game, union);
    for (const { playerId } of members) desert(game, union, playerId);
    session.afterwards(() => {
      for (const member of members) sayGoodbye(game, member, union, unionReason.DISSOLVED);
    });
    return { unionMessage: null };
  },
};

/** He waits for an answer. */
function applyTo({ game, player }: Session, unionId: number): void {
  const union = game.commons.unions[unionId];
  demand(union, refusals.noSuchUnion);
  demand(hasRoom(game, union), refusals.unionFull);
  demand(union.requests.length < Number(reg.db.UNION_JION_MAX_MEMBER_NUMBER), refusals.requestsFull);
  apply(game, player, union);
}

/** Whoever takes anybody takes him at once, but for those who were thrown out: they have to ask. */
function joinAny(session: Session): void {
  const { game, player } = session;
  demand(player.member.quitTime + FAREWELL <= game.now(), refusals.tooFast);
  const members = membersByUnion(game);
  const open = Object.values(game.commons.unions).filter(
    other =>
      other.isAllowRandomJoin && !other.banished?.includes(player.playerId) && hasRoom(game, other, members(other)),
  );
  // He goes along with somebody from any of them, and so rather to where many are.
  const guide = anyOf(open.flatMap(members).filter(member => !isAbsent(game, member)));
  const union = guide && unionOf(game, guide);
  demand(union, refusals.noOpenUnion);
  admit(game, player, union);
  session.afterwards(() => tellUnion(game, union, [player.playerId]));
}

/** Of a leader's decisions: all members hear of each, and some have many requests to answer. */
const pace = new Pace(1, 60);

export function ownUnion({ game, player }: Session): Union {
  const union = unionOf(game, player);
  demand(union, refusals.noUnion);
  return union;
}

/** The union that the player may decide for. */
export function ledBy(session: Session): Union {
  const union = ownUnion(session);
  demand(isLeader(session.player), refusals.notYourPost);
  pace.keep(session);
  return union;
}

/** A member over whom a leader decides: anybody but himself and the master. */
function subordinate({ game, player }: Session, playerId: number): Player {
  const member = game.find(playerId);
  demand(member && member.unionName === player.unionName, refusals.noSuchPlayer);
  demand(member !== player && member.member.position !== MASTER, refusals.notYourPost);
  return member;
}

/** Where one of the town's own leads, nobody could stop a deputy who throws out everybody, or takes their posts each day. */
const demandLedByPlayer = (game: GameServer, { ownerId }: Union) =>
  demand(!game.population.isOne(ownerId), refusals.notYourPost);

function checkName(game: GameServer, name: string): void {
  demand(isClearName(name), refusals.unreadable);
  demand(!nameFault(name), refusals.nameLength);
  demand(!isUnfitName(name), refusals.unfit);
  demand(!unionTitled(game, name), refusals.unionNameTaken);
}

/** Whoever was told a name doesn't know where it has capitals. */
const soundsAlike = (one: string, other: string) => isSameName(one.toLowerCase(), other.toLowerCase());

/** Screens write the word for a union behind its name, unless the name ends with it: "算盘" and "算盘商会" look the same. */
function unionTitled(game: GameServer, name: string, isMeant = isSameName): Union | undefined {
  const unions = Object.values(game.commons.unions);
  const union = unions.find(({ unionName }) => isMeant(unionTitle(unionName), unionTitle(name)));
  return union && unionOf(game, union);
}

function checkTexts(...texts: string[]): void {
  for (const text of texts) {
    demand(new TextEncoder().encode(text).length <= LONGEST, refusals.nameLength);
    demand(isReadableNotice(text), refusals.unreadable);
    demand(!isRude(text), refusals.unfit);
  }
}

/** The made-up people want to join whoever leads a union of his own, and change theirs now and then. */
function wander(game: GameServer, person: Player): void {
  const union = unionOf(game, person);
  const isRestless = happens(1 / RESTLESS);
  if (union) {
    // Where one of them leads, the last place is never theirs: hundreds of players may look for one.
    const isInTheWay = game.population.isOne(union.ownerId) && !hasRoom(game, union);
    if ((isRestless || isInTheWay) && person.member.position === CUSTOM) quit(game, person, union);
    return;
  }
  const unions = Object.values(game.commons.unions);
  // At the doors of those who have long gone they would wait for good. `find` would have each leader looked through anew.
  const owners = new Set(unions.map(({ ownerId }) => ownerId));
  const leaders = game.players.all.filter(player => owners.has(player.playerId) && !isAbsent(game, player));
  const isLedByPlayer = ({ ownerId }: Union) => leaders.some(({ playerId }) => playerId === ownerId);
  const members = membersByUnion(game);
  const isOpen = (other: Union, places?: number) => hasRoom(game, other, members(other), places);
  const isFan = ({ playerId }: { playerId: number }) => game.population.isOne(playerId);
  const isWelcome = ({ requests, emptied = 0, asked = 0 }: Union) =>
    requests.filter(isFan).length < MOST_FANS && Math.max(emptied + PEACE, asked + APART) <= game.now();
  // By lot: a master who refuses each of them at once would keep them from all younger unions.
  const wanted = anyOf(unions.filter(other => isWelcome(other) && isLedByPlayer(other) && isOpen(other)));
  // Where a player leads, he decides who comes.
  const other = isRestless && unions.find(other => game.population.isOne(other.ownerId) && isOpen(other, 2));
  if (wanted) {
    wanted.asked = game.now();
    apply(game, person, wanted);
  } else if (other) {
    admit(game, person, other);
    tellUnion(game, other);
  }
}

export const union: Feature = {
  answers,
  begin: () => ({ contribution: 0, member: outsider(), welcome: '', joinTime: 0, expelled: 0 }),
  found: now => ({ unions: oldUnions(), openDays: daysBefore(now) }),

  greet(session) {
    const { game, player } = session;
    const union = unionOf(game, player);
    session.push('M_ID_UNION_ALL', { ...(union && stateOf(game, union)), type: unionReason.UPDATE });
    tellRequests(game, player);
    repeatUnheard(session);
  },

  /** Made-up leaders answer, and nobody leads who never comes. At midnight open screens count anew what was done. */
  pulse(game, since) {
    const now = game.now();
    const isNewDay = reg.time.getCurZeroTime(since) !== reg.time.getCurZeroTime(now);
    noteToday(game);
    for (const union of Object.values(game.commons.unions)) {
      restoreMaster(game, union);
      const [first] = union.requests;
      if (first && first.time + THINKING <= now && game.population.isOne(union.ownerId)) {
        answer(game, union, [first.playerId], hasRoom(game, union));
      }
      if (!isNewDay) continue;
      renewPosts(game, union);
      tellUnion(game, union);
    }
  },

  act: wander,
  dawn(player) {
    player.expelled = 0;
  },
};
