/*
 * Checks how single pictures share a limited room in memory: the oldest shrink to sketches, and an
 * upload brings one back at the cost of the next oldest. Stubs stand in for browser and card, so
 * only widths are compared.
 */
import type { GlRenderingContext, GlTexture } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import type { Decoded } from './early';

vi.mock('./unpacker?worker&inline', () => ({ default: null }));
vi.mock('./pixels', () => ({ canReadBeside: () => false }));

/**
 * 2000 × 2000 × 4 is 16 million bytes, so six pictures fit into 100 million and two of eight must
 * leave.
 */
const SIDE = 2000;
const picture = (width: number) => ({ width, height: width, file: new Blob(), close: () => {} }) as unknown as Decoded;

test('a picture that had no room is a sketch until the card asks for it', async () => {
  vi.stubGlobal('navigator', { userAgent: '' });
  vi.stubGlobal('ImageData', class {});
  vi.stubGlobal('createImageBitmap', async (_: Blob, { resizeWidth = SIDE } = {}) => picture(resizeWidth));
  const { GlTextureSystem, ImageSource } = await import('pixi.js');
  const { unpackWhenDropped } = await import('./unpack');
  const open = (isSingle: boolean) => {
    const source = new ImageSource({ resource: picture(SIDE) });
    unpackWhenDropped(source, isSingle);
    return source;
  };
  const atlas = open(false);
  const singles = Array.from({ length: 8 }, () => open(true));
  const widths = () => singles.map(({ resourceWidth }) => resourceWidth);
  const latest = Array(5).fill(SIDE);
  await vi.waitFor(() => expect(widths()).toEqual([SIDE / 8, SIDE / 8, SIDE, ...latest]));
  // It is not single, so it never competes for the room.
  expect(atlas.resourceWidth).toBe(SIDE);

  const [first] = singles;
  const send = vi.fn();
  const card = { texImage2D: send } as unknown as GlRenderingContext;
  GlTextureSystem.uploadExtensions[first!.uploadMethodId]!.upload(first!, {} as GlTexture, card, 2);
  // Upload hands over the sketch before its first await, so this call is already recorded.
  expect(send.mock.lastCall?.at(-1).width).toBe(SIDE / 8);
  // The first takes room again as the newest, which pushes out the third.
  await vi.waitFor(() => expect(widths()).toEqual([SIDE, SIDE / 8, SIDE / 8, ...latest]));
  expect(first!.uploadMethodId).toBe('image');
});
