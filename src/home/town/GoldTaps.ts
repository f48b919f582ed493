import { reg } from '../../core/registry';
import { isDone } from '../../core/reply';
import { type Num, num } from '../../player/values';

/** The message has a field of 32 bits for the gold. */
const MOST = 2 ** 31 - 1;

/** The player's own mansion, whoever's town is shown. */
export const ownMansion = () => reg.db.MansionUpdateDB[num(reg.userMgr.mansionLevel)];

/** Taps on the mansion. They are reported in batches, and count in the gold that is shown until the server books them. */
export class GoldTaps {
  addMansionTouchGoldTime = 0;
  lastMansionTouchGoldTime = 0;

  addMansionTouchGold(): void {
    this.addMansionTouchGoldTime++;
    // Who has nothing else to live on sees his gold come at once.
    if (!Object.keys(reg.userMgr.buildList).length) this.sendMansionTouchGold();
  }

  sendMansionTouchGold(): void {
    const taps = this.addMansionTouchGoldTime;
    if (!taps) return;
    this.lastMansionTouchGoldTime += taps;
    this.addMansionTouchGoldTime = 0;
    const gold = Math.min(num(goldOf(taps)), MOST);
    reg.net.sendPbMsg(reg.pb.M_ID_RECEV_GOLD, { recevNum: taps, critNum: 0, goldNum: gold }, reply => {
      if (isDone(reply)) this.confirm();
    });
  }

  /** The player's gold holds everything that was reported. */
  confirm(): void {
    this.lastMansionTouchGoldTime = 0;
  }

  /** Gold that the player has earned and the server has not booked. */
  get unconfirmed(): Num {
    return goldOf(this.addMansionTouchGoldTime + this.lastMansionTouchGoldTime);
  }
}

const goldOf = (taps: number): Num => reg.arith.mul(taps, ownMansion()?.addGoldSpeed) ?? 0;
