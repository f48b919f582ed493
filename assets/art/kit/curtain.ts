import { circle, gradient, mix, path, rect } from '../svg';
import { color, type Pieces, piece } from './pieces';

const { moor, brass } = color;

/** One bow of the valance with the fold to each side of its middle; the next one continues it. */
const [WIDTH, HEIGHT] = [160, 1334];
/** Where the valance hangs lowest, and between two bows. */
const [LOW, HIGH] = [168, 112];

const ACROSS = 'x2="1" y2="0"';

/** Lit from the left, so the light lies left of each fold's middle. */
const fold = (x: number, width: number) => {
  const [light, dark] = [mix(moor.deep, moor.base, 0.3), mix(moor.night, moor.deep, 0.1)];
  return rect(x, 0, width, HEIGHT, 0, gradient([dark, [light, 0.36], [moor.deep, 0.56], dark], ACROSS));
};

const bow = (by: number) => `${WIDTH} ${HIGH + by}Q${WIDTH * 0.75} ${LOW + by} ${WIDTH / 2} ${LOW + by}T0 ${HIGH + by}`;
const valance = (by: number, fill: string, more = '') => path(`M0 0H${WIDTH}L${bow(by)}z`, fill, more);

/** Hangs beside a page in a window that is wider than it. */
function curtain() {
  const folds = fold(0, 44) + fold(44, 36) + fold(80, 46) + fold(126, 34);
  const shade = gradient([
    ['#06201F', 0, 0.5],
    ['#06201F', 0.3, 0],
    ['#06201F', 0.7, 0],
    ['#06201F', 1, 0.5],
  ]);
  const tassels = [0, WIDTH].map(x => circle(x, HIGH + 12, 11, brass.deep) + circle(x - 2, HIGH + 9, 6, brass.light));
  return piece(
    WIDTH,
    HEIGHT,
    folds +
      rect(0, 0, WIDTH, HEIGHT, 0, shade) +
      valance(26, '#06201F', 'opacity=".35"') +
      valance(10, gradient([[brass.base, 0.6], brass.deep])) +
      valance(0, gradient([mix(moor.base, moor.deep, 0.4), moor.deep])) +
      path(`M${bow(-14)}`, 'none', `stroke="${moor.light}" stroke-width="3" opacity=".35"`) +
      tassels.join(''),
  );
}

/** The cord along the edge that the page is seen through. */
const cord = () =>
  piece(
    12,
    16,
    rect(0, 0, 12, 16, 0, gradient([brass.edge, [brass.light, 0.4], brass.deep], ACROSS)) +
      path('M0 11L12 3v4L0 15z', brass.edge, 'opacity=".5"'),
  );

export const curtains: Pieces = {
  curtain: { ...curtain(), resolution: 1, alone: true },
  cord: { ...cord(), alone: true },
};
