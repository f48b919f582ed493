import { reg } from '../../core/registry';
import type { PrizeEntry } from '../../data/DbGoods';
import { type GoldSpeedUp, open, openOrTell, type Reveal } from './setups';

/** The list of items that were received. */
export function createRewardGet(data: { reward: string }): void {
  open('CJ_huodewupinLay', 'getRewardLay', 'getRewardLay', screen => screen.setData(data));
}

/** The gift box. */
export function createRewardDialogInfo(rewards: string, done?: () => void): void {
  open('commonRewardLay', 'commonRewardLay', 'CommonRewardLay', screen => screen.showRewardInfo(rewards, done));
}

/** A quick popup with prizes; any number may be open. */
export function createSinglePrize(prizes: string | PrizeEntry[]): void {
  open('singlePrizeLay', null, 'singlePrizeLay', screen => screen.showRewardInfo(prizes), true);
}

/** Reveals something new: a talent, vehicles, a building, a stage. */
export function careteMissionBattleGetReward(reveal: Reveal): void {
  open(
    'GK_guankajiesuoLay',
    'missionBattlePassRewardLay',
    'MissionBattlePassRewardLay',
    screen => {
      screen.setData(reveal);
      reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_CONGRATULATION);
    },
    true,
  );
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
