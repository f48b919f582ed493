import { inNode, quietly } from './inNode';
import { atLeast, none } from './results';

/** Screens that are compared. */
const FEWEST = 50;

/** Each screen, left open while time passes, tells what it tells when it is opened anew. */
export default async function leftOpen() {
  const { leaveOpen } = await inNode<typeof import('./leftOpen/play')>('leftOpen/play');
  const { screens, stale } = await quietly(leaveOpen);
  return [none('left-open', 'stale', stale), atLeast(FEWEST, 'left-open-screens', screens, 'screens')];
}
