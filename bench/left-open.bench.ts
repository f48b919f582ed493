import { inNode, quietly } from './inNode';

/** Screens that are compared. */
const FEWEST = 50;

/** Each screen, left open while time passes, tells what it tells when it is opened anew. */
export default async function leftOpen() {
  const { leaveOpen } = await inNode<typeof import('./leftOpen/play')>('leftOpen/play');
  const { screens, stale } = await quietly(leaveOpen);
  for (const line of stale) console.error(line);
  return [
    { name: 'left-open-stale', value: stale.length, unit: 'stale', limit: 0, holds: !stale.length },
    { name: 'left-open-screens', value: screens, unit: 'screens', limit: FEWEST, holds: screens >= FEWEST },
  ];
}
