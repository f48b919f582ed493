import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { eventually } from '../../tests/eventually';
import { faults } from '../core/guard';
import { nameFault } from '../core/names';
import { reg } from '../core/registry';
import { Button, engine, Node } from '../engine';
import { BasePlatform } from '../platform/BasePlatform';
import { bindUnder } from '../ui/bind';
import { settle } from '../ui/testing';
import { ServerList } from './ServerList';
import { socketAddress } from './socketAddress';
import { type Answers, openLogin, server } from './testing';

const select = (servers = [server(1)], more: object = {}): Answers => ({
  select: () => ({ serverList: JSON.stringify(servers), ...more }),
});
const known = { result: 1, msg: 'Login Succeed', nickName: '老板', userId: 7, address: 'game1', port: 81 };
const unnamed = { ...known, msg: 'Registered Succeed', nickName: '' };

const channel = () => globalThis.sdk as BasePlatform;

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
});
afterEach(() => {
  vi.restoreAllMocks();
  engine.loadScene('Test');
});

test.each([
  ['the server of the latest player', { userServerList: '[3,1]' }, 2, 1],
  ['else the latest server of the device', {}, 2, 2],
  ['else the newest open one', {}, 9, 3],
  ['the same where numbers come as texts', { serverList: '[{"serverId":"2","state":"1"},{"serverId":"1"}]' }, 9, 1],
])('preselects %s', async (_, more, lastServerId, selected) => {
  const servers = [server(4, 1), server(3), server(2), server(1)];
  const { scene } = await openLogin(select(servers, more), { lastServerId });
  expect(scene.curSelectServer?.serverId).toBe(selected);
});

test('a server that the player has picked stays when the next list comes', async () => {
  const { scene } = await openLogin(select([server(2), server(1)]));
  scene.selectServerById(1);
  channel().loginCB(true);
  await settle();
  expect(scene.curSelectServer?.serverId).toBe(1);
});

test('a list that comes late leads nobody to another server than the one where he gets his name', async () => {
  const answers = { ...select([server(2), server(1)], { userServerList: '[2]' }), login: () => unnamed };
  const login = await openLogin(answers);
  login.type('loginName', 'dev');
  await login.tap('loginBut');
  Object.assign(answers, select([server(2), server(1)], { userServerList: '[1]' }));
  channel().loginCB(true);
  await settle();
  expect([login.shows('createNameLay'), login.shows('loginBut')]).toEqual([true, false]);
  expect(login.scene.curSelectServer?.serverId).toBe(2);
});

test('whose channel fails while he gets his name finds the way in again', async () => {
  const login = await openLogin({ ...select(), login: () => unnamed });
  const ask = vi.spyOn(reg.commonUi, 'createDialogInfo').mockReturnValue();
  login.type('loginName', 'dev');
  await login.tap('loginBut');
  channel().loginCB(false);
  expect(ask).toHaveBeenCalled();
  channel().loginCB(true);
  await settle();
  expect(['loginBut', 'loginName', 'createNameLay'].map(login.shows)).toEqual([true, true, false]);
});

test('a login that the channel took too long for still counts, and its failure is taken back', async () => {
  const login = await openLogin(select());
  channel().loginCB(false);
  await eventually(() => expect(reg.commonUi.nodeOf('dialog')).toBeTruthy());
  channel().loginCB(true);
  await settle();
  expect(reg.commonUi.nodeOf('dialog')).toBeNull();
  expect(login.shows('loginBut')).toBe(true);
});

test('a channel that confirms the account late lets it in, but not over another one', async () => {
  const login = await openLogin({ ...select(), login: () => known });
  const confirm: (() => void)[] = [];
  vi.spyOn(channel(), 'onCGILoginCheck').mockImplementation((reply, goOn) => void confirm.push(() => goOn(reply)));
  const ask = vi.spyOn(reg.commonUi, 'createDialogInfo').mockReturnValue();
  const logIn = async (account: string) => {
    login.type('loginName', account);
    await login.tap('loginBut');
    for (let time = 0; time < 21; time += 0.2) engine.step(0.2);
  };
  await logIn('first');
  // Its session may be used up, so that he logs in to the channel anew, perhaps as somebody else.
  expect([ask.mock.calls.length, login.shows('loginBut')]).toEqual([1, false]);
  ask.mock.calls[0]?.[0].rightData?.fun?.(new Node());
  confirm[0]!();
  await settle();
  expect([login.joined, login.shows('loginBut')]).toEqual([[], true]);
  await logIn('second');
  confirm[0]!();
  expect(login.joined).toEqual([]);
  confirm[1]!();
  expect(login.joined).toHaveLength(1);
});

test('whom the channel refuses can log in to it anew at once', async () => {
  const login = await openLogin({ ...select(), login: () => known });
  const ask = vi.spyOn(reg.commonUi, 'createDialogInfo').mockReturnValue();
  const check = vi.spyOn(channel(), 'onCGILoginCheck').mockImplementationOnce((_, __, refuse) => refuse());
  login.type('loginName', 'dev');
  await login.tap('loginBut');
  expect(login.joined).toEqual([]);
  ask.mock.calls[0]?.[0].rightData?.fun?.(new Node());
  await settle();
  await login.tap('loginBut');
  expect([login.joined.length, check.mock.calls.length]).toEqual([1, 2]);
});

test('whose session with the channel the backend refuses gets another one by his next tap', async () => {
  vi.spyOn(BasePlatform.prototype, 'getSdkPlatformName').mockReturnValue('corvel');
  const login = await openLogin({
    ...select(),
    login: ({ userName }) => (userName === 'fresh' ? known : { result: 0 }),
  });
  channel().setUid('expired');
  const ask = vi.spyOn(channel(), 'login').mockImplementation(() => {});
  await login.tap('loginBut');
  expect([login.tips, login.shows('loginBut')]).toEqual([['登录失败，请重新登录！'], true]);
  await login.tap('loginBut');
  expect([ask.mock.calls.length, login.joined]).toEqual([1, []]);
  channel().setUid('fresh');
  channel().loginCB(true);
  await settle();
  expect(login.joined).toHaveLength(1);
});

test('whose session ends while he thinks about his name gives it by his next tap', async () => {
  vi.spyOn(BasePlatform.prototype, 'getSdkPlatformName').mockReturnValue('corvel');
  const login = await openLogin({
    ...select(),
    login: () => unnamed,
    reName: ({ userName }) => (userName === 'fresh' ? { msg: 'RENICKNAME_SUCC' } : { result: 0 }),
  });
  channel().setUid('expired');
  vi.spyOn(channel(), 'login').mockImplementation(() => {
    channel().setUid('fresh');
    channel().loginCB(true);
  });
  // Also where new players are named by the game.
  vi.spyOn(channel(), 'isAutoName').mockReturnValueOnce(false).mockReturnValue(true);
  await login.tap('loginBut');
  login.type('createNameLay', '铜豌豆二号');
  await login.tap('createNameBut');
  expect([login.tips, login.shows('createNameLay')]).toEqual([['登录失败，请重新登录！'], true]);
  await login.tap('createNameBut');
  expect([login.joined.length, login.asked.at(-1)?.param]).toMatchObject([1, { nickName: '铜豌豆二号' }]);
});

test.each([
  ['is logged in by his channel', true],
  ['taps as soon as he can', false],
])('who comes to a new phone and %s finds his own server', async (_, autoLogin) => {
  vi.spyOn(BasePlatform.prototype, 'getSdkPlatformName').mockReturnValue('wechat');
  const login = await openLogin({ ...select(), login: () => known });
  vi.spyOn(channel(), 'login').mockReturnValue();
  const { sendPost } = reg.http;
  const lists: ((answer: string | -1) => void)[] = [];
  reg.http.sendPost = (body, done, url) =>
    url === reg.config.getServerList ? void lists.push(done) : sendPost(body, done, url);
  const answer = async (userServerList?: string) => {
    const list = { serverList: JSON.stringify([server(2), server(1)]), userServerList };
    lists.shift()!(userServerList ? JSON.stringify(list) : -1);
    await settle();
  };
  login.scene.start();
  channel().setUid('me');
  channel().loginCB(true, { autoLogin });
  await answer('[]');
  if (!autoLogin) await login.tap('loginBut');
  await answer();
  expect(login.joined).toEqual([]);
  for (let time = 0; time < 6; time++) engine.step(0.2);
  await answer('[1]');
  expect([login.joined.length, login.asked.at(-1)?.param]).toMatchObject([1, { serverId: 1 }]);
});

test('a notice that comes when the player has gone on is left for the next time', async () => {
  const login = await openLogin(select(), { lastShowNoticeId: 1 });
  const late: ((answer: string) => void)[] = [];
  reg.http.sendPost = (_, done) => void late.push(done);
  login.scene.start();
  engine.loadScene('Test');
  await settle();
  for (const done of late) done(JSON.stringify({ notice: JSON.stringify({ id: 2, content: '公告' }) }));
  expect(late).not.toEqual([]);
  expect(reg.front.getStaticUserData().lastShowNoticeId).toBe(1);
});

test('a channel that says twice who plays has lost no list of servers', async () => {
  const login = await openLogin(select());
  const ask = vi.spyOn(reg.commonUi, 'createDialogInfo').mockReturnValue();
  reg.http.sendPost = () => {};
  login.scene.start();
  for (let time = 0; time < 2; time++) channel().loginCB(true);
  expect(ask).not.toHaveBeenCalled();
});

test('a channel that answers once more after the login scene has gone disturbs nobody', async () => {
  const login = await openLogin(select());
  engine.loadScene('Test');
  await settle();
  const ask = vi.spyOn(reg.commonUi, 'createDialogInfo').mockReturnValue();
  const before = login.asked.length;
  for (const isOk of [true, false]) channel().loginCB(isOk);
  expect([ask.mock.calls.length, login.asked.length]).toEqual([0, before]);
});

test('the answer to a former login changes nothing for who logs in next', async () => {
  const login = await openLogin(select());
  const late: ((answer: string) => void)[] = [];
  reg.http.sendPost = (_, done) => void late.push(done);
  login.type('loginName', 'former');
  await login.tap('loginBut');
  engine.loadScene('Test');
  await settle();
  channel().setUid('next');
  for (const done of late) done(JSON.stringify(known));
  expect(late).not.toEqual([]);
  expect([channel().getUid(), login.joined]).toEqual(['next', []]);
});

test('a typed account ends at its comma, and joins the game that the answer names', async () => {
  const login = await openLogin({ ...select(), login: () => ({ ...known, userId: '7' }) });
  login.type('loginName', ' dev1 ,dev2');
  await login.tap('loginBut');
  expect(login.asked.at(-1)).toMatchObject({
    url: 'http://game1/login',
    param: { userName: 'dev1', serverId: 1, nickName: '' },
  });
  expect(login.joined).toEqual([{ ip: 'ws://game1', port: 81 }]);
  expect(reg.data.loginData?.userId).toBe(7);
  expect(reg.front.getStaticUserData()).toMatchObject({ lastServerId: 1, historyServerIds: [1] });
});

describe('a refused login says why and lets the player try again', () => {
  test.each([
    ['a lost line', -1, '登录失败，请重新登录！'],
    ['an empty answer', null, '登录失败，请重新登录！'],
    ['a reason', { result: 0, msg: encodeURIComponent('账号停用 100%') }, '账号停用 100%'],
    ['no reason', { result: 0 }, '登录失败，请重新登录！'],
    ['a closed server', { data: { allowLogin: 0 } }, '服务器在维护中，请稍候再试'],
  ] as const)('%s', async (_, answer, text) => {
    const login = await openLogin({ ...select(), login: () => answer });
    login.type('loginName', 'dev');
    await login.tap('loginBut');
    expect(login.tips).toEqual([text]);
    expect([login.shows('loginBut'), login.shows('loginName')]).toEqual([true, true]);
    expect(channel().getUid()).toBe('');
  });
});

describe('a new player', () => {
  test('whose first name is taken gets in with the second', async () => {
    const answers = [{ msg: 'Same NickName' }, { msg: 'RENICKNAME_SUCC' }];
    const login = await openLogin({ ...select(), login: () => unnamed, reName: () => answers.shift() ?? null });
    login.type('loginName', 'dev');
    await login.tap('loginBut');
    expect([login.shows('createNameBut'), login.shows('loginBut')]).toEqual([true, false]);
    login.type('createNameLay', '铜豌豆');
    await login.tap('createNameBut');
    expect(login.tips).toEqual(['此昵称已被抢注了，你来晚一步了']);
    login.type('createNameLay', '铜豌豆二号');
    await login.tap('createNameBut');
    expect(login.asked.at(-1)?.param).toMatchObject({ userId: 7, userName: 'dev', nickName: '铜豌豆二号' });
    expect(login.joined).toEqual([{ ip: 'ws://game1', port: 81 }]);
  });

  test('gets in although the channel fails to take note of him', async () => {
    const report = vi.spyOn(faults, 'handler').mockReturnValue();
    const login = await openLogin({ ...select(), login: () => unnamed, reName: () => ({ msg: 'RENICKNAME_SUCC' }) });
    vi.spyOn(channel(), 'reportCreateRole').mockImplementation(() => {
      throw new Error('Java exception was raised during method invocation');
    });
    login.type('loginName', 'dev');
    await login.tap('loginBut');
    login.type('createNameLay', '铜豌豆');
    await login.tap('createNameBut');
    expect([login.joined.length, report.mock.calls.length]).toEqual([1, 1]);
  });

  test('who taps twice to log in has not confirmed the name that was drawn for him', async () => {
    const login = await openLogin({ ...select(), login: () => unnamed });
    login.type('loginName', 'dev');
    await login.tap('loginBut');
    const confirm = bindUnder(login.scene.node, 'createNameBut', Button);
    expect(confirm.interactable).toBe(false);
    for (let frame = 0; frame < 5; frame++) engine.step(0.2);
    expect(confirm.interactable).toBe(true);
  });

  test('finds the morning paper lying ready, which is to cover his town before he sees that', async () => {
    const login = await openLogin({ ...select(), login: () => unnamed });
    reg.config.isOpenStory = true;
    login.type('loginName', 'dev');
    await login.tap('loginBut');
    await new Promise(arrived => engine.assets.load('prefabs/StoryLay', 'prefab', arrived));
    const open = vi.fn();
    reg.resMgr.loadPre('prefabs/StoryLay', open);
    expect(open).toHaveBeenCalled();
  });

  test('of a channel that names its players is asked after four names', async () => {
    const login = await openLogin({ ...select(), login: () => unnamed, reName: () => ({ msg: 'Same NickName' }) });
    vi.spyOn(globalThis.sdk!, 'isAutoName').mockReturnValue(true);
    login.type('loginName', 'dev');
    await login.tap('loginBut');
    await eventually(() => expect(login.shows('createNameBut')).toBe(true));
    expect(login.asked.filter(({ url }) => url.endsWith('reName'))).toHaveLength(4);
    expect(login.tips).toEqual([]);
  });

  test.each([
    ['', '请输入昵称'],
    [' 铜豌豆', '你输入的昵称中包含空格!'],
    ['abc', '请输入(4~12个字符)的昵称'],
    ['铜豌豆铜豌豆a', '请输入(4~12个字符)的昵称'],
    ['铜豆', undefined],
    ['铜豌豆铜豌豆', undefined],
  ])('may be called "%s": %s', (name, fault) => {
    expect(nameFault(name)).toBe(fault);
  });
});

test.each([
  ['the account that waited', 'local', 'first'],
  ['whoever has logged in to the channel last', 'corvel', 'second'],
])('the queue survives a lost answer and lets in %s', async (_, platform, userName) => {
  const places = [{ ququecount: 2 }, -1, { ququecount: 0, isAllowLogin: false }, { ququecount: 0, isAllowLogin: true }];
  const logins = [{ data: { msg: 'ONLINE_FULL', ququecount: 3 } }, known];
  const login = await openLogin({
    ...select(),
    login: () => logins.shift() ?? null,
    getLoginQueueCount: () => places.shift() as object,
  });
  login.type('loginName', 'first');
  await login.tap('loginBut');
  login.type('loginName', 'second');
  channel().setSdkPlatformName(platform);
  channel().setUid('second');
  await eventually(async () => {
    engine.step(0.2);
    await settle();
    expect(login.joined).toHaveLength(1);
  });
  expect(login.asked.at(-1)?.param).toMatchObject({ userName });
});

test('without servers the player is asked whether to go on, and gets them then', async () => {
  const answers: Answers = { select: () => -1 };
  const login = await openLogin(answers);
  const ask = vi.spyOn(reg.commonUi, 'createDialogInfo').mockReturnValue();
  engine.step(0.2);
  for (let frame = 0; frame < 6; frame++) engine.step(0.2);
  // The channel's login asks for a list as well.
  for (let attempt = 0; attempt < 3; attempt++) channel().loginCB(true);
  await settle();
  expect(ask).toHaveBeenCalledOnce();
  Object.assign(answers, select());
  ask.mock.calls[0]?.[0].rightData?.fun?.(new Node());
  await settle();
  expect(login.shows('loginName')).toBe(true);
});

test('whoever has the servers is neither asked about them nor waits for them once more', async () => {
  await openLogin(select());
  const answers: ((answer: string | -1) => void)[] = [];
  reg.http.sendPost = (_, done, url) => url === reg.config.getServerList && answers.push(done);
  const open = new Set<object>();
  vi.spyOn(reg.commonUi, 'createDialogInfo').mockImplementation(question => void open.add(question));
  vi.spyOn(reg.commonUi, 'takeBackDialog').mockImplementation(question => open.delete(question));
  const list = new ServerList({ valid: true }, vi.fn(), vi.fn());
  for (let time = 0; time < 3; time++) list.request();
  expect(open.size).toBe(1);
  const [first, second] = answers;
  second!(JSON.stringify([server(1)]));
  expect(open.size).toBe(0);
  first!(-1);
  list.update(5);
  expect(answers).toHaveLength(2);
});

test.each([
  [{ address: 'a', port: 1, adminPort: 2 }, false, undefined, { ip: 'ws://a', port: 1 }],
  [{ address: 'a', port: 1, adminPort: 2 }, true, undefined, { ip: 'wss://a', port: 2 }],
  [{ address: 'a', port: 1, adminPort: '' }, true, undefined, { ip: 'wss://a', port: 1 }],
  [{ address: 'a', port: 0 }, true, 's5', { ip: 'wss://a/s5', port: '' }],
  [{ address: 'a' }, true, undefined, { ip: 'wss://a/ws', port: '' }],
])('the socket of %j, secure %s, path %s', (reply, isSecure, wsIndex, address) => {
  expect(socketAddress(reply, isSecure, wsIndex)).toEqual(address);
});
