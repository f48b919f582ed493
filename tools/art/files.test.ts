import { appendFileSync, existsSync, readFileSync, renameSync, rmSync, utimesSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { finish, OUT, once, readManifest } from './files';

vi.mock('node:fs', async original => {
  const fs = await original<typeof import('node:fs')>();
  return { ...fs, writeFileSync: vi.fn(fs.writeFileSync), renameSync: vi.fn(fs.renameSync) };
});

test('a picture that a full disk has cut off is made anew', async () => {
  const make = () => once('full-disk', 'test', ['webp'], async () => [Buffer.from('picture')]);
  vi.mocked(writeFileSync).mockImplementationOnce(file => {
    appendFileSync(file, 'pic');
    throw new Error('no space left');
  });
  await expect(make()).rejects.toThrow('no space left');
  const file = join(OUT, (await make())[0]!);
  expect(readFileSync(file, 'utf8')).toBe('picture');
  rmSync(file);
});

test('whoever has drawn his pictures throws away old ones, and none that a build beside him has just made', async () => {
  const [name] = await once('beside', 'test', ['webp'], async () => [Buffer.from('picture')]);
  const file = join(OUT, name!);
  const manifest = readManifest() ?? { inputs: '', atlases: {}, pictures: {}, sounds: {}, missing: [] };
  // The manifest itself stays as it is.
  vi.mocked(writeFileSync).mockReturnValue();
  vi.mocked(renameSync).mockReturnValue();
  finish(manifest);
  expect(existsSync(file)).toBe(true);
  utimesSync(file, 0, 0);
  finish(manifest);
  expect(existsSync(file)).toBe(false);
});
