import { guard } from '../core/guard';
import type { Platform } from '../core/platform';
import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { Mall } from '../data/rows';
import { isOnSale, isSoldOnce } from '../player/prices';
import { Reports } from './Reports';

declare global {
  /** The class of the channel's object, for its constants. */
  var sdkData: typeof BasePlatform;
}

type LoginCallback = Parameters<Platform['login']>[0];
export type LoginForm = Parameters<Platform['adaptCGILoginInfo']>[0];
export type LoginReply = Parameters<Platform['onCGILoginCheck']>[0];
export type SocketLogin = Parameters<Platform['adaptSocketLoginInfo']>[0];
export type NewRole = Parameters<Platform['reportCreateRole']>[0];

/** A row of the mall; `fun` learns whether it was paid, and `buyer` is the id of who pays. */
export type Purchase = Mall & { fun?: (paid: boolean) => void; orderNum?: string; buyer?: number };

/** What is shared, as far as the channel's host wants to know it. */
export interface ShareData {
  fun?: (shared: boolean) => void;
  title?: string;
  desc?: string;
  imgData?: string;
  singleTitle?: string;
  /** 1: with a picture of the screen. */
  isShowImg?: number;
}

interface Place {
  province?: string;
  city?: string;
}

/** In milliseconds; some channels never answer, be it to a login or to a player who changes his mind about a payment. */
export const PATIENCE = 60_000;
const COUNTRY = '中国';
const MAX_PLACE = 10;
const SHARE_TEXTS = [
  '金币涨不停，快来建造专属你的极品都市！',
  '靓丽豪车，梦想小镇，专属你的经营模拟！',
  '简单操作，魔性收集，快来经营体验吧！',
];

/**
 * What a publishing channel does for the game: login, payment, sharing, place and device. This is the plain page; each
 * channel replaces what it does differently.
 */
export class BasePlatform extends Reports implements Platform {
  static readonly PF_LOCAL = 'local';
  static readonly PF_NAME_TESSEL = 'tessel';
  static readonly PF_WECHAT = 'wechat';
  static readonly PF_CORVEL = 'corvel';
  static readonly PF_FB = 'fb';
  static readonly PF_MORROW = 'morrow';
  static readonly TESSEL_CHANNEL_OTHER: number = 0;
  static readonly TESSEL_CHANNEL_ANDROID = 1;
  static readonly TESSEL_CHANNEL_IOS = 2;
  static readonly TESSEL_CHANNEL_WB = 1413;
  static readonly reportType = { INTOGAME: 1, REGISTER: 2, LOGIN: 3, EXIT: 4 };

  protected loginCallback: LoginCallback | null = null;
  protected loginParam: unknown;
  private loginExpiry: ReturnType<typeof setTimeout> | undefined;
  protected shareData: ShareData | null = null;
  protected adData: { fun?: (watched: boolean) => void } | null = null;

  init(): void {
    this.setSystemPlatform('android');
    // An older app that can't name its device lets the player in all the same.
    guard(() => this.initSdk());
    this.loadPlayerData();
    this.setPT('android');
  }

  // Login

  /**
   * The channel's own login; it answers through `loginCB`. No answer is a failure, so that the player is offered another
   * try; a late one still counts.
   */
  login(callback: LoginCallback, param?: unknown): void {
    this.loginCallback = callback;
    this.loginParam = param;
    clearTimeout(this.loginExpiry);
    this.loginExpiry = setTimeout(() => this.loginCB(false), PATIENCE);
  }

  /** For hosts that let the player log in by a tap, for which he may take his time. */
  protected awaitPlayer(): void {
    clearTimeout(this.loginExpiry);
  }

  loginCB(isOk: boolean, options: Parameters<LoginCallback>[1] = {}): void {
    clearTimeout(this.loginExpiry);
    this.loginCallback?.(isOk, options);
  }

  /** Whoever comes next may pay, also when the channel never answers this player's payment. */
  logout(done: () => void): void {
    this.payCB();
    done();
  }

  switchAccount(): void {
    reg.fun.logout();
  }

  /** Completes the backend's login form; false keeps it from being sent. */
  adaptCGILoginInfo(form: LoginForm): boolean {
    form.userName ||= this.getUid() || undefined;
    form.headUrl = globalThis.Base64.encode(this.getHeadUrl());
    return true;
  }

  /** Checks the backend's answer with the channel and goes on when it is genuine. */
  onCGILoginCheck(reply: LoginReply, goOn: (reply: LoginReply) => void, _refuse: () => void): void {
    goOn(reply);
  }

  adaptSocketLoginInfo(_login: object): boolean {
    return true;
  }

  /** True: new players are named by the game. */
  isAutoName(): boolean {
    return false;
  }

  /** Whether the channel allows a text that others will read: 0 if so. */
  msgSecCheck(content: string, done?: (answer: { errCode: number; errMsg: string; content: string }) => void): void {
    done?.({ errCode: 0, errMsg: '', content });
  }

  // Money

  private busyUntil = 0;
  /** An order that was lost with the line is never answered. */
  protected isUnderWay = () => true;
  /** Paid for; the goods come once the game server has heard of it. */
  private readonly awaited: { goods: Purchase; until: number }[] = [];

  /**
   * Buys an offer of the mall. One that has ended on the open screen would be paid for and never delivered, and so might
   * one that the player has got while his line was cut or in another window.
   */
  payStart(goods?: Purchase | null): void {
    if (!goods) return;
    if (!reg.config.canPay) reg.commonUi.createShowTipInfoLoading('暂不支持支付');
    else if (!isOnSale(reg.userMgr, goods)) reg.commonUi.createShowTipInfoLoading('活动已结束');
    else if (!reg.net.connected) reg.gameNetMgr.recheckDisconnect();
    else if (this.isOnItsWay(goods)) reg.commonUi.createShowTipInfoLoading('正在发货，请稍候');
    else if (performance.now() >= this.busyUntil || !this.isUnderWay()) this.order(goods);
  }

  /** What can be had only once must not be paid for again before it is there. */
  private isOnItsWay(goods: Purchase): boolean {
    const isSame = ({ id, isThree }: Purchase) => id === goods.id || Boolean(isThree && goods.isThree);
    const isAwaited = ({ goods: paid, until }: (typeof this.awaited)[number]) =>
      performance.now() < until && paid.buyer === reg.userMgr.playerId && isSame(paid);
    return isSoldOnce(goods) && this.awaited.some(isAwaited);
  }

  /** One payment at a time, whoever asks for it. */
  private order(goods: Purchase): void {
    this.awaitWindow();
    const fun = (paid: boolean) => {
      this.payCB();
      goods.fun?.(paid);
    };
    const order = { ...goods, fun, buyer: reg.userMgr.playerId };
    if (reg.config.isGmRecharge) this.payByCommand(order);
    else this.pay(order);
  }

  /** After a broken line he stands in a new town: he has left the channel's window, which may never say so. */
  protected awaitWindow(): void {
    this.busyUntil = performance.now() + PATIENCE;
    const { main } = reg.ui;
    this.isUnderWay = () => reg.ui.main === main;
  }

  /** Whoever takes no money sells nothing for it, unless a server for testing delivers without. */
  protected sellNothing(): void {
    reg.config.canPay &&= reg.config.isGmRecharge;
  }

  /** For channels that take no money. */
  pay(_goods: Purchase): void {
    this.payCB();
    reg.commonUi.createShowTipInfoLoading('暂不支持支付');
  }

  /** A payment has ended, one way or another: the player may begin the next. Its buyer may have left meanwhile. */
  payCB(paid?: Purchase | false): void {
    this.busyUntil = 0;
    if (paid) this.awaited.push({ goods: paid, until: performance.now() + PATIENCE });
  }

  /** A server for testing delivers without money. */
  protected payByCommand({ id: offer, fun }: Purchase): void {
    const line = { content: `@pay ${offer}`, type: reg.enum.noticeType.WORLD_TALK };
    const id = reg.pb.M_ID_SEND_WORLD_TALK;
    if (reg.net.sendPbMsg(id, line, reply => fun?.(isDone(reply)), id)) this.isUnderWay = reg.net.watchAnswers();
    else fun?.(false);
  }

  // Sharing

  share(_text?: string, _picture?: string, _packaged?: boolean, _done?: () => void): void {
    this.shareCBFun(true);
  }

  setShareData(data: ShareData): void {
    this.shareData = data;
  }

  shareCBFun(shared: boolean): void {
    reg.fun?.shareCb(shared);
    this.shareData?.fun?.(shared);
  }

  getShareDesc(): string {
    return SHARE_TEXTS[reg.tool.getRandom(SHARE_TEXTS.length)]!;
  }

  getShareImg(): string {
    return `${location.origin}/shareImg/share_0.jpg`;
  }

  setShowAd(data: { fun?: (watched: boolean) => void }): void {
    this.adData = data;
  }

  showAdCB(watched: boolean): void {
    this.adData?.fun?.(watched);
  }

  // Place

  /** Sent with the login: "city|province|country" in the place of both coordinates. */
  setLocationInfo(place?: Place | null): void {
    if (!place) return;
    const province = named(place.province).split('省')[0]!.split('自治区')[0]!;
    const text = [named(place.city), province].map(name => name.slice(0, MAX_PLACE)).join('|');
    reg.data.setLocation(`${text}|${COUNTRY}`, `${text}|${COUNTRY}`);
  }

  // What only some channels have

  initSdk(): void {}
  getLocation(): void {}
  getSysInfo(): void {}
  gotoService(): void {}
  doShortcut(): void {}
  reportData(_report: { type: number }): void {}
  reportCreateRole(_role: object): void {}
  reportLogin(): void {}
  reportLevelup(): void {}
  reportLoginBuilding(): void {}
  reportBuildingCount(): void {}
}

/** Some hosts write "undefined" for a place that they don't know. */
const named = (place?: string) => (place && place !== 'undefined' ? place : '');
