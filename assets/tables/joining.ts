import { CAST } from './cast';
import { prize } from './ids';

/** How each talent comes to the company, by number in the cast. Missions, identities and shops read it too. */

/** Mission cleared: who joins. */
export const AFTER_MISSION: Record<number, number> = {
  1: 2,
  3: 3,
  5: 7,
  8: 10,
  11: 13,
  14: 16,
  17: 22,
  20: 25,
  24: 30,
  28: 33,
  33: 36,
  38: 39,
  45: 47,
  52: 53,
  60: 58,
};

/** Mission cleared: which vehicle it brings. The car show has them too. */
export const VEHICLE_AFTER_MISSION: Record<number, number> = {
  2: 400001,
  7: 400006,
  13: 400012,
  21: 400017,
  30: 400023,
  42: 400028,
  55: 400032,
};

/** For the twentieth and the twenty-fifth day on which somebody signs in. The car show has them too, now and then. */
export const VEHICLES_FROM_SIGN_IN = [400054, 400057];

/** Identity reached: who joins. */
export const WITH_IDENTITY: Record<number, number> = {
  1: 4,
  2: 5,
  3: 9,
  5: 11,
  6: 15,
  8: 18,
  10: 23,
  12: 28,
  14: 31,
  16: 34,
  18: 41,
  20: 49,
  22: 54,
  25: 60,
};

export const FROM_SIGN_IN = [20, 38];
export const FROM_OPENING_EVENT = [17, 45];
export const FROM_TREASURE_BOXES = 43;
export const FROM_LUCK_POOL = 52;
export const FROM_RECHARGE = 40;
/** One for each tier of what was paid so far. */
export const FROM_TIERS = [8, 14, 19, 24, 29, 37, 44, 48, 50, 55, 59];
export const FROM_GUIDE = 1;

const taken = new Set([
  ...Object.values(AFTER_MISSION),
  ...Object.values(WITH_IDENTITY),
  ...FROM_SIGN_IN,
  ...FROM_OPENING_EVENT,
  FROM_TREASURE_BOXES,
  FROM_LUCK_POOL,
  FROM_RECHARGE,
  ...FROM_TIERS,
  FROM_GUIDE,
]);

/** The rest wait on the talent market. */
export const ON_MARKET = CAST.map((_, index) => index + 1).filter(number => !taken.has(number));

export const talentId = (number: number) => 500000 + number;

/** As a prize. */
export const talent = (number: number) => prize({ [talentId(number)]: 1 });

/** In exchange cards, by the quality of the talent. */
export const INTRODUCTION_FEES = [10, 30, 160, 900];
