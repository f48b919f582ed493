import { beforeEach, expect, test, vi } from 'vitest';
import { reg } from '../../core/registry';
import { engine, Node, type Prefab } from '../../engine';
import { ResMgr } from '../../ui/ResMgr';
import { firstOutSignIn, logout } from './session';

const open = vi.fn();
const load = vi.spyOn(ResMgr, 'loadPre');

beforeEach(() => {
  open.mockClear();
  load.mockImplementation((_path, done) => done({} as Prefab));
  Object.assign(reg, {
    commonUi: { createSignInLay: open, runNewScene: vi.fn(), announce: (_: string, show: () => void) => show() },
    config: {},
    data: {},
    db: { SignInBoxsDB: { 1: { cumulativeDays: 5 } } },
  });
});

test.each([
  ['a day to be signed', { signRewardDay: 2, signCompletedDay: 1, signGetGiftDay: 0, identityId: 1 }, 1],
  ['the gift of five days', { signRewardDay: 5, signCompletedDay: 5, signGetGiftDay: 0, identityId: 1 }, 1],
  ['nothing to be had', { signRewardDay: 4, signCompletedDay: 4, signGetGiftDay: 0, identityId: 1 }, 0],
  ['no gift after the last', { signRewardDay: 10, signCompletedDay: 10, signGetGiftDay: 5, identityId: 1 }, 0],
  ['a beginner', { signRewardDay: 2, signCompletedDay: 1, signGetGiftDay: 0, identityId: 0 }, 0],
])('the calendar opens by itself once: %s', (_, userMgr, times) => {
  Object.assign(reg, { userMgr });
  firstOutSignIn();
  firstOutSignIn();
  expect(open).toHaveBeenCalledTimes(times);
});

test('the calendar does not come to whoever has signed before its turn', () => {
  const userMgr = { signRewardDay: 2, signCompletedDay: 1, signGetGiftDay: 0, identityId: 1 };
  let turn = () => {};
  const announce = (_: string, show: () => void) => (turn = show);
  Object.assign(reg, { userMgr, commonUi: { ...reg.commonUi, announce } });
  firstOutSignIn();
  userMgr.signCompletedDay = 2;
  turn();
  expect(open).not.toHaveBeenCalled();
});

test('the calendar that a slow line brings only after a further login comes once', () => {
  const arrivals: (() => void)[] = [];
  load.mockImplementation((_path, done) => void arrivals.push(() => done({} as Prefab)));
  Object.assign(reg, { userMgr: { signRewardDay: 2, signCompletedDay: 1, signGetGiftDay: 0, identityId: 1 } });
  firstOutSignIn();
  engine.scene = new Node('MainScene');
  reg.data.isFirstOutSignIn = null;
  firstOutSignIn();
  for (const arrive of arrivals) arrive();
  expect(open).toHaveBeenCalledOnce();
});

test('the session stays until the channel has let the player go', () => {
  const close = vi.fn();
  let letGo = () => {};
  vi.stubGlobal('sdk', { logout: (done: () => void) => (letGo = done) });
  Object.assign(reg, { net: { close }, gameNetMgr: {}, game: { clearCacheData: vi.fn() } });
  logout();
  expect(close).not.toHaveBeenCalled();
  letGo();
  expect(close).toHaveBeenCalled();
  expect(reg.gameNetMgr.isDisconnect).toBe(true);
  expect(reg.commonUi.runNewScene).toHaveBeenCalledWith('register');
});
