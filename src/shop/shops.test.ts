/*
 * Plays the shops, the bag and composing the way a player does: a test opens a screen, taps words
 * or nodes, and reads the texts, the tips or the player's data. Results of a purchase are waited
 * for, as they don't stand there right after the tap. The tests share the global reg, so the
 * screen is closed after each one.
 */
import { afterEach, expect, test } from 'vitest';
import { ids } from '../../assets/tables/ids';
import { eventually } from '../../tests/eventually';
import { DAY } from '../core/CommonTime';
import { shopSingleType, shopType } from '../core/enums/goods';
import { reg } from '../core/registry';
import { engine, ScrollView } from '../engine';
import { bindUnder } from '../ui/bind';
import { createBagLay } from '../ui/openers/shop';
import { appear, bag, closeScreen, openScreen, pass, read, see, soon, tap, texts } from '../ui/testing';

afterEach(closeScreen);

test('the mall sells its own offer, and its price rises at once', async () => {
  const { player } = await openScreen(() => reg.commonUi.createShopLay(shopType.LB), { player: { diamond: 1000 } });
  tap('礼包');
  const offer = reg.db.MallDB[1108]!;
  reg.ui.shopLay?.setState(shopType.LB);
  pass(0.5);
  const scroll = bindUnder(reg.commonUi.getLastLayer()!, 'scroll', ScrollView);
  // Offers out of view may have no cell yet, so the list is moved down before its texts are read.
  scroll.scrollToOffset({ x: 0, y: 9999 });
  pass(0.5);
  expect(texts()).toEqual(expect.arrayContaining([`${offer.goodsName}×1`, '20']));
  tap('20');
  await appear('道具购买');
  tap('购 买');
  // 1000 − 20 = 980. The button then shows 30, because showTerms asks for the price of the next
  // purchase.
  await eventually(() => expect(player.diamond).toBe(980));
  await soon(() => expect(texts()).toContain('30'), 0.2);
});

test('another tab of the mall begins with its first offer', async () => {
  await openScreen(() => reg.commonUi.createShopLay(shopType.DJ));
  // Without this the list would stand at its top anyway, and the scrollToTop in setState would go
  // untested.
  bindUnder(reg.commonUi.getLastLayer()!, 'scroll', ScrollView).scrollToBottom();
  pass(0.5);
  tap('钻石');
  pass(0.5);
  see('60钻石');
});

test('an offer whose time runs out before the player says so', async () => {
  const { game, tips } = await openScreen(() => reg.commonUi.createShopLay(shopType.LB), { player: { diamond: 0 } });
  see('剩余1天');
  // One day uses up the 剩余1天 read above.
  game.advance(DAY);
  await read('已结束');
  // It isn't worth any diamonds, either.
  tap('modelNode1 > anniuBut');
  await appear('道具购买');
  tap('购 买');
  // With 0 diamonds the player couldn't pay either, yet the one tip must be about the sale.
  await soon(() => expect(tips).toEqual(['这件商品已经下架']));
});

test('payments off: no diamonds are sold', async () => {
  await openScreen(() => {
    // Set before the mall opens, since onLoad reads it to hide the tab and setState to turn ZS
    // into LB. That is why an offer of packs is expected below.
    reg.config.canPay = false;
    reg.commonUi.createShopLay(shopType.ZS);
  });
  expect(texts()).not.toContain('钻石');
  expect(texts()).toContain(`${reg.db.MallDB[1102]!.goodsName}×1`);
});

test('a shop of its own money shows what the player has of it after each purchase', async () => {
  const { player } = await openScreen(() => reg.commonUi.createShopSingleLay(shopSingleType.CONSORTIUM), {
    player: { consortiumCurrency: '120' },
  });
  expect(texts()).toContain('120');
  tap('50');
  await appear('道具购买');
  tap('兑 换');
  // 120 − 50 = 70, a string like the amount the player began with.
  await eventually(() => expect(player.consortiumCurrency).toBe('70'));
  await soon(() => expect(texts()).toEqual(expect.arrayContaining(['70', '今日剩余:4次'])), 0.2);
});

test('the safe: things, cards, and what can be composed', async () => {
  const items = bag([ids.certificate, 12], [ids.builderPack, 1], [330001, 4]);
  await openScreen(createBagLay, { player: { items } });
  expect(texts()).toEqual(expect.arrayContaining(['12', '1']));
  // What wants to be opened stands first.
  see('modelNode1 > redSpr');
  tap('战略卡');
  pass(0.2);
  // The stack of 330001, which stands under the tab of cards.
  expect(texts()).toContain('4');
  tap('合  成');
  pass(0.2);
  tap('cell');
  await appear('全部合成');
});

test('composing takes the parts, as often as the scarcest allows', async () => {
  const open = () => reg.fun.goToLayById(reg.enum.systemGoToId.COMPOSE, ids.diploma);
  const { player, tips } = await openScreen(open, { player: { items: bag([ids.certificate, 12]) } });
  tap('合成');
  await soon(() => expect(tips).toEqual(['合成[学位证书X1]成功']));
  // One diploma takes 5 certificates: 12 − 5 = 7, shown as held against needed. The 7 allow one
  // more, which leaves 2 certificates and 2 diplomas.
  expect(texts()).toContain('7/5');
  tap('全部合成');
  await eventually(() => expect(tips.at(-1)).toBe('合成[学位证书X1]成功'));
  await eventually(() => expect(player.items.map(({ num }) => num)).toEqual([2, 2]));
});

test('a safe with 500 kinds of things builds only the places in view', async () => {
  const stacks = Array.from({ length: 500 }, (_, index) => ({
    itemId: index + 1,
    itemType: 370001,
    num: index + 1,
    isExist: true,
  }));
  await openScreen(createBagLay, { player: { items: [] } });
  reg.userMgr.updateDepotDataByMsg({ items: stacks }, true);
  pass(0.2);
  const scroll = bindUnder(reg.commonUi.getLastLayer()!, 'scroll', ScrollView);
  const end = scroll.getMaxScrollOffset().height;
  // The bound lies beyond the end so that the last step lands on it: with an end of 1000, y runs
  // 0, 300, 600, 900, 1200, and 1200 is cut to 1000.
  for (let y = 0; y < end + 300; y += 300) {
    scroll.scrollToOffset({ x: 0, y: Math.min(y, end) });
    engine.step(1 / 30);
  }
  expect(texts()).toContain('500');
  // At most 32 nodes after passing 500 stacks means that cells don't pile up while scrolling.
  expect(scroll.content!.children.length).toBeLessThanOrEqual(4 * 8);
});
