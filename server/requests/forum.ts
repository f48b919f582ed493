import { HOUR, MINUTE } from '../../src/core/CommonTime';
import { systemOpenId } from '../../src/core/enums/home';
import { forumEnd, forumNews } from '../../src/core/enums/rivals';
import { reg } from '../../src/core/registry';
import type { ForumMemberTemp, ForumRewardTemp, ForumTemp } from '../../src/net/records';
import { nextSkill } from '../../src/player/forum';
import { sum } from '../../src/player/values';
import { tellGoldSpeed } from '../earnings';
import type { Answers, Feature } from '../feature';
import { defendersOf } from '../fights';
import type { GameServer } from '../GameServer';
import { announce, townNews } from '../news';
import { anyOf, happens } from '../people/whims';
import type { Player } from '../player';
import { count, demandOpened, hasReached } from '../progress';
import { pay } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { sendOtherData } from '../state';
import { portraitOf } from '../titles';

declare module '../commons' {
  interface Commons {
    forums: ForumTemp[];
  }
}

declare module '../player' {
  interface Player {
    /** Levels, one for each profession. */
    forumSkills: number[];
    /** What he earned in forums and has not confirmed yet, the oldest first. It is his already. */
    forumRewards: ForumRewardTemp[];
  }
}

const SEATS = 3;
const MOST_EVENTS = 50;
/** The chairman gets a fifth more than his guests, in whole points. */
const CHAIRMAN = [6, 5] as const;

/** How many forums the town's people hold, and how likely each of them does something when it is his turn. */
const [FEWEST, MOST] = [4, 8];
const chances = { open: 1 / 300, sit: 1 / 20, challenge: 1 / 200 };

/** Seconds that somebody argues before he is sent away. The whole town hears of it, and nobody must hear of nothing else. */
const ARGUMENT = 3;
/** Seconds in which nobody can have meant to challenge whoever has just sat down: he saw a free seat. */
const GLANCE = 2;
/** When each of them is done. */
const arguing = new WeakMap<Player, number>();

const answers: Answers = {
  M_ID_TOPFORUM_GET_SKILL: ({ player }) => ({
    forumSkill: player.forumSkills.map((level, index) => ({ skillid: index + 1, level })),
  }),

  /** First where somebody can still sit down, and learns most. */
  M_ID_TOPFORUM_GET_ALLINFO: ({ game, player }) => ({
    Forum: game.commons.forums.toSorted((a, b) => Number(isFull(a)) - Number(isFull(b)) || rateOf(b) - rateOf(a)),
    reward: player.forumRewards[0],
  }),

  M_ID_TOPFORUM_GET_FORUM_INFO: ({ game }, { id }) => ({ Forum: forumOf(game, id) }),

  M_ID_TOPFORUM_CREATE_FORUM(session) {
    const { game, player } = session;
    demandOpened(player, systemOpenId.SYSTEM_TOP_FORUM);
    demand(!isInForum(game, player), refusals.busy);
    pay(session, reg.db.CREATE_FORUM_COST);
    open(game, player);
    count(session, 'forumSeats');
    return {};
  },

  M_ID_TOPFORUM_JOIN_FORUM(session, { id, pos }) {
    const { game, player } = session;
    demandOpened(player, systemOpenId.SYSTEM_TOP_FORUM);
    const forum = forumOf(game, id);
    demand(pos < SEATS, refusals.notNow);
    demand(!isInForum(game, player), refusals.busy);
    demand((arguing.get(player) ?? 0) <= game.now(), refusals.tooFast);
    demand((seatAt(forum, pos)?.joinTs ?? 0) + GLANCE <= game.now(), refusals.seatLost);
    const holder = holderOf(game, forum, pos);
    const isJoined = Number(takeSeat(game, forum, pos, player));
    if (!isJoined) arguing.set(player, game.now() + ARGUMENT);
    count(session, 'forumSeats', isJoined);
    if (!holder) return { isJoined };
    return { isJoined, ...portraitOf(holder), goldSpeed: holder.goldSpeed };
  },

  M_ID_TOPFORUM_USE_VIPCARD(session) {
    const { game, player } = session;
    const forum = game.commons.forums.find(({ member }) => seatOf(member, player));
    const isOver = player.forumRewards.at(-1)?.type === forumEnd.ENDED;
    demand(forum, isOver ? refusals.forumOver : refusals.seatLost);
    const seat = seatOf(forum.member, player)!;
    demand(seat.vipEndTs <= game.now(), refusals.notNow);
    pay(session, `${reg.goods.GOODS_ID_PROTECT_CARD}=1`);
    seat.vipEndTs = game.now() + HOUR;
    tell(game, forum, forumNews.PROTECTED, player);
    return {};
  },

  M_ID_TOPFORUM_SKILL_UPGRADE(session, { skillId }) {
    const { player } = session;
    const { forumSkills } = player;
    demand(skillId === nextSkill(sum(forumSkills)), refusals.notNow);
    const level = forumSkills[skillId - 1]!;
    const price = reg.db.FORUM_SKILL_UPGRADE_NEED_EXPS[level];
    demand(price !== undefined, refusals.skillTop);
    demand(player.forumExp >= price, refusals.noCurrency);
    player.forumExp -= price;
    forumSkills[skillId - 1] = level + 1;
    tellGoldSpeed(session);
    return { forumSkill: { skillid: skillId, level: level + 1 }, curForumExp: player.forumExp };
  },

  M_ID_TOPFORUM_GET_REWARD(session) {
    session.player.forumRewards.shift();
    session.afterwards(() => tellReward(session));
    return {};
  },
};

function forumOf(game: GameServer, id: number): ForumTemp {
  const forum = game.commons.forums.find(({ createUid }) => createUid === id);
  demand(forum && forum.endTs > game.now(), refusals.forumOver);
  return forum;
}

const isFull = ({ member }: ForumTemp) => member.length >= SEATS;

/** What a minute there is worth. */
const rateOf = ({ titleId }: ForumTemp): number => reg.db.StatusDB[titleId ?? 0]?.forumExp ?? 0;

const seatOf = (members: ForumMemberTemp[], { playerId }: Player) => members.find(({ member }) => member === playerId);

const isInForum = ({ commons }: GameServer, player: Player) =>
  commons.forums.some(({ createUid, member }) => createUid === player.playerId || seatOf(member, player));

const seatAt = ({ member }: ForumTemp, pos: number) => member.find(seat => seat.pos === pos);

function holderOf(game: GameServer, forum: ForumTemp, pos: number): Player | undefined {
  const seat = seatAt(forum, pos);
  return seat && game.find(seat.member);
}

/** As he is shown to the others. */
function portrait(player: Player) {
  const [strongest] = defendersOf(player).talents;
  return { ...portraitOf(player), strongestTalentId: strongest?.talentId ?? null };
}

/** Whoever looks in sees him as he is by now. */
export function showInForums(game: GameServer, player: Player): void {
  for (const forum of game.commons.forums) {
    const place = forum.createUid === player.playerId ? forum : seatOf(forum.member, player);
    if (!place) continue;
    Object.assign(place, portrait(player));
    game.broadcast('M_ID_TOPFORUM_SYNC_FORUM', { forum });
  }
}

function open(game: GameServer, player: Player): void {
  const endTs = game.now() + Number(reg.db.PER_FORUM_TOTAL_TIME);
  const forum = { ...portrait(player), createUid: player.playerId, endTs, member: [], dynamic: [] };
  game.commons.forums.push(forum);
  tell(game, forum, forumNews.OPENED, player);
  announce(game, player, townNews.FORUM);
}

/** Whoever sits there defends himself: the higher identity counts, then the higher income. */
function takeSeat(game: GameServer, forum: ForumTemp, pos: number, player: Player): boolean {
  const seat = seatAt(forum, pos);
  const holder = holderOf(game, forum, pos);
  demand(!seat || seat.vipEndTs <= game.now(), refusals.seatProtected);
  if (holder && !beats(player, holder)) {
    // Of whoever argues in vain only the latest attempt stands: fifty would hide who has sat down.
    forum.dynamic = forum.dynamic.filter(
      ({ type, param1 }) => type !== forumNews.SENT_AWAY || param1 !== player.playerName,
    );
    tell(game, forum, forumNews.SENT_AWAY, player, holder);
    return false;
  }
  forum.member = forum.member.filter(other => other !== seat);
  forum.member.push({
    ...portrait(player),
    pos,
    member: player.playerId,
    joinTs: game.now(),
    vipEndTs: 0,
    goldSpeed: player.goldSpeed,
  });
  tell(game, forum, holder ? forumNews.TOOK_SEAT : forumNews.JOINED, player, holder);
  if (seat) {
    const expulsion = { type: forumEnd.DRIVEN_OUT, param1: game.now(), param2: player.playerName };
    settle(game, seat.member, earned(forum, seat.joinTs, game.now()), expulsion);
  }
  return true;
}

const beats = (one: Player, other: Player) =>
  one.identityId === other.identityId
    ? reg.arith.isBig(one.goldSpeed, other.goldSpeed)
    : one.identityId > other.identityId;

/** Notes what has happened, and shows the forum to everybody. */
function tell(game: GameServer, forum: ForumTemp, type: number, { playerName }: Player, other?: Player): void {
  forum.dynamic.push({ ts: game.now(), type, param1: playerName, param2: other?.playerName ?? '' });
  forum.dynamic = forum.dynamic.slice(-MOST_EVENTS);
  game.broadcast('M_ID_TOPFORUM_SYNC_FORUM', { forum });
}

function earned(forum: ForumTemp, from: number, until: number) {
  const time = Math.floor((until - from) / MINUTE);
  return { time, isChairman: 0, addForumExp: time * rateOf(forum) };
}

function end(game: GameServer, forum: ForumTemp): void {
  const { createUid, endTs, member } = forum;
  game.commons.forums = game.commons.forums.filter(other => other !== forum);
  const { time, addForumExp } = earned(forum, endTs - Number(reg.db.PER_FORUM_TOTAL_TIME), endTs);
  const [times, parts] = CHAIRMAN;
  settle(game, createUid, { time, isChairman: 1, addForumExp: Math.floor((addForumExp * times) / parts) });
  for (const seat of member) settle(game, seat.member, earned(forum, seat.joinTs, endTs));
  game.broadcast('M_ID_TOPFORUM_SYNC_FORUM', { forum });
}

function settle(
  game: GameServer,
  playerId: number,
  gain: Pick<ForumRewardTemp, 'time' | 'isChairman' | 'addForumExp'>,
  how: Pick<ForumRewardTemp, 'type' | 'param1' | 'param2'> = { type: forumEnd.ENDED, param1: null, param2: null },
): void {
  const player = game.players.get(playerId);
  if (!player) return;
  player.forumExp += gain.addForumExp;
  player.forumRewards.push({ ...gain, ...how });
  const session = game.online(playerId);
  if (!session) return;
  sendOtherData(session);
  tellReward(session);
}

/** One at a time; the next one follows when he has confirmed it. */
function tellReward(session: Session): void {
  const [forum] = session.player.forumRewards;
  if (forum) session.push('M_ID_TOPFORUM_SYNC_REWARD', { forum });
}

/**
 * People leave the last free seat of a forum to others, and argue for one now and then. Where so many play that all seats
 * are taken, somebody opens one more forum, and leaves it to them: the weak could drive nobody away.
 */
function visit(game: GameServer, person: Player): void {
  const { forums } = game.commons;
  if (isInForum(game, person) || !hasReached(person, systemOpenId.SYSTEM_TOP_FORUM)) return;
  if (forums.length < FEWEST || forums.every(isFull) || (forums.length < MOST && happens(chances.open))) {
    open(game, person);
    return;
  }
  const forum = anyOf(forums)!;
  const free = [0, 1, 2].filter(pos => !seatAt(forum, pos));
  const ofTown = forums.filter(({ createUid }) => game.population.isOne(createUid));
  if (free.length > 1 && ofTown.length <= MOST && happens(chances.sit)) takeSeat(game, forum, anyOf(free)!, person);
  const rival = anyOf(forum.member.filter(seat => seat.vipEndTs <= game.now()));
  if (rival && happens(chances.challenge) && !isInForum(game, person)) takeSeat(game, forum, rival.pos, person);
}

export const forum: Feature = {
  answers,
  begin: () => ({ forumSkills: [0, 0, 0, 0, 0], forumRewards: [] }),
  found: () => ({ forums: [] }),
  pulse(game) {
    for (const over of game.commons.forums.filter(({ endTs }) => endTs <= game.now())) end(game, over);
  },
  act: visit,
};
