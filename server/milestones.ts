import { prize } from '../assets/tables/ids';
import { reg } from '../src/core/registry';
import { earn } from './purse';
import type { Session } from './Session';

/** How many milestones lie at or below a gold speed. */
export const milestonesUpTo = (speed: string): number =>
  reg.db.goldSpeedRewards.filter(milestone => reg.arith.isBigSame(speed, milestone.speed)).length;

/** Each milestone of the gold speed is worth a party, once, and some diamonds. */
export function celebrate(session: Session): void {
  const { player } = session;
  const reached = milestonesUpTo(player.goldSpeed);
  while (player.milestones < reached) {
    earn(session, prize({ diamonds: reg.db.goldSpeedRewards[player.milestones]!.diamond }));
    player.milestones++;
    session.push('M_ID_SYNC_GOLDSPEED_ACHIEVE', { curRewardIndex: player.milestones });
  }
}
