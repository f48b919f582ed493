/*
 * Shows the current task of the main line, with one button that either claims it or leads to where
 * it is done. updateState reads the task anew and settles the mode, and updateUiInfo redraws
 * everything from these two fields. A tap follows the same mode, so the button does what its face
 * says. Loading runs the same path for the first task.
 */
import { masterTaskType, taskStateType } from '../core/enums/home';
import { reg } from '../core/registry';
import { Button, Component, Label, Node, ProgressBar } from '../engine';
import type { TaskEntry } from '../player/tasks';
import { num } from '../player/values';
import { bind } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { isStillClaiming } from '../ui/features/claims';
import type { Tone } from '../ui/kit/look';
import { PrizeSlots } from '../ui/widgets/PrizeSlots';
import { tint, toneButton } from '../ui/widgets/states';
import { progressOf } from './taskRows';

declare module '../core/registry' {
  interface Screens {
    taskMaster: TaskMasterLay;
  }
}

const { GO_TO, GET_AWARD } = masterTaskType;
/**
 * Every mode needs a face here, since dressButton takes it without a check.
 */
const FACES: Record<number, { text: string; tone: Tone }> = {
  [GET_AWARD]: { text: '领取', tone: 'green' },
  [GO_TO]: { text: '前往', tone: 'blue' },
};

/** The task of the main line: what it asks, what it brings, and one button that claims it or leads there. */
export class TaskMasterLay extends Component {
  static readonly key = 'taskMaster';
  private task: TaskEntry | null = null;
  private mode: number = GO_TO;
  private readonly ui = bind(this, {
    renwumingLab: Label,
    miaoshuLab: Label,
    jinduPrb: ProgressBar,
    jinduLab: Label,
    prizes: PrizeSlots,
    jiangliSpr: Node,
    anniuBut: Button,
    anniuLab: Label,
    joyLay: Node,
    sealSpr: Node,
    glowSpr: Node,
  });

  override onLoad(): void {
    onTap(this.ui.anniuBut.node, () => this.act());
    this.updateState();
  }

  /** The player state calls it whenever the main line moves on. After its last task there is nothing left to show. */
  updateState(): void {
    this.task = reg.userMgr.curMaskerTask;
    if (!this.task) {
      this.node.destroy();
      return;
    }
    // Only a claimable task gets the claiming button; any other state leads to the task.
    this.mode = reg.fun.getDailyState(this.task) === taskStateType.CLAIMABLE ? GET_AWARD : GO_TO;
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { ui, task } = this;
    if (!task) return;
    const { arith } = reg;
    const isDone = arith.isBigSame(task.param1, task.condition4);
    ui.renwumingLab.text = task.name ?? '';
    ui.miaoshuLab.text = task.describe ?? '';
    // More than was asked still fills the bar just once: 12 of 10 gives 1.2, cut to 1.
    ui.jinduPrb.progress = Math.min(1, num(task.param1) / num(task.condition4));
    ui.jinduLab.text = `${arith.getCostStrUnitNumber(progressOf(task))} / ${arith.getCostStrUnitNumber(task.condition4)}`;
    tint(ui.jinduLab, isDone);
    ui.prizes.show(task.reward);
    // Set in both directions, so the festive look goes away when the next task is not done yet.
    for (const node of [ui.joyLay, ui.sealSpr, ui.glowSpr]) node.active = this.mode === GET_AWARD;
    this.dressButton();
  }

  private dressButton(): void {
    const { anniuBut, anniuLab } = this.ui;
    const { text, tone } = FACES[this.mode]!;
    anniuLab.text = text;
    toneButton(anniuBut, tone);
  }

  /**
   * Claims, or leads on. A task without a scene gets a message instead, and the screen stays open.
   */
  private act(): void {
    const { task } = this;
    if (!task) return;
    const { commonUi, fun } = reg;
    if (this.mode === GET_AWARD) {
      fun.sendGetAwardMsg(task.achievementId, task.reward ?? '', false, this.ui.anniuBut.node.worldPosition, () =>
        this.celebrate(),
      );
    } else if (!task.goToScene) commonUi.createShowTipInfo('不能前往');
    else if (!isStillClaiming()) {
      // Reached only when no claim is under way. Right after a claim the button may already show
      // the next task, and the second half of a double tap would otherwise close the screen and
      // leave. What follows uses the local task and fun, not the destroyed node.
      this.node.destroy();
      fun.goToLayById(task.goToScene, task.condition1);
    }
  }

  /** The next task has taken the place of the one that is done. */
  private celebrate(): void {
    // The callback may come after the player has closed the screen, and then there is no node left
    // to decorate.
    if (!this.valid) return;
    reg.fun.addNodeAndCreateSpineAction({
      node: this.ui.jiangliSpr,
      path: 'rencai/UIshengjida',
      actionName: 'UIshengjida',
      timeScale: 0.5,
      pos: { x: 30, y: 0 },
      zIndex: 1,
    });
  }
}
