import { taskStateType } from '../core/enums/home';
import { reg } from '../core/registry';
import { Node } from '../engine';
import type { TaskEntry } from '../player/tasks';
import { bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { isStillClaiming } from '../ui/features/claims';

const { OPEN, CLAIMED, CLAIMABLE } = taskStateType;

/** How far it is, but never beyond its target. */
export const progressOf = ({ param1, condition4 }: TaskEntry) =>
  (reg.arith.isBigSame(param1, condition4) ? condition4 : param1) ?? 0;

/** The right end of a task's row: it is claimed there, or leads to where it is done, or is stamped. */
export function showWay(row: Node, task: TaskEntry, go: () => void): void {
  const claim = bindUnder(row, 'lingquBut', Node);
  const way = bindUnder(row, 'qianwangBut', Node);
  const state = reg.fun.getDailyState(task);
  claim.active = state === CLAIMABLE;
  way.active = state === OPEN && Boolean(task.goToScene);
  bindUnder(row, 'wanchengSpr', Node).active = state === CLAIMED;
  bindUnder(claim, 'redSpr', Node).active = true;
  onTap(claim, () => reg.fun.sendGetAwardMsg(task.achievementId, task.reward ?? '', null, claim.worldPosition));
  onTap(way, () => isStillClaiming() || go());
}
