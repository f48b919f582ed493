import type { Node, TouchEvt } from '../engine';

export interface SpineAction {
  node: Node;
  path: string;
  isloop?: boolean;
  actionName?: string;
  pos?: { x: number; y: number };
  scale?: number;
  timeScale?: number;
  name?: string;
  zIndex?: number;
  fun?: (action: string) => void;
}

/** Wires taps, with the click sound. */
interface ButtonWiring {
  addSingleButtonFun(node: Node, handler: (event: TouchEvt) => void): void;
  removeButtonFun(node: Node): void;
}

/** What the screen framework asks of the features; missing until they are loaded. */
interface FeatureServices {
  fun: ButtonWiring & {
    goToLayById(id: number | string, first?: unknown, second?: unknown): void;
    addNodeAndCreateSpineAction(action: SpineAction): void;
    /** Notes a step of the road into the game, while such notes are asked for. */
    addTouchInfoByStr1(mark: string): void;
    /** Back to the login scene. */
    logout(): void;
  };
  /** The pictures, prefabs and sounds that each scene wants first. */
  resData: Record<string, SceneResources | undefined>;
  game: {
    /** Binds the services of the features, with a new player state. */
    loadAfterJs(): void;
    /** Empties the player state and everything that belongs to one session. */
    clearCacheData(): void;
  };
}

export interface SceneResources {
  /** Atlases that are fetched when a picture of theirs is asked for. */
  spa?: string[];
  /** Atlases that are fetched at once. */
  initSpa?: string[];
  pre?: string[];
  audio?: string[];
  syncAudio?: string[];
}

declare module '../core/registry' {
  interface Registry extends FeatureServices {}
}
