import { reg } from '../core/registry';
import { Button, Component, Label, Node } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { sayOver } from '../ui/sayOver';
import { PrizeSlots } from '../ui/widgets/PrizeSlots';
import { enableButton } from '../ui/widgets/states';

declare module '../core/registry' {
  interface Screens {
    activityAbroadLay: ActivityAbroadLay;
  }
}

/** The next aim on the way to studying abroad. */
export class ActivityAbroadLay extends Component {
  static readonly key = 'activityAbroadLay';
  private readonly ui = bind(this, {
    rewardBtn: Button,
    goBtn: Button,
    title: Label,
    content: Label,
    progress: Label,
    time: Label,
    item1: PrizeSlots,
    item2: PrizeSlots,
    tagSpr: Node,
    allTime: Label,
  });

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.rewardBtn.node, () => {
      const { net, pb, userMgr } = reg;
      const message = pb.M_ID_ABROAD_REWARD;
      if (userMgr.curAbroadTask) net.sendPbMsg(message, { id: userMgr.curAbroadTask.id }, undefined, message);
    });
    onTap(ui.goBtn.node, () => this.go());
    this.updateData();
  }

  /** Also whenever the aim or the progress changes. */
  updateData(): void {
    const { ui } = this;
    const task = reg.userMgr.curAbroadTask;
    if (!task || task.id <= 0) {
      this.node.destroy();
      return;
    }
    const row = reg.db.TargetDB[task.id];
    if (row) {
      const { arith } = reg;
      ui.title.text = row.title;
      ui.content.text = row.content;
      ui.progress.text = `${arith.getCostStrUnitNumber(task.value)}/${arith.getCostStrUnitNumber(row.param1)}`;
      const isReached = arith.isBigSame(task.value, row.param1);
      enableButton(ui.rewardBtn, isReached, '完成任务后才能领取');
      bindUnder(ui.rewardBtn.node, 'redSpr', Node).active = isReached;
      ui.item1.show(row.reward.split(';')[0]);
      ui.item2.show(row.extraReward.split(';')[0]);
    }
    this.loopUpdate();
  }

  /** The claimed prize; the next aim has taken its place already. */
  getReward(claimed: number, _next: number, hasExtra: boolean): void {
    const row = reg.db.TargetDB[claimed];
    const prize = row && (hasExtra ? `${row.reward};${row.extraReward}` : row.reward);
    if (prize) reg.commonUi.createRewardFloatEffect(prize, this.ui.rewardBtn.node.worldPosition);
    this.updateData();
  }

  /** Once a second. */
  loopUpdate(): void {
    const { ui } = this;
    const { time, userMgr } = reg;
    const { targetEndTs, systemEndTs } = userMgr.curAbroadTask ?? {};
    const now = time.getServerTime();
    const [left, all] = [(targetEndTs ?? 0) - now, (systemEndTs ?? 0) - now];
    if (all < 0) {
      sayOver(this);
      return;
    }
    ui.time.text = left < 0 ? '限时奖励时间结束' : time.getTimeStrByTimeLong(left);
    ui.item2.node.active = ui.tagSpr.active = left > 0;
    ui.allTime.text = time.getTimeStrByEndTimeDHMS(all);
  }

  private go(): void {
    const row = reg.db.TargetDB[reg.userMgr.curAbroadTask?.id ?? 0];
    if (!row) return;
    reg.fun.goToLayById(row.goToScene, row.param2);
    this.node.destroy();
  }
}
