import { reg } from '../../core/registry';
import type { PrizeEntry } from '../../data/DbGoods';
import type { Prize, Talent } from '../../data/rows';
import { nodeOf } from '../common/layers';
import { entriesOf } from '../common/prizes';
import { openOutcome, type SetUps } from '../common/setups';
import { inTurn } from '../common/turns';

/** What the reveal of something new shows. */
export interface Reveal {
  /** A stage, or whatever else has unlocked a talent, a building or vehicles. "0" is nothing. */
  missionStatic?: { unlockbuilding: Prize };
  unLockTalentData?: Talent;
  vehicleList?: { typeId: number }[];
  /** The level that the mansion has reached. */
  unlockVillaData?: number;
}

declare module '../common/setups' {
  interface SetUps {
    CommonRewardLay: {
      showRewardInfo(rewards: string | PrizeEntry[], done?: () => void): void;
      showItemGetEffect(): void;
    };
    getRewardLay: { setData(data: { reward: string }): void };
    MissionBattlePassRewardLay: { setData(reveal: Reveal): void };
    singlePrizeLay: { showRewardInfo(prizes: string | object[]): void };
  }
}

/** The list of items that were received. */
export function createRewardGet(data: { reward: string }): void {
  const float = () => reg.commonUi.createRewardFloatEffect(data.reward);
  inTurn('CJ_huodewupinLay', 'getRewardLay', () =>
    openOutcome('CJ_huodewupinLay', 'getRewardLay', 'getRewardLay', screen => screen.setData(data), float),
  );
}

/** The gift box. */
export function createRewardDialogInfo(rewards: string | PrizeEntry[], done?: () => void): void {
  const tell = (screen: SetUps['CommonRewardLay']) => screen.showRewardInfo(rewards, done);
  const float = () => {
    reg.commonUi.createRewardFloatEffect(rewards);
    done?.();
  };
  inTurn('commonRewardLay', 'commonRewardLay', () =>
    openOutcome('commonRewardLay', 'commonRewardLay', 'CommonRewardLay', tell, float),
  );
}

/** A quick popup with prizes; any number may be open. */
export function createSinglePrize(prizes: string | PrizeEntry[]): void {
  const float = () => reg.commonUi.createRewardFloatEffect(prizes);
  openOutcome('singlePrizeLay', null, 'singlePrizeLay', screen => screen.showRewardInfo(prizes), float, true);
}

/** Reveals something new: a talent, vehicles, a building, a mansion. What is none of these comes in the gift box. */
export function careteMissionBattleGetReward(reveal: Reveal): void {
  const { ITEM_BIG_TYPE_BUILD, ITEM_BIG_TYPE_TALENT, ITEM_BIG_TYPE_VEHICLE } = reg.goods;
  const { unlockbuilding = '' } = reveal.missionStatic ?? {};
  const [prize] = entriesOf(unlockbuilding);
  if (prize && ![ITEM_BIG_TYPE_BUILD, ITEM_BIG_TYPE_TALENT, ITEM_BIG_TYPE_VEHICLE].includes(prize.bigType)) {
    // The reveal would have led back to the map of the stages.
    createRewardDialogInfo(unlockbuilding, () => nodeOf('missionBattleLay')?.destroy());
    return;
  }
  openOutcome(
    'GK_guankajiesuoLay',
    'missionBattlePassRewardLay',
    'MissionBattlePassRewardLay',
    screen => {
      screen.setData(reveal);
      reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_CONGRATULATION);
    },
    () => nodeOf('missionBattleLay')?.destroy(),
    true,
  );
}
