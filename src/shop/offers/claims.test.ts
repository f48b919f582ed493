/*
 * Plays through claims and purchases against a game server, tapping on the real screens and
 * comparing the server's player with what is shown. Where a screen offers no button for a second
 * try, the request is sent directly, so that the server's own refusal is tested too.
 */
import { afterEach, expect, test } from 'vitest';
import { refusals } from '../../../server/refusals';
import { ask } from '../../../tests/client';
import { eventually } from '../../../tests/eventually';
import { findAll } from '../../../tests/sight';
import { DAY } from '../../core/CommonTime';
import { shopType } from '../../core/enums/goods';
import { reg } from '../../core/registry';
import { isButShowRed } from '../../ui/common/redPoints';
import {
  createActivityRechargeRewardLay,
  createActivitySmallGiftLay,
  createActivityWelfareLay,
} from '../../ui/openers/offers';
import { appear, closeScreen, openScreen, read, see, soon, tap } from '../../ui/testing';

afterEach(closeScreen);

/** New ones introduce themselves over the screen. */
const meetTalents = () =>
  soon(() => {
    // A further popup may come after these taps, so the round only counts once the claim button is
    // there and no confirm button is left.
    for (const button of findAll('确 定')) tap(button);
    see('lingquBut');
    expect(findAll('确 定')).toEqual([]);
  }, 0.5);

test('the identity fund pays what has been reached, and something every day, only to whoever has bought it', async () => {
  const { game, player } = await openScreen(createActivitySmallGiftLay, {
    player: { identityId: 6, hasFirstGift: true },
  });
  const { diamond } = player;
  // Measured from the sum at the start, not from the last claim, so the expected gains add up: 80,
  // then 380, then 460.
  const gained = (diamonds: number) => soon(() => expect(player.diamond).toBe(diamond + diamonds));
  const claimDay = () => ask(reg.pb.M_ID_IDENTITY_DAILY_REWARD, {});
  const calls = () => isButShowRed(see('payments > modelNode1 > lingquBut'));
  tap('身份基金');
  expect(calls()).toBe(false);
  tap('payments > modelNode1 > lingquBut');
  await read('购买身份基金即可领取700钻石');
  tap('closeBut');
  // Without the fund the server gives the same refusal as for a day already claimed.
  expect(await claimDay()).toMatchObject({ ret: refusals.alreadyTaken });

  // Pays by a chat line, which spares this test the payment dialog.
  await ask(reg.pb.M_ID_SEND_WORLD_TALK, { content: '@pay 1510', type: 0 });
  await read('已购买');
  tap('dailyLay > lingquBut');
  await gained(80);
  await read('已领取');
  expect(await claimDay()).toMatchObject({ ret: refusals.alreadyTaken });
  expect(calls()).toBe(true);
  tap('payments > modelNode1 > lingquBut');
  await gained(80 + 300);
  // One day further the daily 80 can be had again, while the fund stays bought.
  game.advance(DAY);
  expect(await claimDay()).toMatchObject({ ret: 0 });
  await gained(80 + 300 + 80);
});

test('each VIP level that was paid for brings its prizes once, and the next one says what is missing', async () => {
  const open = () => createActivityRechargeRewardLay();
  const { player } = await openScreen(open, { player: { rechargeValue: 6, hasFirstGift: true, vehicles: [] } });
  const { diamond } = player;
  // The first prize is 50 and the second 150, so the second round expects 200 above the start.
  for (const diamonds of [50, 50 + 150]) {
    await read('领　取');
    tap('lingquBut');
    await eventually(() => expect(player.diamond).toBe(diamond + diamonds));
    await meetTalents();
  }
  expect(player.vehicles).toHaveLength(2);
  // What the client has been told must match what the server holds, without logging in again.
  const { talentList, vehicleList } = reg.userMgr;
  expect([Object.keys(talentList).length, Object.keys(vehicleList).length]).toEqual([player.talents.length, 2]);
  // With 6 paid, 24 are still missing for the next level.
  await read('去充值', /VIP2.*24元/);
  tap('tier1');
  await read('已领取');
});

test('a pack at a better price costs what it shows, and is sold once', async () => {
  const { player } = await openScreen(createActivityWelfareLay, { player: { diamond: 1000, vipLevel: 0 } });
  const { price, Originalprice } = reg.db.MallDB[15001]!;
  tap('but2');
  // The price is a text of the form item=amount, and only the amount counts here.
  const cost = Number(price.split('=')[1]);
  await read('1000', `${cost}`, `${Originalprice}`, '7折');
  tap('modelNode1 > buyBut');
  await appear('道具购买');
  tap('anniuBut');
  await eventually(() => expect(player.diamond).toBe(1000 - cost));
  // Sent past the screen, because the limit must hold on the server as well.
  expect(await ask(reg.pb.M_ID_BUY_GOODS, { goodId: 15001, num: 1 })).toMatchObject({ ret: refusals.boughtUp });
  expect(await ask(reg.pb.M_ID_BUY_GOODS, { goodId: 14001, num: 1 })).toMatchObject({ ret: refusals.notOnSale });
});

test('the first payment for a heap of diamonds brings it twice, and the mall promises it no longer', async () => {
  const { player } = await openScreen(() => reg.commonUi.createShopLay(shopType.ZS), {
    player: { diamond: 0, hasFirstGift: true },
  });
  const pay = () => ask(reg.pb.M_ID_SEND_WORLD_TALK, { content: '@pay 1001', type: 0 });
  const doubled = () => findAll('shouchongSpr').length;
  const before = doubled();
  // The first payment brings 120 and the second only 60, which makes 180. The mark goes with the
  // first, and the second takes away no other.
  for (const diamonds of [120, 180]) {
    await pay();
    expect(player.diamond).toBe(diamonds);
    await soon(() => expect(doubled()).toBe(before - 1));
  }
});
