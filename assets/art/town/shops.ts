import { iconIn } from '../icons';
import { circle, ellipse, group, line, mix, path, rect, short, trace } from '../svg';
import { flatRoof, hipRoof } from './roofs';
import {
  type Box,
  centred,
  groundShadow,
  grown,
  onWall,
  pane,
  plot,
  project,
  type Side,
  shaded,
  solid,
  windows,
} from './solids';

/** Wall and accent. Plot n takes pair n % 8. */
export const PAIRS = [
  ['#FFE2B8', '#FF7A59'],
  ['#FFD9E4', '#F0629A'],
  ['#CFE6FF', '#4E8DF0'],
  ['#D6F2E2', '#2FA37F'],
  ['#E9DCFF', '#8B62E0'],
  ['#FFF0CC', '#F2A627'],
  ['#D3F1F5', '#2BA6BD'],
  ['#FFDCD2', '#D9524B'],
] as const;

export type Tier = 1 | 2 | 3 | 4;

export interface Shop {
  colours: readonly [wall: string, accent: string];
  /** Storeys, and how grand they are. */
  tier: Tier;
  roof: 'flat' | 'hip';
  /** An icon on the roof tells what is sold. Bright, solid ones are seen best. */
  sign?: string;
}

const GROUND_FLOOR = 60;
const SIDE = 124;

function awning(side: Side, length: number, colour: string): string {
  const count = Math.max(4, Math.round(length / 13));
  const stripe = length / count;
  const lean = side === 'left' ? -13 : 13;
  const stripes = Array.from({ length: count }, (_, i) => {
    const tone = i % 2 ? '#FFFFFF' : colour;
    const d = `M${short(i * stripe)} 3H${short((i + 1) * stripe)}L${short((i + 1) * stripe + lean)} 24a${short(stripe / 2)} ${short(stripe / 2.2)} 0 0 1 ${short(-stripe)} 0z`;
    return path(d, side === 'left' ? tone : shaded(tone, 0.2));
  });
  const shadow = path(`M2 7h${short(length - 4)}v19.7h${short(4 - length)}z`, '#2A2350', 'opacity=".22"');
  const edge = line(`M0 3h${short(length)}`, '#fff', 2, 'stroke-opacity=".6"');
  return shadow + stripes.join('') + edge;
}

function door(x: number, height: number, colour: string): string {
  return (
    rect(x - 3, 17, 32, height - 17, 3, '#FFF7E6') +
    rect(x, 20, 26, height - 20, 2, mix(colour, '#3B2A6B', 0.35)) +
    rect(x + 4, 24, 18, height - 36, 2, '#FFE3A0') +
    circle(x + 21, height - 14, 2, '#FFD25E')
  );
}

function shopfront(box: Box, accent: string): string {
  const { width, depth, height } = box;
  const display = width / 2 - 33;
  const front =
    pane('left', 10, 20, display, height - 32, true) +
    pane('left', width - 10 - display, 20, display, height - 32, true) +
    door(width / 2 - 13, height, accent);
  const flank =
    pane('right', 12, 20, depth - 24, height - 32, true) + rect(depth / 2 - 2, 18, 4, height - 28, 0, '#CDBFE0');
  return (
    onWall('left', box, front + awning('left', width, accent)) +
    onWall('right', box, flank + awning('right', depth, accent))
  );
}

/** Storey by storey; the fourth one steps back behind a terrace. */
function storeys({ colours: [wall, accent], tier }: Shop, base: Box): { drawn: string; top: Box } {
  const height = [40, 40, 33, 27][tier - 1]!;
  let floor = base;
  let z = base.z + base.height;
  let drawn = '';
  for (let storey = 1; storey < tier; storey++) {
    if (storey === 3) {
      drawn += flatRoof({ ...base, z }, wall);
      z += 8;
      floor = centred(SIDE * 0.7, SIDE * 0.7, height, z);
    }
    const room = { ...floor, z: z + 4, height };
    drawn +=
      solid({ ...grown(floor, 2), z, height: 4 }, accent) +
      solid(room, wall) +
      windows(room, storey === 3 ? 2 : 3, 0.56);
    z += height + 4;
  }
  return { drawn, top: { ...floor, z, height: 0 } };
}

const roofSign = (sign: string, roofTop: number) =>
  ellipse(8, 12 - roofTop, 31.3, 10.1, '#27203F', 'opacity=".28"') + iconIn(sign, [-46, 12 - roofTop - 85.6, 92, 92]);

/** The origin is the middle of its plot. */
export function shop(look: Shop): string {
  const [wall, accent] = look.colours;
  const base = centred(SIDE, SIDE, GROUND_FLOOR, 5);
  const { drawn, top } = storeys(look, base);
  const hip = look.roof === 'hip';
  const roofHeight = hip ? top.width * 0.46 : 9;
  return (
    groundShadow(SIDE, SIDE, 30 + 12 * look.tier) +
    solid(centred(SIDE + 16, SIDE + 16, 5), '#EDE3CE') +
    solid(base, wall) +
    drawn +
    shopfront(base, accent) +
    (hip ? hipRoof(top, roofHeight, accent) : flatRoof(top, accent)) +
    (look.sign ? roofSign(look.sign, top.z + roofHeight) : '')
  );
}

/** The plot that can be built next: sand, fence, bricks and planks. */
export function site(): string {
  const half = SIDE / 2;
  const edge = half - 4;
  const steps = [0, 1, 2, 3, 4].map(i => -edge + (i * (SIDE - 8)) / 4);
  const post = (x: number, y: number) => solid({ x: x - 2, y: y - 2, z: 0, width: 4, depth: 4, height: 16 }, '#F5B63A');
  const rail = (x: number, y: number) => line(trace([project(x, y, 11), project(edge, edge, 11)]), '#FFD873', 4);
  const heap = (x: number, y: number, z: number, width: number, depth: number, height: number, colour: string) =>
    solid({ x, y, z, width, depth, height }, colour);
  return (
    solid(centred(SIDE + 16, SIDE + 16, 5), '#EDE3CE') +
    plot(half, half, '#D9B98A', 5) +
    plot(half - 8, half - 8, '#C9A473', 5) +
    group(
      'translate(0 -5)',
      heap(-34, -34, 0, 30, 14, 9, '#E8805A') +
        heap(-30, -32, 9, 24, 11, 8, '#F09A70') +
        heap(4, -30, 0, 26, 26, 18, '#C99A5B') +
        heap(-30, 8, 0, 44, 8, 7, '#F3D089') +
        heap(-28, 16, 0, 44, 8, 7, '#E9BF70') +
        steps.map(x => post(x, edge)).join('') +
        steps
          .slice(0, -1)
          .reverse()
          .map(y => post(edge, y))
          .join('') +
        rail(-edge, edge) +
        rail(edge, -edge),
    )
  );
}

/** A plot that is still for sale. */
export const vacant = () =>
  plot(74, 74, '#EDE3CE') +
  plot(68, 68, '#97CF55') +
  groundShadow(30, 6, 10) +
  rect(-2.5, -44, 5, 44, 1.5, '#8A5A2B') +
  rect(-30, -72, 60, 36, 5, '#7A4526') +
  rect(-27, -69, 54, 30, 4, '#F3D089') +
  iconIn('locked', [-13, -67, 26, 26]);
