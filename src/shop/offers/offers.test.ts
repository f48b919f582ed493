/*
 * Buys offers as a player does, from the tap through the payment dialog to the delivery, and
 * checks both the server's player and the client's copy of him. openShop puts a plain payment
 * channel behind the screens, pay confirms its dialog, sleep moves the server's clock to a later
 * morning, and comeBack logs in again after a broken line. Requests sent with ask go past the
 * buttons and show what the server itself refuses.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { ids, prize } from '../../../assets/tables/ids';
import type { GameServer } from '../../../server/GameServer';
import type { Player } from '../../../server/player';
import { logIn, logOut } from '../../../tests/client';
import { eventually } from '../../../tests/eventually';
import { find, textOf } from '../../../tests/sight';
import { DAY, HOUR } from '../../core/CommonTime';
import { cardStateType, cardType, offerStateType } from '../../core/enums/goods';
import { reg } from '../../core/registry';
import type { Mall } from '../../data/rows';
import { QVPlatform } from '../../platform/QVPlatform';
import { DISCOUNT_PACKS } from '../../player/activities';
import { askForOffer } from '../../ui/openers/business';
import {
  createActivityFreeGiftLay,
  createActivitySmallGiftLay,
  createActivityThreeRechargeLay,
  createActivityWelfareLay,
  createWeekCardLay,
} from '../../ui/openers/offers';
import {
  appear,
  closeScreen,
  loaded,
  openScreen,
  type Played,
  pass,
  see,
  soon,
  stands,
  tap,
  texts,
} from '../../ui/testing';

afterEach(async () => {
  // openShop replaces the global sdk, which must not reach the next test.
  vi.unstubAllGlobals();
  await closeScreen();
});

/** A screen where money is taken, as the plain page takes it, for somebody who has paid before. */
function openShop(open: () => void, own: Partial<Player> = {}) {
  const channel = new QVPlatform();
  const payStart = (goods: Mall) => channel.payStart(goods);
  const sell = () => {
    // Set inside sell, together with the stub below, so that both are in place before the screen
    // is created.
    reg.config.isGmRecharge = false;
    // Answers payStart with the real channel and any other name with a function that does nothing,
    // so the screens may call the rest of the sdk freely.
    const quiet = { get: (_: object, name: string) => (name === 'payStart' ? payStart : () => {}) };
    vi.stubGlobal('sdk', new Proxy({}, quiet));
    open();
  };
  // The test's own values come last and win over these defaults.
  return openScreen(sell, { player: { items: [], vipLevel: 0, hasFirstGift: true, ...own } });
}

function openDiscounts(): void {
  createActivityWelfareLay();
  // The screen may not be there yet; the attempt then throws and is made again.
  void soon(() => reg.ui.ActivityWelfareLay!.setType(DISCOUNT_PACKS));
}

const pay = async () => {
  await appear('支付');
  tap('rightBut');
};

async function comeBack({ player, port }: Played): Promise<void> {
  // Emptied before the login, so that whatever is seen afterwards has come from the server.
  reg.userMgr.setDataNull();
  // The loading scene stands in its place until the state is in.
  reg.commonUi.nodeOf('main')?.destroy();
  pass(0.1);
  const { runNewScene } = reg.commonUi;
  // Held back while the login runs and called by hand after it, so that the main scene is built
  // from the state that has arrived.
  reg.commonUi.runNewScene = () => {};
  await logIn(port, player.playerId);
  runNewScene('MainScene', true);
  await stands('main');
}

/** To the next morning, so that no midnight comes in between. */
function sleep(game: GameServer, days = 1): void {
  // Counts from the start of the current day. At 20:00 with one day, 24 + 9 - 20 hours pass, which
  // leads to 9:00 on the next day.
  const now = game.now();
  game.advance(reg.time.getCurZeroTime(now) + days * DAY + 9 * HOUR - now);
}

/**
 * Resolves with the reply even when ret is not 0, so a refusal is compared as a value and not
 * caught as an error.
 */
const ask = (id: number, body: object = {}) =>
  new Promise<{ ret: number }>(done => reg.net.sendPbMsg(id as 20309, body as never, reply => done(reply)));

test('a fund is offered once, however often one taps on its prizes', async () => {
  const fund = reg.db.MallDB[1510]!;
  await openScreen(() => {
    // Two different prizes of the same fund ask for the same offer, one right after the other.
    for (const content of ['一', '二']) reg.commonUi.createFundTipsLay(content, fund);
  });
  pass(1);
  tap('closeBut');
  pass(1);
  // Closing one popup must be enough; a second one beneath it would still show this title.
  expect(texts()).not.toContain('购买基金');
});

test('a fund is bought where its prizes are told', async () => {
  const fund = reg.db.MallDB[1510]!;
  const { player } = await openShop(() => reg.commonUi.createFundTipsLay('一', fund));
  // Taken before the purchase, since only the growth by the fund's price matters.
  const { rechargeValue } = player;
  tap('goumaiBut');
  await pay();
  await eventually(() => expect(player.rechargeValue).toBe(rechargeValue + fund.priceRMB));
});

test('a small pack is sold once a day, however often one taps or asks', async () => {
  const { game, player } = await openShop(createActivitySmallGiftLay);
  // A player without such an item has no entry at all, which counts as 0.
  const packs = () => player.items.find(({ itemType }) => itemType === reg.db.MallDB[16001]!.goodsId)?.num ?? 0;
  tap('1元抢购');
  // The second tap comes before the dialog is answered and must not lead to a second payment.
  tap('1元抢购');
  await pay();
  await soon(() => see('已购买'));
  expect(packs()).toBe(1);
  const line = { content: '@pay 16001', type: 0 };
  // The screen no longer offers the pack, so the server is asked directly and has to refuse by
  // itself.
  expect((await ask(reg.pb.M_ID_SEND_WORLD_TALK, line)).ret).not.toBe(0);
  sleep(game);
  // The limit belongs to the day: on the next morning the same line succeeds, and the count goes
  // from 1 to 2.
  expect((await ask(reg.pb.M_ID_SEND_WORLD_TALK, line)).ret).toBe(0);
  expect(packs()).toBe(2);
});

test.each([
  ['the small packs', createActivitySmallGiftLay, 1, '1元抢购'],
  ['the discounts', openDiscounts, 5, '今日剩余:1次'],
])('%s are sold on past midnight, which comes to the server first', async (_, open, days, button) => {
  const { game } = await openShop(open);
  await soon(() => see(button));
  const { resvMsg } = reg.net;
  // Keeps the client's clock a little behind on each ping, so that the server crosses midnight
  // first.
  reg.net.resvMsg = { ...resvMsg, smPing: ({ time }) => reg.time.setServerTime(time - 1) };
  // For one day this is the coming midnight, for five days the fifth one from now.
  const midnight = reg.time.getCurZeroTime(game.now()) + days * DAY;
  game.advance(midnight - game.now());
  // Only once the client has passed midnight too does the button prove that both sides have
  // started afresh.
  await soon(() => expect(reg.time.getServerTime()).toBeGreaterThan(midnight));
  await soon(() => see(button));
});

test('a question that is swept away leaves the player free to buy', async () => {
  const { player } = await openShop(createActivitySmallGiftLay);
  tap('1元抢购');
  await appear('支付');
  // The dialog goes without either of its buttons being tapped, so no answer ever reaches the
  // purchase.
  reg.ui.dialog?.node.destroy();
  // For a moment a tap there is the second half of a double tap.
  pass(0.5);
  tap('1元抢购');
  await pay();
  // Exactly 1 shows that the second question was paid and the first one left nothing behind.
  await eventually(() => expect(player.rechargeValue).toBe(1));
});

test('what was bought as the line broke has come once, which the player reads, and he can go on buying', async () => {
  const played = await openShop(createActivitySmallGiftLay, { hasFirstGift: false });
  const { player } = played;
  const packs = () => player.items.find(({ itemType }) => itemType === reg.db.MallDB[16001]!.goodsId)?.num ?? 0;
  tap('1元抢购');
  await pay();
  // The line breaks before the client can hear of the delivery, which the server completes
  // nevertheless.
  logOut();
  await eventually(() => expect(packs()).toBe(1));
  await comeBack(played);
  await soon(() => expect(reg.commonUi.getLastLayer()?.name).toBe('commonRewardLay'), 0.3);
  // One pack and one yuan: the login shows the delivery again without making it again.
  expect([packs(), player.rechargeValue]).toEqual([1, 1]);
  // The server keeps a receipt until the client has shown what was bought. An empty list means it
  // won't be told once more.
  await eventually(() => expect(player.receipts).toEqual([]));
  reg.commonUi.getLastLayer()?.destroy();
  createActivitySmallGiftLay();
  await appear('6元抢购');
  tap('6元抢购');
  await pay();
  // The 1 from before and the 6 just paid, so the lost answer has not blocked later purchases.
  await eventually(() => expect(player.rechargeValue).toBe(7));
});

test('whoever paid for a fund as the line broke hears that he has it', async () => {
  const played = await openShop(createActivitySmallGiftLay);
  tap('登录基金');
  tap('goumaiBut');
  await pay();
  logOut();
  // The fund must be there on the server before the player returns, otherwise the login would have
  // nothing to report.
  await eventually(() => expect(played.player.loginFundEndTime).toBeGreaterThan(0));
  await comeBack(played);
  await soon(() => expect(played.tips).toContain('购买成功'), 0.3);
});

test('a week card pays on seven days, and a tap that comes too late buys none', async () => {
  const { game, player } = await openShop(createWeekCardLay);
  const before = player.diamond;
  // Read before the purchase, because the card also raises the speed at which gold comes in.
  const speed = Number(reg.userMgr.goldSpeed);
  tap('12元购买');
  await pay();
  await appear('领　取');
  expect(player.diamond).toBe(before + 100);
  expect(Number(reg.userMgr.goldSpeed)).toBeGreaterThan(1.04 * speed);
  // The purchase brings 100 at once and each day 30 more, so the seventh claim ends at 310 above
  // the start.
  for (let day = 0; day < 7; day++) {
    await appear('领　取');
    tap('领　取');
    await eventually(() => expect(player.diamond).toBe(before + 100 + 30 * (day + 1)));
    // A second claim on the same day is refused by the server, whatever the button shows.
    expect((await ask(reg.pb.M_ID_GET_MONTHCARD_REWARD, { cardType: cardType.WEEK_CARD })).ret).not.toBe(0);
    sleep(game);
    // The client learns the new time only with a later message; redrawing earlier would still show
    // yesterday's claim.
    await eventually(() => expect(reg.time.isToday(game.now())).toBe(true));
    reg.ui.WeekCardLay?.loopUpdate();
    pass(0.2);
  }
  // After seven claims and seven nights the card has run out, and the button sells again.
  expect(reg.userMgr.getCardStateType(cardType.WEEK_CARD)).toBe(cardStateType.NOBUY);
  expect(texts()).toContain('12元购买');
});

test('whoever taps twice for the reward of his week card buys no other one', async () => {
  // The largest signed 32-bit number puts the end far ahead, so that the card can't run out during
  // the test.
  await openShop(createWeekCardLay, { weekCardEndTime: 2 ** 31 - 1 });
  const button = see('领　取');
  tap(button);
  await soon(() => expect(texts()).not.toContain('领　取'));
  // Taps the button kept from before, although its text has changed since.
  tap(button);
  // Waits until the dialog could be shown at all; without this its absence would prove nothing.
  await loaded('Dialog');
  pass(0.5);
  expect(() => see('支付')).toThrow();
});

test('a card pays once for a day, also at the stroke of midnight', async () => {
  const { game } = await openShop(createWeekCardLay, {
    lifelongCardEndTime: 2 ** 31 - 1,
  });
  // Stops the server's clock at the very first moment of the next day, where an inexact comparison
  // of days would let both claims through.
  vi.spyOn(game, 'now').mockReturnValue(reg.time.getCurZeroTime() + DAY);
  const claim = () => ask(reg.pb.M_ID_GET_MONTHCARD_REWARD, { cardType: cardType.LIFELONG_CARD });
  expect((await claim()).ret).toBe(0);
  expect((await claim()).ret).not.toBe(0);
});

test('the first payment brings three times as much, and the prize on top once', async () => {
  const { player } = await openShop(createActivityThreeRechargeLay);
  const before = player.diamond;
  expect(texts()).toEqual(expect.arrayContaining(['180', '¥ 6']));
  tap('¥ 6');
  await pay();
  await appear('claimBut');
  // The 6 yuan pay for 180 diamonds, and the same payment raises the VIP level from 0 to 1.
  expect(player.diamond).toBe(before + 180);
  expect(player.vipLevel).toBe(1);
  tap('claimBut');
  await appear('rewardFlag');
  // The screen has already claimed the prize, so the server must turn this request down.
  expect((await ask(reg.pb.M_ID_RECHARGE_THREE_REWARD)).ret).not.toBe(0);
  const tickets = player.items.find(({ itemType }) => itemType === 370037)!.num;
  // Both sides have to agree on the count, or the client would show tickets that can't be spent.
  expect(tickets).toBe(reg.userMgr.getItemNumByType(370037));
});

test('money for what can be had only once and is there already comes back as diamonds', async () => {
  const { player } = await openShop(createActivityThreeRechargeLay, {
    isBuyedThreeGif: true,
    lifelongCardEndTime: 2 ** 31 - 1,
  });
  // Both are already owned, so each payment is answered with a refusal, yet the money has been
  // taken and needs a return.
  for (const id of [1601, 1010]) {
    expect((await ask(reg.pb.M_ID_SEND_WORLD_TALK, { content: `@pay ${id}`, type: 0 })).ret).not.toBe(0);
  }
  const letters = player.letters.filter(({ title }) => title === '支付补偿');
  expect(letters.map(({ prizeStr }) => prizeStr)).toEqual([prize({ diamonds: 60 }), prize({ diamonds: 980 })]);
  // The 6 and the 98 yuan still count as paid, at ten diamonds for each yuan given back: 60 and
  // 980.
  expect(player.rechargeValue).toBe(104);
});

test("whoever has paid gets the first payment's gift once, also if that was before there was one", async () => {
  const { player } = await openShop(createWeekCardLay, {
    rechargeValue: 6,
    hasFirstGift: false,
  });
  // The reward is a longer text; parseInt reads the number at its start and stops at the first
  // other character.
  const hero = Number.parseInt(reg.db.FIRST_CHARGE_REWARD, 10);
  const heroes = () => player.talents.filter(({ talentId }) => talentId === hero);
  // Already there when the screen opens, because the 6 yuan paid earlier entitle the player to it.
  expect(heroes()).toHaveLength(1);
  expect(reg.userMgr.talentList[hero]).toBeDefined();
  const cards = player.items.find(({ itemType }) => itemType === ids.buildingCard)!.num;
  tap('12元购买');
  await pay();
  await appear('领　取');
  // The gift also holds building cards, so an unchanged count shows that the new payment did not
  // bring it again.
  expect(player.items.find(({ itemType }) => itemType === ids.buildingCard)!.num).toBe(cards);
});

test('who has paid enough for the VIP service hears from it at once, and every month', async () => {
  // The 12 yuan paid below make 1002, which is enough for the service.
  const { game, player } = await openShop(createWeekCardLay, { rechargeValue: 990 });
  const letters = () => player.letters.map(({ title }) => title).filter(title => title.startsWith('VIP'));
  tap('12元购买');
  await pay();
  await eventually(() => expect(letters()).toEqual(['VIP认证礼包']));
  // No month is longer than 31 days, so this reaches the next month from any date.
  sleep(game, 31);
  await eventually(() => expect(letters()).toEqual(['VIP认证礼包', 'VIP每月福利']));
});

test('the diamonds of a zero-price gift come back by letter, once', async () => {
  const { game, player } = await openShop(createActivityFreeGiftLay, {
    diamond: 300,
  });
  tap('购 买');
  await appear('道具购买');
  tap('兑换并使用');
  await eventually(() => expect(player.diamond).toBe(0));
  // Filled up again, so that the refusal below can't come from a lack of diamonds.
  player.diamond = 300;
  expect((await ask(reg.pb.M_ID_BUY_GOODS, { goodId: 17001, num: 1 })).ret).not.toBe(0);
  const refunds = () => player.letters.filter(({ title }) => title === '零元礼包返还');
  sleep(game, 2);
  // Two days later it is still too early, and the note has to promise the letter and not report
  // it.
  expect(refunds()).toEqual([]);
  const note = () => textOf(find('noteLab')!);
  expect(note()).toBe('*届时钻石将会通过邮件返还，请注意查收~');
  sleep(game, 2);
  // Another two days show that the refund, once sent, does not come a second time.
  sleep(game, 2);
  expect(refunds()).toEqual([expect.objectContaining({ prizeStr: prize({ diamonds: 300 }) })]);
  await eventually(() => {
    // Redrawn on each attempt, since the note changes only after the client has heard of the
    // letter.
    reg.ui.activityFreeGiftLay?.updateUiInfo();
    expect(note()).toBe('*钻石已通过邮件返还，请注意查收~');
  });
});

test("the butler's offer ends before the player's eyes, and says so", async () => {
  const { game, tips } = await openShop(askForOffer);
  await stands('haitaoLay');
  // The offer lasts two hours, and this goes just beyond them.
  game.advance(2 * HOUR + 1);
  await soon(() => expect(tips).toEqual(['活动已结束']), 1);
  expect(reg.ui.haitaoLay).toBeUndefined();
});

test("the butler's offer isn't worth any diamonds once it is over", async () => {
  // Without diamonds an open offer would lead to the popup about missing ones, so this tells the
  // two refusals apart.
  const { game, tips } = await openShop(askForOffer, { diamond: 0 });
  await stands('haitaoLay');
  tap('buyBut');
  await stands('itemUseBuy');
  game.advance(2 * HOUR + 1);
  // The purchase popup stays open while the offer ends beneath it; the tap must come only after
  // the client knows.
  await soon(() => expect(reg.userMgr.haitaoModel.status).toBe(offerStateType.OVER), 1);
  tap('anniuBut');
  await eventually(() => expect(tips.at(-1)).toBe('这件商品已经下架'));
  expect(reg.ui.itemNotEnoughPropLay).toBeUndefined();
});

test("the butler's offer is bought once", async () => {
  const { player } = await openShop(askForOffer, { diamond: 10_000 });
  await stands('haitaoLay');
  // The offer differs from player to player, so its price is looked up, as the amount after the
  // equals sign.
  const price = Number(reg.db.MallDB[player.offer.shopId]!.price.split('=')[1]);
  tap('buyBut');
  await stands('itemUseBuy');
  tap('anniuBut');
  await eventually(() => expect(player.diamond).toBe(10_000 - price));
  await eventually(() => expect(reg.userMgr.haitaoModel.status).toBe(offerStateType.OVER));
});

test('payments off: cards and packs say so, and nothing is bought', async () => {
  const { player, tips } = await openShop(() => {
    // Switched off before the screen is created, so that it never stands there with payments on.
    reg.config.canPay = false;
    createWeekCardLay();
  });
  // This kind of tip is collected along with the others, so the check below finds it.
  vi.spyOn(reg.commonUi, 'createShowTipInfoLoading').mockImplementation(text => void tips.push(`${text}`));
  tap('98元购买');
  expect(tips).toContain('暂不支持支付');
  expect(player.lifelongCardEndTime).toBe(0);
});
