/*
 * Parts with distinct names merge; a repeated key throws even when its value is undefined, since
 * only keys are compared.
 */
import { expect, test } from 'vitest';
import { joined } from './joined';

test('a name that two parts have is refused, whatever it stands for', () => {
  expect(joined({ a: 1 }, { b: 2 })).toEqual({ a: 1, b: 2 });
  expect(() => joined({ a: () => {} }, { b: 2 }, { a: undefined })).toThrow('a');
});
