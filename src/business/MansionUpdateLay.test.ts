import { afterEach, expect, test } from 'vitest';
import { ids } from '../../assets/tables/ids';
import { reg } from '../core/registry';
import { closeScreen, earnsHisDue, openScreen, read, tap } from '../ui/testing';

afterEach(closeScreen);

test('a better mansion takes what it asks for, and all of the town earns more', async () => {
  const { player } = await openScreen(() => reg.commonUi.createMansionUpdateLay());
  const { goldSpeed, mansionLevel } = player;
  const cards = () => Number(reg.userMgr.getItemNumByType(ids.buildingCard));
  const before = cards();
  const price = Number(/310002=(\d+)/.exec(reg.db.MansionUpdateDB[mansionLevel]!.consume)![1]);
  await read(`LV.${mansionLevel}`);
  tap('shengjiBut');
  await read(`LV.${mansionLevel + 1}`, `LV.${mansionLevel + 2}`);
  expect(player.mansionLevel).toBe(mansionLevel + 1);
  expect(Number(player.goldSpeed)).toBeGreaterThan(Number(goldSpeed));
  await earnsHisDue();
  expect(cards()).toBe(before - price);
});
