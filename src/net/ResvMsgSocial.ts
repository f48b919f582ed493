import { mailReadType } from '../core/enums/social';
import { guard } from '../core/guard';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { PushHandlers } from './messages';
import type { mailTemp, smSyncWorldTalk, talkTemp } from './records';

/** Friends, chat, mail, ranks and the hall of fame. */
export const socialHandlers = {
  smGetFriendList: ({ friends }) => {
    const player = reg.userMgr;
    player.friendNoReadNum = player.getSaveUserData().friendNoReadNum ?? {};
    const unread = player.friendNoReadNum[player.playerId] ?? {};
    player.myFriends = friends.map(friend => ({ ...friend, noReadNum: unread[friend.playerId] }));
  },
  smSyncFriend: ({ friend }) => {
    reg.userMgr.updateFriendByMsg(friend);
    refresh('main', 'updateHost', friend);
    // He may have come into the game, or left it.
    if (reg.ui.friendListLay) reg.fun.sendGetPlayerOnlineInfo(false);
  },
  smFriendCohesion: record => reg.userMgr.syncFriendClose(record),
  smGetApplyList: ({ players }) => {
    reg.userMgr.myApplys = players;
  },
  smSyncApply: ({ player }) => {
    reg.userMgr.updateApplyByMsg(player);
    refresh('friendListLay', 'updateFriButDot');
    refresh('friendListLay', 'updateAppButDot');
  },

  // Chat

  smSyncWorldTalk: line => reg.userMgr.updateWorldTalkAndNotice(line, true),
  smInitWorldTalkList: ({ list }) => eachLine(list, line => reg.userMgr.updateWorldTalkAndNotice(line, false, true)),
  smGetUnionNotice: ({ list }) => {
    if (list.length) reg.data.baseUnionNoticeInfos = null;
    eachLine(list, line => reg.userMgr.updateWorldTalkAndNotice(line));
    refresh('unionActivityLay', 'updateUiInfo');
  },
  smSynTalk: ({ talk }) => {
    const { sendId } = talk;
    reg.userMgr.updataAllFriendTalkList(sendId, talk);
    if (reg.ui.friendTalkLayer?._curFriend?.playerId === sendId) {
      reg.net.sendPbMsg(reg.pb.M_ID_SEND_FRIEND_TALK, { playerId: sendId });
      refresh('friendTalkLayer', 'updateUiInfo');
    } else reg.userMgr.updateNoReadForTalk(sendId, 1);
  },
  smSendFriendTalk: ({ talkList }) => {
    for (const [index, talk] of talkList.entries()) {
      reg.userMgr.updataAllFriendTalkList(otherParty(talk), talk, index === 0);
    }
    if (talkList.length) refresh('friendTalkLayer', 'updateUiInfo');
  },
  smGetTalkHistory: ({ talks }) => {
    for (const talk of talks) reg.userMgr.updataAllFriendTalkList(otherParty(talks[0]!), talk);
    refresh('friendTalkLayer', 'updateUiInfo');
  },
  /** The device remembers marks as well, but their lines may have been read on another one. */
  smGetNotReadChatUser: ({ playerIds }) => {
    const { userMgr } = reg;
    for (const { playerId, noReadNum } of userMgr.myFriends) {
      if (!playerIds.includes(playerId)) {
        if (noReadNum) userMgr.updateNoReadForTalk(playerId, undefined, 0);
      } else if (!noReadNum) userMgr.updateNoReadForTalk(playerId, 1);
    }
  },

  // Messages and mail

  smGetMesAndMail: ({ mess, mails }) => {
    const player = reg.userMgr;
    if (mess.length) {
      player.myMess = [...mess, ...player.myMess].sort((a, b) => b.time - a.time);
      player.mesSetting ??= ALL_MARKED;
      if (mess.some(makesMark)) player.haveNewMes = true;
    }
    player.receiveMails(mails);
  },
  smGetMesSetting: ({ setting }) => {
    reg.userMgr.mesSetting = setting.length ? setting : ALL_MARKED;
  },

  // Blessings, ranks and fame

  smWishRumorList: record => reg.userMgr.initWishRumorList(record),
  WishRumorTemp: wr => reg.userMgr.syncWishRumor({ wr }),
  smOtherWishRumorList: ({ list }) => reg.userMgr.syncOtherPlayerWishRumor(list),
  smPlayerRanks: record => reg.userMgr.initRankByMsg(record),
  smUnionActivityRanks: record => reg.userMgr.initUnionRankByMsg(record),
  smCrossPlayerRanks: record => reg.userMgr.initCrossRankByMsg(record),
  smSyncHallOfFame: record => reg.userMgr.syncFameInfo(record),
} satisfies PushHandlers;

/** One line that can't be shown must not take the others along. */
function eachLine(list: smSyncWorldTalk[], show: (line: smSyncWorldTalk) => void): void {
  for (const line of list) guard(() => show(line));
}

const otherParty = ({ sendId, receiveId }: talkTemp) => (sendId === reg.userMgr.playerId ? receiveId : sendId);

/** No kind of message is set to come in silence. */
const ALL_MARKED = [1, 2, 3, 4, 5, 6].map(type => ({ type, set: false }));

function makesMark({ readState, typeId }: mailTemp): boolean {
  const genre = reg.db.MessageDB[typeId ?? 0]?.genre;
  const setting = reg.userMgr.mesSetting?.find(({ type }) => type === genre);
  return readState === mailReadType.NO_READ && setting?.set === false;
}
