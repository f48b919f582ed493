/** The same display list through the engine, or with "?bare" in PixiJS alone. */
import { bareScene } from './bareScene';
import { engineScene } from './engineScene';

export interface Scene {
  /** Moves what moves and draws; `time` goes up by one a frame. */
  frame(time: number): void;
}

declare global {
  /** Script time of a frame in milliseconds, in the fastest block within this time: other programs only add to it. */
  function measure(seconds: number): Promise<number>;
}

/** The clock of the page is too coarse for a single frame. */
const BLOCK = 10;

const canvas = document.querySelector('canvas')!;
const scene = await (location.search === '?bare' ? bareScene : engineScene)(canvas);
let time = 0;

globalThis.measure = async seconds => {
  let fastest = Infinity;
  for (const end = performance.now() + 1000 * seconds; performance.now() < end; ) {
    await new Promise(requestAnimationFrame);
    const begun = performance.now();
    for (let i = 0; i < BLOCK; i++) scene.frame(time++);
    fastest = Math.min(fastest, (performance.now() - begun) / BLOCK);
  }
  return fastest;
};
