import type { Mission } from '../data/rows';
import type { smMissionInfo } from '../net/records';
import type { UserMgr } from './UserMgr';
import { type Num, toBuild } from './values';

/** The campaign: the stage to fight next and what finished missions add to the buildings. */
export class Missions {
  static readonly resets: (keyof Missions)[] = ['buildMissionAditionlist', 'missionPassId', 'gateSpeed'];

  /** The stage to fight next. */
  missionPassId: number | null = null;
  /** Hit points taken from its enemy so far. */
  missionRemoveBlood: string | null = null;
  /** Gold lost in the last fight. */
  selfRemoveMoney: string | null = null;
  missionStatic: Mission | null = null;
  /** The missions of the current chapter. */
  missionStaticList: Mission[] = [];
  /** Thousandths by building. */
  buildMissionAditionlist: Record<number, number> = {};
  /** Who fights next, counted from 1 in the order of `talentList`; 0: anyone. */
  misssionSelectTalentIndex = 0;
  gateSpeed = 1;
  gateAuto = false;

  syncMissonData(this: UserMgr, _record: smMissionInfo & { removeMoney?: string | null }): void {}
  updateBuildMissionAdition(this: UserMgr): void {}

  getSingleBuildMissionAditionByBuildID(this: UserMgr, _buildingId: number): number {
    return toBuild();
  }
  getStateMissionDataByID(this: UserMgr, _stage?: number | null): Mission | null {
    return toBuild();
  }
  getCurMissionCostValue(this: UserMgr): Num {
    return toBuild();
  }
  resetMissionSelectTalentId(this: UserMgr): number {
    return toBuild();
  }
  /** Picks a first fighter when there is none, and moves on when asked to. */
  getMissionSelectTalentId(this: UserMgr, _advance?: boolean): number {
    return toBuild();
  }
  getMissionBossSelectTalentList(this: UserMgr): number[] {
    return toBuild();
  }
}
