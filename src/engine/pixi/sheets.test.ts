import { beforeAll, expect, test, vi } from 'vitest';

beforeAll(() => {
  const pen = () =>
    new Proxy({}, { get: (_, name) => (name === 'canvas' ? { width: 1, height: 1 } : () => ({ width: 1 })) });
  vi.stubGlobal('document', { createElement: () => ({ getContext: pen }) });
  vi.stubGlobal('navigator', { userAgent: '' });
});

test('a sheet that is gone can still be bound, since the last order of drawing may name it', async () => {
  const { order, paintSheets, release } = await import('./sheets');
  const letterings = Array.from({ length: 300 }, (_, i) =>
    order({ runs: [], weight: i, letterSpacing: 0, sharpness: 1, width: 9, height: 9 }),
  );
  paintSheets();
  const { source } = letterings[0]!.texture;
  letterings.forEach(release);
  expect(letterings[0]!.texture.destroyed).toBe(true);
  expect(source.resourceWidth).toBe(1);
});
