import type { Vec2 } from '../../engine';

/**
 * The ground plan. Streets run in two directions, and `x` and `y` count along them: to the right and down, and to the
 * left and down. The cars know their roads by heart, so the lines that they drive on must stay.
 */
export const onMap = (x: number, y: number): Vec2 => ({ x: x - y, y: -(x + y) / 2 });

/** From the first line on: up to each further one that is given, so many at equal distances. */
function lines(first: number, ...sections: [last: number, count: number][]): number[] {
  const all = [first];
  for (const [last, count] of sections) {
    const from = all.at(-1)!;
    for (let i = 1; i <= count; i++) all.push(Math.round(from + ((last - from) * i) / count));
  }
  return all;
}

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
    x: lines(1120, [1425, 1], [2160, 3], [4361, 9], [6190, 7], [9270, 12]),
    y: lines(1495, [2278, 3], [3039, 3], [4057, 4], [4508, 2], [6144, 6], [9144, 12]),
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
  .filter(({ x }) => Math.abs(x) < EDGE)
  .sort((a, b) => b.y - a.y);
