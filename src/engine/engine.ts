import type { AssetSource } from './assets';
import type { AudioBackend } from './audio';
import type { Size } from './geometry';
import type { Node } from './node';
import type { Prefab } from './prefab';

/** The running tree and its frames. It knows no renderer: `step` runs a frame by hand, in Node as well. */
export declare class Engine {
  /** Its first child is "Canvas", which carries the scene's component. */
  scene: Node;
  assets: AssetSource;
  audio: AudioBackend;
  /** Duration of the last frame in seconds. */
  deltaTime: number;
  step(dt: number): void;
  onBeforeUpdate(listener: () => void): void;
  onHide(listener: () => void): void;
  onShow(listener: () => void): void;
  onResize(listener: () => void): void;
  setFrameRate(framesPerSecond: number): void;
  /** An independent detached tree. */
  instantiate(source: Prefab | Node): Node;
  /** `launched` is called after the load steps and before the start steps of the new scene. */
  loadScene(name: string, launched?: () => void): void;
  preloadScene(name: string, done: () => void): void;
  /** Runs the last steps of destroyed nodes now instead of at the end of the frame. */
  flushDestroyed(): void;
  /** In design units. */
  visibleSize(): Size;
  /** In pixels. */
  frameSize(): Size;
  /** Fits the design size to the window again. */
  fit(): void;
}

export declare const engine: Engine;
