/** Kinds of battles, also for the server. */
export const battleType = {
  CONSORTIUM: 1,
  RICH: 2,
  MISSION: 3,
  UNIONBOSS: 4,
  CONSORTIUMBOSS: 5,
  UNION_FINGHT: 6,
  PARTY: 7,
  TRADE_WAR: 8,
};

/** `PASS` is a cleared stage. */
export const battleResultType = { WIN: 1, LOST: 2, PASS: 3 };

export const battleLogType = { CONSORTIUM: 1, RICH: 2 };

/** Chapters, and the stages of one. */
export const missionType = { CHAPTER: 1, CUSTOMS: 2 };

export const missionBattleType = { READY: 1, FIGHTING: 2 };

/** States of the business war. */
export const consortiumType = {
  UNLOCK: -1,
  READY: 1,
  SETTING: 2,
  MATCHLAY: 3,
  BATTLE: 4,
  BATTLE_PLAYER_ACTION: 5,
  RESULT: 6,
  MAIN: 7,
  BOSS: 8,
};

/** Pages of the business war. */
export const consortiumBigType = { MAIN: 1, CONSORTIUM: 2, CONSORTIUM_BOSS: 3 };

/** How the player has come by his rival in the business war. */
export const warAttackType = { MATCH: 1, FROM_NEWS: 2, REVENGE: 3, FROM_VISIT: 4 };

/** What the one who was attacked reads of it. Mind that the numbers are others. */
export const warVisitType = { MATCH: 0, REVENGE: 1, CHALLENGE: 2 };

/** Attacks received, and enemies. */
export const consortiumRecordType = { COME: 1, ENEMY: 2 };

/** Pages of the rich area. */
export const richType = { RICH_LIST: 3, RICH_BATTLE: 4 };

/** What is noted in a summit forum, and how somebody's time there has ended. */
export const forumNews = { OPENED: 101, JOINED: 102, TOOK_SEAT: 103, SENT_AWAY: 104, PROTECTED: 105 };

export const forumEnd = { ENDED: 101, DRIVEN_OUT: 102 };

export const unionPositionType = { MASTER: 1, DEPUTY_MASTER: 2, CREAM: 3, CUSTOM: 4 };

/** What the holders of the posts are called. */
export const unionPosts: Record<number, string> = { 1: '会长', 2: '副会长', 3: '精英', 4: '成员' };

/** Why a client hears of its union. */
export const unionReason = { UPDATE: 0, LEFT: 1, EXPELLED: 2, DISSOLVED: 3, CREATED: 4, JOINED: 5 };

export const unionButType = { MANAGER: 1, POS_CHANGE: 2 };

export const unionInfoType = { SELF: 1, OTHER: 2 };

/** The list of unions, to join one or to look at it. */
export const unionRankType = { JOIN: 1, INFO: 2 };

export const unionShopType = { ITEM: 1, TREASURE: 2 };

/** Line-up, matching, donations, waiting, battle. */
export const unionFightStage = { PQ: 1, PP: 2, MZ: 3, KZ: 4, JS: 5 };

/** Row of the banquet tables; rows of seats shown at least; seats in a row. */
export const unionPartyType = { DBINDEX: 301, SHOW: 2, TABLE: 7 };
