import { reg } from '../core/registry';
import type { Mall, Plot } from '../data/rows';
import type { vehicleViewTemp } from '../net/records';
import type { Num } from './values';

/** A place on the screen from which rewards fly. */
export interface Spot {
  x: number;
  y: number;
}

/** A node as far as the player state knows nodes. */
export interface ScreenNode {
  get(component: string): object | null;
}

/** A label or rich text that the player state writes. */
export interface TextOnScreen {
  text: string | number;
  node: { active: boolean };
}

export interface ItemShortage {
  itemId: number;
  currCount: Num;
  targetCount: Num;
  useParam?: unknown;
}

export interface ItemUse {
  goodId: number;
  itemState: number;
  param1?: unknown;
}

/** What the player state asks of the services that know screens. */
export interface PlayerServices {
  commonUi: {
    createLay(path: string, name: string, key: string, data: unknown, created: (screen: ScreenNode) => void): void;
    setAllLayDestroy(): void;
    createShowTipInfo(text: string): void;
    createDialogInfo(options: { title: string; content: string; rightFun?: () => void }): void;
    createItemNotEnoughLay(shortage: ItemShortage): void;
    createItemUseLay(use: ItemUse): void;
    createRankGoldSpeedUpShow(state: number, last: string, current: string): void;
    createGoldSpeedRewardLay(steps: number[]): void;
    createStoryLay(story: Plot): void;
    createRewardGet(prizes: { reward: string }): void;
    createRewardFloatEffect(prizes: string, from: Spot): void;
    createRewardFloatEffectByNode(prizes: string, from: object | null): void;
    createCommonRewardEffect(prizes: string, from: Spot): void;
    careteMissionBattleGetReward(won: { vehicleList: { typeId: number }[] }): void;
    createVehicleStationLay(before: Partial<vehicleViewTemp>, after: vehicleViewTemp, prizes: string | null): void;
    createVehicleGoodLay(prizes: string, drawId: number, isCrit: number): void;
    createPlayerWorldTalk(line: string): void;
    createUnionSingledTalk(line: string): void;
    createPartyWorldSingledTalk(line: string): void;
    createPartyPrivateSingledTalk(line: string): void;
  };
  ngm: {
    isHaveNovice(): boolean;
  };
}

declare module '../core/registry' {
  interface Registry extends PlayerServices {}
}

declare module '../core/platform' {
  interface Platform {
    setName(name: string): void;
    savePlayerData(): void;
    reportData(report: { type: number }): void;
    reportLoginBuilding(): void;
    reportBuildingCount(): void;
    /** Buys a mall offer with money; `fun` learns whether it was paid. */
    payStart(offer: Mall & { fun?: (paid: boolean) => void }): void;
  }
}

/** Opens a popup and hands its component the data before it loads. */
export function openLay(path: string, key: string, component: string, ...data: unknown[]): void {
  reg.commonUi.createLay(path, key, key, null, screen => {
    const lay = screen.get(component) as { setData(...data: unknown[]): void } | null;
    lay?.setData(...data);
  });
}
