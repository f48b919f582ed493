import type { Activity } from '../data/rows';
import type { activityConditionTemp, smActivityList, smSyncActivityList, TargetTemp } from '../net/records';
import type { Spot } from './services';
import type { UserMgr } from './UserMgr';
import { toBuild } from './values';

/** Timed activities: what runs, what can be claimed, what shines red. */
export class Activities {
  static readonly resets: (keyof Activities)[] = [
    'activitys',
    'curAbroadTask',
    'festivalTypeId',
    'freeGiftAllBuy',
    'smallGiftAllBuy',
    'isLuckyWheelOpen',
    'festivalRed',
    'freeGiftDisappear',
  ];

  /** The player's progress by activity; null until the server sent it. */
  activitys: Record<number, activityConditionTemp[]> | null = null;
  chooseGiftActivityId = 0;
  festivalTypeId = 0;
  personActivityId = 0;
  festivalRed = false;
  freeGiftDisappear = true;
  freeGiftAllBuy = false;
  smallGiftAllBuy = false;
  isLuckyWheelOpen = false;
  checkActiveList: activityConditionTemp[] = [];
  curAbroadTask: (TargetTemp & { state?: boolean }) | null = null;
  isGetIdentityDailyReward = false;

  initSyncActivityData(this: UserMgr, _record: smActivityList | smSyncActivityList, _full = false): void {}
  updateActivityPayStatus(this: UserMgr): void {}
  fixActivityData(this: UserMgr): void {}
  sendActivityGetRewardMsg(
    this: UserMgr,
    _activityId: number,
    _conditionId: number,
    _reward: string,
    _from: Spot,
    _done?: (claimed: boolean) => void,
    _presidentReward?: string,
  ): void {}
  updateFreeGiftStatus(this: UserMgr): void {}
  updateisSamllGiftAllBuy(this: UserMgr): void {}
  /** Sets `festivalRed`. */
  getFestivalActivityRed(this: UserMgr): void {}

  isActivityCanGetReward(this: UserMgr, _records?: activityConditionTemp[]): boolean {
    return false;
  }
  isActivityIsRedByType(this: UserMgr, _activityType: number): boolean {
    return false;
  }
  isActivityIsShowByType(this: UserMgr, _activityType: number): boolean {
    return false;
  }
  getActivityDBDataByActivityType(
    this: UserMgr,
    _activityType: number,
  ): (Activity & { dateUint: Record<'beginShowTime' | 'endShowTime' | 'beginTime' | 'endTime', number> }) | null {
    return toBuild();
  }
  isActivityStartByConditionType(this: UserMgr, _conditionType: number): boolean {
    return false;
  }
  /** Every tier of the activity, with the player's progress where there is any. */
  getActivityListDefaultData(
    this: UserMgr,
    _activityId: number,
    _records?: activityConditionTemp[],
  ): activityConditionTemp[] {
    return toBuild();
  }
  getFreeGiftActivityList(this: UserMgr): activityConditionTemp[] | null {
    return toBuild();
  }
  getShopGoodActivityTime(this: UserMgr, _conditionType: number): number {
    return toBuild();
  }
  getFestivalShopEndTime(this: UserMgr, _activityType: number): number {
    return toBuild();
  }
  /** Sets `isLuckyWheelOpen` too. */
  isLuckPoolButRed(this: UserMgr): boolean {
    return false;
  }
  isShowRedXianshiChongbang(this: UserMgr): boolean {
    return false;
  }
  isShowRedXianshiChongZhi(this: UserMgr): boolean {
    return false;
  }
  isShowRedXianshiRenwu(this: UserMgr): boolean {
    return false;
  }
  isShowRedXianshi(this: UserMgr): boolean {
    return false;
  }
  getFestivalTotalScore(this: UserMgr): number {
    return toBuild();
  }
  /** Fills `checkActiveList` for the discount packs. */
  isActiveOpen(this: UserMgr, _activity: { activeType: number; childType: number }): boolean {
    return false;
  }
  /** Clears the home screen's `FirstWelfare` once a pack was bought. */
  isBuyPreferentialOnce(this: UserMgr): boolean {
    return false;
  }
}
