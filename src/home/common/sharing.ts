import { reg } from '../../core/registry';
import { isDone } from '../../core/reply';

/** The game was shared, or not: fetches the reward. */
export function shareCb(isShared: boolean): void {
  const { net, pb } = reg;
  if (!isShared || !net.connected) return;
  net.sendPbMsg(
    pb.M_ID_GET_TASK_SHARE,
    {},
    reply => {
      if (!isDone(reply)) return;
      const reward = reg.db.ConfigDB['SHARE_REWARD'];
      if (reward) reg.commonUi.createSinglePrize(reward.value);
      reg.userMgr.shareRewardTime = reply.shareRewardTime;
    },
    pb.M_ID_GET_TASK_SHARE,
  );
}

/** The game's icon was put on the desktop, or not: fetches the reward. */
export function shotcutCb(isAdded: boolean): void {
  const { net, pb } = reg;
  if (!isAdded || !net.connected) return;
  net.sendPbMsg(
    pb.M_SHARE_DESKTOP,
    {},
    reply => {
      if (!isDone(reply)) return;
      if (reply.reward) reg.commonUi.createRewardDialogInfo(reply.reward);
      reg.userMgr.isSendDesk = 1;
    },
    pb.M_SHARE_DESKTOP,
  );
}
