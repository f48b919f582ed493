/*
 * Plays through the login scene from the choice of a server to the joining of a game, against
 * answers that each test supplies. `openLogin` opens the scene with these answers and hands back
 * what the tests act on and look at: `type` and `tap` for the player, `asked` for the requests,
 * `tips` for what he was told, `joined` for the sockets. Scheduled time passes through
 * `engine.step`, and `settle` lets pending promises run. The answers are looked up at each
 * request, so a test may exchange them midway. Two tables at the end of their blocks check plain
 * functions without a scene.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { eventually } from '../../tests/eventually';
import { faults } from '../core/guard';
import { nameFault } from '../core/names';
import { reg } from '../core/registry';
import { Button, engine, Node } from '../engine';
import { bindUnder } from '../ui/bind';
import { settle } from '../ui/testing';
import { ServerList } from './ServerList';
import { socketAddress } from './socketAddress';
import { type Answers, channel, known, openLogin, select, server, unnamed } from './testing';

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
});
afterEach(() => {
  vi.restoreAllMocks();
  engine.loadScene('Test');
});

// In the first row the last entry of the player's own list, 1, beats the device's 2. In the last
// two rows 9 is on no list, so `select` falls back to `newestOpen`. That passes over a server
// whose state is 1: of 4 to 1 it takes 3, and of the two given as texts it takes 1. The result has
// to be a number even there, since `toBe` tells 1 from "1".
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

test('each window proposes who has played in it, and his server', async () => {
  const answers = { ...select([server(2), server(1)]), login: () => known };
  const login = await openLogin(answers);
  login.type('loginName', 'ada');
  login.scene.selectServerById(1);
  await login.tap('loginBut');
  // What the session storage holds belongs to one window, whereas `lastServerId` is shared by the
  // device. Carrying over the first and setting the second to 2 makes the two disagree, and the
  // window's own server 1 has to win.
  const left = { lastPlayer: sessionStorage.getItem('lastPlayer')! };
  // In another window somebody else has logged in since.
  const { asked, tap } = await openLogin(answers, { lastServerId: 2 }, left);
  await tap('loginBut');
  expect(asked.at(-1)?.param).toMatchObject({ userName: 'ada', serverId: 1 });
});

test('whom a link to the page of a channel has named is not proposed to whoever types his account', async () => {
  const { asked, tap, tips, type } = await openLogin({ ...select(), login: () => known });
  // The platform name has to be set before the scene loads, because the scene reads it when it
  // fills in the account. `reg.ui.loading` is emptied first, or the wait would end at once with
  // the former scene.
  const open = async (pf: string) => {
    // In a window of its own.
    sessionStorage.setItem('lastPlayer', 'null');
    channel().loadPlayerData();
    channel().setSdkPlatformName(pf);
    reg.ui.loading = undefined;
    engine.loadScene('register');
    await eventually(() => {
      engine.step(0.03);
      return reg.ui.loading?.curSelectServer ?? Promise.reject();
    });
  };
  const followLink = async () => {
    await open('tessel');
    channel().setUid('somebody');
    await tap('loginBut');
    await open('local');
  };
  await followLink();
  await tap('loginBut');
  // The account box is empty here: a proposal of `somebody` would have sent a login instead of
  // this tip.
  expect(tips).toEqual(['请输入用户名']);
  type('loginName', 'ada');
  await tap('loginBut');
  await followLink();
  await tap('loginBut');
  // The tap that brought the tip sent nothing, so four logins remain. The last `ada` was not typed
  // again but proposed by the scene, although `somebody` had logged in in between.
  expect(asked.filter(({ url }) => url.endsWith('login')).map(({ param }) => param['userName'])).toEqual([
    'somebody',
    'ada',
    'somebody',
    'ada',
  ]);
});

test('a server that the player has picked stays when the next list comes', async () => {
  const { scene } = await openLogin(select([server(2), server(1)]));
  scene.selectServerById(1);
  // A repeated success of the channel's login makes the scene ask for the list again.
  // `showServers` then selects anew and has to put `chosenServerId` before everything else.
  channel().loginCB(true);
  await settle();
  expect(scene.curSelectServer?.serverId).toBe(1);
});

test('a list that comes late leads nobody to another server than the one where he gets his name', async () => {
  const answers = { ...select([server(2), server(1)], { userServerList: '[2]' }), login: () => unnamed };
  const login = await openLogin(answers);
  login.type('loginName', 'dev');
  await login.tap('loginBut');
  // The next list names 1 as his own server, while he is choosing a name on 2. `joinedServerId`
  // goes before the list's entry, and `isOnHisWay` keeps the naming layer open and the login
  // button hidden.
  Object.assign(answers, select([server(2), server(1)], { userServerList: '[1]' }));
  channel().loginCB(true);
  await settle();
  expect([login.shows('createNameLay'), login.shows('loginBut')]).toEqual([true, false]);
  expect(login.scene.curSelectServer?.serverId).toBe(2);
});

test('a notice that comes when the player has gone on is left for the next time', async () => {
  const login = await openLogin(select(), { lastShowNoticeId: 1 });
  // The callbacks are kept and not called, so that the test decides when the answers arrive, here
  // after the scene has gone.
  const late: ((answer: string) => void)[] = [];
  reg.http.sendPost = (_, done) => void late.push(done);
  login.scene.start();
  engine.loadScene('Test');
  await settle();
  for (const done of late) done(JSON.stringify({ notice: JSON.stringify({ id: 2, content: '公告' }) }));
  // Without this the test would also pass if nothing had been asked. The id stays 1 because a
  // notice counts as shown only when the player could see it.
  expect(late).not.toEqual([]);
  expect(reg.front.getStaticUserData().lastShowNoticeId).toBe(1);
});

test('the answer to a former login changes nothing for who logs in next', async () => {
  const login = await openLogin(select());
  const late: ((answer: string) => void)[] = [];
  reg.http.sendPost = (_, done) => void late.push(done);
  login.type('loginName', 'former');
  await login.tap('loginBut');
  engine.loadScene('Test');
  await settle();
  // The next player is set before the former answer arrives. If that answer still counted, it
  // could put its own account in place of `next` or join a game.
  channel().setUid('next');
  for (const done of late) done(JSON.stringify(known));
  expect(late).not.toEqual([]);
  expect([channel().getUid(), login.joined]).toEqual(['next', []]);
});

test('a typed account ends at its comma, and joins the game that the answer names', async () => {
  const login = await openLogin({ ...select(), login: () => ({ ...known, userId: '7' }) });
  // The text is cut at the comma first and trimmed afterwards: " dev1 ,dev2" becomes " dev1 " and
  // then "dev1".
  login.type('loginName', ' dev1 ,dev2');
  await login.tap('loginBut');
  expect(login.asked.at(-1)).toMatchObject({
    url: 'http://game1/login',
    param: { userName: 'dev1', serverId: 1, nickName: '' },
  });
  expect(login.joined).toEqual([{ ip: 'ws://game1', port: 81 }]);
  // The answer gives the id as the text "7", and it has to be stored as a number.
  expect(reg.data.loginData?.userId).toBe(7);
  expect(reg.front.getStaticUserData()).toMatchObject({ lastServerId: 1, historyServerIds: [1] });
});

// After each refusal the login layer and the button are back and no account is left with the
// channel, so the next attempt starts afresh. Where the answer brings no reason of its own, the
// general text stands in.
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

test.each([
  ['taken the name that was drawn for him', 'createNameBut', unnamed],
  ['answered what he is told', 'loginBut', { result: 0, msg: '您的公司在别处' }],
])('who taps twice to log in has not %s', async (_, next, answer) => {
  const login = await openLogin({ ...select(), login: () => answer });
  login.type('loginName', 'dev');
  await login.tap('loginBut');
  const button = bindUnder(login.scene.node, next, Button);
  expect(button.interactable).toBe(false);
  for (let frame = 0; frame < 5; frame++) engine.step(0.2);
  expect(button.interactable).toBe(true);
});

test('who logs in by Enter and then reaches for the button has not taken the name that was drawn for him', async () => {
  const login = await openLogin({ ...select(), login: () => unnamed });
  login.type('loginName', 'dev');
  bindUnder(login.scene.node, 'loginName', Node).find('un_eb')!.emit('entered');
  await eventually(() => expect(login.shows('createNameBut')).toBe(true));
  const button = bindUnder(login.scene.node, 'createNameBut', Button);
  // Enter holds the buttons for `FROM_ENTER`, 1.2 seconds. After five frames, at 1.0, they are
  // still held; three more lead to 1.6, where they are free. With the 0.6 of a tap the first
  // expectation would fail.
  for (let frame = 0; frame < 5; frame++) engine.step(0.2);
  expect(button.interactable).toBe(false);
  for (let frame = 0; frame < 3; frame++) engine.step(0.2);
  expect(button.interactable).toBe(true);
});

describe('a new player', () => {
  test('whose first name is taken gets in with the second', async () => {
    // Handed out one at a time: the first name is refused, the second accepted. The refusal must
    // leave the naming layer open and keep the account, since the last request has to carry the
    // same `userId` and `userName`.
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
    // Catches the fault so that it can be counted. It has to be reported once, yet must not stop
    // the player from joining.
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

  test('finds the morning paper lying ready, which is to cover his town before he sees that', async () => {
    const login = await openLogin({ ...select(), login: () => unnamed });
    reg.config.isOpenStory = true;
    login.type('loginName', 'dev');
    await login.tap('loginBut');
    await new Promise(arrived => engine.assets.load('prefabs/StoryLay', 'prefab', arrived));
    const open = vi.fn();
    // Nothing is awaited between this call and the expectation, so `open` has to be called at
    // once, which needs a prefab that is already in hand.
    reg.resMgr.loadPre('prefabs/StoryLay', open);
    expect(open).toHaveBeenCalled();
  });

  test('of a channel that names its players is asked after four names', async () => {
    const login = await openLogin({ ...select(), login: () => unnamed, reName: () => ({ msg: 'Same NickName' }) });
    vi.spyOn(globalThis.sdk!, 'isAutoName').mockReturnValue(true);
    login.type('loginName', 'dev');
    await login.tap('loginBut');
    await eventually(() => expect(login.shows('createNameBut')).toBe(true));
    // Each drawn name is refused as taken. After the fourth the scene gives up and shows the
    // naming layer, without a tip about names that the player never chose.
    expect(login.asked.filter(({ url }) => url.endsWith('reName'))).toHaveLength(4);
    expect(login.tips).toEqual([]);
  });

  // A Chinese character counts as two: two of them make 4 and six make 12, the two ends of the
  // range, while six and an "a" make 13. "abc" is too short with 3. A space is refused with a text
  // of its own.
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
  // One entry for each question about his place: two ahead of him, a lost answer, nobody ahead but
  // not yet let in, and finally let in. Neither the -1 nor the count of 0 alone may end the
  // waiting or start the login.
  const places = [{ ququecount: 2 }, -1, { ququecount: 0, isAllowLogin: false }, { ququecount: 0, isAllowLogin: true }];
  const logins = [{ data: { msg: 'ONLINE_FULL', ququecount: 3 } }, known];
  const login = await openLogin({
    ...select(),
    login: () => logins.shift() ?? null,
    getLoginQueueCount: () => places.shift() as object,
  });
  login.type('loginName', 'first');
  await login.tap('loginBut');
  // While the first account waits, both the box and the channel change to `second`. Where the game
  // has accounts of its own, the one that queued logs in; elsewhere the channel's current one
  // does.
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
  // However many attempts fail, the player sees a single question.
  expect(ask).toHaveBeenCalledOnce();
  Object.assign(answers, select());
  // Presses the dialog's right button by calling its handler. The answers were exchanged just
  // before, so this attempt succeeds.
  ask.mock.calls[0]?.[0].rightData?.fun?.(new Node());
  await settle();
  expect(login.shows('loginName')).toBe(true);
});

test('whoever has the servers is neither asked about them nor waits for them once more', async () => {
  const { scene } = await openLogin(select());
  const answers: ((answer: string | -1) => void)[] = [];
  reg.http.sendPost = (_, done, url) => url === reg.config.getServerList && answers.push(done);
  // Holds the questions that are on the screen. Being a set, it counts the same dialog once even
  // if it is created again.
  const open = new Set<object>();
  vi.spyOn(reg.commonUi, 'createDialogInfo').mockImplementation(question => void open.add(question));
  vi.spyOn(reg.commonUi, 'takeBackDialog').mockImplementation(question => open.delete(question));
  const list = new ServerList(scene, vi.fn(), vi.fn());
  for (let time = 0; time < 3; time++) list.request();
  expect(open.size).toBe(1);
  const [first, second] = answers;
  // The answers come in reverse: the later request brings the servers, which takes the question
  // back, and the earlier one fails afterwards. That failure must not start another request, so
  // after 1.2 seconds there are still two.
  second!(JSON.stringify([server(1)]));
  expect(open.size).toBe(0);
  first!(-1);
  for (let time = 0; time < 6; time++) engine.step(0.2);
  expect(answers).toHaveLength(2);
});

// A secure socket prefers `adminPort` and falls back to `port` where that is empty. Without a port
// the address gets a path instead, the given one or "ws", and the port stays an empty text.
test.each([
  [{ address: 'a', port: 1, adminPort: 2 }, false, undefined, { ip: 'ws://a', port: 1 }],
  [{ address: 'a', port: 1, adminPort: 2 }, true, undefined, { ip: 'wss://a', port: 2 }],
  [{ address: 'a', port: 1, adminPort: '' }, true, undefined, { ip: 'wss://a', port: 1 }],
  [{ address: 'a', port: 0 }, true, 's5', { ip: 'wss://a/s5', port: '' }],
  [{ address: 'a' }, true, undefined, { ip: 'wss://a/ws', port: '' }],
])('the socket of %j, secure %s, path %s', (reply, isSecure, wsIndex, address) => {
  expect(socketAddress(reply, isSecure, wsIndex)).toEqual(address);
});
