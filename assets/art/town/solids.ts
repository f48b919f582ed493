/** One projection (2:1) and one light (from the left): x runs right-down, y left-down, z up. */
import { circle, gradient, group, mix, type Point, path, radial, rect, short, trace } from '../svg';

/** A corner on the ground, and how far a body reaches from it. */
export interface Box {
  x: number;
  y: number;
  z: number;
  width: number;
  depth: number;
  height: number;
}

export type Side = 'left' | 'right';

export const lit = (colour: string) => mix(colour, '#FFFFFF', 0.22);
export const shaded = (colour: string, share = 0.3) => mix(colour, '#4B3A86', share);

export const project = (x: number, y: number, z = 0): Point => [x - y, (x + y) / 2 - z];

export const dots = (points: readonly Point[]) => points.map(([x, y]) => `${short(x)},${short(y)}`).join(' ');

export const polygon = (points: readonly Point[], fill: string, more = '') =>
  `<polygon points="${dots(points)}" fill="${fill}" ${more}/>`;

/** A face with softly rounded corners: its stroke has its own colour. */
export const face = (points: readonly Point[], fill: string, edge: string, width = 2.4) =>
  polygon(points, fill, `stroke="${edge}" stroke-width="${width}" stroke-linejoin="round"`);

/** An open line along edges that catch the light. */
export const glint = (points: readonly Point[], width: number, opacity: number) =>
  path(
    trace(points),
    'none',
    `stroke="#fff" stroke-opacity="${opacity}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"`,
  );

/** A rhombus on the ground, `reach` to each side. */
export const plot = (reachX: number, reachY: number, fill: string, z = 0) =>
  polygon(
    [
      project(-reachX, -reachY, z),
      project(reachX, -reachY, z),
      project(reachX, reachY, z),
      project(-reachX, reachY, z),
    ],
    fill,
  );

export function solid({ x, y, z, width, depth, height }: Box, colour: string): string {
  const top = z + height;
  const west = project(x, y + depth, top);
  const south = project(x + width, y + depth, top);
  const east = project(x + width, y, top);
  const left = lit(colour);
  const right = shaded(colour, 0.26);
  const roof = mix(colour, '#FFFFFF', 0.5);
  return (
    face(
      [project(x, y + depth, z), project(x + width, y + depth, z), south, west],
      gradient([left, mix(left, colour, 0.75)]),
      left,
    ) +
    face(
      [project(x + width, y + depth, z), project(x + width, y, z), east, south],
      gradient([right, shaded(right, 0.16)]),
      right,
    ) +
    face([project(x, y, top), east, south, west], roof, roof) +
    glint([west, south, east], 1.6, 0.55)
  );
}

/** A box around the origin. */
export const centred = (width: number, depth: number, height: number, z = 0): Box => ({
  x: -width / 2,
  y: -depth / 2,
  z,
  width,
  depth,
  height,
});

export const grown = (box: Box, by: number): Box => ({
  ...box,
  x: box.x - by,
  y: box.y - by,
  width: box.width + 2 * by,
  depth: box.depth + 2 * by,
});

/** A flat drawing on one of the two visible walls: x to the right, y down from the wall's top. */
export function onWall(side: Side, { x, y, z, width, depth, height }: Box, body: string): string {
  const [corner, slope] =
    side === 'left' ? [project(x, y + depth, z + height), 0.5] : [project(x + width, y + depth, z + height), -0.5];
  return group(`matrix(1 ${slope} 0 1 ${short(corner[0])} ${short(corner[1])})`, body);
}

export function sphere(x: number, y: number, r: number, colour: string): string {
  const paint = radial(
    [mix(colour, '#FFFFFF', 0.45), [colour, 0.45], [shaded(colour, 0.38), 1]],
    'cx=".34" cy=".28" r=".85"',
  );
  return circle(x, y, r, paint);
}

/** Falls to the right. */
export const groundShadow = (width: number, depth: number, length: number) => {
  const [w, d, l] = [width / 2, depth / 2, length / 2];
  return polygon(
    [
      project(-w, d),
      project(w, d),
      project(w + l, d - l),
      project(w + l, -d - l),
      project(-w + l, -d - l),
      project(-w, -d),
    ],
    '#27406B',
    'opacity=".22"',
  );
};

const GLASS: Record<Side, { day: [string, string]; lamplit: [string, string] }> = {
  left: { day: ['#D9F6FF', '#58BDF2'], lamplit: ['#FFF3C2', '#FFC65C'] },
  right: { day: ['#8CCBF2', '#3A7FCB'], lamplit: ['#FFDF9A', '#F09A3E'] },
};

export function pane(side: Side, x: number, y: number, width: number, height: number, lamplit = false): string {
  const frame = lamplit ? '#FFF7E6' : '#FFFFFF';
  const reflex = `M${short(x + width * 0.18)} ${short(y + height)}L${short(x + width * 0.62)} ${short(y)}h${short(width * 0.2)}L${short(x + width * 0.38)} ${short(y + height)}z`;
  return (
    rect(x - 2, y - 2, width + 4, height + 4, 3, side === 'left' ? frame : shaded(frame, 0.22)) +
    rect(x, y, width, height, 2, gradient(GLASS[side][lamplit ? 'lamplit' : 'day'])) +
    path(reflex, '#fff', `opacity="${side === 'left' ? 0.5 : 0.25}"`) +
    rect(x - 3, y + height + 1.5, width + 6, 3, 1.5, side === 'left' ? '#fff' : '#CFC6E6')
  );
}

/** A row of windows on both visible walls; `count` of them on the left one. */
export function windows(box: Box, count: number, share: number): string {
  const row = (side: Side) => {
    const length = side === 'left' ? box.width : box.depth;
    const number = Math.max(1, Math.round((count * length) / box.width));
    const gap = length / number;
    const width = gap * share;
    const panes = Array.from({ length: number }, (_, i) =>
      pane(side, gap * i + (gap - width) / 2, box.height * 0.2, width, box.height * 0.56),
    );
    return onWall(side, box, panes.join(''));
  };
  return row('left') + row('right');
}
