import { reg } from '../../core/registry';
import { isDone } from '../../core/reply';
import { TAPS_A_SECOND } from '../../player/buildings';
import type { Waiting } from '../../player/unsent';
import { LARGEST, type Num, num } from '../../player/values';

/** The player's own mansion, whoever's town is shown. */
export const ownMansion = () => reg.db.MansionUpdateDB[num(reg.userMgr.mansionLevel)];

/** What the player earns in a second, with the taps that his butler makes. */
export function income(): string {
  const { autoClickTimes = 0, addGoldSpeed = 0 } = ownMansion() ?? {};
  return reg.arith.add(reg.userMgr.goldSpeed, reg.arith.mul(autoClickTimes, addGoldSpeed));
}

/** Taps on the mansion. They are reported in batches, and count in the gold that is shown until the server books them. */
export class GoldTaps {
  lastMansionTouchGoldTime = 0;

  get addMansionTouchGoldTime(): number {
    return this.unsent.entries.length;
  }

  addMansionTouchGold(): void {
    this.unsent.add(1);
    // Who has nothing else to live on sees his gold come at once.
    if (!Object.keys(reg.userMgr.buildList).length) this.sendMansionTouchGold();
  }

  sendMansionTouchGold(): void {
    this.unsent.flush();
  }

  /** The player's gold holds everything that was reported. */
  confirm(): void {
    this.lastMansionTouchGoldTime = 0;
  }

  /** Gold that the player has earned and the server has not booked. */
  get unconfirmed(): Num {
    return goldOf(this.addMansionTouchGoldTime + this.lastMansionTouchGoldTime);
  }

  private get unsent(): Waiting<number> {
    return reg.userMgr.unsent('mansion', TAPS_A_SECOND, taps => this.report(taps.length));
  }

  private report(taps: number): boolean {
    const body = { recevNum: taps, critNum: 0, goldNum: Math.min(num(goldOf(taps)), LARGEST) };
    const isSent = reg.net.sendPbMsg(reg.pb.M_ID_RECEV_GOLD, body, reply => {
      if (isDone(reply)) this.confirm();
    });
    if (isSent) this.lastMansionTouchGoldTime += taps;
    return isSent;
  }
}

const goldOf = (taps: number): Num => reg.arith.mul(taps, ownMansion()?.addGoldSpeed) ?? 0;
