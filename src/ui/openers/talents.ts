import { reg } from '../../core/registry';
import type { Talent } from '../../data/rows';
import type { smPlayerData, TalentTemp, VehicleTemp } from '../../net/records';
import { open, openPlain } from '../common/setups';
import { request } from '../request';

declare module '../common/setups' {
  interface SetUps {
    CollegeChooseTalentLay: { setData(classId: number): void };
    CollegeEndRewardLay: { setData(classId: number): void };
    CollegeRankReward: { setData(level: number): void };
    CollegeStationLay: { setData(classId: number): void };
    OtherTalentLay: {
      setData(player: smPlayerData, talents: Record<number, TalentTemp>, vehicles: Record<number, VehicleTemp>): void;
    };
    skillInfoLay: { setData(skill: SkillInfo): void };
    TalentInfoLay: { setData(talentId: number): void };
    TalentUpdateStarLay: { setData(talent: TalentTemp): void };
    TalentUpdateLay: { setData(talent: TalentTemp): void };
  }
}

export interface SkillInfo {
  title?: string;
  /** One of `skillOwnerType`. */
  type: number;
  skillId: number;
  /** Levels above the first, or what the vehicle's skill is worth. */
  lv: number;
  /** Stands above the description. */
  param: string;
}

export const createSkillInfo = (skill: SkillInfo) =>
  open('skillInfoLay', 'skillInfoLay', 'skillInfoLay', screen => screen.setData(skill));

export const createCollegeChooseTalentLay = (classId: number) =>
  open('DX_xuanzerencaiLay', 'collegeChooseTalentLay', 'CollegeChooseTalentLay', screen => screen.setData(classId));

export const createCollegeRankRewardLay = (level: number) =>
  open('DX_jiangliLay', 'collegeRankReward', 'CollegeRankReward', screen => screen.setData(level));

/** One of the talents that the player doesn't own; the screen pages through the list. */
export function createShowTalentInfo(talentId: number, profession?: number, list?: Talent[]): void {
  const { userMgr } = reg;
  userMgr.curSelectNoHaveTalentList = list ?? userMgr.getNoHaveTalentList(profession ?? reg.enum.profession.ALL);
  open('RC_rencaiLay', 'talentInfoLay', 'TalentInfoLay', screen => screen.setData(talentId));
}

export function createTalentUpLay(talentId: number, profession?: number, list?: TalentTemp[]): void {
  if (!talentId) return;
  const { userMgr } = reg;
  userMgr.curSelectSkillList = list ?? userMgr.getTalentListByProfession(profession ?? reg.enum.profession.ALL);
  const talent = userMgr.talentList[talentId];
  if (talent) open('RC_shengjiLay', 'talentUpdateLay', 'TalentUpdateLay', screen => screen.setData(talent));
}

/** Somebody who is tapped: his own page if the player has him, else who he is and where he is found. */
export function createTalentPage(talentId: number): void {
  if (reg.userMgr.talentList[talentId]) createTalentUpLay(talentId);
  else createShowTalentInfo(talentId);
}

export const createTalentStarLay = (talent: TalentTemp) =>
  open('RC_tupoLay', 'talentupdateStarLay', 'TalentUpdateStarLay', screen => screen.setData(talent));

/** Asks for a class and opens its screen with what the server says of it. */
function askForClass(classId: number, then: () => void): void {
  request(reg.pb.M_ID_DAXUE_GET_CLASSINFO, { classId }, reply => {
    reg.userMgr.updateClassInfo(reply);
    then();
  });
}

export const createCollegeStationLay = (classId: number) =>
  askForClass(classId, () =>
    open('DX_zuoweiLay', 'collegeStationLay', 'CollegeStationLay', screen => screen.setData(classId)),
  );

export const createCollegeEndRewardLay = (classId: number) =>
  askForClass(classId, () =>
    open('DX_endRewardLay', 'collegeEndRewardLay', 'CollegeEndRewardLay', screen => screen.setData(classId)),
  );

export const createCollegeLay = () => openPlain('DX_kechengLay', 'collegeLay');

export const createTalentExchangeLay = () => openPlain('CJ_rencaiduihuanLay', 'talentExchangeLay');

/** The talents of the player who is visited, each with what he drives. */
export const createOtherTalentLay = (
  player: smPlayerData,
  talents: Record<number, TalentTemp>,
  vehicles: Record<number, VehicleTemp>,
) => open('otherTalentLay', 'otherTalentLay', 'OtherTalentLay', screen => screen.setData(player, talents, vehicles));
