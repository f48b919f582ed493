import { beforeEach, describe, expect, test, vi } from 'vitest';
import { GameConfig } from '../boot/GameConfig';
import { DataMgr } from '../core/DataMgr';
import { GlobalEnumConfig } from '../core/GlobalEnumConfig';
import { md5Qrv } from '../core/md5';
import { reg } from '../core/registry';
import { Tool } from '../core/Tool';
import { BasePlatform, type Purchase } from './BasePlatform';
import { GameReporter } from './GameReporter';

const NOW = 1_700_000_000;
const sent: string[] = [];
let sdk: BasePlatform;

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  sent.length = 0;
  Object.assign(reg, {
    config: Object.assign(Object.create(GameConfig), { reportSalt: 'salt', reportCgi: 'report' }),
    data: new DataMgr(),
    enum: GlobalEnumConfig,
    md5Qrv,
    tool: Tool,
    time: { getServerTime: () => NOW },
    http: { sendPost: (body: string) => sent.push(body) },
    userMgr: { playerId: 7 },
  });
  sdk = new BasePlatform();
});

describe('reports', () => {
  test('are signed, and tell the device until there is a player', () => {
    sdk.reportLoadAndNoviceFun(1, 3);
    sdk.reportMsgDelay(10, 600);
    const sign = md5Qrv.hex_md5(`${NOW}salt`);
    expect(sdk.getPlayerTID()).toMatch(/^[0-9a-f]{64}$/);
    expect(sent).toEqual([
      `sign=${sign}&uid=${sdk.getPlayerTID()}&type=1&value=3&ts=${NOW}&appkey=`,
      `sign=${sign}&uid=7&type=6&value=600&ts=${NOW}&appkey=&msg=10`,
    ]);
  });

  test('of actions end with their time', () => {
    sdk.reportAction('disconnect');
    Object.assign(reg.config, { isUploadAction: true, uploadActionEndTime: Date.now() - 1 });
    sdk.reportAction('disconnect');
    expect(sent).toEqual([]);
    reg.config.uploadActionEndTime = Date.now() + 1000;
    sdk.reportAction('proto', { msg: 1, body: { a: '&' } });
    const value = new URLSearchParams(sent[0]).get('value')!;
    expect(JSON.parse(value)).toEqual({ type: 'proto', value: '{"msg":1,"body":{"a":"&"}}' });
  });
});

test.each([
  [{ province: '广东省', city: '深圳市' }, '深圳市|广东|中国'],
  [{ province: '广西壮族自治区' }, '|广西壮族|中国'],
  [{ province: '北京', city: 'undefined' }, '|北京|中国'],
  [{ province: '', city: '一二三四五六七八九十十一' }, '一二三四五六七八九十||中国'],
])('a place %j is sent as %s', (place, text) => {
  sdk.setLocationInfo(place);
  expect([reg.data.latitude, reg.data.longitude]).toEqual([text, text]);
});

test.each([
  ['payments are off', { canPay: false, isGmRecharge: true }, ['暂不支持支付'], 0, 0],
  ['the server delivers for the asking', { canPay: true, isGmRecharge: true }, [], 1, 0],
  ['the channel takes the money', { canPay: true, isGmRecharge: false }, [], 0, 1],
])('a purchase when %s', (_, config, told, asked, paid) => {
  const tips: string[] = [];
  const pay = vi.spyOn(sdk, 'pay').mockReturnValue();
  const sendPbMsg = vi.fn();
  Object.assign(reg.config, config);
  Object.assign(reg, {
    commonUi: { createShowTipInfoLoading: (text: string) => tips.push(text) },
    net: { connected: true, sendPbMsg },
    pb: { M_ID_SEND_WORLD_TALK: 1 },
  });
  sdk.payStart({ id: 1009, priceRMB: 6 } as Purchase);
  expect([tips, sendPbMsg.mock.calls.length, pay.mock.calls.length]).toEqual([told, asked, paid]);
});

const MONTH_CARD = 1008;

test('what is sold once is paid for once, and nothing while the line is cut', () => {
  const pay = vi.spyOn(sdk, 'pay').mockImplementation(goods => sdk.payCB(goods));
  const recheckDisconnect = vi.fn();
  const net = { connected: true };
  Object.assign(reg.config, { canPay: true, isGmRecharge: false });
  Object.assign(reg, { commonUi: { createShowTipInfoLoading: () => {} }, gameNetMgr: { recheckDisconnect }, net });
  const buy = (id: number, isThree: number) => sdk.payStart({ id, isThree, priceRMB: 6 } as Purchase);
  buy(1601, 1);
  buy(MONTH_CARD, 0);
  buy(1602, 1);
  buy(MONTH_CARD, 0);
  buy(1001, 0);
  buy(1001, 0);
  expect(pay.mock.calls.map(([{ id }]) => id)).toEqual([1601, MONTH_CARD, 1001, 1001]);
  // Whoever logs in next has bought nothing yet, also when the word of the last payment is late.
  reg.userMgr.playerId = 8;
  sdk.payCB(pay.mock.calls[0]![0]);
  buy(1602, 1);
  expect(pay).toHaveBeenCalledTimes(5);
  net.connected = false;
  buy(1001, 0);
  expect([pay.mock.calls.length, recheckDisconnect.mock.calls.length]).toEqual([5, 1]);
});

test('a payment that was never answered keeps nobody from the next once he has come back from a broken line', () => {
  const pay = vi.spyOn(sdk, 'pay').mockReturnValue();
  Object.assign(reg.config, { canPay: true, isGmRecharge: false });
  Object.assign(reg, { net: { connected: true }, ui: { main: {} } });
  const buy = () => sdk.payStart({ id: 1001, priceRMB: 6 } as Purchase);
  buy();
  buy();
  expect(pay).toHaveBeenCalledTimes(1);
  Object.assign(reg.ui, { main: {} });
  buy();
  expect(pay).toHaveBeenCalledTimes(2);
});

test('an error before the services stand is reported all the same', async () => {
  const fetch = vi.fn(async () => new Response('{}'));
  vi.stubGlobal('fetch', fetch);
  vi.stubGlobal('location', { href: 'http://page/' });
  Object.assign(reg, { userMgr: undefined });
  Object.assign(reg.config, { reportStore: { url: 'http://store', appId: 'id', appKey: 'key' }, baseServerUrl: '' });
  await GameReporter.report('Error', { error: 'ERROR:x' });
  const [url, { body }] = fetch.mock.calls[0] as unknown as [string, { body: string }];
  expect(url).toBe('http://store/1.1/classes/Error');
  expect(JSON.parse(body)).toEqual({
    clientVersion: GameConfig.CLIENT_VER,
    pageUrl: 'http://page/',
    serverUrl: '',
    platformName: '',
    openId: '',
    uid: 0,
    tempId: '',
    serverId: 0,
    error: 'ERROR:x',
  });
});
