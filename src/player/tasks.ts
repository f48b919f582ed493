import type { Task } from '../data/rows';
import type {
  achievementTemp,
  smGetAchievementDatas,
  smSyncActivityValue,
  smSyncSevenValue,
  smSyncSignIn,
} from '../net/records';
import type { UserMgr } from './UserMgr';
import type { Num } from './values';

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
  daysGif: number | null = null;

  syncAchievementData(this: UserMgr, _record: smGetAchievementDatas): void {}
  updateAchievementData(this: UserMgr): void {}
  updateMasterTaskData(this: UserMgr): void {}
  updateDailyData(this: UserMgr): void {}
  updateSevenData(this: UserMgr): void {}
  removeCompleteTask(this: UserMgr, _taskId: number): void {}
  syncActivityValue(this: UserMgr, _record: smSyncActivityValue): void {}
  syncSyncSevenValue(this: UserMgr, _record: smSyncSevenValue): void {}
  syncSignIn(this: UserMgr, _record: smSyncSignIn): void {}

  isAchievementCompare(this: UserMgr, _held?: TaskEntry, _received?: achievementTemp): boolean {
    return false;
  }
  copyTaskAchievementData(this: UserMgr, _record?: TaskEntry, _copy?: boolean): TaskEntry | undefined {
    return undefined;
  }
  isDialyGetReward(this: UserMgr, _threshold: number): boolean {
    return false;
  }
  isSevenGetReward(this: UserMgr, _threshold: number): boolean {
    return false;
  }
  isHavePrizeForLogin(this: UserMgr): boolean | undefined {
    return false;
  }
  getStateByDay(this: UserMgr, _day: number): number | undefined {
    return undefined;
  }
}
