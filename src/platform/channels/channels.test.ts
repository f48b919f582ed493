import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { asked, fakeHost, removeHost } from '../../../tests/fakeHosts';
import { GameConfig } from '../../boot/GameConfig';
import { GamePageVars } from '../../boot/GamePageVars';
import { base64 } from '../../core/Base64';
import { CommonTime } from '../../core/CommonTime';
import { DataMgr } from '../../core/DataMgr';
import { faults, guard } from '../../core/guard';
import { reg } from '../../core/registry';
import { Tool } from '../../core/Tool';
import type { BasePlatform, LoginForm, Purchase, SocketLogin } from '../BasePlatform';
import type { Answer, Events } from '../bridge/GameSDKInterface';
import { SdkManager } from '../SdkManager';
import type { QVAppPlatform } from './QVAppPlatform';
import type { TesselMiniGamePlatform } from './TesselMiniGamePlatform';
import { type Channel, channels, frame, PARENT, script } from './testing';

const goods = { id: 1009, goodsName: '周卡', num: 1, priceRMB: 6 } as Purchase;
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
  vi.stubGlobal('document', { querySelector: () => ({ dataset: { parent: `${PARENT}/game.html` } }) });
  const page = { addEventListener: (_: string, listener: typeof frame.hear) => (frame.hear = listener) };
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
      connected: true,
      watchAnswers: () => () => true,
      sendPbMsg: (_: number, __: object, done: (reply: object) => void) =>
        done({ ret: { done: 0, refused: 1, cancelled: -1 }[script.pay] }),
    },
  });
});

afterEach(() => {
  for (const { host } of Object.values(channels)) removeHost(host);
  for (const host of ['GameSDKInterface', 'MiniGameKit', 'wx', 'mqq']) removeHost(host);
  vi.restoreAllMocks();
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
    expect(answer.mock.calls.map(([isOk]) => isOk)).toEqual([false]);
  });

  test.skipIf(channel.isOpen && channel.host === 'none')(
    'leaves the player a way on where its host is missing or silent',
    async () => {
      const sdk = await open({ ...channel, pf: channel.host === 'FBInstant' ? 'fb' : channel.pf });
      vi.useFakeTimers();
      const answer = vi.fn();
      sdk.login(answer);
      sdk.pay(goods);
      await vi.advanceTimersByTimeAsync(60_000);
      vi.useRealTimers();
      expect(answer.mock.calls.map(([isOk]) => isOk)).toEqual([false]);
      expect(covers).toBe(0);
    },
  );
});

test("an Android web view hears nothing of a logout, and what it tells afterwards is the player's own choice", async () => {
  const channel = channels['an Android web view']!;
  channel.install();
  const sdk = await open(channel);
  sdk.switchAccount();
  globalThis.onSDKCallback?.('switch_account', '{"ret":1}');
  expect(leave).toHaveBeenCalledTimes(2);
});

test('whoever has paid in an iOS web view hears nothing more of it when the host closes its window', async () => {
  const channel = channels['an iOS web view']!;
  channel.install();
  const sdk = await open(channel);
  sdk.payStart(goods);
  globalThis.onGameSDKInterfaceCallback?.('pay', '{"ret":2}');
  expect(tips).toEqual([]);
});

test.each(['the mini-game', 'the mini-game of the third channel'])(
  '%s hears also an answer without content',
  async name => {
    const channel = channels[name]!;
    channel.install();
    const nothing = (...parameters: unknown[]) => (parameters.at(-1) as (answer: null) => void)(null);
    const sdk = await open(channel);
    for (const host of ['MiniGameSDK', 'superSDK']) {
      Object.assign((globalThis as unknown as Record<string, object | undefined>)[host] ?? {}, {
        login: nothing,
        pay: nothing,
      });
    }
    expect(await logIn(sdk)).toBe(false);
    sdk.payStart(goods);
    expect(covers).toBe(0);
  },
);

test('instant games name their own player, whatever was typed', async () => {
  const channel = channels['instant games']!;
  channel.install();
  const sdk = await open(channel);
  await logIn(sdk);
  const form = { userName: 'somebody' } as LoginForm;
  sdk.adaptCGILoginInfo(form);
  expect(form).toMatchObject({ userName: 'me', token: 'signed' });
});

test.each([
  ['the mini-game', 'MiniGameSDK'],
  ['the mini-game of the third channel', 'superSDK'],
])('%s says so when its host fails at a login or a payment, and takes the next', async (name, host) => {
  const channel = channels[name]!;
  channel.install();
  const sdk = await open(channel);
  vi.spyOn(faults, 'handler').mockReturnValue();
  const refuse = () => {
    throw new Error('not supported');
  };
  Object.assign((globalThis as unknown as Record<string, object>)[host]!, { login: refuse, pay: refuse });
  expect(await logIn(sdk)).toBe(false);
  for (let time = 0; time < 2; time++) sdk.payStart(goods);
  expect([tips, covers]).toEqual([['支付失败', '支付失败'], 0]);
});

test('a host that never says who plays has failed, and may still say it', async () => {
  const sign: (() => void)[] = [];
  const getSignedPlayerInfoAsync = () => new Promise(done => sign.push(() => done({ getSignature: () => 'signed' })));
  const player = { getID: () => 'me', getName: () => '', getPhoto: () => '', getSignedPlayerInfoAsync };
  fakeHost('FBInstant', { player });
  const sdk = await open({ ...channels['instant games']!, bridge: undefined });
  vi.useFakeTimers();
  const answer = vi.fn();
  sdk.login(answer);
  await vi.advanceTimersByTimeAsync(60_000);
  sign[0]!();
  await vi.advanceTimersByTimeAsync(60_000);
  vi.useRealTimers();
  expect(answer.mock.calls.map(([isOk]) => isOk)).toEqual([false, true]);
});

test('a mini-game whose player has to tap waits as long as he does', async () => {
  const channel = channels['the mini-game of the third channel']!;
  channel.install();
  fakeHost('superSDK');
  const sdk = await open(channel);
  const answer = vi.fn();
  vi.useFakeTimers();
  sdk.login(answer);
  vi.advanceTimersByTime(600_000);
  vi.useRealTimers();
  expect(answer).not.toHaveBeenCalled();
});

test('a mini-game whose host starts late no longer says that there is no network', async () => {
  const channel = channels['the mini-game of the third channel']!;
  channel.install();
  fakeHost('superSDK');
  const sdk = (await open(channel)) as TesselMiniGamePlatform;
  vi.useFakeTimers();
  sdk.initWechatSdk();
  vi.advanceTimersByTime(20_000);
  vi.useRealTimers();
  const { createDialogInfo, takeBackDialog } = reg.commonUi;
  const question = vi.mocked(createDialogInfo).mock.calls[0]![0];
  vi.mocked(takeBackDialog).mockClear();
  const [, , started] = asked.find(([call]) => call === 'superSDK.init')!;
  (started as (reply: object) => void)({ status: 200 });
  expect([covers, vi.mocked(takeBackDialog).mock.calls]).toEqual([0, [[question]]]);
});

test("a receipt that the maker's app does not forget holds up none behind it", async () => {
  const channel = channels["the maker's app"]!;
  channel.install();
  const sdk = (await open(channel)) as QVAppPlatform;
  const refuse = () => {
    throw new Error('not supported');
  };
  const paid = (done: (receipt: object) => void) => {
    for (const orderId of ['first', '', 'second']) {
      done({ isSuccess: 1, orderId, payload: orderId && JSON.stringify({ orderNum: orderId }), receipt: 'signed' });
    }
  };
  Object.assign(globalThis.qvSDK!, { removeTransaction: refuse, restoreOrders: paid });
  vi.spyOn(faults, 'handler').mockReturnValue();
  const answers: (() => void)[] = [];
  const post = vi.fn((_: string, done: (answer: string) => void) => answers.push(() => guard(() => done('{"ret":0}'))));
  Object.assign(reg.http, { sendPost: post });
  sdk.iosChargeRestoreInventoryOrder();
  while (answers.length) answers.shift()!();
  expect([post.mock.calls.length, tips]).toEqual([2, ['充值成功', '充值成功']]);
});

test('whom the messenger does not name is not taken for the last one who played here', async () => {
  const channel = channels['a page inside a messenger']!;
  channel.install();
  vi.stubGlobal('userData', undefined);
  vi.stubGlobal('localStorage', { getItem: () => '{"uid":"former"}', setItem: () => {} });
  expect(await logIn(await open(channel))).toBe(false);
});

test('points of the game hall that are told twice buy the goods once', async () => {
  const channel = channels['the game hall']!;
  channel.install();
  const sdk = await open(channel);
  const order = vi.spyOn(reg.net, 'sendPbMsg');
  script.pay = 'cancelled';
  vi.stubGlobal('popPayTips', () => {});
  sdk.pay(goods);
  script.pay = 'done';
  globalThis.__paySuccess?.();
  globalThis.__paySuccess?.();
  globalThis.__payClose?.();
  expect(order).toHaveBeenCalledTimes(2);
  expect(tips).toEqual(['支付成功', '恭喜你，购买成功!']);
});

test('while the game hall sells its points no second window for them opens', async () => {
  const channel = channels['the game hall']!;
  channel.install();
  const sdk = await open(channel);
  const sell = vi.fn();
  vi.stubGlobal('popPayTips', sell);
  const answers: (() => void)[] = [];
  Object.assign(reg.net, {
    watchAnswers: () => () => answers.length > 0,
    sendPbMsg: (_: number, __: object, done: (reply: object) => void) => answers.push(() => done({ ret: -1 })),
  });
  const buy = () => {
    sdk.payStart(goods);
    answers.pop()?.();
  };
  buy();
  buy();
  expect(sell).toHaveBeenCalledOnce();
  globalThis.__payClose?.();
  buy();
  expect(sell).toHaveBeenCalledTimes(2);
});

test('a game hall that hands out its key twice sells the goods once', async () => {
  const channel = channels['the game hall']!;
  channel.install();
  const sdk = await open(channel);
  const order = vi.spyOn(reg.net, 'sendPbMsg');
  const { getOpenKey } = globalThis;
  vi.stubGlobal('getOpenKey', (done: Parameters<NonNullable<typeof getOpenKey>>[0]) => {
    for (let time = 0; time < 2; time++) getOpenKey?.(done);
  });
  sdk.payStart(goods);
  expect([order.mock.calls.length, tips]).toEqual([1, ['恭喜你，购买成功!']]);
});

test("the app's own menu puts the game on the desktop also before anybody has logged in", async () => {
  const channel = channels['the game hall']!;
  channel.install();
  const sdk = await open(channel);
  Object.assign(reg, { fun: undefined });
  sdk.doShortcut();
  expect(asked.at(-1)?.[0]).toBe('mqq.ui.addShortcut');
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

  test('that may not name its device lets the player in', async () => {
    const refuse = () => {
      throw new Error('Java exception was raised during method invocation');
    };
    const report = vi.spyOn(faults, 'handler').mockReturnValue();
    const { install, ...channel } = channels['an Android app']!;
    install();
    Object.assign(globalThis.androidApp!, { GetDeviceId: refuse });
    const sdk = await open(channel as Channel);
    expect([await logIn(sdk), sdk.getPT(), report.mock.calls.length]).toEqual([true, 'android', 1]);
  });

  test('may write its ids as numbers', async () => {
    const { install, ...channel } = channels['an Android app']!;
    install();
    Object.assign(globalThis.androidApp!, { GetDeviceId: () => 17, GetPackageName: () => null });
    const sdk = await open(channel as Channel);
    expect([sdk.getDeviceId(), sdk.getPackageId()]).toEqual(['17', '']);
  });

  test('that fails at a login or a payment has answered', () => {
    const sdk = globalThis.sdk as BasePlatform;
    const refuse = () => {
      throw new Error('Java exception was raised during method invocation');
    };
    vi.spyOn(faults, 'handler').mockReturnValue();
    const bridge = globalThis.GameSDKInterface!;
    vi.spyOn(bridge, 'sdkLoginGame').mockImplementation(refuse);
    const host = vi.spyOn(bridge, 'sdkPay').mockImplementation(refuse);
    const answer = vi.fn();
    sdk.login(answer);
    sdk.payStart(goods);
    sdk.payStart(goods);
    expect(answer.mock.calls).toEqual([[false, {}]]);
    expect([tips, covers, host.mock.calls.length]).toEqual([['支付失败', '支付失败'], 0, 2]);
  });

  test('may answer the second of two logins', () => {
    vi.useFakeTimers();
    const sdk = globalThis.sdk as BasePlatform;
    const answer = vi.fn();
    const host = vi.spyOn(globalThis.GameSDKInterface!, 'sdkLoginGame').mockReturnValueOnce();
    sdk.login(answer);
    sdk.login(answer);
    vi.advanceTimersByTime(60_000);
    vi.useRealTimers();
    expect(host).toHaveBeenCalledTimes(2);
    expect(answer.mock.calls).toEqual([[true, {}]]);
  });

  test('may tell a login once more, and that its window was closed', () => {
    const sdk = globalThis.sdk as BasePlatform;
    const host = vi.spyOn(globalThis.GameSDKInterface!, 'sdkLoginGame').mockReturnValue();
    const answer = vi.fn();
    sdk.login(answer);
    const tell = host.mock.calls[0]![0];
    tell({ code: 0, sessionId: 'first' });
    tell({ code: 2 });
    tell({ code: 0, sessionId: 'second' });
    expect([sdk.getUid(), answer.mock.calls.map(([isOk]) => isOk)]).toEqual(['second', [true, true]]);
    sdk.onCGILoginCheck({ userId: 7, user_id: 'me', access_token: 'token' }, vi.fn(), vi.fn());
    tell({ code: 0, sessionId: 'third' });
    expect([sdk.getUid(), sdk.getOpenid(), answer.mock.calls.length]).toEqual(['me', 'me', 2]);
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

  test('that owes an answer keeps nobody else from paying', () => {
    const sdk = globalThis.sdk as BasePlatform;
    const host = vi.spyOn(globalThis.GameSDKInterface!, 'sdkPay').mockReturnValue();
    sdk.payStart(goods);
    sdk.payStart(goods);
    expect(host).toHaveBeenCalledOnce();
    sdk.logout(() => {});
    sdk.payStart(goods);
    expect(host).toHaveBeenCalledTimes(2);
  });

  test('logs the player out, but not when he thinks better of it', () => {
    late.events?.onSwitchAccount?.({ code: 2 });
    late.events?.onLogout?.({ code: 1 });
    expect(leave).not.toHaveBeenCalled();
    late.events?.onSwitchAccount?.({ code: 0 });
    late.events?.onLogout?.();
    expect(leave).toHaveBeenCalledTimes(2);
  });

  test("answers the game's own logout without sending the player out again", () => {
    globalThis.sdk?.switchAccount();
    late.events?.onLogout?.();
    expect(leave).toHaveBeenCalledOnce();
    late.events?.onLogout?.();
    expect(leave).toHaveBeenCalledTimes(2);
  });

  test("that never answers the game's logout can send out whoever is in the town again", () => {
    const sdk = globalThis.sdk as BasePlatform;
    sdk.switchAccount();
    sdk.reportLogin();
    late.events?.onLogout?.();
    expect(leave).toHaveBeenCalledTimes(2);
  });

  test('confirms what the backend says about the account', () => {
    const sdk = globalThis.sdk!;
    const [goOn, refuse] = [vi.fn(), vi.fn()];
    sdk.onCGILoginCheck({ userId: 7, user_id: 'me' }, goOn, refuse);
    expect(tips).toEqual(['缺少平台二次验证参数']);
    script.login = 'refused';
    const reply = { userId: 7, user_id: 'me', access_token: 'token' };
    sdk.onCGILoginCheck(reply, goOn, refuse);
    expect([goOn.mock.calls.length, refuse.mock.calls.length]).toEqual([0, 2]);
    script.login = 'done';
    sdk.onCGILoginCheck(reply, goOn, refuse);
    expect([goOn.mock.calls.length, refuse.mock.calls.length]).toEqual([1, 2]);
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
