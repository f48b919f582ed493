/*
 * Checks renew where there is no sessionStorage: it must keep still right after a restart, and
 * otherwise announce the new build and restart once.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { eventually } from '../../tests/eventually';
import { GamePageVars } from '../boot/GamePageVars';
import { reg } from '../core/registry';
import { engine } from '../engine';
import { renew } from './renewal';
import { openLogin, select } from './testing';

const HOUR = 3_600_000;

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  engine.loadScene('Test');
});

test('who plays where nothing is stored gets a new build, too, and goes round in circles as little', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const { tips } = await openLogin(select());
  // Comes after openLogin, which puts a sessionStorage of its own in place.
  vi.stubGlobal('sessionStorage', null);
  vi.stubGlobal('fetch', async () => ({ status: 404 }));
  const reStart = vi.fn();
  Object.assign(reg.gameNetMgr, { reStart });
  // reStart writes the time into bft, so this looks like a page that was loaded just now.
  GamePageVars.importPageVars({ bft: `${Date.now()}` });
  await renew();
  expect(tips).toEqual([]);

  GamePageVars.importPageVars({ bft: `${Date.now() - HOUR}` });
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  // Not awaited, since the tip has to be seen before the faked timers run.
  renew();
  await eventually(() => expect(tips).toHaveLength(1));
  vi.runAllTimers();
  vi.useRealTimers();
  await eventually(() => expect(reStart).toHaveBeenCalledOnce());
});
