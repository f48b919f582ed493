import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { PushHandlers } from './messages';
import type { TargetTemp } from './records';

/** Tasks, timed activities and the festival. */
export const activityHandlers = {
  smGetAchievementDatas: record => reg.userMgr.syncAchievementData(record, true),
  smSyncAchievementDatas: record => reg.userMgr.syncAchievementData(record),
  smSyncActivityValue: record => reg.userMgr.syncActivityValue(record),
  smSyncSevenValue: record => reg.userMgr.syncSyncSevenValue(record),
  smSyncSignIn: record => reg.userMgr.syncSignIn(record),
  smActivityList: record => reg.userMgr.initSyncActivityData(record, true),
  smSyncActivityList: record => reg.userMgr.initSyncActivityData(record),

  // Banquets and festival rewards

  smSyncPartyInfo: record => reg.userMgr.syncMyPartyInfo(record),
  smRefreshParty: record => reg.userMgr.syncOtherPartyList(record),
  smSyncPartySeatInfo: record => reg.userMgr.syncPartySeat(record),
  // By then he may have gone on to a shop, or only now have come back.
  smSyncMansionReward: ({ reward }) => {
    if (reward && reg.ui.main) reg.commonUi.announceReward('singlePrizeLay', reward, reg.commonUi.createSinglePrize);
  },
  SyncRandomReward: ({ reward }) => reg.userMgr.tellWon(reward),

  // Study abroad: a chain of targets

  smTargetInfo: ({ target }) => {
    reg.userMgr.curAbroadTask = { ...target, state: isReached(target) };
    refresh('activityAbroadLay', 'updateData');
  },
  SyncTargetValue: ({ target }) => {
    const { id, value } = target;
    if (reg.userMgr.curAbroadTask) Object.assign(reg.userMgr.curAbroadTask, { id, value, state: isReached(target) });
    refresh('activityAbroadLay', 'updateData');
  },
  smRewardTarget: reply => {
    const task = reg.userMgr.curAbroadTask;
    if (!isDone(reply) || !task) return;
    const claimed = task.id;
    const { nextTarget: next, isRewardExtraReward } = reply;
    if (next) {
      const { id, value, targetEndTs } = next;
      Object.assign(task, { id, value, targetEndTs, state: isReached(next) });
    }
    refresh('activityAbroadLay', 'getReward', claimed, next?.id ?? 0, isRewardExtraReward === true);
  },

  // The treasure box

  smBoxInfo: record => reg.userMgr.initBoxTask(record),
  SyncBoxValue: ({ box }) => reg.userMgr.syncBoxTask(box),
  smGetRichBoxReward: reply => {
    if (isDone(reply)) reg.userMgr.getBoxScoreReward();
  },
} satisfies PushHandlers;

const isReached = ({ id, value }: TargetTemp) => reg.arith.isBigSame(value, reg.db.TargetDB[id]?.param1);
