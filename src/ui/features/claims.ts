import { reg } from '../../core/registry';
import type { Vec2 } from '../../engine';
import { request } from '../request';

/** Takes the reward of a task. `done` is called when another task follows. */
export function sendGetAwardMsg(
  achievementId: number,
  reward: string,
  isAd: boolean | null,
  from: Vec2,
  done?: () => void,
): void {
  const body = isAd === null ? { achievementId } : { achievementId, isAd };
  request(
    reg.pb.M_ID_GET_ACHIEVEMENT_AWARD,
    body,
    ({ achievement, isAd: isDoubled }) => {
      const { commonUi, userMgr } = reg;
      commonUi.createRewardFloatEffect(isDoubled ? `${reward};${reward}` : reward, from);
      userMgr.removeCompleteTask(achievementId);
      if (achievement) {
        userMgr.syncAchievementData({ achievements: [achievement] });
        done?.();
      } else showTasksAnew();
    },
    showTasksAnew,
  );
}

function showTasksAnew(): void {
  const { userMgr } = reg;
  userMgr.updateAchievementData();
  userMgr.updateDailyData();
  userMgr.updateMasterTaskData();
  userMgr.updateSevenData();
}
