import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { Mission } from '../data/rows';
import type { smMissionInfo } from '../net/records';
import type { UserMgr } from './UserMgr';
import { type Num, num } from './values';

/** Talents in one attack on a boss. */
const BOSS_TEAM = 4;

/** Whoever fights next at that stage has won all waves of the mission. */
export const isPassed = (stage: number, { pointid, blood }: Mission): boolean =>
  stage >= pointid + blood.split(';').length;

/** The campaign: the stage to fight next, and what finished missions add to the buildings. */
export class Missions {
  static readonly resets: (keyof Missions)[] = ['buildMissionAditionlist', 'missionPassId', 'gateSpeed'];

  /** The stage to fight next. */
  missionPassId: number | null = null;
  /** Hit points taken from its enemy so far. */
  missionRemoveBlood = '0';
  /** Gold lost in the last fight. */
  selfRemoveMoney = '0';
  missionStatic: Mission | null = null;
  /** The missions of the current chapter. */
  missionStaticList: Mission[] = [];
  /** Thousandths by building. */
  buildMissionAditionlist: Record<number, number> = {};
  /** Who fights next, counted from 1 in the order of `talentList`; 0: anyone. */
  misssionSelectTalentIndex = 0;
  gateSpeed = 1;
  gateAuto = false;

  syncMissonData(this: UserMgr, record: smMissionInfo & { removeMoney?: string | null }): void {
    if (record.missionPassId) {
      this.missionPassId = record.missionPassId;
      this.missionRemoveBlood = record.missionRemoveBlood ?? '0';
      this.missionStatic = this.getStateMissionDataByID(this.missionPassId);
      const chapter = this.missionStatic?.chapter;
      const missions = chapter ? reg.db.getDbListBySearch(reg.db.MissionDB, { chapter }) : [];
      this.missionStaticList = missions.map(mission => ({ ...mission }));
    }
    if (record.removeMoney != null) this.selfRemoveMoney = record.removeMoney;
    refresh('missionLay', 'updateData');
    this.updateBuildMissionAdition();
  }

  updateBuildMissionAdition(this: UserMgr): void {
    this.buildMissionAditionlist = {};
    if (!this.missionStatic) return;
    for (const mission of Object.values(reg.db.MissionDB)) {
      if (!this.isMissionPassed(mission)) return;
      const [buildingId, bonus] = mission.addAddition.split(',').map(Number);
      if (buildingId)
        this.buildMissionAditionlist[buildingId] = this.getSingleBuildMissionAditionByBuildID(buildingId) + num(bonus);
    }
  }

  isMissionPassed(mission: Mission): boolean {
    return isPassed(num(this.missionPassId), mission);
  }

  getSingleBuildMissionAditionByBuildID(this: UserMgr, buildingId: number): number {
    return this.buildMissionAditionlist[buildingId] ?? 0;
  }

  /** The mission that the stage belongs to. */
  getStateMissionDataByID(this: UserMgr, stage?: number | null): Mission | null {
    const { MissionDB, minMissionId, maxMissionId } = reg.db;
    if (!stage || stage > maxMissionId) return null;
    for (let id = stage; id >= minMissionId; id--) {
      const mission = MissionDB[id];
      if (mission) return mission;
    }
    return null;
  }

  /** The gold that the fight costs: the enemy's strength against that of the whole roster. */
  getCurMissionCostValue(this: UserMgr): Num {
    const { arith } = reg;
    const mission = this.missionStatic;
    if (!mission) return 0;
    const stage = num(this.missionPassId) - mission.pointid;
    const blood = arith.sub(mission.blood.split(';')[stage], this.missionRemoveBlood);
    const ability = this.getAllTalentAllAttriValue();
    return ability ? (arith.div(arith.mul(mission.attack.split(';')[stage], blood), ability) ?? 0) : 0;
  }

  resetMissionSelectTalentId(this: UserMgr): number {
    this.misssionSelectTalentIndex = 0;
    return this.getMissionSelectTalentId();
  }

  /** Picks a first fighter when there is none, and moves on when asked to. */
  getMissionSelectTalentId(this: UserMgr, advance = false): number {
    const talents = Object.values(this.talentList);
    if (!this.misssionSelectTalentIndex) this.misssionSelectTalentIndex = 1 + reg.tool.getRandom(talents.length);
    else if (advance) this.misssionSelectTalentIndex += 1;
    if (this.misssionSelectTalentIndex > talents.length) this.misssionSelectTalentIndex = 1;
    return talents[this.misssionSelectTalentIndex - 1]?.talentId ?? 0;
  }

  getMissionBossSelectTalentList(this: UserMgr): number[] {
    const ids = Object.values(this.talentList).map(talent => talent.talentId);
    const start = Math.max(0, this.misssionSelectTalentIndex - 1);
    return [...ids.slice(start), ...ids.slice(0, start)].slice(0, BOSS_TEAM);
  }
}
