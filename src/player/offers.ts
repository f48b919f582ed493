import { DAY } from '../core/CommonTime';
import { reg } from '../core/registry';
import type { activityConditionTemp } from '../net/records';
import { activities, activityKind, DISCOUNT_PACKS, isShown, LUCKY_WHEEL } from './activities';
import type { UserMgr } from './UserMgr';
import { num } from './values';

/** Degrees of the wheel's six prizes in the order of their row. */
const WHEEL_ANGLES = [180, 60, 300, 240, 120, 0];

/** What sells: the gift for nothing, the funds, the lucky wheel, the discount packs and the butler's offer. */
export class Offers {
  static readonly resets: (keyof Offers)[] = [
    'freeGiftDisappear',
    'freeGiftAllBuy',
    'smallGiftAllBuy',
    'isLuckyWheelOpen',
    'haitaoModel',
  ];

  /** Hides the button of the gift for nothing. */
  freeGiftDisappear = true;
  freeGiftAllBuy = false;
  smallGiftAllBuy = false;
  isLuckyWheelOpen = false;
  /** Progress of the discount packs, as last looked at. */
  checkActiveList: activityConditionTemp[] = [];
  /** The butler's offer: 1 waits to be seen, 2 runs until `showEndTs`, 3 over. */
  haitaoModel: { status: number; showEndTs: number; shopId?: number } = { status: 0, showEndTs: 0 };

  getFreeGiftActivityList(this: UserMgr): activityConditionTemp[] | null {
    const gift = activities(activityKind.FREE_GIFT).find(isShown);
    const progress = this.activitys?.[gift?.activityId ?? 0];
    return gift && progress
      ? this.getActivityListDefaultData(gift.activityId, progress).sort(reg.sort.activitySort)
      : null;
  }

  /** The button stays while a gift is left, and for some days after each was taken. */
  updateFreeGiftStatus(this: UserMgr): void {
    const gifts = this.getFreeGiftActivityList() ?? [];
    const firstLeft = gifts.findIndex(gift => !gift.isGetReward);
    const isOffered = ({ conditionId, startTime }: activityConditionTemp) =>
      num(startTime) + DAY * num(reg.db.ActivityConditionDB[conditionId]?.param2) > reg.time.getServerTime();
    if (firstLeft >= 0 || gifts.some(isOffered)) this.freeGiftDisappear = false;
    this.freeGiftAllBuy = firstLeft < 0;
  }

  updateisSamllGiftAllBuy(this: UserMgr): void {
    const ends = [this.identityFundEndTime, this.loginFundEndTime];
    this.smallGiftAllBuy = ends.every(end => end > 0) && reg.time.getServerTime() <= Math.max(...ends);
  }

  /** The wheel has not been turned yet. Sets `isLuckyWheelOpen` too. */
  isLuckPoolButRed(this: UserMgr): boolean {
    const wheel =
      this.activitys && activities(activityKind.WELFARE).find(row => row.childType === LUCKY_WHEEL && isShown(row));
    this.isLuckyWheelOpen = Boolean(wheel);
    if (!wheel) return false;
    const [spins] = this.getActivityListDefaultData(wheel.activityId, this.activitys?.[wheel.activityId]);
    return spins?.value === '0';
  }

  /** Degrees by prize. */
  luckyWheelRateToAngle(this: UserMgr): Record<string, number> {
    const [row] = Object.values(reg.db.LuckyWheel ?? {});
    const prizes = row?.rate.split(';') ?? [];
    return Object.fromEntries(prizes.map((entry, index) => [entry.split('=')[0], WHEEL_ANGLES[index]]));
  }

  /** Fills `checkActiveList` for the discount packs. */
  isActiveOpen(this: UserMgr, { activeType, childType }: { activeType: number; childType: number }): boolean {
    const row = this.activitys && activities(activeType).find(one => one.childType === childType && isShown(one));
    if (!row) return false;
    if (childType === DISCOUNT_PACKS) {
      this.checkActiveList = this.getActivityListDefaultData(row.activityId, this.activitys?.[row.activityId]);
    }
    return true;
  }

  /** Clears the home screen's `FirstWelfare` once a pack was bought. */
  isBuyPreferentialOnce(this: UserMgr): boolean {
    const isBought = this.checkActiveList.some(({ conditionId }) => {
      const offer = reg.db.MallDB[reg.db.ActivityConditionDB[conditionId]?.param1 ?? 0];
      return offer !== undefined && num(this.shopBuyGoods[offer.id]?.count) !== 0;
    });
    if (isBought && reg.ui.main) reg.ui.main.FirstWelfare = false;
    return isBought;
  }
}
