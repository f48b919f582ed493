import { reg } from '../core/registry';
import type { Talent } from '../data/rows';
import { type HeldSkill, skillIds, skillsOf } from './talentFormulas';
import type { UserMgr } from './UserMgr';
import { sum } from './values';

export interface SkillOwners {
  /** Talent ids. */
  talent: number[];
  /** Slot of the skill, from 0. */
  pos: number[];
}

/** With so many talents the text about a building promises nothing more. */
const SHOWN_LIMIT = 4;
const BUILDING_SKILL = 1;
const ALL_QUALITIES = 5;

/** Talents at work in buildings and companies: who may, and what they add. */
export class Hiring {
  static readonly resets: (keyof Hiring)[] = [];

  /** In hundredths. A building skill serves every building up to the one that it names. */
  getTalenSkillBuildAdd(this: UserMgr, buildingId: number): number {
    const serves = ({ pos, static: { param1 } }: HeldSkill) => pos === 0 && param1 >= buildingId;
    return bonusOf(this, this.buildList[buildingId]?.talentIds, serves, reg.db.buildTalentAdds);
  }

  /** In hundredths. An investment skill serves the one investment that it names. */
  getTalenSkillInvestAdd(this: UserMgr, investmentId: number): number {
    const serves = (skill: HeldSkill) => skill.static.param1 === investmentId;
    return bonusOf(this, this.investLevelList[investmentId]?.talentIds, serves, reg.db.expandTalentAdds);
  }

  /** The bonus for several talents at one place: number, rate, and all its tiers. Give one of the two ids. */
  getTalentEmployAddDesc(
    this: UserMgr,
    buildingId: number | null,
    investmentId: number | null,
    count?: number,
  ): { str: [string, string]; desc: string } {
    const { db, lang } = reg;
    const hired = (place: { talentIds: number[] } | undefined) => place?.talentIds.length ?? 0;
    const { tiers, current, limit } = buildingId
      ? { tiers: db.buildTalentAdds, current: count ?? hired(this.buildList[buildingId]), limit: SHOWN_LIMIT }
      : {
          tiers: db.expandTalentAdds,
          current: hired(this.investLevelList[investmentId ?? 0]),
          limit: count ?? this.getTalentAndSkillById(investmentId ?? 0).talent.length,
        };
    const counts = Object.keys(tiers).map(Number);
    const rate = (tier: number) => (tiers[tier] ?? 0) / 100;

    const next = tiers[current] === undefined ? counts[0]! : current + 1;
    const isTop = tiers[current] !== undefined && (current === counts.at(-1) || current === limit);
    const str: [string, string] = isTop
      ? [lang.get('JZ_talents_count_desc1', current), lang.get('JZ_extra_add_rate_desc1', rate(current))]
      : [
          lang.get('JZ_talents_count_desc', current, next),
          lang.get('JZ_extra_add_rate_desc', rate(current), rate(next)),
        ];
    const lines = counts
      .filter(tier => tier <= limit)
      .map(tier => {
        const state = lang.get(tier === current ? 'JZ_active' : 'JZ_unactive');
        return `${lang.get('JZ_extra_add_rate_desc2', tier, rate(tier))}${state}<br/>`;
      });
    return { str, desc: lang.get('JZ_employee_much_extra_add_desc') + lines.join('') };
  }

  /** All talents with the skill that serves the building or investment. */
  getTalentAndSkillById(this: UserMgr, targetId: number): SkillOwners {
    const { db } = reg;
    const skill = db.getDbDataBySearch(db.TalentSkillDB, { param1: targetId });
    const owners = skill
      ? Object.values(db.TalentDB)
          .map(row => ({ id: row.Id, pos: skillIds(row).indexOf(skill.id) }))
          .filter(owner => owner.pos >= 0)
      : [];
    return { talent: owners.map(owner => owner.id), pos: owners.map(owner => owner.pos) };
  }

  /** Who may work in the building, owned or not, as ids or as rows, and the lowest quality among them. */
  getBuildTalenAddSkillById(this: UserMgr, buildingId: number, asRows?: false, quality?: number): Candidates<number>;
  getBuildTalenAddSkillById(this: UserMgr, buildingId: number, asRows: true, quality?: number): Candidates<Talent>;
  getBuildTalenAddSkillById(
    this: UserMgr,
    buildingId: number,
    asRows = false,
    quality = ALL_QUALITIES,
  ): Candidates<number | Talent> {
    const { db } = reg;
    const skills = db.getDbListBySearch(db.TalentSkillDB, { type: BUILDING_SKILL });
    const serving = skills.filter(skill => skill.param1 >= buildingId);
    const rows = serving.flatMap(skill => Object.values(db.TalentDB).filter(row => row.skill1 === skill.id));
    const wanted = rows.filter(row => quality === ALL_QUALITIES || row.quality === quality);
    return {
      talent: wanted.map(row => (asRows ? row : row.Id)),
      pos: wanted.map(() => 0),
      smallTalent: rows.reduce<Talent | null>((low, row) => (low && low.quality <= row.quality ? low : row), null),
    };
  }

  getBuildIsCanEmpoyTalent(this: UserMgr, buildingId: number): boolean {
    const hired = this.buildList[buildingId]?.talentIds;
    if (!hired || hired.length >= reg.db.buildMaxEmpoyTalentNum) return false;
    return this.getBuildTalenAddSkillById(buildingId).talent.some(id => {
      const talent = this.talentList[id];
      return talent !== undefined && !talent.buildingId && !hired.includes(id);
    });
  }

  getInvestmentIsCanEmpoyTalent(this: UserMgr, investmentId: number): boolean {
    const hired = this.investLevelList[investmentId]?.talentIds;
    if (!hired) return false;
    return this.getTalentAndSkillById(investmentId).talent.some(id => this.talentList[id] && !hired.includes(id));
  }
}

interface Candidates<T> {
  talent: T[];
  pos: number[];
  smallTalent: Talent | null;
}

/** What the skills add that serve the place, and more with every talent that works there. */
function bonusOf(
  player: UserMgr,
  talentIds: number[] = [],
  serves: (skill: HeldSkill) => boolean,
  teamPercents?: Record<number, number>,
): number {
  const skills = talentIds.flatMap(id => skillsOf(player.talentList[id])).filter(serves);
  const value = sum(skills.map(skill => player.getTalentSkillAddPer(skill)));
  return (value * (100 + (teamPercents?.[talentIds.length] ?? 0))) / 100;
}
