import { reg } from '../core/registry';
import type { activityConditionTemp } from '../net/records';
import { type ActivityEntry, tierState } from '../player/activities';
import type { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { ProgressRow } from '../ui/widgets/rows';

/** Every tier of an activity, what is still to be claimed in front. */
export function recordsOf({ activityId, list }: ActivityEntry): activityConditionTemp[] {
  return reg.sort.activityRewardListSort(reg.userMgr.getActivityListDefaultData(activityId, list));
}

/** Lists tiers, each with the way to its prize. */
export function showTiers(list: ScrollViewEx, records: activityConditionTemp[]): void {
  fillList(list, {
    row: ProgressRow,
    records: () => records,
    fill(row, record) {
      const tier = reg.db.ActivityConditionDB[record.conditionId];
      if (!tier) return;
      const { activityId, conditionId, titie, reward, param3 } = tier;
      row.show({
        title: titie,
        prizes: reward,
        value: record.value,
        target: param3,
        state: tierState(record),
        tap: from => reg.userMgr.sendActivityGetRewardMsg(activityId, conditionId, reward, from),
      });
    },
  });
}

/** The clock may pass a beginning or an end before the server's list comes. */
export const isSame = (shown: ActivityEntry[], current: ActivityEntry[]): boolean =>
  shown.map(({ activityId }) => activityId).join() === current.map(({ activityId }) => activityId).join();
