import { refresh } from '../../core/refresh';
import { reg } from '../../core/registry';

/** Asks which friends are in the game, and shows it wherever they are listed. The player needn't wait for news. */
export function sendGetPlayerOnlineInfo(isAwaited = true): void {
  if (!reg.userMgr.myFriends.length) return;
  const message = reg.pb.M_ID_GET_ONLINE;
  reg.net.sendPbMsg(
    message,
    null,
    ({ playerIds }) => {
      const { myFriends } = reg.userMgr;
      for (const friend of myFriends) friend.isOnline = playerIds.includes(friend.playerId);
      refresh('friendListLay', 'reloadFriendList');
      if (reg.ui.expandSelectFriendLay) myFriends.sort(reg.sort.onlineSortTemp);
      refresh('expandSelectFriendLay', 'updateUiInfo');
      refresh('partyInviteLay', 'reloadFriendList');
    },
    isAwaited ? message : null,
  );
}
