/*
 * Checks that Lang.get fills a text in one pass and leaves inserted values alone.
 */
import { expect, test } from 'vitest';
import { Lang, type TextKey } from './Lang';

test('whatever players are called stands in a text as they wrote it', () => {
  // No such key is in the table, so the key itself serves as the text.
  const text = '{0}向{1}求助' as TextKey;
  expect(Lang.get(text, '{1}', '$&')).toBe('{1}向$&求助');
  expect(Lang.get('{name}，{0}' as TextKey, { name: '{0}' })).toBe('{0}，{0}');
});
