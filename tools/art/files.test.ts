import { appendFileSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { OUT, once } from './files';

vi.mock('node:fs', async original => {
  const fs = await original<typeof import('node:fs')>();
  return { ...fs, writeFileSync: vi.fn(fs.writeFileSync) };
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
