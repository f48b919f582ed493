import { DAY } from '../core/CommonTime';
import { taskType } from '../core/enums/home';
import { matches } from '../core/loose';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { Task } from '../data/rows';
import type {
  achievementTemp,
  smGetAchievementDatas,
  smSyncActivityValue,
  smSyncSevenValue,
  smSyncSignIn,
} from '../net/records';
import { findRow } from './tables';
import type { UserMgr } from './UserMgr';
import { merge, type Num } from './values';

/** A task with its texts and its target, `condition4`. */
export type TaskEntry = Omit<achievementTemp, 'param1'> & {
  param1: Num | null;
  static?: Task;
  name?: string;
  describe?: string;
  reward?: string;
  goToScene?: Num;
  condition1?: Num;
  condition4?: Num;
};
export type TaskMap = Record<number, TaskEntry>;

/** Values of a record's `state`; any other is a task under way or ready to claim. Screens count otherwise: `taskStateType`. */
export const CLAIMED = 1;
const REMOVED = 2;

/** The day of the opening event, from 1. Where clocks are put forward, one of them has only 23 hours. */
export const openingDayAt = (begun: number, now: number): number =>
  Math.round((reg.time.getCurZeroTime(now) - reg.time.getCurZeroTime(begun)) / DAY) + 1;

/** Days of signing in between two boxes. */
export const BOX_EVERY = 5;

/** Today is still to be signed, or a gift waits. */
export const isSignInDue = ({ signRewardDay, signCompletedDay, signGetGiftDay }: Tasks): boolean =>
  signRewardDay !== signCompletedDay ||
  (signCompletedDay >= signGetGiftDay + BOX_EVERY &&
    findRow(reg.db.SignInBoxsDB, { cumulativeDays: signGetGiftDay + BOX_EVERY }) !== undefined);

/** Daily tasks, the main line, achievements, the first seven days, and signing in. */
export class Tasks {
  static readonly resets: (keyof Tasks)[] = [
    'dailys',
    'masters',
    'achievements',
    'sevens',
    'sortAchievements',
    'curMaskerTask',
    'activeGetTimes',
  ];

  dailys: TaskMap = {};
  masters: TaskMap = {};
  achievements: TaskMap = {};
  sevens: TaskMap = {};
  /** Of each chain of achievements the one that counts now. */
  sortAchievements: TaskMap | null = null;
  curMaskerTask: TaskEntry | null = null;
  activeIntegal = 0;
  /** Thresholds whose chests are open. */
  activeGetTimes: number[] = [];
  sevenIntegal = 0;
  sevenGetTimes: number[] = [];
  starSevenActivityTime = 0;
  signRewardDay = 0;
  signCompletedDay = 0;
  signGetGiftDay = 0;
  /** Two bits a day, the first day lowest. */
  daysGif: number | null = null;

  /** The full list comes with the login. Of a kind that is all done it holds nothing. */
  syncAchievementData(this: UserMgr, { achievements }: smGetAchievementDatas, full = false): void {
    const changed = new Set(achievements.map(task => receive(this, task)));
    const isDue = (type: number) => full || changed.has(type);
    if (isDue(taskType.ACHIEVEMENT)) this.updateAchievementData();
    if (isDue(taskType.MASTER)) this.updateMasterTaskData();
    if (isDue(taskType.DAILY)) this.updateDailyData();
    if (isDue(taskType.SEVEN)) this.updateSevenData();
  }

  isAchievementCompare(this: UserMgr, held?: TaskEntry | null, received?: achievementTemp | null): boolean {
    return Boolean(held && received && matches(held, received));
  }

  /** Adds texts and target, to a copy if asked. */
  copyTaskAchievementData(this: UserMgr, task: TaskEntry, copy = false): TaskEntry {
    const row = reg.db.TaskDB[task.achievementId];
    const condition = reg.db.AchievmentConditionDB[task.achievementId];
    return Object.assign(copy ? { ...task } : task, {
      static: row,
      name: row?.title,
      describe: row?.introduction,
      reward: row?.reward,
      goToScene: row?.goToScene,
      condition1: condition?.param1,
      condition4: condition?.param4,
    });
  }

  /** A chain shows its first open task, or its last one when all are done. */
  updateAchievementData(this: UserMgr): void {
    const held = this.achievements;
    const isHeld = (row: Task) => held[row.taskId] !== undefined;
    const shown: TaskMap = {};
    for (const task of Object.values(held)) {
      if (!before(task.static).some(isHeld)) shown[task.achievementId] = this.copyTaskAchievementData(task, true);
    }
    for (const end of tasksOf(taskType.ACHIEVEMENT).filter(row => !row.nextTaskId)) {
      if (![end, ...before(end)].some(isHeld)) shown[end.taskId] = finished(this, end);
    }
    this.sortAchievements = shown;
    refresh('achievementLay', 'updateUiInfo');
  }

  updateMasterTaskData(this: UserMgr): void {
    const current = Object.values(this.masters).findLast(task => !this.masters[task.static?.preTaskId ?? 0]);
    this.curMaskerTask = current ? this.copyTaskAchievementData(current, true) : null;
    refresh('main', 'showAchieveTipInfo');
    refresh('taskMaster', 'updateState');
  }

  updateDailyData(this: UserMgr): void {
    complete(this, this.dailys, taskType.DAILY);
    refresh('taskDaily', 'updateUiInfo');
  }

  updateSevenData(this: UserMgr): void {
    complete(this, this.sevens, taskType.SEVEN);
    refresh('activityOpenServerLay', 'updateUiInfo');
  }

  removeCompleteTask(this: UserMgr, taskId: number): void {
    delete mapOf(this, reg.db.TaskDB[taskId]?.type)?.[taskId];
  }

  syncActivityValue(this: UserMgr, { integal, rewadIndex }: smSyncActivityValue): void {
    this.activeIntegal = integal;
    this.activeGetTimes = rewadIndex;
    refresh('taskDaily', 'updateUiInfo');
  }

  syncSyncSevenValue(this: UserMgr, { integal, rewadIndex, starSevenActivityTime }: smSyncSevenValue): void {
    this.sevenIntegal = integal;
    this.sevenGetTimes = rewadIndex;
    this.starSevenActivityTime = starSevenActivityTime ?? this.starSevenActivityTime;
    refresh('activityOpenServerLay', 'updateUiInfo');
    refresh('main', 'updateSevenMenu');
  }

  isDialyGetReward(this: UserMgr, threshold: number): boolean {
    return this.activeGetTimes.includes(threshold);
  }

  isSevenGetReward(this: UserMgr, threshold: number): boolean {
    return this.sevenGetTimes.includes(threshold);
  }

  syncSignIn(this: UserMgr, record: smSyncSignIn): void {
    merge(this, record);
    refresh('signInLay', 'updateUiInfo');
  }

  isHavePrizeForLogin(this: UserMgr): boolean | undefined {
    if (this.daysGif === null) return undefined;
    return [1, 2, 3, 4, 5, 6, 7].some(day => this.getStateByDay(day) === 1);
  }

  /** 0 to 3; 1 has a prize to take. */
  getStateByDay(this: UserMgr, day: number): number | undefined {
    return this.daysGif === null ? undefined : (this.daysGif >> (2 * (day - 1))) & 3;
  }
}

const tasksOf = (type: number) => Object.values(reg.db.TaskDB).filter(row => row.type === type);

function mapOf(player: UserMgr, type = 0): TaskMap | undefined {
  const { dailys, masters, achievements, sevens } = player;
  const { DAILY, MASTER, ACHIEVEMENT, SEVEN } = taskType;
  return { [DAILY]: dailys, [MASTER]: masters, [ACHIEVEMENT]: achievements, [SEVEN]: sevens }[type];
}

/** Takes over a task. Gives its type when what is shown of that type has to be put together anew. */
function receive(player: UserMgr, task: achievementTemp): number | undefined {
  const row = reg.db.TaskDB[task.achievementId];
  const tasks = row && mapOf(player, row.type);
  if (!tasks) return undefined;
  const { taskId, type } = row;
  if (player.isAchievementCompare(tasks[taskId], task)) return isMissing(player, row) ? type : undefined;
  const isChained = type === taskType.MASTER || type === taskType.ACHIEVEMENT;
  if (isChained && task.state === REMOVED) delete tasks[taskId];
  else if (type === taskType.MASTER && task.state === CLAIMED) console.log(`主线任务出错=============${taskId}`);
  else tasks[taskId] = { ...task, static: row };
  return type;
}

/** A task that is held, but not among those shown. */
function isMissing({ curMaskerTask, sortAchievements }: UserMgr, { taskId, type }: Task): boolean {
  if (type === taskType.MASTER) return !curMaskerTask;
  return type === taskType.ACHIEVEMENT && sortAchievements !== null && !sortAchievements[taskId];
}

/** The tasks before this one in its chain. */
function before(task?: Task): Task[] {
  const previous = reg.db.TaskDB[task?.preTaskId ?? 0];
  return previous ? [previous, ...before(previous)] : [];
}

/** What the server no longer reports is done and claimed. */
function complete(player: UserMgr, tasks: TaskMap, type: number): void {
  for (const task of Object.values(tasks)) player.copyTaskAchievementData(task);
  for (const row of tasksOf(type)) tasks[row.taskId] ??= finished(player, row);
}

function finished(player: UserMgr, { taskId }: Task): TaskEntry {
  const nothing = { param1: 0, param2: '0', param3: '0', param4: '0' };
  const task = player.copyTaskAchievementData({ achievementId: taskId, ...nothing, state: CLAIMED });
  return { ...task, param1: task.condition4 ?? 0 };
}
