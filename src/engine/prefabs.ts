import type { AssetSource } from './assets';
import { Skeleton } from './components/Skeleton';
import { Sprite } from './components/Sprite';
import { loadPictures } from './pictures';
import type { NodeSpec, Prefab } from './prefab';
import { picturesOf } from './skeletons';

/** Nobody has made a prefab of this path; any other failure may be over when it is asked for again. */
export class UnknownPrefab extends Error {}

/** Finds a prefab by its path, with the pictures that it names. For asset sources, which answer "prefab" with it. */
export async function loadPrefab(path: string, source: AssetSource): Promise<Prefab> {
  const { prefabs } = await import('virtual:prefabs');
  const load = prefabs[path];
  if (!load) throw new UnknownPrefab(`There is no prefab ${path}`);
  const prefab = (await load()).default;
  await loadPictures(picturesIn(prefab.spec), source);
  return prefab;
}

/** The paths of the pictures that it starts with. */
export function* picturesIn(spec: NodeSpec): Generator<string> {
  for (const { type, settings } of spec.parts) {
    if (type === Sprite && settings.path) yield String(settings.path);
    if (type === Skeleton && settings.path) yield* picturesOf(String(settings.path));
    for (const value of Object.values(settings)) if (isPrefab(value)) yield* picturesIn(value.spec);
  }
  for (const child of spec.children) yield* picturesIn(child);
}

const isPrefab = (value: unknown): value is Prefab => typeof value === 'object' && value !== null && 'spec' in value;
