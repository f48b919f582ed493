/*
 * Fills the daily page with the points, three chests and a sorted list of tasks. updateUiInfo is
 * the one refresh: it runs whenever the page is enabled, reads points and tasks anew, redraws the
 * chests and stores the sorted tasks from which the list takes its rows. A tap on a chest claims
 * it or explains it, and the way of a row closes the surrounding screen before it leads on.
 */
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import { Label, Node, ProgressBar } from '../engine';
import type { TaskEntry } from '../player/tasks';
import { bind, bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { ShownPanel } from '../ui/common/keys';
import { entriesOf } from '../ui/common/prizes';
import { onTap } from '../ui/common/taps';
import { getDailyState, taskSort } from '../ui/features/taskStates';
import { color } from '../ui/kit/look';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { PrizeSlots } from '../ui/widgets/PrizeSlots';
import { write } from '../ui/write';
import { progressOf, showWay } from './taskRows';

declare module '../core/registry' {
  interface Screens {
    taskDaily: TaskDailyLay;
  }
}

/** What to do today, and the chests that its points open. */
export class TaskDailyLay extends ShownPanel {
  static readonly key = 'taskDaily';
  private tasks: TaskEntry[] = [];
  private readonly ui = bind(this, {
    huoyueduLab: Label,
    huoyuePrb: ProgressBar,
    baoxiang1: Node,
    baoxiang2: Node,
    baoxiang3: Node,
    list: ScrollViewEx,
  });

  override onEnable(): void {
    super.onEnable();
    this.updateUiInfo();
  }

  override start(): void {
    fillList(this.ui.list, { records: () => this.tasks, fill: (row, task) => this.fill(row, task) });
  }

  /** The player state calls it when a task or the points of the day have moved on. */
  updateUiInfo(): void {
    const { ui } = this;
    const { db, lang, userMgr } = reg;
    const points = userMgr.activeIntegal;
    // Thresholds and rewards are two lists split at semicolons and matched by position. Each needs
    // an entry for every one of the three chests.
    const thresholds = db.DAILY_TASK_ACTIVE_VALUE.split(';').map(Number);
    const rewards = db.DAILY_TASK_ACTIVE_REWARD.split(';');
    ui.huoyueduLab.text = lang.get('RW_meirirenwuLay_huoyueduLab', points);
    // The last threshold fills the bar. If it were 100, then 50 points would give 0.5, and 130
    // would give 1.3, cut to 1.
    ui.huoyuePrb.progress = Math.min(1, points / thresholds.at(-1)!);
    for (const [index, chest] of [ui.baoxiang1, ui.baoxiang2, ui.baoxiang3].entries()) {
      this.showChest(chest, thresholds[index]!, rewards[index]!);
    }
    this.tasks = taskSort(Object.values(userMgr.dailys), getDailyState);
    // The first refresh comes from onEnable, before start has given the list its source. The tasks
    // are only stored then, and start shows them.
    if (this.hasStarted) ui.list.reloadData();
  }

  goToNewLay(taskId: number): void {
    const task = reg.userMgr.dailys[taskId];
    // A task without a scene passes 0, while an id that is not among today's tasks gets the
    // message.
    if (task) reg.fun.goToLayById(task.goToScene ?? 0, task.condition1);
    else reg.commonUi.createShowTipInfo('无法前往');
  }

  private showChest(chest: Node, threshold: number, reward: string): void {
    const { action, userMgr } = reg;
    const isTaken = userMgr.isDialyGetReward(threshold);
    // A chest already taken is never full, so its tick and its red dot exclude each other.
    const isFull = !isTaken && userMgr.activeIntegal >= threshold;
    const picture = bindUnder(chest, 'spr', Node);
    bindUnder(chest, 'lab', Label).text = threshold;
    bindUnder(chest, 'gouSpr', Node).active = isTaken;
    bindUnder(chest, 'redSpr', Node).active = isFull;
    // Each refresh comes through here again, so an old shake is cleared first. A chest that has
    // just been taken thereby comes to rest.
    action.clearActionShake(picture);
    if (isFull) action.actionShake(picture);
    onTap(chest, () => this.openChest(chest, threshold, reward));
  }

  /**
   * The state is asked again at the tap instead of being kept from the drawing, since points and
   * claims may have moved on in between.
   */
  private openChest(chest: Node, threshold: number, reward: string): void {
    const { commonUi, pb, userMgr } = reg;
    if (userMgr.isDialyGetReward(threshold)) commonUi.createShowTipInfo('已领取');
    else if (userMgr.activeIntegal >= threshold) {
      // The request names the chest by its threshold, not by its position. The reward floats up
      // from the chest in the callback, not at the tap.
      request(pb.M_ID_GET_TASK_INTEGAL, { index: threshold }, () =>
        commonUi.createRewardFloatEffectByNode(reward, chest),
      );
    } else {
      const content = `<color=#6f370a>活跃度达到<color=#FFC62D>${threshold}<color=#6f370a>可领取`;
      commonUi.createDialogInfo({ title: '活跃度奖励', content, reward });
    }
  }

  private fill(row: Node, task: TaskEntry): void {
    const { arith } = reg;
    const done = progressOf(task);
    const isDone = arith.isBigSame(task.param1, task.condition4);
    const progress = bindUnder(row, 'jinduLab', Label);
    // The first prize gets the large cell, the others go to the slots beside it. With a single
    // prize the slots are given an empty list.
    const [reward, ...more] = entriesOf(task.reward);
    write(row, { miaoshuLab: task.describe ?? '', jifenLab: task.static?.integral ?? 0 });
    progress.text = `${arith.getCostStrUnitNumber(done)} / ${arith.getCostStrUnitNumber(task.condition4)}`;
    progress.node.color = isDone ? color.quality[4].deep : color.bad.onLight;
    addCommonGoodInfo({ node: bindUnder(row, 'cell', Node), reward, isHaveFrame: true, isShowInfo: true });
    bindUnder(row, 'moreLay', PrizeSlots).show(more);
    showWay(row, task, () => {
      // The surrounding screen is asked to close before the next one opens. The task is then
      // looked up by its id.
      refresh('renwuLay', 'close');
      this.goToNewLay(task.achievementId);
    });
  }
}
