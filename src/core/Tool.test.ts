/*
 * Pins down how Tool measures, cuts, searches, sorts, copies and masks, along with some texts of
 * Lang. Tests that need the registry fill in `reg.dirty` or `reg.db` themselves, and what they set
 * stays there for the tests after them.
 */
import { expect, test, vi } from 'vitest';
import { CommonDB } from '../data/CommonDB';
import { Lang } from './Lang';
import { reg } from './registry';
import { Tool } from './Tool';

test('texts are measured and cut by the places that they take', () => {
  expect([Tool.getStrLen('西瓜市长'), Tool.getStrLen('abc'), Tool.getStrLen(null)]).toEqual([8, 3, 0]);
  expect(Tool.getStrRemoveRichTextLen('<color=#fff>钱</c>!')).toBe(3);
  // Twelve places still fit; the thirteenth brings the cut and the dots.
  expect([Tool.subNameLen('abcdefghijkl'), Tool.subNameLen('abcdefghijklm')]).toEqual([
    'abcdefghijkl',
    'abcdefghijkl...',
  ]);
  // The 2 counts characters here, not places: 'a西' would measure 3. An emoji is two UTF-16 units
  // but counts as one and isn't split.
  expect(Tool.subStringForLen('a西瓜', 2)).toBe('a西');
  expect(Tool.subStringForLen('a😀b', 2)).toBe('a😀');
});

// Thirty letters stay whole, but 31 are cut down to ten. In the last row a cut after ten units
// would halve the emoji, so nine remain.
test.each([
  ['a'.repeat(40), 10],
  ['a'.repeat(31), 10],
  ['a'.repeat(30), 30],
  [`${'a'.repeat(9)}😀${'a'.repeat(30)}`, 9],
])('%s keeps %i letters in 31 bytes', (text, length) => {
  expect(Tool.truncateStringInBytes(text, 31)).toBe(text.slice(0, length));
});

test('rows are found by loosely equal values', () => {
  const rows = { 1: { id: 1, lv: '3' }, 2: { id: 2, lv: 3 }, 3: null as unknown as { id: number; lv: number } };
  expect(Tool.getDataListByKeyValue(rows, { lv: '3' })).toEqual([rows[1], rows[2]]);
  expect(Tool.getDataListByKeyValue(rows, { lv: 4 })).toBeNull();
  // The result is an index or null. Callers must compare with null, since a match in front gives
  // 0.
  expect(Tool.arrayHaveTheValue(['5', 6], 5)).toBe(0);
  expect(Tool.arrayHaveTheValue([], 5)).toBeNull();
  const list = [{ id: 1 }, { id: 2 }];
  expect(Tool.delForkeyValue(list, 'id', '1')).toEqual([{ id: 2 }]);
  // The caller's list keeps both rows; the shorter one is new.
  expect(list).toHaveLength(2);
});

// Anyone who swaps in a stable sort changes this result: a, b and c share a time and come out as
// c, b, a.
test('equal rows come out in reverse', () => {
  const rows = ['a', 'b', 'c'].map(name => ({ name, time: 1 }));
  expect(Tool.quickSortByKey([...rows, { name: 'd', time: 2 }], 'time', true).map(row => row.name)).toEqual([
    'd',
    'c',
    'b',
    'a',
  ]);
});

test('a decoded message becomes a plain record', () => {
  // 2 ** 40 doesn't fit into 32 bits, so the test also shows that the number comes through whole.
  const Long = class {
    toNumber = () => 2 ** 40;
  };
  expect(Tool.deepCopyByProMsg({ id: new Long(), list: [{ name: null }] })).toEqual({
    id: 2 ** 40,
    list: [{ name: null }],
  });
});

test('banned words are masked wherever they stand', () => {
  // '坏' stands before '坏人' and is masked first, which leaves '人' behind. '$&' would have a special
  // meaning in a replacement or a pattern, but has to be matched as plain text.
  reg.dirty = { shieldStr: ['$&', '坏', '坏人'] };
  expect(Tool.getShieldedStr('坏人说坏话$&')).toBe('***人说***话***');
  expect([Tool.isHaveDirtyByStr('好坏'), Tool.isHaveDirtyByStr('好人')]).toEqual([true, false]);
});

test('random names wait for their parts, and skip the empty ones', () => {
  reg.db = new CommonDB();
  expect(Tool.createName()).toBe('');
  // Each row lacks one part, so only one full name is possible, whatever chance picks.
  reg.db.setTables({ NameDataDB: { 1: { id: 1, surname: '赵', name: '' }, 2: { id: 2, surname: '', name: '云' } } });
  expect(Tool.createName()).toBe('赵云');
});

test('chance stays within its bounds', () => {
  // The two values go to the first two calls, for the lowest and the highest result. The bounds
  // (0, 5) and (5, 3) give 0 without a prepared value.
  vi.spyOn(Math, 'random').mockReturnValueOnce(0).mockReturnValueOnce(0.999);
  expect([Tool.getRandomByDis(3, 5), Tool.getRandomByDis(3, 5), Tool.getRandomByDis(0, 5)]).toEqual([3, 5, 0]);
  expect(Tool.getRandomByDis(5, 3)).toBe(0);
});

// A placeholder without a value stays visible, as {1} does. An empty text in the table is returned
// as such; only a key that isn't there comes back as itself.
test.each([
  [Lang.get('JZ_level', 12), 'Lv12'],
  [Lang.get('common_rank_title1', 4, 10), '第4~10名'],
  [Lang.get('Common_gold1', '$&'), '$&金 → {1}金'],
  [Lang.get('JZ_gold_second', {}), '{0}金/秒'],
  [Lang.get('register_banHouLab'), ''],
  [Lang.get('ZJ_xingjiLab8'), 'ZJ_xingjiLab8'],
])('%s', (text, expected) => {
  expect(text).toBe(expected);
});
