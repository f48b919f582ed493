/*
 * Compares the replacements for newer list and record methods with the built-in ones, by calling
 * them directly.
 */
import { expect, test, vi } from 'vitest';
import { hasOwn, lists } from './older';

const isOdd = (number: unknown) => Number(number) % 2;

test('older browsers read lists and records as those of today', () => {
  const list = [1, 2, 3, 4];
  // For four entries, 4 and -5 lie just outside and give undefined, while -4 is the first entry.
  for (const index of [0, 3, 4, -1, -4, -5]) {
    expect(lists.at.call(list, index)).toBe(list.at(index));
    expect(lists.at.call('town', index)).toBe('town'.at(index));
  }
  // [2] and [] have no odd number: the index is -1 and the entry undefined.
  for (const numbers of [list, [1], [2], []]) {
    expect(lists.findLast.call(numbers, isOdd)).toBe(numbers.findLast(isOdd));
    expect(lists.findLastIndex.call(numbers, isOdd)).toBe(numbers.findLastIndex(isOdd));
  }
  expect([hasOwn({ at: undefined }, 'at'), hasOwn({}, 'toString')]).toEqual([true, false]);
});

test('older browsers hear of an error that was caught, and whoever has caught it goes on', () => {
  vi.useFakeTimers();
  reportError(new Error('an older app'));
  expect(() => vi.runAllTimers()).toThrow('an older app');
});
