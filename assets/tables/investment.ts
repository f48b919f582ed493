import type {
  Caption,
  Cooperation,
  InvestLevel,
  InvestName,
  InvestScale,
  StrategyLevel,
  Table,
} from '../../src/data/rows';
import { INDUSTRIES } from './industries';
import { keyed, numbered, round } from './table';

export const InvestDB: Table<Caption> = keyed(
  'id',
  INDUSTRIES.map(({ id, name }) => ({ id, name })),
);

const SITE_LEVELS = 12;

/** Training sites: what the next level costs in strategy cards, and what one course teaches. */
export const InvestLevelDB: Table<InvestLevel> = numbered(
  Array.from({ length: SITE_LEVELS }, (_, index) => ({
    level: index + 1,
    upgrade: index < SITE_LEVELS - 1 ? 5 + 5 * index * (index + 1) : 0,
    addExperience: Number(round(150 * 1.35 ** index)),
  })),
);

const STRATEGY_LEVELS = 12;

/** The first level is there from the start. */
export const StrategyLevelDB: Table<StrategyLevel> = numbered(
  Array.from({ length: STRATEGY_LEVELS }, (_, index) => ({
    level: index + 1,
    consume: 5 * index * (index + 1),
    addition: Number((1 + 0.2 * index).toFixed(1)),
  })),
);

export const CooperationDB: Table<Cooperation> = numbered(
  Array.from({ length: STRATEGY_LEVELS }, (_, index) => ({
    consume: [...INDUSTRIES.slice(index % 5, (index % 5) + 3).map(({ card }) => card), 2 + index].join(';'),
    addition: 20 * (index + 1),
  })),
);

// biome-ignore format: one scale a line
const SCALES: [name: string, goldspeed: number][] = [
  ['作坊', 1e4],
  ['小微', 1e5],
  ['小型', 1e6],
  ['中型', 1e7],
  ['大型', 1e8],
  ['集团', 1e9],
  ['跨国', 1e10],
  ['巨头', 1e12],
];

export const InvestScaleDB: Table<InvestScale> = numbered(
  SCALES.map(([name, goldspeed], index) => ({
    id: index + 1,
    name,
    goldspeed,
    productCardLv: 1,
    needCardNum: 1 + index,
    cooperationAddCardNum: 1 + index,
  })),
);

/** A founder in a hurry takes one of these. */
const FRONT = '云 星 金 木 海 山 风 青 红 白 蓝 大 小 飞 老 新 甜 暖 快 慢 橙 橡 松 铜'.split(' ');
const BACK = '帆 桥 象 船 塔 鹿 鲸 叶 灯 铃 果 石'.split(' ');

export const InvestNameDB: Table<InvestName> = Object.fromEntries(
  FRONT.flatMap((front, row) => BACK.filter((_, column) => (row + column) % 3 === 0).map(back => front + back)).map(
    (name, index) => [name, { id: index + 1 }],
  ),
);
