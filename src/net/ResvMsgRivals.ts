import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { PushHandlers } from './messages';

/** Battles, the modes in which players compete, and unions. */
export const rivalHandlers = {
  smMissionInfo: record => reg.userMgr.syncMissonData(record),
  smConsortiumInfo: record => reg.userMgr.initConsortiumByMsg(record),
  smBussinessBoss: record => reg.userMgr.syncBussinessBoss(record),
  smNewViewRecordOrPaper: record => reg.userMgr.syncBussinessRedPoint(record),

  // The seats of the rich area

  smRichAreaRankList: record => reg.userMgr.initRichAreaRankList(record),
  smRichStationPlayerNum: record => reg.userMgr.initRichStationPlayerNum(record),
  smSelfRichAreaData: record => reg.userMgr.initSelfRichAreaData(record),
  smGetRichStationData: record => reg.userMgr.getRichStationData(record),
  RichAreaRankTemp: richAreaRank => reg.userMgr.updateSingleRichAreaRank({ richAreaRank }),
  smRichAreaFightRecordList: record => reg.userMgr.initRichAreaFightRecordList(record),
  smReadAreaReport: reply => {
    if (isDone(reply)) reg.userMgr.richReportReadSuccess();
  },

  smGetWorldBossGroupInfo: reply => {
    if (isDone(reply)) reg.userMgr.updateTradeWarGroupInfo(reply);
  },

  // The summit forum

  smGetAllForum: ({ Forum, reward }) => {
    reg.userMgr.initForum(Forum);
    reg.userMgr.updateForumReward(reward);
  },
  smGetForumSkill: ({ forumSkill }) => reg.userMgr.initForumSkill(forumSkill),
  SyncForum: ({ forum }) => {
    reg.userMgr.updateForum(forum);
    refresh(reg.ui.topForumDetailLay ? 'topForumDetailLay' : 'topForumLay', 'updateUiInfo');
  },
  SyncForumReward: ({ forum: reward }) => {
    reg.userMgr.updateForumReward(reward);
    reg.commonUi.createForumResultLay();
  },

  // Unions

  smUnionAll: record => reg.userMgr.initUnionAll(record),
  smUnionJoinList: record => reg.userMgr.initUnionJoinList(record),
  smSyncJoinList: record => reg.userMgr.syncUnionJoin(record),
  smSyncSelfMember: ({ member }) => reg.userMgr.syncSelfMemberNoUnion(member),
  smUnionBossList: record => reg.userMgr.syncUnionBossList(record),
  smUnionPartyState: record => reg.userMgr.syncUnionPartyInfo(record),
  smUnionFightSyncCapitalPool: record => refresh('unionFightEntryLay', 'syncUnionFightCapitalPool', record),
  smUnionFightTalentInfo: record => reg.userMgr.syncUnionFightTalentInfo(record),
} satisfies PushHandlers;
