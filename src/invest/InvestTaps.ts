import { itemIdType } from '../core/enums/goods';
import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { ReplyOf } from '../net/messages';
import type { investmentTemp } from '../net/records';
import { investingOf } from '../player/companies';
import { freeGold, isUnsure } from '../player/invest';
import { TapBook } from '../player/TapBook';
import type { Num } from '../player/values';

/** More than anybody taps in a second, automatically or not. */
const MOST_TAPS = 100;

/** Told of each answer: whether the company has got the gold, and whether it is complete by it. */
type Answered = (isTaken: boolean, isComplete: boolean) => void;

/** Gold that the player taps into a company. It counts at once; the server is told once a second. */
export class InvestTaps {
  private readonly book: TapBook<Num>;

  constructor(
    private readonly index: number,
    private readonly answered: Answered,
  ) {
    this.book = new TapBook(index, MOST_TAPS, batch => this.sendInvestMsg(batch));
  }

  get company(): investmentTemp | undefined {
    return reg.userMgr.investList[this.index];
  }

  /** With what is under way. */
  get currentGold(): string {
    return this.book.taps.reduce<string>(reg.arith.add, this.company?.currentGold ?? '0');
  }

  /** Taps that are left. */
  get times(): number {
    return (this.company?.investmentTimes ?? 0) - this.book.taps.length;
  }

  /** Whether there is gold for another tap will be known in a moment. */
  get isUnsure(): boolean {
    return isUnsure(reg.userMgr, investingOf(reg.userMgr)?.singleGold ?? 0);
  }

  /** Another tap lacks its gold, or there is none left. */
  get isShort(): boolean {
    const { singleGold = 0 } = investingOf(reg.userMgr) ?? {};
    return !this.isUnsure && (this.times <= 0 || reg.arith.isSmall(freeGold(reg.userMgr), singleGold));
  }

  /** One tap, and the gold that it has invested. Without one the player reads what is lacking. */
  add(): Num | null {
    const { arith, commonUi, db, goods, tool, userMgr } = reg;
    const { company, currentGold, index } = this;
    const { singleGold } = investingOf(userMgr) ?? {};
    if (!company || !singleGold) return null;
    if (this.times <= 0) {
      userMgr.isEnoughItemNum({ itemType: itemIdType.INVEST_CARD, num: 1, isGoTo: true, isUse: true, useParam: index });
      return null;
    }
    const curNum = freeGold(userMgr);
    if (!userMgr.isEnoughItemNum({ itemType: goods.PRIZE_GOLD_ID, num: singleGold, curNum, isGoTo: true })) return null;
    if (arith.isBigSame(currentGold, company.totalGold)) {
      if (commonUi.isHomeOnTop()) commonUi.createShowTipInfo('当前投资已满');
      return null;
    }
    const [least = 0, most = 0] = db.INVESTMENT_RANDNUMBER.split(',').map(Number);
    const gold = arith.mul(singleGold, tool.getRandomByDis(least, most) / 1000);
    const missing = arith.sub(company.totalGold, currentGold);
    const amount = arith.getNumberRemoveDian(arith.isBig(gold, missing) ? missing : gold);
    this.book.add(amount);
    return amount;
  }

  private sendInvestMsg(batch: Num[]): boolean {
    const { net, pb } = reg;
    const body = { index: this.index, addGold: batch.join(',') };
    return net.sendPbMsg(pb.M_ID_INVENT_COMPANY, body, reply => this.inventCallBack(batch, reply));
  }

  private inventCallBack(batch: Num[], reply: ReplyOf<typeof reg.pb.M_ID_INVENT_COMPANY>): void {
    const { investment } = reply;
    const isTaken = isDone(reply);
    this.book.settle(batch);
    if (isTaken) reg.userMgr.updateInvestByMsg(reply);
    this.answered(isTaken, isTaken && investment !== null && investment.currentGold === investment.totalGold);
  }
}
