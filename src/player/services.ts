import type { Registry } from '../core/registry';
import type { Mall } from '../data/rows';

/** A place on the screen from which rewards fly. */
export interface Spot {
  x: number;
  y: number;
}

/** A button from which rewards fly. */
export type RewardSource = Parameters<Registry['commonUi']['createRewardFloatEffectByNode']>[1];

/** A label or rich text that the player state writes. */
export interface TextOnScreen {
  text: string | number;
  node: { active: boolean };
}

interface PlayerServices {
  ngm: {
    /** Whether a guide leads the player. */
    isHaveNovice(): boolean;
    /** Starts that guide, in place of the one that runs; 0 is none. */
    addNGDataById(id: number): void;
    /** Goes on where the player was led last, and says whether there was such a place. */
    resume(): boolean;
    updateNextStep(): void;
    clearData(): void;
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
