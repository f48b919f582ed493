import { reg } from '../../core/registry';
import { open, openOrTell } from '../common/setups';

export interface GoldSpeedUp {
  state: number;
  lastValue: number | string;
  curValue: number | string;
}

declare module '../common/setups' {
  interface SetUps {
    RankGoldUpLay: { setData(change: GoldSpeedUp): void };
    RankingLay: { setState(type: number, scope: number): void };
    RankRewardShow: { setData(activity: object): void };
  }
}

export function createRankByState(type?: number, scope?: number): void {
  const { rankType, rankCrossType } = reg.enum;
  const board = [type ?? rankType.GOLD_SPEED, scope ?? rankCrossType.BASE] as const;
  open('PHB_paihangbangLay', 'rankingLay', 'RankingLay', screen => screen.setState(...board));
}

export function careteRankRewardShow(activity: object | null): void {
  if (activity) open('HD_jiangliLay', 'rankRewardShow', 'RankRewardShow', screen => screen.setData(activity));
}

/** The banner of a higher rank or gold speed; an open one takes the new values. */
export function createRankGoldSpeedUpShow(
  state: number,
  lastValue: GoldSpeedUp['lastValue'],
  curValue: GoldSpeedUp['curValue'],
): void {
  const change = { state, lastValue, curValue };
  openOrTell('TY_zhuanqianpaimingLay', 'rankGoldUpLay', 'RankGoldUpLay', screen => screen.setData(change));
}
