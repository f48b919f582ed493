import { reg } from '../../core/registry';
import type { CooperationTemp, TalentLearnSiteTemp } from '../../net/records';
import { open, openOutcome, openPlain } from '../common/setups';
import { friendTimes } from '../features/companies';

declare module '../common/setups' {
  interface SetUps {
    CooperationPublishLay: { setData(company: CooperationTemp): void };
    CooperationRoleLay: { setData(company: CooperationTemp): void };
    CooperationSelectLay: { setData(offer: CooperationTemp, choose: (own: CooperationTemp) => void): void };
    CooperationSuccessLay: { setData(own: CooperationTemp, partner: CooperationTemp, times: number): void };
    CompanyRenameLay: { setData(index: number): void };
    AddHoleLay: { setData(site: TalentLearnSiteTemp, price: number): void };
    ExpandCompose: { setData(cardId: number, picked: Record<string, number>): void };
    ExpandSelectCompose: {
      setData(level: number, choose: (cardId: number) => void, picked: Record<string, number>): void;
    };
    ExpandSingleSelectCompose: { setData(category: number, picked: Record<string, number>): void };
    TzChooseTalentLay2: { setData(investmentId: number, output: number, freeSeats: number[]): void };
    TzTalentExpLay: { setData(talentIds: number[], exp: number): void };
  }
}

export function createTalentStudyRewardLay(talentIds: number[], exp: number): void {
  openOutcome('TZ_talentExpLay', 'tzTalentExpLay', 'TzTalentExpLay', screen => {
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

/** One more seat at a training site. */
export const createAddHoleLay = (site: TalentLearnSiteTemp, price: number) =>
  open('TZ_xiweituozhan', 'addHoleLay', 'AddHoleLay', screen => screen.setData(site, price));

/** Chooses who learns in the free seats of a site, which are given by their numbers. */
export const createTzChooseTalentLay = (investmentId: number, output: number, freeSeats: number[]) =>
  open('TZ_xuanzerencaiLay2', 'tzChooseTalentLay2', 'TzChooseTalentLay2', screen =>
    screen.setData(investmentId, output, freeSeats),
  );

/** Puts strategy cards together, or takes them apart. */
export const createExpandCompose = (cardId: number, picked: Record<string, number>) =>
  open('ZLHZ_hechengLay', 'expandCompose', 'ExpandCompose', screen => screen.setData(cardId, picked));

export const createCooperationRequestList = () => openPlain('ZLHZ_hezuoqingqiuLay', 'cooperationRequest');

export const createExpandLay = () => openPlain('TZ_zhanluefazhanLay', 'expandLay');

export const createExpandSelectFriendLay = () => openPlain('ZLHZ_haoyouliebiaoLay', 'expandSelectFriendLay');

export const createTalentStudyLay = () => openPlain('TZ_rencaijinxiuLay', 'talentStudyLay');

/** Two companies have come to terms. It brings friends closer, and word of that may be here before the screen. */
export function createCooperationSuccessLay(own: CooperationTemp, partner: CooperationTemp): void {
  const times = friendTimes(partner);
  openOutcome('ZLHZ_hezuochenggongLay', 'cooperationSuccess', 'CooperationSuccessLay', screen =>
    screen.setData(own, partner, times),
  );
}

/** The strategy cards of an industry. */
export const createExpandSingleSelectCompose = (category: number, picked: Record<string, number>) =>
  open('ZLHZ_daojuLay', 'expandSingleSelectCompose', 'ExpandSingleSelectCompose', screen =>
    screen.setData(category, picked),
  );

/** Chooses one of the strategy cards of a level. */
export const createExpandSelectCompose = (
  level: number,
  choose: (cardId: number) => void,
  picked: Record<string, number>,
) =>
  open('ZLHZ_xuanzeLay', 'expandSelectCompose', 'ExpandSelectCompose', screen => screen.setData(level, choose, picked));
