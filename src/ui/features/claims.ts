import { reg } from '../../core/registry';
import type { Vec2 } from '../../engine';
import { request } from '../request';

/** Milliseconds in which a claim is answered, and the second half of a double tap comes. */
const DOUBLE_TAP = 500;
let claimedAt = Number.NEGATIVE_INFINITY;

export const noteClaim = (): void => {
  claimedAt = performance.now();
};

/**
 * The next task takes the place of the one that was claimed: whoever tapped twice doesn't want to be led to it, nor does
 * who goes on tapping down the list. A guide knows where it leads.
 */
export function isStillClaiming(): boolean {
  const isStill = performance.now() - claimedAt < DOUBLE_TAP && !reg.ngm?.isHaveNovice();
  if (isStill) noteClaim();
  return isStill;
}

/** Takes the reward of a task. `done` is called when another task follows. */
export function sendGetAwardMsg(
  achievementId: number,
  reward: string,
  isAd: boolean | null,
  from: Vec2,
  done?: () => void,
): void {
  noteClaim();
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
