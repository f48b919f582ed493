import { prefabs } from 'virtual:prefabs';
import { expect, test } from 'vitest';
import type { NodeSpec } from '../engine';

/** "JZ_shengjichenggongLay_Lab": what a player sees when the text table lacks the key. */
const KEY = /^[A-Za-z0-9]+(_[A-Za-z0-9]+)+$/;

const textsIn = ({ parts, children }: NodeSpec): unknown[] => [
  ...parts.map(({ settings }) => settings['text']),
  ...children.flatMap(textsIn),
];

test('every text of a screen stands in the text table', async () => {
  const paths = Object.keys(prefabs).filter(path => !path.startsWith('gallery/'));
  const screens = await Promise.all(paths.map(path => prefabs[path]!()));
  const texts = screens.flatMap(screen => textsIn(screen.default.spec));
  expect(texts.filter(text => KEY.test(String(text ?? '')))).toEqual([]);
});
