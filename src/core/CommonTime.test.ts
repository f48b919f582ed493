/*
 * Checks the server clock, the day and week limits and the duration texts of CommonTime. Each test
 * starts with the device's clock faked at one Tuesday and no server time, so "now" is known. Dates
 * are written as local text and read by DateToTime, so the expected values don't depend on the
 * time zone of the machine.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CommonTime } from './CommonTime';

const at = (text: string) => CommonTime.DateToTime(text)!;
const TUESDAY = at('2019-03-05 09:07:02');

beforeEach(() => {
  vi.useFakeTimers({ now: TUESDAY * 1000 });
});

afterEach(() => {
  vi.useRealTimers();
  // serverTime is static and outlives a test. Left at 1000, it would replace the faked Tuesday as
  // "now" in the tests below.
  CommonTime.serverTime = -1;
});

test('the clock runs on from the last server time, whatever happens to that of the device', () => {
  expect(CommonTime.getServerTime()).toBe(TUESDAY);
  CommonTime.setServerTime(1000);
  vi.advanceTimersByTime(2700);
  // Setting the system time moves Date.now but not performance.now, on which the clock runs. After
  // 2700 ms it stands at 1002.7 s, rounded down to 1002, whether the device is an hour behind or
  // ahead.
  for (const moved of [-3600, 3600]) {
    vi.setSystemTime((TUESDAY + moved) * 1000);
    expect(CommonTime.getServerTime()).toBe(1002);
  }
});

// The last row is a Sunday: getDay is 0, (0 + 6) % 7 = 6, and six days back is 25 February.
// Counting from Sunday would give the wrong Monday.
test.each([
  ['2019-03-05 09:07:02', '2019-03-05', '2019-03-04'],
  ['2019.03.10 23:59', '2019-03-10', '2019-03-04'],
  ['2019/3/4', '2019-03-04', '2019-03-04'],
  ['2019-03-03 00:00:01', '2019-03-03', '2019-02-25'],
])('the day and the week of %s begin on %s and %s', (time, day, monday) => {
  expect(CommonTime.getCurZeroTime(at(time))).toBe(at(day));
  expect(CommonTime.getCurWeekFirstDataZeroTime(at(time))).toBe(at(monday));
});

test('the next midnight ends the day, also where clocks are changed', () => {
  // Both ends of each day are worked out while this zone is set. Berlin skips an hour on 29 March
  // and repeats one on 25 October, hence 23 and 25.
  vi.stubEnv('TZ', 'Europe/Berlin');
  const days = ['2026-03-29', '2026-10-24', '2026-10-25', '2026-12-31'];
  const hours = days.map(day => (CommonTime.getZeroTimeIn(1, at(`${day} 22:30`)) - at(day)) / 3600);
  // Comes before the expectation, so that a failure can't leave the zone set for later tests.
  vi.unstubAllEnvs();
  expect(hours).toEqual([23, 24, 25, 24]);
});

test('a day is the local one, and odd dates compare as false', () => {
  expect(CommonTime.isToday(at('2019-03-05'))).toBe(true);
  expect(CommonTime.isToday(at('2019-03-04 23:59:59'))).toBe(false);
  expect(CommonTime.DateToTime('')).toBeUndefined();
  expect(CommonTime.DateToTime('tomorrow')).toBeNaN();
});

test.each([
  // duration, with days 1, 2, 3, always; short with units, with colons; fixed, without hours
  [0, '0天', '0分', '00:00:00', '0天00:00:00', '', '', '00:00:00', '00:00'],
  [5, '0天', '0分', '00:00:05', '0天00:00:05', '5秒', '00:05', '00:00:05', '00:05'],
  [60, '0天', '1分', '00:01:00', '0天00:01:00', '1分钟', '01:00', '00:01:00', '01:00'],
  [3600, '0天', '1小时0分', '01:00:00', '0天01:00:00', '1小时0分钟', '01:00:00', '01:00:00', '00:00'],
  [3700, '0天', '1小时1分', '01:01:40', '0天01:01:40', '1小时1分钟40秒', '01:01:40', '01:01:40', '01:40'],
  [86400, '1天', '1天0小时0分', '1天00:00:00', '1天00:00:00', '24小时0分钟', '24:00:00', '24:00:00', '00:00'],
  [-5, '0天', '0分', '00:00:00', '0天00:00:00', '', '', '', ''],
])('%i seconds', (duration, ...texts) => {
  // The modes stand in the order of the table's columns; 0 is for any mode without a format of its
  // own. For -5 the first function clamps to zero, while the other two return an empty text.
  expect([
    ...[1, 2, 3, 0].map(mode => CommonTime.getTimeStrByEndTimeDHMS(duration, mode)),
    ...[1, 2].map(mode => CommonTime.getTimeStrByTime(duration, mode)),
    ...[1, 2].map(mode => CommonTime.getTimeStrByTimeLong(duration, mode)),
  ]).toEqual(texts);
});

// These calls run while the tests are collected, before beforeEach fakes the clock. Only functions
// that don't ask for the current time belong here.
test.each([
  [CommonTime.getTimeStrByTime(360_000), '100:00:00'],
  [CommonTime.getTimeStrByLike(599), '09:59'],
  [CommonTime.getTimeStrByLike(3600), '00:00'],
  [CommonTime.timeToString(TUESDAY), '2019-03-05 09:07:02'],
  [CommonTime.timeToString(TUESDAY, true), '09:07:02'],
  [CommonTime.TimeToDate(TUESDAY), '3-5 9:07'],
  [CommonTime.TimeToFormat(TUESDAY, '#hh#:#mm#'), '09:07'],
  [CommonTime.TimeToDateHang(0, 1), undefined],
  [CommonTime.TimeToDateHang(TUESDAY, 1), '2019-3-5'],
  [CommonTime.TimeToDateHang(TUESDAY, 2), '2019-3-5 9:07'],
  [CommonTime.TimeToDateHang(TUESDAY, 3), '2019年3月5号   星期二'],
  [CommonTime.TimeToDateHang(TUESDAY, 5), '2019-3-5 9时'],
  [CommonTime.TimeToDateHang(TUESDAY), '2019年3月5号 9:07'],
])('%s', (text, expected) => {
  expect(text).toBe(expected);
});

// A negative age lies ahead: 10 seconds left are rounded up to 1 day, 86401 to 2. Past times are
// rounded down, so 3599 seconds are 59 minutes.
test.each([
  [-10, '刚刚', '1天'],
  [59, '刚刚', ''],
  [3599, '59分钟前', ''],
  [86399, '23小时前', ''],
  [86400, '1天前', ''],
  [-86401, '刚刚', '2天'],
])('a time %i seconds ago was %s', (age, text, daysLeft) => {
  expect(CommonTime.timeToSubTimeString(TUESDAY - age)).toBe(text);
  expect(CommonTime.getTianStrByEndTime(TUESDAY - age)).toBe(daysLeft);
});
