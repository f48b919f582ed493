import { battleType } from '../core/enums/rivals';
import { reg } from '../core/registry';
import type { Talent, TalentSkill, TalentUpdateStar } from '../data/rows';
import { findRow } from './tables';
import type { TalentEntry, TalentMap } from './talents';
import type { UserMgr } from './UserMgr';
import { type Num, num, sum, tidy } from './values';
import type { VehicleEntry, VehicleMap } from './vehicles';

/** A skill with its level, and its slot from 0. */
export interface HeldSkill {
  static: TalentSkill;
  lv: number;
  pos: number;
}

const SKILL_SLOTS = ['skill1', 'skill2', 'skill3', 'skill4', 'skill5', 'skill6'] as const;
/** The slot of the skill that raises the aptitude, from 0; all others are measured in per cent. */
export const APTITUDE_SLOT = 3;
/** Kind of skill that raises the talent's gold speed. */
export const GOLD_SKILL = 12;

/** Skill ids by slot, 0 for an empty one. */
export const skillIds = (row?: Talent): number[] => SKILL_SLOTS.map(slot => row?.[slot] ?? 0);

export function skillsOf(talent?: TalentEntry | null): HeldSkill[] {
  return skillIds(talent?.static)
    .map((id, pos) => ({ static: reg.db.TalentSkillDB[id]!, lv: talent?.lvs[pos] ?? 1, pos }))
    .filter(skill => skill.static);
}

/** Aptitude, ability, gold speed and prices of talents. Nothing here changes anything. */
export class TalentFormulas {
  static readonly resets: (keyof TalentFormulas)[] = [];

  /** The skill's value, at another level when one is given. A skill at level 0 is still locked, and worth nothing. */
  getTalentSkillAddPer(this: UserMgr, skill: { static: TalentSkill; lv: number }, level = skill.lv): number {
    const { isCanUpdate, param3, param4 } = skill.static;
    if (level <= 0) return 0;
    return isCanUpdate ? tidy(param3 + param4 * (level - 1)) : param3;
  }

  /** With the vehicle given, or else with the one that the talent drives. */
  getTalentApt(
    this: UserMgr,
    talent?: TalentEntry | null,
    vehicle?: VehicleEntry | null,
    vehicles?: VehicleMap | null,
  ): number {
    if (!talent) return 0;
    const driven = vehicle ? aptOfVehicle(talent, vehicle) : this.getTalentEquipVehicleApt(talent, vehicles);
    return Math.floor(driven + this.getTalentAptNoVehicle(talent));
  }

  getTalentEquipVehicleApt(this: UserMgr, talent: TalentEntry, vehicles?: VehicleMap | null): number {
    const vehicle = Object.values(vehicles ?? this.vehicleList).findLast(
      ({ talentId }) => talentId === talent.talentId,
    );
    return vehicle ? Math.floor(aptOfVehicle(talent, vehicle)) : 0;
  }

  getTalentSkillAddApt(this: UserMgr, talent: TalentEntry): number {
    const skill = skillsOf(talent).find(({ pos }) => pos === APTITUDE_SLOT);
    return skill ? this.getTalentSkillAddPer(skill) : 0;
  }

  getTalentAptNoVehicle(this: UserMgr, talent: TalentEntry): number {
    return num(talent.apt) + this.getTalentSkillAddApt(talent);
  }

  /** The ability before the vehicle's bonus. */
  getTalentAptValue(this: UserMgr, level: number, apt: number, extra = 0): number {
    const growth = Number.parseInt(reg.db.TALENT_ATTRIBUTE, 10) * (level - 1) ** 2;
    return apt * level + (growth * apt) / 1000 + Math.max(0, extra);
  }

  /** The talent's ability: what battles, boards and lineups count. */
  getTalentAllAttriValue(
    this: UserMgr,
    talent?: TalentEntry | null,
    vehicle?: VehicleEntry | null,
    vehicles?: VehicleMap | null,
  ): number {
    if (!talent) return 0;
    const own = this.getTalentAptValue(talent.level, this.getTalentApt(talent, vehicle, vehicles));
    return Math.trunc(own * (1 + this.getTalentEquipVehicleAddPer(talent, vehicle, vehicles)));
  }

  getTalentAptByLv(this: UserMgr, talent?: TalentEntry | null): number {
    return talent ? this.getTalentApt(talent) * talent.level : 0;
  }

  /** What the vehicle adds to the talent's ability. */
  getVehicleAttrToTalent(this: UserMgr, talent: TalentEntry, vehicle?: VehicleEntry | null): number {
    const alone = this.getTalentAptValue(talent.level, this.getTalentAptNoVehicle(talent));
    return this.getTalentAllAttriValue(talent, vehicle) - Math.trunc(alone);
  }

  getDATalentAllAttriValue(this: UserMgr, talentIds: number[]): number {
    return sum(talentIds.map(id => this.getTalentAllAttriValue(this.talentList[id])));
  }

  getZLTalentAllAttriValue(this: UserMgr, talentIds: number[]): number {
    return sum(talentIds.map(id => this.getTalentAptByLv(this.talentList[id])));
  }

  getAllTalentAllAttriValue(this: UserMgr, talents?: TalentMap | null, vehicles?: VehicleMap | null): number {
    const roster = Object.values(talents ?? this.talentList);
    return sum(roster.map(talent => this.getTalentAllAttriValue(talent, null, vehicles)));
  }

  /** Gold per second. It falls below 0 when the level outweighs the ability. */
  getTalentSpeed(this: UserMgr, talent?: TalentEntry | null, vehicles?: VehicleMap | null): Num {
    const { arith, db } = reg;
    const row = talent && db.TalentDB[talent.talentId];
    if (!row) return 0;
    const [perThousand, perLevel] = (db.TALENT_GOLDSPEED ?? '').split(';');
    const ability = arith.div(arith.mul(perThousand, this.getTalentAllAttriValue(talent, null, vehicles)), 1000);
    const level = arith.sub(arith.mul(row.goldSpeed, talent.level), arith.mul(perLevel, talent.level));
    // Others bring their own vehicles. What they have learnt in the forum nobody hears.
    const learnt = vehicles ? 0 : this.getForumSkillAddPercent(row.type);
    const percent = this.getTalentSkillAddGoldSpeed(talent) + learnt;
    return arith.mul(arith.add(ability, level), arith.div(100 + percent, 100));
  }

  getTalentSkillAddGoldSpeed(this: UserMgr, talent: TalentEntry): number {
    const skills = skillsOf(talent).filter(skill => skill.static.type === GOLD_SKILL);
    return sum(skills.map(skill => this.getTalentSkillAddPer(skill)));
  }

  getForumSkillAddPercent(this: UserMgr, profession: number): number {
    const level = this.forumSkill?.[profession]?.level;
    const percents = reg.db.FORUM_SKILL_ADD_TALENT_PERCENTS;
    return level ? (percents[level - 1] ?? percents.at(-1) ?? 0) : 0;
  }

  getAllTalentSpeed(this: UserMgr, talents?: TalentMap | null, vehicles?: VehicleMap | null): string {
    const speeds = Object.values(talents ?? this.talentList).map(talent => this.getTalentSpeed(talent, vehicles));
    return reg.arith.getNumberRemoveDian(speeds.reduce<string>((total, speed) => reg.arith.add(total, speed), '0'));
  }

  /** Talent experience from that level to the next. */
  getTalentUpdateCostValue(this: UserMgr, level: number): string {
    const { arith, db } = reg;
    const [steep, flat] = db.TALENT_LEVELUP_CONSUMEMONEY.split(';');
    return arith.add(arith.mul(steep, (level - 1) ** 2), arith.mul(flat, level));
  }

  /** What the next press takes when it may raise so many levels: as many as can be paid up to the star's cap, at least one. */
  getTalentNextLevels(this: UserMgr, { level, star }: TalentEntry, times: number): { levels: number; price: string } {
    const { arith, db } = reg;
    const room = num(findRow(db.TalentUpdateStarDB, { star })?.level) - level;
    let [levels, price] = [1, this.getTalentUpdateCostValue(level)];
    for (; levels < Math.min(times, room); levels++) {
      const sum = arith.add(price, this.getTalentUpdateCostValue(level + levels));
      if (!arith.isBigSame(this.talentExp, sum)) break;
      price = sum;
    }
    return { levels, price };
  }

  getTalentOpenSkillNum(this: UserMgr, talent?: TalentEntry | null): number {
    if (!talent) return 0;
    return openSkills(num(talent.static?.quality), talent.star);
  }

  /** The star that opens the slot; none for the last slot that is open from the start. */
  getTalentSkillNeedOpenStarData(this: UserMgr, talent: TalentEntry, slot: number): TalentUpdateStar | null {
    const unlockSkillNum = slot - openFromStart(num(talent.static?.quality));
    return (unlockSkillNum && findRow(reg.db.TalentUpdateStarDB, { unlockSkillNum })) || null;
  }

  /** Diamonds for one more fight of a tired talent. */
  getTalentGoBattleCost(this: UserMgr, talent: TalentEntry, battle = battleType.CONSORTIUM): number {
    const { db } = reg;
    if (battle === battleType.CONSORTIUM && num(talent.consortiumChallengeTimes) <= 0) {
      return db.consortiumInitBuyCostDiamand + num(talent.consortiumBuyTimes) * db.consortiumAddBuyCostDiamand;
    }
    if (battle === battleType.RICH && talent.richareaFightTimes <= 0) {
      return db.richInitBuyCostDiamand + num(talent.richareaBuyTimes) * db.richAddBuyCostDiamand;
    }
    return 0;
  }

  getBAToBattleCost(this: UserMgr, talentIds: number[], battle?: number): number {
    const lineup = talentIds.map(id => this.talentList[id]).filter(talent => talent !== undefined);
    return sum(lineup.map(talent => this.getTalentGoBattleCost(talent, battle)));
  }

  /** Empty places of the lineup don't count. */
  getBAIsCanToBattle(this: UserMgr, talentIds: number[]): boolean {
    return talentIds.every(id => !id || num(this.talentList[id]?.consortiumFightTimes) > 0);
  }

  /** How many of them have no attack on a union boss left. */
  getUnBossIsCanToBattle(this: UserMgr, talentIds: number[]): number {
    return talentIds.filter(id => !raidsLeft(this.talentList[id])).length;
  }

  /** Puts the value where the description has its bar. */
  getSkillAddPerDesc(this: UserMgr, description: string, value: Num = 0): string {
    return description.replace('|', () => String(value));
  }

  getTalentHp(this: UserMgr, talent: TalentEntry): number {
    const [perAbility, base] = reg.db.TALENT_BLOOD.split(';').map(Number);
    return this.getTalentAllAttriValue(talent) * num(perAbility) + num(base);
  }
}

/** Attacks on union bosses that a talent has left today. */
export const raidsLeft = (talent?: Pick<TalentEntry, 'attackUnionBoosTime'>): number =>
  Math.max(0, num(reg.db.UNION_BOSS_CHALLENGE_TIMES) - num(talent?.attackUnionBoosTime));

/** More to a talent of the profession that the vehicle suits. */
function aptOfVehicle(talent: TalentEntry, { apt = 0, static: row }: VehicleEntry): number {
  const percent = row && row.vehicleType === talent.static?.type ? Math.max(0, row.bonusPercent) : 0;
  return apt + (apt * percent) / 100;
}

const openFromStart = (quality: number) => reg.db.talentGradeSkillInitCount?.[quality] ?? 0;

/** How many slots are open to a talent of that quality and star. */
export const openSkills = (quality: number, star: number): number =>
  openFromStart(quality) + (findRow(reg.db.TalentUpdateStarDB, { star })?.unlockSkillNum ?? 0);
