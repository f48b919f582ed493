import { circle, ellipse, line, mix, path, placed, rect } from '../svg';
import { plot, polygon, project, sphere } from './solids';

/** What trees come in. */
export const LEAVES = ['#5DBB46', '#7CC84A', '#3FA65A'] as const;

const shade = (x: number, y: number, rx: number, ry: number) => ellipse(x, y, rx, ry, '#27406B', 'opacity=".2"');

export const tree = (colour: string = LEAVES[0]) =>
  shade(12, 1, 25, 9) +
  path('M-4 0h8l-1.5-20h-5z', '#9A6238') +
  sphere(0, -34, 20, colour) +
  sphere(-9, -24, 13, colour) +
  sphere(10, -23, 13, colour) +
  sphere(-2, -46, 12, mix(colour, '#E8F58A', 0.25));

const BLOSSOMS = [
  [-8, -8],
  [3, -14],
  [9, -5],
  [-1, -4],
] as const;

export const bush = (blossom?: string, colour = '#57B845') =>
  shade(6, 2, 18, 6) +
  sphere(-8, -5, 9, colour) +
  sphere(8, -5, 9, colour) +
  sphere(0, -10, 10, colour) +
  (blossom ? BLOSSOMS.map(([x, y]) => circle(x, y, 2.6, blossom)).join('') : '');

export const lamp = () =>
  shade(5, 0, 9, 3) +
  rect(-1.5, -42, 3, 42, 1.5, '#6B5FA0') +
  circle(0, -46, 6, '#FFF1B5') +
  circle(0, -46, 10, '#FFE07A', 'opacity=".3"');

export const fountain = () =>
  shade(8, 4, 54, 25) +
  ellipse(0, 0, 50, 25, '#D8CCE8') +
  ellipse(0, -7, 50, 25, '#FFFDF6') +
  ellipse(0, -6, 42, 20, '#49B9F2') +
  ellipse(-8, -9, 28, 11, '#9BE3FF') +
  path('M-5-8h10l-2-26h-6z', '#EDE6F5') +
  ellipse(0, -34, 20, 9, '#D8CCE8') +
  ellipse(0, -37, 20, 9, '#FFFDF6') +
  ellipse(0, -37, 15, 6, '#6CCBF8') +
  line('M0-38C-2-60-14-58-17-36M0-38C2-60 14-58 17-36M0-38V-62', '#E4F8FF', 4);

const [DEEP, HIGH] = [360, 240];
const KINDS = ['#5DBB46', '#7CC84A', '#4FB04A', '#6CC755'];

/** Trees in rows, the hindmost first. What reaches over an edge of the tile comes in again at the other side. */
function rows(columns: readonly number[], around: readonly number[]): string {
  let drawn = '';
  for (let row = -1; row < 7; row++) {
    const same = (row + 5) % 5;
    for (const [column, x] of columns.entries()) {
      const index = same * 5 + column * 3;
      const [dx, dy] = [((index * 17) % 23) - 11 + (same % 2 ? 36 : 0), ((index * 29) % 17) - 8];
      const one = tree(KINDS[index % KINDS.length]);
      for (const shift of around) drawn += placed(x + dx + shift, row * 48 + dy, 1.15, one);
    }
  }
  return drawn;
}

/** One repeat of the woods on both sides of the town. */
export const woods = () => rect(0, 0, DEEP, HIGH, 0, '#93D159') + rows([0, 72, 144, 216, 288], [-DEEP, 0, DEEP]);

/** The first trees of the woods, which stand one below the other. */
export const woodside = () => rows([46, 82], [0]);

/** One street block with its half roads. */
function block(): string {
  const reach = 125;
  const kerb = 102;
  const dashes: string[] = [];
  const dash = (x: number, y: number, width: number, depth: number) =>
    polygon(
      [project(x, y), project(x + width, y), project(x + width, y + depth), project(x, y + depth)],
      '#FFFFFF',
      'opacity=".7"',
    );
  for (let i = 12 - kerb; i < kerb - 10; i += 34) dashes.push(dash(i, reach - 1.5, 13, 3), dash(reach - 1.5, i, 3, 13));
  return (
    plot(reach, reach, '#B3B7D3') +
    plot(kerb + 4, kerb + 4, '#FBF6E8') +
    plot(kerb - 1, kerb - 1, '#EFE6CF') +
    plot(kerb - 12, kerb - 12, '#A5DC62') +
    dashes.join('')
  );
}

/** One repeat of the street pattern, 500 x 250. A block has its centre at (250, 125). */
export const streets = () =>
  rect(0, 0, 500, 250, 0, '#B3B7D3') +
  [
    [0, 0],
    [500, 0],
    [250, 125],
    [0, 250],
    [500, 250],
  ]
    .map(([x, y]) => placed(x!, y!, 1, block()))
    .join('');
