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
async function follow(until = () => !NoviceGuideMgr.isHaveNovice()): Promise<string[]> {
  const said: string[] = [];
  await eventually(() => {
    pass(0.05);
    const overlay = reg.ui.ngLay?.node;
    if (overlay?.activeInTree) {
      const finger = bindUnder(overlay, 'fingerLay', Node);
      const place = finger.active ? finger.worldPosition : overlay.worldPosition;
      said.push(`${(NoviceGuideMgr as any).curSteps?.reportId}`);
      engine.touch('touchstart', place);
      pass(0.1);
      engine.touch('touchend', place);
    }
    if (!until()) throw new Error(`the guide stands still: ${said.join(' ')} ${JSON.stringify((NoviceGuideMgr as any).curSteps)} top ${reg.commonUi.getLastLayer()?.name}`);
  }, 20_000);
  return said;
}

test('a newcomer is led from his first tap to his first own decision', async () => {
  const { player } = await openScreen(() => {}, { plots: 0 });
  console.log(await follow());
  expect(player.buildings[0]?.staffCount).toBeGreaterThanOrEqual(5);
  expect(player.claimed.length).toBeGreaterThan(0);
});

test('the first talent is met and trained', async () => {
  const { player } = await openScreen(() => NoviceGuideMgr.addNGDataById(5), { plots: 3, player: { talentExp: '100000' } });
  const before = player.talents.map(({ level }) => level).reduce((a, b) => a + b);
  console.log(await follow());
  expect(player.talents.map(({ level }) => level).reduce((a, b) => a + b)).toBe(before + 1);
  expect(reg.commonUi.getLastLayer()?.name).toBe('mainBuildLay');
});
