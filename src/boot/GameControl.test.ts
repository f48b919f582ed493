import { deflateSync } from 'node:zlib';
import { beforeAll, expect, test, vi } from 'vitest';
import { eventually } from '../../tests/eventually';
import { reg } from '../core/registry';
import { engine } from '../engine';
import type { MemoryAssets } from '../engine/memory';
import { spec } from '../ui/testing';
import { GameControl } from './GameControl';

const page = new EventTarget();
const game = new GameControl();
const reportError = vi.fn();

const fail = (message: string, error?: unknown) =>
  page.dispatchEvent(Object.assign(new Event('error'), { message, error }));

beforeAll(() => {
  vi.spyOn(console, 'error').mockReturnValue();
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.stubGlobal('window', page);
  vi.stubGlobal('fetch', async () => new Response('{}'));
  vi.stubGlobal('localStorage', { getItem: () => null });
  game.prevInit();
  Object.assign(reg, { reporter: { reportError } });
});

test('frames run between the stages, and the second stage happens once', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const answers = [null, null, deflateSync('{"NameDataDB":{}}').toString('latin1')];
  reg.loadText = (_, done) => done(null, answers.shift() ?? 'nonsense');
  engine.step(0.05);
  expect([game.isInited, reg.tool.getFrameSpeedBySec()]).toEqual([false, 20]);
  game.init();
  const { db } = reg;
  game.init();
  expect(reg.db).toBe(db);
  engine.step(0.05);
  for (const pause of [1000, 2000]) {
    await eventually(() => expect(vi.getTimerCount()).toBe(1));
    expect(db.isLoad).toBe(false);
    vi.advanceTimersByTime(pause);
  }
  await eventually(() => expect(db.isLoad).toBe(true));
  vi.useRealTimers();
});

test('a page that is seen again asks for the time, if anybody can answer', () => {
  const ping = vi.spyOn(reg.net, 'ping').mockReturnValue();
  engine.show();
  expect(ping).not.toHaveBeenCalled();
  reg.net.connected = true;
  engine.show();
  expect(ping).toHaveBeenCalledOnce();
  reg.net.connected = false;
  ping.mockRestore();
});

test('only the first two errors of a page are reported', () => {
  fail('no object');
  fail('broken', { stack: 'not an error' });
  fail('too many');
  expect(reportError.mock.calls).toEqual([['ERROR:no object\n'], ['ERROR:broken\n[object Object]']]);
});

test('a session can be forgotten before there is a player', () => {
  reg.data.init();
  game.clearCacheData();
  expect(reg.data.noticeInfos).toBeNull();
});

test('a scene that does not load comes by itself later, and a player who waits long may load the page anew', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'performance'] });
  const ask = vi.spyOn(reg.commonUi, 'createDialogInfo').mockReturnValue();
  const takeBack = vi.spyOn(reg.commonUi, 'takeBackDialog').mockReturnValue();
  engine.loadScene('lost');
  for (const pause of [1000, 2000, 4000, 8000]) {
    await eventually(() => expect(vi.getTimerCount()).toBe(1));
    expect(ask).not.toHaveBeenCalled();
    vi.advanceTimersByTime(pause);
  }
  await eventually(() => expect(ask).toHaveBeenCalledOnce());
  (engine.assets as MemoryAssets).put('scenes/lost', 'prefab', { path: '', spec: spec('Canvas') });
  vi.advanceTimersByTime(10_000);
  await eventually(() => expect(engine.scene.name).toBe('lost'));
  expect(takeBack).toHaveBeenCalledWith(ask.mock.calls[0]![0]);
  vi.useRealTimers();
});

test('a new page is not offered any more when what was missing comes before the dialog', () => {
  const ask = vi.spyOn(reg.commonUi, 'createDialogInfo').mockReset().mockReturnValue();
  let arrive = () => {};
  vi.spyOn(reg.resMgr, 'loadPre').mockImplementation((_, loaded) => {
    arrive = () => loaded({ path: '', spec: spec('Canvas') });
  });
  const takeBack = game.offerReload();
  takeBack();
  arrive();
  expect(ask).not.toHaveBeenCalled();
});

test('a new page is offered once, and for as long as any file is missing', () => {
  const open = new Set();
  vi.spyOn(reg.commonUi, 'createDialogInfo').mockImplementation(question => open.add(question));
  vi.spyOn(reg.commonUi, 'takeBackDialog').mockImplementation(question => open.delete(question));
  vi.spyOn(reg.resMgr, 'loadPre').mockImplementation((_, loaded) => loaded({ path: '', spec: spec('Canvas') }));
  const arrivals = [game.offerReload(), game.offerReload()];
  expect(open.size).toBe(1);
  arrivals[1]!();
  expect(open.size).toBe(1);
  arrivals[0]!();
  expect(open.size).toBe(0);
});
