import type { Mark } from './effects';
import type { Prefab } from './prefab';

/** Left, top, right, bottom in design pixels: the parts of a picture that are not stretched. */
export type Slices = readonly [left: number, top: number, right: number, bottom: number];

/** A picture, or a part of an atlas. Sizes are in design pixels. */
export interface Frame {
  readonly name: string;
  readonly width: number;
  readonly height: number;
  readonly slices: Slices | null;
}

export interface Clip {
  readonly name: string;
  readonly url: string;
  /** In seconds. */
  readonly duration: number;
  /** From where to where music goes round, in seconds; other sounds go round as a whole. */
  readonly loop?: readonly [start: number, end: number];
}

/** A skeletal animation under its name. */
export interface SkeletonData {
  readonly name: string;
  /** In seconds. */
  duration(action: string): number;
  /** What is to be seen when this part of an action is over, from 0 to 1. */
  draw(action: string, part: number): readonly Mark[];
}

export interface AssetTypes {
  prefab: Prefab;
  frame: Frame;
  /** All frames of the atlas, with their names. */
  atlas: readonly Frame[];
  sound: Clip;
  text: string;
  skeleton: SkeletonData;
}
export type AssetKind = keyof AssetTypes;

export type Loaded<T> = (error: Error | null, asset: T | null) => void;

/** Loads by path, without extension ("prefabs/Dialog"). It never answers within the call; caching is the caller's. */
export interface AssetSource {
  load<K extends AssetKind>(path: string, kind: K, done: Loaded<AssetTypes[K]>): void;
  /** A picture from elsewhere, such as a player's head. */
  loadUrl(url: string, done: Loaded<Frame>): void;
  loadPackage(name: string, done: (error: Error | null) => void): void;
  hasPackage(name: string): boolean;
}
