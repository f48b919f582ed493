import { reg } from '../../core/registry';
import type { Vec2 } from '../../engine';
import { request } from '../request';

/** The second half of a double tap comes within so many milliseconds. */
const DOUBLE_TAP = 300;
let claimedAt = Number.NEGATIVE_INFINITY;

/**
 * The next task takes the place of the one that was claimed: whoever tapped twice doesn't want to be led to it. A guide
 * knows where it leads.
 */
export const isStillClaiming = (): boolean => performance.now() - claimedAt < DOUBLE_TAP && !reg.ngm?.isHaveNovice();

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
      claimedAt = performance.now();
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
