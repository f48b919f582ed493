/*
 * Checks sums, comparisons and shortened amounts against literal texts. The tables call Arith
 * while the file loads, so each of their tests only compares a finished value with the expected
 * one. The two tests that replace a global function put it back at their end, as the others share
 * it.
 */
import { expect, test, vi } from 'vitest';
import { Arith } from './Arith';

// Digits past the fifth are cut, not rounded: 2.345678 + 1 is 234567 + 100000 = 334567, written
// 3.34567. A product cut to zero loses its minus sign.
test.each([
  ['12.5 + 0.75', Arith.add('12.5', '0.75'), '13.25000'],
  ['0.01 + 0.02', Arith.add('0.01', '0.02'), '0.03000'],
  ['5 + -5', Arith.add('5', '-5'), '0'],
  ['nothing + nothing', Arith.add(undefined, null), '0'],
  ['2.345678 + 1, cut', Arith.add('2.345678', 1), '3.34567'],
  ['1e21 + 1', Arith.add(1e21, 1), '1000000000000000000001'],
  ['3 - 7.25', Arith.sub('3', '7.25'), '-4.25000'],
  ['-2 - 0.5', Arith.sub('-2', '0.5'), '-2.50000'],
  ['12345 x 1.5', Arith.mul('12345', 1.5), '18517.50000'],
  ['2.5 x -4', Arith.mul('2.5', '-4'), '-10'],
  ['-3 x 0.00001', Arith.mul('-3', '0.00001'), '-0.00003'],
  ['-0.001 x 0.001', Arith.mul('-0.001', '0.001'), '0'],
  ['7 x empty', Arith.mul('7', ''), '0'],
  ['10 / 3', Arith.div('10', '3'), '3.33333'],
  ['2 / 0.5', Arith.div('2', '0.5'), '4'],
  ['-7 / 2', Arith.div('-7', '2'), '-3.50000'],
  ['1 / 100000', Arith.div(1, 100_000), '0.00001'],
  ['1 / 1000000', Arith.div(1, 1_000_000), '0'],
])('%s', (_, result, expected) => {
  expect(result).toBe(expected);
});

test('a zero divisor gives nothing, and says so', () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  // 0.000001 has its only digit in sixth place, so it is read as zero too.
  expect([Arith.div('5', '0'), Arith.div('5', '0.000001'), Arith.div('5', undefined)]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  expect(error.mock.calls[0]).toEqual(['被除数错误0']);
  error.mockRestore();
});

test('comparisons look at integer parts, and are false without an operand', () => {
  expect(Arith.isBig('100.9', '100.1')).toBe(false);
  expect(Arith.isBigSame('100.1', '100.9')).toBe(true);
  expect(Arith.isBig('10', '9')).toBe(true);
  expect(Arith.isSmall(99, '100')).toBe(true);
  // Empty texts count as given, unlike null, and two of them are equal.
  expect(Arith.isSmallSame('', '')).toBe(true);
  expect([Arith.isBig('5', undefined), Arith.isSmall(null, '5'), Arith.isBigSame(null, null)]).not.toContain(true);
  expect(Arith.getMax('99.5', '100')).toEqual(['100', '99', 'not']);
});

// A unit needs one digit before it, so 万 starts at five digits. The minus sign is not counted, and
// 99999 is cut to 9.9万.
test.each([
  ['', '0'],
  ['9999', '9999'],
  ['10000', '1.0万'],
  ['99999', '9.9万'],
  ['-50000', '-5.0万'],
  ['23456.789', '2.3万'],
  ['99999999', '9999.9万'],
  ['100000000', '1.0亿'],
  ['2345678901234', '2.3万亿'],
  [1e32, '1.0亿*4'],
])('%s is shown as %s', (amount, text) => {
  expect(Arith.getCostStrUnitNumber(amount)).toBe(text);
});

// With three digits required, 2345678 has just the 4 + 3 it needs for 万.
test.each([
  [Arith.getCostStrUnitNumber('2345678', 0, 3), '234.5万'],
  [Arith.getCostStrUnitNumber('234567890', 0, 5), '23456.7万'],
  [Arith.getStrUnitNumber('99999999'), '99,999,999'],
  [Arith.getStrUnitNumber('100000000'), '10,000万'],
  [Arith.getStrUnitNumber('234567890'), '23,456.7万'],
  [Arith.getStrUnitNumber('2345678901234'), '23,456.7亿'],
  [Arith.coventNumberFormat('9999999999'), '9999999999'],
  [Arith.coventNumberFormat('23456789012'), '234亿'],
  [Arith.divByNum('2345678', 6), '2'],
  [Arith.divByNum('234567', 6), '0'],
])('%s', (text, expected) => {
  expect(text).toBe(expected);
});

test('balances read the same on a German phone, where a thousand has a point', () => {
  // Kept from before the spy, or the replacement would call itself.
  const write = Number.prototype.toLocaleString;
  // The German default applies only where the caller names no language; 23456 would then read
  // 23.456.
  vi.spyOn(Number.prototype, 'toLocaleString').mockImplementation(function (this: number, language = 'de') {
    return write.call(this, language);
  });
  expect(Arith.getStrUnitNumber('234567890')).toBe('23,456.7万');
  vi.restoreAllMocks();
});
