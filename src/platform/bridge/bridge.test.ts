/*
 * Checks both directions of the bridges against fake hosts: the records a host is told, and the
 * codes and places the game gets from its answers. The calls to a host gather in the shared
 * `asked`, which is emptied before each test, and `told` reads the last of them. Answers are given
 * by hand, through a bridge's callback method, a global function or a faked host function.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { asked, fakeHost } from '../../../tests/fakeHosts';
import { settings } from '../settings';
import { AndroidNative } from './AndroidNative';
import { AndroidWebView } from './AndroidWebView';
import type { Answer, Order, Role } from './GameSDKInterface';
import { IosNative } from './IosNative';

/**
 * Several fields are left out, hence the cast; the first test expects empty texts in their place.
 */
const order = { orderId: '7_1_2', moneySum: 600, productId: 1009, productName: '周卡', roleId: 7 } as Order;
const role: Role = { uid: 'me', roleId: 7, roleName: '老板', roleLevel: 0, serverId: 2, serverName: '铜沼新镇' };

/** What the host was told last. */
const told = () => String(asked.at(-1)?.at(1));

beforeEach(() => {
  // An imported binding can't be assigned anew, so the array is emptied in place.
  asked.length = 0;
});

describe('a host is told', () => {
  beforeEach(() => {
    for (const host of ['androidApp', 'android']) fakeHost(host);
  });

  test('of an order in its own names, with empty texts for what is missing', () => {
    new AndroidNative(true).sdkPay(order, () => {});
    // Compared as text, so that the order of the fields counts as well.
    expect(told()).toBe(
      '{"order_id":"7_1_2","money_sum":600,"product_count":"","product_id":1009,"product_name":"周卡","rate":"","product_desc":"","notify_url":"","role_id":7,"role_name":"","server_name":"","server_id":"","access_token":""}',
    );
    new AndroidWebView(true).sdkPay(order, () => {});
    expect(told()).toMatch(/^{"cp_order_id":"7_1_2","server_id":"","server_name":"","role_id":7,.*"amount":600/);
  });

  // Type 0 has to survive: `enterRecord` fills in 1 by `??`, where `||` would turn 0 into 1 too.
  // With `withType` false the field is absent altogether.
  test.each([
    ['a new role', true, { ...role, type: 0 }, { type: 0 }],
    ['a role without a type', true, role, { type: 1 }],
    ['an older host', false, { ...role, type: 0 }, {}],
  ])('of who enters: %s', (_, withType, who, type) => {
    new AndroidNative(withType).sdkEnterServerRoleInfo(who);
    // The role's level 0 is expected as an empty text, because `record` treats 0 like a missing
    // value.
    const fields = { user_id: 'me', role_id: 7, server_id: 2, role_name: '老板', role_level: '' };
    expect(JSON.parse(told())).toEqual({ ...fields, ...type });
  });
});

// No code at all counts as success, digits in a text as their number, and both an unreadable code
// and an unreadable answer as failure.
test.each([
  ['{}', 0],
  ['{"payCode":"2"}', 2],
  [{ payCode: 2 }, 2],
  ['{"payCode":"error"}', 1],
  ['nonsense', 1],
])('an iOS app answers a payment with %s', (answer, code) => {
  fakeHost('JKEventHandler', {
    // The fake answers within the call, so `paid` has been called by the time its code is checked.
    callNativeFunction: (_: string, __: string, tell: (told: string | object) => void) => tell(answer),
  });
  const paid = vi.fn();
  new IosNative(true).sdkPay(order, paid);
  expect(paid.mock.calls[0]?.[0].code).toBe(code);
});

test('hosts may write their numbers as texts', () => {
  for (const host of ['androidApp', 'android']) fakeHost(host);
  const codes: unknown[] = [];
  const note = ({ code }: Answer) => codes.push(code);
  const native = new AndroidNative(true);
  const webView = new AndroidWebView(true);
  // The native bridge gets a new order before each answer, while the single order of the web view
  // below takes all three.
  for (const code of ['0', '2', 'error']) {
    native.sdkPay(order, note);
    native.__sdkCallback('pay', { code } as object);
  }
  webView.sdkPay(order, note);
  for (const ret of ['1', '2', 'error']) globalThis.onSDKCallback?.('pay', JSON.stringify({ ret }));
  // The two hosts count differently: success is `code` 0 for the first and `ret` 1 for the second.
  // "error" equals none of the known numbers and becomes 1 in both.
  expect(codes).toEqual([0, 2, 1, 0, 2, 1]);
});

test('a record may come as JSON where others send it as it is, and the other way round', () => {
  for (const host of ['androidApp', 'android']) fakeHost(host);
  const codes: unknown[] = [];
  const note = ({ code }: Answer) => codes.push(code);
  const native = new AndroidNative(true);
  native.sdkPay(order, note);
  native.__sdkCallback('pay', '{"code":2}');
  new AndroidWebView(true).sdkPay(order, note);
  globalThis.onSDKCallback?.('pay', { ret: 2 });
  expect(codes).toEqual([2, 2]);
});

test('an Android app answers each login once, and may log out at any time', () => {
  fakeHost('androidApp');
  const bridge = new AndroidNative(true);
  const [logIn, onLogout] = [vi.fn(), vi.fn()];
  bridge.sdkInit({ onLogout });
  bridge.sdkLoginGame(logIn);
  // The second login must find nobody waiting, while both logouts count. `constructor` is a name
  // that every object inherits, and has to pass without an error.
  for (const name of ['login', 'login', 'logout', 'logout', 'constructor']) bridge.__sdkCallback(name, { code: 0 });
  expect([logIn.mock.calls.length, onLogout.mock.calls.length]).toEqual([1, 2]);
});

describe('the place of a player', () => {
  // Asks for a place with `text` as the script of the first lookup, or a status of 500 for null.
  // `world` is what the app answers to the second lookup; without it there is no app to ask.
  const find = (text: string | null, world?: string) => {
    // Any text will do: `findPlace` only tests that there is one, and the faked `fetch` ignores
    // the address.
    settings.placeLookup = 'http://lookup';
    vi.stubGlobal('fetch', async () => new Response(text, { status: text === null ? 500 : 200 }));
    const bridge = new AndroidNative(true);
    if (world === undefined) Object.assign(globalThis, { androidApp: undefined });
    else {
      const answer = () => bridge.__sdkCallback('onWebResponse', { response: world } as object);
      fakeHost('androidApp', { GetWebHttpResponse: answer });
    }
    return new Promise(done => bridge.sdkGetLocation(done));
  };
  const script = (cname: string) => `var returnCitySN = {"cip": "1.2.3.4", "cid": "1", "cname": "${cname}"};`;

  // The name is cut behind "市" and then split at "省" or "自治区": "广东省深圳市南山区" becomes "广东省深圳市", then
  // "广东" and "深圳市". "北京市" has no such mark and serves as both. "日本" has no "市", so nothing is left
  // of it.
  test.each([
    ['广东省深圳市南山区', '广东', '深圳市'],
    ['广西壮族自治区南宁市', '广西壮族', '南宁市'],
    ['北京市', '北京市', '北京市'],
    ['日本', '', ''],
  ])('%s', async (name, province, city) => {
    expect(await find(script(name))).toEqual({ code: 0, country: '中国', province, city });
  });

  test('is asked of the app where the first lookup knows no city', async () => {
    const names = (name: string) => ({ names: { 'zh-CN': name } });
    const world = JSON.stringify({ city: names('大阪'), subdivisions: [names('大阪府')] });
    expect(await find(script('日本'), world)).toMatchObject({ code: 0, city: '大阪', province: '大阪府' });
    // Valid JSON without a city is still an answer, with empty names; text that can't be parsed is
    // a failure.
    expect(await find(script('日本'), '{}')).toMatchObject({ code: 0, city: '', province: '' });
    expect(await find(script('日本'), 'nonsense')).toEqual({ code: 1 });
  });

  test('stays unknown when the lookup fails', async () => {
    expect(await find(null)).toEqual({ code: 1, msg: 'Net error.' });
    // The text arrives, but holds no `returnCitySN` record, so the message differs from that of a
    // failed request.
    expect(await find('alert(1)')).toEqual({ code: 1, msg: "'returnCitySN' not defined." });
  });
});
