import { reg } from '../../core/registry';

const state = (isBuyedThreeGif: boolean, isRewardThreeGif: boolean) => () => {
  Object.assign(reg.userMgr, { isBuyedThreeGif, isRewardThreeGif });
};

export default state(false, false);
/** Paid for; what comes on top waits. */
export const bought = state(true, false);
export const claimed = state(true, true);
