import { noticeType } from '../../src/core/enums/home';
import type { Answers, Feature } from '../feature';
import { deliver } from '../payments';
import { demand, refusals } from '../refusals';
import { lineOf, speaker } from '../voice';

const TEST_PAYMENT = '@pay ';
const MAX_LINE = 200;
/** Seconds for which a line of the made-up people stands. */
const PAUSE = 90;

const answers: Answers = {
  /** Everybody reads a line, its writer too: his client shows none by itself. */
  M_ID_SEND_WORLD_TALK(session, { content, type }) {
    const { player, game } = session;
    if (content.startsWith(TEST_PAYMENT)) {
      deliver(session, Number(content.slice(TEST_PAYMENT.length)));
      return {};
    }
    demand(content.trim() && content.length <= MAX_LINE, refusals.notNow);
    demand(type === null || type === noticeType.WORLD_TALK, refusals.notOpen);
    game.talk({ ...speaker(player), type: noticeType.WORLD_TALK, content, sendTime: game.now() });
    return {};
  },
};

export const chat: Feature = {
  answers,
  act(game, person) {
    const now = game.now();
    if ((game.lines.at(-1)?.sendTime ?? 0) + PAUSE > now) return;
    game.talk({ ...speaker(person), type: noticeType.WORLD_TALK, content: lineOf(person), sendTime: now });
  },
  greet(session) {
    session.push('M_ID_INIT_WORLD_TALK_LIST', { list: session.game.lines });
    session.push('M_ID_GET_NOT_READ_CHAT_USER', {});
  },
};
