import { CommonSort } from '../core/CommonSort';
import type { ActivityCondition, Prize } from '../data/rows';
import type { UserMgr } from './UserMgr';
import { num } from './values';

/** What some places of a board win. */
export interface Tier {
  /** `last` is -1 for everybody who took part. */
  first: number;
  last: number;
  reward: Prize;
  /** Of a union: its president, or everybody else. */
  isPresident?: boolean;
}

/** The last place of a tier that is for all who took part. */
export const EVERYBODY = -1;
/** Types of condition from here on are for presidents. */
const PRESIDENTS = 50;
/** But for this one, which is for all others at a festival. */
const FESTIVE_MEMBERS = 59;

/** The hall of fame that the winner enters, by the race's type of condition. */
const HALLS: Record<number, number> = {
  22: 1,
  17: 2,
  24: 3,
  20: 4,
  41: 5,
  25: 6,
  40: 7,
  52: 7,
  26: 8,
  50: 8,
  27: 9,
  51: 9,
};

export const hallOf = ([first]: readonly ActivityCondition[]): number | undefined => HALLS[num(first?.type)];

/** The rows of a race between players: each names its last place. */
export function playerTiers(rows: readonly ActivityCondition[]): Tier[] {
  const lasts = rows.map(row => num(row.param3));
  return rows.map(({ reward }, i) => ({ first: (lasts[i - 1] ?? 0) + 1, last: lasts[i]!, reward }));
}

export function unionTiers(rows: readonly ActivityCondition[]): Tier[] {
  return [...rows].sort(CommonSort.unionRankSort).map(({ type, param2, param3, reward }) => ({
    first: num(param2),
    last: num(param3),
    reward,
    isPresident: num(type) >= PRESIDENTS && num(type) !== FESTIVE_MEMBERS,
  }));
}

/** Those of the business war's season that holds the time. */
export const seasonTiers = (player: UserMgr, time: number): Tier[] =>
  player.getRankAwardList(time).map(({ minRank, maxRank, reward }) => {
    const [first, last] = [num(minRank), num(maxRank)];
    return { first, last: first < 0 ? EVERYBODY : last, reward };
  });

/** What a place wins; below the last tier, or without a place, what everybody gets. */
export function rewardOf(tiers: readonly Tier[], rank: number, isPresident?: boolean): Prize {
  const own = tiers.filter(tier => tier.isPresident === isPresident);
  const won = own.find(({ last }) => rank >= 1 && rank <= last) ?? own.find(({ last }) => last === EVERYBODY);
  return won?.reward ?? '';
}
