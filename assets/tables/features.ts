import { mainButType as buttons, systemConditionType, systemOpenId as systems } from '../../src/core/enums/home';
import type { MainIcon, SystemOpen, Table } from '../../src/data/rows';
import { stageAfter } from './campaign';
import { MANAGERS_TASK } from './tasks';

const { GOLD_SPEED, COMPANIES, MISSION, IDENTITY, TASK } = systemConditionType;

/** What opens while the company grows, one after the other. */
// biome-ignore format: one system a line
export const SystemOpenDB: Table<SystemOpen> = {
  [systems.SYSTEM_TALENT]: { name: '人才', icon: 'talents', conditionValue: GOLD_SPEED, value: 120, guideId: 5 },
  [systems.SYSTEM_MISSION]: { name: '关卡', icon: 'world-map', conditionValue: GOLD_SPEED, value: 800, guideId: 6 },
  [systems.SYSTEM_INVEST]: { name: '投资', icon: 'chart-increasing', conditionValue: IDENTITY, value: 2, guideId: 7 },
  [systems.SYSTEM_COOPERATION]: { name: '合作', icon: 'handshake', conditionValue: COMPANIES, value: 2, guideId: 24 },
  [systems.SYSTEM_CONSORTIUM]: { name: '商战', icon: 'crossed-swords', conditionValue: GOLD_SPEED, value: 1.65e5, guideId: 25 },
  [systems.SYSTEM_RICH]: { name: '富豪', icon: 'crown', conditionValue: MISSION, value: stageAfter(6), guideId: 26 },
  [systems.SYSTEM_VEHICLE]: { name: '车库', icon: 'automobile', conditionValue: MISSION, value: stageAfter(2), guideId: 8 },
  [systems.SYSTEM_RANK]: { name: '排行榜', icon: 'trophy', conditionValue: GOLD_SPEED, value: 3000, guideId: 28 },
  [systems.SYSTEM_DAILY]: { name: '任务', icon: 'clipboard', conditionValue: GOLD_SPEED, value: 600, guideId: 29 },
  [systems.SYSTEM_MANAGER]: { name: '管理', icon: 'identification-card', conditionValue: TASK, value: MANAGERS_TASK, guideId: 30 },
  [systems.SYSTEM_UNION]: { name: '商会', icon: 'classical-building', conditionValue: GOLD_SPEED, value: 2e4, guideId: 31 },
  [systems.SYSTEM_CONSORTIUM_BOSS]: { name: '试炼', icon: 'shield', conditionValue: IDENTITY, value: 7, guideId: 32 },
  [systems.SYSTEM_PARTY_PRIVATE]: { name: '宴会', icon: 'clinking-glasses', conditionValue: IDENTITY, value: 9, guideId: 33 },
  [systems.SYSTEM_VEHICLESHOW]: { name: '车展', icon: 'racing-car', conditionValue: MISSION, value: stageAfter(12), guideId: 34 },
  [systems.SYSTEM_FAME_HALL]: { name: '名人堂', icon: 'glowing-star', conditionValue: GOLD_SPEED, value: 2.5e6, guideId: 35 },
  [systems.SYSTEM_COLLEGE]: { name: '黄铜大学', icon: 'graduation-cap', conditionValue: GOLD_SPEED, value: 2.5e6, guideId: 36 },
  [systems.SYSTEM_TOP_FORUM]: { name: '巅峰论坛', icon: 'studio-microphone', conditionValue: IDENTITY, value: 10, guideId: 37 },
  [systems.SYSTEM_TRADE_WAR]: { name: '贸易战争', icon: 'ship', conditionValue: IDENTITY, value: 9, guideId: 38 },
  [systems.SYSTEM_OVERSEA_GOODS]: { name: '管家', icon: 'package', conditionValue: GOLD_SPEED, value: 2.67e5, guideId: 19 },
};

/** A new player sees an empty street, not forty buttons. Gold speed from which each one shows. */
export const IconOpen: Table<MainIcon> = {
  [buttons.SHOP]: { value: 500 },
  [buttons.ACTIVITY_REWARD]: { value: 2000 },
  [buttons.ACTIVITY_RECHARGE]: { value: 5000 },
  [buttons.ACTIVITY_RANK]: { value: 3e4 },
  [buttons.OPEN_SERVER]: { value: 300 },
  [buttons.CHARGE_REWARD]: { value: 5000 },
  [buttons.WEEK_CARD]: { value: 8000 },
  [buttons.FREE_GIFT]: { value: 2e4 },
  [buttons.SMALL_GIFT]: { value: 1e4 },
  [buttons.LUCK_POOL]: { value: 1.5e4 },
  [buttons.ACTIVITY_BUY]: { value: 5e4 },
  [buttons.PARTY]: { value: 1e6 },
  [buttons.UNION_RANK]: { value: 1e6 },
  [buttons.FIRST_CHARGE]: { value: 1000 },
  [buttons.ACTIVITY_FESTIVAL]: { value: 3e4 },
  [buttons.ABROAD]: { value: 1e5 },
  [buttons.ACTIVITY_THREE]: { value: 2000 },
  [buttons.RICH_BOX]: { value: 5e4 },
  [buttons.WELFARE]: { value: 8000 },
};
