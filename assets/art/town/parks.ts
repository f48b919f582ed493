import { AREAS } from '../../../src/ui/anchors';
import { iconIn } from '../icons';
import { type Picture, picture } from '../picture';
import { circle, ellipse, gradient, line, path, placed, rect, short } from '../svg';
import { bush, fountain, LEAVES, tree } from './greenery';
import { centred, dots, plot, polygon, project, shaded, solid } from './solids';

/** Each body at its place on the ground, those behind first. */
const standing = (...bodies: [x: number, y: number, body: string][]) =>
  bodies
    .sort((a, b) => a[0] + a[1] - b[0] - b[1])
    .map(([x, y, body]) => placed(...project(x, y), 1, body))
    .join('');

const grove = () =>
  polygon([project(-80, 16), project(80, 16), project(80, 32), project(-80, 32)], '#EFE0B8') +
  standing(
    [-62, -58, tree()],
    [-16, -66, tree(LEAVES[1])],
    [34, -52, tree(LEAVES[2])],
    [70, -20, tree()],
    [-66, -14, tree(LEAVES[2])],
    [-22, -20, bush('#FF9EBE')],
    [-58, 62, tree(LEAVES[1])],
    [4, 66, tree()],
    [56, 60, bush('#FFE27A')],
  );

const lily = (x: number, y: number) => ellipse(x, y, 9, 4.5, '#6CC755') + circle(x + 2, y - 3, 3, '#FF9EBE');

const pond = () =>
  ellipse(0, 4, 104, 48, '#FBF6E8') +
  ellipse(0, 4, 97, 43, '#2E93D0') +
  ellipse(0, 7, 95, 41, gradient(['#9BE3FF', '#49B9F2'])) +
  line('M-52 2q10-6 20 0t20 0M20 22q8-5 16 0t16 0', '#E4F8FF', 3) +
  lily(-58, 18) +
  lily(52, -6) +
  iconIn('duck', [-14, -26, 44, 44]) +
  standing(
    [-70, -64, tree()],
    [-40, -76, tree(LEAVES[1])],
    [72, -66, tree(LEAVES[2])],
    [-74, 62, bush('#FFE27A')],
    [70, 70, bush('#FF9EBE')],
  );

const pitch = () => {
  const mark = (points: [number, number][]) =>
    `<polygon points="${dots(points.map(([x, y]) => project(x, y)))}" fill="none" stroke="#fff" stroke-opacity=".85" stroke-width="3" stroke-linejoin="round"/>`;
  const box = (x: number, y: number, toX: number, toY: number) =>
    mark([
      [x, y],
      [toX, y],
      [toX, toY],
      [x, toY],
    ]);
  return (
    plot(84, 62, '#7BC94A') +
    [-63, -21, 21, 63].map(x => polygon(stripe(x), '#8AD656')).join('') +
    box(-76, -54, 0, 54) +
    box(0, -54, 76, 54) +
    box(-76, -24, -54, 24) +
    box(54, -24, 76, 24) +
    ellipse(0, 0, 24, 12, 'none', 'stroke="#fff" stroke-opacity=".85" stroke-width="3"') +
    iconIn('soccer-ball', [12, -2, 20, 20]) +
    standing([-76, -78, tree()], [10, -80, bush()], [78, -76, tree(LEAVES[2])], [-78, 78, tree(LEAVES[1])])
  );
};
const stripe = (x: number) => [
  project(x - 10.5, -62),
  project(x + 10.5, -62),
  project(x + 10.5, 62),
  project(x - 10.5, 62),
];

const BEDS = ['#FF8FB4', '#FFD25E', '#B893F5', '#FF7A59'];

const garden = () => {
  const bed = (x: number, y: number, colour: string) => {
    const flowers = Array.from({ length: 12 }, (_, i) => {
      const [left, top] = project(x - 21 + (i % 4) * 14, y - 18 + Math.floor(i / 4) * 18, 8);
      return circle(left, top, 5.4, colour) + circle(left - 1, top - 1, 1.8, '#FFF6CF');
    });
    return placed(...project(x, y), 1, solid(centred(66, 62, 5), '#57B845')) + flowers.join('');
  };
  return (
    plot(84, 84, '#F3E7C6') +
    bed(-42, -42, BEDS[0]!) +
    bed(42, -42, BEDS[1]!) +
    bed(-42, 42, BEDS[2]!) +
    bed(42, 42, BEDS[3]!) +
    placed(0, 4, 0.62, fountain())
  );
};

const parasol = (colour: string) =>
  ellipse(8, 3, 30, 12, '#27406B', 'opacity=".2"') +
  rect(-20, -14, 40, 5, 2.5, '#FFFDF6') +
  rect(-2, -60, 4, 60, 2, '#8A5A2B') +
  path('M-36-44Q0-92 36-44Q18-50 0-44Q-18-50-36-44z', colour) +
  path('M-13-46Q0-84 13-46Q0-42-13-46z', '#FFFFFF') +
  path('M0-68Q26-62 36-44Q18-50 0-44z', shaded(colour, 0.4), 'opacity=".35"');

const terrace = () =>
  plot(84, 84, '#EFE6CF') +
  plot(78, 78, '#F8F1DF') +
  standing(
    [-44, -44, parasol('#FF7A59')],
    [36, -48, parasol('#4E8DF0')],
    [-46, 36, parasol('#2FA37F')],
    [38, 38, parasol('#F0629A')],
    [-82, 82, bush('#FF9EBE')],
    [82, -82, bush('#FFE27A')],
    [-80, -80, tree()],
  );

const playground = () =>
  plot(80, 80, '#FBF6E8') +
  plot(75, 75, '#F3D9A0') +
  ellipse(-40, 8, 40, 12, '#27406B', 'opacity=".18"') +
  iconIn('playground-slide', [-88, -76, 92, 92]) +
  ellipse(54, 20, 34, 10, '#27406B', 'opacity=".18"') +
  iconIn('carousel-horse', [16, -52, 78, 78]) +
  standing([-82, -80, tree(LEAVES[2])], [-86, 80, bush('#FFE27A')], [82, 84, tree(LEAVES[1])]);

const PARKS = [grove, pond, pitch, garden, terrace, playground];

/** What lies between the shops: "park1" to "park6". */
export const parks = Object.fromEntries(
  PARKS.map((park, index) => [`park${index + 1}`, (): Picture => picture(park(), AREAS.park)]),
);

/** A piece of road and what lies beside it, drawn flat; the map turns it. Soft edges stay smooth when they are turned. */
export const strips = {
  pavement: (): Picture => strip(64, '#EFE6CF'),
  kerb: (): Picture => strip(44, '#FBF6E8'),
  asphalt: (): Picture => strip(36, '#B3B7D3'),
  lane: (): Picture => picture(Array.from({ length: 6 }, (_, i) => dash(short(4 + i * 32))).join(''), [0, 0, 192, 6]),
};

const dash = (x: number) => path(`M${x} 1h16l3 4h-16z`, '#FFFFFF', 'opacity=".75"');

const strip = (thickness: number, colour: string): Picture => {
  const soft = 1.5 / thickness;
  const fill = gradient([
    [colour, 0, 0.02],
    [colour, soft],
    [colour, 1 - soft],
    [colour, 1, 0.02],
  ]);
  return picture(rect(0, 0, 16, thickness, 0, fill), [0, 0, 16, thickness]);
};
