import { expect, test } from 'vitest';
import { player } from './testing';

const tables = {
  StatusDB: {
    0: { ID: 0, name: '新秀', placeType: 1, tenAddtalent: '0;0;0' },
    4: { ID: 4, name: '首富', placeType: 5, tenAddtalent: '1;0;1' },
  },
  MansionUpdateDB: { 1: { consume: '100001=500;370001=2' }, 2: { consume: '' } },
};

test('an identity carries its place and opens features', () => {
  const me = Object.assign(player({ tables }), { city: '西瓜市' });
  expect([0, 4, 9, null].map(id => me.getPlayerIdentityName(id))).toEqual(['西瓜市新秀', '世界首富', '', '']);
  expect(me.getPlayerIdentityName(4, 1)).toBe('世界');
  expect([1, 2, 3].map(feature => me.getFirstOpenByIdentityType(feature)?.ID)).toEqual([4, undefined, 4]);
});

test.each([
  [1, '500', 2, true],
  [1, '499.9', 2, false],
  [1, '500', 1, false],
  [2, '9999', 9, false],
])('a mansion of level %i with %s gold and %i items can grow: %s', (mansionLevel, gold, items, canGrow) => {
  const me = Object.assign(player({ tables, bag: { 370001: items } }), { mansionLevel, gold });
  expect(me.getSecretBooksIsCanUpdate(13)).toBe(canGrow);
});
