import type { buildingNanagerTemp, buildingTemp, smBuildingList, smBuildingManagerList } from '../net/records';
import type { UserMgr } from './UserMgr';
import { type Num, toBuild } from './values';

/** The town: buildings, their staff and managers, and the gold they earn. */
export class Buildings {
  static readonly resets: (keyof Buildings)[] = [
    'buildList',
    'buildManagerList',
    'buildIsMultiZhao',
    'buildCountKeyed',
  ];

  buildList: Record<number, buildingTemp> = {};
  buildKeyCount = 0;
  buildCountKeyed = 0;
  buildMaxLevel = 0;
  /** Level from which a building counts for the managers. */
  buildOpenManagerLevel = 10;
  buildStaffMaxNum = 0;
  /** 1 for a new player. */
  firstNGId = 0;
  /** 1 for a new player. */
  firstStory = 0;
  /** Ten hires a tap. */
  buildIsMultiZhao = false;
  buildManagerList: Record<number, buildingNanagerTemp> = {};
  /** Experience of one manager step. */
  StaffManagerStarPer = 1000;
  StaffManagerStarNum = 0;

  initBuildListByMsg(this: UserMgr, _record: smBuildingList): void {}
  syncUpdateBuildListMsg(this: UserMgr, _record: smBuildingList): void {}
  updateBuildByMsg(this: UserMgr, _record: { building?: buildingTemp | null }, _quiet = false): void {}
  initBuildManagerByMsg(this: UserMgr, _record: smBuildingManagerList): void {}
  updateBuildManagerByMsg(this: UserMgr, _record: { buildManager?: buildingNanagerTemp | null }): void {}
  updateBuildManagerData(this: UserMgr): void {}
  updateTalentEmpoyToBuildInfo(this: UserMgr): void {}

  /** The next plot of the map. */
  getLastCanBuildId(this: UserMgr): number {
    return toBuild();
  }
  /** Gold for one more member of staff at that count. */
  getBuildStaffCost(this: UserMgr, _buildingId: number, _staff: number): Num {
    return toBuild();
  }
  getBuildNextCost(this: UserMgr, _buildingId: number): Num {
    return toBuild();
  }
  getBuildIsCanUnLock(this: UserMgr): boolean {
    return false;
  }
  getBuildIsCanUpdateLv(this: UserMgr, _buildingId: number): boolean {
    return false;
  }
  getMaxBuildLvNum(this: UserMgr): number {
    return toBuild();
  }
  getBuildManagerAdd(this: UserMgr): number {
    return toBuild();
  }
  getSingerManagerIsCanUpdate(this: UserMgr, _manager: buildingNanagerTemp): boolean {
    return false;
  }
  getManagerIsCanUpdate(this: UserMgr): boolean {
    return false;
  }
  /** Without a level the building's own; without a talent speed that of the whole roster. */
  getSingleStaffBuildGoldSpeed(
    this: UserMgr,
    _buildingId: number,
    _level?: number,
    _talentSpeed?: string,
    _staff?: number,
  ): string {
    return toBuild();
  }
  getSingleBuildGoldSpeed(this: UserMgr, _buildingId: number, _level?: number, _talentSpeed?: string): string {
    return toBuild();
  }
  getTotalBuildGoldSpeed(this: UserMgr): string {
    return toBuild();
  }
}
