/*
 * Checks how task records from the server become the lists that screens show, then box tasks,
 * login prizes and the day of the opening event. A test gets its own state from player();
 * receive() feeds it records and returns the names of the screen calls this caused. Steps within a
 * test build on each other, because the state they change is kept until the test ends.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { reg } from '../core/registry';
import type { achievementTemp } from '../net/records';
import { openingDayAt } from './tasks';
import { answer, done, player } from './testing';

/**
 * 0 ends the chain on that side: no row has the id 0, so looking it up finds nothing.
 */
const row = (taskId: number, type: number, preTaskId = 0, nextTaskId = 0) => ({ taskId, type, preTaskId, nextTaskId });

const tables = {
  TaskDB: {
    1: row(1, 1),
    2: row(2, 1),
    11: row(11, 2, 0, 12),
    12: row(12, 2, 11, 0),
    31: { ...row(31, 3, 0, 32), title: 'A' },
    32: { ...row(32, 3, 31, 33), title: 'B' },
    33: { ...row(33, 3, 32, 0), title: 'C' },
  },
  AchievmentConditionDB: { 1: { param4: 5 }, 2: { param4: 9 }, 33: { param4: '700' } },
};

const task = (achievementId: number, state = 0, param1 = '1'): achievementTemp => ({
  achievementId,
  param1,
  param2: null,
  param3: null,
  param4: null,
  state,
});

beforeEach(() => {
  // Turning down a claimed main-line record logs a line, which is kept out of the output here.
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

const receive = (me: ReturnType<typeof player>, ...achievements: achievementTemp[]) => {
  // Emptied first, so that the names returned come from this sync alone.
  done.calls.length = 0;
  me.syncAchievementData({ achievements });
  return done.names();
};

test('a chain of achievements shows its first open task, and its last one when all are done', () => {
  const me = player({ tables });
  receive(me, task(32), task(33));
  expect(Object.values(me.sortAchievements!)).toMatchObject([{ achievementId: 32, name: 'B', state: 0 }]);
  // State 2 deletes a chained task. With 32 gone, no task before 33 is held, so 33 moves up.
  receive(me, task(32, 2));
  expect(Object.values(me.sortAchievements!)).toMatchObject([{ achievementId: 33, param1: '1', condition4: '700' }]);
  receive(me, task(33, 2));
  // Nothing of the chain is held any more, so an entry is made up for its end, with the target
  // '700' as its progress.
  expect(Object.values(me.sortAchievements!)).toMatchObject([{ achievementId: 33, param1: '700', state: 1 }]);
});

test('the main line shows one task; a finished one that was never held is refused', () => {
  const me = player({ tables, open: ['taskMaster'] });
  receive(me, task(11), task(12));
  expect(me.curMaskerTask?.achievementId).toBe(11);
  // The claimed record is not stored, and 12 keeps its state 0. Its type still counts as changed,
  // so the screen is refreshed.
  expect(receive(me, task(12, 1))).toEqual(['taskMaster.updateState']);
  receive(me, task(11, 2));
  expect(me.curMaskerTask).toMatchObject({ achievementId: 12, state: 0 });
});

test('what the server no longer reports is done; the same news twice changes nothing', () => {
  const me = player({ tables, open: ['taskDaily'] });
  expect(receive(me, task(1, 0, '3'))).toEqual(['taskDaily.updateUiInfo']);
  expect(me.dailys).toMatchObject({ 1: { param1: '3', condition4: 5 }, 2: { param1: 9, state: 1 } });
  // The held entry has gained texts and a target since, which must not count as a difference.
  expect(receive(me, task(1, 0, '3'))).toEqual([]);
  me.removeCompleteTask(1);
  me.updateDailyData();
  expect(me.dailys[1]).toMatchObject({ param1: 5, state: 1 });
});

test('a claimed box task makes room for the next one, if there is any', () => {
  const me = player({ tables: { RichBoxDB: { 1: { param2: 3 }, 2: { param2: 4 } } }, open: ['activityBoxLay'] });
  const box = (id: number) => ({ id, value: '3', isReward: false });
  // No row of RichBoxDB has the id 9, so that box must not show up among the tasks.
  me.initBoxTask({ box: [box(1), box(9)], boxIntegral: 20, totalRewardBoxCount: 2 });
  const claim = (id: number, ret: number, next: number | null) => {
    me.sendGetBoxTaskReward(id, 40, { x: 0, y: 0 });
    answer(reg.pb.M_ID_BOX_GETREWARD, { ret, nextBox: next ? box(next) : null });
    return Object.keys(me.boxTasks);
  };
  expect(claim(1, 5, null)).toEqual(['1']);
  expect(claim(1, 0, 2)).toEqual(['2']);
  expect(done.calls).toContainEqual(['commonUi.createRewardFloatEffect', '100017=40', { x: 0, y: 0 }]);
  expect(claim(2, 0, null)).toEqual([]);
  me.getBoxScoreReward();
  expect(me.totalRewardBoxCount).toBe(3);
  expect(done.calls).toContainEqual(['activityBoxLay.OpenBoxEffect', 2]);
});

test('seven days of prizes in fourteen bits', () => {
  const me = player();
  expect(me.isHavePrizeForLogin()).toBeUndefined();
  // Read in pairs from the right: day 1 is 10, day 2 is 11, day 7 is 10. For day 2, shifting by 2
  // and masking with 3 gives 3. No pair is 01, so no prize waits.
  me.daysGif = 0b10_00_00_00_00_11_10;
  expect([1, 2, 3, 7].map(day => me.getStateByDay(day))).toEqual([2, 3, 0, 2]);
  expect(me.isHavePrizeForLogin()).toBe(false);
});

test('the opening event goes on by a day each midnight, also when clocks were put forward', () => {
  const day = (now: string) => openingDayAt(reg.time.DateToTime('1986-5-3 12:00')!, reg.time.DateToTime(now)!);
  // Where clocks went forward on 4 May 1986, the midnights of the 3rd and the 5th are 47 hours
  // apart. 47 / 24 is 1.96, which rounds to 2 and gives day 3; cutting it off would give day 2.
  expect(['1986-5-3 12:00', '1986-5-4', '1986-5-4 23:59', '1986-5-5'].map(day)).toEqual([1, 2, 2, 3]);
});
