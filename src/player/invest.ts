import type { InvestCompany } from '../data/rows';
import type {
  CooperationTemp,
  investmentLevelTemp,
  investmentTemp,
  smCooperationInfo,
  smInvestList,
  smInvestmentLevelList,
} from '../net/records';
import type { UserMgr } from './UserMgr';
import { type Num, toBuild } from './values';

export type StrategyLevel = investmentLevelTemp & { static?: InvestCompany };

/** A batch of hires, or the gold of one tap on a company. */
export type Touch = { curCost: Num; count: number } | Num;

export interface PrizeEntry {
  typeId: number;
  count: Num;
  name: string;
  icon: string;
}

/** Companies the player invests in, and cooperation with other players. */
export class Invest {
  static readonly resets: (keyof Invest)[] = [
    'investList',
    'investLevelList',
    'cooperations',
    'curTouchDataList',
    'lastTouchDataList',
  ];

  /** By slot, from 1. */
  investList: Record<number, investmentTemp> = {};
  /** By company type. */
  investLevelList: Record<number, StrategyLevel> = {};
  /** Idle ones first, the faster before the slower. */
  cooperations: CooperationTemp[] = [];
  strategicId = 0;
  expandRecommendStr = '';
  expandRecommends: number[] = [];
  isHasNewCooperationRequest = false;
  oppsitePlayerName = '';
  /** Taps that were not sent yet, by building or slot. */
  curTouchDataList: Record<number, Touch[]> = {};
  /** Sent taps that wait for their replies, the oldest batch first. */
  lastTouchDataList: Record<number, Touch[][]> = {};
  totalInvestemntTimes = 0;
  totalCooperationTimes = 0;
  totalCooperationGoldSpeed = '0';

  initInvestByMsg(this: UserMgr, _record: smInvestList): void {}
  updateInvestByMsg(this: UserMgr, _record: { investment?: investmentTemp | null }): void {}
  initInvestmentLevelByMsg(this: UserMgr, _record: smInvestmentLevelList): void {}
  syscInvestmentLevelByMsg(this: UserMgr, _record: { im: investmentLevelTemp }): void {}
  initCooperationByMsg(this: UserMgr, _record: smCooperationInfo): void {}
  updateCooperationByMsg(this: UserMgr, _record: { cooperations: CooperationTemp[] }): void {}
  setIsHasNewCooperationRequest(this: UserMgr, _waits: boolean): void {}
  setStrategicId(this: UserMgr, _level: number): void {}
  cooperationSuccessShow(this: UserMgr, _own: CooperationTemp | null, _partner: CooperationTemp): void {}

  getInvestmentLevelIsCanUpdate(this: UserMgr, _entry: StrategyLevel): boolean {
    return false;
  }
  getAllInvestmentLevelIsCanUpdate(this: UserMgr): boolean {
    return false;
  }
  isCanCooperationCompleted(this: UserMgr): boolean {
    return false;
  }
  getInvestAddInvestmenttimes(this: UserMgr): number {
    return toBuild();
  }
  /** Gold of that many minutes. */
  getInvestAddGoldSpeed(this: UserMgr, _minutes?: Num): string {
    return toBuild();
  }
  getCooperationReward(this: UserMgr, _typeId: number, _grade: number): PrizeEntry | null {
    return toBuild();
  }
  getOutputExpandCard(this: UserMgr, _company: { typeId: number }): number {
    return toBuild();
  }
  isCooperationDoubleReward(this: UserMgr, _company: { typeId: number }, _typeId: number): boolean {
    return false;
  }
  getOutputExpandCardName(this: UserMgr, _typeId: number): string {
    return toBuild();
  }
  getExpandAddtion(this: UserMgr): Num {
    return toBuild();
  }
  isExpandRecommend(this: UserMgr, _company: { typeId: number }): boolean {
    return false;
  }
  getOppsitePlayerName(this: UserMgr): string {
    return toBuild();
  }
}
