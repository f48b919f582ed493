import { inNode, quietly } from './inNode';
import { atLeast, atMost } from './results';

/** Buttons that the finger reaches. */
const FEWEST = 3000;

/**
 * A second or third tap at the same spot spends, chooses, leaves or hides nothing that one tap would not, and a late
 * answer opens nothing over another tab.
 */
export default async function hasty() {
  const { beHasty } = await inNode<typeof import('./hasty/play')>('hasty/play');
  const { strays, taps } = await quietly(beHasty);
  for (const line of strays) console.error(line);
  return [atMost(0, 'hasty-strays', strays.size, 'strays'), atLeast(FEWEST, 'hasty-taps', taps, 'presses')];
}
