import { itemIdType } from '../../core/enums/goods';
import { wishType } from '../../core/enums/social';
import { refresh } from '../../core/refresh';
import { reg } from '../../core/registry';
import type { smPlayerData } from '../../net/records';
import { num } from '../../player/values';
import { request } from '../../ui/request';
import { shownTown } from '../shownTown';

const { LIKE, RUMOUR } = wishType;
/** Lets a player like more often today. */
const LIKE_CARD = 340003;
/** Hearts count up to here, and rumours down to as many below. */
const LIMIT = 10;

/** When the player did it to his host, 0 if he didn't. */
export const deedTime = (kind: number): number =>
  num(reg.userMgr.getFriendWishData(reg.userMgr.playerId, kind)?.lastupdatetime);

/** Only friends are liked, a few times a day. */
export function like(): void {
  const { audioMgr, commonUi, pb, tool, userMgr } = reg;
  const host = shownTown.playerData;
  if (!host || !userMgr.getFriendById(host.playerId)) return;
  if (num(userMgr.likeTimes) <= 0) {
    userMgr.isEnoughItemNum({ itemType: LIKE_CARD, num: 1, isGoTo: true, isUse: true });
    return;
  }
  request(pb.M_ID_DIANZAN, { playerId: host.playerId }, () => {
    leave(host, LIKE);
    audioMgr.playSFX(audioMgr.SOUND_PATH_THUMBS_UP);
    commonUi.createShowTipInfo('已成功向对方献出一颗红心哦~');
    tool.updateArrForKeyVal(userMgr.myFriends, 'playerId', host.playerId, 'zangTime', reg.time.getServerTime());
    refresh('friendListLay', 'updateState');
  });
}

/** Costs a card, whoever the host is. */
export function spreadRumour(): void {
  const { commonUi, pb, userMgr } = reg;
  const host = shownTown.playerData;
  if (!host || !userMgr.isEnoughItemNum({ itemType: itemIdType.RUMOR_CARD, num: 1, isGoTo: true })) return;
  const itemId = userMgr.getItemIdByType(itemIdType.RUMOR_CARD);
  if (!itemId) {
    commonUi.createShowTipInfo('你没有谣言卡可用');
    return;
  }
  request(pb.M_ID_USE_ITEM, { itemId, itemNum: 1, param1: host.playerId }, () => leave(host, RUMOUR));
}

/** Changes the host's hearts at once, and lets the town see it. */
function leave(host: smPlayerData, kind: number): void {
  const hearts = num(host.heartNum) + (kind === LIKE ? 1 : -1);
  host.heartNum = Math.max(-LIMIT, Math.min(LIMIT, hearts));
  reg.userMgr.setFriendWishData(reg.userMgr.playerId, kind);
  reg.ui.main?.topics.otherUILay.showOtherUIInfo();
  reg.ui.main?.topics.wishLay.play(kind);
}
