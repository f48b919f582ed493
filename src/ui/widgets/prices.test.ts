import { expect, test } from 'vitest';
import { Arith } from '../../core/Arith';
import { reg } from '../../core/registry';
import { heldAndNeeded } from './prices';

reg.arith = Arith;

test.each([
  ['28378', '28878', '28378 / 28878'],
  ['27999', '28878', '2.7万 / 2.8万'],
  ['28878', '28878', '2.8万 / 2.8万'],
  ['1054000000000', '1084000000000', '10540.0亿 / 10840.0亿'],
  ['123456789', '123456790', '123456789 / 123456790'],
])('whoever holds %s of %s reads whether it is enough', (held, needed, text) => {
  expect(heldAndNeeded(held, needed).join(' / ')).toBe(text);
});
