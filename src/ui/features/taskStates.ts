import { taskStateType } from '../../core/enums/home';
import { reg } from '../../core/registry';
import type { TaskEntry } from '../../player/tasks';
import { type Num, num } from '../../player/values';

const { OPEN, CLAIMED, CLAIMABLE } = taskStateType;

export function getDailyState(task?: Pick<TaskEntry, 'state' | 'param1' | 'condition4'> | null): number {
  if (!task) return OPEN;
  if (num(task.state) === CLAIMED) return CLAIMED;
  return reg.arith.isBigSame(task.param1, task.condition4) ? CLAIMABLE : OPEN;
}

/** The same for the tasks that fill the treasure box. */
export function getRichBoxState(task?: { isReward: boolean; value: Num; static: { param2: Num } } | null): number {
  if (!task) return OPEN;
  if (task.isReward) return CLAIMED;
  return num(task.value) >= num(task.static.param2) ? CLAIMABLE : OPEN;
}

const ORDER = [CLAIMABLE, OPEN, CLAIMED];

/** As tasks are listed: what can be claimed comes first, what was taken last. */
export const taskSort = <T>(tasks: T[], stateOf: (task: T) => number): T[] =>
  tasks.toSorted((a, b) => ORDER.indexOf(stateOf(a)) - ORDER.indexOf(stateOf(b)));
