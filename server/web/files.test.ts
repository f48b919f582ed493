/*
 * Starts servers over throwaway build folders and checks with fetch how they keep, cache and
 * compress the files. A folder has to be filled before serve() is called, because that is when its
 * files are read.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { serve } from '../serve';

test('whoever plays has the files of his build while the next one is made', async () => {
  const dist = mkdtempSync(join(tmpdir(), 'dist-'));
  writeFileSync(join(dist, 'old.js'), 'old');
  const { port, close } = await serve({ dist });
  // With the folder gone before the first request, the text can only come from bytes held in
  // memory.
  rmSync(dist, { recursive: true });
  expect(await (await fetch(`http://localhost:${port}/old.js`)).text()).toBe('old');
  await close();
});

test('nobody is let into a town whose pages are just being built by somebody else', async () => {
  await expect(serve({ dist: mkdtempSync(join(tmpdir(), 'dist-')) })).rejects.toThrow('is empty');
});

test('a browser keeps only what the next build leaves as it is', async () => {
  const dist = mkdtempSync(join(tmpdir(), 'dist-'));
  mkdirSync(join(dist, 'assets'));
  // The last name ends in .js like the second, but NAMES_A_BUILD leaves out what lies under
  // assets/, so it alone gets an hour.
  const names = ['index.html', 'main.js', 'assets/kit-CGc7mhai.js'];
  for (const name of names) writeFileSync(join(dist, name), name);
  const { port, close } = await serve({ dist });
  const answers = await Promise.all(names.map(name => fetch(`http://localhost:${port}/${name}`)));
  expect(answers.map(({ headers }) => headers.get('cache-control'))).toEqual(['no-cache', 'no-cache', 'max-age=3600']);
  await close();
  rmSync(dist, { recursive: true });
});

test.each([
  ['gzip, deflate, br, zstd', 'br'],
  // What a browser says at an address in figures.
  ['gzip, deflate', 'gzip'],
  ['identity', null],
])('who reads %s gets %s', async (accepted, encoding) => {
  const dist = mkdtempSync(join(tmpdir(), 'dist-'));
  writeFileSync(join(dist, 'main.js'), 'play();');
  const { port, close } = await serve({ dist });
  rmSync(dist, { recursive: true });
  const answer = await fetch(`http://localhost:${port}/main.js`, { headers: { 'Accept-Encoding': accepted } });
  // fetch unpacks the body itself, so only the header differs between rows. The first row lists
  // gzip ahead of br and still gets br: the order of encodings decides.
  expect([answer.headers.get('content-encoding'), await answer.text()]).toEqual([encoding, 'play();']);
  await close();
});
