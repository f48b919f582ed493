import { reg } from '../core/registry';
import { Button, Component, Label } from '../engine';
import { bind } from '../ui/bind';
import { onTap } from '../ui/common/taps';

declare module '../core/registry' {
  interface Screens {
    getOfflineRewardLay: GetOfflineRewardLay;
  }
}

/** "1小时2分钟5秒" */
const IN_WORDS = 1;

/** What the company has earned while the player was away. The gold is booked already. */
export class GetOfflineRewardLay extends Component {
  static readonly key = 'getOfflineRewardLay';
  private readonly ui = bind(this, { timeLab: Label, goldLab: Label, claimBut: Button });

  override onLoad(): void {
    const { ui } = this;
    const { arith, time, userMgr } = reg;
    ui.timeLab.text = time.getTimeStrByTime(userMgr.offlineTime, IN_WORDS);
    ui.goldLab.text = arith.getCostStrUnitNumber(userMgr.offlineAward);
    onTap(ui.claimBut.node, () => this.claim());
  }

  /** A lost line or a logout closes it, too, and he is told again. By then the player state is empty. */
  override onDestroy(): void {
    if (reg.userMgr.offlineAward) reg.userMgr.keepAbsence(null);
  }

  private claim(): void {
    const { commonUi, goods, userMgr } = reg;
    commonUi.createRewardFloatEffectByNode(`${goods.PRIZE_GOLD_ID}=${userMgr.offlineAward}`, this.ui.claimBut.node);
    this.node.destroy();
  }
}
