import { inNode, quietly } from './inNode';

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
  return [
    { name: 'hasty-strays', value: strays.size, unit: 'strays', limit: 0, holds: !strays.size },
    { name: 'hasty-taps', value: taps, unit: 'presses', limit: FEWEST, holds: taps >= FEWEST },
  ];
}
