/** What monsters are put together from: faces, limbs, and what they carry. */
import { iconIn } from '../icons';
import { circle, clipped, ellipse, group, line, mix, path, radial, rect, short } from '../svg';

export const dark = (colour: string, share = 0.4) => mix(colour, '#3A1D6B', share);

export const skin = (colour: string, place = 'cx=".34" cy=".24" r=".95"') =>
  radial([mix(colour, '#FFFFFF', 0.5), [colour, 0.46], [dark(colour), 1]], place);

export const gleam = (x: number, y: number, rx: number, ry: number, turn: number) =>
  group(`rotate(${turn} ${x} ${y})`, ellipse(x, y, rx, ry, '#FFFFFF', 'opacity=".42"'));

export const eye = (x: number, y: number, r: number, iris: string, aside: number) =>
  circle(x, y + r * 0.08, r * 1.06, '#3A1D6B', 'opacity=".28"') +
  circle(x, y, r, radial(['#FFFFFF', ['#FFFFFF', 0.7], ['#D9D2EE', 1]])) +
  circle(x + r * aside, y + r * 0.12, r * 0.58, radial([mix(iris, '#FFFFFF', 0.4), iris], 'cy=".8"')) +
  circle(x + r * aside, y + r * 0.12, r * 0.32, '#2A1438') +
  circle(x + r * (aside - 0.2), y - r * 0.14, r * 0.2, '#FFFFFF');

/** An angry brow: its inner end hangs lower. */
export const brow = (x: number, y: number, half: number, fall: number, colour: string, width = 15) =>
  line(`M${x - half} ${y - fall}L${x + half} ${y + fall}`, colour, width);

/** A wide mouth with teeth above, and fangs at both ends. */
export function grin(x: number, y: number, half: number, deep: number): string {
  const d = `M${x - half} ${y}Q${x} ${y + deep * 0.34} ${x + half} ${y}Q${short(x + half * 0.72)} ${y + deep} ${x} ${y + deep}T${x - half} ${y}z`;
  const tooth = half / 4;
  const teeth = Array.from({ length: 8 }, (_, i) =>
    rect(x - half + i * tooth + 1, y - 12, tooth - 2, 12 + deep * (i % 7 ? 0.38 : 0.6), 4, '#FFFDF4'),
  ).join('');
  return (
    path(d, '#4B1230') +
    clipped(path(d, '#fff'), ellipse(x, y + deep, half * 0.6, deep * 0.42, '#F0586E') + teeth) +
    path(d, 'none', 'stroke="#3A1030" stroke-width="5" stroke-linejoin="round"')
  );
}

export const scowl = (x: number, y: number, half: number, bend: number) =>
  line(`M${x - half} ${y}Q${x} ${y - bend} ${x + half} ${y}`, '#3A1030', 11);

export const limb = (d: string, colour: string, width: number) =>
  line(d, dark(colour, 0.34), width) + line(d, colour, width - 9, 'transform="translate(-2 -3)"');

export const fist = (x: number, y: number, r: number, colour: string) => circle(x, y, r, skin(colour));

export const feet = (apart: number, colour: string) =>
  [-1, 1].map(side => ellipse(side * apart, 0, 48, 20, skin(dark(colour, 0.2)))).join('');

export const held = (name: string, x: number, y: number, side: number, turn = 0) =>
  group(`rotate(${turn} ${x} ${y})`, iconIn(name, [x - side / 2, y - side / 2, side, side]));
