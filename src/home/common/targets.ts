import { reg } from '../../core/registry';
import type { buildingTemp } from '../../net/records';
import { FIRST_BUILDING } from '../../player/buildings';
import type { TalentEntry } from '../../player/talents';
import { num } from '../../player/values';

/** What of the player's own a way leads to. Lists are walked in the order of their ids. */

/** Ways carry the ids of buildings, or smaller numbers that mean none. */
const SMALLEST_ID = 10_000;

const wanted = (id: unknown): number => (Number(id) > SMALLEST_ID ? Number(id) : 0);
const owned = (): buildingTemp[] => Object.values(reg.userMgr.buildList);

/** The building that is asked for, or else the plot that can be built on next. */
export function plotToUnlock(id: unknown): number | null {
  const { db, userMgr } = reg;
  if (userMgr.buildList[wanted(id)]) return wanted(id);
  const next = userMgr.getLastCanBuildId();
  return next <= num(db.UNLOCK_SPACE_BUILD_ID) && db.BuildBaseDB[next] ? next : null;
}

export function buildingToStaff(id: unknown): number {
  return reg.db.BuildBaseDB[wanted(id)] ? wanted(id) : (owned()[0]?.buildingId ?? FIRST_BUILDING);
}

/** The last one that can still grow. */
export function buildingToGrow(): number | null {
  return owned().findLast(({ level }) => level < reg.userMgr.buildMaxLevel)?.buildingId ?? null;
}

/** Where the next member of staff costs least; any while the gold covers none. */
export function cheapestToHire(): number | null {
  const { arith, userMgr } = reg;
  const offers = owned()
    .map(({ buildingId }) => ({ buildingId, cost: userMgr.getBuildNextCost(buildingId) }))
    .filter(({ cost }) => num(cost) > 0);
  const isBetter = (cost: string | number, best: string | number) =>
    arith.isBigSame(userMgr.gold, cost) && arith.isBigSame(best, cost);
  return (
    offers.reduce<(typeof offers)[0] | null>(
      (best, offer) => (!best || isBetter(offer.cost, best.cost) ? offer : best),
      null,
    )?.buildingId ?? null
  );
}

/** Where some are to reach a level, the one that lacks least of it: who raised the lowest would raise them all. */
export function buildingToRaise(level: unknown): number | null {
  const below = owned().filter(building => building.level < Number(level));
  const [nearest] = below.sort((a, b) => b.level - a.level);
  return nearest?.buildingId ?? lowestToUpgrade();
}

/** The lowest one whose next level can be paid; the first while none can. */
function lowestToUpgrade(): number | null {
  const ready = owned().filter(({ buildingId }) => reg.userMgr.getBuildIsCanUpdateLv(buildingId));
  const [lowest = owned()[0]] = ready.sort((a, b) => a.level - b.level);
  return lowest?.buildingId ?? null;
}

/** The lowest one whose next level or star can be paid. */
export function lowestTalent(): TalentEntry | null {
  const { userMgr } = reg;
  const ready = Object.values(userMgr.talentList).filter(talent => userMgr.getTalentIsCanUpdateOrTuPo(talent));
  return ready.sort((a, b) => a.level - b.level)[0] ?? null;
}
