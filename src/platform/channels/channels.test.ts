import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { asked, fakeHost, removeHost } from '../../../tests/fakeHosts';
import { GameConfig } from '../../boot/GameConfig';
import { GamePageVars } from '../../boot/GamePageVars';
import { base64 } from '../../core/Base64';
import { DataMgr } from '../../core/DataMgr';
import { reg } from '../../core/registry';
import { Tool } from '../../core/Tool';
import type { BasePlatform, Purchase, SocketLogin } from '../BasePlatform';
import { AndroidNative } from '../bridge/AndroidNative';
import { AndroidWebView } from '../bridge/AndroidWebView';
import { FramedPage } from '../bridge/FramedPage';
import type { Answer, Events, GameSDKInterface } from '../bridge/GameSDKInterface';
import { IosNative } from '../bridge/IosNative';
import { IosWebView } from '../bridge/IosWebView';
import type { Call } from '../bridge/MessageHost';
import { SdkManager } from '../SdkManager';

type Outcome = 'done' | 'refused' | 'cancelled';
/** What the host does next. */
const script: { login: Outcome; pay: Outcome } = { login: 'done', pay: 'done' };

const code = (outcome: Outcome) => ({ done: 0, refused: 1, cancelled: 2 })[outcome];
const ret = (outcome: Outcome) => ({ done: 1, refused: 0, cancelled: 2 })[outcome];

const PARENT = 'https://parent.example';

/** Hosts that take messages and answer with a type and a text. */
const answerTo = (tell: (type: string, data: string) => void) => (call: Call) => {
  const type = { onLogin: 'login', onPay: 'pay' }[call.functionName];
  if (type) tell(type, JSON.stringify({ ret: ret(script[type as 'login' | 'pay']), authorize_code: 'me' }));
};
const byEntry = (type: string, data: string) => globalThis.onGameSDKInterfaceCallback?.(type, data);
const native = (name: string, answer: Answer) =>
  (globalThis.GameSDKInterface as AndroidNative).__sdkCallback(name, answer);

interface Channel {
  pf: string;
  /** An adapter without a page of its own. */
  unused?: boolean;
  bridge?: () => GameSDKInterface;
  host: string;
  install(): void;
  /** Tips after a payment that is done, refused, cancelled. */
  tips: (string | undefined)[];
  /** Where the player's share goes. */
  share?: string;
  /** Nobody can be refused, or there is nobody to refuse. */
  isOpen?: boolean;
}

const shellTips = [undefined, '支付失败', '取消支付'];
const noPayment = Array(3).fill('暂不支持支付');

const channels: Record<string, Channel> = {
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
          const message = { source: parent, data: { action, data } };
          // Only the last of them comes from the page that may speak.
          hear({ ...message, source: {}, origin: PARENT, data: { action, data: '{"ret":0}' } });
          hear({ ...message, origin: 'https://evil.example', data: { action, data: '{"ret":0}' } });
          hear({ ...message, origin: PARENT });
        }),
      };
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
    install: () => fakeHost('PageShellSDK'),
    tips: [],
    isOpen: true,
  },
  "the maker's app": {
    pf: 'QVAppPlatform',
    unused: true,
    host: 'qvSDK',
    install: () =>
      fakeHost('qvSDK', {
        login: (done: (isOk: boolean) => void) => done(script.login === 'done'),
        getSessionId: () => 'me',
      }),
    tips: [],
    share: 'qvSDK.share',
  },
};

const goods = { id: 1009, goodsName: '周卡', num: 1, priceRMB: 6 } as Purchase;
let hear: (message: object) => void = () => {};
let tips: (string | undefined)[];
let covers: number;
let leave: ReturnType<typeof vi.fn>;

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  asked.length = 0;
  Object.assign(script, { login: 'done', pay: 'done' });
  tips = [];
  covers = 0;
  leave = vi.fn();
  const tip = (text: string) => tips.push(text);
  vi.stubGlobal('localStorage', { getItem: () => null, setItem: () => {} });
  vi.stubGlobal('document', { querySelector: () => ({ dataset: { parent: PARENT } }) });
  const page = { addEventListener: (_: string, listener: typeof hear) => (hear = listener) };
  vi.stubGlobal('window', Object.assign(page, { parent: page }));
  vi.stubGlobal('navigator', { userAgent: 'Android 10' });
  vi.stubGlobal('location', { origin: 'http://host' });
  vi.stubGlobal('innerWidth', 375);
  vi.stubGlobal('innerHeight', 667);
  globalThis.Base64 = base64;
  GamePageVars.initPageVars();
  Object.assign(reg, {
    config: Object.assign(Object.create(GameConfig), { baseServerUrl: 'http://backend/cgi/', isGmRecharge: false }),
    data: new DataMgr(),
    db: { IAPDB: {} },
    front: { getStaticUserData: () => ({ lastServerId: 1 }) },
    fun: { logout: leave, shareCb: vi.fn(), shotcutCb: vi.fn() },
    pageVars: GamePageVars,
    pb: { M_QZONE_PAY: 25001 },
    tool: Tool,
    ui: {},
    userMgr: { playerId: 7, playerName: '老板', identityId: 3, curServer: { serverId: 2, name: '铜沼新镇' } },
    commonUi: { createShowTipInfo: tip, createShowTipInfoLoading: tip, createDialogInfo: vi.fn() },
    gameNetMgr: {
      createWaitLoading() {
        covers++;
        let isThere = true;
        const destroy = () => {
          if (isThere) covers--;
          isThere = false;
        };
        return { destroy };
      },
    },
    http: {
      sendPost: (_: string, done: (answer: string) => void) =>
        done(JSON.stringify({ ret: script.login === 'done' ? 0 : 1, userName: 'me', playerId: 'me' })),
    },
    net: {
      sendPbMsg: (_: number, __: object, done: (reply: object) => void) =>
        done({ ret: { done: 0, refused: 1, cancelled: -1 }[script.pay] }),
    },
  });
});

afterEach(() => {
  for (const { host } of Object.values(channels)) removeHost(host);
  for (const host of ['GameSDKInterface', 'MiniGameKit', 'wx', 'mqq']) removeHost(host);
  vi.unstubAllGlobals();
});

/** Starts the page of a channel, as far as its adapter. */
async function open({ pf, unused, bridge }: Channel): Promise<BasePlatform> {
  globalThis.GameSDKInterface = bridge?.();
  GamePageVars.importPageVars({ pf });
  await (unused ? new SdkManager().use(pf) : new SdkManager().init());
  return globalThis.sdk as BasePlatform;
}

const logIn = (sdk: BasePlatform) => new Promise<boolean>(answer => sdk.login(answer));

describe.each(Object.entries(channels))('%s', (_, channel) => {
  test('logs in, takes money or says that it does not, shares and lets go', async () => {
    channel.install();
    const sdk = await open(channel);
    expect(await logIn(sdk)).toBe(true);
    if (channel.tips.length) expect(sdk.getUid()).toBe('me');

    for (const [at, outcome] of (['done', 'refused', 'cancelled'] as const).entries()) {
      tips = [];
      script.pay = outcome;
      sdk.payStart(goods);
      expect([tips.at(-1), covers]).toEqual([channel.tips[at], 0]);
    }

    sdk.share('text', 'picture', false);
    if (channel.share) expect(asked.map(([call]) => call)).toContain(channel.share);
    const left = vi.fn();
    sdk.logout(left);
    expect(left).toHaveBeenCalledOnce();
  });

  test.skipIf(channel.isOpen)('offers another try after a refused login', async () => {
    channel.install();
    const sdk = await open(channel);
    script.login = 'refused';
    const answer = vi.fn();
    sdk.login(answer);
    await new Promise(setImmediate);
    // The game hall brings the player back to the login by itself, with a tip.
    expect([answer.mock.calls[0]?.[0] ?? false, answer.mock.calls.length + tips.length]).toEqual([false, 1]);
  });

  test.skipIf(channel.isOpen)('leaves the player a way on where its host is missing or silent', async () => {
    const sdk = await open({ ...channel, pf: channel.host === 'FBInstant' ? 'fb' : channel.pf });
    vi.useFakeTimers();
    const answer = vi.fn();
    sdk.login(answer);
    sdk.pay(goods);
    await vi.advanceTimersByTimeAsync(60_000);
    vi.useRealTimers();
    expect(answer.mock.calls.map(([isOk]) => isOk)).toEqual([false]);
    expect(covers).toBe(0);
  });
});

describe("a channel's app", () => {
  const late: { pay?: (answer: Answer) => void; events?: Events } = {};

  beforeEach(async () => {
    const bridge = () => globalThis.GameSDKInterface!;
    fakeHost('GameSDKInterface', {
      sdkInit: (events: Events) => (late.events = events),
      sdkPay: (_: object, done: (answer: Answer) => void) => (late.pay = done),
      sdkLoginGame: (done: (answer: Answer) => void) => done({ code: 0, sessionId: 'me', appkey: '42abc' }),
      sdkLoginVerify: (_: object, done: (answer: Answer) => void) => done({ code: script.login === 'done' ? 0 : 1 }),
    });
    await open({ ...channels['an Android app']!, bridge });
    await logIn(globalThis.sdk as BasePlatform);
  });

  test('that is missing costs no cover', async () => {
    const sdk = await open({ ...channels['an Android app']!, bridge: undefined });
    sdk.pay(goods);
    expect([tips, covers]).toEqual([['支付失败'], 0]);
  });

  test('may answer a payment late', () => {
    vi.useFakeTimers();
    (globalThis.sdk as BasePlatform).pay(goods);
    expect(covers).toBe(1);
    vi.advanceTimersByTime(60_000);
    vi.useRealTimers();
    expect(covers).toBe(0);
    late.pay?.({ code: 2 });
    expect([tips, covers]).toEqual([['取消支付'], 0]);
  });

  test('logs the player out, but not when he thinks better of it', () => {
    late.events?.onSwitchAccount?.({ code: 2 });
    late.events?.onLogout?.({ code: 1 });
    expect(leave).not.toHaveBeenCalled();
    late.events?.onSwitchAccount?.({ code: 0 });
    late.events?.onLogout?.();
    expect(leave).toHaveBeenCalledTimes(2);
  });

  test('confirms what the backend says about the account', () => {
    const sdk = globalThis.sdk!;
    const goOn = vi.fn();
    sdk.onCGILoginCheck({ userId: 7, user_id: 'me' }, goOn);
    expect(tips).toEqual(['缺少平台二次验证参数']);
    script.login = 'refused';
    sdk.onCGILoginCheck({ userId: 7, user_id: 'me', access_token: 'token' }, goOn);
    expect(goOn).not.toHaveBeenCalled();
    script.login = 'done';
    sdk.onCGILoginCheck({ userId: 7, user_id: 'me', access_token: 'token' }, goOn);
    expect(goOn).toHaveBeenCalledOnce();
  });

  test.each([
    ['42abc', true, 42],
    ['abc', false, 1],
  ])('has the key %s: %s', (key, isOk, clientVer) => {
    const login = { clientVer: 1 } as SocketLogin;
    (globalThis.sdk as BasePlatform).setAppKey(key);
    expect([globalThis.sdk!.adaptSocketLoginInfo(login), login.clientVer]).toEqual([isOk, clientVer]);
  });
});
