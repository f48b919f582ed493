import type { Fighter } from './duels';
import { type HeldSkill, skillsOf } from './talentFormulas';
import type { TalentEntry } from './talents';
import type { UserMgr } from './UserMgr';
import { sum } from './values';

/** What talents call out before a fight: it lifts the spirits of their own, or scares the others. */

const [CHEER, SCARE] = [3, 4];
const IN_BATTLE = 2;

export interface Call {
  name: string;
  isCheer: boolean;
  percent: number;
  /** Talent ids, in the order of their team. */
  targets: number[];
}

export interface Caller {
  talentId: number;
  calls: Call[];
}

/** Whoever reaches nobody but himself keeps quiet. */
export function callersOf(player: UserMgr, team: TalentEntry[], rivals: TalentEntry[]): Caller[] {
  const callers = team.map(talent => ({
    talentId: talent.talentId,
    calls: skillsOf(talent)
      .filter(isCall)
      .map(skill => callOf(player, skill, skill.static.type === CHEER ? team : rivals))
      .filter(({ targets }) => targets.length > 0),
  }));
  return callers.filter(({ talentId, calls }) =>
    calls.some(({ isCheer, targets }) => !isCheer || targets.some(id => id !== talentId)),
  );
}

export const isBattleSkill = ({ static: row }: HeldSkill) => row.effectType === IN_BATTLE;

const isCall = (skill: HeldSkill) =>
  isBattleSkill(skill) && skill.lv > 0 && (skill.static.type === CHEER || skill.static.type === SCARE);

function callOf(player: UserMgr, skill: HeldSkill, team: TalentEntry[]): Call {
  const { name, type, param1, param2 } = skill.static;
  const isReached = ({ static: row }: TalentEntry) => row?.sex === param1 || row?.type === param2;
  return {
    name,
    isCheer: type === CHEER,
    percent: player.getTalentSkillAddPer(skill),
    targets: team.filter(isReached).map(({ talentId }) => talentId),
  };
}

/** A team as it steps into the ring. `percent` is what else has raised its abilities. */
export function fightersOf(
  player: UserMgr,
  team: TalentEntry[],
  own: Caller[],
  others: Caller[],
  percent = 0,
): Fighter[] {
  const cheers = own.flatMap(({ calls }) => calls).filter(call => call.isCheer);
  const scares = others.flatMap(({ calls }) => calls).filter(call => !call.isCheer);
  return team.map(talent => {
    const { talentId: id } = talent;
    const effect = (calls: Call[]) => sum(calls.filter(call => call.targets.includes(id)).map(call => call.percent));
    const share = (100 + percent + effect(cheers) - effect(scares)) / 100;
    return { id, hp: Math.max(1, Math.floor(player.getTalentAllAttriValue(talent) * share)) };
  });
}
