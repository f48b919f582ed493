import { afterEach, expect, test } from 'vitest';
import { reg } from '../core/registry';
import { closeScreen, openScreen, read, texts } from '../ui/testing';

afterEach(closeScreen);

/** Shows somebody who comes that way, and says who it is. */
function show(way: string): string {
  const { Id, name, type } = Object.values(reg.db.TalentDB).find(({ getWay }) => getWay.startsWith(way))!;
  reg.commonUi.createShowTalentInfo(Id, type, []);
  return name;
}

test('whoever comes with the first payment is shown without a way to him where nothing is sold', async () => {
  const way = '首充好礼';
  await openScreen(() => show(way));
  await read(way);
  reg.commonUi.getLastLayer()?.destroy();
  reg.config.canPay = false;
  await read(show(way));
  expect(texts()).not.toContain(way);
});

test('the way to the first week is there once that has begun for the player', async () => {
  const way = '七日庆';
  await openScreen(() => show(way), { plots: 0 });
  expect(texts()).not.toContain(way);
  reg.commonUi.getLastLayer()?.destroy();
  reg.userMgr.goldSpeed = '300';
  await read(show(way), way);
  reg.commonUi.getLastLayer()?.destroy();
  reg.config.isBanShu = true;
  await read(show(way));
  expect(texts()).not.toContain(way);
});
