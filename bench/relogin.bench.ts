import { inNode, quietly } from './inNode';

/** Screens and their tabs that are compared. */
const FEWEST = 60;

/** A page that has been played on tells what it tells after a new login. */
export default async function relogin() {
  const { playAndReturn } = await inNode<typeof import('./relogin/play')>('relogin/play');
  const { places, strays } = await quietly(playAndReturn);
  for (const line of strays) console.error(line);
  return [
    { name: 'relogin-strays', value: strays.length, unit: 'strays', limit: 0, holds: !strays.length },
    { name: 'relogin-places', value: places, unit: 'screens and tabs', limit: FEWEST, holds: places >= FEWEST },
  ];
}
