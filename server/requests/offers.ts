import { prize } from '../../assets/tables/ids';
import { FROM_TIERS, talentId } from '../../assets/tables/joining';
import { reg } from '../../src/core/registry';
import {
  activityKind,
  DAILY_PACKS,
  DISCOUNT_PACKS,
  IDENTITY_FUND,
  LOGIN_FUND,
  WEEKLY_PACKS,
} from '../../src/player/activities';
import { MONDAY, PAID, type TimedActivity } from '../calendar';
import type { Answers, Feature } from '../feature';
import { isFundDue, tellFundDay } from '../funds';
import { giveFirstGift, VIP_TARGETS } from '../payments';
import { earn } from '../purse';
import { repeatReceipts } from '../receipts';
import { payBack } from '../refunds';
import { demand, refusals } from '../refusals';
import { sendOtherData } from '../state';
import { writeToVip } from '../vipService';

/** What is sold for a time, and what paying brings. */

const answers: Answers = {
  /** On top of the triple first payment. */
  M_ID_RECHARGE_THREE_REWARD(session) {
    const { player } = session;
    demand(player.isBuyedThreeGif, refusals.notDone);
    demand(!player.isRewardThreeGif, refusals.alreadyTaken);
    player.isRewardThreeGif = true;
    earn(session, reg.db.THREE_GIFT_EXTRA_REWARD);
    sendOtherData(session);
    return {};
  },

  M_ID_IDENTITY_DAILY_REWARD(session) {
    const { player, game } = session;
    demand(isFundDue(player, game.now()), refusals.alreadyTaken);
    player.fundDay = player.day;
    earn(session, reg.db.STATUS_FUND_REWARD);
    return {};
  },
};

const { FREE_GIFT, PACKS, VIP_TIERS, WELFARE } = activityKind;

/** From a small car to the one that nobody else has. */
const CARS = [400006, 400011, 400013, 400044, 400018, 400048, 400022, 400053, 400028, 400058, 400033];

const vipTiers: TimedActivity = {
  id: 102,
  activityType: VIP_TIERS,
  childType: 1,
  activityName: '充值好礼',
  description: '累计充值，一路升级',
  icon: VIP_TARGETS.map(() => 'chargeRewardBut').join(';'),
  unit: '元',
  counts: player => player.rechargeValue,
  tiers: VIP_TARGETS.map((target, tier) => ({
    titie: `VIP${tier}`,
    type: PAID,
    param3: String(target),
    reward: [
      prize({ [talentId(FROM_TIERS[tier]!)]: 1 }),
      prize({ [CARS[tier]!]: 1 }),
      prize({
        diamonds: 50 + 100 * tier,
        buildingCard: 20 + 20 * tier,
        ...(tier > 2 ? { moneyBag: tier, doctorate: tier } : { purse: 2 + tier, skillBook: 10 + 10 * tier }),
      }),
    ].join(';'),
  })),
};

const sells = (first: number, count: number, type = PAID) =>
  Array.from({ length: count }, (_, index) => ({ type, param1: String(first + index) }));

const dailyPacks: TimedActivity = {
  id: 103,
  activityType: PACKS,
  childType: DAILY_PACKS,
  activityName: '每日礼包',
  when: { every: 1, day: MONDAY, days: 1 },
  tiers: sells(16001, 4),
};

const weeklyPacks: TimedActivity = {
  id: 104,
  activityType: PACKS,
  childType: WEEKLY_PACKS,
  activityName: '每周礼包',
  when: { day: MONDAY, days: 7 },
  tiers: sells(16011, 4),
};

/** Which identity is reached, and the diamonds for it. */
const IDENTITIES = [3, 6, 9, 12, 15, 18, 21, 24];

const identityFund: TimedActivity = {
  id: 105,
  activityType: PACKS,
  childType: IDENTITY_FUND,
  activityName: '身份基金',
  counts: player => player.identityId,
  pays: (player, now) => player.identityFundEndTime >= now,
  tiers: IDENTITIES.map((identity, index) => ({
    type: PAID,
    titie: `身份${identity}`,
    param3: String(identity),
    reward: prize({ diamonds: 300 + 100 * index, buildingCard: 20 + 10 * index, exchangeCard: 2 + index }),
  })),
};

const LOGINS = [1, 2, 3, 5, 7, 10, 14, 21, 30];

const loginFund: TimedActivity = {
  id: 106,
  activityType: PACKS,
  childType: LOGIN_FUND,
  activityName: '登录基金',
  counts: player => player.deeds.logins ?? 0,
  pays: (player, now) => player.loginFundEndTime >= now,
  tiers: LOGINS.map((days, index) => ({
    type: PAID,
    titie: `累计登录${days}天`,
    param3: String(days),
    reward: prize({ diamonds: 100 + 40 * index, luckTicket: 1, purse: 1 + index }),
  })),
};

/** The diamonds come back after so many days. */
const DAYS_AWAY = [3, 7, 15];

const freeGifts: TimedActivity = {
  id: 107,
  activityType: FREE_GIFT,
  childType: 1,
  activityName: '零元礼包',
  when: { every: 28, day: MONDAY, days: 28 },
  tiers: DAYS_AWAY.map((days, index) => ({
    param1: String(17001 + index),
    param2: String(days),
    param3: String(index + 1),
  })),
};

/** For everybody, and from one VIP level to the next. */
const discounts: TimedActivity = {
  id: 108,
  activityType: WELFARE,
  childType: DISCOUNT_PACKS,
  activityName: '超值特惠',
  when: { day: MONDAY, days: 7 },
  tiers: [...sells(15001, 5, 0), ...sells(14001, 5, 0).map((pack, index) => ({ ...pack, param3: String(index + 1) }))],
};

export const offers: Feature = {
  answers,
  timed: [vipTiers, dailyPacks, weeklyPacks, identityFund, loginFund, freeGifts, discounts],
  begin: () => ({ fundDay: '', refunds: [], receipts: [], hasFirstGift: false, vipMonth: '' }),
  greet(session) {
    payBack(session, true);
    repeatReceipts(session);
    giveFirstGift(session);
  },
  tellDay: tellFundDay,
  tick(session) {
    payBack(session);
    writeToVip(session);
  },
};
