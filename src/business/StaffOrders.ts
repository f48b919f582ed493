import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { ReplyOf } from '../net/messages';
import { freeGold, type Touch } from '../player/invest';
import { type Num, sum } from '../player/values';

type Batch = Exclude<Touch, Num>;

/** Seconds between two requests. */
export const loopSendMsgTime = 1;

const isBatch = (touch: Touch): touch is Batch => typeof touch === 'object';

/**
 * Staff that the player has hired and the server has not confirmed yet. Each tap counts at once; all taps since the last
 * request travel as one.
 */
export class StaffOrders {
  constructor(
    private readonly buildingId: number,
    private readonly answered: (isHired: boolean) => void,
  ) {
    forget();
  }

  /** The staff once all orders are confirmed. */
  get staffNum(): number {
    const { buildList, curTouchDataList, lastTouchDataList } = reg.userMgr;
    const orders = [...(lastTouchDataList[this.buildingId] ?? []), curTouchDataList[this.buildingId] ?? []];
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
    const { curTouchDataList } = userMgr;
    curTouchDataList[this.buildingId] = [...(curTouchDataList[this.buildingId] ?? []), { curCost, count }];
    return true;
  }

  /** What can't be sent waits for the next time. */
  send(): void {
    const { buildingId } = this;
    const { curTouchDataList, lastTouchDataList } = reg.userMgr;
    const orders = curTouchDataList[buildingId];
    if (!orders) return;
    const isSent = reg.net.sendPbMsg(reg.pb.M_ID_RECRUIT_STAFF, { buildingId, staffCount: countOf(orders) }, reply =>
      this.staffCallBack(reply, orders),
    );
    if (!isSent) return;
    delete curTouchDataList[buildingId];
    lastTouchDataList[buildingId] = [...(lastTouchDataList[buildingId] ?? []), orders];
  }

  /** After a refusal the player starts again from what the server knows. */
  private staffCallBack(reply: ReplyOf<typeof reg.pb.M_ID_RECRUIT_STAFF>, orders: Touch[]): void {
    const { lastTouchDataList } = reg.userMgr;
    const isHired = isDone(reply);
    if (isHired) {
      const waiting = lastTouchDataList[this.buildingId] ?? [];
      lastTouchDataList[this.buildingId] = waiting.filter(sent => sent !== orders);
      reg.userMgr.updateBuildByMsg(reply);
    } else forget();
    this.answered(isHired);
  }
}

/** Also what was tapped on other screens. */
function forget(): void {
  reg.userMgr.curTouchDataList = {};
  reg.userMgr.lastTouchDataList = {};
}

const countOf = (touches: Touch[]) => sum(touches.filter(isBatch).map(({ count }) => count));
