import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { ReplyOf } from '../net/messages';
import type { buildingTemp } from '../net/records';
import { freeGold, isUnsure } from '../player/invest';
import { TapBook } from '../player/TapBook';
import { type Num, sum } from '../player/values';

type Batch = { curCost: Num; count: number };

/** Seconds between two requests. */
export const loopSendMsgTime = 1;
/** Ten hires each are as many as the server takes in one request. */
const MOST_BATCHES = 100;

/**
 * Staff that the player has hired and the server has not confirmed yet. Each tap counts at once; all taps since the last
 * request travel as one.
 */
export class StaffOrders {
  private readonly book: TapBook<Batch>;

  constructor(
    private readonly buildingId: number,
    private readonly answered: (isHired: boolean) => void,
  ) {
    this.book = new TapBook(buildingId, MOST_BATCHES, orders => this.order(orders));
  }

  /** The staff once all orders are confirmed. */
  get staffNum(): number {
    return (reg.userMgr.buildList[this.buildingId]?.staffCount ?? 0) + countOf(this.book.taps);
  }

  /** What the next one costs. */
  get zhaoMuGold(): Num {
    return reg.userMgr.getBuildStaffCost(this.buildingId, this.staffNum);
  }

  get isPayable(): boolean {
    return reg.arith.isBigSame(freeGold(reg.userMgr), this.zhaoMuGold);
  }

  /** What the next tap hires when it may hire so many: as many as the gold allows, at least one. */
  next(wanted: number): Batch {
    const { arith, userMgr } = reg;
    const gold = freeGold(userMgr);
    let [curCost, count] = [this.zhaoMuGold, 1];
    for (; count < wanted; count++) {
      const cost = arith.add(curCost, userMgr.getBuildStaffCost(this.buildingId, this.staffNum + count));
      if (arith.isSmall(gold, cost)) break;
      curCost = cost;
    }
    return { curCost, count };
  }

  /** Without gold for one the player reads where to get it. */
  add(wanted: number): boolean {
    const { goods, userMgr } = reg;
    const batch = this.next(wanted);
    const price = { itemType: goods.PRIZE_GOLD_ID, num: batch.curCost, curNum: freeGold(userMgr), isGoTo: true };
    if (isUnsure(userMgr, batch.curCost) || !userMgr.isEnoughItemNum(price)) return false;
    this.book.add(batch);
    return true;
  }

  /** `isNeeded` for what is asked next: then also on a silent line. */
  sendStaffMsg(isNeeded?: boolean): void {
    this.book.flush(isNeeded);
  }

  private order(orders: Batch[]): boolean {
    const order = { buildingId: this.buildingId, staffCount: countOf(orders) };
    return reg.net.sendPbMsg(reg.pb.M_ID_RECRUIT_STAFF, order, reply => this.staffCallBack(orders, reply));
  }

  /** After a refusal the player starts again from what the server knows. */
  private staffCallBack(orders: Batch[], reply: ReplyOf<typeof reg.pb.M_ID_RECRUIT_STAFF>): void {
    const isHired = isDone(reply);
    if (isHired) this.settle(orders, reply.building!);
    else forget();
    this.answered(isHired);
  }

  /** The building may have come with other news before, and with more staff. */
  private settle(orders: Batch[], building: buildingTemp): void {
    const { userMgr } = reg;
    const known = userMgr.buildList[this.buildingId]?.staffCount ?? 0;
    this.book.settle(orders);
    if (building.staffCount >= known) userMgr.updateBuildByMsg({ building });
  }
}

/** Also what was tapped in other buildings. */
function forget(): void {
  const { buildList, lastTouchDataList, waiting } = reg.userMgr;
  for (const buildingId of Object.keys(buildList).map(Number)) {
    waiting[buildingId]?.forget();
    delete lastTouchDataList[buildingId];
  }
}

const countOf = (batches: Batch[]) => sum(batches.map(({ count }) => count));
