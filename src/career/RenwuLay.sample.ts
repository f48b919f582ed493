/*
 * Gives the player's tasks made-up progress, so that either tab of the popup can be looked at with
 * tasks at different stages.
 */
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { RenwuLay } from './RenwuLay';

/** Tasks by the order in which they stand in the table, so far done. */
const begin = (held: object, done: Record<number, number>) => {
  const tasks = Object.values(held) as { param1: unknown; state: number; condition4: unknown }[];
  for (const [index, task] of tasks.entries()) {
    const share = done[index] ?? 0;
    // Rounded down: a goal of 10 with a share of 0.36 gives 3. Tasks without a share start at 0.
    Object.assign(task, { state: 0, param1: Math.floor(Number(task.condition4) * share) });
  }
};

export default (): void => {
  const { userMgr } = reg;
  userMgr.updateDailyData();
  begin(userMgr.dailys, { 0: 1, 1: 1, 2: 0.4, 3: 0.36 });
  // Has to follow begin, which sets every state back to 0.
  userMgr.dailys[Number(Object.keys(userMgr.dailys).at(-1))]!.state = 1;
  Object.assign(userMgr, { activeIntegal: 60, activeGetTimes: [30] });
};

export const achievements = (node: Node): void => {
  reg.userMgr.updateAchievementData();
  begin(reg.userMgr.sortAchievements!, { 0: 1, 1: 0.65, 2: 0.6, 3: 0.2 });
  node.get(RenwuLay)?.switchTab(1);
};
