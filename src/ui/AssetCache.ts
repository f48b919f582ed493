import { guard } from '../core/guard';
import { type AssetKind, UnknownPrefab } from '../engine';

/** Pictures from elsewhere go by their addresses. */
type Kind = AssetKind | 'netFrame';

type Callback<T> = (asset: T) => void;
type Failed = (error: Error | null) => void;

interface Entry<T> {
  resData: T | null;
  /** Callbacks waiting for the asset, in the order of their requests. */
  funList: Callback<T>[];
  /** Told when it doesn't come. */
  failList: Failed[];
}

/** Each asset once, and who waits for it. What is here is handed out within the call. */
export class AssetCache {
  private resList: { [K in Kind]?: Record<string, Entry<unknown>> } = {};

  constructor(private readonly missed: () => void) {}

  /** It is here, or on its way. */
  knows(kind: Kind, name: string): boolean {
    return this.listOf(kind)[name] !== undefined;
  }

  has(kind: Kind, name: string): boolean {
    return Boolean(this.listOf(kind)[name]?.resData);
  }

  keep(kind: Kind, name: string, asset: unknown): void {
    const list = this.listOf(kind);
    list[name] ??= { resData: null, funList: [], failList: [] };
    list[name].resData = asset;
  }

  forget(kind: Kind, name: string): void {
    delete this.listOf(kind)[name];
  }

  /** For a server with assets of its own. What is still on its way is handed to nobody. */
  clear(): void {
    this.resList = {};
  }

  get<T>(
    kind: Kind,
    name: string,
    fun: Callback<T>,
    load: (done: (error: Error | null, asset: T | null) => void) => void,
    failed?: Failed,
  ): void {
    if (!name) {
      console.log('加载的资源数据不全。');
      return;
    }
    const list = this.listOf(kind) as Record<string, Entry<T>>;
    const known = list[name];
    const here = known?.resData;
    if (here) {
      guard(() => fun(here));
      return;
    }
    const entry = known ?? { resData: null, funList: [], failList: [] };
    entry.funList.push(fun);
    if (failed) entry.failList.push(failed);
    if (known) return;
    list[name] = entry;
    load((error, asset) => {
      if (error || !asset) {
        delete list[name];
        this.miss(entry, error);
      } else if (this.listOf(kind) === list) {
        entry.resData = asset;
        for (const callback of entry.funList.splice(0)) guard(() => callback(asset));
      }
    });
  }

  private miss({ failList }: Pick<Entry<unknown>, 'failList'>, error: Error | null): void {
    // A scene asks ahead for screens that are still to come.
    if (!(error instanceof UnknownPrefab)) console.error(error);
    this.missed();
    for (const callback of failList) guard(() => callback(error));
  }

  private listOf(kind: Kind): Record<string, Entry<unknown>> {
    this.resList[kind] ??= Object.create(null) as Record<string, Entry<unknown>>;
    return this.resList[kind];
  }
}
