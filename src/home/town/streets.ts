import type { Vec2 } from '../../engine';

/**
 * The ground plan. Streets run in two directions, and `x` and `y` count along them: to the right and down, and to the
 * left and down. The cars know their roads by heart, so the lines that they drive on must stay.
 */
export const onMap = (x: number, y: number): Vec2 => ({ x: x - y, y: -(x + y) / 2 });

/** So many lines from one that is there already to the last, at equal distances. */
const even = (from: number, to: number, count: number): number[] =>
  Array.from({ length: count }, (_, i) => Math.round(from + ((to - from) * (i + 1)) / count));

interface Quarter {
  /** Where the streets lie that run along `y`, and those that run along `x`. */
  x: number[];
  y: number[];
}

const QUARTERS: readonly Quarter[] = [
  // Around the mansion.
  { x: [-340, -90, 160, 410, 870, 1120], y: [-310, -60, 190, 440, 885, 1128, 1370, 1620] },
  // The first shops.
  { x: [1120, 1370, 1619, 1870], y: [640, 885, 1190, 1495] },
  {
    x: [1120, 1425, ...even(1425, 2160, 3), ...even(2160, 4361, 9), ...even(4361, 6190, 7), ...even(6190, 9270, 12)],
    y: [1495, ...even(1495, 2278, 3), ...even(2278, 3039, 3), ...even(3039, 4057, 4), ...even(4057, 4508, 2)].concat(
      even(4508, 6144, 6),
      even(6144, 9144, 12),
    ),
  },
];

/** Beyond this distance from the middle stand the woods. */
export const EDGE = 420;

export interface Street {
  /** Along which direction. */
  along: 'x' | 'y';
  from: Vec2;
  to: Vec2;
}

/** The part of a street at `at` that is not in the woods. */
function street(along: Street['along'], at: number, first: number, last: number): Street[] {
  const [from, to] = [Math.max(first, at - EDGE), Math.min(last, at + EDGE)];
  if (from >= to) return [];
  const point = (way: number) => (along === 'x' ? onMap(way, at) : onMap(at, way));
  return [{ along, from: point(from), to: point(to) }];
}

const ends = (lines: number[]): [number, number] => [lines[0]!, lines.at(-1)!];

export const STREETS: readonly Street[] = QUARTERS.flatMap(({ x, y }) => [
  ...x.flatMap(at => street('y', at, ...ends(y))),
  ...y.flatMap(at => street('x', at, ...ends(x))),
]);

/** The ground between four streets. */
export interface Lot extends Vec2 {
  /** Its length along both directions. */
  size: Vec2;
}

/** From top to bottom. */
export const LOTS: readonly Lot[] = QUARTERS.flatMap(({ x, y }) =>
  x.slice(1).flatMap((right, i) =>
    y.slice(1).map((left, j) => {
      const [far, near] = [x[i]!, y[j]!];
      return { ...onMap((far + right) / 2, (near + left) / 2), size: { x: right - far, y: left - near } };
    }),
  ),
)
  .filter(({ x }) => Math.abs(x) < EDGE - 80)
  .sort((a, b) => b.y - a.y);
