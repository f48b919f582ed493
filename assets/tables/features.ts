import type { MainIcon, SystemOpen, Table } from '../../src/data/rows';
import { stageAfter } from './campaign';
import { numbered } from './table';
import { MANAGERS_TASK } from './tasks';

enum When {
  GoldSpeed = 1,
  Investments = 2,
  Mission = 3,
  Identity = 5,
  Task = 6,
}

/** What opens while the company grows, one after the other, under the numbers of the client. */
// biome-ignore format: one system a line
const SYSTEMS: SystemOpen[] = [
  { name: '人才', icon: 'talents', conditionValue: When.GoldSpeed, value: 120, guideId: 5 }, // 1 talents
  { name: '关卡', icon: 'world-map', conditionValue: When.GoldSpeed, value: 800, guideId: 6 }, // 2 missions
  { name: '投资', icon: 'chart-increasing', conditionValue: When.Identity, value: 2, guideId: 7 }, // 3 investment
  { name: '合作', icon: 'handshake', conditionValue: When.Investments, value: 2, guideId: 24 }, // 4 cooperation
  { name: '商战', icon: 'crossed-swords', conditionValue: When.GoldSpeed, value: 1.65e5, guideId: 25 }, // 5 business war
  { name: '富豪', icon: 'castle', conditionValue: When.Mission, value: stageAfter(6), guideId: 26 }, // 6 rich area
  { name: '车库', icon: 'automobile', conditionValue: When.Mission, value: stageAfter(2), guideId: 8 }, // 7 garage
  { name: '排行榜', icon: 'trophy', conditionValue: When.GoldSpeed, value: 3000, guideId: 28 }, // 8 ranks
  { name: '任务', icon: 'clipboard', conditionValue: When.GoldSpeed, value: 600, guideId: 29 }, // 9 daily tasks
  { name: '管理', icon: 'identification-card', conditionValue: When.Task, value: MANAGERS_TASK, guideId: 30 }, // 10 managers
  { name: '商会', icon: 'classical-building', conditionValue: When.GoldSpeed, value: 2e4, guideId: 31 }, // 11 union
  { name: '试炼', icon: 'shield', conditionValue: When.Identity, value: 7, guideId: 32 }, // 12 trials
  { name: '宴会', icon: 'wine-glass', conditionValue: When.Identity, value: 9, guideId: 33 }, // 13 banquets
  { name: '车展', icon: 'racing-car', conditionValue: When.Mission, value: stageAfter(12), guideId: 34 }, // 14 car show
  { name: '名人堂', icon: 'glowing-star', conditionValue: When.GoldSpeed, value: 2.5e6, guideId: 35 }, // 15 hall of fame
  { name: '黄铜大学', icon: 'graduation-cap', conditionValue: When.GoldSpeed, value: 2.5e6, guideId: 36 }, // 16 college
  { name: '巅峰论坛', icon: 'speech-balloon', conditionValue: When.Identity, value: 10, guideId: 37 }, // 17 summit forum
  { name: '贸易战争', icon: 'ship', conditionValue: When.Identity, value: 9, guideId: 38 }, // 18 trade war
  { name: '管家', icon: 'package', conditionValue: When.GoldSpeed, value: 2.67e5, guideId: 19 }, // 19 butler's offers
];

export const SystemOpenDB: Table<SystemOpen> = numbered(SYSTEMS);

/** A new player sees an empty street, not forty buttons. Gold speed from which each one shows. */
export const IconOpen: Table<MainIcon> = {
  4: { value: 500 }, // shop
  6: { value: 2000 }, // time-limited tasks
  7: { value: 5000 }, // recharge
  8: { value: 3e4 }, // rank races
  9: { value: 300 }, // opening event
  10: { value: 5000 }, // recharge tiers
  11: { value: 8000 }, // cards
  27: { value: 2e4 }, // gifts that are free in the end
  28: { value: 1e4 }, // small packs
  29: { value: 1.5e4 }, // luck pool
  30: { value: 5e4 }, // discounts
  33: { value: 1e6 }, // festival banquet
  36: { value: 1e6 }, // union races
  37: { value: 1000 }, // first recharge
  42: { value: 3e4 }, // festival
  43: { value: 1e5 }, // study abroad
  44: { value: 2000 }, // triple first recharge
  45: { value: 5e4 }, // treasure boxes
  46: { value: 8000 }, // welfare
};
