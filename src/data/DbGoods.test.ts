/*
 * Checks how prize texts are split, multiplied, summed and given a look, and how gifts are drawn.
 * DbGoods reaches its tables, arithmetic and random numbers through reg, so the set-up fills these
 * before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Arith } from '../core/Arith';
import { reg } from '../core/registry';
import { Tool } from '../core/Tool';
import { CommonDB } from './CommonDB';
import { DbGoods } from './DbGoods';
import type { Tables } from './rows';

const [ONE_PICK, ROLLS] = [1, 2];

beforeEach(() => {
  reg.arith = Arith;
  reg.tool = Tool;
  reg.db = new CommonDB();
  const good = (name: string) => ({ name, iconId: name, quality: 3, introduct: `${name}!`, param1: 7 });
  const gift = (giftId: number, itemId: number, chance: number) => ({
    giftId,
    itemId,
    num: 1,
    chance,
    isSelect: Number(giftId === ONE_PICK),
  });
  reg.db.setTables({
    GoodsDB: { 100001: good('gold'), 300005: good('card') },
    TalentDB: { 500003: { name: 'Ann', icon: '500003', quality: 4 } },
    GiftBagItemDB: [
      gift(ONE_PICK, 11, 0),
      gift(ONE_PICK, 12, 0),
      gift(ONE_PICK, 13, 5),
      gift(ROLLS, 14, 9),
      gift(ROLLS, 15, 10),
    ],
  } as unknown as Partial<Tables>);
});

// Positive amounts stay text, which keeps all digits of the long one; 0.5 has the whole part 0 and
// becomes the number 0. Pieces without a separator drop out.
test.each([
  [
    '100001=500;300005=2',
    1,
    [
      [100001, '500', 1],
      [300005, '2', 3],
    ],
  ],
  ['100002:30;;100002;', 1, [[100002, '30', 1]]],
  ['300005=-1', 1, [[300005, -1, 3]]],
  ['300005=0.5', 1, [[300005, 0, 3]]],
  ['300005=2.5', 2, [[300005, '5', 3]]],
  ['400001=12345678901234567890', 2, [[400001, '24691357802469135780', 4]]],
  ['', 1, []],
])('%s times %i', (prizes, multiplier, entries) => {
  // Object.values relies on CreatePrize writing typeId, count and bigType in this order.
  expect(DbGoods.CreatePrize(prizes, multiplier).map(Object.values)).toEqual(entries);
});

test.each([
  ['300005=1', { icon: 'myGui/item/card', frameIcon: 'myGui/item/00003', name: 'card', desc: 'card!', param1: 7 }],
  ['500003=1', { icon: 'myGui/item/500003', frameIcon: 'myGui/item/00004', name: 'Ann', desc: 'Ann', param1: 0 }],
  [
    '200100=1',
    { icon: 'ui/item/100001', frameIcon: 'myGui/item/00001', name: '默认名字', desc: '默认描述', param1: 0 },
  ],
])('%s is shown', (prizes, look) => {
  expect(DbGoods.getResPathByPrizes(prizes)).toEqual([expect.objectContaining({ ...look, sell: 0 })]);
});

test("one's own entries follow, and keep a name that no table has", () => {
  const own = { typeId: 200100, count: 1, bigType: 2, name: 'Bakery', icon: 'bakery' };
  expect(DbGoods.getResPathByPrizes('100001=1', [own])?.map(entry => entry.name)).toEqual(['gold', 'Bakery']);
  // The caller's own object is completed, not a copy, and an unknown type adds only the frame.
  expect(own).toMatchObject({ icon: 'bakery', frameIcon: 'myGui/item/00001' });
  expect([DbGoods.getResPathByPrizes(''), DbGoods.getResPathByPrizes(null)]).toEqual([undefined, undefined]);
});

test('equal types add up in rising order', () => {
  expect(DbGoods.getSameTypeByReward('300005=2;100001=10;300005=3')).toBe('100001=10;300005=5');
});

// The pick subtracts chances row by row until nothing is left: a draw of 0 stops at item 11
// despite its chance of 0, while 1 passes two zeros and stops at 13. A roll succeeds up to its
// chance, so 10 misses 9 but hits 10.
test.each([
  [ONE_PICK, 0, [11]],
  [ONE_PICK, 1, [13]],
  [ONE_PICK, 5, [13]],
  [ROLLS, 10, [15]],
  [ROLLS, 11, undefined],
])('gift %i with a draw of %i', (giftId, draw, items) => {
  // Every roll gets the same draw.
  vi.spyOn(Tool, 'getRandom').mockReturnValue(draw);
  expect(DbGoods.getGiftsContentByGiftId(giftId)?.map(entry => entry.typeId)).toEqual(items);
});
