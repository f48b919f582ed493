/*
 * Plays the channel's side of the login against canned backend answers: the cases set who plays,
 * call `loginCB` or hold back confirmations, and tap as the player would. What counts is the order
 * of these events, so several cases keep callbacks in an array and release them by hand.
 * `login.joined` then tells whether somebody got in, and the last entry of `login.asked` with
 * which account and server. The scene, the channel and `reg` are shared, which is why spies and
 * scene are cleared after each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { eventually } from '../../tests/eventually';
import { reg } from '../core/registry';
import { engine, Node } from '../engine';
import { BasePlatform } from '../platform/BasePlatform';
import { settle } from '../ui/testing';
import { ServerList } from './ServerList';
import { type Answers, channel, known, openLogin, select, server, unnamed } from './testing';

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
});
// The login scene has to go, or a channel answer in the next case could still find it.
afterEach(() => {
  vi.restoreAllMocks();
  engine.loadScene('Test');
});

// The reply `unnamed` leads to the name form, so the failure comes when the login button is
// already out of sight. Success afterwards has to bring back the button and the account field, and
// close the form.
test('whose channel fails while he gets his name finds the way in again', async () => {
  const login = await openLogin({ ...select(), login: () => unnamed });
  // The dialog is recorded but not built, so nothing covers the scene.
  const ask = vi.spyOn(reg.commonUi, 'createDialogInfo').mockReturnValue();
  login.type('loginName', 'dev');
  await login.tap('loginBut');
  channel().loginCB(false);
  expect(ask).toHaveBeenCalled();
  channel().loginCB(true);
  await settle();
  expect(['loginBut', 'loginName', 'createNameLay'].map(login.shows)).toEqual([true, true, false]);
});

// Here the dialog is a real one, because the case is about its node: it appears some time after
// `loginCB(false)` and has to be gone after `loginCB(true)`.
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
  // Keeps `goOn` instead of calling it, so that the test decides when the channel confirms:
  // `confirm[0]` belongs to the first account, `confirm[1]` to the second.
  vi.spyOn(channel(), 'onCGILoginCheck').mockImplementation((reply, goOn) => void confirm.push(() => goOn(reply)));
  const ask = vi.spyOn(reg.commonUi, 'createDialogInfo').mockReturnValue();
  const logIn = async (account: string) => {
    login.type('loginName', account);
    await login.tap('loginBut');
    // 21 seconds in steps of 0.2 outlast the scene's patience with the channel, so that it offers
    // the dialog while the confirmation is still open.
    for (let time = 0; time < 21; time += 0.2) engine.step(0.2);
  };
  await logIn('first');
  // Its session may be used up, so that he logs in to the channel anew, perhaps as somebody else.
  expect([ask.mock.calls.length, login.shows('loginBut')]).toEqual([1, false]);
  // Pressing the right button of the dialog gives up the first attempt. Its confirmation, which
  // arrives just after, must neither let him in nor hide the login button.
  ask.mock.calls[0]?.[0].rightData?.fun?.(new Node());
  confirm[0]!();
  await settle();
  expect([login.joined, login.shows('loginBut')]).toEqual([[], true]);
  await logIn('second');
  // The old confirmation comes once more, now while the second account waits for its own, and must
  // not be taken for that one.
  confirm[0]!();
  expect(login.joined).toEqual([]);
  // This one is late as well, after the same 21 seconds, but nobody has given up the attempt, so
  // it still counts.
  confirm[1]!();
  expect(login.joined).toHaveLength(1);
});

test('whom the channel refuses can log in to it anew at once', async () => {
  const login = await openLogin({ ...select(), login: () => known });
  const ask = vi.spyOn(reg.commonUi, 'createDialogInfo').mockReturnValue();
  // Refuses the first check within the call itself; the second check runs the channel's real
  // method, which lets him in.
  const check = vi.spyOn(channel(), 'onCGILoginCheck').mockImplementationOnce((_, __, refuse) => refuse());
  login.type('loginName', 'dev');
  await login.tap('loginBut');
  expect(login.joined).toEqual([]);
  // The way back to the login goes through the dialog's right button.
  ask.mock.calls[0]?.[0].rightData?.fun?.(new Node());
  await settle();
  await login.tap('loginBut');
  expect([login.joined.length, check.mock.calls.length]).toEqual([1, 2]);
});

test('whose session with the channel the backend refuses gets another one by his next tap', async () => {
  vi.spyOn(BasePlatform.prototype, 'getSdkPlatformName').mockReturnValue('corvel');
  const login = await openLogin({
    ...select(),
    // The uid of the channel arrives here as `userName`. With "expired" the backend answers
    // `result: 0`, its refusal; with "fresh" he is known.
    login: ({ userName }) => (userName === 'fresh' ? known : { result: 0 }),
  });
  channel().setUid('expired');
  // The channel stays silent when asked, so the test can look at the state between the second tap
  // and the answer.
  const ask = vi.spyOn(channel(), 'login').mockImplementation(() => {});
  await login.tap('loginBut');
  // The first tap uses up the old session: he is told so and gets the button back. The second one
  // asks the channel for a new session instead of trying the old uid again.
  expect([login.tips, login.shows('loginBut')]).toEqual([['登录失败，请重新登录！'], true]);
  await login.tap('loginBut');
  expect([ask.mock.calls.length, login.joined]).toEqual([1, []]);
  channel().setUid('fresh');
  // The answer finishes what the second tap began, so no third tap is needed.
  channel().loginCB(true);
  await settle();
  expect(login.joined).toHaveLength(1);
});

// Both start on server 2 as the player whose session is over. In the second case the account was
// carried over a page load, so the refused attempt has happened before the first tap.
test.each([
  ['who logs in', {}],
  ['whose page was loaded anew, and who logs in', { account: { userName: 'me', serverId: 2 } }],
])(
  '%s to the channel as somebody else when his session is over comes to the server of that one',
  async (_, renewal) => {
    vi.spyOn(BasePlatform.prototype, 'getSdkPlatformName').mockReturnValue('corvel');
    // Server 2 stands first in the list and is the old player's own, while "other" has played on
    // 1. Ending up on 1 therefore shows that the list was asked for again with the new openid.
    const answers: Answers = {
      select: ({ openId }) => ({
        serverList: JSON.stringify([server(2), server(1)]),
        userServerList: JSON.stringify(openId === 'other' ? [1] : [2]),
      }),
      login: ({ userName }) => (userName === 'other' ? known : { result: 0 }),
    };
    const login = await openLogin(answers, {}, { renewal: JSON.stringify(renewal) });
    // Answers within the call, as a channel may, and names somebody else before it reports
    // success.
    vi.spyOn(channel(), 'login').mockImplementation(() => {
      channel().setUid('other');
      channel().setOpenid('other');
      channel().loginCB(true);
    });
    // Whoever is back has been let in without a tap, as far as it went.
    if (!('account' in renewal)) await login.tap('loginBut');
    // After the refusal this tap goes to the channel, which names "other", and the login follows
    // from its answer.
    await login.tap('loginBut');
    await settle();
    expect([login.joined.length, login.asked.at(-1)?.param]).toMatchObject([1, { userName: 'other', serverId: 1 }]);
  },
);

test('whose session ends while he thinks about his name gives it by his next tap', async () => {
  vi.spyOn(BasePlatform.prototype, 'getSdkPlatformName').mockReturnValue('corvel');
  const login = await openLogin({
    ...select(),
    login: () => unnamed,
    // A name sent with the expired session is refused, and the same name is accepted with the
    // fresh one.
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
  // The form has kept the name, so this tap gets a new session and sends the name again without
  // his typing it twice.
  await login.tap('createNameBut');
  expect([login.joined.length, login.asked.at(-1)?.param]).toMatchObject([1, { nickName: '铜豌豆二号' }]);
});

// Four ways to reach the login while the list of his own servers is late. In none of them may he
// land on server 2, which is first in the list but not his.
test.each([
  ['is logged in by his channel', true],
  ['taps as soon as he can', false],
  ['taps as soon as he can in an instant game', false],
  ['taps when the list is lost', false],
])('who comes to a new phone and %s finds his own server', async (how, autoLogin) => {
  // Instant games may have no name of their own.
  const name = how.includes('instant') ? 'local' : 'wechat';
  vi.spyOn(BasePlatform.prototype, 'getSdkPlatformName').mockReturnValue(name);
  const login = await openLogin({ ...select(), login: () => known });
  vi.spyOn(channel(), 'login').mockReturnValue();
  const { sendPost } = reg.http;
  const lists: ((answer: string | -1) => void)[] = [];
  // Holds back the answers to requests for the server list; other requests go their usual way.
  reg.http.sendPost = (body, done, url) =>
    url === reg.config.getServerList ? void lists.push(done) : sendPost(body, done, url);
  // Answers the oldest open request. Without an argument it reports -1, a request that failed.
  const answer = async (userServerList?: string) => {
    const list = { serverList: JSON.stringify([server(2), server(1)]), userServerList };
    lists.shift()!(userServerList ? JSON.stringify(list) : -1);
    await settle();
  };
  // Started by hand after `sendPost` was replaced, so that the request it makes is caught too.
  login.scene.start();
  channel().setUid('me');
  channel().setOpenid('me');
  channel().loginCB(true, { autoLogin });
  // The first list knows no server of his, the second fails and the third names server 1. Taps
  // fall between these answers, depending on the case.
  await answer('[]');
  if (how.includes('soon')) await login.tap('loginBut');
  await answer();
  if (how.includes('lost')) await login.tap('loginBut');
  expect(login.joined).toEqual([]);
  // Six steps of 0.2 make 1.2 seconds, enough for the failed list to be asked for again.
  for (let time = 0; time < 6; time++) engine.step(0.2);
  await answer('[1]');
  expect([login.joined.length, login.asked.at(-1)?.param]).toMatchObject([1, { serverId: 1 }]);
});

test('whoever taps before any list of servers is here needs no second tap', async () => {
  vi.spyOn(BasePlatform.prototype, 'getSdkPlatformName').mockReturnValue('corvel');
  const login = await openLogin({ ...select(), login: () => known });
  const { sendPost } = reg.http;
  const lists: (() => void)[] = [];
  // Postpones the whole request and not just its answer, so running the entry later yields the
  // canned list.
  reg.http.sendPost = (body, done, url) =>
    url === reg.config.getServerList ? void lists.push(() => sendPost(body, done, url)) : sendPost(body, done, url);
  reg.commonUi.runNewScene('register');
  await eventually(() => {
    engine.step(0.03);
    expect(lists).toHaveLength(2);
  });
  // Both requests are still open here. The tap has to be remembered until they are answered,
  // without a tip that sends him back to the button.
  await login.tap('loginBut');
  for (const answer of lists) answer();
  await settle();
  expect([login.tips, login.joined.length]).toEqual([[], 1]);
});

test('whom the channel names while somebody else waits in the queue comes to his own server', async () => {
  vi.spyOn(BasePlatform.prototype, 'getSdkPlatformName').mockReturnValue('corvel');
  // `getLoginQueueCount` returns this same object at each call, so changing it later moves the
  // queue on.
  const place = { ququecount: 2, isAllowLogin: false };
  const login = await openLogin({
    select: ({ openId }) => ({
      serverList: JSON.stringify([server(2), server(1)]),
      userServerList: JSON.stringify(openId === 'other' ? [1] : [2]),
    }),
    login: ({ userName }) => (userName === 'other' ? known : { data: { msg: 'ONLINE_FULL', ququecount: 2 } }),
    getLoginQueueCount: () => place,
  });
  const name = async (account: string) => {
    channel().setUid(account);
    channel().setOpenid(account);
    channel().loginCB(true);
    await settle();
  };
  await name('me');
  await login.tap('loginBut');
  // Rejects until the waiting popup has registered itself, which makes `eventually` try again.
  await eventually(() => reg.ui.serverWaitLay ?? Promise.reject());
  await name('other');
  Object.assign(place, { ququecount: 0, isAllowLogin: true });
  // The queue is asked about as time passes, so each try runs the engine a little further.
  await eventually(async () => {
    engine.step(0.2);
    await settle();
    expect(login.joined).toHaveLength(1);
  });
  expect(login.asked.at(-1)?.param).toMatchObject({ userName: 'other', serverId: 1 });
});

test('whom the channel names while the list of somebody else is on its way comes to his own server', async () => {
  vi.spyOn(BasePlatform.prototype, 'getSdkPlatformName').mockReturnValue('corvel');
  const login = await openLogin({ ...select(), login: () => known });
  const { sendPost } = reg.http;
  const lists: (() => void)[] = [];
  reg.http.sendPost = (body, done, url) => {
    if (url !== reg.config.getServerList) return sendPost(body, done, url);
    // Decided when the request is sent: the list belongs to whoever was named at that moment,
    // however late it arrives.
    const userServerList = String(body).includes('other') ? '[1]' : '[2]';
    lists.push(() => done(JSON.stringify({ serverList: JSON.stringify([server(2), server(1)]), userServerList })));
  };
  // Both are named before any list is answered, so the list of "me" comes in when "other" already
  // plays.
  for (const account of ['me', 'other']) {
    channel().setUid(account);
    channel().setOpenid(account);
    channel().loginCB(true);
  }
  await login.tap('loginBut');
  // Releases the oldest list in each round and gives the scene time to ask for another; a round
  // without an open request just lets time pass.
  for (let time = 0; time < 8; time++) {
    lists.shift()?.();
    await settle();
    engine.step(0.2);
  }
  expect([login.joined.length, login.asked.at(-1)?.param]).toMatchObject([1, { userName: 'other', serverId: 1 }]);
});

test('a channel that says twice who plays has lost no list of servers', async () => {
  const login = await openLogin(select());
  const ask = vi.spyOn(reg.commonUi, 'createDialogInfo').mockReturnValue();
  // Requests go out and are never answered: the list is late, not lost, so a second
  // `loginCB(true)` is no reason for a dialog.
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
  // Success would ask for a list and failure would open a dialog, so both are tried.
  for (const isOk of [true, false]) channel().loginCB(isOk);
  expect([ask.mock.calls.length, login.asked.length]).toEqual([0, before]);
});

test('whom his channel sends out while he logs in no longer comes into the town', async () => {
  const login = await openLogin(select());
  const late: ((answer: string) => void)[] = [];
  // Keeps the answer to the login itself and swallows the other requests.
  reg.http.sendPost = (_, done, url) => url.endsWith('/login') && late.push(done);
  login.type('loginName', 'dev');
  await login.tap('loginBut');
  // Stands for being sent out: the scene is replaced between the request and its answer.
  reg.commonUi.runNewScene('register');
  late[0]!(JSON.stringify(known));
  expect(login.joined).toEqual([]);
});

// The first request has nobody waiting for it, the second has `goOn`. The second fails and the
// first succeeds, which must not pass for the list that `goOn` waits for; after 1.2 seconds the
// repeated request is `answers[2]`, and that one calls it.
test('whoever waits for the list of his servers gets it also when that of nobody comes between', async () => {
  const { scene } = await openLogin(select());
  const answers: ((answer: string | -1) => void)[] = [];
  reg.http.sendPost = (_, done, url) => url === reg.config.getServerList && answers.push(done);
  const list = new ServerList(scene, vi.fn(), vi.fn());
  const goOn = vi.fn();
  list.request();
  list.request(goOn);
  answers[1]!(-1);
  answers[0]!(JSON.stringify([server(1)]));
  for (let time = 0; time < 6; time++) engine.step(0.2);
  expect(goOn).not.toHaveBeenCalled();
  answers[2]!(JSON.stringify([server(1)]));
  expect(goOn).toHaveBeenCalledOnce();
});
