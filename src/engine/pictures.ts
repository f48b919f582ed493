import type { AssetSource, Frame } from './assets';

/** Pictures that prefabs and animations name, by path. They stay, since both can come up at any time. */
export const pictures = new Map<string, Frame>();

/** A missing picture leaves a gap in the screen, for a while. It must not keep it closed, nor pass for an error of the game's code. */
export async function loadPictures(paths: Iterable<string>, source: AssetSource): Promise<void> {
  const missing = [...new Set(paths)].filter(path => !pictures.has(path));
  await Promise.all(missing.map(path => load(path, source)));
}

/** Milliseconds until one that is missing is asked for again. In the end it may never have been made. */
export const PICTURE_PAUSES = [2000, 4000, 8000, 16_000, 32_000];

/** Who was made without his picture, by its path. */
const gaps = new Map<string, Set<(frame: Frame) => void>>();

/** For a picture that a bad line has lost: it is shown when it comes after all. */
export function fillLater(path: string, show: (frame: Frame) => void): void {
  gaps.get(path)?.add(show);
}

function load(path: string, source: AssetSource, [pause, ...later] = PICTURE_PAUSES): Promise<void> {
  return new Promise(resolve => {
    source.load(path, 'frame', (error, frame) => {
      if (frame) keep(path, frame);
      else {
        console.error(error ?? `There is no picture ${path}`);
        if (pause) {
          gaps.set(path, gaps.get(path) ?? new Set());
          setTimeout(() => load(path, source, later), pause);
        } else gaps.delete(path);
      }
      resolve();
    });
  });
}

function keep(path: string, frame: Frame): void {
  pictures.set(path, frame);
  for (const show of gaps.get(path) ?? []) show(frame);
  gaps.delete(path);
}
