import {
  type AtlasFrame,
  type AtlasList,
  atlases,
  first,
  missing,
  pictures,
  sounds,
  type WholeAtlas,
} from 'virtual:art';
import { ImageSource, Rectangle, Texture } from 'pixi.js';
import type { AssetKind, AssetSource, AssetTypes, Loaded } from '../assets';
import { loadPrefab, UnknownPrefab } from '../prefabs';
import { loadSkeleton } from '../skeletons';
import { DESIGN } from '../window';
import { type Decoded, fetchFurther, fetchImage, get, SMALL } from './early';
import { Picture } from './Picture';
import { send } from './Stage';
import { unpackWhenDropped } from './unpack';

/** What the build offers beside pictures, sounds and prefabs. */
export interface Files {
  /** By path: "json/NameDataDB". */
  texts: Record<string, () => Promise<string>>;
  /** Code that is fetched when it is needed. */
  packages: Record<string, () => Promise<unknown>>;
  /** Follows each failure, which nobody hears of before it has settled. */
  failed?: () => Promise<void>;
}

/** What suits the window; the other one would be shrunk, or be too coarse. */
const fitting = <T extends { small?: T }>(file: T): T => (matchMedia(SMALL).matches && file.small) || file;
const firstAtlas = fitting<WholeAtlas & { small?: WholeAtlas }>(first);

/** Milliseconds until what a bad line has lost is asked for again. Only who waits for longer hears that it failed. */
const PAUSES = [400, 1200];

/** Fetches what the build has made. Each atlas and each picture is fetched once. */
export class WebAssets implements AssetSource {
  /** Fetched, and asked for once so far. */
  private readonly texts = new Map<string, Promise<string>>();
  private readonly atlases = new Map<string, Promise<Picture[]>>();
  private readonly pictures = new Map<string, Promise<Picture>>();
  /** Pictures of the atlases that have come. */
  private readonly here: { [K in AssetKind]?: Map<string, AssetTypes[K]> } = { frame: new Map() };
  private readonly loaders: { [K in AssetKind]: (path: string) => Promise<AssetTypes[K]> } = {
    prefab: path => loadPrefab(path, this),
    frame: path => this.picture(path),
    atlas: path => this.atlas(path),
    sound: async path => ({ name: path, ...listed(sounds, path) }),
    text: path => this.text(path),
    skeleton: path => loadSkeleton(path, this),
  };

  constructor(private readonly files: Files) {}

  /** A picture that is here is handed over at once: a moment later another one would have been drawn in its place. */
  load<K extends AssetKind>(path: string, kind: K, done: Loaded<AssetTypes[K]>): void {
    const here = this.here[kind]?.get(path);
    if (here) {
      done(null, here);
      return;
    }
    // Nothing waits for a lost picture: its gap is filled later.
    this.answer(() => this.loaders[kind](path), done, kind === 'frame' ? [] : PAUSES);
  }

  loadUrl(url: string, done: Loaded<Picture>): void {
    this.answer(() => fetchPicture(url, url), done);
  }

  loadPackage(name: string, done: (error: Error | null) => void): void {
    this.answer(async () => {
      await fetchFurther('town');
      return listed(this.files.packages, name)();
    }, done);
  }

  hasPackage(name: string): boolean {
    return name in this.files.packages;
  }

  /** Calls back outside the promise, so that an error of the caller's own is reported like any other. */
  private async answer<T>(
    work: () => Promise<T>,
    done: (error: Error | null, asset: T | null) => void,
    [pause, ...later] = PAUSES,
  ): Promise<void> {
    try {
      const asset = await work();
      queueMicrotask(() => done(null, asset));
    } catch (error) {
      await this.files.failed?.();
      if (pause && !(error instanceof UnknownPrefab)) setTimeout(() => this.answer(work, done, later), pause);
      else queueMicrotask(() => done(error instanceof Error ? error : new Error(String(error)), null));
    }
  }

  /** Whoever asks next gets what was fetched ahead. After that it is fetched anew: he may have found it damaged. */
  private text(path: string): Promise<string> {
    const ahead = this.texts.get(path);
    if (!ahead) return once(this.texts, path, listed(this.files.texts, path));
    this.texts.delete(path);
    return ahead;
  }

  private atlas(path: string): Promise<Picture[]> {
    return once(this.atlases, path, async () => {
      const { url, list } = fitting(listed(atlases, path));
      const [resource, frames] = await Promise.all([fetchImage(url), get<AtlasList>(list, answer => answer.json())]);
      return this.keep(cutAll(resource, frames), `${path.slice(0, -1)}/`);
    });
  }

  /** Its list is at hand from the beginning. */
  private first(): Promise<Picture[]> {
    return once(this.atlases, 'first', async () => this.keep(cutAll(await fetchImage(firstAtlas.url), firstAtlas)));
  }

  private keep(frames: Picture[], folder = ''): Picture[] {
    for (const frame of frames) this.here.frame?.set(folder + frame.name, frame);
    return frames;
  }

  private picture(path: string): Promise<Picture> {
    return once(this.pictures, path, async () => {
      const file = pictures[path];
      if (file) return fetchPicture(path, fitting(file).url, file.width);
      const place = firstAtlas.frames.findIndex(frame => frame.name === path);
      if (place >= 0) return (await this.first())[place]!;
      const [folder, name] = [path.slice(0, path.lastIndexOf('/')), path.slice(path.lastIndexOf('/') + 1)];
      for (let i = 1; atlases[folder + i]; i++) {
        const found = (await this.atlas(folder + i)).find(picture => picture.name === name);
        if (found) return found;
      }
      if (missing) return fetchPicture(path, missing + path, 144);
      throw new Error(`There is no picture ${path}`);
    });
  }
}

function listed<T>(list: Record<string, T>, path: string): T {
  const found = list[path];
  if (!found) throw new Error(`The build has no ${path}`);
  return found;
}

/** Remembers what was fetched; a failure is forgotten, so that the next call tries again. */
function once<T>(memory: Map<string, Promise<T>>, path: string, work: () => Promise<T>): Promise<T> {
  let running = memory.get(path);
  if (!running) {
    running = work();
    memory.set(path, running);
    running.catch(() => memory.delete(path));
  }
  return running;
}

/** With a width in design pixels the picture may have more of its own. */
async function fetchPicture(name: string, url: string, width?: number): Promise<Picture> {
  const resource = await fetchImage(url);
  const resolution = width ? resource.width / width : 1;
  // Only a background is never shrunk by much: smaller copies of it would blur it, and take their time.
  const isBackground = resolution === 1 && resource.width >= DESIGN.width;
  const source = smooth(resource, resolution, !isBackground);
  unpackWhenDropped(source, true);
  return new Picture(name, new Texture({ source }));
}

/** Most pictures are also drawn smaller than they are. */
function smooth(resource: Decoded, resolution: number, autoGenerateMipmaps = true): ImageSource {
  return new ImageSource({ resource, resolution, autoGenerateMipmaps, mipmapFilter: 'linear' });
}

function cutAll(resource: Decoded, { resolution, frames }: AtlasList): Picture[] {
  const source = smooth(resource, resolution);
  unpackWhenDropped(source, false);
  send(source);
  return frames.map(frame => cut(source, frame));
}

function cut(source: ImageSource, { name, rect, whole, slices, resolution = source.resolution }: AtlasFrame): Picture {
  const [left, top, width, height] = whole;
  const [x, y, across, down] = rect;
  const texture = new Texture({
    source,
    frame: new Rectangle(x, y, across, down).scale(1 / source.resolution),
    orig: new Rectangle(0, 0, width, height),
    trim: new Rectangle(left, top, across / resolution, down / resolution),
  });
  return new Picture(name, texture, slices);
}
