/*
 * Checks identity names and feature flags against a two-row `StatusDB`.
 */
import { expect, test } from 'vitest';
import { player } from './testing';

const tables = {
  StatusDB: {
    0: { ID: 0, name: '新秀', placeType: 1, tenAddtalent: '0;0;0' },
    4: { ID: 4, name: '首富', placeType: 5, tenAddtalent: '1;0;1' },
  },
};

test('an identity carries its place and opens features', () => {
  const me = Object.assign(player({ tables }), { city: '西瓜市' });
  expect([0, 4, 9, null].map(id => me.getPlayerIdentityName(id))).toEqual(['西瓜市新秀', '世界首富', '', '']);
  expect(me.getPlayerIdentityName(4, 1)).toBe('世界');
  // Feature 1 reads the first part of `1;0;1`; feature 2 finds 0 in both rows, so no row comes
  // back.
  expect([1, 2, 3].map(feature => me.getFirstOpenByIdentityType(feature)?.ID)).toEqual([4, undefined, 4]);
});
