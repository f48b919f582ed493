import type { Mall, Talent } from '../data/rows';
import type { smTalentLearnSiteList, TalentLearnSiteTemp } from '../net/records';
import type { UserMgr } from './UserMgr';

/** Training sites of the companies, and the shop that exchanges cards for talents. */
export class Training {
  static readonly resets: (keyof Training)[] = ['canExchangeTalent'];

  /** By company type. */
  talentLearns: Record<number, TalentLearnSiteTemp> = {};
  /** Seats bought so far, over all sites. */
  addHoleNum = 0;
  canExchangeTalent = false;
  exhangeList: { good: Mall; talentStatic: Talent }[] | null = null;

  syncTalentLearnSiteList(this: UserMgr, _record: smTalentLearnSiteList): void {}
  updateSingleTalentLearm(this: UserMgr, _site?: TalentLearnSiteTemp | null): void {}

  isTalentBySite(this: UserMgr, _talentId: number): boolean {
    return false;
  }
  isTalentRed(this: UserMgr): boolean {
    return false;
  }
  /** Sets `canExchangeTalent`. */
  jugeTalentExchange(this: UserMgr): void {}
}
