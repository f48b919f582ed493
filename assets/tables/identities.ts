import type { InvestTeamLevel, Status, Table, Title } from '../../src/data/rows';
import { prize } from './ids';
import { talentId, WITH_IDENTITY } from './joining';
import { keyed, numbered, round } from './table';

/** Five rungs for each kind of place, from the city to the world, and the gold speed that lifts one to the next. */
// biome-ignore format: one rung a line
const LADDER: [name: string, speed: number][] = [
  ['摆摊新秀', 150],
  ['小店掌柜', 1000],
  ['街坊红人', 7500],
  ['商圈能人', 4e4],
  ['纳税大户', 1.2e5],
  ['首富', 2.95e5],
  ['创业标兵', 1.2e6],
  ['连锁大王', 3e6],
  ['地产新贵', 4.9e6],
  ['商会贵宾', 7.9e6],
  ['首富', 1.3e7],
  ['封面人物', 2.1e7],
  ['行业领袖', 3.3e7],
  ['资本高手', 5.4e7],
  ['商业巨子', 8.8e7],
  ['首富', 1.4e8],
  ['贸易大使', 2.3e8],
  ['金融船长', 3.7e8],
  ['商界教父', 6.1e8],
  ['无冕之王', 9.8e8],
  ['首富', 1.6e9],
  ['传奇商人', 2.6e9],
  ['财富象征', 4.2e9],
  ['经济引擎', 5.5e9],
  ['活着的传说', 7.1e9],
  ['首富', 0],
];

const WORLD = 5;
const place = (rung: number) => Math.min(WORLD, 1 + Math.floor(Math.max(0, rung - 1) / 5));

const REALMS = ['全城', '全省', '全国', '全洲', '世界'];

/** The top rungs of all places share their name, so that each is told with its place. */
export function identityNamed(rung: number): string {
  const [name] = LADDER[rung]!;
  const isTop = rung > 0 && rung % 5 === 0;
  return `${isTop ? REALMS[place(rung) - 1] : ''}“${name}”`;
}

/** Hiring by tens, faster battles, and talents ten levels at a time. In stages speed comes with the first payment. */
const PRIVILEGES: [rung: number, name: string][] = [
  [2, '十连招募'],
  [4, '战斗加速(关卡除外)'],
  [6, '人才十连升'],
];

const investing = (rung: number): InvestTeamLevel => ({
  lv: rung + 1,
  singleGold: round(Math.max(60, 4 * (LADDER[rung - 1]?.[1] ?? 0))),
  addTalentExp: Number(round(100 * 1.4 ** rung)),
  investmentTimes: 20 + 2 * rung,
  investmentCoolTime: 60,
});

function perks(rung: number): string {
  const { addTalentExp, investmentTimes } = investing(rung);
  const lines = [
    `每次投资获得<color=#158209>${addTalentExp}</color>人才经验`,
    `投资次数上限<color=#158209>${investmentTimes}</color>次`,
  ];
  for (const [from, name] of PRIVILEGES) if (rung >= from) lines.push(`已开启<color=#158209>${name}</color>`);
  return lines.join('<br/>');
}

export const StatusDB: Table<Status> = keyed(
  'ID',
  LADDER.map(([name, goldSpeed], rung) => ({
    ID: rung,
    name,
    placeType: place(rung),
    icon: place(rung),
    backcolor: place(rung),
    tenAddtalent: PRIVILEGES.map(([from]) => (rung >= from ? 1 : 0)).join(';'),
    goldSpeed,
    reward: prize({ diamonds: 10 + 5 * rung, investCard: 1 + Math.floor(rung / 5) }),
    description: perks(rung),
    unlockTalent: WITH_IDENTITY[rung] ? talentId(WITH_IDENTITY[rung]) : 0,
    investmentId: rung + 1,
    forumExp: 10 + 5 * rung,
  })),
);

export const InvestTeamLvDb: Table<InvestTeamLevel> = numbered(LADDER.map((_, rung) => investing(rung)));

const BY_SPEED = 1;
const BY_RANK = 2;

/** Titles by gold speed, then those of the first three on the boards. */
export const TitleDB: Table<Title> = numbered([
  ...[0, 1e4, 1e6, 1e8, 1e9, 1e10].map(conditionValue => ({ conditionType: BY_SPEED, conditionValue })),
  ...[3, 2, 1].map(conditionValue => ({ conditionType: BY_RANK, conditionValue })),
]);
