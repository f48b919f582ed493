/*
 * Starts a player with a bag of two things and lets him use both, then adds a letter's gifts. The
 * purse pays for a hire that had failed for want of gold; the pack and the letter together give
 * known amounts. These are compared at last between page and server, so the bag must hold nothing
 * else at the start.
 */
import { expect, test } from 'vitest';
import { ids } from '../../assets/tables/ids';
import { withGame } from '../browser/game';
import { eventually } from '../eventually';

const game = withGame();

const PANCAKES = 200100;

test('a player who lacks gold opens a purse and hires; a pack and a letter fill his bag', async () => {
  const { server } = game;
  const player = game.settle('mayor', '老镇长', 3);
  player.items = [
    { itemId: 1, itemType: ids.moneyBag, num: 1, isExist: true },
    { itemId: 2, itemType: ids.builderPack, num: 1, isExist: true },
  ];
  const staff = () => player.buildings.find(({ buildingId }) => buildingId === PANCAKES)!.staffCount;

  const hand = await game.enter('mayor');
  const { page } = hand;

  // Everything he has goes into one purchase that only the server knows of, so that the next hire is too dear.
  const before = staff();
  player.gold = '0';
  // Without the new time, the income since the last booking would still be added to the zero.
  player.goldTime = server.now();
  await page.evaluate(() => {
    reg!.userMgr.gold = '0';
    // With its speed at 0 the page does not count new gold up before the purse is offered.
    reg!.userMgr.goldSpeed = '0';
  });
  // The function runs in the page and cannot see this constant, so the id is handed over as an
  // argument.
  await page.evaluate(id => reg!.commonUi.createBuildLay(reg!.userMgr.buildList[id]), PANCAKES);
  await hand.tap('zhaomuBut');
  await hand.see('打开大钱袋');
  await hand.tap('使 用');
  // This label has two spaces and the one before it a single one: they are different buttons.
  await hand.tap('使  用');
  // The emptied purse leaves the bag, so the pack is the cell that is tapped later.
  await eventually(() => expect(player.items).toHaveLength(1));
  await hand.tap('guanbiBut');
  await hand.tap('zhaomuBut');
  await eventually(() => expect(staff()).toBe(before + 1));
  await hand.tap('closeBut');

  await hand.tap('bagBut');
  await hand.tap('cell');
  await hand.tap('使  用');
  await hand.tap('shadeBut');
  await hand.tap('点击任意地方关闭');
  await hand.tap('closeBut');

  await page.evaluate(() => reg!.commonUi.createMailLay());
  await hand.tap('欢迎来到黄铜镇');
  await hand.tap('领取');
  await hand.see('已领取');

  const counts = await page.evaluate(
    types => types.map(type => Number(reg!.userMgr.getItemNumByType(type))),
    [ids.diamonds, ids.buildingCard, ids.leaflets, ids.purse, ids.managerCard],
  );
  // Diamonds are a field of the player and not an item, hence they are put in separately below.
  const kept = (type: number) => player.items.find(({ itemType }) => itemType === type)?.num ?? 0;
  expect(counts).toEqual([player.diamond, ...[ids.buildingCard, ids.leaflets, ids.purse, ids.managerCard].map(kept)]);
  // Fixed amounts as well, since page and server could agree on a wrong number.
  expect(counts).toEqual([20_050, 60, 10, 2, 2]);
  expect(hand.errors).toEqual([]);
});
