/*
 * Fills the player's mailbox with eight letters, or empties it, to show the mailbox in both
 * states. The letters mix pinned, unread, read and taken ones. None has a `prizeStr`: the seal on
 * a row depends on `getState` alone.
 */
import { DAY } from '../core/CommonTime';
import { mailGetType, mailReadType } from '../core/enums/social';
import { reg } from '../core/registry';
import type { mailTemp } from '../net/records';

const { READED, NO_READ } = mailReadType;
const { GETED, NO_GET } = mailGetType;

const MAILS: Partial<mailTemp>[] = [
  { title: '灯会开张，人人有份', readState: NO_READ, getState: NO_GET, stickState: 1 },
  { title: '停电的一点补偿', readState: NO_READ, getState: NO_GET },
  { title: '商战周榜第12名奖励', readState: NO_READ, getState: NO_GET },
  { title: '镇长的一封感谢信', readState: READED, getState: NO_GET },
  { title: '新邻居搬来了', readState: READED, getState: GETED },
  { title: '更新礼物', readState: READED, getState: GETED },
  { title: '商战周榜第40名奖励', readState: READED, getState: GETED },
  { title: '欢迎来到黄铜镇', readState: READED, getState: GETED },
];

/** One a day, the latest first. */
export default (): void => {
  const now = reg.time.getServerTime();
  // The first letter is dated now and the eighth seven days back, so none lies in the future and
  // the mailbox lists them all.
  reg.userMgr.myMails = MAILS.map((mail, index) => ({ mesId: index, time: now - index * DAY, ...mail }) as mailTemp);
};

export const empty = (): void => {
  reg.userMgr.myMails = [];
};
