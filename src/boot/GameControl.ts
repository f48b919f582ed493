import { Arith } from '../core/Arith';
import { base64 } from '../core/Base64';
import { CommonFront } from '../core/CommonFront';
import { CommonSort } from '../core/CommonSort';
import { CommonTime } from '../core/CommonTime';
import { DataMgr } from '../core/DataMgr';
import { EventDistMgr } from '../core/EventDistMgr';
import { loadingLoginStep } from '../core/enums/home';
import { GlobalEnumConfig } from '../core/GlobalEnumConfig';
import { faults, guard } from '../core/guard';
import { Lang } from '../core/Lang';
import { md5Qrv } from '../core/md5';
import { reportStep } from '../core/platform';
import { reg } from '../core/registry';
import { retry } from '../core/retry';
import { Tool } from '../core/Tool';
import { CommonDB } from '../data/CommonDB';
import { DbGoods } from '../data/DbGoods';
import { engine } from '../engine';
import type { loadScene } from '../login/loadScene';
import { renew } from '../login/renewal';
import { GameNetMgr, type LoadingScene } from '../net/GameNetMgr';
import { HTTP } from '../net/HTTP';
import { WAIT_OUT_TIME } from '../net/ReplyQueue';
import { Stream } from '../net/Stream';
import { WebNet } from '../net/WebNet';
import { GameReporter } from '../platform/GameReporter';
import { SdkManager } from '../platform/SdkManager';
import { AudioMgr } from '../ui/AudioMgr';
import { CNodePool } from '../ui/CNodePool';
import { CommonUi } from '../ui/CommonUi';
import { CompAction } from '../ui/CompAction';
import { CompCreate } from '../ui/CompCreate';
import type { DialogOptions } from '../ui/DialogLay';
import { ResMgr } from '../ui/ResMgr';
import { GameConfig } from './GameConfig';
import { GamePageVars } from './GamePageVars';
import { GameTest } from './GameTest';

declare module '../core/registry' {
  interface Registry {
    game: GameControl;
  }
}

declare module '../core/platform' {
  interface Platform {
    /** Both answer later, by filling in what the login sends. */
    getSysInfo(): void;
    getLocation(): void;
  }
}

declare global {
  /** The same as `reg.commonUi`, for the console. */
  var CUI: typeof CommonUi;
}

const FRAME_RATE = 30;
/** The window has its final size only some time after it was turned. In milliseconds. */
const TURN_TIME = 400;
const REPORTED_ERRORS = 2;

/** What a new page is offered for. A line that fails loses several files, and one dialog is enough for all of them. */
const missing = new Set<object>();
const newPage: DialogOptions = {
  title: Lang.get('GK_Tip'),
  content: '游戏资源加载失败，请检查网络后重试。',
  rightData: { name: Lang.get('loadScene_reloadBtn_lab'), fun: () => location.reload() },
};

/** Binds the services in two stages, and drives them once a frame. */
export class GameControl {
  /** The second stage has begun. */
  isInited = false;
  _globalErrorCnt = 0;
  private bindFeatures = (): void => {};

  /** What the first scene needs; the page's variables may still change. */
  prevInit(): void {
    reg.game = this;
    // For the console.
    Object.assign(globalThis, { reg });
    globalThis.Base64 = base64;
    reg.pageVars = GamePageVars;
    GamePageVars.initPageVars();
    reg.front = CommonFront;
    reg.reporter = GameReporter;
    this.initErrorHandler();
    reg.tool = Tool;
    reg.config = GameConfig;
    reg.lang = Lang;
    globalThis.LANG = Lang;
    Lang.init(GameConfig.langType);
    reg.enum = GlobalEnumConfig;
    GlobalEnumConfig.initStaticData();
    reg.http = HTTP;
    reg.loadText = (path, done) => engine.assets.load(path, 'text', done);
    reg.resMgr = ResMgr;
    reg.md5Qrv = md5Qrv;
    reg.commonUi = CommonUi;
    globalThis.CUI = CommonUi;
    reg.nodePool = CNodePool;
    reg.eventDisMgr = new EventDistMgr();
    reg.eventDisMgr.init();
    engine.onBeforeUpdate(() => this.beforeUpdate());
    engine.setFrameRate(FRAME_RATE);
    engine.onSceneLost(({ name, again }) => retry(() => fetchScene(name), this.offerReload).then(again));
    engine.onResize(() => setTimeout(CommonUi.fitWidthHeightReset, TURN_TIME));
  }

  /** All else but the features. The boot scene asks for it every frame; it happens once. */
  init(): void {
    if (this.isInited) return;
    this.isInited = true;
    GameConfig.init();
    reg.comp = CompCreate;
    reg.action = CompAction;
    reg.sort = CommonSort;
    reg.time = CommonTime;
    reg.goods = DbGoods;
    reg.arith = Arith;
    reg.db = new CommonDB();
    this.loadNames();
    reg.stream = Stream;
    reg.data = new DataMgr();
    reg.net = WebNet;
    reg.openLoadScene = openLoadScene;
    reg.audioMgr = new AudioMgr();
    reg.audioMgr.init();
    reg.gameNetMgr = new GameNetMgr();
    engine.onShow(() => WebNet.wake());
    window.addEventListener('pagehide', () => {
      WebNet.noteLostAnswers();
      reg.userMgr?.leaveMissed();
    });
    this.joinChannel();
    retry(() => import('../core/ShieldStrData'), this.offerReload).then(({ ShieldStrData }) => {
      reg.dirty = ShieldStrData;
    });
    reg.test = GameTest;
  }

  /** The login waits for it. */
  private async joinChannel(): Promise<void> {
    await retry(() => new SdkManager().init(), this.offerReload);
    const { sdk } = globalThis;
    sdk?.getSysInfo();
    sdk?.getLocation();
    reportStep(loadingLoginStep.INIT_GAME);
  }

  /** Fetches the features' code. A script that nobody answers comes only with a new page. */
  async loadFeatures(): Promise<void> {
    let takeBack = () => {};
    const patience = setTimeout(() => {
      takeBack = this.offerReload();
    }, WAIT_OUT_TIME);
    try {
      this.bindFeatures = (await import('./feature')).bindFeatures;
    } finally {
      clearTimeout(patience);
      takeBack();
    }
  }

  /** Binds the features' services, with a new player state. */
  loadAfterJs(): void {
    this.bindFeatures();
  }

  /** Before the components of each frame. What is not bound yet is left out. */
  beforeUpdate(): void {
    guard(() => reg.ngm?.updateNextStep());
    guard(() => reg.commonUi.update());
    reg.tool.insertFrameDeltaTime(engine.deltaTime);
    guard(() => reg.fun?.loopLookFingerLayer());
  }

  /** Reports the first errors of a page; its own handling of them goes on. */
  initErrorHandler(): void {
    faults.handler = error => reportError(error);
    window.addEventListener('error', event => this.handleError(event.message, event.error));
    window.addEventListener('unhandledrejection', event => this.handleError(String(event.reason), event.reason));
  }

  /** Forgets the session: before each login, and when the player leaves. */
  clearCacheData(): void {
    reg.userMgr?.setDataNull();
    reg.data?.setDataNull();
    reg.ngm?.clearData();
    // The town may stand for a moment longer, with nobody who seems to be led.
    CommonUi.forgetAnnouncements();
  }

  /** A dialog for when the line stays bad. The result takes it back, once nothing else is missing. */
  offerReload(): () => void {
    const file = {};
    missing.add(file);
    // On a slow line the dialog itself may come after what it asks about.
    const ask = () => {
      if (missing.has(file)) CommonUi.createDialogInfo(newPage);
    };
    reg.resMgr.loadPre('prefabs/Dialog', ask, ask);
    return () => {
      missing.delete(file);
      if (!missing.size) CommonUi.takeBackDialog(newPage);
    };
  }

  private handleError(message: string, error: unknown): void {
    this._globalErrorCnt++;
    if (this._globalErrorCnt > REPORTED_ERRORS) return;
    const text = `ERROR:${message}\n${traceOf(error)}`;
    console.error(text);
    reg.reporter.reportError(text);
  }

  private loadNames(): void {
    const load = () =>
      new Promise<void>((resolve, reject) => {
        reg.db.initData('NameDataDB', loaded => (loaded ? resolve() : reject(new Error('the names do not load'))));
      });
    retry(load, this.offerReload);
  }
}

const fetchScene = (name: string) =>
  new Promise<void>((resolve, reject) => {
    engine.assets.load(`scenes/${name}`, 'prefab', error => (error ? reject(error) : resolve()));
  });

function traceOf(error: unknown): string {
  try {
    return error instanceof Error && error.stack ? error.stack : String(error ?? '');
  } catch {
    return 'stack解析失败';
  }
}

/** Whoever comes back may have been away while the game got a new build. The login doesn't wait for that. */
function openLoadScene(started: (scene: LoadingScene) => void): void {
  const isCurrent = reg.ui.loading ? null : renew();
  engine.loadScene('loadScene', async () => {
    const { scene } = engine;
    await isCurrent;
    if (engine.scene === scene) started(scene.children[0]?.get('loadScene') as loadScene);
  });
}
