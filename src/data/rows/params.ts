import type { List, Prize } from './values';

/**
 * The settings of the game by name, rows of `ConfigDB`. All are texts: numbers as digits, lists joined by ";" unless
 * said otherwise.
 */
export interface Params {
  // Town
  /** Last plot of the map. */
  UNLOCK_SPACE_BUILD_ID: string;
  /** Staff count from which hiring grows steeply ";" offset of that formula. */
  INFINITE_RECRUIT_COST: List;
  /** Talents in a building "=" per cent. */
  BUILD_TALENT_ADD: List;
  /** Identity that shows the building managers. */
  BUILD_MANAGER_UNLOCK_IDENTITY: string;
  /** Buildings from which questions come up. */
  BUILD_UNLOCK_CONDITON: string;
  BUILD_EVENT_COUNT_LIMIT: string;
  /** "a,b": b more visitors for every a buildings. */
  PERSON_UNLOCK_CONDITON: string;
  PERSON_EVENT_COUNT_LIMIT: string;
  HOUSE_AUTOCLICK_GRADE: string;
  RUMOR_CARD_PRODUCTION_TIME: string;
  /** City, province, country, continent and world for a player whose place is unknown. */
  TITLE_AREA_NAME: List;
  /** Speed "=" diamonds "=" title. */
  GOLD_SPEED_ACHEIVEMTN_REWARD: List;
  GET_TOUCH_INFO_BY_GOLD_SPEED: string;

  // Investment
  /** Talents at a site "=" per cent. */
  EXPAND_TALENT_ADD: List;
  /** "a,b": share of a tap in thousandths. */
  INVESTMENT_RANDNUMBER: string;
  /** Minutes of gold speed. */
  INVESTMENT_GETMONEY_TIME: string;
  INVESTMENT_PUBLISHTIME: string;
  INVEST_COMPANY_NUMBER: string;
  INVEST_TALENT_CANLEARN_TIMES: string;
  /** Minutes of gold speed. */
  COOPERATION_REWARD_TIME: string;
  COOP_COHESION_LV: List;
  COOP_COHESION_ADD: List;
  /** Hours. */
  UPPER_LIMIT_TRAINING_TIME: string;
  /** Joined by ",". */
  TRAIN_NEED_EXPANSION: string;

  // Talents
  TALENT_ATTRIBUTE: string;
  TALENT_BLOOD: List;
  /** Gold speed per thousand ability ";" taken off per level. */
  TALENT_GOLDSPEED: List;
  /** "a;b": a level costs a (level - 1)^2 + b level. */
  TALENT_LEVELUP_CONSUMEMONEY: List;
  /** Quality "=" skill slots open from the start. */
  TALENT_GRADE_SKILL_INITCOUNT: List;

  // Vehicles
  /** Star "=" skills "=" aptitude per level. */
  VEHICLE_SKILL_APT_VALUE: List;
  /** Equal skills "=" per cent. */
  VEHICLE_SKILL_ADD_PRE: List;
  VEHICLE_SKILL_ICON: List;
  VEHICLE_LEVEL_PIC: List;
  VEHICLE_MAX_VACANCY: string;
  VEHICLE_MODIFY_COST: List;
  VEHICLE_NEED_EXPANSION: List;
  VEHICLE_CAN_GO_OUT_STAR: string;
  VEHICLE_LITTLE_GO_OUT_NUM: string;
  VEHICLE_VIEW_GIFT: List;
  REPLACE_CAR_TIMES: List;
  Vehicle_View_Lucky_Limit: string;
  Vehicle_View_Lucky_consume: string;
  Vehicle_View_Lucky_time: string;
  Vehicle_View_Strength_Limit: string;
  Vehicle_View_Strength_time: string;
  Weekcard_Strength_Limit: string;
  LIFELONGCARD_Strength_Limit: string;
  Lucky_coin_consume: string;
  Lucky_coin_bye: string;
  Lucky_cash_consume: string;
  Lucky_cash_bye: string;

  // Battles
  AUTO_BATTLE_UNLOCK: string;
  /** Name of the tier "=" threshold. */
  MISSION_BATTLE_COST_TYPE: List;
  BUSSINESS_BOSS_DAY_CHALLENGE_TIME: string;
  BUSSINESS_BOSS_DEFAULE_OPEN_ID: string;
  BUSSINESS_BOSS_DISPLAY_CHALLENGE_TIME: string;
  /** Minutes. */
  BUSSINESS_BOSS_RECOVERY_RATE: string;
  CONSORTIUM_BUY_TIMES: List;
  CONSORTIUM_FIGHT_MINPOWER: string;
  CONSORTIUM_KILL_SCORE: string;
  CONSORTIUM_NOTICE_TIMES: string;
  /** Fights that come back after the hour. */
  CONSORTIUM_TALENT_COOLTIME: string;
  CONSORTIUM_TALENT_MAXTIMES: string;
  PERSONAL_RICH_AREA_GOLD_SPEED: string;
  RICHAREA_FAILREWARD: string;
  RICHAREA_PRODUCT_PARAM: string;
  RICHAREA_TALENT_BUY_TIMES: List;
  RICHAREA_WINREWARD: List;
  WORLD_BOSS_OPEN_TIME: List;
  CREATE_FORUM_COST: Prize;
  FORUM_SKILL_ADD_TALENT_PERCENT: List;
  FORUM_SKILL_UPGRADE_NEED_EXP: List;
  PER_FORUM_TOTAL_TIME: string;

  // Unions
  UNION_CREATE_COST: string;
  UNION_FIRST_JOIN_REWARD: string;
  UNION_JION_MAX_MEMBER_NUMBER: string;
  UNION_POSITION_NEED_CONTRIBUTION: List;
  UNION_BUILDING_COST: List;
  UNION_BOSS_CHALLENGE_TIMES: string;
  UNION_BOSS_CONTRIBUTION: string;
  UNION_WAR_INSPIRE_COST: List;
  UNION_WAR_MAX_WIN_TIMES: string;
  UNION_WAR_MONTH_TIMES: List;
  FAMILY_BANQUET_INTEGRAL: List;

  // Shop and cards
  /** Diamonds at purchase; a day; gold bonus per mille; time offline; daily gold in seconds; more investment taps. */
  WEEKCARD_WELFARE: List;
  MONTHCARD_WELFARE: List;
  LIFELONGCARD_WELFARE: List;
  FIRST_CHARGE_REWARD: Prize;
  THREE_GIFT_EXTRA_REWARD: Prize;
  STATUS_FUND_REWARD: Prize;
  VIP_SERVER_REWARDS: Prize;
  BIGVIP_MESSAGE: List;
  LUCKY_WHEEL_COST: List;
  /** Diamonds for one draw; ticket; diamonds for ten. */
  TURN_TABLE_CONSUME: List;
  TURN_TABLE_FULLSTAR: string;
  /** Twelve prizes in the order of their slots. */
  TURN_TABLE_WEIGHT: Prize;

  // Tasks, activities and company
  DAILY_TASK_ACTIVE_VALUE: List;
  DAILY_TASK_ACTIVE_REWARD: List;
  SEVEN_ACTIVITY_INTEGAL: List;
  SEVEN_ACTIVITY_REWARD: List;
  RICHBOX_NEED_INTERAL: List;
  /** Boxes joined by ":", the prizes of one by ";". */
  RICHBOX_REWARD: string;
  /** One prize a day, joined by ",". */
  SIGN_IN_PRIZE: string;
  PARTY_STAGE_SCORE: List;
  OPEN_PARTY_FIXED_SCORE: string;
  JOIN_PARTY_FIXED_SCORE: string;
  BLESSING_ADD_LIMIT_PRE: string;
  BLESSING_ADD_TIME: string;
  RED_HEARD_ADD_GOLD_RATE: string;
  RED_HEARD_ADD_GOLD_LIMIT: string;
  BLACK_HEARD_ADD_GOLD_RATE: string;
  BLACK_HEARD_ADD_GOLD_LIMIT: string;
  /** Free changes ";" diamonds of a later one ";" pictures. */
  SELECT_HEAD_CHARGE: List;
  SHARE_REWARD: Prize;
}
