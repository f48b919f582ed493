import type { BusinessBoss, TrialBoss } from '../data/rows';
import { fightOut, type Outcome } from './duels';
import type { TalentEntry } from './talents';
import type { UserMgr } from './UserMgr';

interface TrialFight extends Outcome {
  /** Everybody, the ablest first. */
  talents: TalentEntry[];
  bosses: TrialBoss[];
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
