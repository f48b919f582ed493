/*
 * Turns a player's progress into points, and points into boxes. The function review measures each
 * row of RichBoxDB anew and keeps the results in player.boxTasks; claiming a task adds its points
 * to boxIntegral, and totalRewardBoxCount says which box is next. Points are compared with
 * thresholds here and not spent. The tick pushes changed tasks once the list has been filled.
 */
import { reg } from '../../src/core/registry';
import type { BoxTemp } from '../../src/net/records';
import { boxThresholds } from '../../src/player/boxTasks';
import type { Feature } from '../feature';
import type { Player } from '../player';
import { measureOf } from '../progress';
import { change, earn } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';

/** Tasks give points, and points open one box after the other. */

declare module '../player' {
  interface Player {
    /** As the client heard of them last. */
    boxTasks: BoxTemp[];
    totalRewardBoxCount: number;
  }
}

/** Brings the tasks up to date, and gives those that changed. */
function review(player: Player): BoxTemp[] {
  const changed: BoxTemp[] = [];
  for (const [key, { counts, param2: target }] of Object.entries(reg.db.RichBoxDB)) {
    const [id, value] = [Number(key), String(measureOf(player, counts))];
    const known = player.boxTasks.find(other => other.id === id);
    const task = known ?? { id, value: '', isReward: false };
    // Entered before the check below, so that a later claim finds the task even if it is skipped
    // there.
    if (!known) player.boxTasks.push(task);
    // What was reached waits to be claimed.
    if (task.isReward || task.value === value || reg.arith.isBigSame(task.value || 0, target)) continue;
    task.value = value;
    changed.push(task);
  }
  return changed;
}

function tellChanged(session: Session): void {
  for (const box of review(session.player)) session.push('M_ID_BOX_SYNC', { box });
}

export const treasureBox: Feature = {
  begin: () => ({ boxTasks: [], totalRewardBoxCount: 0 }),

  answers: {
    M_ID_BOX_GETINFO({ player }) {
      review(player);
      const { boxTasks: box, boxIntegral, totalRewardBoxCount } = player;
      return { box, boxIntegral, totalRewardBoxCount };
    },

    M_ID_BOX_GETREWARD(session, { id }) {
      const { player } = session;
      // Measures first, so the claim is judged by the progress of this moment and not by what the
      // last tick left.
      tellChanged(session);
      const [row, task] = [reg.db.RichBoxDB[id], player.boxTasks.find(other => other.id === id)];
      demand(row && task && !task.isReward, refusals.alreadyTaken);
      demand(reg.arith.isBigSame(task.value, row.param2), refusals.notDone);
      task.isReward = true;
      change(session, { boxIntegral: player.boxIntegral + row.addInteral });
      return { nextBox: task };
    },

    M_ID_BOX_GET_SCORE_REWARD(session) {
      const { player } = session;
      // The count of opened boxes is also the index of the next one, in the thresholds and in the
      // rewards: after two boxes both are read at 2, the third entry. It is kept aside because the
      // count goes up before the reward is read.
      const opened = player.totalRewardBoxCount;
      const threshold = boxThresholds()[opened];
      demand(threshold !== undefined, refusals.alreadyTaken);
      demand(player.boxIntegral >= threshold, refusals.notDone);
      player.totalRewardBoxCount += 1;
      earn(session, reg.db.RICHBOX_REWARD.split(':')[opened]!);
      return {};
    },
  },

  tick(session) {
    // Nobody has asked for them yet.
    if (session.player.boxTasks.length) tellChanged(session);
  },
};
