import { expect, test } from 'vitest';
import { register } from '../../server/accounts';
import { serve } from '../../server/serve';
import { bindClient, logIn, logOut } from '../../tests/client';
import { CommonSort } from '../core/CommonSort';
import { faults } from '../core/guard';
import { reg } from '../core/registry';
import { Tool } from '../core/Tool';
import { done, player } from '../player/testing';
import { UserMgr } from '../player/UserMgr';
import { GameNetMgr } from './GameNetMgr';
import { ResvMsg } from './ResvMsg';
import type { Records } from './records';

/** The server tells something. */
const push = <K extends keyof Records>(name: K, record: Records[K]) => ResvMsg[name]?.(record);

test('what the server sends after a login fills the player state', async () => {
  const served = await serve();
  bindClient();
  const errors: unknown[] = [];
  const scenes: string[] = [];
  faults.handler = error => errors.push(error);
  const me = new UserMgr();
  Object.assign(reg, { userMgr: me, sort: CommonSort, tool: Tool, dirty: { shieldStr: [] } });
  Object.assign(globalThis, { localStorage: { getItem: () => null, setItem: () => {} } });
  Object.assign(reg.commonUi, { runNewScene: (name: string) => scenes.push(name) });
  reg.net.resvMsg = ResvMsg;
  const { playerId } = register(served.game, { userName: 'demo', serverId: 1 });
  await logIn(served.port, playerId);
  logOut();
  await served.close();
  expect([errors, scenes]).toEqual([[], ['MainScene']]);
  expect(me.playerId).toBe(playerId);
  expect(Object.keys(me.buildList)).toHaveLength(14);
  expect(me.curMaskerTask?.name).toBeTruthy();
});

/** The latest news of daily tasks. */
const points = (integal: number) => push('smSyncActivityValue', { integal, rewadIndex: [20] });

test('a screen that is still loading, or broken, costs nothing of a push', () => {
  const me = player({ open: ['friendListLay'] });
  const errors: unknown[] = [];
  faults.handler = error => errors.push(error);
  const broken = () => {
    throw new Error('broken screen');
  };
  Object.assign(reg.ui, { taskDaily: {}, heartAddLay: { updateUiInfo: broken } });
  points(30);
  const wish = { operType: 1, userid: 7, nickname: '', lastupdatetime: 5 };
  const unknown = { titleId: null, titleName: null, headUrl: null, unionName: null, city: null };
  push('smWishRumorList', { list: [{ ...wish, ...unknown }] });
  expect([me.activeIntegal, me.wishRumorList.length, errors.length]).toEqual([30, 1, 1]);
});

const login = { ret: 0, clientVer: null, QQNumberDB: null, vipRechargeNumber: null, vipWChatNumber: null };

test.each([
  ['enters the town', login, ['data', 'ping', 'commonUi.runNewScene', 'sdk.reportLoadAndNoviceFun']],
  [
    'asks to load a newer client',
    { ...login, clientVer: 5 },
    ['commonUi.createDialogInfo', 'sdk.reportLoadAndNoviceFun'],
  ],
  ['tells why it was refused', { ...login, ret: 7 }, ['commonUi.createDialogInfo']],
])('a login reply %s', (_, reply, calls) => {
  player();
  reg.config.CLIENT_VER = 4;
  reg.data.init = () => void done.calls.push(['data']);
  Object.assign(reg.net, { ping: () => done.calls.push(['ping']) });
  reg.fun = { ...reg.fun, addTouchInfoByStr1: () => {} };
  reg.db.vipRechargeNumber = '5';
  reg.gameNetMgr = new GameNetMgr();
  push('smLogin', reply);
  expect(done.names()).toEqual(calls);
  if (calls.includes('ping')) expect([reg.db.vipRechargeNumber, reg.db.QQNumberDB]).toEqual(['1000000', '']);
});

const used = { ret: 0, attrType: 0, attrValue: 0, itemType: null, itemNum: null, reward: null };

test.each([
  ['its reward', { ...used, reward: '100001=5' }, ['commonUi.createRewardFloatEffect', '100001=5', null]],
  ['that it worked', used, ['commonUi.createShowTipInfo', '使用成功']],
  [
    'what the doubling card brings',
    { ...used, itemType: 300003, itemNum: 3 },
    ['commonUi.createDialogInfo', { content: expect.stringMatching(/:<color=#FFC62D>100%.*:<color=#FFC62D>6小时/) }],
  ],
])('a used item shows %s', (_, reply, call) => {
  player({ tables: { GoodsDB: { 300003: { param1: 1000, param2: 7200 } } } });
  push('smUseItem', reply);
  expect(done.calls).toMatchObject([call]);
});

test('a private line marks its sender unless his chat is open', () => {
  const me = player();
  me.playerId = 1;
  const friend = { playerId: 7, playerName: '', sex: 1, headUrl: '', titleId: 0, titleName: '', isExist: true };
  const seen = { zangTime: 0, unionName: '', city: '', lastLoginTime: 0, cohesion: 0 };
  const line = { sendId: 7, sendName: '', content: '好', sendTime: 5, headUrl: '', receiveId: 1 };
  const talk = { ...line, ranks: '', vipLevel: 0, type: 0, tableId: 0 };
  push('smGetFriendList', { friends: [{ ...friend, ...seen }] });
  push('smSynTalk', { talk });
  expect([me.myFriends[0]?.noReadNum, done.sent]).toEqual([1, []]);
  Object.assign(reg.ui, { friendTalkLayer: { _curFriend: me.myFriends[0] } });
  push('smSynTalk', { talk });
  expect(me.myFriends[0]?.noReadNum).toBe(1);
  expect(done.sent).toEqual([{ id: reg.pb.M_ID_SEND_FRIEND_TALK, body: { playerId: 7 } }]);
  push('smGetFriendList', { friends: [{ ...friend, ...seen }] });
  expect(me.myFriends[0]?.noReadNum).toBe(1);
  push('smGetNotReadChatUser', { playerIds: [7] });
  expect(me.myFriends[0]?.noReadNum).toBe(1);
  // He has read it on another device.
  push('smGetNotReadChatUser', { playerIds: [] });
  expect(me.myFriends[0]?.noReadNum).toBe(0);
});

test('the next target abroad follows the one that was claimed', () => {
  const me = player({ tables: { TargetDB: { 1: { param1: 5 }, 2: { param1: 50 } } }, open: ['activityAbroadLay'] });
  const target = (id: number, value: string) => ({ id, value, targetEndTs: 9, systemEndTs: 99 });
  push('smTargetInfo', { target: target(1, '7') });
  expect(me.curAbroadTask?.state).toBe(true);
  push('smRewardTarget', { ret: 0, nextTarget: target(2, '7'), isRewardExtraReward: null });
  expect(me.curAbroadTask).toMatchObject({ id: 2, state: false });
  push('smRewardTarget', { ret: 0, nextTarget: null, isRewardExtraReward: true });
  expect(done.calls.slice(1)).toEqual([
    ['activityAbroadLay.getReward', 1, 2, false],
    ['activityAbroadLay.getReward', 2, 0, true],
  ]);
});
