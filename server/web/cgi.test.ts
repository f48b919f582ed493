/*
 * Starts a served game afresh before a test and closes it after, then posts to its account
 * endpoints and compares the answers. The usual path is a login, which registers an unknown
 * account, followed by a reName, which gives it the name that makes it last. The tests also reach
 * into the running game through `served`, to set queues, clocks and last visits or to see what has
 * been stored. The later ones turn to signed tokens, addresses, malformed input and raw sockets.
 */
import { createHmac } from 'node:crypto';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { firstIdOn } from '../../src/core/playerIds';
import { askBackend } from '../../tests/backend';
import { register } from '../accounts';
import { beginDay } from '../day';
import { type Served, serve } from '../serve';

let served: Served;

beforeEach(async () => {
  served = await serve();
});
afterEach(() => served.close());

/**
 * A string stands in for the object where a test needs a body that no object would give, such as
 * `param={`.
 */
const post = (path: string, param: object | string) => askBackend(served.port, path, param);

/**
 * The signs in the name all mean something in a form body, so a step that forgot to escape them
 * would cut or change it.
 */
const account = { platform: 'local', userName: 'a+b&c=d%', serverId: 1 };

test('a new account chooses a name that nobody has', async () => {
  const first = await post('login', account);
  expect(first).toMatchObject({ result: 1, msg: 'Registered Succeed', nickName: '', port: '' });
  expect(first.address).toMatch(new RegExp(`^localhost:${served.port}/[\\w-]{22,}$`));
  // The name comes from the town's made-up people, so theirs count as taken too.
  const taken = served.game.population.some(1)[0]!.playerName;
  expect(await post('reName', { ...account, nickName: taken })).toEqual({ msg: 'Same NickName' });
  // Some characters have a twin that looks just the same.
  expect(await post('reName', { ...account, nickName: '晚睡的\uf934柳' })).toEqual({ msg: 'Same NickName' });
  expect(await post('reName', { ...account, nickName: '太长太长太长太长' })).toEqual({ msg: 'NickName Exception' });
  // Besides an insult these are names that pass for staff. Full-width letters and a traditional
  // character must not get them through.
  for (const nickName of ['大笨蛋', '黄铜客服', 'gm01', 'ＧＭ小王', '系統消息']) {
    expect(await post('reName', { ...account, nickName })).toEqual({ msg: 'Dirty NickName' });
  }
  // Each is added to a name that is accepted without it further down, so the refusal can only be
  // due to the added character.
  const unseen = ['\u200b', '\u2063', '\u3164', '\ufdfd', '\ufe0f', '\ufffc', '\u{1d159}'].map(
    character => `铜豌豆${character}`,
  );
  // Marks without a letter are refused, and so is a letter with four of them piled up.
  for (const nickName of ['', ...unseen, '\u0301\u0302', 'e\u0301\u0302\u0303\u0304']) {
    expect(await post('reName', { ...account, nickName })).toEqual({ msg: 'NickName Exception' });
  }
  expect(await post('reName', { ...account, nickName: '铜豌豆' })).toEqual({ msg: 'RENICKNAME_SUCC' });
  expect(await post('login', account)).toMatchObject({
    userId: first.userId,
    msg: 'Login Succeed',
    nickName: '铜豌豆',
  });
});

test('a name may hold a heart as phones write it, and nobody else the same one', async () => {
  const other = { ...account, userName: 'other' };
  for (const one of [account, other]) await post('login', one);
  expect(await post('reName', { ...account, nickName: '小店❤\ufe0f' })).toEqual({ msg: 'RENICKNAME_SUCC' });
  // Without its variation selector the heart still counts as the same name, though the selector
  // itself was allowed here and is refused after an ordinary character.
  expect(await post('reName', { ...other, nickName: '小店❤' })).toEqual({ msg: 'Same NickName' });
});

test('a name whose answer was lost may be sent again, or changed, until its player has come in', async () => {
  const { userId } = await post('login', account);
  for (const nickName of ['铜豌豆', '铜豌豆', '金豌豆']) {
    expect(await post('reName', { ...account, nickName })).toEqual({ msg: 'RENICKNAME_SUCC' });
  }
  // This stands for the player's coming in. From here on reName changes nothing and answers like a
  // login, with the name he has.
  beginDay(served.game.players.get(Number(userId))!, served.game.now());
  expect(await post('reName', { ...account, nickName: '银豌豆' })).toMatchObject({ result: 1, nickName: '金豌豆' });
});

test('whom a channel names is told on which servers he plays, the latest at the end', async () => {
  const { game } = served;
  for (const [platform, serverId, lastSeen] of [
    ['corvel', 2, 5],
    ['corvel', 1, 9],
    ['local', 2, 10],
  ] as const) {
    const { userId } = await post('login', { platform, userName: 'me', serverId });
    // The number keeps the three names apart, since a taken one would be refused.
    await post('reName', { platform, userName: 'me', serverId, nickName: `铜豌豆${lastSeen}` });
    game.players.get(Number(userId))!.lastSeen = lastSeen;
  }
  // He has looked in at one more, and thought better of it.
  await post('login', { platform: 'morrow', userName: 'me', serverId: 2 });
  // Server 2 was seen at 5 and server 1 at 9, hence 2 before 1. Had the local account seen at 10
  // counted, or the nameless one, server 2 would stand at the end. The list comes as a string of
  // JSON.
  expect((await post('select', { openId: 'me' })).userServerList).toBe('[2,1]');
  expect((await post('select', { openId: 'nobody' })).userServerList).toBe('[]');
});

test('whoever types his account where he has no town is told where it stands, unless he taps again at once', async () => {
  await post('login', account);
  await post('reName', { ...account, nickName: '铜豌豆' });
  const elsewhere = { ...account, serverId: 2 };
  const hint = { result: 0, msg: expect.stringContaining(encodeURIComponent('“老码头”')) };
  expect(await post('login', elsewhere)).toMatchObject(hint);
  expect(await post('login', elsewhere)).toMatchObject({ result: 1, nickName: '' });
  served.game.advance(10);
  // The second login has begun an account there, but without a name it is no town, so once the
  // moment has passed the hint returns.
  expect(await post('login', elsewhere)).toMatchObject(hint);
  expect(await post('login', account)).toMatchObject({ result: 1, nickName: '铜豌豆' });
});

test('only the page without a channel has an account that begins in the middle', async () => {
  const names = ['local', 'corvel'].map(async platform => {
    return (await post('login', { platform, userName: 'demo', serverId: 1 })).nickName;
  });
  expect(await Promise.all(names)).toEqual(['黄铜先生', '']);
});

test('an account is kept once it has a name, and who is forgotten before begins again', async () => {
  const { game } = served;
  const { userId } = await post('login', account);
  // The first account is now the oldest without a name, so it is among those dropped as the others
  // arrive.
  for (let other = 0; other < 2000; other++) register(game, { userName: `${other}`, serverId: 1 });
  expect(game.players.all.length).toBeLessThan(1100);
  // Nor do they use up the ids: the next server's players have those behind them.
  expect(Math.max(...game.players.all.map(({ playerId }) => playerId))).toBeLessThan(firstIdOn(1) + 1100);
  expect(game.store.keys('player/')).toEqual([]);
  // The forgotten account is registered anew and named in one go, which is why the answer is that
  // of a login and the id another.
  const again = await post('reName', { ...account, nickName: '铜豌豆' });
  expect(again).toMatchObject({ result: 1, msg: 'Login Succeed', nickName: '铜豌豆' });
  expect(again.userId).not.toBe(userId);
  expect(game.store.keys('player/')).toEqual([`player/${again.userId}`]);
});

test('accounts that begin alike are told apart, or refused', async () => {
  // These names have 58 characters and differ only in the last, so a key cut short would make them
  // one. With 59 the login is refused.
  const ids = await Promise.all(
    ['a', 'b'].map(async end => (await post('login', { ...account, userName: 'x'.repeat(57) + end })).userId),
  );
  expect(new Set(ids).size).toBe(2);
  expect(await post('login', { ...account, userName: 'x'.repeat(59) })).toMatchObject({ result: 0 });
});

test('a full server lets players wait, a closed one sends them away', async () => {
  served.game.loginQueue = 2;
  expect(await post('login', account)).toEqual({ data: { msg: 'ONLINE_FULL', ququecount: 2 } });
  // Asking moves the queue on by one: 2 becomes 1, then 0, and only at 0 may he log in.
  expect(await post('getLoginQueueCount', { openid: 'dev' })).toEqual({ ququecount: 1, isAllowLogin: false });
  expect(await post('getLoginQueueCount', { openid: 'dev' })).toEqual({ ququecount: 0, isAllowLogin: true });
  served.game.servers[1]!.state = 1;
  expect(await post('login', account)).toEqual({ data: { allowLogin: 0 } });
});

test('instant games sign who their player is, and whoever runs the server reads why one stays outside', async () => {
  vi.stubEnv('INSTANT_GAME_SECRET', 'secret');
  const warnings = vi.spyOn(console, 'warn').mockReturnValue();
  const payload = Buffer.from('{"player_id":"me"}').toString('base64url');
  // The signature covers the encoded payload, not the JSON inside it, and stands before the dot.
  const token = `${createHmac('sha256', 'secret').update(payload).digest('base64url')}.${payload}`;
  const me = { platform: 'fb', userName: 'me', serverId: 1, token };
  expect(await post('login', me)).toMatchObject({ result: 1 });
  // Quotes and a line break around the secret, as a settings file may leave them, must not matter:
  // the same token still fits.
  vi.stubEnv('INSTANT_GAME_SECRET', '"secret"\n');
  expect(await post('login', me)).toMatchObject({ result: 1 });
  // A valid token for somebody else, one whose payload no longer fits its signature, and none.
  for (const forged of [{ userName: 'you' }, { token: `${token}x` }, { token: undefined }]) {
    expect(await post('login', { ...me, ...forged })).toMatchObject({ result: 0 });
  }
  for (const path of ['login', 'reName']) {
    // As text `['fb']` would read `fb`, so a loose comparison could take it for the channel. The
    // wrong type is refused outright.
    expect(await post(path, { ...me, platform: ['fb'], token: '' })).toEqual({ status: 400 });
  }
  expect(await post('reName', { ...me, token: undefined, nickName: '铜豌豆' })).toEqual({ msg: 'NickName Exception' });
  expect(warnings.mock.calls).toEqual([[expect.stringContaining('INSTANT_GAME_SECRET'), '']]);
  // A spy left in place would keep its calls, and the count of warnings in a later test would
  // start from them.
  warnings.mockRestore();
  vi.unstubAllEnvs();
});

test('a page behind a secure host is sent to secure addresses, and any other to plain ones', async () => {
  const host = `localhost:${served.port}`;
  const addressFor = async (Origin: string) => {
    const answer = await fetch(`http://${host}/cgi/select`, { method: 'POST', headers: { Origin } });
    // The list is JSON inside JSON, so it is parsed twice.
    return JSON.parse((await answer.json()).serverList)[0].url;
  };
  expect(await addressFor(`https://${host}`)).toBe(`https://${host}/cgi`);
  expect(await addressFor(`http://${host}`)).toBe(`http://${host}/cgi`);
  // A secure scheme is not enough: without the port this origin is not the host that was asked.
  expect(await addressFor('https://localhost')).toBe(`http://${host}/cgi`);
});

test('nonsense is refused and hurts nobody', async () => {
  expect(await post('login', 'param={')).toEqual({ status: 400 });
  expect(await post('login', 'param=null')).toEqual({ status: 400 });
  for (const length of [10_000, 100_000]) {
    expect(await post('login', `param="${'a'.repeat(length)}"`)).toEqual({ status: 400 });
  }
  // Valid JSON, but 9000 levels deep, which could exhaust the stack of anything that walks it by
  // recursion.
  const deep = '{"":'.repeat(9000) + 1 + '}'.repeat(9000);
  expect(await post('qzoneUserinfo', `param={"openid":${deep}}`)).toEqual({ status: 400 });
  for (const path of ['login', 'reName']) {
    expect(await post(path, { ...account, userName: [['dev']] })).toEqual({ status: 400 });
  }
  // Plain objects inherit a `constructor`, so a careless lookup of handlers by path would find
  // one.
  expect(await post('constructor', {})).toEqual({ status: 404 });
  vi.spyOn(console, 'warn').mockReturnValue();
  const socket = new WebSocket(`ws://localhost:${served.port}`);
  await new Promise(open => socket.on('open', open));
  const babble = (frames: number) => {
    for (let count = 0; count < frames; count++) {
      socket.send(Uint8Array.from({ length: count % 40 }, () => Math.floor(Math.random() * 256)));
    }
  };
  babble(150);
  socket.send('text');
  // Frames are read in order, so the pong shows that the 150 and the text have been dealt with
  // before the state is checked.
  const answered = new Promise(pong => socket.on('pong', pong));
  socket.ping();
  await answered;
  expect(socket.readyState).toBe(WebSocket.OPEN);
  // Listened for before the flood, or the close might go by unnoticed and the test would hang.
  const isSentAway = new Promise(close => socket.on('close', close));
  babble(5000);
  await isSentAway;
  // Thousands of bad frames may fill the log with one line only.
  expect(console.warn).toHaveBeenCalledTimes(1);
  expect(await post('check', {})).toEqual({ errcode: 0 });
});

test('channels without an account of their own learn who their player is', async () => {
  expect(await post('weixinlogin', 'code=me&state=1')).toMatchObject({ ret: 0, playerId: 'me' });
  // An empty code names nobody, so it is answered with an error instead of an empty id.
  expect(await post('weixinlogin', 'code=&state=1')).toEqual({ ret: 1 });
  expect(await post('qzoneUserinfo', { openid: 'me' })).toMatchObject({ ret: 0, userName: 'me' });
  expect(await post('qzoneUserinfo', {})).toMatchObject({ ret: 1 });
});
