import { reg } from '../../core/registry';

const MOST_LUCK = 1000;

/** Nobody buys twice in a millisecond, but for the odd double tap. */
export const orderNumber = () => `${reg.userMgr.playerId}_${Date.now()}_${reg.tool.getRandom(MOST_LUCK + 1)}`;

/** After this many milliseconds without an answer of the channel the player may go on. */
export const PATIENCE = 60_000;

/** To be called with the answer to a payment. It uncovers the screen, which happens without an answer as well. */
export function uncoverer(uncover: () => void): () => void {
  const expire = setTimeout(uncover, PATIENCE);
  return () => {
    clearTimeout(expire);
    uncover();
  };
}
