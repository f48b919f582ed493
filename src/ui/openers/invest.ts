import { reg } from '../../core/registry';
import { open } from '../common/setups';

declare module '../common/setups' {
  interface SetUps {
    CompanyRenameLay: { setData(index: number): void };
    TzTalentExpLay: { setData(talentIds: number[], exp: number): void };
  }
}

export function createTalentStudyRewardLay(talentIds: number[], exp: number): void {
  open('TZ_talentExpLay', 'tzTalentExpLay', 'TzTalentExpLay', screen => {
    reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_CONGRATULATION);
    screen.setData(talentIds, exp);
  });
}

/** A finished company is named and pays. */
export const createCompanyRenameLay = (index: number) =>
  open('TZ_qiyemingmingLay', 'companyRename', 'CompanyRenameLay', screen => screen.setData(index));
