import { taskStateType } from '../core/enums/home';
import { reg } from '../core/registry';
import { Component, Label, Node, ProgressBar, ScrollView, Sprite } from '../engine';
import { openingDayAt, type TaskEntry } from '../player/tasks';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { entriesOf } from '../ui/common/prizes';
import { addRedPoint, delRedPoint } from '../ui/common/redPoints';
import { onTap } from '../ui/common/taps';
import { sendGetAwardMsg } from '../ui/features/claims';
import { getDailyState, taskSort } from '../ui/features/taskStates';
import { color } from '../ui/kit/look';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { sayOver } from '../ui/sayOver';
import { fillList } from '../ui/widgets/fillList';
import { ProgressRow } from '../ui/widgets/rows';
import { setButSelect } from '../ui/widgets/Tabs';
import { aptitudeOf, showTask } from './pointsTask';

declare module '../core/registry' {
  interface Screens {
    activityOpenServerLay: ActivityOpenServerLay2;
  }
}

const DAYS = [1, 2, 3, 4, 5, 6, 7];
/** So many days are in view. */
const IN_VIEW = 4;
const BOXES = [1, 2, 3, 4, 5];
const { CLAIMABLE } = taskStateType;

const dayOf = (task: TaskEntry) => num(task.static?.littleType);

/** The first seven days of a company: each has its tasks, and their points open five boxes. */
export class ActivityOpenServerLay2 extends Component {
  static readonly key = 'activityOpenServerLay';
  private selectedDay = 0;
  private tasks: TaskEntry[] = [];
  private readonly prizes = reg.db.SEVEN_ACTIVITY_REWARD.split(';');
  private readonly thresholds = reg.db.SEVEN_ACTIVITY_INTEGAL.split(';').map(Number);
  private readonly ui = bind(this, {
    dayscroll: ScrollView,
    leftArrSpr: Node,
    rightArrSpr: Node,
    progress: ProgressBar,
    jifenLab: Label,
    zongzizhiLab: Node,
    zongzizhiLab1: Node,
    tasks: ScrollViewEx,
  });

  override onLoad(): void {
    const { ui, prizes } = this;
    showGuest(ui.zongzizhiLab, prizes.at(-1));
    showGuest(ui.zongzizhiLab1, prizes[0]);
    for (const day of DAYS) onTap(this.dayNode(day), () => this.select(day));
    onTap(ui.leftArrSpr, () => {
      ui.dayscroll.scrollToLeft();
      delRedPoint(ui.leftArrSpr);
    });
    onTap(ui.rightArrSpr, () => ui.dayscroll.scrollToRight());
    this.selectedDay = Math.min(this.openDay, DAYS.length);
    this.updateUiInfo();
    if (this.selectedDay <= IN_VIEW) return;
    this.scheduleOnce(() => ui.dayscroll.scrollToRight());
    if ([1, 2, 3].some(day => this.hasPrize(day))) addRedPoint(ui.leftArrSpr);
  }

  /** Also after every task and point that changes. */
  updateUiInfo(): void {
    const today = Object.values(reg.userMgr.sevens).filter(task => dayOf(task) === this.selectedDay);
    this.tasks = taskSort(today, getDailyState);
    fillList(this.ui.tasks, {
      row: ProgressRow,
      records: () => this.tasks,
      fill: (row, task) => this.fill(row, task),
    });
    for (const day of DAYS) this.showDay(day);
    this.showPoints();
  }

  /** Once a second. After the last day nothing is paid here any more. */
  loopUpdate(): void {
    if (this.openDay > DAYS.length) sayOver(this);
  }

  /** Counted from the midnight before the first login. */
  private get openDay(): number {
    return openingDayAt(reg.userMgr.starSevenActivityTime, reg.time.getServerTime());
  }

  private readonly dayNode = (day: number) => bindUnder(this.node, `daySpr${day}`, Node);

  private hasPrize(day: number): boolean {
    const isClaimable = (task: TaskEntry) => dayOf(task) === day && getDailyState(task) === CLAIMABLE;
    return day <= this.openDay && Object.values(reg.userMgr.sevens).some(isClaimable);
  }

  private select(day: number): void {
    if (day > this.openDay) {
      reg.commonUi.createShowTipInfo('暂未开放');
      return;
    }
    this.selectedDay = day;
    this.ui.tasks.scrollToTop();
    this.updateUiInfo();
  }

  private showDay(day: number): void {
    const node = this.dayNode(day);
    setButSelect(node.get(Sprite), day === this.selectedDay, bindUnder(node, 'Lab', Node));
    bindUnder(node, 'redSpr', Node).active = this.hasPrize(day);
    node.opacity = day > this.openDay ? 110 : 255;
  }

  private showPoints(): void {
    const { ui, thresholds } = this;
    const points = reg.userMgr.sevenIntegal;
    ui.jifenLab.text = points;
    ui.progress.progress = Math.min(1, points / thresholds.at(-1)!);
    for (const box of BOXES) this.showBox(box, thresholds[box - 1]!, points);
  }

  private showBox(box: number, threshold: number, points: number): void {
    const isTaken = reg.userMgr.isSevenGetReward(threshold);
    const [cell] = bindUnder(this.node, `daojuSpr${box}`, Node).children;
    const [reward] = entriesOf(this.prizes[box - 1]);
    if (cell) {
      addCommonGoodInfo({ node: cell, reward, isHaveFrame: true, fun: () => this.openBox(box) });
      bindUnder(cell, 'takenSpr', Node).active = isTaken;
    }
    bindUnder(this.node, `jifenLab${box}`, Label).text = threshold;
    bindUnder(this.node, `red${box}`, Node).active = !isTaken && points >= threshold;
  }

  private openBox(box: number): void {
    const { userMgr, commonUi, pb, db } = reg;
    const [index, prize] = [this.thresholds[box - 1]!, this.prizes[box - 1]!];
    const { worldPosition } = bindUnder(this.node, `daojuSpr${box}`, Node);
    const talentId = Number(prize.split('=')[0]);
    if (userMgr.isSevenGetReward(index)) commonUi.createShowTipInfo('已领取');
    else if (userMgr.sevenIntegal >= index) {
      request(pb.M_ID_GET_SEVEN_INTEGAL, { index }, () => commonUi.createCommonRewardEffect(prize, worldPosition));
    } else if (db.TalentDB[talentId]) commonUi.createShowTalentInfo(talentId);
    else {
      const content = `<color=#ffffff><outline color=#372605 width=2>积分达到<color=#FFC62D>${index}<color=#ffffff>可领取</outline>`;
      commonUi.createDialogInfo({ reward: prize, title: '积分奖励', content });
    }
  }

  private fill(row: ProgressRow, task: TaskEntry): void {
    const { achievementId, describe = '', reward = '', goToScene, condition1, condition4 = 0, param1 } = task;
    const go = () => {
      reg.fun.goToLayById(goToScene!, condition1);
      this.node.destroy();
    };
    showTask(row, {
      title: describe,
      prizes: reward,
      points: num(task.static?.integral),
      value: param1 ?? 0,
      target: condition4,
      state: getDailyState(task),
      claim: from => sendGetAwardMsg(achievementId, reward, null, from),
      go: num(goToScene) ? go : null,
    });
    const isReached = reg.arith.isBigSame(param1, condition4);
    bindUnder(row.node, 'barLab', Node).color = isReached ? color.quality[4].deep : color.bad.onLight;
  }
}

/** Somebody who joins on the way, and how gifted he is. */
function showGuest(node: Node, prize = ''): void {
  ResMgr.loadSpf(`myGui/singleTalent1/${prize.split('=')[0]}`, bindUnder(node, 'bodySpr', Sprite));
  bindUnder(node, 'Lab', Label).text = `总资质：${aptitudeOf(prize)}`;
}
