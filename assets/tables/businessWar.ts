import type { ConsortiumActivity, ConsortiumAward, ConsortiumBuff, Param, Table } from '../../src/data/rows';
import { prize } from './ids';
import { numbered } from './table';

const SEASON = 1;
const TAKING_PART = -1;

/** The war is settled every week, always for the same prizes. */
export const ConsortiumActivityDB: Table<ConsortiumActivity> = numbered([
  { activityId: SEASON, beginDate: '2020.01.01', endDate: '2099.01.01' },
]);

// biome-ignore format: one band a line
const BANDS: [minRank: number, maxRank: number, reward: string][] = [
  [1, 1, prize({ diamonds: 1000, warCoins: 2000, doctorate: 5 })],
  [2, 2, prize({ diamonds: 800, warCoins: 1600, doctorate: 4 })],
  [3, 3, prize({ diamonds: 600, warCoins: 1300, doctorate: 3 })],
  [4, 10, prize({ diamonds: 400, warCoins: 1000, diploma: 10 })],
  [11, 30, prize({ diamonds: 250, warCoins: 700, diploma: 6 })],
  [31, 100, prize({ diamonds: 150, warCoins: 400, diploma: 3 })],
  [TAKING_PART, TAKING_PART, prize({ diamonds: 50, warCoins: 150 })],
];

export const ConsortiumAwardDB: Table<ConsortiumAward> = numbered(
  BANDS.map(([minRank, maxRank, reward]) => ({ activityId: SEASON, minRank, maxRank, reward })),
);

/** Cheering up the lineup: nothing yet, then dearer each time. */
export const ConsortiumBuffDB: Table<ConsortiumBuff> = numbered(
  [
    { attributeAddition: 0, costGold: 0 },
    { attributeAddition: 50, costGold: 2000 },
    { attributeAddition: 100, costGold: 6000 },
    { attributeAddition: 150, costGold: 15000 },
    { attributeAddition: 200, costGold: 40000 },
    { attributeAddition: 300, costGold: 100000 },
  ],
  0,
);

export const ConsortiumConfigDB: Table<Param> = { SEASON_DAYS: { value: '7' }, LINEUP: { value: '6' } };
