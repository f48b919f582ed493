/*
 * Gives the signatures of the talent and vehicle formulas, with no arithmetic of its own. Methods
 * that answer with a number, text, row or vehicle return whatever `toBuild()` yields,
 * `getBAIsCanToBattle` answers false for any lineup, and `updateVehicleApt` returns without
 * touching the vehicle. No argument is read and there are no instance fields, so the order of
 * calls doesn't matter. Each method declares `this: UserMgr`, so the compiler accepts a call only
 * on the player object.
 */
import type { TalentSkill, TalentUpdateStar } from '../data/rows';
import type { TalentEntry, TalentMap } from './talents';
import type { UserMgr } from './UserMgr';
import { type Num, toBuild } from './values';
import type { VehicleEntry, VehicleMap } from './vehicles';

/** Aptitude, ability and gold speed of talents, with what vehicles and skills add. */
export class TalentFormulas {
  /**
   * Empty, as the class has no instance fields to name. The `keyof` type rejects any name that
   * isn't a member.
   */
  static readonly resets: (keyof TalentFormulas)[] = [];

  /**
   * Any object with a row and a level will do, so a caller can ask about a skill without a
   * complete held skill.
   */
  getTalentSkillAddPer(this: UserMgr, _skill: { static: TalentSkill; lv: number }, _level?: number): number {
    return toBuild();
  }
  /**
   * The talent may be null or left out, so the result of a roster lookup can be passed straight
   * in. To give a roster of vehicles but no single vehicle, pass null for the second argument.
   */
  getTalentApt(
    this: UserMgr,
    _talent?: TalentEntry | null,
    _vehicle?: VehicleEntry | null,
    _vehicles?: VehicleMap | null,
  ): number {
    return toBuild();
  }
  getTalentEquipVehicleApt(this: UserMgr, _talent: TalentEntry, _vehicles?: VehicleMap | null): number {
    return toBuild();
  }
  getTalentSkillAddApt(this: UserMgr, _talent: TalentEntry): number {
    return toBuild();
  }
  getTalentAptNoVehicle(this: UserMgr, _talent: TalentEntry): number {
    return toBuild();
  }
  updateVehicleApt(this: UserMgr, _vehicle: VehicleEntry): void {}
  getVehicleSameSkillType(this: UserMgr, _vehicle: VehicleEntry, _profession?: number, _slots?: number): number {
    return toBuild();
  }
  getVehicleRealSameSkillType(this: UserMgr, _vehicle: VehicleEntry, _profession?: number): number {
    return toBuild();
  }
  getVehicleSameSkillAddPer(this: UserMgr, _vehicle: VehicleEntry): number {
    return toBuild();
  }
  /** 0.25 is a quarter more. */
  getTalentEquipVehicleAddPer(
    this: UserMgr,
    _talent: TalentEntry,
    _vehicle?: VehicleEntry | null,
    _vehicles?: VehicleMap | null,
  ): number {
    return toBuild();
  }
  getCurTalentEquipVehicle(this: UserMgr, _talent: TalentEntry, _vehicles?: VehicleMap | null): VehicleEntry | null {
    return toBuild();
  }
  /**
   * Level and aptitude are bare numbers, which lets a caller ask about values that no held talent
   * has.
   */
  getTalentAptValue(this: UserMgr, _level: number, _apt: number, _extra?: number): number {
    return toBuild();
  }
  getTalentAllAttriValue(
    this: UserMgr,
    _talent?: TalentEntry | null,
    _vehicle?: VehicleEntry | null,
    _vehicles?: VehicleMap | null,
  ): number {
    return toBuild();
  }
  getTalentAptByLv(this: UserMgr, _talent?: TalentEntry | null): number {
    return toBuild();
  }
  getVehicleAttrToTalent(this: UserMgr, _talent: TalentEntry, _vehicle?: VehicleEntry | null): number {
    return toBuild();
  }
  /**
   * Takes ids rather than entries, unlike `getAllTalentAllAttriValue`, which accepts a whole
   * roster and its vehicles.
   */
  getDATalentAllAttriValue(this: UserMgr, _talentIds: number[]): number {
    return toBuild();
  }
  getZLTalentAllAttriValue(this: UserMgr, _talentIds: number[]): number {
    return toBuild();
  }
  getAllTalentAllAttriValue(this: UserMgr, _talents?: TalentMap | null, _vehicles?: VehicleMap | null): number {
    return toBuild();
  }
  /**
   * The result is a `Num`, not necessarily a plain number, so convert it before using ordinary
   * arithmetic. The total from `getAllTalentSpeed` is a string.
   */
  getTalentSpeed(this: UserMgr, _talent?: TalentEntry | null, _vehicles?: VehicleMap | null): Num {
    return toBuild();
  }
  getTalentSkillAddGoldSpeed(this: UserMgr, _talent: TalentEntry): number {
    return toBuild();
  }
  getForumSkillAddPercent(this: UserMgr, _profession: number): number {
    return toBuild();
  }
  getAllTalentSpeed(this: UserMgr, _talents?: TalentMap | null, _vehicles?: VehicleMap | null): string {
    return toBuild();
  }
  /** Talent experience from that level to the next. */
  getTalentUpdateCostValue(this: UserMgr, _level: number): string {
    return toBuild();
  }
  /** Hundredths. */
  getTalenSkillBuildAdd(this: UserMgr, _buildingId: number): number {
    return toBuild();
  }
  /** Hundredths. */
  getTalenSkillInvestAdd(this: UserMgr, _investmentId: number): number {
    return toBuild();
  }
  /**
   * Both ids accept null but neither can be left out: a caller with only a building passes null
   * for the investment, and the other way round.
   */
  getTalentEmployAddDesc(
    this: UserMgr,
    _buildingId: number | null,
    _investmentId: number | null,
    _count?: number,
  ): { str: [string, string]; desc: string } {
    return toBuild();
  }
  getTalentOpenSkillNum(this: UserMgr, _talent?: TalentEntry | null): number {
    return toBuild();
  }
  /**
   * Null is a declared result, so callers need a branch for a slot without a star row.
   */
  getTalentSkillNeedOpenStarData(this: UserMgr, _talent: TalentEntry, _slot: number): TalentUpdateStar | null {
    return toBuild();
  }
  /** Diamonds for one more fight of a tired talent. */
  getTalentGoBattleCost(this: UserMgr, _talent: TalentEntry, _battle?: number): number {
    return toBuild();
  }
  getBAToBattleCost(this: UserMgr, _talentIds: number[], _battle?: number): number {
    return toBuild();
  }
  getBAIsCanToBattle(this: UserMgr, _talentIds: number[]): boolean {
    return false;
  }
  /** How many of them have no attack on a union boss left. */
  getUnBossIsCanToBattle(this: UserMgr, _talentIds: number[]): number {
    return toBuild();
  }
  getSkillAddPerDesc(this: UserMgr, _description: string, _value?: Num): string {
    return toBuild();
  }
  getTalentHp(this: UserMgr, _talent: TalentEntry): number {
    return toBuild();
  }
}
