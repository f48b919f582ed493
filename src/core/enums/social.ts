/** Rank boards. */
export const rankType = {
  CONSORTIUM_BATTLE_CUR_WEEK: 1,
  CONSORTIUM_BATTLE_LAST_WEEK: 2,
  GOLD_SPEED: 3,
  INVESTMENT_COOPERATION_GOLD_SPEED: 4,
  CONSORTIUM_TURN_TIMES: 5,
  VEHICLE_LOOSE_MONEY: 6,
  UNION: 7,
  INVEST_DAY: 8,
  INVEST_WEEK: 9,
  FAME_HALL: 10,
  TALENT_ATTRI: 11,
};

/** Statues that are worshipped, by rank board; from 21 those across all servers. */
export const rankWorshipType = {
  CONSORTIUM_BATTLE_CUR_WEEK: 1,
  CONSORTIUM_BATTLE_LAST_WEEK: 2,
  GOLD_SPEED: 3,
  INVESTMENT_COOPERATION_GOLD_SPEED: 4,
  CONSORTIUM_TURN_TIMES: 5,
  VEHICLE_LOOSE_MONEY: 6,
  UNION: 7,
  TALENT_ATTRI: 11,
  CROSS_GOLD_SPEED: 21,
  CROSS_UNION: 22,
  CROSS_VEHICLE_LOOSE_MONEY: 23,
};

/** One server, or all. */
export const rankCrossType = { BASE: 1, CROSS: 2 };

/** Banners: a better rank, a higher gold speed. */
export const rankGoldSpeedType = { RANK_UP: 1, GOLD_SPEED_UP: 2 };

/** Rows of the hall of fame. 60 is the player value that tells whether one has worshipped. */
export const fameType = {
  FAME_TYPE_1: 1,
  FAME_TYPE_2: 2,
  FAME_TYPE_3: 3,
  FAME_TYPE_4: 4,
  FAME_TYPE_5: 5,
  FAME_TYPE_6: 6,
  FAME_TYPE_7: 7,
  FAME_TYPE_8: 8,
  FAME_TYPE_9: 9,
  FAME_TYPE_60: 60,
};

/** Where a player's row or menu is shown. */
export const FRIEND_ITEM_TYPE = { NORMAL: 1, APPLY: 2, SEARCH: 3, RANK: 4, INVITE: 5 };

/** Tabs of the chat. */
export const FRIEND_MENU_TYPE = { WORLD_TALK: 1, FRIEND_LIST: 2, UNION: 3 };

/** What visitors leave behind. */
export const wishType = { LIKE: 1, RUMOUR: 2 };

/** Who may come to a banquet: everybody, or whoever is asked. */
export const banquetType = { PUBLIC: 1, PRIVATE: 2 };

/** Who is asked to one. */
export const invitationType = { EVERYBODY: 1, FRIENDS: 2 };

export const mailGetType = { NO_GET: 1, GETED: 2 };

export const mailReadType = { NO_READ: 1, READED: 2 };

/** Whose name is changed. */
export const changeNameType = { PLAYER_CHANGE_NAME: 1, UNION_CHANGE_NAME: 2 };
