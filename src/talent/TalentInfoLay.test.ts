import { afterEach, expect, test } from 'vitest';
import { reg } from '../core/registry';
import { closeScreen, openScreen, read, texts } from '../ui/testing';

afterEach(closeScreen);

test('whoever comes with the first payment is shown without a way to him where nothing is sold', async () => {
  const way = '首充好礼';
  const show = () => {
    const { Id, name, type } = Object.values(reg.db.TalentDB).find(({ getWay }) => getWay.startsWith(way))!;
    reg.commonUi.createShowTalentInfo(Id, type, []);
    return name;
  };
  await openScreen(show);
  await read(way);
  reg.commonUi.getLastLayer()?.destroy();
  reg.config.canPay = false;
  await read(show());
  expect(texts()).not.toContain(way);
});
