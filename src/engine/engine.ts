import type { AssetSource } from './assets';
import type { AudioBackend } from './audio';
import type { Size, Vec2 } from './geometry';
import type { Node } from './node';
import type { Prefab } from './prefab';
import type { Gesture } from './touch';

/**
 * The running tree and its frames. It knows no renderer: `step` runs a frame by hand, in Node as well. The page
 * calls `resize`, `touch`, `hide`, `show` and, `frameRate` times a second, `step`; what it draws and measures with
 * stands in host.ts.
 */
export declare class Engine {
  /** Its first child is "Canvas", which carries the scene's component. */
  scene: Node;
  /** From memory unless the page sets another. */
  assets: AssetSource;
  /** Silent unless the page sets another. */
  audio: AudioBackend;
  /** Duration of the last frame in seconds. */
  deltaTime: number;
  frameRate: number;
  /** Runs one frame; `dt` is the time since the last one in seconds. */
  step(dt: number): void;
  /** What the one finger does, at a world point: design units, from the window's lower left corner. */
  touch(type: Gesture, point: Vec2): void;
  /** The window's size in pixels. */
  resize(width: number, height: number): void;
  /** The page went to the background. No frames should run until `show`. */
  hide(): void;
  show(): void;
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
