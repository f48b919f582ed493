import { reg } from '../../core/registry';

const MOST_LUCK = 1000;

/** Nobody buys twice in a millisecond, but for the odd double tap. */
export const orderNumber = () => `${reg.userMgr.playerId}_${Date.now()}_${reg.tool.getRandom(MOST_LUCK + 1)}`;
