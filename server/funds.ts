import type { Player } from './player';
import type { Session } from './Session';

declare module './player' {
  interface Player {
    /** The day whose reward of the identity fund he took last. */
    fundDay: string;
  }
}

/** The identity fund pays every day, on top of its tiers. */
export const isFundDue = ({ day, fundDay, identityFundEndTime }: Player, now: number): boolean =>
  identityFundEndTime >= now && fundDay !== day;

export const tellFundDay = (session: Session): void =>
  session.push('M_ID_IDENTITY_FUN_DAILY_REWARD', { hasReward: isFundDue(session.player, session.game.now()) });
