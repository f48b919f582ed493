import { taskType } from '../core/enums/home';
import { reg } from '../core/registry';

/** That task of the main line, so far done. */
function show(chapter: number, done: number, reward?: string): void {
  const { db, userMgr } = reg;
  const { taskId } = Object.values(db.TaskDB).filter(({ type }) => type === taskType.MASTER)[chapter]!;
  const task = { achievementId: taskId, param1: done, param2: null, param3: null, param4: null, state: 0 };
  userMgr.curMaskerTask = userMgr.copyTaskAchievementData(task);
  if (reward) userMgr.curMaskerTask.reward = reward;
}

/** The first reward that a new player ever claims. */
export default (): void => show(0, 5);

export const go = (): void => show(1, 12);

/** As many prizes as there is room for. */
export const prizes = (): void => show(26, 5, '100001=500000;100002=80;370038=10;300001=2;340002=5');
