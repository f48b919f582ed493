import { gradient, mix, type Point, path, trace } from '../svg';
import { type Box, face, glint, grown, lit, polygon, project, shaded, solid } from './solids';

type Roof = Omit<Box, 'height'>;

/** A flat roof behind a low wall. */
export function flatRoof(under: Roof, colour: string): string {
  const { x, y, z, width, depth } = under;
  const floor = (inset: number, level: number, fill: string) =>
    polygon(
      [
        project(x + inset, y + inset, level),
        project(x + width - 5, y + inset, level),
        project(x + width - 5, y + depth - 5, level),
        project(x + inset, y + depth - 5, level),
      ],
      fill,
    );
  const paint = gradient([mix(colour, '#FFFFFF', 0.55), mix(colour, '#FFFFFF', 0.3)]);
  return (
    solid(grown({ ...under, height: 9 }, 4), colour) + floor(5, z + 9, shaded(colour, 0.3)) + floor(8, z + 7, paint)
  );
}

const between = (from: Point, to: Point, share: number): Point => [
  from[0] + (to[0] - from[0]) * share,
  from[1] + (to[1] - from[1]) * share,
];

/** Four lines across a face that runs from the edge a-b up to c-d. */
const tiles = (a: Point, b: Point, c: Point, d: Point, colour: string) =>
  [0.2, 0.4, 0.6, 0.8]
    .map(share =>
      path(
        trace([between(a, c, share), between(b, d, share)]),
        'none',
        `stroke="${colour}" stroke-width="2" stroke-opacity=".28"`,
      ),
    )
    .join('');

/** Slopes on all sides, up to a point or to a ridge along x. */
export function hipRoof(under: Roof, height: number, colour: string, ridge = 0): string {
  const { x, y, z, width, depth } = grown({ ...under, height: 0 }, 9);
  const middle = y + depth / 2;
  const [north, east] = [project(x, y, z), project(x + width, y, z)];
  const [south, west] = [project(x + width, y + depth, z), project(x, y + depth, z)];
  const near = project(x + width / 2 - ridge / 2, middle, z + height);
  const far = project(x + width / 2 + ridge / 2, middle, z + height);
  return (
    face([north, east, far, near], shaded(colour, 0.1), shaded(colour, 0.1)) +
    face([north, west, near], mix(colour, '#FFFFFF', 0.1), lit(colour)) +
    face([west, south, far, near], gradient([lit(colour), colour]), lit(colour)) +
    tiles(west, south, near, far, shaded(colour, 0.4)) +
    face([south, east, far], gradient([shaded(colour, 0.16), shaded(colour, 0.34)]), shaded(colour, 0.2)) +
    tiles(south, east, far, far, '#2A2350') +
    glint([west, south, east], 3, 0.6) +
    glint([south, far, near], 2.4, 0.45)
  );
}
