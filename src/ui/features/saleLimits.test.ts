import { expect, test } from 'vitest';
import { reg } from '../../core/registry';
import { Label, Node } from '../../engine';
import { updateShopBuyTimeInfo, updateUnionShopBuyTimeInfo } from './saleLimits';

test.each([
  [5, '今日剩余:3次', 3],
  [2, '今日剩余:0次', null],
  [999, null, null],
  [1000, null, 998],
])('two were bought of an offer that allows %i a day', (buyUpLimit, inShop, inUnion) => {
  const userMgr = { shopBuyGoods: { 7: { count: 2 } } };
  Object.assign(reg, { db: { MallDB: { 7: { id: 7, buyUpLimit } } }, userMgr, enum: { colorType: {} } });
  const [shop, left] = [new Node().addComponent(Label), new Node().addComponent(Label)];
  const row = new Node();
  updateShopBuyTimeInfo(7, shop.node);
  updateUnionShopBuyTimeInfo(7, row, left.node);
  expect([shop.node.active && shop.text, row.active && left.text]).toEqual([inShop ?? false, inUnion ?? false]);
});
