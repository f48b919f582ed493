import type { ServerRecord } from '../core/CommonFront';
import { reg } from '../core/registry';
import {
  type AssetKind,
  type AssetTypes,
  type Clip,
  engine,
  type Frame,
  type Label,
  type Node,
  PICTURE_PAUSES,
  type Prefab,
  Skeleton,
  type Sprite,
} from '../engine';
import { AssetCache } from './AssetCache';
import './animations';
import { folderOf, SceneAtlases } from './SceneAtlases';

declare module '../core/registry' {
  interface Registry {
    resMgr: typeof ResMgr;
  }
}

type Callback<T> = (asset: T) => void;
type Failed = (error: Error | null) => void;

const FIRST_HEAD = 'myGui/head/1';
/** Milliseconds for which a player's own picture that was not there is not asked for again. */
const GONE = 60_000;

/**
 * Loads each asset once and keeps it for the life of the page. What is here is answered within the call; everything
 * else later, in the order of the requests.
 */
export class ResMgr {
  static readonly vehicleFrontPath = 'myGui/singleVehicle/';
  static readonly checkFrontPath = 'myGui/singleCheck/';
  static readonly talentFrontPath = 'myGui/singleTalent/';
  static readonly talentLayPath = 'myGui/singleTalent1/';
  static readonly crackFrontPath = 'myGui/singleCrackBg/';
  static readonly investFrontPath = 'myGui/singleInvest/';
  static readonly talentSkillPath = 'myGui/talentSkill/';
  /** The beginning of file names, not a folder: mansions stand among the pictures of the town. */
  static readonly mansionFrontPath = 'myGui/home/mansion_';
  static readonly singleGounpFrontPath = 'myGui/singleGroup/';
  static readonly carStationPath = 'myGui/singleCar/';

  /** Tells the loading scene to read the static tables again. */
  static forceUpdateDB = false;
  private static loadErrorCallBack: (() => void) | null = null;
  private static readonly cache = new AssetCache(() => ResMgr.loadErrorCallBack?.());
  /** The picture that each sprite asked for last. A list cell may be reused before its first picture has come. */
  private static readonly wanted = new WeakMap<Sprite, string>();

  private static readonly atlases = new SceneAtlases(
    // Under the path that it would have as a single file.
    (path, frame) => ResMgr.cache.keep('frame', path, frame),
    ({ name, sprite, fun }) => ResMgr.loadFrame(name, sprite, fun),
    path => ResMgr.cache.knows('frame', path),
  );

  static loadPre(path: string, fun: Callback<Prefab>, failed?: Failed): void {
    ResMgr.loadRes('prefab', path, fun, failed);
  }

  static loadAudio(path: string, fun: Callback<Clip>): void {
    ResMgr.loadRes('sound', path, fun);
  }

  /** Takes a sprite's picture away, also one that is still on its way. */
  static clearSpf(sprite: Sprite): void {
    ResMgr.wanted.delete(sprite);
    sprite.frame = null;
  }

  /** Sets a sprite's picture, from the atlas of its folder or as a single file. */
  static loadSpf(path: string, sprite: Sprite | null = null, fun: Callback<Frame> | null = null): void {
    if (sprite) ResMgr.wanted.set(sprite, path);
    const folder = folderOf(path);
    if (ResMgr.cache.knows('frame', path) || !ResMgr.atlases.has(folder)) ResMgr.loadFrame(path, sprite, fun);
    else ResMgr.atlases.syncLoadSpaSpf(folder, { name: path, sprite, fun });
  }

  /**
   * Shows somebody or something else, players also by the address of their own pictures: until that picture has come, the
   * one before would stand beside the new name.
   */
  static changeSpf(path: string, sprite: Sprite | null): void {
    const before = sprite && ResMgr.wanted.get(sprite);
    const isRemote = path.startsWith('http');
    if (isRemote) ResMgr.loadWeiHeadSpf(path, sprite);
    else ResMgr.loadSpf(path, sprite);
    // A further look of the same one is named after the first.
    const isOther = before && path !== before && !path.startsWith(`${before}_`);
    if (isOther && !ResMgr.cache.has(isRemote ? 'netFrame' : 'frame', path)) sprite.frame = null;
  }

  static loadNetSpf(url: string, sprite: Sprite | null = null, fun: Callback<Frame> | null = null): void {
    if (url) ResMgr.loadUrl(url, sprite, fun);
    else console.error('ERROR: 加载的图片路径不能为空');
  }

  /** A player's own picture. While it is on its way, the sprite keeps the one it has; if it is gone, he looks as newcomers do. */
  static loadWeiHeadSpf(url: string | null, sprite: Sprite | null = null, fun: Callback<Frame> | null = null): void {
    if (url) ResMgr.loadUrl(url, sprite, fun, () => ResMgr.standIn(url, sprite));
    else console.log('name=======================null');
  }

  private static standIn(url: string, sprite: Sprite | null): void {
    const { cache } = ResMgr;
    ResMgr.loadSpf(FIRST_HEAD, null, frame => {
      ResMgr.show(url, sprite, null)(frame);
      if (cache.has('netFrame', url)) return;
      cache.keep('netFrame', url, frame);
      setTimeout(() => cache.forget('netFrame', url), GONE);
    });
  }

  /** Gives a label letters made of pictures. */
  static loadLabelSpf(path: string, label: Label, text?: string): void {
    ResMgr.loadSpf(path, null, frame => {
      if (!label.valid) return;
      label.font = frame;
      if (text !== undefined) label.text = text;
    });
  }

  static loadSpine(name: string, node: Node, fun?: (skeleton: Skeleton) => void): void {
    engine.assets.load(`spine/${name}`, 'skeleton', (error, data) => {
      if (error || !data || !node.valid) return;
      const skeleton = node.get(Skeleton) ?? node.addComponent(Skeleton);
      skeleton.data = data;
      fun?.(skeleton);
    });
  }

  static loadSpa(name: string, fun?: () => void): void {
    ResMgr.atlases.load(name, fun);
  }

  static setSceneSpa(names: string[] | null, reset: boolean): void {
    if (names) ResMgr.atlases.register(names, reset);
  }

  /** True once the pictures of the scene have had time to arrive. */
  static get isAllLoadSpa(): boolean {
    return ResMgr.atlases.isAllLoadSpa;
  }

  static loopUpdate(): void {
    ResMgr.atlases.settle();
  }

  static setLoadErrorCallBack(fun: (() => void) | null): void {
    ResMgr.loadErrorCallBack = fun;
  }

  /**
   * Fetches the code of the features and binds its services, the new player state among them. A failure offers to try
   * again, since the login can't go on without them.
   */
  static loadSubpackage(done: () => void): void {
    const { name, root } = packageOf(reg.front.curServer);
    if (!engine.assets.hasPackage(name)) {
      console.log(`未找到分包: ${name}，将不加载分包`);
      ResMgr.bindFeatures(done);
      return;
    }
    console.log(`开始加载分包: ${name}`);
    engine.assets.loadPackage(name, error => {
      if (!error) {
        ResMgr.switchRoot(root);
        ResMgr.bindFeatures(done);
        return;
      }
      console.error(error);
      reg.commonUi.createDialogInfo({
        title: reg.lang.get('GK_Tip'),
        content: '游戏资源加载失败，请检查网络后重试。',
        hideCloseBtn: true,
        rightData: { name: '重试', fun: () => ResMgr.loadSubpackage(done) },
      });
    });
  }

  /** Another root has other tables and pictures under the same names. */
  private static switchRoot(root: string): void {
    const { config } = reg;
    ResMgr.forceUpdateDB = config.isUseSplitPackage && root !== config.currentSplitPackagePath;
    if (!ResMgr.forceUpdateDB) return;
    ResMgr.cache.clear();
    config.currentSplitPackagePath = root;
  }

  private static bindFeatures(done: () => void): void {
    reg.game.loadAfterJs();
    done();
  }

  /** A sprite whose picture a weak line has lost asks again, as long as it wants that one. */
  private static loadFrame(path: string, sprite: Sprite | null, fun: Callback<Frame> | null, failures = 0): void {
    const again = () => {
      if (sprite?.valid && ResMgr.wanted.get(sprite) === path) ResMgr.loadFrame(path, sprite, fun, failures + 1);
    };
    const failed = () => {
      if (sprite && failures < PICTURE_PAUSES.length) setTimeout(again, PICTURE_PAUSES[failures]);
    };
    ResMgr.loadRes('frame', path, ResMgr.show(path, sprite, fun), failed);
  }

  /** Hands out the picture, to the sprite only while it has not asked for another one. */
  private static show(path: string, sprite: Sprite | null, fun: Callback<Frame> | null): Callback<Frame> {
    return frame => {
      fun?.(frame);
      if (sprite?.valid && ResMgr.wanted.get(sprite) === path) sprite.frame = frame;
    };
  }

  private static loadUrl(url: string, sprite: Sprite | null, fun: Callback<Frame> | null, failed?: Failed): void {
    if (sprite) ResMgr.wanted.set(sprite, url);
    ResMgr.cache.get('netFrame', url, ResMgr.show(url, sprite, fun), done => engine.assets.loadUrl(url, done), failed);
  }

  private static loadRes<K extends AssetKind>(
    kind: K,
    path: string,
    fun: Callback<AssetTypes[K]>,
    failed?: Failed,
  ): void {
    ResMgr.cache.get(kind, path, fun, done => engine.assets.load(path, kind, done), failed);
  }
}

/** The features' code and the root of the assets that belong to it. Some servers may have their own. */
function packageOf(server: ServerRecord | null): { name: string; root: string } {
  const { config } = reg;
  const isOwn = config.isUseSplitPackage && server && config.splitPackageServerIDList[server.serverId];
  return isOwn
    ? { name: config.splitSubScriptNameNew, root: config.splitPackagePath }
    : { name: config.splitSubScriptNameDefault, root: 'res' };
}
