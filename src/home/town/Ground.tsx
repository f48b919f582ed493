import { Picture } from '../../ui/kit';
import { standing } from '../../ui/standing';
import { PARKS, PLOTS } from './plots';
import { LOTS, type Lot, onMap, STREETS, type Street } from './streets';

/** Streets run one across for every two up or down. */
const SLOPE = (Math.atan(0.5) * 180) / Math.PI;
const turn = (along: Street['along']) => (along === 'x' ? SLOPE : -SLOPE);

/** From the middle of one street to that of another, and a little further. */
const Strip = ({ look, height, along, from, to }: Street & { look: string; height: number }) => (
  <Picture
    path={`town/${look}`}
    x={(from.x + to.x) / 2}
    y={(from.y + to.y) / 2}
    width={Math.hypot(to.x - from.x, to.y - from.y) + 14}
    height={height}
    rotation={turn(along)}
  />
);

/** What lies lower comes first, so that crossings need no pictures of their own. */
const LAYERS = { pavement: 64, kerb: 44, asphalt: 36 };

const Streets = () => (
  <>
    {Object.entries(LAYERS).map(([look, height]) =>
      STREETS.map(street => <Strip look={look} height={height} {...street} />),
    )}
  </>
);

/** The white dashes of the two streets behind a lot. */
const Lanes = ({ x, y, size }: Lot) => (
  <>
    {(['x', 'y'] as const).map(along => {
      const across = along === 'x' ? onMap(0, -size.y / 2) : onMap(-size.x / 2, 0);
      return (
        <Picture
          path="town/lane"
          x={x + across.x}
          y={y + across.y}
          width={size[along] * 1.12 - 64}
          height={6}
          rotation={turn(along)}
          scaleY={along === 'x' ? 1 : -1}
        />
      );
    })}
  </>
);

const KINDS = 6;
const TREES = [
  { x: -166, y: 6 },
  { x: 166, y: 6 },
];

export const Ground = () => (
  <>
    <Streets />
    {LOTS.map(lot => (
      <Lanes {...lot} />
    ))}
    {PARKS.map(({ x, y }, index) => (
      <Picture path={`town/park${(index % KINDS) + 1}`} x={x} y={y} {...standing('park')} />
    ))}
    {[...PLOTS.values()].map(({ x, y }, index) => (
      <>
        <Picture path="town/vacant" x={x} y={y} {...standing('site')} />
        {TREES.map((tree, side) => (
          <Picture path={`town/tree${((index + side) % 3) + 1}`} x={x + tree.x} y={y + tree.y} {...standing('tree')} />
        ))}
      </>
    ))}
  </>
);
