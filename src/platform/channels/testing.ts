/*
 * Plays everything around the game for the tests of the channel adapters: the page, the backend,
 * the game server and one host for each entry of `channels`. `openPage` lays out the globals and
 * `reg`, `install` puts the host there, and `open` starts the adapter, in this order; `closePage`
 * undoes it. The hosts look at `script` when they are called, so a test can change the next
 * outcome at any time. What comes of it gathers in `tips`, `covers` and `leave`, which all tests
 * share and `openPage` resets.
 */
import { vi } from 'vitest';
import { asked, fakeHost, removeHost } from '../../../tests/fakeHosts';
import { GameConfig } from '../../boot/GameConfig';
import { GamePageVars } from '../../boot/GamePageVars';
import { base64 } from '../../core/Base64';
import { CommonTime } from '../../core/CommonTime';
import { DataMgr } from '../../core/DataMgr';
import { reg } from '../../core/registry';
import { Tool } from '../../core/Tool';
import type { BasePlatform, Purchase } from '../BasePlatform';
import { AndroidNative } from '../bridge/AndroidNative';
import { AndroidWebView } from '../bridge/AndroidWebView';
import { FramedPage } from '../bridge/FramedPage';
import type { Answer, GameSDKInterface } from '../bridge/GameSDKInterface';
import { IosNative } from '../bridge/IosNative';
import { IosWebView } from '../bridge/IosWebView';
import type { Call } from '../bridge/MessageHost';
import { SdkManager } from '../SdkManager';

export type Outcome = 'done' | 'refused' | 'cancelled';
/** What the host does next. */
export const script: { login: Outcome; pay: Outcome } = { login: 'done', pay: 'done' };

/**
 * Hosts count outcomes in two ways: 'refused' is 1 by `code` but 0 by `ret`. The numbers of `code`
 * are also the positions in lists of texts such as `Channel.tips`.
 */
export const code = (outcome: Outcome) => ({ done: 0, refused: 1, cancelled: 2 })[outcome];
export const ret = (outcome: Outcome) => ({ done: 1, refused: 0, cancelled: 2 })[outcome];

/**
 * The page learns its parent from the `data-parent` that `openPage` puts into the document, and
 * messages count only from this origin.
 */
const PARENT = 'https://parent.example';
/** How the page in the frame hears messages. */
export const frame: { hear: (message: object) => void } = { hear: () => {} };

/** Hosts that take messages and answer with a type and a text. */
const answerTo = (tell: (type: string, data: string) => void) => (call: Call) => {
  // Calls other than a login or a payment find no type here and stay without an answer.
  const type = { onLogin: 'login', onPay: 'pay' }[call.functionName];
  if (type) tell(type, JSON.stringify({ ret: ret(script[type as 'login' | 'pay']), authorize_code: 'me' }));
};
/**
 * Looks the entry up at each call, because it may be defined only after the host is installed.
 */
const byEntry = (type: string, data: string) => globalThis.onGameSDKInterfaceCallback?.(type, data);
/**
 * The answers of a native app go back through the bridge, so they need the one that `open` has put
 * into `GameSDKInterface`.
 */
const native = (name: string, answer: Answer) =>
  (globalThis.GameSDKInterface as AndroidNative).__sdkCallback(name, answer);

export interface Channel {
  pf: string;
  /** An adapter without a page of its own. */
  unused?: boolean;
  /**
   * A function, so that `open` builds a new bridge for each page, after the host is there. A
   * bridge built along with this table would be shared by all tests.
   */
  bridge?: () => GameSDKInterface;
  /**
   * The global that `closePage` removes; 'none' stands for a channel without one to remove under
   * this name.
   */
  host: string;
  /**
   * Must run after `openPage`, which replaces `window`, and before `open`.
   */
  install(): void;
  /** Tips after a payment that is done, refused, cancelled. */
  tips: (string | undefined)[];
  /** Where the player's share goes. */
  share?: string;
  /** Nobody can be refused, or there is nobody to refuse. */
  isOpen?: boolean;
}

/**
 * Undefined means that the player reads nothing from the adapter: a payment that is done passes in
 * silence.
 */
const shellTips = [undefined, '支付失败', '取消支付'];
const noPayment = Array(3).fill('暂不支持支付');

/** Every channel, with a host that answers as `script` says. */
export const channels: Record<string, Channel> = {
  'the plain page': { pf: 'local', host: 'none', install: () => {}, tips: [], isOpen: true },
  'an Android app': {
    pf: 'corvel',
    bridge: () => new AndroidNative(true),
    host: 'androidApp',
    install: () =>
      fakeHost('androidApp', {
        SdkLogin: () => native('login', { code: code(script.login), sessionId: 'me' }),
        SdkPay: () => native('pay', { code: code(script.pay) }),
      }),
    tips: shellTips,
  },
  'the app of the second channel': {
    pf: 'morrow',
    bridge: () => new AndroidNative(true),
    host: 'androidApp',
    install: () =>
      fakeHost('androidApp', {
        // This app names the player by `mem_id` and sends a token along, where the other one sends
        // a `sessionId`.
        SdkLogin: () => native('login', { code: code(script.login), mem_id: 'me', user_token: 'signed' }),
        SdkPay: () => native('pay', { code: code(script.pay) }),
      }),
    tips: shellTips,
  },
  'an Android web view': {
    pf: 'corvel',
    bridge: () => new AndroidWebView(true),
    host: 'android',
    install: () => {
      const tell = answerTo((type, data) => globalThis.onSDKCallback?.(type, data));
      fakeHost('android', {
        onLogin: () => tell({ functionName: 'onLogin' }),
        onPay: () => tell({ functionName: 'onPay' }),
      });
    },
    tips: shellTips,
  },
  'a frame': {
    pf: 'corvel',
    bridge: () => new FramedPage(true),
    host: 'parent',
    install: () => {
      const parent = {
        postMessage: answerTo((action, data) => {
          // The first two messages fail by one thing each, the source or the origin. Both say
          // `ret` 0, which means refused, so a page that listened to them would fail a login that
          // `script` lets succeed.
          const message = { source: parent, data: { action, data } };
          // Only the last of them comes from the page that may speak.
          frame.hear({ ...message, source: {}, origin: PARENT, data: { action, data: '{"ret":0}' } });
          frame.hear({ ...message, origin: 'https://evil.example', data: { action, data: '{"ret":0}' } });
          frame.hear({ ...message, origin: PARENT });
        }),
      };
      // `openPage` makes the window its own parent, as in a page without a frame; this sets
      // another object above it.
      Object.assign(window, { parent });
    },
    tips: shellTips,
  },
  'an iOS web view': {
    pf: 'corvel',
    bridge: () => new IosWebView(true),
    host: 'webkit',
    install: () => Object.assign(window, { webkit: { messageHandlers: { iOS: { postMessage: answerTo(byEntry) } } } }),
    tips: shellTips,
  },
  'an iOS app': {
    pf: 'corvel',
    bridge: () => new IosNative(true),
    host: 'JKEventHandler',
    install: () =>
      fakeHost('JKEventHandler', {
        callNativeFunction(name: string, _: string, answer: (text: string) => void) {
          if (name === 'SdkLoginGame') answer(JSON.stringify({ code: code(script.login), session_id: 'me' }));
          // The code of a payment is a text here, '0' for done, while that of a login is a number.
          if (name === 'SdkPay') answer(JSON.stringify({ payCode: `${code(script.pay)}` }));
        },
        callNativeFunctionSync: () => 'id',
      }),
    tips: shellTips,
  },
  'the mini-game': {
    pf: 'wechat',
    host: 'MiniGameSDK',
    install: () => {
      fakeHost('wx', { getUpdateManager: () => ({ onUpdateReady: () => {} }) });
      // What `script.pay` says is decided at this question, and `pay` itself succeeds whenever it
      // is reached. So 'refused' and 'cancelled' both end with '暂不支持支付'.
      fakeHost('MiniGameKit', { instance: { canPay: () => script.pay === 'done' } });
      fakeHost('MiniGameSDK', {
        login: (done: (result: object) => void) => done({ ret: ret(script.login), content: { code: 'me' } }),
        pay: (_: object, done: (answer: object) => void) => done({ isSuccess: true }),
      });
    },
    tips: [undefined, '暂不支持支付', '暂不支持支付'],
  },
  'instant games': {
    pf: 'local',
    host: 'FBInstant',
    install: () => {
      // Being async, it turns the throw into a rejected promise, which is how a refusal reaches
      // the adapter.
      const sign = async () => {
        if (script.login !== 'done') throw new Error('refused');
        return { getSignature: () => 'signed' };
      };
      fakeHost('FBInstant', {
        player: { getID: () => 'me', getName: () => '', getPhoto: () => '', getSignedPlayerInfoAsync: sign },
        getLocale: () => 'zh_CN',
        shareAsync: async () => {},
      });
    },
    tips: noPayment,
    share: 'FBInstant.shareAsync',
  },
  'the pages of the third channel': {
    pf: 'tessel',
    host: 'none',
    install: () => GamePageVars.importPageVars({ openid: 'me' }),
    tips: noPayment,
    isOpen: true,
  },
  'the mini-game of the third channel': {
    pf: 'TesselMiniGamePlatform',
    unused: true,
    host: 'none',
    install: () => {
      const answer = (step: 'login' | 'pay') => (_: object, done: (reply: object) => void) =>
        done({ status: ret(script[step]), msg: { openid: 'me' } });
      fakeHost('superSDK', { login: answer('login'), pay: answer('pay') });
      // A constructor that returns an object makes `new` yield that object, so the game gets the
      // fake `superSDK`. An arrow function would not do, as it can't be called with `new`.
      vi.stubGlobal(
        'MiniSuperSDK',
        vi.fn(function made() {
          return (globalThis as { superSDK?: object }).superSDK;
        }),
      );
    },
    tips: [undefined, '支付失败', '支付失败'],
    share: 'superSDK.share',
  },
  'the game hall': {
    pf: 'QQKJPlatform',
    unused: true,
    host: 'OPEN_DATA',
    install: () => {
      vi.stubGlobal('OPEN_DATA', { openid: 'me', appid: 'app', pf: 'hall', platform: 'zone' });
      vi.stubGlobal('getOpenKey', (done: (answer: object) => void) => done({ code: '0', data: { openkey: 'key' } }));
      // Opens only when the game server has replied -1, which is 'cancelled' in `script`, and then
      // closes at once. 'done' and 'refused' are settled by the reply to the order.
      vi.stubGlobal('popPayTips', () => {
        if (script.pay === 'cancelled') globalThis.__payClose?.();
      });
      fakeHost('mqq', { ui: {} });
    },
    tips: ['恭喜你，购买成功!', '购买失败', '支付取消'],
    share: 'mqq.ui.showShareMenu',
  },
  'a page inside a messenger': {
    pf: 'QVWXPlatform',
    unused: true,
    host: 'PageShellSDK',
    install: () => {
      vi.stubGlobal('userData', { userId: 'me' });
      fakeHost('PageShellSDK');
    },
    tips: Array(3).fill(undefined),
    isOpen: true,
  },
  "the maker's app": {
    pf: 'QVAppPlatform',
    unused: true,
    host: 'qvSDK',
    install: () =>
      fakeHost('qvSDK', {
        // The answer is only yes or no, so 'cancelled' is the same as 'refused' here.
        login: (done: (isOk: boolean) => void) => done(script.login === 'done'),
        getSessionId: () => 'me',
      }),
    tips: noPayment,
    share: 'qvSDK.share',
  },
};

export const goods = { id: 1009, goodsName: '周卡', num: 1, priceRMB: 6 } as Purchase;
/** What the player has read. */
export const tips: (string | undefined)[] = [];
/** So many wait covers lie over the game. */
export let covers = 0;
/** Ends the game for the player. */
export const leave = vi.fn();

/** The page of a game that a channel will start. */
export function openPage(): void {
  vi.spyOn(console, 'log').mockReturnValue();
  // The arrays and `script` are emptied or refilled in place, because the tests hold these very
  // objects through their imports.
  asked.length = 0;
  Object.assign(script, { login: 'done', pay: 'done' });
  tips.length = 0;
  covers = 0;
  leave.mockReset();
  const tip = (text: string) => tips.push(text);
  vi.stubGlobal('localStorage', { getItem: () => null, setItem: () => {} });
  vi.stubGlobal('document', { querySelector: () => ({ dataset: { parent: `${PARENT}/game.html` } }) });
  // Keeps only the listener added last, whatever event it is for, so that the fake parent can
  // speak to the page.
  const page = { addEventListener: (_: string, listener: typeof frame.hear) => (frame.hear = listener) };
  vi.stubGlobal('window', Object.assign(page, { parent: page }));
  vi.stubGlobal('navigator', { userAgent: 'Android 10' });
  vi.stubGlobal('location', { origin: 'http://host' });
  vi.stubGlobal('innerWidth', 375);
  vi.stubGlobal('innerHeight', 667);
  globalThis.Base64 = base64;
  // Comes after the stubs, so that whatever it reads from the page is theirs.
  GamePageVars.initPageVars();
  // The config inherits from `GameConfig` instead of being it, so plain values that a test writes
  // stay on this object and are gone with the next page.
  Object.assign(reg, {
    config: Object.assign(Object.create(GameConfig), { baseServerUrl: 'http://backend/cgi/', isGmRecharge: false }),
    data: new DataMgr(),
    db: { IAPDB: {} },
    front: { getStaticUserData: () => ({ lastServerId: 1 }) },
    fun: { logout: leave, shareCb: vi.fn(), shotcutCb: vi.fn() },
    pageVars: GamePageVars,
    pb: { M_ID_PING: 20010, M_QZONE_PAY: 25001 },
    time: CommonTime,
    tool: Tool,
    ui: {},
    userMgr: { playerId: 7, playerName: '老板', identityId: 3, curServer: { serverId: 2, name: '铜沼新镇' } },
    commonUi: {
      createShowTipInfo: tip,
      createShowTipInfoLoading: tip,
      createDialogInfo: vi.fn(),
      takeBackDialog: vi.fn(),
    },
    gameNetMgr: {
      createWaitLoading() {
        covers++;
        // A cover may be destroyed twice, by the answer and by the timer of `uncoverer`, but
        // counts once. Otherwise `covers` would fall below 0 and could hide another cover that was
        // left.
        let isThere = true;
        const destroy = () => {
          if (isThere) covers--;
          isThere = false;
        };
        return { destroy };
      },
    },
    http: {
      // Answers every post within the call, and by `script.login` alone: 0 when it is 'done', 1
      // otherwise.
      sendPost: (_: string, done: (answer: string) => void) =>
        done(JSON.stringify({ ret: script.login === 'done' ? 0 : 1, userName: 'me', playerId: 'me' })),
    },
    net: {
      connected: true,
      watchAnswers: () => () => true,
      sendPbMsg(_: number, __: object, done: (reply: object) => void) {
        // A third coding: -1 stands for 'cancelled' because the hall takes it as a lack of points
        // and opens its window. The reply comes before the function returns true for a message
        // that was sent.
        done({ ret: { done: 0, refused: 1, cancelled: -1 }[script.pay] });
        return true;
      },
    },
  });
}

export function closePage(): void {
  // Goes through all channels, not just the one in use, since a test may have installed any of
  // them. The next line adds hosts that no entry gives as its `host`.
  for (const { host } of Object.values(channels)) removeHost(host);
  for (const host of ['GameSDKInterface', 'MiniGameKit', 'wx', 'mqq']) removeHost(host);
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
}

/** Starts the page of a channel, as far as its adapter. */
export async function open({ pf, unused, bridge }: Channel): Promise<BasePlatform> {
  // Without a bridge this sets undefined, so that no bridge of an earlier page is left.
  globalThis.GameSDKInterface = bridge?.();
  GamePageVars.importPageVars({ pf });
  // `init` chooses the adapter by itself, while an unused one has to be named, so there `pf` is
  // the name of the adapter.
  await (unused ? new SdkManager().use(pf) : new SdkManager().init());
  return globalThis.sdk as BasePlatform;
}

/** The game in this channel, beside its host. */
export function start(name: string): Promise<BasePlatform> {
  const channel = channels[name]!;
  channel.install();
  return open(channel);
}

/**
 * A promise keeps its first answer, so a second one goes unseen here; tests that count answers
 * pass their own `vi.fn()` to `login`. If no answer comes, it stays pending.
 */
export const logIn = (sdk: BasePlatform) => new Promise<boolean>(answer => sdk.login(answer));
