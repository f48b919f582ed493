import type { RichBattle, SystemNotice, Table } from '../../src/data/rows';
import { keyed, numbered, round } from './table';

/** Streets of the rich, from the outskirts to the centre. Each has the same twelve houses. */
// biome-ignore format: one street a line
const STREETS: { name: string; seats: number; strength: number; rate: number; step: number }[] = [
  { name: '梧桐路', seats: 20, strength: 1e3, rate: 20, step: 1 },
  { name: '银杏街', seats: 15, strength: 5e3, rate: 40, step: 2 },
  { name: '黄铜大道', seats: 10, strength: 2.5e4, rate: 70, step: 4 },
  { name: '钟楼广场', seats: 8, strength: 1e5, rate: 110, step: 7 },
  { name: '云顶山庄', seats: 5, strength: 4e5, rate: 160, step: 12 },
];
const HOUSES = '茶楼 当铺 钱庄 戏院 码头 画廊 酒窖 马场 花园 俱乐部 宴会厅 金库'.split(' ');

const FIRST = 1001;

/** Every seat is numbered through all houses in turn: new ones belong at the end. */
export const RichBattleDB: Table<RichBattle> = keyed(
  'ID',
  STREETS.flatMap(({ name, seats, strength, rate, step }, street) =>
    HOUSES.map((house, index) => ({
      ID: FIRST + street * HOUSES.length + index,
      name: `${name}${house}`,
      icon: `house_${street * HOUSES.length + index + 1}`,
      capacity: seats,
      attriLimit: Number(round(strength * (1 + index / 4))),
      goldSpeed: rate + 2 * index,
      goldSpeedincrement: step,
    })),
  ),
);

const TALK = [
  '这把椅子，我坐热了。',
  '起来，轮到我了。',
  '我只是来喝杯茶，喝很久的那种。',
  '席位不大，胸怀很大。',
  '有话好说，别动我的靠垫。',
];

export const RichBattleTalkDB: Table<SystemNotice> = numbered(TALK.map(content => ({ content })));
