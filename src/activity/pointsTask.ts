/*
 * Fits tasks that pay points into the common progress row. The state decides what a tap does: it
 * claims when there is something to claim, and otherwise leads to where the task is done.
 */
import { taskStateType } from '../core/enums/home';
import { reg } from '../core/registry';
import { Label, type Vec2 } from '../engine';
import { bindUnder } from '../ui/bind';
import { entriesOf } from '../ui/common/prizes';
import { isStillClaiming, noteClaim } from '../ui/features/claims';
import type { Progress, ProgressRow } from '../ui/widgets/rows';

const { OPEN, CLAIMED, CLAIMABLE } = taskStateType;
const NAMES = { [OPEN]: 'open', [CLAIMED]: 'claimed', [CLAIMABLE]: 'claimable' } as const;

interface PointsTask extends Omit<Progress, 'state' | 'tap'> {
  state: number;
  points: number;
  claim(from: Vec2): void;
  /** Absent where nothing leads. */
  go: (() => void) | null;
}

/** A task that pays points, too. */
export function showTask(row: ProgressRow, { state, points, claim, go, ...task }: PointsTask): void {
  // The claim is noted first, so that a quick second tap, meeting `leave` by then, doesn't carry
  // the player off.
  const take = (from: Vec2) => {
    noteClaim();
    claim(from);
  };
  const leave = go && (() => isStillClaiming() || go());
  row.show({ ...task, state: NAMES[state]!, tap: state === CLAIMABLE ? take : leave });
  bindUnder(row.node, 'pointsLab', Label).text = points;
}

/** The gift of somebody who is a prize: the first one that it names. */
export function aptitudeOf(prize: string | undefined): number | string {
  // Without a prize there is no entry, and the result is an empty text unless the table has a row
  // 0.
  const [entry] = entriesOf(prize);
  return reg.db.TalentDB[entry?.typeId ?? 0]?.qualification ?? '';
}
