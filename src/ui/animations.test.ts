import { expect, test } from 'vitest';
import { animations } from '../engine';
import { picturesOf, skeleton } from '../engine/skeletons';
import './animations';

test.each(Object.keys(animations))('%s can be drawn at any moment with the pictures that were loaded for it', key => {
  const [name = '', action = ''] = key.split(':');
  const loaded = picturesOf(name);
  for (const part of [0, 0.13, 0.5, 0.77, 1]) {
    for (const { look, ...numbers } of skeleton(name).draw(action, part)) {
      if (typeof look === 'string' && look.includes('/')) expect(loaded).toContain(look);
      expect(Object.values(numbers)).not.toContain(Number.NaN);
    }
  }
});

test.each(Object.keys(animations).filter(key => /^(rencai|zuojia)/.test(key)))('%s leaves nothing behind', name => {
  const seen = skeleton(name)
    .draw('', 1)
    .filter(({ size, alpha }) => size > 0.01 && alpha > 0.01);
  expect(seen).toEqual([]);
});
