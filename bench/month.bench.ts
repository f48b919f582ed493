import { inNode, quietly } from './inNode';
import { atLeast, atMost, none } from './results';

/** Kinds of requests that a player of every feature makes. */
const FEWEST = 80;

export default async function month() {
  const { playMonth } = await inNode<typeof import('./month/play')>('month/play');
  const began = performance.now();
  const { asked, found } = await quietly(playMonth);
  const seconds = Math.round((performance.now() - began) / 100) / 10;
  const kinds = Object.keys(asked).length;
  return [
    ...Object.entries(found).map(([what, lines]) => none('month', what, lines)),
    // Whoever does nothing makes no mistakes.
    atLeast(FEWEST, 'month-variety', kinds, 'kinds of requests'),
    atMost(120, 'month', seconds, 's'),
  ];
}
