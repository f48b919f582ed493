import type { SkeletonData } from './assets';

/** Seconds that most animations last. */
const USUAL = 1;

/** Lengths in seconds of those that last longer or shorter, by path and action. */
const LENGTHS: Record<string, number> = {};

/** Every name answers: battles and rewards wait for the end of their animations. */
export function skeleton(path: string): SkeletonData {
  const name = path.replace(/^spine\//, '');
  return { name, duration: action => LENGTHS[`${name}:${action}`] ?? LENGTHS[name] ?? USUAL };
}
