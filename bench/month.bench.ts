import { inNode, quietly } from './inNode';
import { atLeast, atMost } from './results';

/** Kinds of requests that a player of every feature makes. */
const FEWEST = 80;

export default async function month() {
  const { playMonth } = await inNode<typeof import('./month/play')>('month/play');
  const began = performance.now();
  const { asked, found } = await quietly(playMonth);
  const seconds = Math.round((performance.now() - began) / 100) / 10;
  const { refused, unanswered, errors, differences, uncounted } = found;
  const kinds = Object.keys(asked).length;
  const none = (what: string, found: readonly string[]) => {
    for (const one of new Set(found)) console.error(`${what}: ${one}`);
    return atMost(0, `month-${what}`, found.length, what);
  };
  return [
    none('refused', refused),
    none('unanswered', unanswered),
    none('errors', errors),
    none('differences', differences),
    none('uncounted', uncounted),
    // Whoever does nothing makes no mistakes.
    atLeast(FEWEST, 'month-variety', kinds, 'kinds of requests'),
    atMost(120, 'month', seconds, 's'),
  ];
}
