import { rankCrossType } from '../core/enums/social';
import { reg } from '../core/registry';

export const heldBoard = (type: number, scope: number) =>
  scope === rankCrossType.CROSS ? reg.userMgr.crossRankList[type] : reg.userMgr.rankList[type];

/** The bit of a board in `worshipTimes`. */
export const statueOf = (type: number, scope: number): number => reg.enum.getMoBeiIndexByRankType(type, scope) ?? 0;

export const hasWorshipped = (statue: number) => (reg.userMgr.worshipTimes & (2 ** statue)) !== 0;

/** Somebody is on the board, and nobody there was worshipped today. */
export function canWorship(type: number, scope: number): boolean {
  const isLeft = reg.userMgr.worshipTimes >= 0 && !hasWorshipped(statueOf(type, scope));
  return isLeft && Boolean(heldBoard(type, scope)?.list.length);
}
