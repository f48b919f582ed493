/*
 * Declares the state of the box tasks beside methods with empty bodies: they read none of their
 * arguments and change no field. Calling them leaves `boxTasks` empty and `boxIntegral` at 0, as
 * they were set at construction.
 */
import type { RichBox } from '../data/rows';
import type { BoxTemp, smBoxInfo } from '../net/records';
import type { Spot } from './services';
import type { UserMgr } from './UserMgr';
import type { Num } from './values';

/** The tasks that fill the treasure box. */
export class BoxTasks {
  static readonly resets: (keyof BoxTasks)[] = [];

  boxTasks: Record<number, BoxTemp & { static: RichBox }> = {};
  boxIntegral: Num = 0;
  /** Boxes opened so far. */
  totalRewardBoxCount = 0;

  initBoxTask(this: UserMgr, _record: smBoxInfo): void {}
  syncBoxTask(this: UserMgr, _task?: BoxTemp | null): void {}
  getBoxScoreReward(this: UserMgr): void {}
  sendGetBoxTaskReward(this: UserMgr, _id: number, _points: number, _from: Spot): void {}
  removeCompleteBoxTask(this: UserMgr, _id: number): void {}
}
