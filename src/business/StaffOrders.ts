import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { ReplyOf } from '../net/messages';
import type { buildingTemp } from '../net/records';
import { freeGold, type Touch } from '../player/invest';
import type { Waiting } from '../player/unsent';
import { type Num, sum } from '../player/values';

type Batch = Exclude<Touch, Num>;

/** Seconds between two requests. */
export const loopSendMsgTime = 1;
/** Ten hires each are as many as the server takes in one request. */
const MOST_BATCHES = 100;

const isBatch = (touch: Touch): touch is Batch => typeof touch === 'object';

/**
 * Staff that the player has hired and the server has not confirmed yet. Each tap counts at once; all taps since the last
 * request travel as one.
 */
export class StaffOrders {
  private readonly unsent: Waiting<Touch>;

  constructor(
    private readonly buildingId: number,
    private readonly answered: (isHired: boolean) => void,
  ) {
    // An answer that never came must not count for ever.
    reg.userMgr.lastTouchDataList = {};
    this.unsent = reg.userMgr.unsent(buildingId, MOST_BATCHES, orders => this.order(orders));
  }

  /** The staff once all orders are confirmed. */
  get staffNum(): number {
    const { buildList, lastTouchDataList } = reg.userMgr;
    const orders = [...(lastTouchDataList[this.buildingId] ?? []), this.unsent.entries];
    return (buildList[this.buildingId]?.staffCount ?? 0) + countOf(orders.flat());
  }

  /** What the next one costs. */
  get zhaoMuGold(): Num {
    return reg.userMgr.getBuildStaffCost(this.buildingId, this.staffNum);
  }

  get isPayable(): boolean {
    return reg.arith.isBigSame(freeGold(reg.userMgr), this.zhaoMuGold);
  }

  /** Hires so many, or as many as the gold allows. Without gold for one the player reads where to get it. */
  add(wanted: number): boolean {
    const { arith, goods, userMgr } = reg;
    const curNum = freeGold(userMgr);
    let curCost = this.zhaoMuGold;
    if (!userMgr.isEnoughItemNum({ itemType: goods.PRIZE_GOLD_ID, num: curCost, curNum, isGoTo: true })) return false;
    let count = 1;
    for (; count < wanted; count++) {
      const cost = arith.add(curCost, userMgr.getBuildStaffCost(this.buildingId, this.staffNum + count));
      if (arith.isSmall(curNum, cost)) break;
      curCost = cost;
    }
    this.unsent.add({ curCost, count });
    return true;
  }

  send(): void {
    this.unsent.flush();
  }

  private order(orders: Touch[]): boolean {
    const { buildingId } = this;
    const { lastTouchDataList } = reg.userMgr;
    const order = { buildingId, staffCount: countOf(orders) };
    const isSent = reg.net.sendPbMsg(reg.pb.M_ID_RECRUIT_STAFF, order, reply => this.staffCallBack(reply));
    if (isSent) lastTouchDataList[buildingId] = [...(lastTouchDataList[buildingId] ?? []), orders];
    return isSent;
  }

  /** After a refusal the player starts again from what the server knows. */
  private staffCallBack(reply: ReplyOf<typeof reg.pb.M_ID_RECRUIT_STAFF>): void {
    const isHired = isDone(reply);
    if (isHired) this.settle(reply.building!);
    else forget();
    this.answered(isHired);
  }

  /** Answers get lost, or overtake each other: the staff of the newest one tells which orders it has seen. */
  private settle(building: buildingTemp): void {
    const { buildList, lastTouchDataList } = reg.userMgr;
    let staff = buildList[this.buildingId]?.staffCount ?? 0;
    if (building.staffCount < staff) return;
    lastTouchDataList[this.buildingId] = (lastTouchDataList[this.buildingId] ?? []).filter(orders => {
      staff += countOf(orders);
      return staff > building.staffCount;
    });
    reg.userMgr.updateBuildByMsg({ building });
  }
}

/** Also what was tapped on other screens. */
function forget(): void {
  for (const buildingId of Object.keys(reg.userMgr.curTouchDataList)) reg.userMgr.waiting[buildingId]!.forget();
  reg.userMgr.lastTouchDataList = {};
}

const countOf = (touches: Touch[]) => sum(touches.filter(isBatch).map(({ count }) => count));
