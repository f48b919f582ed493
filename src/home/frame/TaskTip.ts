import { taskStateType } from '../../core/enums/home';
import { reg } from '../../core/registry';
import { Component, Label, Node } from '../../engine';
import { bind } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';
import { color } from '../../ui/kit';

const { OPEN, CLAIMABLE } = taskStateType;

/** The task of the main line and how far it is. */
export class TaskTip extends Component {
  private readonly ui = bind(this, { taskdes: Label, stepLab: Label, yesSpr: Node, noSpr: Node, eff: Node });

  override onLoad(): void {
    onTap(this.node, () => this.go());
  }

  showAchieveTipInfo(): void {
    const { ui } = this;
    const task = reg.userMgr.curMaskerTask;
    this.node.active = task !== null;
    if (!task) return;
    const { arith, fun } = reg;
    const isReached = arith.isBigSame(task.param1, task.condition4);
    const done = isReached ? task.condition4 : task.param1;
    ui.taskdes.text = task.describe ?? '';
    ui.stepLab.text = `(${arith.getCostStrUnitNumber(done)}/${arith.getCostStrUnitNumber(task.condition4)})`;
    ui.stepLab.node.color = isReached ? color.good.onDark : color.bad.onDark;
    const state = fun.getDailyState(task);
    const isClaimable = state === CLAIMABLE;
    ui.noSpr.active = state === OPEN;
    ui.yesSpr.active = isClaimable;
    ui.eff.active = isClaimable;
    if (isClaimable) reg.action.actionShake(ui.yesSpr);
  }

  /** Claims what is done, and leads to what is not. */
  private go(): void {
    const task = reg.userMgr.curMaskerTask;
    if (!task) return;
    if (reg.fun.getDailyState(task) !== OPEN) reg.commonUi.createTaskMasterLay();
    else if (task.goToScene) reg.fun.goToLayById(task.goToScene, task.condition1);
    else reg.commonUi.createShowTipInfo('不能前往');
  }
}
