/*
 * Checks the rules in SHOWN and RED directly, without any scene or button nodes. Each case builds
 * a player state with world(), calls the rule of one button and compares the boolean; one test
 * also looks at the messages recorded in done.sent. The rules read the global reg and the shared
 * marks besides the player, so world() sets the former up and a hook resets the latter before each
 * test. The constants before the last table are fixtures tied to the default time of noon on 5
 * March.
 */
import { beforeEach, expect, test } from 'vitest';
import { CommonTime } from '../../../core/CommonTime';
import { mainButType as B, systemOpenId } from '../../../core/enums/home';
import { GlobalEnumConfig } from '../../../core/GlobalEnumConfig';
import { reg } from '../../../core/registry';
import type { activityConditionTemp } from '../../../net/records';
import { done, player } from '../../../player/testing';
import type { UserMgr } from '../../../player/UserMgr';
import { CommonFun } from '../../CommonFun';
import { Marks, marks } from './marks';
import { RED } from './redPoints';
import { nextTier, SHOWN } from './visibility';

/**
 * Builds the mask of open systems by adding powers of two, which also works beyond 32 bits, where
 * shifts would wrap around. Each system may be named only once: bits(3, 5) is 8 + 32 = 40, but
 * bits(3, 3) gives 16, the bit of system 4.
 */
const bits = (...systems: number[]) => systems.reduce((mask, system) => mask + 2 ** system, 0);
const time = (date: string) => CommonTime.DateToTime(date)!;

/** A player state with these fields, at noon of 5 March 2019. */
function world(fields: Partial<UserMgr> = {}, options: Parameters<typeof player>[0] = {}): UserMgr {
  // The given fields are assigned last, over the state made from the options, so a case can
  // override whatever it needs.
  const me = player(options);
  reg.enum = GlobalEnumConfig;
  reg.fun = CommonFun;
  // With the boards across servers hidden, askForBoards stops after those of this server, and the
  // rank rule ignores crossRankList.
  reg.config.isHideCrossRank = true;
  return Object.assign(me, fields);
}

// Copies fresh values into the existing object, because the rules hold on to that one instance.
// Otherwise a request marked as sent in one test would be left out in the next.
beforeEach(() => Object.assign(marks, new Marks()));

test.each([
  ['999', false],
  ['1000', true],
])('a button that waits for a gold speed of 1000 is there at %s: %s', (goldSpeed, isShown) => {
  // The IconOpen row is keyed by the button type. Reaching its value exactly is enough.
  const me = world({ goldSpeed }, { tables: { IconOpen: { [B.SHOP]: { value: 1000 } } } });
  expect(SHOWN[B.SHOP]!(me)).toBe(isShown);
});

// The week is counted in midnights from the day of the start, so the 90 minutes left of 5 March
// use up a whole day. Day 5 plus 7 is midnight of 12 March, and that very moment still counts.
test.each([
  ['2019-03-12 00:00', true],
  ['2019-03-12 00:01', false],
])('the opening event that began on the evening of 5 March is there at %s: %s', (now, isShown) => {
  const me = world({ starSevenActivityTime: time('2019-03-05 22:30') }, { now });
  expect(SHOWN[B.OPEN_SERVER]!(me)).toBe(isShown);
});

// With no tiers the search gives -1, which is raised to 0 and picks "bag". With the third
// unclaimed it gives 2 and picks "chest". With three claimed it gives -1 again, but now there are
// tiers, so the result is null and the button goes.
test.each([
  [[], true, 'bag'],
  [[true, true, false], true, 'chest'],
  [[true, true, true], false, null],
])('with tiers claimed %j the recharge button is there: %s, as %s', (claimed, isShown, picture) => {
  const dates = { beginShowTime: '2019-03-01', endShowTime: '2019-03-10' };
  const row = { activityId: 4, activityType: 2, icon: 'bag;box;chest', ...dates };
  const me = world({}, { tables: { ActivityDB: { 4: row } } });
  const tiers = claimed.map((isGetReward, index) => ({ conditionId: index, value: '0', isGetReward, startTime: 0 }));
  // The key has to match the activityId of the table row, by which nextTier looks up the tiers.
  me.activitys = { 4: tiers as activityConditionTemp[] };
  expect([SHOWN[B.CHARGE_REWARD]!(me), nextTier(me)]).toEqual([isShown, picture]);
});

const { SYSTEM_RANK, SYSTEM_RICH, SYSTEM_FAME_HALL } = systemOpenId;

// Three looks must lead to four messages in all: three boards and one request for the seats. The
// button is shown from the first look on, before any reply has come.
test('rules ask the server for what they lack once a home screen', () => {
  const me = world({ systemOpenId: bits(SYSTEM_RANK, SYSTEM_RICH), playerId: 7 });
  const look = () => [SHOWN[B.RANK]!(me), RED[B.RICH]!(me)];
  expect([look(), look(), look()]).toEqual([
    [true, false],
    [true, false],
    [true, false],
  ]);
  const { M_ID_PLAYER_RANK: board, M_ID_GET_RICH_PLAYER_DATA: seats } = reg.pb;
  // The order matters too: the boards follow the order of BOARDS, and the seats come last because
  // look() asks SHOWN before RED.
  expect(done.sent.map(({ id, body }) => [id, body])).toEqual([
    [board, { type: 3 }],
    [board, { type: 5 }],
    [board, { type: 11 }],
    [seats, { playerId: 7 }],
  ]);
});

const NOON = time('2019-03-05 12:00');
const MIDNIGHT = time('2019-03-05');
/**
 * A second old, without a prize and unread. The case with a taken prize leaves readState as it is,
 * which shows that reading no longer matters once there is a prize.
 */
const mail = { time: NOON - 1, prizeStr: null, getState: 0, readState: 1 };
/**
 * The cases file it under board type 5. Setting worshipTimes to 2 ** 5 = 32 marks that same board
 * as done.
 */
const board = { list: [{}], rank: 1, coolTime: 0 };
/**
 * param1 equals condition4, so the task is just reached; state 1 turns it into a claimed one.
 */
const task = { achievementId: 1, state: 0, param1: '5', condition4: 5 };
/**
 * There is no row 2, which makes identity 1 the last.
 */
const speeds = { 0: { goldSpeed: '100' }, 1: { goldSpeed: '500' } };
/**
 * Belongs with the member fixture: 31 links the activity, and condition 1 asks for 2 where the
 * member has exactly 2.
 */
const drive = { activityId: 31, activityType: 8, beginShowTime: '2019-03-01', endShowTime: '2019-03-10' };
/** A member who has donated today, with what he can take of the union's drive. */
const member = (isGetReward: boolean) => ({
  union: {},
  selfUnionMemberData: { buildingTimes: 1 },
  activitys: { 31: [{ conditionId: 1, value: '2', isGetReward }] },
});

test.each<[what: string, button: number, fields: object, isRed: boolean]>([
  ['an unread mail', B.MAIL, { myMails: [mail] }, true],
  ['a mail from the future', B.MAIL, { myMails: [{ ...mail, time: NOON + 60 }] }, false],
  ['a mail whose prize is taken', B.MAIL, { myMails: [{ ...mail, prizeStr: '1=1', getState: 2 }] }, false],
  ['a reached daily task', B.DAILY, { dailys: { 1: task } }, true],
  ['a claimed one', B.DAILY, { dailys: { 1: { ...task, state: 1 } } }, false],
  ['the second chest', B.DAILY, { activeIntegal: 60, activeGetTimes: [30] }, true],
  ['no chest left', B.DAILY, { activeIntegal: 60, activeGetTimes: [30, 60] }, false],
  ['the first box of many points', B.RICH_BOX, { boxIntegral: '250' }, true],
  ['a box that is not reached', B.RICH_BOX, { boxIntegral: '250', totalRewardBoxCount: 1 }, false],
  ['a statue', B.RANK, { rankList: { 5: board } }, true],
  ['a statue that was worshipped', B.RANK, { rankList: { 5: board }, worshipTimes: 2 ** 5 }, false],
  ['a statue across servers', B.RANK, { crossRankList: { 3: board } }, false],
  ['a seat after half an hour', B.RICH, { richMyStationRanks: [{ getRewardTime: NOON - 1800 }] }, true],
  ['a seat before', B.RICH, { richMyStationRanks: [{ getRewardTime: NOON - 1799 }] }, false],
  ['a promotion', B.IDENTITY, { identityGetRewardTime: NOON, goldSpeed: '100' }, true],
  ['none above the last', B.IDENTITY, { identityGetRewardTime: NOON, identityId: 1, goldSpeed: '900' }, false],
  ["yesterday's reward", B.IDENTITY, { identityGetRewardTime: MIDNIGHT - 1 }, true],
  ['five days of signing in', B.SIGNIN, { signRewardDay: 5, signCompletedDay: 5 }, true],
  ['the hall of fame before the first record', B.FAME_HALL, {}, true],
  ['the unions before he is in any', B.UNION, {}, true],
  ["a prize of the union's drive", B.UNION, member(false), true],
  ['one that was taken', B.UNION, member(true), false],
  ['one that somebody has left behind', B.UNION, { ...member(false), union: null }, false],
])('%s makes button %i red with %j: %s', (_, button, fields, isRed) => {
  // With 60 points the daily chests of 30 and 60 are reached and that of 100 is not, so claiming
  // 30 leaves one and claiming both leaves none.
  const params = { DAILY_TASK_ACTIVE_VALUE: '30;60;100', RICHBOX_NEED_INTERAL: '100;300' };
  // The rules for the rich area and the hall of fame answer false while their systems are closed,
  // whatever the other fields say. The case's own fields come last and may replace the mask.
  const me = world(
    { systemOpenId: bits(SYSTEM_RANK, SYSTEM_RICH, SYSTEM_FAME_HALL), ...fields },
    {
      params,
      tables: {
        StatusDB: speeds,
        SignInBoxsDB: { 1: { cumulativeDays: 5 } },
        ActivityDB: { 31: drive },
        ActivityConditionDB: { 1: { param3: '2' } },
      },
    },
  );
  // RED is asked alone, so a case says nothing about whether the button is shown.
  expect(RED[button]!(me)).toBe(isRed);
});
