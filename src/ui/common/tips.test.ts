/*
 * Shows tips over an opened bag screen and checks what they leave under the game root. The tips
 * are found there by the names they are given when shown.
 */
import { afterEach, expect, test } from 'vitest';
import { eventually } from '../../../tests/eventually';
import { reg } from '../../core/registry';
import { closeScreen, holdBack, openScreen, pass, texts } from '../testing';
import { getGameRootNode } from './layers';
import { createShowTipInfo, createTiShiLay } from './tips';

afterEach(closeScreen);

test('a short message leaves nothing to be read of a longer one beneath it', async () => {
  await openScreen(() => reg.commonUi.createBagLay());
  const tips = () => getGameRootNode()!.children.filter(({ name }) => name === 'showTipInfo');
  for (const text of ['有车好感已满,请先提取车！'.repeat(4), '体力不足']) createShowTipInfo(text);
  await eventually(() => expect(tips()).toHaveLength(2));
  pass(0.3);
  const [long, short] = tips().map(({ width, height }) => ({ width, height }));
  // The sizes match because the later tip is padded by half of what it lacks on either side.
  expect(short).toEqual(long);
});

test('a hint that a slow line brings late comes once, and only where it was asked for', async () => {
  await openScreen(() => reg.commonUi.createBagLay());
  const hints = () => getGameRootNode()!.children.filter(({ name }) => name === 'showWenKuang');
  const ask = (text: string) => createTiShiLay(0, 0, text);
  const arrive = holdBack('shopWenKuang');
  ask('零钱');
  // This changes the top layer, so the hint asked for before it is dropped when the prefab
  // arrives.
  reg.commonUi.setAllLayDestroy();
  for (const text of ['车票', '邮票']) ask(text);
  arrive();
  // Both later hints started from the same top layer; the first one shown becomes the top, which
  // turns the second away.
  await eventually(() => expect(hints()).toHaveLength(1));
  expect(texts()).toContain('车票');
});
