import type { AssetSource, Frame } from './assets';

/** Pictures that prefabs and animations name, by path. They stay, since both can come up at any time. */
export const pictures = new Map<string, Frame>();

/** A missing picture leaves a gap in the screen. It must not keep it closed, nor pass for an error of the game's code. */
export async function loadPictures(paths: Iterable<string>, source: AssetSource): Promise<void> {
  const missing = [...new Set(paths)].filter(path => !pictures.has(path));
  await Promise.all(missing.map(path => load(path, source)));
}

function load(path: string, source: AssetSource): Promise<void> {
  return new Promise(resolve => {
    source.load(path, 'frame', (error, frame) => {
      if (frame) pictures.set(path, frame);
      else console.error(error ?? `There is no picture ${path}`);
      resolve();
    });
  });
}
