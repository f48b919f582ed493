/*
 * Checks when WebAssets fetches and when it answers from memory. Browser globals and the build's
 * list of art are replaced first, and only then is the module loaded.
 */
import { expect, test, vi } from 'vitest';

vi.stubGlobal('navigator', { userAgent: '' });
vi.stubGlobal('document', { createElement: () => ({ getContext: () => null }) });
vi.stubGlobal('matchMedia', () => ({ matches: false }));
vi.mock('virtual:art', () => ({
  atlases: { ui1: { url: 'ui1.webp', list: 'ui1.json' } },
  first: { url: 'first.webp', resolution: 1, frames: [] },
  missing: null,
  pictures: {},
  sounds: {},
}));
/**
 * A static import would run before the stubs, and the module already asks matchMedia while it
 * loads.
 */
const { WebAssets } = await import('./WebAssets');

test('a text that was fetched ahead is there for who needs it, and comes anew for who found it damaged', async () => {
  let fetched = 0;
  const assets = new WebAssets({ texts: { tables: async () => `${++fetched}` }, packages: {} });
  const read = () => new Promise(done => assets.load('tables', 'text', (_, text) => done(text)));
  // The first read fetches and remembers "1", the second takes it out of memory, and the third
  // finds nothing there and fetches "2".
  expect([await read(), await read(), await read()]).toEqual(['1', '1', '2']);
});

test('whoever asks for a picture of an atlas that is here has it before anything is drawn', async () => {
  const whole = [0, 0, 8, 8];
  const frames = ['ready', 'locked'].map(name => ({ name, rect: whole, whole }));
  vi.stubGlobal('fetch', async () => Response.json({ resolution: 1, frames }));
  vi.stubGlobal('createImageBitmap', async () => ({ width: 8, height: 8 }));
  const assets = new WebAssets({ texts: {}, packages: {} });
  await new Promise(done => assets.load('ui/ready', 'frame', done));
  const drawn: unknown[] = [];
  assets.load('ui/locked', 'frame', (_, frame) => drawn.push(frame?.name));
  // Loading ui/ready kept both frames of ui1, so the callback has run before load returns; nothing
  // is awaited here.
  expect(drawn).toEqual(['locked']);
});
