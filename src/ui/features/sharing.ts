import { reg } from '../../core/registry';
import { num } from '../../player/values';
import { request } from '../request';

/** The game was shared, or not: fetches the reward. */
export function shareCb(isShared: boolean): void {
  if (!isShared || !reg.net.connected) return;
  request(reg.pb.M_ID_GET_TASK_SHARE, {}, ({ shareRewardTime }) => {
    const reward = reg.db.ConfigDB['SHARE_REWARD'];
    if (reward) reg.commonUi.createSinglePrize(reward.value);
    reg.userMgr.shareRewardTime = shareRewardTime;
  });
}

/** The game's icon was put on the desktop, or not: fetches the reward. */
export function shotcutCb(isAdded: boolean): void {
  if (!isAdded || !reg.net.connected) return;
  request(reg.pb.M_SHARE_DESKTOP, {}, ({ reward }) => {
    if (reward) reg.commonUi.createRewardDialogInfo(reward);
    reg.userMgr.isSendDesk = 1;
  });
}

/** What can be had once a day was had today. */
export function isCardCanGet(time?: number | string | null): boolean {
  return num(time) > 0 && num(time) >= reg.time.getCurZeroTime();
}
