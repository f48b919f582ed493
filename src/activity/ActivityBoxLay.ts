import { reg } from '../core/registry';
import { Button, Component, Label, Node, ProgressBar, Sprite } from '../engine';
import { boxThresholds } from '../player/boxTasks';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { getRichBoxState, taskSort } from '../ui/features/taskStates';
import { ResMgr } from '../ui/ResMgr';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { ProgressRow } from '../ui/widgets/rows';
import { enableButton } from '../ui/widgets/states';
import { aptitudeOf, showTask } from './pointsTask';

declare module '../core/registry' {
  interface Screens {
    activityBoxLay: ActivityBoxLay;
  }
}

type BoxTask = (typeof reg.userMgr.boxTasks)[number];

/** Tasks give points, and points open one chest after the other. */
export class ActivityBoxLay extends Component {
  static readonly key = 'activityBoxLay';
  private tasks: BoxTask[] = [];
  private readonly ui = bind(this, {
    openBtn: Button,
    lookBtn: Node,
    boxBar: ProgressBar,
    barLab: Label,
    openCnt: Label,
    zizhi: Label,
    tasks: ScrollViewEx,
  });

  override onLoad(): void {
    const { ui } = this;
    const message = reg.pb.M_ID_BOX_GET_SCORE_REWARD;
    onTap(ui.openBtn.node, () => reg.net.sendPbMsg(message, undefined, undefined, message));
    onTap(ui.lookBtn, () => reg.commonUi.createActivityBoxDetailLay());
    this.updateUiInfo();
    this.updateAttriUiInfo();
  }

  /** Also after every task that changes. */
  updateUiInfo(): void {
    this.tasks = taskSort(Object.values(reg.userMgr.boxTasks), getRichBoxState);
    fillList(this.ui.tasks, {
      row: ProgressRow,
      records: () => this.tasks,
      fill: (row, task) => this.fill(row, task),
    });
    this.ui.zizhi.text = `总资质${aptitudeOf(boxPrizes().at(-1))}`;
  }

  /** Also after every box, and with every attribute of the player. */
  updateAttriUiInfo(): void {
    const { ui } = this;
    const { totalRewardBoxCount: opened, boxIntegral } = reg.userMgr;
    const thresholds = boxThresholds();
    ui.openCnt.text = `已开启:${opened}`;
    for (const index of thresholds.keys()) {
      const picture = `stage/chest${index < opened ? 'Open' : 'Shut'}${index + 1}`;
      ResMgr.loadSpf(picture, bindUnder(this.node, `boxSpr${index + 1}`, Sprite));
    }
    const next = thresholds[opened];
    if (next === undefined) {
      this.node.destroy();
      return;
    }
    const before = thresholds[opened - 1] ?? 0;
    const [points, step] = [num(boxIntegral) - before, next - before];
    enableButton(ui.openBtn, points >= step, `还差${step - points}积分才能开启`);
    bindUnder(ui.openBtn.node, 'redSpr', Node).active = points >= step;
    ui.barLab.text = `${points}/${step}`;
    ui.boxBar.progress = Math.min(1, points / step);
  }

  OpenBoxEffect(index: number): void {
    reg.commonUi.createCommonRewardEffect(boxPrizes()[index] ?? '', this.ui.openBtn.node.worldPosition);
  }

  private fill(row: ProgressRow, { id, value, static: task }: BoxTask): void {
    const { content, param2, addInteral, goToScene } = task;
    const go = () => {
      reg.fun.goToLayById(goToScene);
      this.node.destroy();
    };
    showTask(row, {
      title: content,
      points: addInteral,
      value,
      target: param2,
      state: getRichBoxState(reg.userMgr.boxTasks[id]),
      claim: from => reg.userMgr.sendGetBoxTaskReward(id, addInteral, from),
      go: goToScene ? go : null,
    });
  }
}

/** What is in each chest. */
export const boxPrizes = (): string[] => reg.db.RICHBOX_REWARD.split(':');
