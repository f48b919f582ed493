import { reg } from '../../core/registry';
import type { CooperationTemp } from '../../net/records';
import { open } from '../common/setups';

declare module '../common/setups' {
  interface SetUps {
    CooperationPublishLay: { setData(company: CooperationTemp): void };
    CooperationRoleLay: { setData(company: CooperationTemp): void };
    CooperationSelectLay: { setData(offer: CooperationTemp, choose: (own: CooperationTemp) => void): void };
    CooperationSuccessLay: { setData(own: CooperationTemp, partner: CooperationTemp): void };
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

/** Offers a finished company to others. */
export const createCooperationPublishLay = (company: CooperationTemp) =>
  open('ZLHZ_faqihezuoLay', 'cooperationPublish', 'CooperationPublishLay', screen => screen.setData(company));

/** Looks for a partner for it. */
export const createCooperationRoleLay = (company: CooperationTemp) =>
  open('ZLHZ_hezuoduixiangLay', 'cooperationRole', 'CooperationRoleLay', screen => screen.setData(company));

/** Chooses the own company that takes up an offer. */
export const createCooperationSelectLay = (offer: CooperationTemp, choose: (own: CooperationTemp) => void) =>
  open('ZLHZ_kecanyuLay', 'cooperationSelect', 'CooperationSelectLay', screen => screen.setData(offer, choose));
