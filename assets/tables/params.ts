import { HOUR } from '../../src/core/CommonTime';
import type { Config, Params, Table } from '../../src/data/rows';
import { MOST_STAFF, TOWN } from './buildings';
import { ids, prize } from './ids';
import { FROM_LUCK_POOL, FROM_OPENING_EVENT, FROM_RECHARGE, FROM_TREASURE_BOXES, talent } from './joining';
import { AUTOMATIC } from './mansion';

const list = (...fields: (string | number)[]) => fields.join(';');

const town = {
  UNLOCK_SPACE_BUILD_ID: `${TOWN.at(-1)!.id}`,
  INFINITE_RECRUIT_COST: list(MOST_STAFF, 0),
  BUILD_TALENT_ADD: '2=10;3=20;4=40',
  BUILD_MANAGER_UNLOCK_IDENTITY: '9',
  BUILD_UNLOCK_CONDITON: '3',
  BUILD_EVENT_COUNT_LIMIT: '3',
  PERSON_UNLOCK_CONDITON: '3,2',
  PERSON_EVENT_COUNT_LIMIT: '6',
  HOUSE_AUTOCLICK_GRADE: `${AUTOMATIC[0]}`,
  RUMOR_CARD_PRODUCTION_TIME: `${8 * HOUR}`,
  TITLE_AREA_NAME: '黄铜镇;河谷省;橡果国;暖风洲;世界',
  GOLD_SPEED_ACHEIVEMTN_REWARD: list(
    '1000=20=小有名气',
    '10000=30=日进斗金',
    '100000=50=财源滚滚',
    '1000000=80=富甲一方',
    '10000000=100=金玉满堂',
    '100000000=150=点石成金',
    '1000000000=200=富可敌国',
    '10000000000=300=数到手软',
  ),
  GET_TOUCH_INFO_BY_GOLD_SPEED: '10000',
};

const investment = {
  EXPAND_TALENT_ADD: '2=10;3=20;4=30',
  INVESTMENT_RANDNUMBER: '500,1000',
  INVESTMENT_GETMONEY_TIME: '60',
  INVESTMENT_PUBLISHTIME: `${HOUR}`,
  INVEST_COMPANY_NUMBER: '20',
  INVEST_TALENT_CANLEARN_TIMES: '5',
  COOPERATION_REWARD_TIME: '30',
  COOP_COHESION_LV: '0;100;500;1000',
  COOP_COHESION_ADD: '1;1.25;1.5;2',
  UPPER_LIMIT_TRAINING_TIME: '3',
  /** Three more seats at each of the ten sites. */
  TRAIN_NEED_EXPANSION: Array.from({ length: 30 }, (_, seat) => 50 + 25 * seat).join(','),
};

const talents = {
  TALENT_ATTRIBUTE: '5',
  TALENT_BLOOD: '10;100',
  TALENT_GOLDSPEED: '5;0',
  TALENT_LEVELUP_CONSUMEMONEY: '3;150',
  TALENT_GRADE_SKILL_INITCOUNT: '1=2;2=3;3=4;4=4',
};

const vehicles = {
  VEHICLE_SKILL_APT_VALUE: '1=2=2;2=2=3;3=3=5;4=4=8;5=6=12;6=7=18;7=8=25',
  VEHICLE_SKILL_ADD_PRE: '2=5;3=10;4=15;5=22;6=30;7=40;8=60',
  VEHICLE_SKILL_ICON: '20;30',
  VEHICLE_LEVEL_PIC: '5;40;70',
  VEHICLE_MAX_VACANCY: '16',
  VEHICLE_MODIFY_COST: '100000;60',
  VEHICLE_NEED_EXPANSION: '1;2;3;4;6;8;10;12;14;16',
  VEHICLE_CAN_GO_OUT_STAR: '6',
  VEHICLE_LITTLE_GO_OUT_NUM: '3',
  VEHICLE_VIEW_GIFT: list(ids.strengthenCard, ids.modifyCard, ids.extensionCard, ids.exchangeCard),
  REPLACE_CAR_TIMES: '20;10',
  Vehicle_View_Lucky_Limit: '100',
  Vehicle_View_Lucky_consume: '10',
  Vehicle_View_Lucky_time: '60',
  Vehicle_View_Strength_Limit: '5',
  Vehicle_View_Strength_time: `${HOUR}`,
  Weekcard_Strength_Limit: '2',
  LIFELONGCARD_Strength_Limit: '2',
  Lucky_coin_consume: '1000',
  Lucky_coin_bye: '10',
  Lucky_cash_consume: '20',
  Lucky_cash_bye: '20',
};

const battles = {
  /** Missions have five stages, so this is the first of the second. */
  AUTO_BATTLE_UNLOCK: '5',
  MISSION_BATTLE_COST_TYPE: '极低=0;低=500;中=1000;高=2000;极高=4000',
  BUSSINESS_BOSS_DAY_CHALLENGE_TIME: '6',
  BUSSINESS_BOSS_DEFAULE_OPEN_ID: '1',
  BUSSINESS_BOSS_DISPLAY_CHALLENGE_TIME: '3',
  BUSSINESS_BOSS_RECOVERY_RATE: '30',
  CONSORTIUM_BUY_TIMES: '20;10',
  CONSORTIUM_FIGHT_MINPOWER: '1000',
  CONSORTIUM_KILL_SCORE: '1',
  CONSORTIUM_NOTICE_TIMES: '5',
  CONSORTIUM_TALENT_COOLTIME: '1',
  CONSORTIUM_TALENT_MAXTIMES: '5',
  PERSONAL_RICH_AREA_GOLD_SPEED: '10',
  RICHAREA_FAILREWARD: '300',
  RICHAREA_PRODUCT_PARAM: '50',
  RICHAREA_TALENT_BUY_TIMES: '10;10',
  /** Little for the fight itself: whoever sent his talents one by one would get it six times. */
  RICHAREA_WINREWARD: '1250;1000',
  /** Two hours each, when most people have time: in the morning, at lunch, after work and before bed. */
  WORLD_BOSS_OPEN_TIME: list(2 * HOUR, 10 * HOUR, 12.5 * HOUR, 18 * HOUR, 20.5 * HOUR),
  CREATE_FORUM_COST: prize({ invitation: 1 }),
  FORUM_SKILL_ADD_TALENT_PERCENT: '1;2;3;4;6;8;10;13;16;20',
  FORUM_SKILL_UPGRADE_NEED_EXP: '500;1000;2000;4000;7000;11000;16000;22000;30000;40000',
  PER_FORUM_TOTAL_TIME: `${2 * HOUR}`,
};

const unions = {
  UNION_CREATE_COST: '500',
  UNION_FIRST_JOIN_REWARD: '100',
  UNION_JION_MAX_MEMBER_NUMBER: '50',
  UNION_POSITION_NEED_CONTRIBUTION: '5000;3000;1000',
  UNION_BUILDING_COST: '100000;500000;2000000;10000000;50000000',
  UNION_BOSS_CHALLENGE_TIMES: '1',
  UNION_BOSS_CONTRIBUTION: '100',
  UNION_WAR_INSPIRE_COST: '50;10',
  UNION_WAR_MAX_WIN_TIMES: '5',
  UNION_WAR_MONTH_TIMES: '1;1',
  FAMILY_BANQUET_INTEGRAL: '5;150',
};

/** One turn of the luck pool in the order of its slots. No two may be alike: the highlight looks for the drawn one. */
const POOL = [
  prize({ purse: 1 }),
  prize({ buildingCard: 5 }),
  prize({ skillBook: 3 }),
  talent(FROM_LUCK_POOL),
  prize({ strengthenCard: 5 }),
  prize({ diamonds: 50 }),
  prize({ investCard: 2 }),
  prize({ certificate: 5 }),
  prize({ moneyBag: 1 }),
  prize({ exchangeCard: 5 }),
  prize({ modifyCard: 2 }),
  prize({ extensionCard: 1 }),
];

const shop = {
  WEEKCARD_WELFARE: '100;30;50;0;1800;5',
  MONTHCARD_WELFARE: '300;100;50;0;3600;0',
  LIFELONGCARD_WELFARE: '680;100;100;0;3600;10',
  FIRST_CHARGE_REWARD: `${talent(FROM_RECHARGE)};${prize({ 400016: 1, moneyBag: 2, buildingCard: 50 })}`,
  THREE_GIFT_EXTRA_REWARD: prize({ doctorate: 5, extensionCard: 1, luckTicket: 10 }),
  STATUS_FUND_REWARD: prize({ diamonds: 80, purse: 2, buildingCard: 10 }),
  VIP_SERVER_REWARDS: prize({ diamonds: 500, renameCard: 1, doctorate: 5, luckTicket: 10 }),
  BIGVIP_MESSAGE: '黄铜镇贵宾室;1000',
  LUCKY_WHEEL_COST: '50;100;200;400;800;1500',
  TURN_TABLE_CONSUME: list(50, ids.luckTicket, 450),
  TURN_TABLE_FULLSTAR: '100',
  TURN_TABLE_WEIGHT: POOL.join(';'),
};

/** The gift of each day, and something small with it. */
const SIGN_IN = [
  prize({ diamonds: 20, leaflets: 2 }),
  prize({ buildingCard: 10, purse: 1 }),
  prize({ purse: 2, certificate: 2 }),
  prize({ skillBook: 5, leaflets: 3 }),
  prize({ diamonds: 50, buildingCard: 3 }),
  prize({ investCard: 3, diamonds: 5 }),
  prize({ strengthenCard: 10, purse: 1 }),
  prize({ certificate: 10, leaflets: 3 }),
  prize({ luckTicket: 1, diamonds: 10 }),
  prize({ diamonds: 80, skillBook: 2 }),
  prize({ rumourCard: 5, purse: 1 }),
  prize({ exchangeCard: 5, buildingCard: 5 }),
  prize({ moneyBag: 1, strengthenCard: 3 }),
  prize({ diploma: 3, diamonds: 10 }),
  prize({ diamonds: 120, luckTicket: 1 }),
];

const tasks = {
  DAILY_TASK_ACTIVE_VALUE: '30;60;100',
  DAILY_TASK_ACTIVE_REWARD: list(prize({ purse: 2 }), prize({ buildingCard: 30 }), prize({ diamonds: 60 })),
  SEVEN_ACTIVITY_INTEGAL: '100;250;450;700;1000',
  SEVEN_ACTIVITY_REWARD: list(
    talent(FROM_OPENING_EVENT[0]!),
    prize({ diamonds: 200 }),
    prize({ exchangeCard: 20 }),
    prize({ moneyBag: 3 }),
    talent(FROM_OPENING_EVENT[1]!),
  ),
  RICHBOX_NEED_INTERAL: '100;300;600;1000;1500',
  RICHBOX_REWARD: [
    prize({ diamonds: 50, purse: 2 }),
    prize({ buildingCard: 40, skillBook: 10 }),
    prize({ exchangeCard: 10, certificate: 20 }),
    prize({ moneyBag: 2, strengthenCard: 40 }),
    `${talent(FROM_TREASURE_BOXES)};${prize({ diamonds: 300 })}`,
  ].join(':'),
  SIGN_IN_PRIZE: SIGN_IN.join(','),
  PARTY_STAGE_SCORE: '100;300;600',
  OPEN_PARTY_FIXED_SCORE: '20',
  JOIN_PARTY_FIXED_SCORE: '10',
  BLESSING_ADD_LIMIT_PRE: '10',
  BLESSING_ADD_TIME: `${2 * HOUR}`,
  RED_HEARD_ADD_GOLD_RATE: '0.01',
  RED_HEARD_ADD_GOLD_LIMIT: '0.1',
  BLACK_HEARD_ADD_GOLD_RATE: '0.01',
  BLACK_HEARD_ADD_GOLD_LIMIT: '-0.1',
  SELECT_HEAD_CHARGE: '3;50;42',
  SHARE_REWARD: prize({ diamonds: 20, purse: 1 }),
};

export const params: Params = {
  ...town,
  ...investment,
  ...talents,
  ...vehicles,
  ...battles,
  ...unions,
  ...shop,
  ...tasks,
};

/** Pictures and words for friends, one pair of which goes out. The client asks for these rows by number. */
const shares = {
  138: 'share_1=我的煎饼摊开到了月亮上，快来帮忙翻面！;share_2=黄铜镇缺一位首富，我先替你占着。',
  141: 'share_3=借我一把钥匙，还你半个宝箱。',
};

export const ConfigDB: Table<Config> = Object.fromEntries([
  ...Object.entries(params).map(([param, value]) => [param, { param, value }]),
  ...Object.entries(shares).map(([row, value]) => [row, { param: `SHARE_TEXTS_${row}`, value }]),
]);
