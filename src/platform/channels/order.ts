import { faults } from '../../core/guard';
import { reg } from '../../core/registry';
import { PATIENCE } from '../BasePlatform';

const MOST_LUCK = 1000;

/** Nobody buys twice in a millisecond, but for the odd double tap. */
export const orderNumber = () => `${reg.userMgr.playerId}_${Date.now()}_${reg.tool.getRandom(MOST_LUCK + 1)}`;

/** To be called with the answer to a payment. It uncovers the screen, which happens without an answer as well. */
export function uncoverer(uncover: () => void): () => void {
  const expire = setTimeout(uncover, PATIENCE);
  return () => {
    clearTimeout(expire);
    uncover();
  };
}

/** Keeps the player from the game while he pays, until the result is called. */
export function coverGame(): () => void {
  const cover = reg.gameNetMgr.createWaitLoading();
  return uncoverer(() => cover?.destroy());
}

/** Who has what he asked for hears no more of it: some hosts tell it twice, or that he has closed their window since. */
export function untilDone<A>(take: (answer: A) => boolean): (answer: A) => void {
  let isDone = false;
  return answer => {
    if (!isDone) isDone = take(answer);
  };
}

/** An older app lacks what it is asked for, or throws: that is an answer, too, and nobody waits for another. */
export function askHost(ask: () => void, failed: () => void): void {
  try {
    ask();
  } catch (error) {
    faults.handler(error);
    failed();
  }
}
