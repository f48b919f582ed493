/*
 * Checks that a word's drawn width does not depend on the sharpness of the screen.
 */
import { expect, test, vi } from 'vitest';
import type { Skeleton } from '../components/Skeleton';
import type { Quad } from './shapes';

test('a word takes the same part of a small and of a large screen', async () => {
  vi.stubGlobal('document', { createElement: () => ({ getContext: () => ({ measureText: () => ({ width: 192 }) }) }) });
  vi.stubGlobal('navigator', { userAgent: '' });
  // Imported only after the globals are stubbed, so that whatever the modules read while loading
  // finds the stubs.
  const { EffectDrawing } = await import('./EffectDrawing');
  const { sharpen } = await import('./lettering');
  const word = { look: { text: '谈判' }, size: 96, x: 0, y: 0, rotation: 0, stretch: 1, color: '#ffffff', alpha: 1 };
  for (const scale of [0.5, 1, 2]) {
    sharpen(scale);
    // A new drawing for each scale, since a drawing keeps the words it has once written.
    const drawing = new EffectDrawing({ marks: [word] } as unknown as Skeleton);
    drawing.update();
    const { minX, maxX } = (drawing.display!.children[0] as Quad).visualBounds;
    // Letters, their outline and some room at their sides.
    expect((maxX - minX) / 225).toBeCloseTo(1, 1);
  }
});
