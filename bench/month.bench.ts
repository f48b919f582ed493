import { inNode, quietly } from './inNode';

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
    return { name: `month-${what}`, value: found.length, unit: what, limit: 0, holds: found.length === 0 };
  };
  return [
    none('refused', refused),
    none('unanswered', unanswered),
    none('errors', errors),
    none('differences', differences),
    none('uncounted', uncounted),
    // Whoever does nothing makes no mistakes.
    { name: 'month-variety', value: kinds, unit: 'kinds of requests', limit: FEWEST, holds: kinds >= FEWEST },
    { name: 'month', value: seconds, unit: 's', limit: 120, holds: seconds <= 120 },
  ];
}
