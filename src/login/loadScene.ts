import { guard } from '../core/guard';
import { reg } from '../core/registry';
import { Label, Node, ProgressBar } from '../engine';
import { bind } from '../ui/bind';
import { sceneLoad } from '../ui/common/scenes';
import { onTap } from '../ui/common/taps';
import type { DialogOptions } from '../ui/DialogLay';
import { curtainPictures } from '../ui/layout/Curtains';
import { TownScene } from './TownScene';

const tipStrs = [
  '我们是大企业，人多力量大',
  '大企业才能赚大钱',
  '横跨多个产业链布局',
  '与同行交流谈判',
  '阅历多了，自然就翅膀硬了',
  '年轻就该多读书',
  '辛苦大半年，配部车不过分',
  '多保养，你也能像我一样快',
  '改装车才是玩车的最高境界',
  '我有钱你有项目吗？',
  '跟我合作您放心',
  '年轻人眼光放长远',
  '这就是占地几十亩的豪宅吗',
  '首富要有跟自身匹配的卡片',
  '求大佬们点个赞',
];
/** Seconds between two tips. */
const loopShowTip = 2;
/** Milliseconds without any progress after which the game starts without the rest of the pictures. */
const PATIENCE = 5000;
/** In per cent: all but the player's state is in. */
const ALMOST = 99;
/** Seconds until what did not load is asked for again. */
const PAUSE = 2;
/** What the data and the schema are worth, in per cent of the bar. */
const [DB_SHARE, PROTO_SHARE] = [4, 5];

/** Between login and game: data and schema first, then what the town wants to have at hand. */
export class loadScene extends TownScene {
  private _loadedDB = false;
  private _loadedProto = false;
  private _loadedCallback: (() => void) | null = null;
  /** The part of the bar that is done for good, in per cent. */
  private _currentProgressValue = 0;
  /** So many of the next scene's units are in that part. */
  private counted = 0;
  /** Tells him that something did not load. */
  private question: DialogOptions | null = null;
  /** The next scene is being loaded. */
  private canUpdate = false;
  /** The switch was asked for before data and schema were in. */
  private isWanted = false;
  private isLoadNext = false;
  /** The player's state is in, and with it what his town looks like. */
  private isTownKnown = false;
  private lastLoadNum = 0;
  private lastLoadTime = 0;
  private readonly ui = bind(this, { loadScenePB: ProgressBar, loading_label: Label, tipLab: Label, reloadBtn: Node });

  override onLoad(): void {
    super.onLoad();
    delete reg.ui.dialog;
    onTap(this.ui.reloadBtn, () => this.reloadGame());
    this.schedule(() => this.changeTipLab(), loopShowTip);
    this.changeTipLab();
    this.ui.loadScenePB.node.active = !reg.config.isIosTiSheng;
  }

  override start(): void {
    this._currentProgressValue = 1;
    this.showProgress(this._currentProgressValue);
  }

  override update(): void {
    if (this.canUpdate) guard(() => this.follow());
  }

  loadDB(): void {
    const done = (isLoaded: boolean) => {
      this._loadedDB = isLoaded;
      this.receive(isLoaded, DB_SHARE, () => this.loadDB());
    };
    reg.db.initData('CommonDataDB', done, reg.resMgr.forceUpdateDB);
  }

  loadProto(): void {
    reg.pb.loadAllCmdMsg(isLoaded => {
      if (isLoaded) reg.pb.initStaticParseAllCmdMsg();
      this._loadedProto = isLoaded;
      this.receive(isLoaded, PROTO_SHARE, () => this.loadProto());
    });
  }

  setLoadedCallback(done: () => void): void {
    this._loadedCallback = done;
  }

  /** Loads the next scene and what belongs to it, as soon as data and schema are in. */
  startLoadRes(): void {
    this.isWanted = true;
    if (!this.isReady) return;
    const { commonUi } = reg;
    commonUi.preloadScene();
    commonUi.loadSceneImage();
    commonUi.loopLoadRes();
    this.canUpdate = true;
  }

  reloadGame(): void {
    reg.gameNetMgr.reStart();
  }

  changeTipLab(): void {
    this.ui.tipLab.text = tipStrs[reg.tool.getRandom(tipStrs.length)]!;
  }

  private get isReady(): boolean {
    return this._loadedDB && this._loadedProto;
  }

  private receive(isLoaded: boolean, share: number, again: () => void): void {
    if (!this.valid) return;
    if (!isLoaded) {
      this.offerReturn();
      this.scheduleOnce(again, PAUSE);
      return;
    }
    this._currentProgressValue += share;
    this.showProgress(this._currentProgressValue);
    if (!this.isReady) return;
    if (this.question) reg.commonUi.takeBackDialog(this.question);
    this._loadedCallback?.();
    if (this.isWanted) this.startLoadRes();
  }

  private offerReturn(): void {
    if (this.question) return;
    this.question = {
      title: reg.lang.get('GK_Tip'),
      content: reg.lang.get('GK_Tip_Message1'),
      hideCloseBtn: true,
      rightData: { fun: () => reg.fun.logout() },
    };
    reg.commonUi.createDialogInfo(this.question);
  }

  /** The scene itself is the last unit of what is loaded. */
  private follow(): void {
    const now = performance.now();
    const loaded = sceneLoad.loadImgNum + (sceneLoad.isLoadScene ? 1 : 0);
    if (reg.data.isStateIn && !this.isTownKnown) {
      this.isTownKnown = true;
      this.lastLoadTime = now;
      // More to load fills what is left of the bar: it never goes back.
      this._currentProgressValue = 100 * this.ui.loadScenePB.progress;
      this.counted = loaded;
      // In a wide window the first page that he opens would stand in the dark without its curtains.
      reg.commonUi.loadAsWell([...reg.fun.firstSight(), ...curtainPictures]);
    }
    const { isLoadScene, imgTotalNum, loadImgNum } = sceneLoad;
    if (loaded !== this.lastLoadNum) {
      this.lastLoadNum = loaded;
      this.lastLoadTime = now;
    }
    const done = this._currentProgressValue;
    const part = (loaded - this.counted) / (imgTotalNum + 1 - this.counted);
    const percent = done + (100 - done) * Math.min(part, 1);
    this.showProgress(this.isTownKnown ? percent : Math.min(percent, ALMOST));
    const isStuck = now - this.lastLoadTime > PATIENCE;
    // Whoever comes back after a lost line has no state again, until the next loading scene is there.
    if (this.isLoadNext || !isLoadScene || !reg.data.isStateIn || (!isStuck && loadImgNum !== imgTotalNum)) return;
    this.isLoadNext = true;
    reg.commonUi.doRunNextScene();
  }

  private showProgress(percent: number): void {
    this.ui.loadScenePB.progress = percent / 100;
    this.ui.loading_label.text = `${Math.round(percent)}%`;
  }
}
