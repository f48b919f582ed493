import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { Store } from '../server/store/Store';
import { afterFormer } from './afterFormer';

test('a game that is started while the former one still ends begins after it, and says so if that never ends', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'former-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  await new Store(folder).close();
  const play = `const database = require('lmdb').open({ path: '${join(folder, 'world')}' }); database.getKeysCount()`;
  const former = spawn(process.execPath, ['-e', `${play}; console.log('plays'); setInterval(() => {}, 1000)`]);
  onTestFinished(() => void former.kill('SIGKILL'));
  await once(former.stdout, 'data');
  const say = vi.spyOn(console, 'log').mockImplementation(() => former.kill('SIGKILL'));
  const begin = async () => new Store(folder);

  await expect(afterFormer(begin, 0)).rejects.toThrow(`process ${former.pid} plays in this world`);
  const store = await afterFormer(begin, 30_000);
  expect(say).toHaveBeenCalledOnce();
  await store.close();
});
