import type { FriendTemp, smFriendCohesion, smWishRumorList, WishRumorTemp } from '../net/records';
import type { UserMgr } from './UserMgr';
import { toBuild } from './values';

export type Friend = FriendTemp & { isOnline?: boolean; noReadNum?: number };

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

  updateNoReadForTalk(this: UserMgr, _friendId: number, _add?: number, _reset?: number): void {}
  updateFriendByMsg(this: UserMgr, _friend: Friend): void {}
  updateApplyByMsg(this: UserMgr, _player: FriendTemp): void {}
  syncFriendClose(this: UserMgr, _record: smFriendCohesion): void {}
  initWishRumorList(this: UserMgr, _record: smWishRumorList): void {}
  syncWishRumor(this: UserMgr, _record: { wr: WishRumorTemp }): void {}
  syncOtherPlayerWishRumor(this: UserMgr, _list: WishRumorTemp[]): void {}
  addWishRumorRecord(this: UserMgr, _record: WishRumorTemp): void {}
  setFriendWishData(this: UserMgr, _userid: number, _operType: number): void {}

  getFriendById(this: UserMgr, _playerId: number): Friend | null {
    return toBuild();
  }
  getFriendByUserId(this: UserMgr, _playerId: number): Friend | null {
    return toBuild();
  }
  isFriendByUserId(this: UserMgr, _playerId: number): boolean {
    return false;
  }
  isUnionByUserId(this: UserMgr, _playerId: number): boolean {
    return false;
  }
  /** Liked within the last hour. */
  getFriendIsZhan(this: UserMgr, _friend?: Partial<Friend> | null): boolean {
    return false;
  }
  getFriendWishData(this: UserMgr, _userid: number, _operType: number): Partial<WishRumorTemp> | null {
    return toBuild();
  }
}
