/*
 * Starts a real server on a temporary build folder and asks it for files over HTTP, checking
 * status codes and cache headers. The folder must be filled before `serve`, which lists the names
 * once at the start; what happens to the files afterwards is what the first two tests are about.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { serve } from './serve';

test('a file that the next build took away is missing, and the game goes on', async () => {
  const dist = mkdtempSync(join(tmpdir(), 'dist-'));
  for (const name of ['old.js', 'read.js']) writeFileSync(join(dist, name), name);
  const { port, close } = await serve({ dist });
  const statusOf = async (path: string) => (await fetch(`http://localhost:${port}/${path}`)).status;
  const before = await statusOf('read.js');
  // `read.js` has been asked for and stays in memory, so it outlives its folder; `old.js` has not,
  // and gives 404.
  rmSync(dist, { recursive: true });
  expect([before, await statusOf('read.js'), await statusOf('old.js'), await statusOf('cgi/check')]).toEqual([
    200, 200, 404, 200,
  ]);
  await close();
});

test('a file that can not be opened now may be asked for again, and the game goes on', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const dist = mkdtempSync(join(tmpdir(), 'dist-'));
  const file = join(dist, 'main.js');
  writeFileSync(file, 'main');
  const { port, close } = await serve({ dist });
  const status = async () => (await fetch(`http://localhost:${port}/main.js`)).status;
  rmSync(file);
  // A folder under the file's name still exists but can't be read as a file, which gives 503. The
  // failure isn't remembered, so the next request reads again.
  mkdirSync(file);
  expect(await status()).toBe(503);
  rmSync(file, { recursive: true });
  writeFileSync(file, 'main');
  expect(await status()).toBe(200);
  await close();
  rmSync(dist, { recursive: true });
});

test('a browser keeps only what the next build leaves as it is', async () => {
  const dist = mkdtempSync(join(tmpdir(), 'dist-'));
  mkdirSync(join(dist, 'assets'));
  const names = ['index.html', 'main.js', 'assets/kit-CGc7mhai.js'];
  for (const name of names) writeFileSync(join(dist, name), name);
  const { port, close } = await serve({ dist });
  const answers = await Promise.all(names.map(name => fetch(`http://localhost:${port}/${name}`)));
  expect(answers.map(({ headers }) => headers.get('cache-control'))).toEqual(['no-cache', 'no-cache', 'max-age=3600']);
  await close();
  rmSync(dist, { recursive: true });
});
