import { taskType } from '../../src/core/enums/home';
import type { AchievementCondition, Caption, Table, Task } from '../../src/data/rows';
import { ACHIEVEMENTS } from './achievements';
import { DAILY, DAILY_POINTS } from './dailyTasks';
import type { Goal } from './goals';
import { MAIN_LINE } from './mainLine';
import { OPENING_DAYS, OPENING_POINTS } from './openingEvent';
import { keyed, numbered } from './table';

/** Tasks of one kind stand in a range of their own. */
const FIRST = { DAILY: 1001, MASTER: 2001, ACHIEVEMENT: 3001, SEVEN: 4001 };
const ACHIEVEMENTS_A_CHAIN = 20;

interface Entry {
  task: Task;
  condition: AchievementCondition;
}

const entry = (type: number, taskId: number, goal: Goal, more: Partial<Task>): Entry => ({
  task: {
    taskId,
    type,
    littleType: 0,
    title: goal.title,
    introduction: goal.text,
    iconId: goal.icon ?? 'scroll',
    reward: goal.reward,
    goToScene: goal.at,
    preTaskId: 0,
    nextTaskId: 0,
    integral: 0,
    ...more,
  },
  condition: { counts: goal.counts, param1: goal.of ?? 0, param4: goal.target, ...(goal.isAnew && { isAnew: true }) },
});

/** Tasks that follow each other. */
const chain = (type: number, first: number, goals: Goal[], littleType = 0): Entry[] =>
  goals.map((goal, index) =>
    entry(type, first + index, goal, {
      littleType,
      preTaskId: index ? first + index - 1 : 0,
      nextTaskId: index < goals.length - 1 ? first + index + 1 : 0,
    }),
  );

const entries: Entry[] = [
  ...DAILY.map((goal, index) => entry(taskType.DAILY, FIRST.DAILY + index, goal, { integral: DAILY_POINTS })),
  ...chain(taskType.MASTER, FIRST.MASTER, MAIN_LINE),
  ...ACHIEVEMENTS.flatMap(({ category, goals }, index) =>
    chain(taskType.ACHIEVEMENT, FIRST.ACHIEVEMENT + index * ACHIEVEMENTS_A_CHAIN, goals, category),
  ),
  ...OPENING_DAYS.flatMap((goals, day) =>
    goals.map((goal, index) =>
      entry(taskType.SEVEN, FIRST.SEVEN + day * 10 + index, goal, {
        littleType: day + 1,
        integral: OPENING_POINTS,
      }),
    ),
  ),
];

export const TaskDB: Table<Task> = keyed(
  'taskId',
  entries.map(({ task }) => task),
);

export const AchievmentConditionDB: Table<AchievementCondition> = Object.fromEntries(
  entries.map(({ task, condition }) => [task.taskId, condition]),
);

/** What the days of the opening event are called. */
export const SevenDB: Table<Caption> = numbered(
  OPENING_DAYS.map(([first], index) => ({ id: index + 1, name: first!.title })),
);

/** The first building of level 10 is one. */
export const MANAGERS_TASK =
  FIRST.ACHIEVEMENT +
  ACHIEVEMENTS.findIndex(({ goals: [first] }) => first!.counts === 'grownBuildings') * ACHIEVEMENTS_A_CHAIN;
