import { MINUTE } from '../../src/core/CommonTime';
import { noticeType } from '../../src/core/enums/home';
import { MOST_LETTERS } from '../../src/player/chat';
import type { Answers, Feature } from '../feature';
import { isAwake } from '../friends';
import type { GameServer } from '../GameServer';
import { stopNotice } from '../notice';
import { Pace } from '../Pace';
import { deliver } from '../payments';
import { answerOf, lineAmongMembers, lineOf } from '../people/voice';
import { anyOf } from '../people/whims';
import type { Player } from '../player';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { deliverTalk, gaps, keepAmong, type Line, linesAmong, lineTo, speaker, talkOf } from '../talks';
import { updated } from '../titles';
import { tellMembers, type Union, unionOf } from '../unions';
import { isReadable } from '../wording';

const { WORLD_TALK, UNION_TALK } = noticeType;
const TEST_PAYMENT = '@pay ';
/** Shows the writer what everybody is told before the server stops. */
const TEST_STOP = '@stop';
/** What masters of other servers may do here is no talk, and nothing that this one does. */
const COMMAND = /^@(coin|cash|build|recruit|blv|pass|item) /;
const MOST_LINES = 50;
/** Of one writer's lines: to the whole town, and among friends and members, who chat in short ones. */
const [townPace, closePace] = [new Pace(3, 3), new Pace(1, 10)];
/** The same in the long run: whoever went on for minutes would be all that anybody reads there. */
const [townBreath, unionBreath] = [new Pace(30, 40), new Pace(20, 60)];
/** Seconds in which a friend among the made-up people has his answer, if he is up. */
const THOUGHT = 4;
/** Seconds for which their last line stands, in the town and among the members of a union; at most twice as long. */
const [PAUSE, REST] = [70, 200];
/** So much of the talk was there before the first who listens. */
const EARLIER = 8;
/** News run through the town again for whoever logs in, so only the latest are told. */
const MOST_NEWS = 3;
const [TALK, INVITATION] = [0, 1];

function checkLine(session: Session, line: string, ...paces: Pace[]): void {
  demand([...line].length <= MOST_LETTERS, refusals.notNow);
  demand(isReadable(line), refusals.unreadable);
  for (const pace of paces) pace.keep(session);
}

const hasJustInvited = ({ game, player: { playerId } }: Session, friend: number) =>
  talkOf(game, playerId, friend).some(
    ({ sendId, sendTime, type }) => sendId === playerId && type === INVITATION && sendTime + MINUTE > game.now(),
  );

const answers: Answers = {
  /** Everybody reads a line, its writer too: his client shows none by itself. */
  M_ID_SEND_WORLD_TALK(session, { content, type }) {
    const { player, game } = session;
    if (content.startsWith(TEST_PAYMENT)) {
      deliver(session, Number(content.slice(TEST_PAYMENT.length)));
      return {};
    }
    if (content === TEST_STOP) {
      session.push('M_ID_SERVER_STOP_NOTICE', { content: stopNotice(0) });
      return {};
    }
    demand(!COMMAND.test(content), refusals.notOpen);
    demand(player.forbiddenSpeakTime <= game.now(), refusals.muted);
    checkLine(session, content, ...(type === UNION_TALK ? [closePace, unionBreath] : [townPace, townBreath]));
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
    if (!isInvitation) checkLine(session, content, closePace);
    else demand(!hasJustInvited(session, receiveId), refusals.tooFast);
    const line = lineTo(player, receiveId, isInvitation ? gaps(player.playerName) : content, game.now());
    deliverTalk(game, friend, { ...line, type: isInvitation ? INVITATION : TALK, tableId: tableId ?? null });
    // Whoever is invited answers by coming.
    if (!isInvitation && game.population.isOne(receiveId)) {
      // He hears the writer out.
      const others = player.thinking.filter(({ playerId }) => playerId !== receiveId);
      player.thinking = [...others, { playerId: receiveId, time: game.now() + THOUGHT }];
    }
    return {};
  },

  /** Friends see each other as they are by now, also beside what they wrote before. */
  M_ID_SEND_FRIEND_TALK({ game, player }, { playerId }) {
    player.unread = player.unread.filter(id => id !== playerId);
    return { talkList: talkOf(game, player.playerId, playerId).map(line => updated(game, line, line.sendId, speaker)) };
  },

  M_ID_MARK_FRIEND_READ({ player }, { playerId }) {
    player.unread = player.unread.filter(id => id !== playerId);
    return {};
  },
};

function sayInUnion(game: GameServer, person: Player, content: string): boolean {
  const union = unionOf(game, person);
  if (!union) return false;
  const line: Line = { ...speaker(person), type: UNION_TALK, content, sendTime: game.now() };
  keepAmong(game, union.unionId, line);
  tellMembers(game, person, 'M_ID_SYNC_WORLD_TALK', line);
  return true;
}

const linesOfUnion = (game: GameServer, person: Player): Line[] =>
  linesAmong(game, unionOf(game, person)?.unionId ?? 0);

/** Nobody keeps time: each pause has a length of its own. */
function isQuiet(lines: Line[], pause: number, now: number): boolean {
  const last = lines.at(-1)?.sendTime ?? 0;
  return last + pause + (last % pause) <= now;
}

const spokenIn = ({ lines }: GameServer): Line[] => lines.filter(({ type }) => type === WORLD_TALK);

/** What somebody of the town says, if he has something new to say, also to whoever looked in two hours ago. */
function chatter(game: GameServer, sendTime: number): Line[] {
  const person = anyOf(game.population.all.filter(({ playerId }) => isAwake(game, playerId)))!;
  const content = lineOf(person, spokenIn(game).slice(-2 * MOST_LINES));
  return content ? [{ ...speaker(person), type: WORLD_TALK, content, sendTime }] : [];
}

function chatterAmong(game: GameServer, { unionId, unionName }: Union, townsfolk: Player[]): void {
  const person = anyOf(townsfolk.filter(member => member.unionName === unionName));
  if (!person || !isAwake(game, person.playerId)) return;
  const lines = linesAmong(game, unionId);
  const content = isQuiet(lines, REST, game.now()) && lineAmongMembers(person, lines);
  if (content) sayInUnion(game, person, content);
}

/** The town has talked before anybody listened, also when the server has just begun. */
function recallTalk(game: GameServer): void {
  const { lines } = game;
  if (spokenIn(game).length) return;
  for (let ago = EARLIER; ago > 0; ago--) lines.push(...chatter(game, game.now() - 2 * PAUSE * ago));
  lines.sort((a, b) => a.sendTime - b.sendTime);
}

/** What a newcomer finds in the town's chat. */
function latestLines(game: GameServer): Line[] {
  recallTalk(game);
  const news = game.lines.filter(({ type }) => type !== WORLD_TALK).slice(0, -MOST_NEWS);
  return game.lines.filter(line => !news.includes(line)).slice(-MOST_LINES);
}

export const chat: Feature = {
  answers,
  begin: () => ({ unread: [], thinking: [] }),
  pulse(game) {
    recallTalk(game);
    const now = game.now();
    if (isQuiet(spokenIn(game), PAUSE, now)) for (const line of chatter(game, now)) game.talk(line);
    // Looked up once: anybody can found a union, and a thousand of them would hold up everybody.
    const townsfolk = game.population.all;
    for (const union of Object.values(game.commons.unions)) chatterAmong(game, union, townsfolk);
  },
  /** Friends of the town answer when they have thought about it, and not in their sleep. */
  tick({ game, player }) {
    const isDone = ({ playerId, time }: Player['thinking'][number]) => time <= game.now() && isAwake(game, playerId);
    for (const { playerId } of player.thinking.filter(isDone)) {
      const friend = game.find(playerId);
      const said = talkOf(game, player.playerId, playerId).filter(({ sendId }) => sendId === playerId);
      if (friend) deliverTalk(game, player, lineTo(friend, player.playerId, answerOf(friend, said), game.now()));
    }
    if (player.thinking.some(isDone)) player.thinking = player.thinking.filter(thought => !isDone(thought));
  },
  greet(session) {
    const { game, player } = session;
    session.push('M_ID_INIT_WORLD_TALK_LIST', { list: [...latestLines(game), ...linesOfUnion(game, player)] });
    session.push('M_ID_GET_NOT_READ_CHAT_USER', { playerIds: player.unread });
  },
};
