import { DAY } from '../core/CommonTime';
import { taskType } from '../core/enums/home';
import { reg } from '../core/registry';

const SHARES = [1, 0.5, 0.3, 0.7];

/** So many days in: two boxes are open, and the third one waits. */
function hold(day: number): void {
  const { userMgr, db, time } = reg;
  const tasks = Object.values(db.TaskDB).filter(({ type }) => type === taskType.SEVEN);
  userMgr.sevens = {};
  userMgr.syncAchievementData({
    achievements: tasks.map(({ taskId }, index) => ({
      achievementId: taskId,
      param1: String(Math.floor(Number(db.AchievmentConditionDB[taskId]!.param4) * (SHARES[index % 5] ?? 1))),
      param2: null,
      param3: null,
      param4: null,
      state: Number(index % 5 === 4 || (index < 15 && index % 5 === 0)),
    })),
  });
  userMgr.syncSyncSevenValue({
    integal: 480,
    rewadIndex: [100, 250],
    starSevenActivityTime: time.getServerTime() - (day - 1) * DAY,
  });
}

export default (): void => hold(4);

export const lastDay = (): void => hold(7);
