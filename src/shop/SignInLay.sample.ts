/*
 * Sets the sign-in counters in reg.userMgr for each sample.
 */
import { reg } from '../core/registry';

const days = (signRewardDay: number, signCompletedDay: number, signGetGiftDay: number) => () => {
  Object.assign(reg.userMgr, { signRewardDay, signCompletedDay, signGetGiftDay });
};

/**
 * Day 7 is due, and the box of day 5 is taken.
 */
export default days(7, 6, 5);
/** Two boxes wait. */
export const boxes = days(12, 12, 0);
/**
 * Nothing is signed yet.
 */
export const first = days(1, 0, 0);
