import { iconIn } from '../icons';
import { circle, clipped, ellipse, gradient, group, line, path, placed, rect, shape, short } from '../svg';
import { bush, fountain } from './greenery';
import { hipRoof } from './roofs';
import {
  type Box,
  centred,
  face,
  groundShadow,
  grown,
  onWall,
  polygon,
  project,
  shaded,
  solid,
  sphere,
  windows,
} from './solids';

const WALL = '#FFF3DC';
const GOLD = '#FFC845';

/** The roof tells how far the owner has come. */
const ROOFS = { 1: '#C9744A', 2: '#4E8DF0', 3: '#2E9A8C', 4: '#8B62E0' } as const;
export type Stage = keyof typeof ROOFS;

interface Plan {
  house: Box;
  floors: number;
  dome: boolean;
}

const PLANS: Record<Stage, Plan> = {
  1: { house: centred(172, 100, 58), floors: 1, dome: false },
  2: { house: centred(208, 106, 58), floors: 1, dome: true },
  3: { house: centred(248, 112, 58), floors: 2, dome: true },
  4: { house: centred(248, 112, 58), floors: 3, dome: true },
};

const cornice = (box: Box, z: number) => solid({ ...grown(box, 3), z, height: 5 }, GOLD);

function floorsOf({ house, floors }: Plan): { drawn: string; top: number } {
  let z = 6;
  let drawn = '';
  for (let floor = 0; floor < floors; floor++) {
    const room = { ...house, z, height: floor ? 46 : 58 };
    z += room.height;
    drawn += solid(room, WALL) + windows(room, Math.round(house.width / 35), 0.5) + cornice(house, z);
    z += 5;
  }
  return { drawn, top: z };
}

function lantern(z: number): string {
  const room = { ...centred(32, 32, 30), z };
  const [x, y] = project(0, 0, z + 34);
  return (
    solid(room, WALL) +
    windows(room, 1, 0.5) +
    solid({ ...grown(room, 3), z: z + 30, height: 4 }, GOLD) +
    placed(
      x,
      y,
      1,
      clipped(rect(-30, -40, 60, 48, 0, '#fff'), sphere(0, 0, 24, GOLD)) +
        ellipse(0, 7, 23, 7, '#D98A1E', 'opacity=".35"') +
        rect(-1.5, -52, 3, 30, 1.5, '#8A5A2B') +
        path('M1-52q13 4 24-1v13q-11 6-24 1z', '#FF6B57'),
    )
  );
}

function porch(front: number, roof: string): string {
  const [x, width, depth] = [-42, 84, 40];
  const part = (dx: number, dy: number, z: number, w: number, d: number, height: number, colour: string) =>
    solid({ x: x + dx, y: front + dy, z, width: w, depth: d, height }, colour);
  const columns = [0, 1, 2, 3].map(i => part(4 + (i * (width - 16)) / 3, depth - 6, 14, 8, 8, 52, '#FFFFFF'));
  const edge = front + depth + 8;
  const [left, right, tip] = [project(x - 6, edge, 74), project(-x + 6, edge, 74), project(0, edge, 106)];
  const gable =
    face([right, project(-x + 6, front, 74), project(0, front, 106), tip], shaded(roof, 0.2), shaded(roof, 0.12)) +
    face([left, right, tip], '#FFFDF6', '#FFFDF6', 3) +
    line(shape([left, tip, right]), GOLD, 5) +
    group(
      `matrix(1 .5 0 1 ${short(tip[0])} ${short(tip[1] + 21)})`,
      circle(0, 0, 7.5, GOLD) + circle(0, 0, 4, '#FFEDB8'),
    );
  return (
    part(-6, 0, 6, width + 12, depth + 14, 4, '#F7EEDB') +
    part(0, 0, 10, width, depth + 6, 4, '#FFF8EA') +
    columns.join('') +
    part(-3, 0, 66, width + 6, depth + 5, 8, WALL) +
    gable
  );
}

const entrance = (width: number) =>
  rect(width / 2 - 19, 10, 38, 48, 4, '#FFFFFF') +
  rect(width / 2 - 14, 15, 28, 43, 3, '#9A5535') +
  rect(width / 2 - 1, 15, 2, 43, 0, '#6B3320');

function frontGarden(edge: number, front: number): string {
  const bed = (from: number, to: number) =>
    polygon(
      [
        project(from, front + 8, 6),
        project(to, front + 8, 6),
        project(to, front + 82, 6),
        project(from, front + 82, 6),
      ],
      '#A9DF68',
    );
  const [near, far] = ['#FFE27A', '#FF8FB4'];
  const shrubs: [x: number, y: number, blossom?: string][] = [
    [edge + 10, 22, far],
    [edge + 44, 22, near],
    [74, 22, near],
    [-edge - 16, 22, far],
    [edge + 2, 66],
    [edge + 40, 70],
    [64, 70],
    [-edge - 10, 66],
  ];
  return (
    bed(edge - 14, -36) +
    bed(36, 14 - edge) +
    shrubs
      .map(([x, y, blossom]) => {
        const [left, top] = project(x, front + y, 6);
        return placed(left, top, 0.95, bush(blossom));
      })
      .join('')
  );
}

/** The player's house. It grows from a villa into a palace. */
export function mansion(stage: Stage): string {
  const plan = PLANS[stage];
  const { house } = plan;
  const roof = ROOFS[stage];
  const front = house.y + house.depth;
  const { drawn, top } = floorsOf(plan);
  const garden = {
    x: house.x - 22,
    y: house.y - 16,
    z: 0,
    width: house.width + 44,
    depth: house.depth + 104,
    height: 6,
  };
  return (
    groundShadow(house.width, house.depth, 70) +
    solid(garden, '#EFE6D2') +
    drawn +
    hipRoof({ ...house, z: top }, 56, roof, house.width - house.depth) +
    (plan.dome ? lantern(top + 40) : '') +
    onWall('left', { ...house, z: 6, height: 58 }, entrance(house.width)) +
    frontGarden(house.x, front) +
    porch(front, roof)
  );
}

const pedestal = (size: number, height: number) => solid(centred(size, size, height), '#F7EEDB');

const onPedestal = (size: number, height: number, icon: string) =>
  pedestal(size, height) + iconIn(icon, [-30, -height - 56, 60, 60]);

/** What stands on the lawn to the left. The taste of the owner grows as well. */
export const STATUES: Record<Stage, () => string> = {
  1: () => pedestal(30, 8) + sphere(0, -26, 17, '#57B845') + sphere(0, -48, 12, '#6CC755'),
  2: () => fountain(),
  3: () => onPedestal(40, 18, 'ringed-planet'),
  4: () => onPedestal(44, 24, 'trophy'),
};

function pool(reachX: number, reachY: number): string {
  const basin = (inset: number, z: number, fill: string) =>
    polygon(
      [
        project(inset - reachX, inset - reachY, z),
        project(reachX - inset, inset - reachY, z),
        project(reachX - inset, reachY - inset, z),
        project(inset - reachX, reachY - inset, z),
      ],
      fill,
    );
  const wave = line(`M${short(-reachX * 0.4)} 2q8-5 16 0t16 0`, '#E4F8FF', 3);
  return basin(0, 0, '#FFFDF6') + basin(6, 0, '#2E93D0') + basin(6, -3, gradient(['#9BE3FF', '#49B9F2'])) + wave;
}

const parasol = (x: number, y: number, colour: string) =>
  group(
    `translate(${x} ${y})`,
    rect(-1.2, -34, 2.4, 34, 1, '#8A5A2B') +
      path('M-20-28Q0-56 20-28Q10-32 0-28Q-10-32-20-28z', colour) +
      path('M-7-30Q0-52 7-30Q0-26-7-30z', '#FFFFFF'),
  );

/** What stands to the right: from a hedge to a pool. */
export const COMFORTS: Record<Stage, () => string> = {
  1: () => bush('#FF8FB4') + group('translate(26 12)', bush('#FFE27A')),
  2: () => pool(30, 20),
  3: () => pool(44, 26),
  4: () => pool(44, 26) + parasol(38, -6, '#F0629A') + parasol(-40, 6, '#E89A43'),
};
