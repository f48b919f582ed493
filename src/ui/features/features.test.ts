/*
 * Checks the small rules behind boards, companies, servers, titles, sharing cards and daily tasks,
 * mostly at the values where an answer changes. The cases that need game tables fill the player
 * with the same small set below, so their expected results can be worked out from it.
 */
import { expect, test } from 'vitest';
import { reg } from '../../core/registry';
import { player } from '../../player/testing';
import { showMyRank } from './boards';
import * as companies from './companies';
import { getPlayerServerId } from './servers';
import { isCardCanGet } from './sharing';
import { getDailyState } from './taskStates';
import * as titles from './titles';

const scale = (id: number, goldspeed: string) => ({ id, name: `规模${id}`, goldspeed });
const tables = {
  InvestScaleDB: { 1: scale(1, '100'), 2: scale(2, '1000'), 3: scale(3, '50000') },
  PlaceReplaceDB: {},
  StatusDB: { 4: { ID: 4, name: '首富', placeType: 2 } },
};
const params = {
  COOP_COHESION_LV: '10;100;500',
  COOP_COHESION_ADD: '1;1.25;2',
  TITLE_AREA_NAME: '西瓜市;河谷省;东国',
};

// The `goldspeed` of a scale is its inclusive upper end: 100 is still scale 1, 101 is scale 2.
// What is missing counts up to the end of the next scale, so 101 lacks 50000 - 101 = 49899. It is
// a string, but a plain 0 without a speed or at the last scale.
test.each([
  [null, '', 1, 0],
  ['0', '规模1', 1, '1000'],
  ['100', '规模1', 1, '900'],
  ['101', '规模2', 2, '49899'],
  ['60000', '规模3', 3, 0],
])('a company that earns %s', (speed, name, grade, missing) => {
  player({ tables, params });
  expect([
    companies.getCompanyScale(speed),
    companies.getCompanyScaleGrade(speed),
    companies.getNeedAddSpeedToCompanyNextModel(speed),
  ]).toEqual([name, grade, missing]);
});

// Thresholds are inclusive: 99 stays at 1, 100 reaches 1.25. The index is the multiplier's place
// in the list counted from 1, except that a multiplier of 1 gives 0.
test.each([
  [undefined, 1, 0],
  [9, 1, 0],
  [99, 1, 0],
  [100, 1.25, 2],
  ['9999', 2, 3],
])('a cohesion of %s multiplies by %d', (cohesion, times, index) => {
  player({ tables, params });
  expect(companies.getCohesionTimes(cohesion)).toBe(times);
  expect(companies.getCohesionIndex(times)).toBe(index);
});

test('ranks, servers and identities in words', () => {
  player({ tables, params });
  expect([showMyRank(-1, 1), showMyRank(150, 1), showMyRank(201, 1)]).toEqual(['未上榜', '150', '201(未上榜)']);
  expect([showMyRank(30, 2), showMyRank(31, 2)]).toEqual(['30', '31(未上榜)']);
  // Each server spans 500,000 ids, and the first starts at 10,000,000.
  expect([10_000_000, 10_499_999, 10_500_000].map(getPlayerServerId)).toEqual([1, 1, 2]);
  // Without a city, `placeType` 2 picks the second area name; an identity missing from the table
  // gives an empty text.
  expect([
    titles.getFormatIdentityName(4, ''),
    titles.getFormatIdentityName(4, '北港'),
    titles.getFormatIdentityName(5),
  ]).toEqual(['河谷省首富', '北港首富', '']);
  const midnight = reg.time.getCurZeroTime();
  // Midnight itself already counts as today.
  expect([null, midnight - 1, midnight].map(isCardCanGet)).toEqual([false, false, true]);
});

test('a claimed task is claimed, however far it is', () => {
  player();
  const states = [
    { state: 1, param1: '9', condition4: '5' },
    { state: 0, param1: '5', condition4: '5' },
    { state: 0, param1: '4', condition4: '5' },
  ].map(getDailyState);
  // State 1 wins over any progress; otherwise 5 of 5 gives 2 and 4 of 5 gives 0.
  expect(states).toEqual([1, 2, 0]);
});
