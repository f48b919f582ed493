import { goodsCategory } from '../core/enums/goods';
import { reg } from '../core/registry';
import type { Goods, InvestScale, InvestTeamLevel } from '../data/rows';
import type { investmentTemp } from '../net/records';
import { findRow } from './tables';
import type { UserMgr } from './UserMgr';
import { type Num, num } from './values';

/** Companies by their size, how close their owners are, and what investing and cooperating bring. */

const scales = (): InvestScale[] => Object.values(reg.db.InvestScaleDB);

/** The place of the size that a gold speed stands for; beyond the largest it is the largest. */
function placeOf(speed: Num): number {
  const place = scales().findIndex(({ goldspeed }) => reg.arith.isBigSame(goldspeed, speed));
  return place < 0 ? scales().length - 1 : place;
}

const getCompanyStaticDataBySpeed = (speed?: Num | null) => (speed ? scales()[placeOf(speed)] : undefined);

export const getCompanyScale = (speed?: Num | null): string => getCompanyStaticDataBySpeed(speed)?.name ?? '';
export const getCompanyScaleGrade = (speed?: Num | null): number => getCompanyStaticDataBySpeed(speed)?.id ?? 1;

const getCompanyNextModelSpeed = (speed: Num) => (scales()[placeOf(speed) + 1] ?? scales().at(-1))?.goldspeed;

/** What a company lacks to reach the next size. */
export function getNeedAddSpeedToCompanyNextModel(speed?: Num | null): Num {
  if (!speed) return 0;
  const { arith } = reg;
  const next = getCompanyNextModelSpeed(speed);
  return arith.isBig(next, speed) ? arith.sub(next, speed) : 0;
}

const numbers = (list: string) => list.split(';').map(Number);
const bonuses = () => numbers(reg.db.COOP_COHESION_ADD);

/** What the friendship with a partner multiplies the earnings by. */
export function getCohesionTimes(cohesion?: Num | null): number {
  const steps = numbers(reg.db.COOP_COHESION_LV).filter(step => step <= (Number(cohesion) || 0));
  return bonuses()[steps.length - 1] ?? 1;
}

/** From 1; 0 while it multiplies by nothing. */
export function getCohesionIndex(times: number): number {
  return times > 1 ? bonuses().indexOf(times) + 1 : 0;
}

/** States of a cooperation. */
export const [IDLE, PUBLISHED, DONE] = [0, 1, 2];

/** How somebody comes to his partner: he has chosen him, or answers his offer. */
export const [CHOICE, ANSWER] = [1, 2];

/** Offers that were made before have lapsed. */
export const oldestOffer = (now = reg.time.getServerTime()): number => now - num(reg.db.INVESTMENT_PUBLISHTIME);

/** What two companies need to know of each other. */
export interface Partner {
  typeId: number;
  speed: Num;
}

/** Cards of the partner's industry, by the size of the own company. Equals give twice as much, close friends more. */
export function cooperationCards({ typeId, speed }: Partner, partner: { typeId: number }, times: number): number {
  const { cooperationAddCardNum = 0 } = reg.db.InvestScaleDB[getCompanyScaleGrade(speed)] ?? {};
  const count = cooperationAddCardNum * (typeId === partner.typeId ? 2 : 1);
  return times > 1 ? Math.ceil(count * times) : count;
}

/** The gold that comes with them. Friendship counts in whole quarters here. */
export function cooperationGold(player: UserMgr, own: Partner, partner: { typeId: number }, times: number): string {
  const gold = player.getInvestAddGoldSpeed(reg.db.COOPERATION_REWARD_TIME);
  const factor = (own.typeId === partner.typeId ? 2 : 1) * (times > 1 ? Math.floor(4 * times) / 4 : 1);
  return reg.arith.getNumberRemoveDian(reg.arith.mul(gold, factor));
}

/** Strategy cards of one industry exist in levels; each industry has its category in the bag. */
export const isStrategyCard = ({ category = 0 }: Goods): boolean =>
  category >= goodsCategory.FIRST_STRATEGY && category <= goodsCategory.LAST_STRATEGY;

export const strategyCards = (isWanted: (card: Goods) => boolean): Goods[] =>
  Object.values(reg.db.GoodsDB).filter(card => isStrategyCard(card) && isWanted(card));

/** Cards that make one of the next level. */
export const PAIR = 2;

/** The player's own part of a company's name; a Chinese character takes two places. */
export const COMPANY_NAME_WIDTH = { min: 4, max: 8 };

/** How much the player's identity lets him invest. */
export const investingOf = ({ identityId }: { identityId: number }): InvestTeamLevel | undefined =>
  findRow(reg.db.InvestTeamLvDb, { lv: reg.db.StatusDB[identityId]?.investmentId });

/** Taps that come back by themselves; cards may lift a company above them. */
export const mostTaps = (player: UserMgr): number =>
  (investingOf(player)?.investmentTimes ?? 0) + player.getInvestAddInvestmenttimes();

/** Gives back a tap for each interval that has passed. */
export function regainTaps(player: UserMgr, company: investmentTemp, now: number): void {
  const { investmentCoolTime: interval = 0 } = investingOf(player) ?? {};
  const missing = mostTaps(player) - company.investmentTimes;
  const regained = Math.min(missing, Math.floor((now - company.coolTime) / interval));
  if (!interval || regained <= 0) return;
  company.investmentTimes += regained;
  company.coolTime += regained * interval;
}

/** No more taps come back, or the company is full. */
export function wantsInvesting(player: UserMgr): boolean {
  const company = player.investList[1];
  if (!company) return false;
  return company.investmentTimes >= mostTaps(player) || reg.arith.isBigSame(company.currentGold, company.totalGold);
}
