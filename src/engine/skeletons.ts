import type { AssetSource, SkeletonData } from './assets';
import { burst, type Effect } from './effects';
import { loadPictures } from './pictures';

/** Seconds that most animations last. */
const USUAL = 1;

export type Animation = readonly [effect: Effect, seconds?: number];

/** By path ("boss/boss"), or by path and action ("lihe/lihe:animation1"). The game fills it. */
export const animations: Record<string, Animation> = {};

const UNKNOWN: Animation = [burst('#ffb93a', 120)];

/** Numbers behind a name are variants. */
const definition = (name: string, action: string) =>
  animations[`${name}:${action}`] ?? animations[name] ?? animations[name.replace(/\d+$/, '')] ?? UNKNOWN;

/** Every name answers: battles and rewards wait for the end of their animations. */
export function skeleton(path: string): SkeletonData {
  const name = path.replace(/^spine\//, '');
  return {
    name,
    duration: action => definition(name, action)[1] ?? USUAL,
    draw: (action, part) => definition(name, action)[0](part),
  };
}

export async function loadSkeleton(path: string, source: AssetSource): Promise<SkeletonData> {
  const data = skeleton(path);
  await loadPictures(picturesOf(data.name), source);
  return data;
}

/** The pictures of all its actions. They are there from the first moment of a pass. */
export function picturesOf(name: string): string[] {
  const actions = Object.keys(animations).flatMap(key =>
    key.startsWith(`${name}:`) ? key.slice(name.length + 1) : [],
  );
  const looks = ['', ...actions].flatMap(action => definition(name, action)[0](0).map(({ look }) => look));
  return looks.filter(look => typeof look === 'string' && look.includes('/')) as string[];
}
