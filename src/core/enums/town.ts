export const buildingStateType = { LOCK: 0, UPDATE: 1, COMPLETED: 2 };

/** Something happens in a shop, or somebody comes to see the player. */
export const eventType = { SHOP: 1, VISITOR: 2 } as const;

/** States of a building manager. */
export const staffManagerStateType = { LOCK: 0, UPDATE: 1, COMPLETED: 2, UNLOCK: 4 };

export const investStateType = { LOCK: 0, ADD_INVEST: 1, INVEST: 2, RENAME: 3, GET_AWARD: 4 };

/** Filters a building's talents by quality. */
export const buildEmpoyType = { ONE: 1, TWO: 2, THREE: 3, FOUR: 4, ALL: 5 };

export const investType = { INVEST: 1, COOPERATION: 2 };

/** Offered to everybody, or to one player. */
export const cooperationPublishType = { SERVER: 1, APPOINT_PLAYER: 2 };

/** Modes of the strategy cards. */
export const cooperationComposeType = { COMPOSE: 1, DECOMPOSE: 2 };

/** Privileges of an identity by their places in its row: ten hires a tap, faster battles, ten talent levels. */
export const identityAddType = { ZHAOMU: 1, BATTLE_ADD_SPEED: 2, TALENT_TEN_UPDATE: 3 };

/** Assigning talents to a building or company, or looking at their skills. */
export const talentBuildExpandType = { CONSTITUTE: 1, SKILL_UPDATE: 2 };

/** What is done with talents at a building, and with one at a strategy. Mind that the numbers differ. */
export const buildingPostType = { DISMISS: 0, APPOINT: 1 };
export const strategyPostType = { APPOINT: 1, DISMISS: 2 };

/** Hints at what a card would allow. */
export const privilegeTipsType = { BATTLE_SPEED_UP: 1, AUTO_INVEST: 2, CHEZHAN_ENERGY: 3, BATTLE_ESCAPE: 4 };

export const profession = { MODEL: 1, STAR: 2, ENTERPRENEUR: 3, NOBLE: 4, INVESTOR: 5, ALL: 6 };

export const talentType = { TALENT_HAVE: 1, TALENT_NO_HAVE: 2 };

/** Filter: all talents, leaders of an industry, others. */
export const talentQualityType = { TALENT_QT_ALL: 1, TALENT_QT_EFFECT: 2, TALENT_QT_BASE: 3 };

/** Filter by quality. */
export const talentPropType = {
  TALENT_QT_LOW: 1,
  TALENT_QT_DIF: 2,
  TALENT_QT_HIGH: 3,
  TALENT_QT_LEG: 4,
  TALENT_QT_ALL: 5,
};

/** Whose skill it is. */
export const skillOwnerType = { TALENT: 1, VEHICLE: 2 };

/** Tabs of a talent's screen. */
export const talentUpdateType = { SKILL: 1, VEHICLE: 2, TALENT: 3 };

/** Before and after a talent gains a star. */
export const talentUpdateStarType = { BASE: 1, UPDATE_COMPELETED: 2 };
