/*
 * Runs the channel adapters against hosts played by `testing`: first the same cases for every
 * entry of `channels`, then single cases for what one host does in its own way. Each test begins
 * with the globals and the `reg` that `openPage` lays out, and `closePage` clears up behind it. A
 * test steers the host through `script`, or puts functions of its own in the host's place once the
 * adapter has started, then reads `tips`, `covers`, `asked` and `leave`. Where an adapter is to
 * find its host, `install` has to run before `open`. Cases about waiting use fake timers, so
 * minutes pass at once.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { asked, fakeHost } from '../../../tests/fakeHosts';
import { faults, guard } from '../../core/guard';
import { reg } from '../../core/registry';
import type { LoginForm } from '../BasePlatform';
import type { QVAppPlatform } from './QVAppPlatform';
import type { TesselMiniGamePlatform } from './TesselMiniGamePlatform';
import { channels, closePage, covers, goods, leave, logIn, open, openPage, script, start, tips } from './testing';

beforeEach(openPage);
afterEach(closePage);

// `Object.entries` gives pairs of name and channel, so a new entry in `channels` goes through
// these cases without a change here.
describe.each(Object.entries(channels))('%s', (_, channel) => {
  test('logs in, takes money or says that it does not, shares and lets go', async () => {
    channel.install();
    const sdk = await open(channel);
    expect(await logIn(sdk)).toBe(true);
    // The plain page alone has an empty list of tips and goes without this check.
    if (channel.tips.length) expect(sdk.getUid()).toBe('me');
    if (['FBInstant', 'qvSDK'].includes(channel.host)) expect(sdk.getOpenid()).toBe('me');

    // The order of the outcomes is the order of `channel.tips`: 'refused' has index 1, and for 'an
    // Android app' that is '支付失败'.
    for (const [at, outcome] of (['done', 'refused', 'cancelled'] as const).entries()) {
      tips.length = 0;
      script.pay = outcome;
      sdk.payStart(goods);
      // `tips` was emptied before the payment, so `at(-1)` is undefined if the player read
      // nothing, and an undefined entry in `channel.tips` demands just that. The hosts answer
      // within the call, so the cover must be gone by the time `payStart` returns.
      expect([tips.at(-1), covers]).toEqual([channel.tips[at], 0]);
    }

    sdk.share('text', 'picture', false);
    if (channel.share) expect(asked.map(([call]) => call)).toContain(channel.share);
    const left = vi.fn();
    sdk.logout(left);
    expect(left).toHaveBeenCalledOnce();
  });

  // Open channels have no login that `script` could make fail.
  test.skipIf(channel.isOpen)('offers another try after a refused login', async () => {
    channel.install();
    const sdk = await open(channel);
    script.login = 'refused';
    const answer = vi.fn();
    sdk.login(answer);
    // Some refusals arrive as a rejected promise. `setImmediate` fires after the pending promise
    // callbacks, so the answer is there when the next line looks for it.
    await new Promise(setImmediate);
    expect(answer.mock.calls.map(([isOk]) => isOk)).toEqual([false]);
  });

  // Passes by the channels that are open and have no host either: nothing of theirs can be
  // missing.
  test.skipIf(channel.isOpen && channel.host === 'none')(
    'leaves the player a way on where its host is missing or silent',
    async () => {
      // Nothing is installed here, so the host is missing. Instant games share the `pf` 'local'
      // with the plain page, and without `FBInstant` the two would be the same case, hence 'fb'.
      const sdk = await open({ ...channel, pf: channel.host === 'FBInstant' ? 'fb' : channel.pf });
      vi.useFakeTimers();
      const answer = vi.fn();
      sdk.login(answer);
      sdk.pay(goods);
      // The minute must be longer than the adapters wait. The async variant also lets promises
      // settle between the timers.
      await vi.advanceTimersByTimeAsync(60_000);
      vi.useRealTimers();
      expect(answer.mock.calls.map(([isOk]) => isOk)).toEqual([false]);
      expect(covers).toBe(0);
    },
  );
});

// The fake host answers only `onLogin` and `onPay`. So the first call of `leave` comes from
// `switchAccount` itself, and the second from the message that the test sends.
test("an Android web view hears nothing of a logout, and what it tells afterwards is the player's own choice", async () => {
  const sdk = await start('an Android web view');
  sdk.switchAccount();
  globalThis.onSDKCallback?.('switch_account', '{"ret":1}');
  expect(leave).toHaveBeenCalledTimes(2);
});

// The payment is done within `payStart`, and the `ret` 2 that follows means cancelled. If it were
// still heard, the player would read '取消支付' after he has paid.
test('whoever has paid in an iOS web view hears nothing more of it when the host closes its window', async () => {
  const sdk = await start('an iOS web view');
  sdk.payStart(goods);
  globalThis.onGameSDKInterfaceCallback?.('pay', '{"ret":2}');
  expect(tips).toEqual([]);
});

test.each(['the mini-game', 'the mini-game of the third channel'])(
  '%s hears also an answer without content',
  async name => {
    const channel = channels[name]!;
    channel.install();
    // The two hosts take the callback in different places, `login(done)` and `login(_, done)`, so
    // this one answers through whichever parameter is last.
    const nothing = (...parameters: unknown[]) => (parameters.at(-1) as (answer: null) => void)(null);
    const sdk = await open(channel);
    // Only one of the two belongs to the channel under test; for a global that isn't there the
    // functions land on a throwaway object.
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

test.each([
  ['instant games', false],
  ['instant games', true],
  ['the pages of the third channel', false],
  ['the pages of the third channel', true],
  ["the maker's app", false],
  ["the maker's app", true],
])('%s offer nothing for money, unless a server for testing delivers: %s', async (name, isTest) => {
  // `openPage` makes a new `reg.config` for each test, so this switch doesn't reach the next one.
  // It is set before `start`, so that the adapter finds it from the beginning.
  reg.config.isGmRecharge = isTest;
  await start(name);
  expect(reg.config.canPay).toBe(isTest);
});

// The signature comes through a promise, so the login is awaited before the form is filled. Then
// the host's 'me' stands in place of 'somebody', beside the 'signed' of `getSignature`.
test('instant games name their own player, whatever was typed', async () => {
  const sdk = await start('instant games');
  await logIn(sdk);
  const form = { userName: 'somebody' } as LoginForm;
  sdk.adaptCGILoginInfo(form);
  expect(form).toMatchObject({ userName: 'me', token: 'signed' });
});

test.each([
  ['the mini-game', 'MiniGameSDK', '支付失败'],
  ['the mini-game of the third channel', 'superSDK', '支付失败'],
  ["the maker's app", 'qvSDK', '暂不支持支付'],
])('%s says so when its host fails at a login or a payment, and takes the next', async (name, host, tip) => {
  const sdk = await start(name);
  // `askHost` hands a thrown error to `faults.handler` before it calls `failed`; the mock keeps
  // these expected errors from the real handler.
  vi.spyOn(faults, 'handler').mockReturnValue();
  const refuse = () => {
    throw new Error('not supported');
  };
  Object.assign((globalThis as unknown as Record<string, object>)[host]!, { login: refuse, pay: refuse });
  expect(await logIn(sdk)).toBe(false);
  // The second payment shows that the first left nothing behind that blocks it: two taps, two
  // tips, no cover.
  for (let time = 0; time < 2; time++) sdk.payStart(goods);
  expect([tips, covers]).toEqual([[tip, tip], 0]);
});

test('a mini-game in an older host lets the player in, and takes no money where it cannot ask', async () => {
  const channel = channels['the mini-game']!;
  channel.install();
  vi.spyOn(faults, 'handler').mockReturnValue();
  // Put over the hosts that `install` made: `wx` now lacks `getUpdateManager`, and the kit lacks
  // `canPay`. `MiniGameSDK` stays whole, so the login still works, while a payment is declined
  // although `script.pay` is 'done'.
  Object.assign(globalThis, { wx: {}, MiniGameKit: { instance: {} } });
  const sdk = await open(channel);
  expect(asked.map(([call]) => call)).toContain('MiniGameSDK.init');
  expect(await logIn(sdk)).toBe(true);
  sdk.payStart(goods);
  expect(tips).toEqual(['暂不支持支付']);
});

test('a host that never says who plays has failed, and may still say it', async () => {
  // Keeps the resolver of each request for a signature, so the test decides when the host speaks.
  // After a silent minute the login has failed with false; then the first request is answered, and
  // true follows.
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
  // The signature passes through promises, which need a turn to settle. A full minute more would
  // also show an answer too many.
  await vi.advanceTimersByTimeAsync(60_000);
  vi.useRealTimers();
  expect(answer.mock.calls.map(([isOk]) => isOk)).toEqual([false, true]);
});

// `orderNumber` joins the player's id, the milliseconds and a random number with underscores, such
// as 7_1000_42. The 7 is the `playerId` that `openPage` sets.
test('orders in the mini-game of the third channel have a number that tells whose they are', async () => {
  const sdk = await start('the mini-game of the third channel');
  sdk.payStart(goods);
  expect(asked.at(-1)).toMatchObject(['superSDK.pay', { CustomInfo: expect.stringMatching(/^7_\d+_\d+$/) }, {}]);
});

test('a mini-game whose player has to tap waits as long as he does', async () => {
  const channel = channels['the mini-game of the third channel']!;
  channel.install();
  // Replaces the answering host by one that only takes calls. It is there but silent, unlike a
  // missing host, whose login fails within a minute; here even ten minutes bring no answer.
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
  // After twenty seconds without a start the adapter has put its question to the player; the test
  // keeps that dialog to compare it later.
  vi.advanceTimersByTime(20_000);
  vi.useRealTimers();
  const { createDialogInfo, takeBackDialog } = reg.commonUi;
  const question = vi.mocked(createDialogInfo).mock.calls[0]![0];
  // Forgets earlier calls, so that only what the late start takes back is counted.
  vi.mocked(takeBackDialog).mockClear();
  // An entry of `asked` is the name of the call followed by its arguments, so the third place
  // holds the callback of `init`.
  const [, , started] = asked.find(([call]) => call === 'superSDK.init')!;
  (started as (reply: object) => void)({ status: 200 });
  expect([covers, vi.mocked(takeBackDialog).mock.calls]).toEqual([0, [[question]]]);
});

test("whom the maker's app has logged in stays so when it then closes its window", async () => {
  const sdk = await start("the maker's app");
  // Tells true and then false within one call. `map` also passes an index and the array, but only
  // the first argument is looked at.
  const tell = (done: (isOk: boolean) => void) => [true, false].map(done);
  Object.assign(globalThis.qvSDK!, { login: tell });
  const answer = vi.fn();
  sdk.login(answer);
  expect(answer.mock.calls.map(([isOk]) => isOk)).toEqual([true]);
});

test("a receipt that the maker's app does not forget holds up none behind it", async () => {
  const sdk = (await start("the maker's app")) as QVAppPlatform;
  const refuse = () => {
    throw new Error('not supported');
  };
  // The receipt in the middle has no order and, through `orderId &&`, an empty payload. It must be
  // passed over, so two of the three reach the backend.
  const paid = (done: (receipt: object) => void) => {
    for (const orderId of ['first', '', 'second']) {
      done({ isSuccess: 1, orderId, payload: orderId && JSON.stringify({ orderNum: orderId }), receipt: 'signed' });
    }
  };
  Object.assign(globalThis.qvSDK!, { removeTransaction: refuse, restoreOrders: paid });
  vi.spyOn(faults, 'handler').mockReturnValue();
  const answers: (() => void)[] = [];
  // Holds the backend's answers back, so that each receipt is finished only when the loop below
  // says so.
  const post = vi.fn((_: string, done: (answer: string) => void) => answers.push(() => guard(() => done('{"ret":0}'))));
  Object.assign(reg.http, { sendPost: post });
  sdk.iosChargeRestoreInventoryOrder();
  // An answer may set off the next post, which adds to the list while it is being emptied; so the
  // loop looks at the length anew each time.
  while (answers.length) answers.shift()!();
  expect([post.mock.calls.length, tips]).toEqual([2, ['充值成功', '充值成功']]);
});

test("a payment that the maker's app tells twice reaches the backend once, and an app without open orders says nothing", async () => {
  const sdk = (await start("the maker's app")) as QVAppPlatform;
  const order = { isSuccess: 1, orderId: 'first', payload: '{"orderNum":"1"}', receipt: 'signed' };
  // The same order comes twice before the backend has answered, then a receipt without success.
  // One post and one tip may result, and the last receipt adds no text.
  const restoreOrders = (done: (receipt: object) => void) => {
    for (const receipt of [order, order, { isSuccess: 0 }]) done(receipt);
  };
  Object.assign(globalThis.qvSDK!, { restoreOrders });
  const answers: (() => void)[] = [];
  const post = vi.fn((_: string, done: (answer: string) => void) => answers.push(() => done('{"ret":0}')));
  Object.assign(reg.http, { sendPost: post });
  sdk.iosChargeRestoreInventoryOrder();
  answers[0]!();
  expect([post.mock.calls.length, tips]).toEqual([1, ['充值成功']]);
});

test('whom the messenger does not name is not taken for the last one who played here', async () => {
  const channel = channels['a page inside a messenger']!;
  channel.install();
  vi.stubGlobal('userData', undefined);
  // The storage remembers 'former' as the last player. With `userData` gone, the login must fail
  // instead of falling back on him.
  vi.stubGlobal('localStorage', { getItem: () => '{"uid":"former"}', setItem: () => {} });
  expect(await logIn(await open(channel))).toBe(false);
});

test('the messenger takes money for nothing that the game server refuses', async () => {
  const sdk = await start('a page inside a messenger');
  // The refused order comes first, so a `PageShellSDK.pay` for it would stand in `asked` as one
  // entry too many.
  for (const outcome of ['refused', 'done'] as const) {
    script.pay = outcome;
    sdk.payStart(goods);
  }
  expect(asked.filter(([call]) => call === 'PageShellSDK.pay')).toEqual([['PageShellSDK.pay', { ret: 0 }]]);
});

test('points of the game hall that are told twice buy the goods once, also when the line was lost meanwhile', async () => {
  const sdk = await start('the game hall');
  const send = vi.spyOn(reg.net, 'sendPbMsg');
  // Other messages may pass through `sendPbMsg` too, so only those with the id of an order count.
  const orders = () => send.mock.calls.filter(([id]) => id === reg.pb.M_QZONE_PAY).length;
  // In the fake net 'cancelled' is the reply -1, at which the hall opens its window for points.
  // The empty `popPayTips` leaves that window open, so the test can end the payment itself.
  script.pay = 'cancelled';
  vi.stubGlobal('popPayTips', () => {});
  sdk.payStart(goods);
  script.pay = 'done';
  send.mockReturnValueOnce(false);
  globalThis.__paySuccess?.();
  globalThis.__paySuccess?.();
  globalThis.__payClose?.();
  // The one order is that of `payStart`. The points were told twice but bring one text, and the
  // lost line brings no further order yet. Entering twice afterwards adds a single order.
  expect([orders(), tips]).toEqual([1, ['支付成功']]);
  // He connects anew, and stands in his town again.
  for (let time = 0; time < 2; time++) sdk.reportLogin();
  expect([orders(), tips]).toEqual([2, ['支付成功', '恭喜你，购买成功!']]);
});

test('what another window has got for his points in the game hall is not bought once more', async () => {
  const sdk = await start('the game hall');
  const send = vi.spyOn(reg.net, 'sendPbMsg');
  script.pay = 'cancelled';
  vi.stubGlobal('popPayTips', () => {});
  sdk.payStart(goods);
  // From here the line takes nothing, so the goods are paid but not fetched. The storage then
  // changes to what another window leaves once it has them, and entering again must send nothing.
  send.mockReturnValue(false);
  globalThis.__paySuccess?.();
  vi.stubGlobal('localStorage', { getItem: () => '{"goods":null}' });
  send.mockClear();
  sdk.reportLogin();
  expect(send).not.toHaveBeenCalled();
});

test('whose points the game hall books late gets what he has paid for, and is not asked to pay again', async () => {
  const sdk = await start('the game hall');
  const sell = vi.fn();
  vi.stubGlobal('popPayTips', sell);
  vi.useFakeTimers();
  let ret = -1;
  // `ret` is read when the reply goes out, not when the request is made. So replies turn from -1
  // to 0 as soon as the test sets it, even for a request already on its way.
  const sendPbMsg = (_: number, __: object, done: (reply: object) => void) => setTimeout(() => done({ ret }), 40);
  Object.assign(reg.net, { sendPbMsg });
  sdk.payStart(goods);
  vi.advanceTimersByTime(40);
  globalThis.__paySuccess?.();
  vi.advanceTimersByTime(50_000);
  // He taps again while his points are not booked yet. This must only tell him to wait; a second
  // `popPayTips` would ask him to pay twice.
  sdk.payStart(goods);
  ret = 0;
  vi.advanceTimersByTime(50_000);
  vi.useRealTimers();
  expect(sell).toHaveBeenCalledOnce();
  const waits = Array(4).fill('正在发货，请稍候');
  expect(tips).toEqual(['支付成功', ...waits, '恭喜你，购买成功!']);
});

test('while the game hall sells its points no second window for them opens', async () => {
  const sdk = await start('the game hall');
  const sell = vi.fn();
  vi.stubGlobal('popPayTips', sell);
  const answers: (() => void)[] = [];
  Object.assign(reg.net, {
    // Says that an answer is still awaited as long as one lies in `answers`, as the net would with
    // an open request.
    watchAnswers: () => () => answers.length > 0,
    sendPbMsg: (_: number, __: object, done: (reply: object) => void) => answers.push(() => done({ ret: -1 })),
  });
  // Taps once and, if that sent an order, answers it with -1. The second tap must not open another
  // window; after `__payClose` a tap may.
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
  const sdk = await start('the game hall');
  const order = vi.spyOn(reg.net, 'sendPbMsg');
  // Taken before the stub replaces it; otherwise the new function would call itself without end.
  const { getOpenKey } = globalThis;
  vi.stubGlobal('getOpenKey', (done: Parameters<NonNullable<typeof getOpenKey>>[0]) => {
    for (let time = 0; time < 2; time++) getOpenKey?.(done);
  });
  sdk.payStart(goods);
  expect([order.mock.calls.length, tips]).toEqual([1, ['恭喜你，购买成功!']]);
});

test('whoever buys in the game hall is seen to be waited for until it has its key', async () => {
  const sdk = await start('the game hall');
  const fetchKey = vi.fn();
  vi.stubGlobal('getOpenKey', fetchKey);
  // The code 0 is a number here and the text '0' in `channels`; the hall takes both for success.
  // With 1 there is no key, and the purchase fails.
  for (const code of [0, 1]) {
    sdk.payStart(goods);
    expect(covers).toBe(1);
    // Answers the latest request only after the cover has been seen, so the cover must last
    // exactly as long as the wait for the key.
    fetchKey.mock.lastCall![0]({ code, data: { openkey: 'key' } });
    expect(covers).toBe(0);
  }
  expect(tips).toEqual(['恭喜你，购买成功!', '购买失败']);
});

test('a game hall that fails while it fetches its key has answered', async () => {
  const sdk = await start('the game hall');
  vi.spyOn(faults, 'handler').mockReturnValue();
  const refuse = () => {
    throw new Error('not supported');
  };
  vi.stubGlobal('getOpenKey', refuse);
  expect(await logIn(sdk)).toBe(false);
  // A throw counts as an answer, so each of the two taps must end with its own text.
  for (let time = 0; time < 2; time++) sdk.payStart(goods);
  expect(tips).toEqual(['购买失败', '购买失败']);
});

test("the app's own menu puts the game on the desktop also before anybody has logged in", async () => {
  const sdk = await start('the game hall');
  // Before the login `reg.fun` isn't there yet, and `addShortcut` has to get past it to reach the
  // app.
  Object.assign(reg, { fun: undefined });
  sdk.doShortcut();
  expect(asked.at(-1)?.[0]).toBe('mqq.ui.addShortcut');
});
