import { DAY } from '../src/core/CommonTime';
import { unionPositionType, unionPosts } from '../src/core/enums/rivals';
import { reg } from '../src/core/registry';
import { neededFor, unionLevel } from '../src/player/union';
import { midnightsBetween } from './day';
import type { GameServer } from './GameServer';
import { endUnion, expel, handOver, hasRoom, succeed, tellReplaced, tellRequests, turnAllAway } from './membership';
import type { Player } from './player';
import { byMerit, choosePosts, membersOf, news, report, tellUnion, type Union } from './unions';

declare module './commons' {
  interface Commons {
    /** The midnights before the latest days on which players could come. */
    openDays: number[];
  }
}

const { DEPUTY_MASTER, CREAM, CUSTOM } = unionPositionType;

/** Whoever is away for more days has no time for his union. */
const LONGEST_AWAY = 7;
/** For so many a full union makes room each night: where hundreds play, more of them come and go than it has places. */
const NEWCOMERS = 5;

export const postsOf = ({ experience }: Union): Record<number, number> => {
  const { FuMengZhuCount, JingYingCount } = unionLevel(experience);
  return { [DEPUTY_MASTER]: FuMengZhuCount, [CREAM]: JingYingCount };
};

export function appoint(game: GameServer, union: Union, member: Player, post: number): void {
  member.member.position = post;
  tellRequests(game, member);
  report(game, union, news.APPOINTED, member.playerName, unionPosts[post]!);
}

/** The days before a world began count as if it had been there. */
export const daysBefore = (now: number): number[] => midnightsBetween(now - (LONGEST_AWAY + 1) * DAY, now);

/** The town's own are always about. For all others only days count on which the server was on. */
export const isAbsent = (game: GameServer, { playerId, lastSeen }: Player) =>
  !game.population.isOne(playerId) && lastSeen < game.commons.openDays[0]!;

export function noteToday(game: GameServer): void {
  const { commons, offSince } = game;
  const today = reg.time.getCurZeroTime(game.now());
  const isCatchingUp = Number.isFinite(offSince);
  if (isCatchingUp || commons.openDays.at(-1) === today) return;
  commons.openDays = [...commons.openDays, today].slice(-LONGEST_AWAY - 1);
}

/** At midnight: nobody leads who never comes, and who works hard rises. */
export function renewPosts(game: GameServer, union: Union): void {
  replaceAbsentMaster(game, union);
  if (!game.population.isOne(union.ownerId)) return;
  if (!hasRoom(game, union)) makeRoom(game, union);
  promote(game, union);
}

function replaceAbsentMaster(game: GameServer, union: Union): void {
  // A damaged world may have lost him. Whoever begins anew in his place is no member.
  if (game.find(union.ownerId)?.unionName !== union.unionName) {
    union.ownerId = 0;
    choosePosts(game, union);
    // With him the last one who could let anybody in.
    if (!union.ownerId) endUnion(game, union);
  }
  const master = game.find(union.ownerId);
  if (!master || !isAbsent(game, master)) return;
  const heirs = byMerit(membersOf(game, union)).filter(member => !isAbsent(game, member));
  // What was given to other unions counts as well: a stranger could come for a night, take this one and end it.
  const heir = heirs.find(({ joinTime }) => joinTime <= master.lastSeen) ?? heirs[0];
  if (!heir) {
    turnAllAway(game, union, '很久没有人来了');
    return;
  }
  succeed(game, union, game.find(heir.playerId)!);
  if (!game.population.isOne(heir.playerId)) return;
  union.awaited = master.playerId;
  union.deputies = holdersOf(game, union, DEPUTY_MASTER);
  union.elites = holdersOf(game, union, CREAM);
}

const holdersOf = (game: GameServer, union: Union, post: number): number[] =>
  membersOf(game, union)
    .filter(({ member }) => member.position === post)
    .map(({ playerId }) => playerId);

/**
 * The master whose place was kept leads again. He has not chosen whoever became a deputy in his absence, and may now throw
 * out everybody.
 */
export function restoreMaster(game: GameServer, union: Union): void {
  const master = union.awaited ? game.online(union.awaited)?.player : undefined;
  if (master?.unionName !== union.unionName) return;
  union.awaited = 0;
  handOver(game, union, master);
  const unchosen = holdersOf(game, union, DEPUTY_MASTER).filter(id => !union.deputies?.includes(id));
  for (const id of unchosen) appoint(game, union, game.find(id)!, union.elites?.includes(id) ? CREAM : CUSTOM);
  tellUnion(game, union);
}

/** A full union parts with those who have been away longest, a week at least, but for the master whose place is kept. */
function makeRoom(game: GameServer, union: Union): void {
  const absent = membersOf(game, union).filter(member => member.playerId !== union.awaited && isAbsent(game, member));
  absent.sort((a, b) => a.lastSeen - b.lastSeen);
  for (const { playerId } of absent.slice(0, NEWCOMERS)) expel(game, union, game.find(playerId)!);
}

/**
 * Who works hard for a made-up master gets a post, if need be that of one of the town's own who gave less, or of a player
 * who never comes.
 */
function promote(game: GameServer, union: Union): void {
  const members = byMerit(membersOf(game, union));
  const isPlayer = ({ playerId }: Player) => !game.population.isOne(playerId);
  for (const post of [DEPUTY_MASTER, CREAM]) {
    const best = members.find(member => isPlayer(member) && member.member.position > post && !isAbsent(game, member));
    if (!best || best.member.totalContribution < neededFor(post)) continue;
    const holders = members.filter(({ member }) => member.position === post);
    if (holders.length >= postsOf(union)[post]!) {
      // Whoever has gone for good can't be asked to make way, however much he gave.
      const gone = holders.find(holder => isAbsent(game, holder));
      const last = gone ?? holders.findLast(holder => !isPlayer(holder));
      if (!last || (!gone && members.indexOf(last) < members.indexOf(best))) continue;
      const former = game.find(last.playerId)!;
      former.member.position = best.member.position;
      if (gone) tellReplaced(game, union, former, best, post);
    }
    appoint(game, union, game.find(best.playerId)!, post);
    return;
  }
}
