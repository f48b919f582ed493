import type { AssetSource } from './assets';
import { Sprite } from './components/Sprite';
import { report } from './errors';
import { pictures } from './pictures';
import type { NodeSpec, Prefab } from './prefab';

/** Nobody has made a prefab of this path; any other failure may be over when it is asked for again. */
export class UnknownPrefab extends Error {}

/** Finds a prefab by its path, with the pictures that it names. For asset sources, which answer "prefab" with it. */
export async function loadPrefab(path: string, source: AssetSource): Promise<Prefab> {
  const { prefabs } = await import('virtual:prefabs');
  const load = prefabs[path];
  if (!load) throw new UnknownPrefab(`There is no prefab ${path}`);
  const prefab = (await load()).default;
  const missing = [...new Set(picturesIn(prefab.spec))].filter(picture => !pictures.has(picture));
  await Promise.all(missing.map(picture => loadPicture(picture, source)));
  return prefab;
}

/** The paths of the pictures that it starts with. */
export function* picturesIn(spec: NodeSpec): Generator<string> {
  for (const { type, settings } of spec.parts) {
    if (type === Sprite && settings.path) yield String(settings.path);
    for (const value of Object.values(settings)) if (isPrefab(value)) yield* picturesIn(value.spec);
  }
  for (const child of spec.children) yield* picturesIn(child);
}

const isPrefab = (value: unknown): value is Prefab => typeof value === 'object' && value !== null && 'spec' in value;

/** A missing picture leaves a gap in the screen and must not keep it closed. */
function loadPicture(path: string, source: AssetSource): Promise<void> {
  return new Promise(resolve => {
    source.load(path, 'frame', (error, frame) => {
      if (frame) pictures.set(path, frame);
      else report(error ?? new Error(`There is no picture ${path}`));
      resolve();
    });
  });
}
