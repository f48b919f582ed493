import { achievementType } from '../../src/core/enums/home';
import type { AchievementCondition, Amount } from '../../src/data/rows';
import { type Goal, inWords } from './goals';
import { identityNamed } from './identities';
import { prize } from './ids';
import { go } from './ways';

/** A chain of the same deed with rising targets. "{n}" in the text is the target, an identity by its name. */
interface Chain extends Pick<Goal, 'of'> {
  /** An `achievementType`. */
  category: number;
  icon: string;
  titles: string;
  text: string;
  counts: AchievementCondition['counts'];
  at: number;
  /** From this target on it leads elsewhere: by then the usual place has nothing left to give. */
  later?: { from: number; at: number };
  targets: number[];
}

const { BUILD, TALENT, RICH, ALL } = achievementType;

// biome-ignore format: one chain a block of three lines
const CHAINS: Chain[] = [
  { category: BUILD, icon: 'houses', titles: '街道 社区 商圈 新城 都会 天际线', text: '拥有{n}栋建筑',
    counts: 'buildings', at: go.unlockBuilding, targets: [3, 6, 10, 15, 22, 30] },
  { category: BUILD, icon: 'construction-worker', titles: '小作坊 小公司 中公司 大公司 大集团 托拉斯 巨无霸 满镇都是您的人', text: '员工总数达到{n}人',
    counts: 'staff', at: go.cheapestStaff, targets: [50, 200, 500, 1500, 3000, 6000, 10000, 15000] },
  { category: BUILD, icon: 'brick', titles: '加一层 再加一层 小高层 高层 摩天楼', text: '把一栋建筑升到{n}级',
    counts: 'buildingLevel', at: go.oldestBuilding, targets: [3, 6, 10, 15, 20] },
  { category: BUILD, icon: 'department-store', titles: '头一栋 半条街 整条街 半座城 全城', text: '{n}栋建筑达到10级',
    counts: 'grownBuildings', of: 10, at: go.lowestBuilding, targets: [1, 5, 12, 20, 30] },
  { category: BUILD, icon: 'house-with-garden', titles: '新居 豪宅 庄园 城堡 皇宫', text: '豪宅升到{n}级',
    counts: 'mansionLevel', at: go.mansion, targets: [3, 6, 9, 12, 15] },
  { category: TALENT, icon: 'people-hugging', titles: '三人行 小团队 好班底 梦之队 名人堂 群星 一个都不少', text: '拥有{n}位人才',
    counts: 'talents', at: go.talentExchange, later: { from: 48, at: go.talent }, targets: [3, 8, 15, 25, 35, 48, 60] },
  { category: TALENT, icon: 'graduation-cap', titles: '见习 熟练 资深 专家 大师 宗师 传奇', text: '一位人才达到{n}级',
    counts: 'talentLevel', at: go.talent, targets: [10, 40, 80, 120, 170, 230, 300] },
  { category: TALENT, icon: 'glowing-star', titles: '初露锋芒 崭露头角 独当一面 光芒四射 星光大道', text: '一位人才升到{n}星',
    counts: 'talentStar', at: go.talent, targets: [2, 3, 4, 5, 6] },
  { category: TALENT, icon: 'racing-car', titles: '有车一族 车库 车队 车行 车展', text: '拥有{n}辆座驾',
    counts: 'vehicles', at: go.garage, targets: [1, 5, 12, 25, 50] },
  { category: TALENT, icon: 'wrench', titles: '换机油 改排气 加涡轮 全车重造', text: '一辆座驾强化到{n}级',
    counts: 'vehicleLevel', at: go.garage, targets: [10, 30, 60, 100] },
  { category: RICH, icon: 'high-voltage', titles: '涓涓细流 小溪 江河 大江 大海 汪洋 洪流 海啸', text: '赚钱速度达到{n}金/秒',
    counts: 'goldSpeed', at: go.cheapestStaff, targets: [1e3, 1e4, 1e5, 1e6, 1e7, 1e8, 1e9, 1e10] },
  { category: RICH, icon: 'crown', titles: '全城首富 全省首富 全国首富 全洲首富 世界首富', text: '身份升为{n}',
    counts: 'identity', at: go.identity, targets: [5, 10, 15, 20, 25] },
  { category: ALL, icon: 'world-map', titles: '走出小镇 跨过河湾 平原之风 拨云见日 一览众山 遍地黄金 乘风破浪 不夜之城 极光之下 环球之王', text: '推广闯过{n}关',
    counts: 'stages', at: go.missions, targets: [30, 60, 90, 120, 150, 180, 210, 240, 270, 300] },
  { category: RICH, icon: 'chart-increasing', titles: '天使 投资人 风投 资本家 点金手', text: '累计投资{n}家企业',
    counts: 'companies', at: go.invest, targets: [2, 10, 30, 80, 200] },
  { category: ALL, icon: 'shield', titles: '初试 再试 屡试不爽 身经百炼', text: '通过{n}场商战试炼',
    counts: 'trials', at: go.trials, targets: [1, 5, 12, 20] },
  { category: ALL, icon: 'handshake', titles: '点头之交 老街坊 高朋满座 天下谁人不识君', text: '拥有{n}位好友',
    counts: 'friends', at: go.friends, targets: [1, 5, 10, 20] },
  { category: ALL, icon: 'identification-card', titles: '左膀 右臂 管理层 甩手掌柜', text: '聘请{n}位建筑经理',
    counts: 'managers', at: go.managers, targets: [1, 3, 6, 10] },
  { category: ALL, icon: 'school', titles: '活到老，学到老', text: '送人才去黄铜大学上{n}堂课',
    counts: 'lessons', at: go.college, targets: [1] },
  { category: ALL, icon: 'ship', titles: '海上来信', text: '在贸易战争中出战{n}次',
    counts: 'tradeFights', at: go.tradeWar, targets: [1] },
];

const goal = ({ icon, titles, text, counts, of, at, later }: Chain, target: Amount, step: number): Goal => ({
  title: titles.split(' ')[step]!,
  text: text.replace('{n}', () => (counts === 'identity' ? identityNamed : inWords)(Number(target))),
  icon,
  counts,
  of,
  target,
  at: later && Number(target) >= later.from ? later.at : at,
  reward: prize({ diamonds: 20 + 20 * step }),
});

export const ACHIEVEMENTS = CHAINS.map(chain => ({
  category: chain.category,
  goals: chain.targets.map((target, step) => goal(chain, target, step)),
}));
