import type { Vehicle } from '../data/rows';
import type { smVehicleList, VehicleTemp } from '../net/records';
import type { TextOnScreen } from './services';
import type { TalentEntry } from './talents';
import type { UserMgr } from './UserMgr';
import { toBuild } from './values';

/** A vehicle as held: the record, its row, its aptitude, and the recycle screen's mark. */
export type VehicleEntry = VehicleTemp & { static?: Vehicle; apt?: number; isDestroy?: boolean };
export type VehicleMap = Record<number, VehicleEntry>;

/** The garage, and what its works cost and give back. */
export class Vehicles {
  static readonly resets: (keyof Vehicles)[] = ['vehicleList'];

  vehicleList: VehicleMap = {};
  /** The player's last parade. */
  looseMoneyTime = 0;

  initVehicleList(this: UserMgr, _record: smVehicleList): void {}
  syncVehicle(this: UserMgr, _record: { vt?: VehicleTemp | null }): void {}
  destroyVehicle(this: UserMgr, _vehicleId: number): void {}
  destroyAllVehicle(this: UserMgr, _vehicleIds: number[]): void {}

  getTalentVehicle(this: UserMgr, _talent?: TalentEntry | null, _vehicles?: VehicleMap | null): VehicleEntry | null {
    return toBuild();
  }
  getVehicleByTalentId(this: UserMgr, _talentId?: number): VehicleEntry | null {
    return toBuild();
  }
  getVehicleCount(this: UserMgr, _typeId: number): number {
    return toBuild();
  }
  getVehicleSameSkillNumByType(this: UserMgr, _vehicle: VehicleEntry, _skillId: number): number {
    return toBuild();
  }
  /** How many may join a parade. */
  getVehicleNumByMaxStar(this: UserMgr): number {
    return toBuild();
  }
  isVehicleIsHaveStar(this: UserMgr, _star: number, _vehicles?: VehicleMap | null): boolean {
    return true;
  }
  updateVehicleName(this: UserMgr, _label: Pick<TextOnScreen, 'text'>, _vehicle: VehicleEntry): void {}
  getVehicleEquipCost(this: UserMgr, _bought?: number): number {
    return toBuild();
  }
  getVehicleUpdateCost(this: UserMgr, _vehicle: VehicleEntry): number {
    return toBuild();
  }
  getVehicleCurModifyCost(this: UserMgr, _vehicle: VehicleEntry): string {
    return toBuild();
  }
  getVehicleDestroyReward(this: UserMgr, _vehicle: VehicleEntry): string {
    return toBuild();
  }
  getAllVehicleDestroyReward(this: UserMgr, _vehicles: VehicleMap): string {
    return toBuild();
  }
  getVehicleSkillAddDesc(this: UserMgr, _vehicle: VehicleEntry): string {
    return toBuild();
  }
  getVehicleIsCanUpdate(this: UserMgr, _vehicle?: VehicleEntry | null): boolean {
    return false;
  }
  getAllVehicleIsCanUpdate(this: UserMgr): boolean {
    return false;
  }
  getAllVehicleUpdateMaxStar(this: UserMgr): VehicleEntry | null {
    return toBuild();
  }
  getVehicleIsCanModify(this: UserMgr, _vehicle?: VehicleEntry | null): boolean {
    return false;
  }
  getAllVehicleIsCanModify(this: UserMgr): boolean {
    return false;
  }
  getAllVehicleModifyMaxSkillNum(this: UserMgr): VehicleEntry | null {
    return toBuild();
  }
  getIsFreeVehicleAndIsFreeTalent(this: UserMgr): boolean {
    return false;
  }
  getFreeVehicleAndIsFreeTalent(this: UserMgr): TalentEntry | null {
    return toBuild();
  }
}
