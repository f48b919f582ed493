import type { Talent } from '../data/rows';
import type { smTalentList, TalentInChallengeTemp, TalentInConsortiumTemp, TalentTemp } from '../net/records';
import type { UserMgr } from './UserMgr';
import { toBuild } from './values';
import type { VehicleMap } from './vehicles';

/** A talent as held: the record, its row, and the building it works in (0 for none). */
export type TalentEntry = TalentTemp & { static?: Talent; buildingId?: number };
export type TalentMap = Record<number, TalentEntry>;

export interface SkillOwners {
  talent: number[];
  /** Slot of the skill, from 0. */
  pos: number[];
}

/** The roster and the questions that screens ask about it. Entries are updated in place, so screens may hold them. */
export class Talents {
  static readonly resets: (keyof Talents)[] = ['talentList', 'isTalentTenUpdate'];

  talentList: TalentMap = {};
  /** Ten levels a press. */
  isTalentTenUpdate = false;
  isTalentShowVehicleEquip = false;
  /** What the open detail screen leafs through. */
  curSelectSkillList: TalentEntry[] | null = null;
  curSelectNoHaveTalentList: Talent[] | null = null;

  initSyncTalentList(this: UserMgr, _record: smTalentList): void {}
  updateSingleTalent(this: UserMgr, _record: { talent?: TalentTemp | null }): void {}
  syncTalentInConsortium(this: UserMgr, _list?: TalentInConsortiumTemp[]): void {}
  syncTalentInChallenge(this: UserMgr, _list?: TalentInChallengeTemp[]): void {}
  refreshTalentUi(this: UserMgr): void {}

  getTalentListByProfession(
    this: UserMgr,
    _profession?: number,
    _qualityClass?: number,
    _talents?: TalentMap | null,
    _vehicles?: VehicleMap | null,
  ): TalentEntry[] {
    return toBuild();
  }
  getTalentListByProp(this: UserMgr, _quality?: number): TalentEntry[] {
    return toBuild();
  }
  getNoHaveTalentList(
    this: UserMgr,
    _profession?: number,
    _qualityClass?: number,
    _talents?: TalentMap | null,
  ): Talent[] {
    return toBuild();
  }
  getTalentListByProfessionOnTalentLay(
    this: UserMgr,
    _profession?: number,
    _qualityClass?: number,
    _talents?: TalentMap | null,
    _vehicles?: VehicleMap | null,
  ): (TalentEntry | Talent)[] {
    return toBuild();
  }
  /** The others of the same profession: leaders, then base talents. */
  getTalentListByQuality(this: UserMgr, _talentId: number): [Talent[], Talent[]] {
    return toBuild();
  }
  getTalentIsCanUpdateOrTuPo(this: UserMgr, _talent?: TalentEntry | null): boolean {
    return false;
  }
  getAllTalentIsCanUpdateOrTuPo(this: UserMgr): boolean {
    return false;
  }
  getTalentIsCanTuPo(this: UserMgr, _talent?: TalentEntry | null): boolean {
    return false;
  }
  getAllTalentIsCanTuPo(this: UserMgr): boolean {
    return false;
  }
  getTalentSkillIsCanUpdate(this: UserMgr, _talent: TalentEntry, _skillId: number, _level?: number): boolean {
    return false;
  }
  getTalentSkillsIsCanUpdate(this: UserMgr, _talent?: TalentEntry | null): boolean {
    return false;
  }
  getTalentGoldUpdateSkillIsCanUpdate(this: UserMgr, _talent?: TalentEntry | null): boolean {
    return false;
  }
  getAllTalentSkillsIsCanUpdate(this: UserMgr): boolean {
    return false;
  }
  getTalentAllGoldupdateSkillIsCanUpdate(this: UserMgr): boolean {
    return false;
  }
  /** 0 when no skill can be raised. */
  getTalentSkillUpdateLittleLv(this: UserMgr, _talent?: TalentEntry | null): number {
    return toBuild();
  }
  getAllTalentSkillUpdateLittleLv(this: UserMgr): TalentEntry | null {
    return toBuild();
  }
  getTalentAndSkillById(this: UserMgr, _targetId: number): SkillOwners {
    return toBuild();
  }
  /** Who may work in the building, and the lowest quality among them. */
  getBuildTalenAddSkillById(
    this: UserMgr,
    _buildingId: number,
    _asRows?: false,
    _quality?: number,
  ): SkillOwners & { smallTalent: Talent | null } {
    return toBuild();
  }
  getBuildIsCanEmpoyTalent(this: UserMgr, _buildingId: number): boolean {
    return false;
  }
  getInvestmentIsCanEmpoyTalent(this: UserMgr, _investmentId: number): boolean {
    return false;
  }
  getTalentIsAvailableForTradeWar(this: UserMgr, _talentId: number): boolean {
    return false;
  }
  isTalentInConsortiumBattle(this: UserMgr, _talent?: TalentEntry | null): boolean {
    return false;
  }
}
