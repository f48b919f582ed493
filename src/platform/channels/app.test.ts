/*
 * Checks how the platform behaves towards an Android app that answers late, twice, wrongly or not
 * at all. A fake bridge takes the place of the app: it answers logins and verifications at once,
 * but only keeps the payment callback and the events, so that each test can fire them when it
 * wants. `script`, `tips`, `covers` and `leave` are shared with the testing helpers and show what
 * the player would have seen. Every test starts with a platform that is open and logged in.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { fakeHost } from '../../../tests/fakeHosts';
import { faults } from '../../core/guard';
import type { BasePlatform, SocketLogin } from '../BasePlatform';
import type { AndroidNative } from '../bridge/AndroidNative';
import type { Answer, Events } from '../bridge/GameSDKInterface';
import {
  type Channel,
  channels,
  closePage,
  covers,
  goods,
  leave,
  logIn,
  open,
  openPage,
  script,
  tips,
} from './testing';

beforeEach(openPage);
afterEach(closePage);

describe("a channel's app", () => {
  // What the app has been given to call back later; the fakes below fill it anew for every test.
  const late: { pay?: (answer: Answer) => void; events?: Events } = {};

  beforeEach(async () => {
    const bridge = () => globalThis.GameSDKInterface!;
    fakeHost('GameSDKInterface', {
      sdkInit: (events: Events) => (late.events = events),
      sdkPay: (_: object, done: (answer: Answer) => void) => (late.pay = done),
      sdkLoginGame: (done: (answer: Answer) => void) => done({ code: 0, sessionId: 'me', appkey: '42abc' }),
      // Reads `script.login` at the time of the call, so a test can change the verdict between two
      // checks.
      sdkLoginVerify: (_: object, done: (answer: Answer) => void) => done({ code: script.login === 'done' ? 0 : 1 }),
    });
    await open({ ...channels['an Android app']!, bridge });
    await logIn(globalThis.sdk as BasePlatform);
  });

  test('that is missing costs no cover', async () => {
    const sdk = await open({ ...channels['an Android app']!, bridge: undefined });
    sdk.pay(goods);
    // Without a bridge `doPay` gives up before it covers the game, so there is a tip but nothing
    // to lift.
    expect([tips, covers]).toEqual([['支付失败'], 0]);
  });

  test('that may not name its device lets the player in', async () => {
    const refuse = () => {
      throw new Error('Java exception was raised during method invocation');
    };
    // The error is thrown on purpose; replacing the handler lets the test count it.
    const report = vi.spyOn(faults, 'handler').mockReturnValue();
    // Installed by hand and left out of what `open` receives, so that the method replaced below is
    // already in place when the platform starts.
    const { install, ...channel } = channels['an Android app']!;
    install();
    Object.assign(globalThis.androidApp!, { GetDeviceId: refuse });
    const sdk = await open(channel as Channel);
    expect([await logIn(sdk), sdk.getPT(), report.mock.calls.length]).toEqual([true, 'android', 1]);
  });

  test('may write its ids as numbers', async () => {
    const { install, ...channel } = channels['an Android app']!;
    install();
    const SdkLogin = () =>
      (globalThis.GameSDKInterface as AndroidNative).__sdkCallback('login', { code: 0, sessionId: 18 as never });
    // A null package name has to come out as an empty string, and the numbers as text.
    Object.assign(globalThis.androidApp!, { GetDeviceId: () => 17, GetPackageName: () => null, SdkLogin });
    const sdk = await open(channel as Channel);
    await logIn(sdk);
    expect([sdk.getDeviceId(), sdk.getPackageId(), sdk.getUid(), sdk.getOpenid()]).toEqual(['17', '', '18', '18']);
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
    // The second purchase reaches the host only because the failed first one has been closed;
    // otherwise the count below would be 1.
    sdk.payStart(goods);
    expect(answer.mock.calls).toEqual([[false, {}]]);
    expect([tips, covers, host.mock.calls.length]).toEqual([['支付失败', '支付失败'], 0, 2]);
  });

  test('may answer the second of two logins', () => {
    vi.useFakeTimers();
    const sdk = globalThis.sdk as BasePlatform;
    const answer = vi.fn();
    // Only the first call is swallowed. The second falls through to the fake above, which answers
    // at once.
    const host = vi.spyOn(globalThis.GameSDKInterface!, 'sdkLoginGame').mockReturnValueOnce();
    sdk.login(answer);
    sdk.login(answer);
    vi.advanceTimersByTime(60_000);
    vi.useRealTimers();
    expect(host).toHaveBeenCalledTimes(2);
    // A single answer, even after a minute: the unanswered first login must not report a failure
    // behind the successful second one.
    expect(answer.mock.calls).toEqual([[true, {}]]);
  });

  test('may tell a login once more, and that its window was closed', () => {
    const sdk = globalThis.sdk as BasePlatform;
    const host = vi.spyOn(globalThis.GameSDKInterface!, 'sdkLoginGame').mockReturnValue();
    const answer = vi.fn();
    sdk.login(answer);
    const tell = host.mock.calls[0]![0];
    tell({ code: 0, sessionId: 'first' });
    // Comes behind a successful login, so `loginCB` drops it and the listener hears nothing.
    tell({ code: 2 });
    tell({ code: 0, sessionId: 'second' });
    // Before the backend has named the player, a repeated login still counts and changes the uid.
    expect([sdk.getUid(), answer.mock.calls.map(([isOk]) => isOk)]).toEqual(['second', [true, true]]);
    sdk.onCGILoginCheck({ userId: 7, user_id: 'me', access_token: 'token' }, vi.fn(), vi.fn());
    tell({ code: 0, sessionId: 'third' });
    // The third session arrives after `takeAccount` has set `isNamed`, so neither the ids nor the
    // number of answers change.
    expect([sdk.getUid(), sdk.getOpenid(), answer.mock.calls.length]).toEqual(['me', 'me', 2]);
  });

  test('may answer a payment late', () => {
    vi.useFakeTimers();
    (globalThis.sdk as BasePlatform).pay(goods);
    expect(covers).toBe(1);
    vi.advanceTimersByTime(60_000);
    vi.useRealTimers();
    // The cover goes after the wait although no answer has come, so the player isn't locked out of
    // the game.
    expect(covers).toBe(0);
    late.pay?.({ code: 2 });
    // Exactly one tip shows that the end of the wait was not itself treated as a failed payment.
    expect([tips, covers]).toEqual([['取消支付'], 0]);
  });

  test('that owes an answer keeps nobody else from paying', () => {
    const sdk = globalThis.sdk as BasePlatform;
    const host = vi.spyOn(globalThis.GameSDKInterface!, 'sdkPay').mockReturnValue();
    sdk.payStart(goods);
    sdk.payStart(goods);
    // The first order is still open, so the second never gets to the host. The logout below gives
    // up that claim.
    expect(host).toHaveBeenCalledOnce();
    sdk.logout(() => {});
    sdk.payStart(goods);
    expect(host).toHaveBeenCalledTimes(2);
  });

  test('logs the player out, but not when he thinks better of it', () => {
    late.events?.onSwitchAccount?.({ code: 2 });
    // Any code but 0 means that the player stays, whichever of the two events brings it.
    late.events?.onLogout?.({ code: 1 });
    expect(leave).not.toHaveBeenCalled();
    late.events?.onSwitchAccount?.({ code: 0 });
    // An event without an answer counts as a logout, just like code 0.
    late.events?.onLogout?.();
    expect(leave).toHaveBeenCalledTimes(2);
  });

  test("answers the game's own logout without sending the player out again", () => {
    globalThis.sdk?.switchAccount();
    // Falls into the time set by `switchAccount`, which has already left the game once. It also
    // uses that time up, so the next event is the host's own doing.
    late.events?.onLogout?.();
    expect(leave).toHaveBeenCalledOnce();
    late.events?.onLogout?.();
    expect(leave).toHaveBeenCalledTimes(2);
  });

  test("that never answers the game's logout, or names the old account before it does, can send out whom it has named", () => {
    const sdk = globalThis.sdk as BasePlatform;
    sdk.switchAccount();
    sdk.login(() => {});
    // The login in between was answered with success and so ended the wait for the logout's
    // answer. This event therefore sends the player out a second time.
    late.events?.onLogout?.();
    expect(leave).toHaveBeenCalledTimes(2);
  });

  test('confirms what the backend says about the account', () => {
    const sdk = globalThis.sdk!;
    const [goOn, refuse] = [vi.fn(), vi.fn()];
    // The token is missing, so `takeAccount` refuses by itself, before the host is asked.
    sdk.onCGILoginCheck({ userId: 7, user_id: 'me' }, goOn, refuse);
    expect(tips).toEqual(['缺少平台二次验证参数']);
    script.login = 'refused';
    const reply = { userId: 7, user_id: 'me', access_token: 'token' };
    sdk.onCGILoginCheck(reply, goOn, refuse);
    // One refusal is for the missing token and one for the host's verdict.
    expect([goOn.mock.calls.length, refuse.mock.calls.length]).toEqual([0, 2]);
    script.login = 'done';
    sdk.onCGILoginCheck(reply, goOn, refuse);
    expect([goOn.mock.calls.length, refuse.mock.calls.length]).toEqual([1, 2]);
  });

  test.each([
    ['42abc', true, 42],
    ['abc', false, 1],
  ])('has the key %s: %s', (key, isOk, clientVer) => {
    // The 1 is a marker: a refused key has to leave it as it was, while `42abc` replaces it with
    // 42.
    const login = { clientVer: 1 } as SocketLogin;
    (globalThis.sdk as BasePlatform).setAppKey(key);
    expect([globalThis.sdk!.adaptSocketLoginInfo(login), login.clientVer]).toEqual([isOk, clientVer]);
  });
});
