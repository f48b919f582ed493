/** The same display list through the engine, or with "?bare" in PixiJS alone. */
import { bareScene } from './bareScene';
import { engineScene } from './engineScene';

export interface Scene {
  /** Moves what moves and draws; `time` goes up by one a frame. */
  frame(time: number): void;
}

declare global {
  /** Median script time of a frame in milliseconds. */
  function measure(frames: number): Promise<number>;
}

const canvas = document.querySelector('canvas')!;
const scene = await (location.search === '?bare' ? bareScene : engineScene)(canvas);

globalThis.measure = async frames => {
  const times: number[] = [];
  for (let time = 0; time < frames; time++) {
    await new Promise(requestAnimationFrame);
    const begun = performance.now();
    scene.frame(time);
    times.push(performance.now() - begun);
  }
  // The first frames build the scene and warm up the compiler.
  const steady = times.slice(frames / 3).sort((a, b) => a - b);
  return steady[Math.floor(steady.length / 2)]!;
};
