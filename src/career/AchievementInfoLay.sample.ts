import { reg } from '../core/registry';
import type { Node } from '../engine';
import type { TaskEntry } from '../player/tasks';
import { AchievementInfoLay } from './AchievementInfoLay';

const STAFF = 3023;

export default (node: Node): void => {
  const task = { achievementId: STAFF, param1: 326, param2: null, param3: null, param4: null, state: 0 } as TaskEntry;
  reg.userMgr.sortAchievements = { [STAFF]: task };
  node.get(AchievementInfoLay)?.setData(task);
};
