/*
 * Supplies lists of union monsters for the popup: by default two without blood, one wounded and
 * two not yet opened.
 */
import { reg } from '../core/registry';
import { belong } from './sampleUnion';

/**
 * The part is the share of full blood that is left: 0.375 of 1000 would give 375.
 */
const boss = (bossId: number, isOpen: number, part: number, resetTimes = 0) => ({
  bossId,
  isOpen,
  remainBlood: Math.round(reg.db.UnionBoss[bossId]!.qualification * part),
  resetTimes,
});

export default (): void => {
  belong();
  const unionBossList = [boss(1, 1, 0, 3), boss(2, 1, 0, 1), boss(3, 1, 0.375), boss(4, 0, 1), boss(5, 0, 1)];
  reg.userMgr.syncUnionBossList({ ret: 0, unionBossList });
};

/** A young union, whose next monster is still locked. */
export const young = (): void => {
  belong(1, { experience: 1000 });
  // Cleared first, so that nothing of an earlier list can remain.
  reg.userMgr.unionBossList = null;
  reg.userMgr.syncUnionBossList({ ret: 0, unionBossList: [boss(1, 0, 1), boss(2, 0, 1)] });
};
