/*
 * Each habit here goes to one offer, claims, buys or draws what it finds there, and leaves the
 * rest to the next run. Where diamonds or goods are needed, the amount is checked before the
 * screen is opened, so that a poor player skips the habit instead of being refused. Presses that
 * depend on an earlier one are tied to its result. Where one habit needs several screens, it goes
 * home and opens the next from there.
 */
import { ids } from '../../../assets/tables/ids';
import { activityType, systemGoToId as GO } from '../../../src/core/enums/home';
import { reg } from '../../../src/core/registry';
import {
  createActivityAbroadLay,
  createActivityBoxLay,
  createActivityCommonLay,
  createActivityTimeLimitRank,
} from '../../../src/ui/openers/activities';
import { createSecretBooksLay } from '../../../src/ui/openers/career';
import { createActivityWelfareLay, createLuckPoolLay, createWeekCardLay } from '../../../src/ui/openers/offers';
import { goTo, type Habit, repeat } from './habit';

const USED = [ids.leaflets, ids.purse, ids.moneyBag, ids.builderPack, ids.breakfastPack];

/** What is given away, sold and drawn. */
export const offers: Habit[] = [
  {
    name: 'calendar',
    async play(game) {
      await game.open(goTo(GO.SIGNIN));
      await game.press('领取');
    },
  },
  {
    name: 'bag',
    async play(game) {
      // The choice is made once, before anything is used: a kind he first gains by opening another
      // pack waits until the next run.
      for (const goodId of USED.filter(id => Number(reg.userMgr.getItemNumByType(id)) > 0)) {
        await game.open(() => reg.commonUi.createItemUseLay({ goodId }));
        // The label has two spaces inside, unlike the one with a single space on the screen for
        // investment cards.
        await game.pressAll('使  用', 5);
        await game.home();
      }
    },
  },
  {
    name: 'composing',
    async play(game) {
      // With 19 certificates he leaves it; from 20 on he composes. The diploma passed on below is
      // what the screen is opened for.
      if (Number(reg.userMgr.getItemNumByType(ids.certificate)) < 20) return;
      await game.open(goTo(GO.COMPOSE, ids.diploma));
      await game.press('hechengBut');
      await game.press('hechengallBut');
    },
  },
  {
    name: 'zero-price gift',
    async play(game) {
      // Exactly 300 diamonds are enough to go on; 299 are not.
      if (Number(reg.userMgr.diamond) < 300) return;
      await game.open(goTo(GO.ZEROGIFT));
      await game.press('购 买');
      await game.press('兑换并使用');
    },
  },
  {
    name: 'first payment',
    async play(game) {
      await game.open(goTo(GO.ACTIVITY_THREE));
      await game.press('¥ 6');
      await game.press('claimBut');
    },
  },
  {
    name: 'welfare',
    async play(game) {
      await game.open(createActivityWelfareLay);
      await game.pressAll('领取', 3);
    },
  },
  {
    name: 'recharge prizes',
    async play(game) {
      await game.open(goTo(GO.RECHARGE_REWARD));
      await game.press('lingquBut');
    },
  },
  {
    name: 'mall',
    async play(game) {
      if (Number(reg.userMgr.diamond) < 400) return;
      // Comes to the purchase by way of the screen for a missing item, here the building card, so
      // no shop has to be searched for it.
      await game.open(() => reg.commonUi.createNotEnoughItem(ids.buildingCard));
      await game.press('购 买');
    },
  },
  {
    name: 'cards',
    async play(game) {
      await game.open(createWeekCardLay);
      await game.press('12元购买');
      // A wide space parts the two characters of this label, so it is not the same string as the
      // '领取' pressed elsewhere.
      await game.pressAll('领　取', 3);
    },
  },
  {
    name: 'small packs',
    async play(game) {
      await game.open(goTo(GO.SMALL_GIFT));
      await game.press('1元抢购');
      await game.pressAll('领取', 3);
    },
  },
  {
    name: 'luck pool',
    async play(game) {
      if (Number(reg.userMgr.diamond) < 500) return;
      await game.open(createLuckPoolLay);
      await game.press('chouBut1');
      // The draw gets a second to start before it is skipped.
      await game.pass(1);
      await game.press('skipBut');
      await game.press('quedingBut');
    },
  },
  {
    name: 'lucky wheel',
    async play(game) {
      if (Number(reg.userMgr.diamond) < 2000) return;
      // The wheel is reached through a button on the luck pool's screen, hence the same opener as
      // in the habit above.
      await game.open(createLuckPoolLay);
      if (!(await game.press('luckyWheelBut'))) return;
      // It rolls in.
      await game.pass(2);
      // Without a roll there would be no reward to wait for, so he leaves before the until below.
      if (!(await game.press('rollStartBut'))) return;
      await game.until('getRewardBut');
      await game.press('getRewardBut');
    },
  },
  {
    name: 'opening event',
    async play(game) {
      await game.open(goTo(GO.ACTIVITY_OPEN_SERVER));
      // The claims of a day are pressed after its own tab, so the tab has to come first in each
      // round. The four boxes follow when all seven days are through.
      for (let day = 1; day <= 7; day++) {
        await game.press(`第${day}天`);
        await game.pressAll('claimBut', 5);
      }
      for (const box of [1, 2, 3, 4]) await game.press(`daojuSpr${box} > spr`);
    },
  },
  {
    name: 'study abroad',
    async play(game) {
      await game.open(createActivityAbroadLay);
      await game.pressAll('rewardBtn', 3);
    },
  },
  {
    name: 'treasure box',
    async play(game) {
      await game.open(createActivityBoxLay);
      await game.pressAll('claimBut', 5);
      await game.press('openBtn');
    },
  },
  {
    name: 'activities',
    async play(game) {
      // Runs over the values of activityType, so a kind added there is visited without a change
      // here.
      for (const kind of Object.values(activityType)) {
        await game.open(() => reg.commonUi.createLimitTimeActivityLay(kind));
        await game.pressAll('领取', 5);
        await game.home();
      }
      // This one is only opened; nothing on it is pressed.
      await game.open(createActivityTimeLimitRank);
    },
  },
  {
    name: 'festival',
    async play(game) {
      // No festival, no visit: a missing or zero type ends the habit here.
      if (!reg.userMgr.festivalTypeId) return;
      await game.open(createActivityCommonLay);
      await game.press('进入活动');
      // Uses up to five, looking before each press whether the button is still there.
      await repeat(
        5,
        () => game.sees('useBtn'),
        () => game.press('useBtn'),
      );
      // The festival has three parts, each reached from the same entry screen: using goods, giving
      // a party, and sitting down at one. Going home and opening it again puts him back at that
      // entry.
      await game.home();
      await game.open(createActivityCommonLay);
      await game.press('partyBtn');
      // Making it public comes only after a party has really been opened.
      if (await game.press('openBtn')) await game.press('publicBtn');
      await game.home();
      await game.open(createActivityCommonLay);
      await game.press('partyBtn');
      // The second press is tried only if the first succeeded, and without a seat no one is chosen
      // or sent.
      if (!(await game.press('modelNode2 > enterBtn')) || !(await game.press('sitBtn'))) return;
      await game.press('modelNode1');
      await game.press('chuzhanBut');
    },
  },
  {
    name: 'growth guide',
    // Opening the screen is the whole habit; the promise of game.open is handed straight back.
    play: game => game.open(createSecretBooksLay),
  },
];
