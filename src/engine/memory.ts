/*
 * Answers asset requests from a map in memory; for what is not there it builds prefabs and
 * skeletons through their loaders and makes up frames. Callbacks run after the requesting call has
 * returned, never within it.
 */
import type { AssetKind, AssetSource, AssetTypes, Frame, Loaded } from './assets';
import { loadPrefab } from './prefabs';
import { loadSkeleton } from './skeletons';

/** Gives prefabs and animations under their names, a plain square for every picture, and whatever was put in. */
export class MemoryAssets implements AssetSource {
  /**
   * Keys join kind and path, so "frame:a" and "prefab:a" can stand side by side.
   */
  private readonly assets = new Map<string, AssetTypes[AssetKind]>();

  put<K extends AssetKind>(path: string, kind: K, asset: AssetTypes[K]): void {
    this.assets.set(`${kind}:${path}`, asset);
  }

  load<K extends AssetKind>(path: string, kind: K, done: Loaded<AssetTypes[K]>): void {
    // Both handlers go into one `then`: an error thrown by `done` itself does not call it a second
    // time.
    this.find(path, kind).then(
      asset => done(null, asset as AssetTypes[K]),
      error => done(error, null),
    );
  }

  loadUrl(url: string, done: Loaded<Frame>): void {
    queueMicrotask(() => done(null, square(url)));
  }

  loadPackage(_name: string, done: (error: Error | null) => void): void {
    queueMicrotask(() => done(null));
  }

  hasPackage(): boolean {
    return true;
  }

  private async find(path: string, kind: AssetKind): Promise<AssetTypes[AssetKind]> {
    const asset = this.assets.get(`${kind}:${path}`);
    if (asset !== undefined) return asset;
    // Hands itself on as the source, so whatever the loader asks it for is looked up in this map
    // first.
    if (kind === 'prefab') return loadPrefab(path, this);
    if (kind === 'skeleton') return loadSkeleton(path, this);
    if (kind === 'frame') return square(path);
    throw new Error(`There is no ${kind} ${path}`);
  }
}

const square = (name: string): Frame => ({ name, width: 100, height: 100, slices: null });
