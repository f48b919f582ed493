import { lotteries } from '../../server/requests/lotteries';
import { offers } from '../../server/requests/offers';
import { DAY } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import type { Activity, ActivityCondition } from '../../src/data/rows';

/** How far the player is, and the places of the tiers that he has had. */
interface Progress {
  value?: string;
  taken?: number[];
}

/** Holds everything that is ever sold for a time at once, for pictures. Progress goes by the name of an activity. */
export function holdOffers(progress: Record<string, Progress> = {}): void {
  const { db, time, userMgr } = reg;
  const now = time.getServerTime();
  const date = (days: number) => time.TimeToDateHang(now + days * DAY, 2)!;
  const [begin, end] = [date(-2), date(2.4)];
  const windows = { beginShowTime: begin, beginTime: begin, endTime: end, endShowTime: end };
  const all = [...(lotteries.timed ?? []), ...(offers.timed ?? [])];
  const rows = all.map(({ id, tiers: _, ...row }) => ({ ...row, ...windows, activityId: id }) as unknown as Activity);
  const conditions = all.flatMap(({ id, tiers }) =>
    tiers.map((tier, place) => ({ ...tier, activityId: id, conditionId: 100 * id + place }) as ActivityCondition),
  );
  db.ActivityDB = Object.fromEntries(rows.map(row => [row.activityId, row]));
  db.ActivityConditionDB = Object.fromEntries(conditions.map(row => [row.conditionId, row]));
  userMgr.activitys = Object.fromEntries(
    all.map(({ id, activityName, tiers }) => {
      const { value = '0', taken = [] } = progress[activityName ?? ''] ?? {};
      const list = tiers.map((_, place) => ({
        conditionId: 100 * id + place,
        value,
        isGetReward: taken.includes(place),
        startTime: taken.includes(place) ? now : 0,
      }));
      return [id, list];
    }),
  );
}
