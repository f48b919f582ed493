import { reg } from '../../core/registry';
import type { smRankWorship } from '../../net/records';
import type { ActivityEntry } from '../../player/activities';
import type { Num } from '../../player/values';
import { open, openOrTell, openOutcome, openPlain, openUnasked } from '../common/setups';

export interface GoldSpeedUp {
  state: number;
  lastValue: number | string;
  curValue: number | string;
}

/** A race as its list hands it on. */
export type Race = ActivityEntry;

/** A union in a race, to see what each member gave. */
export interface UnionInRace {
  activity: Race;
  unionId: number;
  unionName: string;
}

/** Who was worshipped, and what it brought. */
export interface Worshipped extends Partial<Omit<smRankWorship, 'gold'>> {
  gold?: Num | null;
  isUnion?: boolean;
  /** The hall of fame pays in diamonds, the boards in gold. */
  isDiamonds?: boolean;
  unionName?: string | null;
  serverId?: number;
  exp?: number | null;
}

declare module '../common/setups' {
  interface SetUps {
    RankGoldUpLay: { setData(change: GoldSpeedUp): void };
    RankingLay: { setState(type: number, scope: number): void };
    RankSingleLay: { setData(race: Race): void };
    RankUnionSingleLay: { setData(union: UnionInRace): void };
    RankRewardShow: { setData(race: Race): void };
    MoBaiLay: { setData(worshipped: Worshipped): void };
    FamousHistoryLay: { setViewFameType(kind: number): void };
  }
}

/** `shown` runs when the board is about to stand. */
export function createRankByState(type?: number, scope?: number, shown?: () => void): void {
  const { rankType, rankCrossType } = reg.enum;
  const board = [type ?? rankType.GOLD_SPEED, scope ?? rankCrossType.BASE] as const;
  open('PHB_paihangbangLay', 'rankingLay', 'RankingLay', screen => {
    screen.setState(...board);
    shown?.();
  });
}

/** The board of a race, once the player is in it. */
export function createRankSingleLay(race: Race): void {
  if (!race.list) reg.commonUi.createShowTipInfo('活动未开始!');
  else open('HD_paimingLay', 'rankSingleLay', 'RankSingleLay', screen => screen.setData(race));
}

export const createRankUnionSingleLay = (union: UnionInRace) =>
  open('HD_chenyuangongxianLay', 'rankUnionSingleLay', 'RankUnionSingleLay', screen => screen.setData(union));

/** What each place in a race wins, and the way to the own prize. */
export function careteRankRewardShow(race: Race | null): void {
  if (race) open('HD_jiangliLay', 'rankRewardShow', 'RankRewardShow', screen => screen.setData(race));
}

export const createMoBaiLay = (worshipped: Worshipped) =>
  openOutcome('Rank_mobai', 'moBaiLay', 'MoBaiLay', screen => screen.setData(worshipped));

export const createFamousHistoryLay = (kind: number) =>
  open('MR_famousHistoryLay', 'famousHistoryLay', 'FamousHistoryLay', screen => screen.setViewFameType(kind));

/** The banner of a higher rank or gold speed; one that is open, or on its way, takes the new values. */
export function createRankGoldSpeedUpShow(
  state: number,
  lastValue: GoldSpeedUp['lastValue'],
  curValue: GoldSpeedUp['curValue'],
): void {
  const change = { state, lastValue, curValue };
  openUnasked('TY_zhuanqianpaimingLay', () =>
    openOrTell('TY_zhuanqianpaimingLay', 'rankGoldUpLay', 'RankGoldUpLay', screen => screen.setData(change)),
  );
}

export const createFamousLay = () => openPlain('MR_famousLay', 'famousLay');

export const createRankTypeSelectLay = () => openPlain('PHB_paihangbangLay2', 'rankTypeSelectLay');
