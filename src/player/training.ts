import { HOUR } from '../core/CommonTime';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { singleHoleTemp, smTalentLearnSiteList, TalentLearnSiteTemp } from '../net/records';
import { findRow } from './tables';
import type { UserMgr } from './UserMgr';
import { num, sum } from './values';

/** Training sites of the companies. */
export class Training {
  static readonly resets: (keyof Training)[] = [];

  /** By company type. */
  talentLearns: Record<number, TalentLearnSiteTemp> = {};
  /** Seats bought so far, over all sites. */
  addHoleNum = 0;

  syncTalentLearnSiteList(this: UserMgr, { siteList }: smTalentLearnSiteList): void {
    for (const site of siteList) this.talentLearns[site.investmentId] = site;
    this.addHoleNum = boughtSeats(Object.values(this.talentLearns));
    if (siteList.length) refresh('talentStudyLay', 'updateUiInfo');
    refresh('invest', 'updateRedPoint');
    refresh('talentUpdateLay', 'updateUiInfo');
  }

  updateSingleTalentLearm(this: UserMgr, site?: TalentLearnSiteTemp | null): void {
    if (site) this.syncTalentLearnSiteList({ siteList: [site] });
  }

  isTalentBySite(this: UserMgr, talentId: number): boolean {
    return Object.values(this.talentLearns).some(site => site.holes.some(seat => seat.talentId === talentId));
  }

  /** A site can grow, a training is over, or a free seat meets an idle talent. */
  isTalentRed(this: UserMgr): boolean {
    const sites = Object.values(this.talentLearns).filter(site => reg.db.InvestCompanyDB[site.investmentId]);
    const states = sites.flatMap(site => site.holes).map(seat => seatState(seat));
    if (states.includes('finished') || sites.some(site => canGrow(this, site))) return true;
    return (
      states.includes('free') && Object.values(this.talentList).some(talent => !this.isTalentBySite(talent.talentId))
    );
  }
}

const boughtSeats = (sites: TalentLearnSiteTemp[]) => sum(sites.map(site => Math.max(0, site.totalHole - 1)));

/** When the talent in it is through. */
export const trainingEnd = ({ learnTime }: singleHoleTemp): number =>
  learnTime + HOUR * num(reg.db.UPPER_LIMIT_TRAINING_TIME);

export type SeatState = 'finished' | 'training' | 'free' | 'spent';

export function seatState(seat: singleHoleTemp, now = reg.time.getServerTime()): SeatState {
  if (seat.talentId) return trainingEnd(seat) <= now ? 'finished' : 'training';
  return seat.learnTimes < num(reg.db.INVEST_TALENT_CANLEARN_TIMES) ? 'free' : 'spent';
}

/** Diamonds for one more, at whichever site; nothing once all are bought. */
export const nextSeatPrice = (sites: TalentLearnSiteTemp[]): number =>
  num(reg.db.TRAIN_NEED_EXPANSION.split(',')[boughtSeats(sites)]);

/** Whether the cards suffice for the next level of a site, if there is one. */
export function canGrow(player: UserMgr, { investmentId, lv }: TalentLearnSiteTemp): boolean {
  if (!findRow(reg.db.InvestLevelDB, { level: lv + 1 })) return false;
  const needed = findRow(reg.db.InvestLevelDB, { level: lv })?.upgrade;
  return reg.arith.isBigSame(player.getItemNumByType(player.getOutputExpandCard({ typeId: investmentId })), needed);
}
