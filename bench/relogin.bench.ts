import { inNode, quietly } from './inNode';
import { atLeast, none } from './results';

/** Screens and their tabs that are compared. */
const FEWEST = 60;

/** A page that has been played on tells what it tells after a new login. */
export default async function relogin() {
  const { playAndReturn } = await inNode<typeof import('./relogin/play')>('relogin/play');
  const { places, strays } = await quietly(playAndReturn);
  return [none('relogin', 'strays', strays), atLeast(FEWEST, 'relogin-places', places, 'screens and tabs')];
}
