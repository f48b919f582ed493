/*
 * Exercises the bag through depot messages and then asks for counts, affordability, recipes and
 * purchase limits. `done.names()` lists the screen and popup calls made since, which shows whether
 * a query stayed silent or a change reached the open screens.
 */
import { expect, test } from 'vitest';
import { done, player } from './testing';

const GOODS = 370036;
const item = (itemId: number, num: number, isExist = true) => ({ itemId, itemType: GOODS, num, isExist });

test('stacks of one kind add up, and the smallest is used first', () => {
  const me = player({ tables: { GoodsDB: { [GOODS]: {} } }, open: ['bag'] });
  me.updateDepotDataByMsg({ items: [item(1, 3), item(2, 2)] });
  expect([me.getItemNumByType(GOODS), me.getItemIdByType(GOODS)]).toEqual([5, 2]);
  expect(done.names()).toEqual([]);
  // Item 3 was never in the bag, and removing it does no harm. The second argument turns on the
  // refreshes that the first message left out.
  me.updateDepotDataByMsg({ items: [item(2, 0, false), item(3, 0, false)] }, true);
  expect([me.getItemNumByType(GOODS), me.getItemIdByType(GOODS)]).toEqual([3, 1]);
  expect(done.names()).toEqual(['bag.updateState', 'bag.updateItemUiInfo']);
  // Of the 3 held, only the entry whose value is this type counts as in use, which leaves 2.
  expect(me.getItemNumByTypeAndExpand(GOODS, { first: GOODS, second: 1 })).toBe(2);
});

test.each([
  [{ itemType: 100001, num: 12345 }, true],
  [{ itemType: 100001, num: 12346, isGoTo: true }, false],
  [{ itemType: 100015, num: 9 }, true], // "10" is more than 9
  [{ itemType: GOODS, num: 1, curNum: 0 }, false],
  [{ itemType: 400001, num: 1 }, false],
])('is there enough for %o: %s', (check, isEnough) => {
  // Gold of 12345.67 covers 12345 but not 12346, and the score '10' is compared as a number, so it
  // covers 9. A `curNum` of 0 overrides the 5 in the bag.
  const me = Object.assign(player({ bag: { [GOODS]: 5 } }), { gold: '12345.67', curScore: '10' });
  expect(me.isEnoughItemNum(check)).toBe(isEnough);
  expect(done.names()).toEqual('isGoTo' in check ? ['commonUi.createItemNotEnoughLay'] : []);
});

test('recipes with courses are never offered, and limited offers end', () => {
  const tables = {
    GoodsDB: {
      1: { goodsId: 1, composeConsume: `${GOODS}=2` },
      2: { goodsId: 2, composeConsume: '370001=1' },
      370001: { goodsId: 370001, name: '商业课程', composeConsume: '0' },
      [GOODS]: { goodsId: GOODS, name: '挑战卡', composeConsume: '0' },
    },
    MallDB: { 7: { buyUpLimit: 5 }, 8: { buyUpLimit: 999 } },
  };
  const me = player({ tables });
  me.updateDepotItem({ ...item(1, 9), itemType: 370001 });
  // Recipe 1 lacks its input, whereas recipe 2 fails in spite of 9 courses held, because the name
  // of its input is filtered out.
  expect([me.canCompose(1), me.canCompose(2), me.isHasCompose()]).toEqual([false, false, false]);
  me.updateDepotItem(item(2, 2));
  expect([me.canCompose(1), me.isHasCompose()]).toEqual([true, true]);
  me.initUserBuyShopCount({ list: [7, 8].map(shopId => ({ shopId, count: 5 })) });
  // Offer 7 has reached its limit of 5, 8 counts as unlimited at 999, and 9 has no row and
  // therefore no limit.
  expect([7, 8, 9].map(id => me.isCanBuyMallGood(id))).toEqual([false, true, true]);
});
