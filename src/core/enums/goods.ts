/** Items that screens know by id. */
export const itemIdType = {
  UNION_CONTRIBUTION: 100009,
  CONSORTIUM_CHALLENGE_CARD: 370036,
  BUILD_MANAGER_CARD: 300001,
  LUCK_CARD: 370037,
  COOPERATION_CARD: 330002,
  TALENT_EXCHANGE_CARD: 370038,
  INVEST_CARD: 310001,
  CHANGE_NAME_CARD: 370039,
  BUILDING_CARD: 310002,
  UNION_CHANGE_NAME_CARD: 370040,
  TALENT_APT: 370016,
  UNION_BOSS_TALENT_CARD: 370042,
  RUMOR_CARD: 340002,
  UNION_FIGHT_LURK_CARD: 370053,
  RANDOM_BOOL_CARD: 370027,
  UNION_FIGHT_TAUNT_CARD: 370054,
  INPUT_ASSET_CARD: 320001,
  UNION_FIGHT_RAGE_CARD: 370055,
  DOUBLE_CARD: 300003,
  UNION_FIGHT_WINNING_CARD: 370056,
  VEHICLE_UPDATE_CARD: 370032,
  VEHICLE_SKILL_EXTEND_CARD: 370062,
  VEHICLE_MODIFY_CARD: 370057,
};

/** What goods are for. Each industry has a category of strategy cards. */
export const goodsCategory = {
  BUSINESS_WAR: 4,
  FIRST_STRATEGY: 7,
  LAST_STRATEGY: 16,
  /** For the luck pool and the festival. */
  TICKET: 19,
  PACK: 20,
  TALENT: 23,
  INVEST: 26,
  UNION_WAR: 48,
};

/** The colour of a vehicle by its stars, from one on: the same in the garage and as a prize. */
export const vehicleQualities = [1, 1, 2, 2, 3, 4, 5] as const;

/** Modes of the item dialog. */
export const itemInputType = { ITEM_BUY: 1, ITEM_USE: 2, ITEM_INFO: 3 };

/** Whom an item is used on. */
export const itemSingleUseType = { TALENT: 1, INVEST: 2, CONSORTIUM: 3 };

/** Tabs of the bag. */
export const bagType = { ALL: 1, EXPAND: 2, COMPOSE: 3 };

/** Tabs of the shop: diamonds, packs, items. */
export const shopType = { ZS: 1, LB: 2, DJ: 3 };

/** Where an offer is sold: its `shoptype` in `MallDB`. Cards and funds have screens of their own. */
export const shelfType = {
  NONE: 0,
  MALL: 1,
  RICH: 2,
  CONSORTIUM: 3,
  TALENT_EXCHANGE: 4,
  UNION_ITEM: 6,
  UNION_TREASURE: 7,
  CONSORTIUM_BOSS: 9,
  FESTIVAL: 10,
  TRADE_WAR: 11,
  HAITAO: 12,
  FESTIVAL_PACKS: 13,
  VIP_PACKS: 14,
  DISCOUNTS: 15,
  SMALL_PACKS: 16,
  FREE_GIFTS: 17,
};

/** Shops with a currency of their own, as their screen is told which one it is. Not the numbers of `shelfType`. */
export const shopSingleType = {
  BASE: 1,
  RICH: 2,
  CONSORTIUM: 3,
  TALENT_EXCHANGE: 4,
  UNION_DONATE: 5,
  CONSORTIUM_BOSS: 6,
  FESTIVAL: 7,
  TRADE_WAR: 8,
  HAITAO: 12,
};

/** What the butler has brought: something new, something that is to be had for a while, or nothing. */
export const offerStateType = { NEW: 1, RUNS: 2, OVER: 3 };

export const luckGrawType = { SINGLE: 1, MULTE: 2 };

export const cardType = { WEEK_CARD: 1, LIFELONG_CARD: 2, MONTH_CARD: 3 };

/** `BUYED` once today's reward is taken. */
export const cardStateType = { NOBUY: 1, BUYED: 2, CAN_GET_REWARD: 3 };
