import { words } from '../lettering';
import { type Picture, picture } from '../picture';
import { SCENE } from '../scenery';
import {
  type Area,
  beams,
  circle,
  clipped,
  ellipse,
  gradient,
  group,
  line,
  path,
  placed,
  radial,
  rect,
  rim,
} from '../svg';
import { tree } from '../town/greenery';
import { type Folder, folder } from './folder';

const [, , WIDTH, HEIGHT] = SCENE;

/** Where the two halves of a duel meet, from left to right. */
const [LEFT, RIGHT] = [945, 670] as const;

const light = (x: number, y: number) => {
  const glow = radial(
    [
      ['#fff', 0, 0.2],
      ['#fff', 1, 0],
    ],
    `gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="600"`,
  );
  return (
    path(beams(x, y, 620, 5), glow) +
    ellipse(
      x,
      y,
      330,
      330,
      radial([
        ['#fff', 0, 0.34],
        ['#fff', 1, 0],
      ]),
    )
  );
};

const streaks = (x: number, y: number) =>
  [0, 1, 2, 3, 4].map(i => line(`M${x + i * 130} ${y + (i % 3) * 90}l-90 300`, '#fff', 9, 'opacity=".09"')).join('');

const within = (shape: string, body: string) => clipped(path(shape, '#fff'), body);

/** The rival's red above. */
function redHalf(): string {
  const upper = `M0 0H${WIDTH}V${RIGHT}L0 ${LEFT}z`;
  const red = gradient(['#FF9B6E', '#E0566A', '#C33A55'], 'x1="1" y1="0" x2="0" y2="1"');
  return within(upper, path(upper, red) + light(530, 540) + streaks(120, 180));
}

/** One's own teal below, with the border between the two. */
function tealHalf(): string {
  const lower = `M0 ${LEFT}L${WIDTH} ${RIGHT}V${HEIGHT}H0z`;
  const border = `M-20 ${LEFT + 7}L${WIDTH + 20} ${RIGHT - 7}`;
  const teal = gradient(['#41B5A8', '#1E8398', '#125487'], 'x2=".7" y2="1"');
  return (
    within(lower, path(lower, teal) + light(215, 1120) + streaks(300, 1180)) +
    line(border, '#FFF3D0', 34) +
    line(border, '#FFC33A', 20)
  );
}

const ground = (drawn: string): Picture => ({ ...picture(drawn, SCENE), resolution: 1 });

const versus = () =>
  picture(
    circle(80, 86, 74, '#5A2A10', 'opacity=".3"') +
      circle(80, 80, 76, '#FFFDF4') +
      circle(80, 80, 69, gradient(['#FFD873', '#E58A1E'])) +
      group('rotate(-8 80 80)', words('VS', 80, 80, 72, { edge: '#A9560F' })),
    [0, 0, 160, 164],
  );

const MEADOW: Area = [0, 0, 638, 324];

const puff = (x: number, y: number) =>
  `<g opacity=".88">${ellipse(x, y, 52, 16, '#fff')}${circle(x + 26, y - 14, 25, '#fff')}</g>`;

/** Behind a building or a car that is shown by itself. */
function meadow(): Picture {
  const trees: [x: number, y: number, scale: number][] = [
    [55, 282, 1],
    [104, 254, 1.28],
    [548, 260, 1.18],
  ];
  const drawn =
    rect(0, 0, 638, 324, 0, gradient(['#7FD2F5', '#D5F2EC'])) +
    [puff(96, 72), puff(536, 106)].join('') +
    path('M0 202C90 172 170 162 240 163S420 188 500 183 600 168 638 155V324H0z', '#8FD161') +
    path('M0 237C110 219 210 214 300 222S460 246 530 243 610 232 638 226V324H0z', '#A5DC62') +
    trees.map(([x, y, scale]) => placed(x, y, scale, tree())).join('');
  return picture(clipped(rect(0, 0, 638, 324, 26, '#fff'), drawn) + rim(2.5, 2.5, 633, 319, 24, '#fff', 5), MEADOW);
}

/** Grounds that layouts name: "stage/duel". The rival stands behind "stage/duelFront", which hides his lower edge. */
export const stages: Folder = folder({
  duel: () => ground(redHalf() + tealHalf()),
  duelFront: () => ground(tealHalf()),
  versus,
  meadow,
});
