import { DAY } from '../../core/CommonTime';
import { reg } from '../../core/registry';

/** Days that the cards run, and whether today's rewards have been taken. */
const cards = (week: number, lifelong: number, isTaken: boolean) => () => {
  const now = reg.time.getServerTime();
  const claimed = isTaken ? now : 0;
  Object.assign(reg.userMgr, {
    weekCardEndTime: week && now + week * DAY,
    lifelongCardEndTime: lifelong && now + lifelong * DAY,
    lastGetWeekCardTime: claimed,
    lastGetLifelongCardTime: claimed,
  });
};

export default cards(4.3, 0, false);
export const taken = cards(4.3, 9999, true);
export const none = cards(0, 0, false);
