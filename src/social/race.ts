import { reg } from '../core/registry';
import type { ActivityCondition } from '../data/rows';
import { UNION_BOARD } from '../player/activities';
import { num } from '../player/values';
import { getPassLevelStr } from '../ui/features/boards';
import type { Race } from '../ui/openers/ranks';

/** The values of such a race are stages of the tour. */
const STAGES = 22;

export const conditionsOf = ({ activityId }: Race): ActivityCondition[] =>
  reg.db.getDbListBySearch(reg.db.ActivityConditionDB, { activityId });

export function valueText(race: Race, value: string | null | undefined): string {
  if (num(conditionsOf(race)[0]?.type) === STAGES) return getPassLevelStr(num(value));
  return reg.arith.getCostStrUnitNumber(value || 0) + race.static.unit;
}

/** An open screen has the race as it was: since then it may have begun, and the player gone on. */
export function catchUp(race: Race): void {
  race.list = reg.userMgr.activitys?.[race.activityId] ?? race.list;
}

/** How far the player is, and in a race of unions his union, as its place says. */
export function ownValueText(race: Race): string {
  if (!race.list) return reg.lang.get('common_rank_title3');
  const isUnions = race.static.childType === UNION_BOARD;
  const value = isUnions ? reg.userMgr.rankList[race.activityId]?.value : race.list[0]?.value;
  return value ? valueText(race, value) : `0${race.static.unit}`;
}
