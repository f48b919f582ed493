/*
 * Spends a week, Monday to Sunday, on the offers of the shop and the calendar. The clock leaps
 * from day to day, the hand buys and claims in the page, and the diamonds on the server must
 * change by exact sums. Later days settle what earlier ones began: the diamonds spent on Monday
 * return on Friday, and the recharge total on Saturday still contains Monday's card.
 */
import { expect, test } from 'vitest';
import { FRIDAY, MONDAY, runsAt, SATURDAY, SUNDAY, THURSDAY, TUESDAY, WEDNESDAY } from '../../server/calendar';
import { CommonTime, DAY, HOUR } from '../../src/core/CommonTime';
import { withGame } from '../browser/game';
import { eventually } from '../eventually';

const game = withGame();

const WEEK = 7 * DAY;
const BREAKFAST = 16001;
const TURNS = 6;

test('a week of gifts: a day is missed, a card pays, a pack is sold once, diamonds come back, and luck is tried', async () => {
  const { server } = game;
  const hasWheel = (time: number) => runsAt(time).some(({ activity }) => activity.activityName === '钻石转盘');
  let monday = CommonTime.getCurWeekFirstDataZeroTime(server.now()) + WEEK;
  // Moves on by up to four weeks until the wheel is held on the Friday. If none is found, the last
  // week tried is taken.
  for (let week = 0; week < 4 && !hasWheel(monday + FRIDAY * DAY); week++) monday += WEEK;
  const goOnTo = (day: number) => server.advance(monday + day * DAY + HOUR - server.now());
  goOnTo(MONDAY);
  const player = game.settle('mayor');
  // An empty bag and no signed days make the later counts start from zero.
  Object.assign(player, { items: [], vipLevel: 0, signCompletedDay: 0 });
  /** The player does something, and has so many diamonds more. */
  const gains = async (diamonds: number, work: () => Promise<unknown>) => {
    // Taken before the work begins. The difference must be exact, so a gift arriving in between
    // would fail the check; a purchase is written as a negative gain.
    const before = player.diamond;
    await work();
    await eventually(() => expect(player.diamond - before).toBe(diamonds));
  };

  const hand = await game.enter('mayor');
  const { page } = hand;
  const sign = async (days: number) => {
    await hand.tap('领取');
    // Counts the days signed, not those gone by: after the missed Thursday, Friday is the fourth.
    await eventually(() => expect(player.signCompletedDay).toBe(days));
  };
  const claimCard = async () => {
    await hand.go('CARD_BUY');
    // The card pays 30 on each day it is claimed, apart from the 100 it brings when bought.
    await gains(30, () => hand.tap('领　取'));
    await hand.tap('guanbiBut');
  };

  // The calendar opens by itself.
  await sign(1);
  await hand.tap('guanbiBut');
  await hand.go('CARD_BUY');
  await gains(100, async () => {
    await hand.tap('12元购买');
    await hand.tap('rightBut');
  });
  // The first payment brings a talent.
  await hand.tap('shadeBut');
  await hand.tap('点击任意地方关闭');
  await hand.tap('guanbiBut');
  await claimCard();
  await hand.go('ZEROGIFT');
  await gains(-300, async () => {
    await hand.tap('购 买');
    await hand.tap('兑换并使用');
  });
  await hand.tap('shadeBut');
  await hand.tap('点击任意地方关闭');
  await hand.see('已购买');
  await hand.tap('guanbiBut');

  // Pairs the day of the week with the number of days signed by then.
  for (const [day, days] of [
    [TUESDAY, 2],
    [WEDNESDAY, 3],
  ] as const) {
    goOnTo(day);
    await hand.go('SIGNIN');
    await sign(days);
    await hand.tap('guanbiBut');
    await claimCard();
  }
  // Nothing is done on this day, which makes it the missed one.
  goOnTo(THURSDAY);

  goOnTo(FRIDAY);
  await hand.go('SIGNIN');
  await sign(4);
  await hand.tap('guanbiBut');
  await page.evaluate(() => reg!.commonUi.createMailLay());
  await hand.tap('零元礼包返还');
  // The letter returns the 300 that the pack cost on Monday.
  await gains(300, () => hand.tap('领取'));
  await hand.tap('guanbiBut');
  await hand.tap('guanbiBut');

  goOnTo(SATURDAY);
  await hand.go('SIGNIN');
  await sign(5);
  await gains(50, () => hand.tap('box1'));
  await hand.tap('guanbiBut');
  await hand.go('SMALL_GIFT');
  await hand.tap('1元抢购', 2);
  await hand.tap('rightBut', 2);
  await hand.see('已购买');
  await hand.tap('closeBut');
  // The shop's entry and the thing it delivers have different ids, so the page's table is asked
  // for the second.
  const pack = await page.evaluate(id => reg!.db.MallDB[id]!.goodsId, BREAKFAST);
  expect(player.items.find(({ itemType }) => itemType === pack)?.num).toBe(1);
  // Twelve for the card and one for the pack: the small purchase was booked once.
  expect(player.rechargeValue).toBe(12 + 1);

  goOnTo(SUNDAY);
  await hand.go('SIGNIN');
  await sign(6);
  await hand.tap('guanbiBut');
  await hand.go('LUCK_POOL');
  await hand.tap('抽1次');
  await hand.tap('quedingBut');
  expect(player.luckValue).toBe(1);
  await hand.tap('抽10次');
  await hand.tap('skipBut');
  await hand.tap('quedingBut');
  // Each draw adds one: 1 from the single draw and 10 from the row of ten.
  expect(player.luckValue).toBe(11);
  await hand.tap('luckyWheelBut');
  for (let turn = 0; turn < TURNS; turn++) {
    const before = player.diamond;
    await hand.tap('rollStartBut');
    await hand.tap('getRewardBut');
    // Measured anew in each turn, so every one of the six has to leave him with more than before
    // it.
    expect(player.diamond).toBeGreaterThan(before);
  }
  await hand.see('活动次数用尽');
  // After a week of gains and costs the page must have arrived at the server's sum.
  expect(await page.evaluate(() => Number(reg!.userMgr.diamond))).toBe(player.diamond);
  expect(hand.errors).toEqual([]);
}, 300_000);
