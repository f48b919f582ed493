/*
 * Opens the screens for buildings, their staff and talents, the mansion, random events, reached
 * milestones and offline earnings. An opener passes a prefab path and a key on to the shared setup
 * functions, and where the screen needs data, also a component name and a callback that hands the
 * data over. Two things can stop a screen before that: the talent screens first check that their
 * system is open, and the butler's offer is requested from the server, so its screen opens only in
 * the reply.
 */
import { reg } from '../../core/registry';
import type { buildingNanagerTemp, buildingTemp } from '../../net/records';
import { open, openOutcome, openPlain, openUnasked } from '../common/setups';
import { request } from '../request';

/**
 * These entries merge into the shared SetUps interface, which gives `screen` its type in the
 * callbacks below. They are written by hand, so a changed signature on a component has to be
 * changed here too.
 */
declare module '../common/setups' {
  interface SetUps {
    BuildConstituteLay: { setData(buildId: number): void };
    BuildEmpoyTalentLay: { setData(buildId: number, investId?: number, state?: number): void };
    BuildUpdateLay: { setData(building: buildingTemp): void };
    BuildingDetailLay: { setData(building: buildingTemp): void };
    BuildingLay: { setBuildData(building: buildingTemp): void };
    GoldSpeedAchieveLay: { setData(titles: number[]): void };
    RandomEventLay: { setData(event: { eventId: number; randomNumber: number }): void };
    StaffSMUpdateLay: { setStaffUpdateData(manager: buildingNanagerTemp): void };
    TalentBuildSkillLay: { setData(buildId: number, investId?: number, state?: number): void };
  }
}

export const createBuildingDetailLay = (building: buildingTemp) =>
  open('JZ_xianqing', 'buildingDetailLay', 'BuildingDetailLay', screen => screen.setData(building));

export const createBuildConstituteLay = (buildId: number) =>
  open('JZ_renmingLay', 'buildConstituteLay', 'BuildConstituteLay', screen => screen.setData(buildId));

/** Milestones that were reached. What a weak line has lost comes once it is back. */
export const createGoldSpeedRewardLay = (titles: number[]) =>
  openUnasked(
    'ZS_chengjiuLay',
    () => open('ZS_chengjiuLay', 'goldSpeedAchieveLay', 'GoldSpeedAchieveLay', screen => screen.setData(titles)),
    () => reg.userMgr.speedCasheList.unshift(...titles),
  );

/**
 * Accepts null and undefined, so a caller can pass on a search that found nothing; the player then
 * gets a tip in place of the screen.
 */
export function createBuildLay(building: buildingTemp | null | undefined): void {
  if (building) open('JZ_jianzhuLay', 'BuildingLay', 'BuildingLay', screen => screen.setBuildData(building));
  else reg.commonUi.createShowTipInfo('没有符合条件的建筑');
}

/**
 * Has a side effect besides its answer: when the system is closed it shows the tip itself, so
 * callers just return on false.
 */
function hasTalents(): boolean {
  const isOpen = reg.userMgr.getSystemIsOpenById(reg.enum.systemOpenId.SYSTEM_TALENT);
  if (!isOpen) reg.commonUi.createShowTipInfo('人才系统未开启！');
  return isOpen;
}

export function createTalentBuildSkillLay(buildId: number, investId?: number, state?: number): void {
  if (!hasTalents()) return;
  // `as const` keeps this a tuple of three, which the compiler needs to spread it into setData.
  // Called with only 7 it becomes [7, undefined, undefined], so the screen sees the left-out
  // values as undefined.
  const place = [buildId, investId, state] as const;
  open('RC_rencaijinengLay', 'talentBuildSkillLay', 'TalentBuildSkillLay', screen => screen.setData(...place));
}

export function createBuildEmpoyTalentLay(buildId: number, investId?: number, state?: number): void {
  if (!hasTalents()) return;
  const place = [buildId, investId, state] as const;
  open('JZ_xuanzerencaiLay', 'buildEmpoyTalentLay', 'BuildEmpoyTalentLay', screen => screen.setData(...place));
}

/**
 * The butler's offer is asked for first, since it may be another one by now. Who has seen one needs no introduction: it
 * could come when there is nothing to see.
 */
export function askForOffer(): void {
  // Runs before the payment check, so it also happens for players who can't pay and get no screen.
  reg.userMgr.dropOpening(reg.enum.systemOpenId.SYSTEM_OVERSEA_GOODS);
  if (!reg.config.canPay) return;
  request(reg.pb.M_ID_VIEW_NEW_RANDOMGIFT, {}, ({ showEndTs, shopId, status }) => {
    // Has to come before the opening, because openPlain hands the screen no data. Only these three
    // fields are overwritten; the model stays the same object and keeps its other fields.
    Object.assign(reg.userMgr.haitaoModel, { showEndTs, shopId, status });
    openPlain('HT_haitaoLay', 'haitaoLay');
    reg.ui.main?.updateHaitaoState();
  });
}

export const createMansionUpdateLay = () => openPlain('HZ_mansionLay', 'mansionUpdateLay');

export const createStaffSMLay = () => openPlain('GL_jianzhuguanliLay', 'StaffGMLay');

/** Celebrates a building's new level. */
export const createBuildUpdateLay = (building: buildingTemp) =>
  openOutcome('JZ_shengjichenggongLay', 'buildUpdateLay', 'BuildUpdateLay', screen => screen.setData(building));

export const createStaffSMUpdateLay = (manager: buildingNanagerTemp) =>
  open('GL_renxinghuaLay', 'staffSMUpdate', 'StaffSMUpdateLay', screen => screen.setStaffUpdateData(manager));

export const createRandomEventLay = (event: { eventId: number; randomNumber: number }) =>
  open('RE_RandomEventLay', 'randomEventLay', 'RandomEventLay', screen => screen.setData(event));

/** What the town earned while the player was away. What a weak line has lost comes once it is back. */
export const createGetOfflineRewardLay = () =>
  openUnasked(
    'TY_lixianshouyiLay',
    () => openPlain('TY_lixianshouyiLay', 'getOfflineRewardLay'),
    () => reg.ui.main?.showOfflineAward(),
  );
