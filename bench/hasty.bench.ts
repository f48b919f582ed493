import { inNode, quietly } from './inNode';
import { atLeast, none } from './results';

/** Buttons that the finger reaches. */
const FEWEST = 3000;

/**
 * A second or third tap at the same spot spends, chooses, undoes, leaves or hides nothing that one tap would not, and a
 * late answer opens nothing over another tab.
 */
export default async function hasty() {
  const { beHasty } = await inNode<typeof import('./hasty/play')>('hasty/play');
  const { strays, taps } = await quietly(beHasty);
  return [none('hasty', 'strays', [...strays]), atLeast(FEWEST, 'hasty-taps', taps, 'presses')];
}
