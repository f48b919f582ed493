import { noticeType } from '../../src/core/enums/home';
import { MOST_LETTERS } from '../../src/player/chat';
import type { Answers, Feature } from '../feature';
import type { GameServer } from '../GameServer';
import { deliver } from '../payments';
import type { Player } from '../player';
import type { Reply } from '../protocol';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { deliverTalk, lineTo, talkOf } from '../talks';
import { toMembers, unionOf } from '../unions';
import { answerOf, gaps, lineOf, speaker } from '../voice';
import { isReadable } from '../wording';

type Line = Reply<'M_ID_SYNC_WORLD_TALK'>;

declare module '../commons' {
  interface Commons {
    /** The latest lines of each union, by its id. */
    unionLines: Record<number, Line[]>;
  }
}

const { WORLD_TALK, UNION_TALK } = noticeType;
const TEST_PAYMENT = '@pay ';
/** What masters of other servers may do here is no talk, and nothing that this one does. */
const COMMAND = /^@(coin|cash|build|recruit|blv|pass|item) /;
const MOST_LINES = 50;
/** Seconds between two lines of one writer, and how many may come in one breath. */
const [BREATH, AT_ONCE] = [3, 3];
/** Seconds for which a line of the made-up people stands, and in which a friend of theirs has his answer. */
const [PAUSE, THOUGHT] = [90, 4];
const [TALK, INVITATION] = [0, 1];

/** When each has drawn breath again. */
const breaths = new WeakMap<Player, number>();

function checkLine({ game, player }: Session, line: string): void {
  demand([...line].length <= MOST_LETTERS, refusals.notNow);
  demand(isReadable(line), refusals.unreadable);
  const rested = Math.max(game.now(), breaths.get(player) ?? 0);
  demand(rested < game.now() + BREATH * AT_ONCE, refusals.tooFast);
  breaths.set(player, rested + BREATH);
}

const answers: Answers = {
  /** Everybody reads a line, its writer too: his client shows none by itself. */
  M_ID_SEND_WORLD_TALK(session, { content, type }) {
    const { player, game } = session;
    if (content.startsWith(TEST_PAYMENT)) {
      deliver(session, Number(content.slice(TEST_PAYMENT.length)));
      return {};
    }
    demand(!COMMAND.test(content), refusals.notOpen);
    demand(player.forbiddenSpeakTime <= game.now(), refusals.muted);
    checkLine(session, content);
    if (type === UNION_TALK) demand(sayInUnion(game, player, content), refusals.noUnion);
    else {
      demand(!type, refusals.notOpen);
      game.talk({ ...speaker(player), type: WORLD_TALK, content, sendTime: game.now() });
    }
    return {};
  },

  /** Who writes is told by the session, whatever the record says. */
  M_ID_SEND_TALK(session, { talk: { receiveId, content, type, tableId } }) {
    const { game, player } = session;
    const friend = game.find(receiveId);
    demand(friend && player.friends.includes(receiveId), refusals.notFriends);
    demand(player.forbiddenSpeakTime <= game.now(), refusals.muted);
    const isInvitation = type === INVITATION;
    demand(isInvitation || !type, refusals.notNow);
    if (!isInvitation) checkLine(session, content);
    const line = lineTo(player, receiveId, isInvitation ? gaps(player.playerName) : content, game.now());
    deliverTalk(game, friend, { ...line, type: isInvitation ? INVITATION : TALK, tableId: tableId ?? null });
    if (game.population.isOne(receiveId)) player.thinking.push({ playerId: receiveId, time: game.now() + THOUGHT });
    return {};
  },

  M_ID_SEND_FRIEND_TALK({ game, player }, { playerId }) {
    player.unread = player.unread.filter(id => id !== playerId);
    return { talkList: talkOf(game, player.playerId, playerId) };
  },

  M_ID_MARK_FRIEND_READ({ player }, { playerId }) {
    player.unread = player.unread.filter(id => id !== playerId);
    return {};
  },
};

function sayInUnion(game: GameServer, person: Player, content: string): boolean {
  const union = unionOf(game, person);
  if (!union) return false;
  const { unionLines } = game.commons;
  const line: Line = { ...speaker(person), type: UNION_TALK, content, sendTime: game.now() };
  unionLines[union.unionId] = [...(unionLines[union.unionId] ?? []), line].slice(-MOST_LINES);
  toMembers(game, person, session => session.push('M_ID_SYNC_WORLD_TALK', line));
  return true;
}

const linesOfUnion = (game: GameServer, person: Player): Line[] =>
  game.commons.unionLines[unionOf(game, person)?.unionId ?? 0] ?? [];

export const chat: Feature = {
  answers,
  begin: () => ({ unread: [], thinking: [] }),
  found: () => ({ talks: {}, unionLines: {} }),
  act(game, person) {
    const now = game.now();
    const isQuiet = (lines: Line[]) => (lines.at(-1)?.sendTime ?? 0) + PAUSE <= now;
    if (isQuiet(game.lines)) {
      game.talk({ ...speaker(person), type: WORLD_TALK, content: lineOf(person), sendTime: now });
    } else if (isQuiet(linesOfUnion(game, person))) sayInUnion(game, person, lineOf(person));
  },
  /** Friends of the town answer when they have thought about it. */
  tick({ game, player }) {
    const isDone = ({ time }: { time: number }) => time <= game.now();
    for (const { playerId } of player.thinking.filter(isDone)) {
      const friend = game.find(playerId);
      if (friend) deliverTalk(game, player, lineTo(friend, player.playerId, answerOf(friend), game.now()));
    }
    if (player.thinking.some(isDone)) player.thinking = player.thinking.filter(thought => !isDone(thought));
  },
  greet(session) {
    const { game, player } = session;
    session.push('M_ID_INIT_WORLD_TALK_LIST', { list: [...game.lines, ...linesOfUnion(game, player)] });
    session.push('M_ID_GET_NOT_READ_CHAT_USER', { playerIds: player.unread });
  },
};
