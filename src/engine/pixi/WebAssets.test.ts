import { expect, test, vi } from 'vitest';

test('a text that was fetched ahead is there for who needs it, and comes anew for who found it damaged', async () => {
  vi.stubGlobal('navigator', { userAgent: '' });
  vi.stubGlobal('document', { createElement: () => ({ getContext: () => null }) });
  vi.stubGlobal('matchMedia', () => ({ matches: false }));
  const { WebAssets } = await import('./WebAssets');
  let fetched = 0;
  const assets = new WebAssets({ texts: { tables: async () => `${++fetched}` }, packages: {} });
  const read = () => new Promise(done => assets.load('tables', 'text', (_, text) => done(text)));
  expect([await read(), await read(), await read()]).toEqual(['1', '1', '2']);
});
