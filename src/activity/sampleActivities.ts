/*
 * Builds activities out of short descriptions and puts them where the client keeps those from the
 * server. `tiersOf` writes the tiers, and `hold` spreads each sample over two tables and the
 * player's own records, which are joined by their ids.
 */
import { DAY } from '../core/CommonTime';
import { reg } from '../core/registry';
import type { Activity } from '../data/rows';
import { num } from '../player/values';

/** Activities for the pictures of the screens that show them. */

export interface SampleActivity {
  row: Partial<Activity>;
  /** In days from now. */
  begins?: number;
  ends?: number;
  value?: string;
  tiers: [title: string, target: string | number, reward: string, isTaken?: boolean][];
}

const PRIZES = [
  '100002=50;300005=3;310002=10',
  '100002=80;370004=10;310002=20;300005=5;310001=5',
  '100002=120;370038=5',
];

/** Tiers that only differ in their target. */
export const tiersOf = (title: string, targets: (string | number)[], taken = 0): SampleActivity['tiers'] =>
  targets.map((target, index) => [
    title.replace('{0}', reg.arith.getCostStrUnitNumber(target)),
    target,
    PRIZES[index % PRIZES.length]!,
    index < taken,
  ]);

/** Puts them into the player's hands, as the server's list does. */
export function hold(samples: SampleActivity[]): void {
  const { db, userMgr, time } = reg;
  const date = (days: number) => time.TimeToDateHang(time.getServerTime() + days * DAY, 2)!;
  // What was there is replaced, so a second call leaves nothing of the first.
  db.ActivityDB = {};
  db.ActivityConditionDB = {};
  userMgr.activitys = {};
  for (const [index, { row, begins = -1, ends = 2.4, value = '0', tiers }] of samples.entries()) {
    const activityId = 1001 + index;
    // By default it began a day ago and ends in 2.4 days. It is shown a day longer on either side.
    const windows = {
      beginShowTime: date(begins - 1),
      beginTime: date(begins),
      endTime: date(ends),
      endShowTime: date(ends + 1),
    };
    // A sample may set its own `childType` and `unit`, but the id and the dates come last and
    // can't be overridden.
    db.ActivityDB[activityId] = { childType: index + 1, unit: '', ...row, activityId, ...windows } as Activity;
    for (const [place, [titie, param3, reward]] of tiers.entries()) {
      // The third tier of activity 1001 gets 100102. The player's records below must count in the
      // same way.
      const conditionId = 100 * activityId + place;
      db.ActivityConditionDB[conditionId] = { conditionId, activityId, titie, param3, reward } as never;
    }
    userMgr.activitys[activityId] = tiers.map(([, , , isTaken = false], place) => ({
      conditionId: 100 * activityId + place,
      value,
      isGetReward: isTaken,
      startTime: num(isTaken),
    }));
  }
}
