/*
 * Checks how a page that runs an old build gives way to a new one, and how the player goes on
 * afterwards. The first test calls `renew` during a game, then opens the login again with what was
 * left in the session storage. The second starts from such a remainder and lets the channel name
 * another player.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { eventually } from '../../tests/eventually';
import { reg } from '../core/registry';
import { engine } from '../engine';
import { BasePlatform } from '../platform/BasePlatform';
import { renew } from './renewal';
import { openLogin, server } from './testing';

const answers = {
  select: () => ({ serverList: JSON.stringify([server(2), server(1)]) }),
  login: () => ({ result: 1, msg: 'Login Succeed', nickName: '老板', userId: 7, address: 'game1', port: 81 }),
};

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  engine.loadScene('Test');
});

test('who plays while the game gets a new build is told so, and goes on in it by himself', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  const login = await openLogin(answers);
  login.scene.selectServerById(1);
  login.type('loginName', 'dev');
  await login.tap('loginBut');

  const reStart = vi.fn();
  Object.assign(reg.gameNetMgr, { reStart });
  const reply = { status: 200 };
  // A proxy that keeps the script gives it to whoever asks for just that.
  vi.stubGlobal('fetch', async (address: string) => (address.includes('?') ? reply : { status: 200 }));
  await renew();
  expect(login.tips).toEqual([]);
  // Only `setTimeout` is replaced, so the 2000 milliseconds of reading time pass at once in
  // `runAllTimers`.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  reply.status = 404;
  // His login is answered only while he reads it.
  const { loginData } = reg.data;
  reg.data.loginData = null;
  // Not awaited, because the promise never settles once the page is to go. `renew` hands that same
  // promise to later callers, so a further call in these tests would start nothing.
  renew();
  await eventually(() => expect(login.tips).toEqual(['游戏有新版本，正在更新……']));
  // `whoPlays` is asked only after the reading time, so a login answered by then still counts.
  reg.data.loginData = loginData;
  vi.runAllTimers();
  vi.useRealTimers();
  await eventually(() => expect(reStart).toHaveBeenCalledOnce());

  const left = { renewal: sessionStorage.getItem('renewal')! };
  const { asked, joined } = await openLogin(answers, {}, left);
  await eventually(() => expect(joined).toHaveLength(1));
  expect(asked.at(-1)).toMatchObject({ url: 'http://game1/login', param: { userName: 'dev' } });
  // `takeReturning` removes the account but keeps the build, so he is led on just once.
  expect(sessionStorage.getItem('renewal')).not.toContain('dev');
});

test('whom a channel names after a new build goes on as himself, whoever played before', async () => {
  vi.spyOn(console, 'log').mockReturnValue();
  vi.spyOn(BasePlatform.prototype, 'getSdkPlatformName').mockReturnValue('corvel');
  vi.spyOn(BasePlatform.prototype, 'getUid').mockReturnValue('next');
  const left = { renewal: JSON.stringify({ build: 'old', account: { userName: 'former', serverId: 1 } }) };
  const { asked, joined } = await openLogin(answers, {}, left);
  await eventually(() => expect(joined).toHaveLength(1));
  // `former` and his server 1 are dropped, since the channel says `next`. He gets the newest open
  // server, 2.
  expect(asked.at(-1)).toMatchObject({ url: 'http://game2/login', param: { userName: 'next' } });
});
