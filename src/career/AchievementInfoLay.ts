import { taskStateType } from '../core/enums/home';
import { reg } from '../core/registry';
import type { Task } from '../data/rows';
import { Component, Label, Node, RichText, Sprite } from '../engine';
import type { TaskEntry } from '../player/tasks';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { ResMgr } from '../ui/ResMgr';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { prizeLine } from './prizeLine';

/** How a step of the chain is marked, in the numbers of its pictures. */
const MARK = { DONE: 1, NOW: 2, LATER: 3 };
const GROUNDS = { [MARK.DONE]: 'row-own', [MARK.NOW]: 'row-1', [MARK.LATER]: 'row' };

/** Everything that a chain of deeds asks for, one after another. */
export class AchievementInfoLay extends Component implements Told<'AchievementInfoLay'> {
  private chain: Task[] = [];
  private current: TaskEntry | null = null;
  private readonly ui = bind(this, { list: ScrollViewEx });

  setData({ achievementId }: TaskEntry): void {
    this.chain = chainOf(achievementId);
    const held = reg.userMgr.sortAchievements ?? {};
    this.current = this.chain.map(({ taskId }) => held[taskId]).findLast(task => task) ?? null;
  }

  override start(): void {
    const { list } = this.ui;
    fillList(list, { records: () => this.chain, fill: (row, task) => this.fill(row, task) });
    // In a long chain the one that counts now lies below the edge; the next one is seen with it.
    const next = 1 + this.chain.findIndex(({ taskId }) => this.markOf(taskId) === MARK.NOW);
    list.reloadData(() => list.reveal(Math.min(next, this.chain.length - 1)));
  }

  private fill(row: Node, { taskId, introduction, reward }: Task): void {
    const target = num(reg.db.AchievmentConditionDB[taskId]?.param4);
    const mark = this.markOf(taskId);
    const value = mark === MARK.NOW ? Math.min(num(this.current?.param1), target) : target;
    const [done, needed] = [value, target].map(number => reg.arith.getCostStrUnitNumber(number));
    bindUnder(row, 'chengjiuRit', RichText).text =
      mark === MARK.LATER ? introduction : `${introduction}（${done} / ${needed}）`;
    bindUnder(row, 'jiangliLab', Label).text = prizeLine(reward);
    ResMgr.loadSpf(`myGui/common/task_icon_0${mark}`, bindUnder(row, 'biaojiSpr', Sprite));
    ResMgr.loadSpf(`ui/${GROUNDS[mark]}`, bindUnder(row, 'ground', Sprite));
    bindUnder(row, 'ground', Node).opacity = mark === MARK.LATER ? 170 : 255;
  }

  private markOf(taskId: number): number {
    const { current } = this;
    if (!current || current.achievementId < taskId) return MARK.LATER;
    const isClaimed = num(current.state) === taskStateType.CLAIMED;
    return current.achievementId === taskId && !isClaimed ? MARK.NOW : MARK.DONE;
  }
}

/** In the order of their ids. */
function chainOf(taskId: number): Task[] {
  const { TaskDB } = reg.db;
  const chain: Task[] = [];
  let task = TaskDB[taskId];
  while (task?.preTaskId) task = TaskDB[task.preTaskId];
  for (; task; task = TaskDB[task.nextTaskId]) chain.push(task);
  return chain.sort((a, b) => a.taskId - b.taskId);
}
