/*
 * Checks that a new game waits for the former one, once by the lock on its world and once by its
 * port. In both tests the message about waiting is what ends the former game, so the wait is sure
 * to have begun before its cause goes away.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { type AddressInfo, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { Store } from '../server/store/Store';
import { afterFormer } from './afterFormer';

test('a game that is started while the former one still ends begins after it, and says so if that never ends', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'former-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  // Leaves a world on disk and lets go of it, so that the child process can open it.
  await new Store(folder).close();
  const play = `const database = require('lmdb').open({ path: '${join(folder, 'world')}' }); database.getKeysCount()`;
  const former = spawn(process.execPath, ['-e', `${play}; console.log('plays'); setInterval(() => {}, 1000)`]);
  onTestFinished(() => void former.kill('SIGKILL'));
  // The child prints only after it has opened the database; trying earlier could find the world
  // free.
  await once(former.stdout, 'data');
  const say = vi.spyOn(console, 'log').mockImplementation(() => former.kill('SIGKILL'));
  const begin = async () => new Store(folder);

  // With no patience the first refusal is final, and nothing is logged. Port 0 asks for any free
  // port, so it never counts as taken.
  await expect(afterFormer(begin, 0, 0)).rejects.toThrow(`process ${former.pid} plays in this world`);
  const store = await afterFormer(begin, 0, 30_000);
  expect(say).toHaveBeenCalledOnce();
  await store.close();
});

test('nor does it touch a world that was copied back meanwhile, as long as the former one has its port', async () => {
  const former = createServer().listen(0);
  await once(former, 'listening');
  const { port } = former.address() as AddressInfo;
  const say = vi.spyOn(console, 'log').mockImplementation(() => void former.close());
  onTestFinished(() => say.mockRestore());
  // Returns whether the port was still held when the game began: false shows that it waited.
  const begin = vi.fn(async () => former.listening);

  expect(await afterFormer(begin, port, 30_000)).toBe(false);
  expect(begin).toHaveBeenCalledOnce();
});
