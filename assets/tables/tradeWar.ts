import type { Table, WorldBoss, WorldBossRank } from '../../src/data/rows';
import { prize } from './ids';

const GROUPS = 5;
const SECTIONS = 4;
const WAVES = 12;

/** Hit points of the first boss by group; one talent strikes at a time. */
const FIRST_BLOOD = [2e3, 1e4, 5e4, 2.5e5, 1e6];
const GROWTH = 1.35;

const groups = Array.from({ length: GROUPS }, (_, index) => index + 1);
const sections = Array.from({ length: SECTIONS }, (_, index) => index + 1);

export const WorldBossDB: Table<WorldBoss> = Object.fromEntries(
  groups.map(group => [
    group,
    {
      bossList: sections.flatMap(section =>
        Array.from({ length: WAVES }, (_, wave) => ({
          bossId: section * 100 + wave + 1,
          type: section,
          bossBlood: Math.round((FIRST_BLOOD[group - 1]! * GROWTH ** wave) / 100) * 100,
        })),
      ),
    },
  ]),
);

const LAST = 999999;
const BANDS: [first: number, last: number, share: number][] = [
  [1, 1, 10],
  [2, 3, 8],
  [4, 10, 6],
  [11, 50, 4],
  [51, 200, 2],
  [201, LAST, 1],
];

export const WorldBossRankDB: Table<WorldBossRank> = Object.fromEntries(
  sections.flatMap(section =>
    groups.map(group => [
      1000 * section + group,
      {
        rankList: BANDS.map(([first, last, share]) => ({
          rank: [first, last] as [number, number],
          reward: prize({ talentExp: 1000 * share * 4 ** (group - 1), tradeCoins: 20 * share * group }),
        })),
      },
    ]),
  ),
);
