import { MINUTE } from '../core/CommonTime';
import { reg } from '../core/registry';
import type { BusinessBoss, TrialBoss } from '../data/rows';
import { fightOut, type Outcome } from './duels';
import type { TalentEntry } from './talents';
import type { UserMgr } from './UserMgr';
import { num } from './values';

export interface TrialFight extends Outcome {
  /** Everybody, the ablest first. */
  talents: TalentEntry[];
  bosses: TrialBoss[];
}

type Challenges = Record<'bussinessBossRemainChallengeTimes' | 'bussinessBossLastRecoverTime', number>;

/** So many are there at once. */
export const mostChallenges = (): number => num(reg.db.BUSSINESS_BOSS_DISPLAY_CHALLENGE_TIME);

/** When one comes back, if there is room for it. */
export const nextChallenge = ({ bussinessBossLastRecoverTime: last }: Challenges): number =>
  last + MINUTE * num(reg.db.BUSSINESS_BOSS_RECOVERY_RATE);

/** Gives back one challenge for each interval that has passed. */
export function regainChallenges(player: Challenges, now: number): void {
  while (player.bussinessBossRemainChallengeTimes < mostChallenges() && nextChallenge(player) <= now) {
    player.bussinessBossLastRecoverTime = nextChallenge(player);
    player.bussinessBossRemainChallengeTimes++;
  }
}

/** All that a player has against the bosses of a trial. Nobody calls out anything. */
export function trialFight(player: UserMgr, trial: BusinessBoss): TrialFight {
  const ranked = player.getTalentListByProfession().map(talent => ({
    talent,
    fighter: { id: talent.talentId, hp: player.getTalentAllAttriValue(talent) },
  }));
  ranked.sort((a, b) => b.fighter.hp - a.fighter.hp || a.fighter.id - b.fighter.id);
  const bosses = Object.values(trial.static ?? {});
  const outcome = fightOut(
    ranked.map(({ fighter }) => fighter),
    bosses.map(({ id, hp }) => ({ id, hp: Number(hp) })),
  );
  return { ...outcome, talents: ranked.map(({ talent }) => talent), bosses };
}
