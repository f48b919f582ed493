import { loadingLoginStep } from '../core/enums/home';
import { reportStep } from '../core/platform';
import { reg } from '../core/registry';
import { closeCode } from './closeCode';
import type { Body, cmLogin } from './records';
import { type NetState, netState, type StateHandler } from './WebNet';

declare module '../core/registry' {
  interface Registry {
    gameNetMgr: GameNetMgr;
    /** Switches to the loading scene; `started` is called with its component once that has started. */
    openLoadScene(started: (scene: LoadingScene) => void): void;
  }
}

declare module '../core/platform' {
  interface Platform {
    /** May change the login; false keeps it from being sent. */
    adaptSocketLoginInfo(login: Body<cmLogin>): boolean;
    getDeviceModel(): string;
    getDeviceId(): string;
    getNetworkType(): string;
    getMacAddress(): string;
    getPackageId(): string;
  }
}

export interface LoadingScene {
  loadDB(): void;
  loadProto(): void;
  /** Called once, when static data and schema are both in. */
  setLoadedCallback(done: () => void): void;
}

interface WaitEntry {
  msgID: number;
  msgNode: object;
  answered(): void;
}

const MAX_RECONNECTS = 100;

const stateNames = {
  [netState.NET_CONNECT]: 'onConnectOK',
  [netState.NET_CLOSE]: 'onConnectClose',
  [netState.NET_ERROR]: 'onConnectError',
};

/** Turns a backend login into a game session and keeps it running. */
export class GameNetMgr {
  /** Set by a logout, so that the end of the session is no surprise. */
  isDisconnect = false;
  /** The account is in use on another device; this page must not take it back by itself. */
  isElsewhere = false;
  private netConnState: NetState | null = null;
  /** Losses since the last open connection. */
  private reConnectTimes = 0;
  /** Stands for the dialog that is open. */
  private question: object | null = null;
  private msgWaitList: WaitEntry[] = [];

  connectGameServer({ ip, port }: { ip: string; port: string | number }): void {
    const { loading } = reg.ui;
    reg.resMgr.loadSubpackage(() => {
      // The channel may have sent him back to the login meanwhile, where he comes as somebody else.
      if (reg.ui.loading !== loading) return;
      reportStep(loadingLoginStep.SUBSCRIPT_LOADED);
      reg.net.ip = port ? `${ip}:${port}` : ip;
      if (reg.config.isLog) console.log(`服务器地址 : ${new URL(reg.net.ip).host}`);
      reg.fun.addTouchInfoByStr1('loginServerSocketStart');
      this.isDisconnect = false;
      this.isElsewhere = false;
      this.question = null;
      reg.openLoadScene(scene => {
        scene.setLoadedCallback(() => reg.net.connect(this.netConnStateHandler));
        scene.loadDB();
        scene.loadProto();
      });
    });
  }

  /** The home screen asks at its start; a dialog of the loading scene is gone by then. */
  recheckDisconnect(): void {
    if (this.netConnState && this.netConnState !== netState.NET_CONNECT) this.netConnStateHandler(this.netConnState);
  }

  /** The server soon drops a line without a player. Whoever still reads why he can't come in hears of that afterwards. */
  refuse(reason: string): void {
    const question = {};
    this.question = question;
    reg.commonUi.createDialogInfo({
      title: '登录失败',
      content: `帐号登录异常[${reason}]`,
      rightData: { fun: () => reg.fun.logout() },
      gone: () => {
        if (this.question !== question) return;
        this.question = null;
        this.recheckDisconnect();
      },
    });
  }

  /** Loads the page anew, with its variables as they stand in the address. An app has no page. */
  reStart(): void {
    if (globalThis.CommonControl) return;
    const url = new URL(location.href);
    url.search += `${url.search ? '&' : '?'}bft=${Date.now()}`;
    location.href = url.href;
  }

  /** `handler` is called with the overlay `msgNode` when the reply arrives. */
  addSyncWaitMsg<N extends object>(msgID: number, handler: (msgNode: N) => void, msgNode: N): void {
    this.msgWaitList.push({ msgID, msgNode, answered: () => handler(msgNode) });
  }

  removeSyncWaitMsg(msgID: number): void {
    const answered = this.msgWaitList.filter(entry => entry.msgID === msgID);
    if (!answered.length) return;
    this.msgWaitList = this.msgWaitList.filter(entry => entry.msgID !== msgID);
    for (const entry of answered) entry.answered();
  }

  /** For whoever no longer waits for this reply; the overlays go with their entries. */
  removeSyncWaitId(msgID: number): void {
    this.removeSyncWaitMsg(msgID);
  }

  /** For an overlay that ends without its reply. */
  removeSyncWaitNode(msgNode: object): void {
    this.msgWaitList = this.msgWaitList.filter(entry => entry.msgNode !== msgNode);
  }

  /** Covers the screen until the reply with this id arrives; without one until the caller destroys the cover. */
  createWaitLoading(replyId?: number): ReturnType<typeof reg.commonUi.createWaitLoading> {
    return reg.commonUi.createWaitLoading(replyId);
  }

  private readonly netConnStateHandler: StateHandler = (state, event) => {
    this.netConnState = state;
    if (event && 'code' in event && event.code === closeCode.ELSEWHERE) this.isElsewhere = true;
    if (reg.config.isLog) console.log(stateNames[state]);
    if (state === netState.NET_CONNECT) this.login();
    else if (!this.isDisconnect) this.lost(state);
  };

  private login(): void {
    reportStep(loadingLoginStep.SOCKET_CONNECTED);
    this.reConnectTimes = 0;
    reg.game.clearCacheData();
    const login = loginRequest();
    if (globalThis.sdk?.adaptSocketLoginInfo(login) === false) return;
    reg.fun.addTouchInfoByStr1('loginServerSocketEnd');
    reg.fun.addTouchInfoByStr1('sendLoginMsgStart');
    reg.net.sendPbMsg(reg.pb.M_ID_LOGIN, login);
  }

  private lost(state: NetState): void {
    // One question at a time.
    if (this.question) return;
    if (this.isElsewhere) this.ask('您已在别处登录', () => reg.fun.logout());
    else if (++this.reConnectTimes > MAX_RECONNECTS) this.awaitNetwork();
    else
      this.reConnect(state === netState.NET_CLOSE ? '当前网络已断开,是否要重新连接?' : '当前网络出错,是否要重新连接?');
  }

  /** Asking has led nowhere. The browser knows when there is a network again. */
  private awaitNetwork(): void {
    const wait = {};
    this.question = wait;
    const back = () => {
      if (this.question !== wait || this.isDisconnect) return;
      this.question = null;
      this.reConnectTimes = 0;
      this.comeBack('online');
    };
    globalThis.addEventListener?.('online', back, { once: true });
  }

  private reConnect(text: string): void {
    globalThis.sdk?.reportAction('disconnect');
    this.ask(
      text,
      () => this.comeBack('ok'),
      () => this.comeBack('close'),
    );
  }

  private comeBack(reason: string): void {
    globalThis.sdk?.reportAction('reconnect', reason);
    reg.game.clearCacheData();
    // Screens that close now still send what they have. A question about that would be lost with their scene.
    this.question = {};
    reg.openLoadScene(scene => {
      this.question = null;
      scene.loadDB();
      scene.loadProto();
      reg.net.reConnect();
    });
  }

  /** Whoever sweeps it away unanswered is asked again at his next step. */
  private ask(content: string, agree: () => void, close?: () => void): void {
    const question = {};
    this.question = question;
    const settle = (answer?: () => void) => () => {
      if (this.question === question) this.question = null;
      answer?.();
    };
    reg.commonUi.createDialogInfo({
      title: reg.lang.get('GK_Tip'),
      content,
      rightData: { fun: settle(agree) },
      closeData: { fun: settle(close) },
      gone: settle(),
    });
  }
}

/** The first frame of every connection. */
export function loginRequest(): Body<cmLogin> {
  const { loginData, latitude, longitude } = reg.data;
  const sdk = globalThis.sdk;
  return {
    playerId: loginData!.userId,
    password: reg.config.socketPassword,
    clientType: reg.config.CLIENT_TYPE,
    friendId: 0,
    latitude: latitude ?? '',
    longitude: longitude ?? '',
    clientVer: reg.config.CLIENT_VER,
    deviceModel: sdk?.getDeviceModel() ?? '',
    deviceId: sdk?.getDeviceId() ?? '',
    networkType: sdk?.getNetworkType() ?? '',
    macAddress: sdk?.getMacAddress() ?? '',
    packageId: sdk?.getPackageId() ?? '',
    urlId: '0',
  };
}
