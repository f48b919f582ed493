/*
 * Pays out finished tasks and the chests that their points open. A claimed task leaves
 * player.tasks and its id goes into player.claimed; daily and seven-day tasks add points to a
 * purse of their own, while the others make room for the next task of their chain. openChest
 * serves both purses. At dawn the daily half starts afresh, and the seven-day points stay.
 */
import { taskType } from '../../src/core/enums/home';
import { reg } from '../../src/core/registry';
import { CLAIMED } from '../../src/player/tasks';
import type { Answers, Feature } from '../feature';
import { isDue, newTask, OPENING_DAYS, openTasks, tally } from '../progress';
import { earn } from '../purse';
import { demand, refusals } from '../refusals';

const { DAILY, SEVEN } = taskType;

const answers: Answers = {
  M_ID_GET_ACHIEVEMENT_AWARD(session, { achievementId }) {
    const { player } = session;
    const task = player.tasks.find(other => other.achievementId === achievementId);
    const row = reg.db.TaskDB[achievementId];
    // A claimed task is no longer in the list, so a second claim ends here.
    demand(task && row, refusals.alreadyTaken);
    demand(row.type !== SEVEN || player.openingDay <= OPENING_DAYS, refusals.eventOver);
    demand(isDue(player, achievementId), refusals.notNow);
    // The progress in param1 has to reach the goal in param4.
    demand(reg.arith.isBigSame(task.param1, reg.db.AchievmentConditionDB[achievementId]?.param4), refusals.notDone);
    player.tasks = player.tasks.filter(other => other !== task);
    player.claimed.push(achievementId);
    earn(session, row.reward);
    if (row.type === DAILY) {
      player.activity.integal += row.integral;
      session.push('M_ID_SYNC_ACTIVITY_VALUE', player.activity);
    }
    if (row.type === SEVEN) {
      player.sevenDays.integal += row.integral;
      session.push('M_ID_SYNC_SEVEN_VALUE', player.sevenDays);
    }
    // The client gets a copy marked as claimed; the stored task is already gone.
    if (row.type === DAILY || row.type === SEVEN) return { achievementId, achievement: { ...task, state: CLAIMED } };
    // The end of a chain: nothing follows.
    if (!row.nextTaskId) return { achievementId };
    const achievement = newTask(player, row.nextTaskId);
    player.tasks.push(achievement);
    return { achievementId, achievement };
  },

  /** The chests of the day; `index` is the threshold. */
  M_ID_GET_TASK_INTEGAL(session, { index }) {
    const { activity } = session.player;
    const { DAILY_TASK_ACTIVE_VALUE, DAILY_TASK_ACTIVE_REWARD } = reg.db;
    earn(session, openChest(activity, index, DAILY_TASK_ACTIVE_VALUE, DAILY_TASK_ACTIVE_REWARD));
    session.push('M_ID_SYNC_ACTIVITY_VALUE', activity);
    return {};
  },

  M_ID_GET_SEVEN_INTEGAL(session, { index }) {
    const { sevenDays } = session.player;
    const { SEVEN_ACTIVITY_INTEGAL, SEVEN_ACTIVITY_REWARD } = reg.db;
    earn(session, openChest(sevenDays, index, SEVEN_ACTIVITY_INTEGAL, SEVEN_ACTIVITY_REWARD));
    session.push('M_ID_SYNC_SEVEN_VALUE', sevenDays);
    return {};
  },
};

/**
 * Despite its name, rewadIndex holds the thresholds of the opened chests, not their positions.
 */
interface Chests {
  integal: number;
  rewadIndex: number[];
}

function openChest(chests: Chests, threshold: number, thresholds: string, rewards: string): string {
  // Both strings run in parallel: with thresholds '20;40', 40 finds index 1 and so the second
  // reward. An unknown threshold gives -1, hence no reward and a refusal.
  const reward = rewards.split(';')[thresholds.split(';').map(Number).indexOf(threshold)];
  demand(reward && chests.integal >= threshold, refusals.notDone);
  demand(!chests.rewadIndex.includes(threshold), refusals.alreadyTaken);
  chests.rewadIndex.push(threshold);
  return reward;
}

/**
 * An id that has left the table is not daily, so dawn keeps it.
 */
const isDaily = (taskId: number) => reg.db.TaskDB[taskId]?.type === DAILY;

export const tasks: Feature = {
  answers,
  dawn(player) {
    // Yesterday's daily tasks have to be out of both lists before openTasks looks at the player.
    // The login is tallied last, once the tasks of the new day are open.
    player.claimed = player.claimed.filter(taskId => !isDaily(taskId));
    player.tasks = player.tasks.filter(({ achievementId }) => !isDaily(achievementId));
    player.activity = { integal: 0, rewadIndex: [] };
    openTasks(player);
    tally(player, 'logins');
  },
  tellDay(session) {
    const { player } = session;
    session.push('M_ID_GET_ACHIEVEMENT_DATA', { achievements: player.tasks });
    session.push('M_ID_SYNC_ACTIVITY_VALUE', player.activity);
    session.push('M_ID_SYNC_SEVEN_VALUE', player.sevenDays);
  },
};
