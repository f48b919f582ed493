import { reg } from '../../core/registry';
import type { PrizeEntry } from '../../data/DbGoods';
import { open } from '../common/setups';

/** What the reveal of something new shows. */
export interface Reveal {
  unLockTalentData?: object;
  vehicleList?: { typeId: number }[];
}

declare module '../common/setups' {
  interface SetUps {
    CommonRewardLay: { showRewardInfo(rewards: string, done?: () => void): void; showItemGetEffect(): void };
    getRewardLay: { setData(data: { reward: string }): void };
    MissionBattlePassRewardLay: { setData(reveal: Reveal): void };
    singlePrizeLay: { showRewardInfo(prizes: string | object[]): void };
  }
}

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
