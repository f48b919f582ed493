import { reg } from '../core/registry';
import type { VehicleSkill } from '../data/rows';
import type { TalentEntry } from './talents';
import type { UserMgr } from './UserMgr';
import { sum } from './values';
import type { VehicleEntry, VehicleMap } from './vehicles';

/** Stars from which a vehicle suits one profession, and its skills can be extended. */
export const SUITED = 5;

/** Slots that a screen shows at once. */
export const SKILL_PAGE = 8;

/** The last page has room for the skill that may come next. */
export function skillPages({ list }: VehicleEntry): number {
  const pages = (slots: number) => Math.ceil(slots / SKILL_PAGE);
  return Math.max(1, Math.min(pages(list.length + 1), pages(Number(reg.db.VEHICLE_MAX_VACANCY))));
}

/** A skill may be for one sex or one profession only. */
export function serves(skill: VehicleSkill, talent: TalentEntry): boolean {
  const { effectSex, effectTalentType } = skill;
  const { sex, type } = talent.static ?? {};
  return (!effectSex || effectSex === sex) && (!effectTalentType || effectTalentType === type);
}

/** What a vehicle is worth to its driver. */
export class VehicleFormulas {
  static readonly resets: (keyof VehicleFormulas)[] = [];

  /** Works the vehicle's aptitude out again; due after each change of its level. */
  updateVehicleApt(this: UserMgr, vehicle: VehicleEntry): void {
    const row = vehicle.static;
    const growth = row && reg.db.skillAptValues?.[row.star];
    if (growth) vehicle.apt = row.qualification + growth.addApt * vehicle.lv;
  }

  /** The most copies of one skill in the first slots, or those of the profession's own skill. */
  getVehicleSameSkillType(this: UserMgr, vehicle: VehicleEntry, profession?: number, slots?: number): number {
    const copies: Record<number, number> = {};
    for (const { skillId } of vehicle.list.slice(0, slots)) {
      if (reg.db.VehicleSkillDB[skillId]) copies[skillId] = (copies[skillId] ?? 0) + 1;
    }
    if (!profession) return Math.max(0, ...Object.values(copies));
    const own = Object.keys(copies).find(id => reg.db.VehicleSkillDB[id]!.effectTalentType === profession);
    return own ? copies[Number(own)]! : 0;
  }

  /** Slots opened with cards lie behind the base slots and count for nothing. */
  getVehicleRealSameSkillType(this: UserMgr, vehicle: VehicleEntry, profession?: number): number {
    const slots = vehicle.static && reg.db.skillAptValues?.[vehicle.static.star]?.skillNum;
    return this.getVehicleSameSkillType(vehicle, profession, slots);
  }

  /** Per cent on all skills for a set of equal ones. */
  getVehicleSameSkillAddPer(this: UserMgr, vehicle: VehicleEntry): number {
    return reg.db.skillAddPres?.[this.getVehicleRealSameSkillType(vehicle)] ?? 0;
  }

  /** What the vehicle adds to its driver's ability: 0.25 is a quarter more. */
  getTalentEquipVehicleAddPer(
    this: UserMgr,
    talent: TalentEntry,
    vehicle?: VehicleEntry | null,
    vehicles?: VehicleMap | null,
  ): number {
    const driven = vehicle ?? this.getCurTalentEquipVehicle(talent, vehicles);
    if (!driven) return 0;
    const profession = talent.static?.type;
    const skills = driven.list.filter(({ skillId }) => {
      const serves = reg.db.VehicleSkillDB[skillId]?.effectTalentType;
      return serves === 0 || serves === profession;
    });
    const own = driven.static?.vehicleType === profession ? (driven.static?.bonusPercent2 ?? 0) : 0;
    const percent = sum(skills.map(skill => skill.value)) + own;
    return (percent / 100) * (1 + this.getVehicleSameSkillAddPer(driven) / 100);
  }

  getCurTalentEquipVehicle(this: UserMgr, talent: TalentEntry, vehicles?: VehicleMap | null): VehicleEntry | null {
    return Object.values(vehicles ?? this.vehicleList).find(({ talentId }) => talentId === talent.talentId) ?? null;
  }
}
