import { afterEach, expect, test } from 'vitest';
import { eventually } from '../../tests/eventually';
import { reg } from '../core/registry';
import { engine, Node } from '../engine';
import { bindUnder } from '../ui/bind';
import { closeScreen, openScreen, pass } from '../ui/testing';
import { NoviceGuideMgr } from './NoviceGuideMgr';

engine.onBeforeUpdate(() => NoviceGuideMgr.updateNextStep());
afterEach(closeScreen);

/** Touches only where the finger points, or anywhere while somebody talks, until nobody leads him any more. */
const follow = () =>
  eventually(() => {
    // Little by little, since screens take their time to load.
    pass(0.05);
    const overlay = reg.ui.ngLay?.node;
    if (overlay?.activeInTree) {
      const finger = bindUnder(overlay, 'fingerLay', Node);
      const place = finger.active ? finger.worldPosition : overlay.worldPosition;
      engine.touch('touchstart', place);
      pass(0.1);
      engine.touch('touchend', place);
    }
    if (NoviceGuideMgr.isHaveNovice())
      throw new Error(`the guide stands still over ${reg.commonUi.getLastLayer()?.name}`);
  });

test('a newcomer is led from his first tap to his first own decision', async () => {
  const { player } = await openScreen(() => {}, { plots: 0 });
  await follow();
  expect(player.buildings[0]?.staffCount).toBeGreaterThanOrEqual(5);
  expect(player.claimed.length).toBeGreaterThan(0);
});

test('the first talent is met and trained', async () => {
  const { player } = await openScreen(() => NoviceGuideMgr.addNGDataById(5), {
    plots: 3,
    player: { talentExp: '100000' },
  });
  const levels = () => player.talents.reduce((sum, { level }) => sum + level, 0);
  const before = levels();
  await follow();
  expect(levels()).toBe(before + 1);
  expect(reg.commonUi.getLastLayer()?.name).toBe('mainBuildLay');
});
