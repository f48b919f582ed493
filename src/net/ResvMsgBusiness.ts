import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { PushHandlers } from './messages';

/** What earns money: buildings, investments, cooperations, and what happens in the town. */
export const businessHandlers = {
  smBuildingList: record => reg.userMgr.initBuildListByMsg(record),
  smSyncBuildingList: record => reg.userMgr.syncUpdateBuildListMsg(record),
  smBuildingManagerList: record => reg.userMgr.initBuildManagerByMsg(record),

  smInvestList: record => reg.userMgr.initInvestByMsg(record),
  smSyncInvestment: record => reg.userMgr.updateInvestByMsg(record),
  smInvestmentLevelList: record => reg.userMgr.initInvestmentLevelByMsg(record),
  investmentLevelTemp: im => reg.userMgr.syscInvestmentLevelByMsg({ im }),
  smCooperationInfo: record => reg.userMgr.initCooperationByMsg(record),
  smSyncCooperationInfo: ({ cooperation }) => reg.userMgr.updateCooperationByMsg({ cooperations: [cooperation] }),
  smCooperationHaveNewRequest: () => reg.userMgr.setIsHasNewCooperationRequest(true),

  smGetAllEvents: ({ eventList }) => refresh('main', 'updateEventBtn', eventList),
  smAddEvents: ({ event }) => void (event && refresh('main', 'updateEventBtn', event)),
  SysnEventList: ({ event }) => refresh('main', 'updateEventBtn', event),
  /** Milestones of the gold speed wait until no guide is in their way. */
  SysnNewGoldSpeedReward: ({ curRewardIndex }) => void reg.userMgr.speedCasheList.push(curRewardIndex),
} satisfies PushHandlers;
