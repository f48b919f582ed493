import { reg } from '../core/registry';
import { engine, type Frame, type Sprite } from '../engine';

/** A picture that waits for an atlas of its folder. */
interface SpfRequest {
  name: string;
  sprite: Sprite | null;
  fun: ((frame: Frame) => void) | null;
}

const SPR_STATE_COMMON = 1;
const SPR_STATE_LOADING = 2;
const SPR_STATE_LOADED = 3;

interface Atlas {
  name: string;
  state: number;
}

/** Seconds until the pictures of a new scene count as settled. */
const SETTLE_TIME = 10;

/** Milliseconds after which a failed atlas is asked for again while pictures wait for it. */
const RETRY_TIME = 3000;

/** "myGui/home1" and "myGui/home2" hold the pictures of "myGui/home". */
const folderOfAtlas = (atlas: string) => atlas.slice(0, -1);
export const folderOf = (path: string) => path.slice(0, Math.max(0, path.lastIndexOf('/')));

/**
 * The atlases of the running scene, by folder. They are fetched one after another, and only when a picture of their
 * folder is first asked for.
 */
export class SceneAtlases {
  isAllLoadSpa = false;
  private curSceneSpaResList: Record<string, Atlas[]> | null = null;
  private readonly imgFromSpaList: Record<string, SpfRequest[]> = {};
  private isAllLoadStartTime = 0;

  constructor(
    private readonly keep: (path: string, frame: Frame) => void,
    private readonly serve: (request: SpfRequest) => void,
    private readonly isHere: (path: string) => boolean,
  ) {}

  register(names: string[], reset: boolean): void {
    if (reset || !this.curSceneSpaResList) {
      this.curSceneSpaResList = {};
      this.isAllLoadSpa = false;
    }
    for (const name of names) {
      const folder = folderOfAtlas(name);
      this.curSceneSpaResList[folder] = [...(this.curSceneSpaResList[folder] ?? []), { name, state: SPR_STATE_COMMON }];
    }
    this.isAllLoadStartTime = reg.time.getServerTime();
  }

  settle(): void {
    if (!this.curSceneSpaResList || this.isAllLoadStartTime <= 0) return;
    // The first word from the server may set a fast clock back.
    if (Math.abs(reg.time.getServerTime() - this.isAllLoadStartTime) <= SETTLE_TIME) return;
    this.isAllLoadSpa = true;
    this.isAllLoadStartTime = 0;
  }

  has(folder: string): boolean {
    return this.curSceneSpaResList !== null && Object.hasOwn(this.curSceneSpaResList, folder);
  }

  syncLoadSpaSpf(folder: string, request: SpfRequest): void {
    this.imgFromSpaList[folder] = [...(this.imgFromSpaList[folder] ?? []), request];
    if (!this.syncLoadSpa(folder)) this.giveUp(folder);
  }

  load(name: string, done?: () => void): void {
    this.setLoadSpaState(name, SPR_STATE_LOADING);
    engine.assets.load(name, 'atlas', (error, frames) => {
      if (error || !frames) {
        console.error(error);
        this.setLoadSpaState(name, SPR_STATE_COMMON);
        done?.();
        this.retry(folderOfAtlas(name));
        return;
      }
      done?.();
      const folder = folderOfAtlas(name);
      for (const frame of frames) this.keep(`${folder}/${frame.name}`, frame);
      if (!this.has(folder)) return;
      this.setLoadSpaState(name, SPR_STATE_LOADED);
      this.loadSpaSpf(folder);
    });
  }

  /** False when every atlas of the folder is here already. */
  private syncLoadSpa(folder: string): boolean {
    for (const atlas of this.curSceneSpaResList?.[folder] ?? []) {
      if (atlas.state === SPR_STATE_LOADING) return true;
      if (atlas.state === SPR_STATE_COMMON) {
        this.load(atlas.name);
        return true;
      }
    }
    return false;
  }

  private retry(folder: string): void {
    setTimeout(() => {
      if (this.imgFromSpaList[folder]?.length) this.syncLoadSpa(folder);
    }, RETRY_TIME);
  }

  private loadSpaSpf(folder: string): void {
    const requests = this.imgFromSpaList[folder] ?? [];
    this.imgFromSpaList[folder] = requests.filter(request => !this.isHere(request.name));
    for (const request of requests) if (this.isHere(request.name)) this.serve(request);
    const left = this.imgFromSpaList[folder];
    if (left.length && !this.syncLoadSpa(folder)) this.giveUp(folder);
  }

  private setLoadSpaState(name: string, state: number): void {
    for (const atlas of this.curSceneSpaResList?.[folderOfAtlas(name)] ?? [])
      if (atlas.name === name) atlas.state = state;
  }

  /** No atlas is left that could have them. */
  private giveUp(folder: string): void {
    const requests = this.imgFromSpaList[folder] ?? [];
    delete this.imgFromSpaList[folder];
    for (const { name } of requests) console.error(`ERROR: 在图集${folder}中未找到小图: ${name}`);
  }
}
