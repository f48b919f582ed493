/** Buttons of the home screen. */
export const mainButType = {
  BAG: 1,
  MAIL: 2,
  MANAGER: 3,
  SHOP: 4,
  ACHIEVEMENT: 5,
  ACTIVITY_REWARD: 6,
  ACTIVITY_RECHARGE: 7,
  ACTIVITY_RANK: 8,
  OPEN_SERVER: 9,
  CHARGE_REWARD: 10,
  WEEK_CARD: 11,
  DAILY: 12,
  FRIEND: 13,
  BUILD: 14,
  MISSION: 15,
  INVEST: 16,
  BUILDLIST: 17,
  CONSORTIUM: 18,
  RICH: 19,
  TALENT: 20,
  RANK: 21,
  GUANLI: 22,
  VEHICLE: 23,
  IDENTITY: 24,
  WISH_RUMOR: 25,
  SECRET_BOOKS: 26,
  FREE_GIFT: 27,
  SMALL_GIFT: 28,
  LUCK_POOL: 29,
  ACTIVITY_BUY: 30,
  VIP_SERVER: 31,
  UNION: 32,
  PARTY: 33,
  SIGNIN: 34,
  PARTYUI: 35,
  UNION_RANK: 36,
  FIRST_CHARGE: 37,
  FAME_HALL: 38,
  CENTERLAY: 39,
  COLLEGE: 40,
  TOP_FORUM: 41,
  ACTIVITY_FESTIVAL: 42,
  ABROAD: 43,
  ACTIVITY_THREE: 44,
  RICH_BOX: 45,
  WELFARE: 46,
  SERVICE: 47,
};

/** Where a "go there" button leads. Static tables hold these ids. */
export const systemGoToId = {
  BUILDING_LOCK: 1001,
  BUILDING_UPDATE: 1002,
  STAFF_MANAGER: 1003,
  INVEST: 1004,
  COOPERATION: 1005,
  EXPAND: 1006,
  CONSORTIUM: 1007,
  FRIEND: 1008,
  BUILDING_RECRUIT: 1009,
  RANK: 1010,
  CARD_BUY: 1011,
  MANSION_UPDATE: 1012,
  TALENT: 1013,
  TALENT_BATTLE: 1014,
  SHOP_DIAMOND: 1015,
  BUILD: 1016,
  MISSION: 1017,
  SHOP_ITEM: 1018,
  SHOP_GOLD: 1019,
  ITEM_BUY: 1020,
  RICH_SHOP: 1021,
  TASK_DAILY: 1022,
  TASK_ACHIEVEMENT: 1023,
  MASSION: 1024,
  CONSORTIUM_REWARD: 1025,
  COMPOSE: 1026,
  USE_ITEM: 1027,
  OPEN_SERVER: 1028,
  RECHARGE_REWARD: 1029,
  CHAT: 1030,
  IDENTITY: 1031,
  CONSORTIUM_SHOP: 1032,
  VEHICLE: 1033,
  MALL_GOOD_BUY: 1034,
  BUILDING_ZHAOMU_COST: 1035,
  BUILDING_UPDATE_LV: 1036,
  TALENT_LV_LITTLE: 1037,
  TALENT_SKILL_LV_LITTLE: 1038,
  VEHICLE_NO_EQUIP_TALENT: 1039,
  VEHICLE_UPDATE: 1040,
  VEHICLE_MODIFY: 1041,
  WISH_RUMOR: 1042,
  TALENT_EXCHANGE: 1044,
  ACTIVITY_OPEN_SERVER: 1045,
  LUCK_POOL: 1046,
  UNION_TREASURE_HOUSE: 1047,
  UNION: 1048,
  UNION_BUILD: 1049,
  CONSORTIUM_BOSS: 1050,
  GODS_WOMAN: 1051,
  SIGNIN: 1052,
  ZEROGIFT: 1053,
  VEHICLE_SHOW: 1054,
  FAMOUS: 1055,
  COLLEGE: 1056,
  SMALL_GIFT: 1057,
  FESTIVAL_SHOP: 1058,
  UNION_SHOP: 1059,
  ACTIVITY_RECHARGE: 1060,
  ACTIVITY_REWARD: 1061,
  TRADE_WAR: 1062,
  ACTIVITY_THREE: 1063,
  TIME_LIMIT_RANK: 1064,
};

/** Systems that open during play; each is that bit of the player's `systemOpenId`. */
export const systemOpenId = {
  SYSTEM_TALENT: 1,
  SYSTEM_MISSION: 2,
  SYSTEM_INVEST: 3,
  SYSTEM_COOPERATION: 4,
  SYSTEM_CONSORTIUM: 5,
  SYSTEM_RICH: 6,
  SYSTEM_VEHICLE: 7,
  SYSTEM_RANK: 8,
  SYSTEM_DAILY: 9,
  SYSTEM_MANAGER: 10,
  SYSTEM_UNION: 11,
  SYSTEM_CONSORTIUM_BOSS: 12,
  SYSTEM_PARTY_PRIVATE: 13,
  SYSTEM_VEHICLESHOW: 14,
  SYSTEM_FAME_HALL: 15,
  SYSTEM_COLLEGE: 16,
  SYSTEM_TOP_FORUM: 17,
  SYSTEM_TRADE_WAR: 18,
  SYSTEM_OVERSEA_GOODS: 19,
};

/** What a system waits for: the `conditionValue` of its row in `SystemOpenDB`. */
export const systemConditionType = { GOLD_SPEED: 1, COMPANIES: 2, MISSION: 3, IDENTITY: 5, TASK: 6 };

/** Button groups that fold away. */
export const mainButSwichType = { RIGHT_TOP_SWITCH: 1, LEFT_TOP_SWITCH: 2, LEFT_SWITCH: 3 };

/** What the question marks explain: rows of the rule texts. */
export const sysRule = {
  BUSINESS_WAR_RULE: 1,
  COOPERATION_RULE: 2,
  RICH_RULE: 5,
  TALENT_RULE: 6,
  INVEST_RULE: 7,
  VEHICLE_RULE: 8,
  LUCKY_POOL_RULE: 9,
  BUILDING_RULE: 10,
  UNION_BOSS_RULE: 12,
  UNION_PARTY_RULE: 13,
  TRIALS_RULE: 14,
  WORLD_PARTY_RULE: 15,
  PRIVATE_PARTY_LUCKLY_GIFT_RULE: 18,
  ALL_PARTY_RULE: 19,
  FRIEND_COOPERATION_RULE: 20,
  CAR_SHOW_RULE: 21,
  COLLEGE_RULE: 22,
  FORUM_RULE: 23,
  FESTIVAL_RULE: 24,
  PARTY_RULE: 25,
  TRADE_WAR_RULE: 26,
  LUCKY_WHEEL_RULE: 27,
  DISCOUNT_PACKS_RULE: 28,
};

/** Channels of chat lines and notices. */
export const noticeType = {
  WORLD_TALK: 0,
  UNION_TALK: 14,
  PARTY_WORLD_TALK: 15,
  PARTY_PRIVATE_TALK: 16,
  LUCKY_WHEEL: 21,
};

/** What starts a story. */
export const storyType = { FIRST_GAME: 1, MASTER: 2, MISSION: 3, SYSTEM_UNLOCK: 4 };

/** What the button of the main task does. */
export const masterTaskType = { GO_TO: 1, GET_AWARD: 2 };

export const taskType = { DAILY: 1, MASTER: 2, ACHIEVEMENT: 3, SEVEN: 4 };

/** How far a task is, its reward included. */
export const taskStateType = { OPEN: 0, CLAIMED: 1, CLAIMABLE: 2 };

/** Tabs of the achievements. */
export const achievementType = { BUILD: 1, TALENT: 2, RICH: 3, ALL: 4 };

/** Tabs of the growth guide. */
export const secretBooksType = { BUILD: 1, TALENT: 2, INVEST: 3, SECRET: 4 };

/** Tabs of the timed activities. */
export const activityType = { TIME_LIMIT_REWARD: 1, TIME_LIMIT_RANK: 2, TIME_LIMIT_RECHARGE: 3 };

/** Discount packs for everybody, and for VIP players. */
export const welFareButType = { QUAN_MIN: 1, VIP: 2 };

export const serverStateType = { OPEN: 0, CLOSE: 1 };

/** Kinds of funnel reports. */
export const reportType = { LOAD: 1, NOVICE: 2 };

/** Steps from the start of the page to the game, as they are reported. */
export const loadingLoginStep = {
  INIT_GAME: 1,
  REGISTER_SHOW: 2,
  SERVER_LIST_COMPLETE: 3,
  SDK_LOGIN_COMPLETE: 4,
  CGI_LOGIN_START: 5,
  CGI_RENAME_WAIT: 6,
  CGI_RENAME_START: 7,
  CGI_LOGIN_COMPLETE: 8,
  SUBSCRIPT_LOADED: 9,
  SOCKET_CONNECTED: 10,
  LOGIN_COMPLETE: 100,
};
