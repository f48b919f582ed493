import { cardType } from '../core/enums/goods';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { PrizeEntry } from '../data/DbGoods';
import type { InvestCompany } from '../data/rows';
import type {
  CooperationTemp,
  investmentLevelTemp,
  investmentTemp,
  smCooperationInfo,
  smInvestList,
  smInvestmentLevelList,
} from '../net/records';
import { cardOf, hasCard, welfareOf } from './cards';
import { DONE, PUBLISHED } from './companies';
import { findRow } from './tables';
import type { UserMgr } from './UserMgr';
import { merge, type Num, num, replaced, sum } from './values';

export type StrategyEntry = investmentLevelTemp & { static?: InvestCompany };

/** A reply may carry the level alone. */
type LevelChange = Pick<investmentLevelTemp, 'investmentId'> & Partial<investmentLevelTemp>;

/** A batch of hires, or the gold of one tap on a company. */
export type Touch = { curCost: Num; count: number } | Num;

/** Larger numbers in a strategy's price are items. */
const FIRST_ITEM_ID = 100;
/** The taps that a card adds, in its welfare list. */
const EXTRA_TAPS = 5;

/** Companies that the player invests in, and cooperation with other players. */
export class Invest {
  static readonly resets: (keyof Invest)[] = ['investList', 'investLevelList', 'cooperations', 'lastTouchDataList'];

  /** By slot, from 1. */
  investList: Record<number, investmentTemp> = {};
  /** By company type. */
  investLevelList: Record<number, StrategyEntry> = {};
  /** Idle ones first, the faster before the slower. */
  cooperations: CooperationTemp[] = [];
  strategicId = 0;
  expandRecommends: number[] = [];
  isHasNewCooperationRequest = false;
  /** When the latest offer of somebody else came; 0 until the next second. */
  latestRequestTime = 0;
  oppsitePlayerName = '';
  /** Sent taps that wait for their replies, the oldest batch first. */
  lastTouchDataList: Record<number, Touch[][]> = {};
  totalInvestemntTimes = 0;
  totalCooperationTimes = 0;
  totalCooperationGoldSpeed = '0';

  /** At once, for who is about to ask for something that changes what companies take. */
  sendInvestTaps(this: UserMgr): void {
    for (const index of Object.keys(this.investList)) this.waiting[index]?.flush(true);
  }

  initInvestByMsg(this: UserMgr, { list }: smInvestList): void {
    this.investList = Object.fromEntries(list.map(company => [company.index, { ...company }]));
    if (!list.length) return;
    this.lastTouchDataList = {};
    refresh('main', 'updateBuildUi');
  }

  updateInvestByMsg(this: UserMgr, { investment }: { investment?: investmentTemp | null }): void {
    if (!investment) return;
    this.investList[investment.index] = { ...investment };
    refresh('invest', 'updateUiInfo');
    refresh('commonItemUseLay', 'updateData');
    refresh('companyRename', 'updateUiInfo');
  }

  initInvestmentLevelByMsg(this: UserMgr, { list }: smInvestmentLevelList): void {
    for (const entry of list) storeLevel(this, entry);
    refresh('expandLay', 'updateUiInfo');
  }

  syscInvestmentLevelByMsg(this: UserMgr, { im }: { im: LevelChange }): void {
    storeLevel(this, im);
    refresh('expandLay', 'updateUiInfo');
    refresh('invest', 'updateRedPoint');
  }

  initCooperationByMsg(this: UserMgr, { cooperations, strategicId }: smCooperationInfo): void {
    this.cooperations = cooperations.map(company => ({ ...company })).sort(reg.sort.cooperationSort);
    if (strategicId >= 0) this.setStrategicId(strategicId);
    refresh('cooperation', 'updateUiInfo');
    this.oppsitePlayerName = '';
  }

  /** A finished cooperation leaves the list. */
  updateCooperationByMsg(this: UserMgr, { cooperations }: { cooperations: CooperationTemp[] }): void {
    for (const company of cooperations) {
      this.cooperations = replaced(this.cooperations, { ...company }, 'id', company.status !== DONE);
    }
    this.cooperations.sort(reg.sort.cooperationSort);
    refresh('cooperation', 'updateUiInfo');
  }

  setIsHasNewCooperationRequest(this: UserMgr, isWaiting: boolean): void {
    this.isHasNewCooperationRequest = isWaiting;
    this.latestRequestTime = 0;
    refresh('cooperation', 'updateRedPoint');
    refresh('invest', 'updateRedPoint');
    if (isWaiting) refresh('cooperationRequest', 'updateNews');
  }

  setStrategicId(this: UserMgr, level: number): void {
    this.strategicId = level;
    if (level < 0) return;
    const price = reg.db.CooperationDB[level + 1]?.consume ?? '';
    this.expandRecommends = price
      .split(';')
      .map(entry => Number.parseInt(entry, 10))
      .filter(id => id > FIRST_ITEM_ID);
    refresh('cooperation', 'updateRedPoint');
  }

  cooperationSuccessShow(this: UserMgr, own: CooperationTemp, partner: CooperationTemp): void {
    own.status = DONE;
    this.updateCooperationByMsg({ cooperations: [own] });
    reg.commonUi.createCooperationSuccessLay({ ...own }, { ...partner });
  }

  /** Whether the player holds the cards for the next level. */
  getInvestmentLevelIsCanUpdate(this: UserMgr, entry?: StrategyEntry | null): boolean {
    if (!entry?.static) return false;
    const needed = findRow(reg.db.StrategyLevelDB, { level: entry.level + 1 })?.consume;
    return reg.arith.isBigSame(this.getItemNumByType(entry.static.cardsArr), needed);
  }

  getAllInvestmentLevelIsCanUpdate(this: UserMgr): boolean {
    return Object.values(this.investLevelList).some(entry => this.getInvestmentLevelIsCanUpdate(entry));
  }

  /** Taps that the privilege cards add. */
  getInvestAddInvestmenttimes(this: UserMgr): number {
    const owned = [cardType.WEEK_CARD, cardType.LIFELONG_CARD].filter(card => hasCard(this, card));
    return sum(owned.map(card => num(welfareOf(cardOf(card)!)[EXTRA_TAPS])));
  }

  /** The gold of that many minutes. */
  getInvestAddGoldSpeed(this: UserMgr, minutes?: Num): string {
    return reg.arith.mul(this.getNotAddBeiCardGoldSpeed(), 60 * Math.trunc(num(minutes)));
  }

  /** The strategy cards of one cooperation. */
  getCooperationReward(this: UserMgr, typeId: number, grade: number): PrizeEntry | null {
    const row = reg.db.InvestScaleDB[grade];
    if (!row) return null;
    const prizes = `${this.getOutputExpandCard({ typeId })}=${row.cooperationAddCardNum}`;
    return reg.goods.getResPathByPrizes(prizes)?.[0] ?? null;
  }

  getOutputExpandCard(this: UserMgr, { typeId }: { typeId: number }): number {
    return reg.db.InvestCompanyDB[typeId]?.cardsArr ?? 0;
  }

  getOutputExpandCardName(this: UserMgr, typeId: number): string {
    return reg.db.GoodsDB[this.getOutputExpandCard({ typeId })]?.name ?? '';
  }

  isCooperationDoubleReward(this: UserMgr, company: { typeId: number }, typeId: number): boolean {
    return company.typeId === typeId;
  }

  /** Per cent. */
  getExpandAddtion(this: UserMgr): Num {
    const row = reg.db.CooperationDB[this.strategicId];
    return row ? (row.addition / 10).toFixed(1) : 0;
  }

  isExpandRecommend(this: UserMgr, company: { typeId: number }): boolean {
    return this.expandRecommends.includes(this.getOutputExpandCard(company));
  }

  /** The partner chosen last, or the one whose answer is awaited. */
  getOppsitePlayerName(this: UserMgr): string {
    const asked = this.cooperations.findLast(company => company.status === PUBLISHED);
    return this.oppsitePlayerName || (asked?.cooperationNickName ?? '');
  }
}

const NEW_LEVEL = { level: 0, baseGoldSpeed: '0', talentIds: [] };

function storeLevel({ investLevelList }: UserMgr, record: LevelChange): void {
  const id = record.investmentId;
  const entry = investLevelList[id] ?? { ...NEW_LEVEL, investmentId: id, static: reg.db.InvestCompanyDB[id] };
  investLevelList[id] = merge(entry, record);
}

/** What taps under way cost, on any screen. The server takes it when it confirms them; until then nobody may spend it twice. */
export function promisedGold({ curTouchDataList, lastTouchDataList }: UserMgr): string {
  const touches = [...Object.values(lastTouchDataList).flat(2), ...Object.values(curTouchDataList).flat()];
  return touches.reduce<string>(
    (total, touch) => reg.arith.add(total, typeof touch === 'object' ? touch.curCost : touch),
    '0',
  );
}

/** The gold that can still be spent. */
export function freeGold(player: UserMgr): string {
  const promised = promisedGold(player);
  return reg.arith.isBigSame(player.gold, promised) ? reg.arith.sub(player.gold, promised) : '0';
}

/**
 * So much can't be spent for certain, nor refused: taps that wait for their answers may be paid already, and then count
 * twice. It takes a moment.
 */
export function isUnsure(player: UserMgr, price: Num): boolean {
  const isWaiting = Object.values(player.lastTouchDataList).some(batches => batches.length > 0);
  return isWaiting && reg.arith.isSmall(freeGold(player), price);
}
