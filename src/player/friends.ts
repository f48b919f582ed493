import { HOUR } from '../core/CommonTime';
import { FRIEND_MENU_TYPE } from '../core/enums/social';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { FriendTemp, smFriendCohesion, smWishRumorList, WishRumorTemp } from '../net/records';
import type { UserMgr } from './UserMgr';
import { type Num, num, replaced } from './values';

export type Friend = FriendTemp & {
  isOnline?: boolean;
  noReadNum?: number;
  /** Asked to the banquet since its guest list was opened. */
  isInvite?: boolean;
};

export const MOST_FRIENDS = 200;
/** Requests of friendship: the latest wait for an answer. */
export const MOST_APPLYS = 50;

/** Per cent that blessings add to what a town earns, or rumours take from it. */
export function heartPercent(hearts: Num): number {
  const limit = num(reg.db.BLESSING_ADD_LIMIT_PRE);
  return Math.max(-limit, Math.min(limit, num(hearts)));
}

/** Friends, their requests, and the blessings and rumours of others. */
export class Friends {
  static readonly resets: (keyof Friends)[] = ['myFriends', 'myApplys', 'wishRumorList'];

  myFriends: Friend[] = [];
  /** Players who ask, the newest first. */
  myApplys: FriendTemp[] = [];
  /** Unread private lines by own id, then by friend. */
  friendNoReadNum: Record<number, Record<number, number>> = {};
  /** The newest first. */
  wishRumorList: WishRumorTemp[] = [];
  /** Of the player whose town is being visited. */
  otherPlayerWishRumorList: Partial<WishRumorTemp>[] = [];
  isHaveNewWishRumor = false;
  shareRewardTime = 0;
  /** 1: the game has its icon on the desktop. */
  isSendDesk = 0;

  /** Marks private lines of a friend as unread, or all as read with a reset to 0. The device remembers the mark. */
  updateNoReadForTalk(this: UserMgr, friendId: number, add = 0, reset?: number): void {
    const friend = this.getFriendById(friendId);
    if (!friend) {
      console.log(`no friend: ${friendId}`);
      return;
    }
    const mark = reset === 0 ? 0 : add;
    friend.noReadNum = reset === 0 ? 0 : num(friend.noReadNum) + Math.max(0, add);
    this.friendNoReadNum[this.playerId] = { ...this.friendNoReadNum[this.playerId], [friendId]: mark };
    this.getSaveUserData().friendNoReadNum = this.friendNoReadNum;
    this.setSaveUserData();
    refresh('friendListLay', 'reloadFriendList');
    refresh('friendListLay', 'updateFriButDot');
  }

  /** A friend was made, changed or, without `isExist`, lost. */
  updateFriendByMsg(this: UserMgr, friend: Friend): void {
    const held = this.getFriendById(friend.playerId) ?? { isOnline: true };
    this.myFriends = replaced(this.myFriends, { ...held, ...friend }, 'playerId', Boolean(friend.isExist));
    if (reg.ui.friendListLay?._curType === FRIEND_MENU_TYPE.FRIEND_LIST) refresh('friendListLay', 'reloadFriendList');
    refresh('partyInviteLay', 'reloadFriendList');
    if (friend.isExist) {
      this.settleApply(friend.playerId);
      return;
    }
    refresh('friendListLay', 'updateFriButDot');
    refresh('friendListLay', 'leaveTalk', friend.playerId);
  }

  /** The request was answered, or is pointless: whoever asks somebody who has asked him is his friend at once. */
  settleApply(this: UserMgr, id: number): void {
    const others = this.myApplys.filter(({ playerId }) => playerId !== id);
    if (others.length === this.myApplys.length) return;
    this.myApplys = others;
    refresh('friendListLay', 'updateFriButDot');
    refresh('friendListLay', 'updateAppButDot');
  }

  /** Whoever has just asked is there. */
  updateApplyByMsg(this: UserMgr, player: FriendTemp): void {
    const asker: Friend = { ...player, isOnline: true };
    this.myApplys = [asker, ...this.myApplys].slice(0, MOST_APPLYS);
  }

  syncFriendClose(this: UserMgr, { playerId, cohesion }: smFriendCohesion): void {
    const friend = this.getFriendById(playerId);
    if (friend) friend.cohesion = cohesion;
    refresh('cooperationSuccess', 'updateCohesion');
    if (!reg.ui.expandSelectFriendLay) return;
    this.myFriends.sort(reg.sort.onlineSortTemp);
    refresh('expandSelectFriendLay', 'updateUiInfo');
  }

  getFriendById(this: UserMgr, id: number): Friend | null {
    return this.myFriends.find(({ playerId }) => playerId === id) ?? null;
  }

  getFriendByUserId(this: UserMgr, id: number): Friend | null {
    return this.getFriendById(id);
  }

  isFriendByUserId(this: UserMgr, id: number): boolean {
    return id !== this.playerId && this.getFriendById(id) !== null;
  }

  isUnionByUserId(this: UserMgr, id: number): boolean {
    return id !== this.playerId && (this.memberList ?? []).some(({ userId }) => userId === id);
  }

  /** Liked within the last hour. */
  getFriendIsZhan(this: UserMgr, friend?: Partial<Friend> | null): boolean {
    return Boolean(friend?.zangTime) && reg.time.getServerTime() - num(friend?.zangTime) <= HOUR;
  }

  // Blessings and rumours

  initWishRumorList(this: UserMgr, { list }: smWishRumorList): void {
    for (const record of list) this.addWishRumorRecord(record);
    showWishes(this);
  }

  addWishRumorRecord(this: UserMgr, record: WishRumorTemp): void {
    const isSame = ({ userid, lastupdatetime, operType }: WishRumorTemp) =>
      userid === record.userid && lastupdatetime === record.lastupdatetime && operType === record.operType;
    if (!this.wishRumorList.some(isSame)) this.wishRumorList.push(record);
  }

  syncWishRumor(this: UserMgr, { wr }: { wr: WishRumorTemp }): void {
    this.wishRumorList.push(wr);
    this.isHaveNewWishRumor = true;
    refresh('main', 'addWishRumorData', wr);
    showWishes(this);
  }

  syncOtherPlayerWishRumor(this: UserMgr, list: WishRumorTemp[]): void {
    this.otherPlayerWishRumorList = list;
  }

  getFriendWishData(this: UserMgr, id: number, type: number): Partial<WishRumorTemp> | null {
    return this.otherPlayerWishRumorList.find(({ userid, operType }) => userid === id && operType === type) ?? null;
  }

  /** The player has just blessed, or spread a rumour. */
  setFriendWishData(this: UserMgr, userid: number, operType: number): void {
    const lastupdatetime = reg.time.getServerTime();
    const record = this.getFriendWishData(userid, operType);
    if (record) record.lastupdatetime = lastupdatetime;
    else this.otherPlayerWishRumorList.push({ operType, userid, lastupdatetime });
  }

  /** What blessings add to the gold speed, or rumours take from it. */
  getHeardAddValue(this: UserMgr, hearts = num(this.heartNum)): number {
    const { RED_HEARD_ADD_GOLD_RATE, RED_HEARD_ADD_GOLD_LIMIT, BLACK_HEARD_ADD_GOLD_RATE, BLACK_HEARD_ADD_GOLD_LIMIT } =
      reg.db;
    if (hearts > 0) return Math.min(num(RED_HEARD_ADD_GOLD_RATE) * hearts, num(RED_HEARD_ADD_GOLD_LIMIT));
    if (hearts < 0) return Math.max(num(BLACK_HEARD_ADD_GOLD_RATE) * hearts, num(BLACK_HEARD_ADD_GOLD_LIMIT));
    return 0;
  }
}

function showWishes(player: UserMgr): void {
  player.wishRumorList.sort(reg.sort.wishRumorSort);
  refresh('heartAddLay', 'updateUiInfo');
}
