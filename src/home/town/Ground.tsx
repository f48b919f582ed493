import { part, Sprite } from '../../engine';
import { anchorOf } from '../../ui/anchors';
import { Picture } from '../../ui/kit';
import { HOUSES, PARKS, PLOTS } from './plots';
import { EDGE, LOTS, type Lot, onMap, STREETS, type Street } from './streets';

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

/** On the lawns around the mansion. */
// biome-ignore format: by what grows there
const GREENERY = {
  tree1: [[-300, -560], [262, -560], [-60, -390], [20, -365], [-330, -640], [120, -480], [300, -640]],
  tree2: [[-150, -470], [235, -690], [-20, -410], [-120, -230], [150, -200], [-340, -820]],
  tree3: [[-290, -720], [300, -760], [70, -420], [-330, -300], [330, -330]],
  bush: [[-225, -600], [205, -640], [60, -800], [-120, -815], [140, -770], [-70, -830]],
};

export const Ground = () => (
  <>
    <Streets />
    {LOTS.map(lot => (
      <Lanes {...lot} />
    ))}
    {PARKS.map(({ x, y }, index) => (
      <Picture path={`town/park${(index % KINDS) + 1}`} x={x} y={y} {...anchorOf('park')} />
    ))}
    {Object.values(HOUSES).map(place => (
      <Picture path="town/park4" {...place} {...anchorOf('park')} />
    ))}
    {Object.entries(GREENERY).flatMap(([kind, places]) =>
      places.map(([x, y]) => (
        <Picture path={`town/${kind}`} x={x} y={y} {...anchorOf(kind === 'bush' ? 'bush' : 'tree')} />
      )),
    )}
    <Picture path="town/castle" x={102} y={-8320} scaleX={0.8} scaleY={0.8} {...anchorOf('castle')} />
    {[...PLOTS].map(([id, { x, y }], index) => (
      <>
        <Picture name={`lot${id}`} path="town/vacant" x={x} y={y} {...anchorOf('site')} />
        {TREES.map((tree, side) => (
          <Picture path={`town/tree${((index + side) % 3) + 1}`} x={x + tree.x} y={y + tree.y} {...anchorOf('tree')} />
        ))}
      </>
    ))}
  </>
);

/** Only wide windows show them. */
export const Woods = () => (
  <>
    {[-1, 1].map(side => (
      <>
        <Trees path="town/woods" x={side * (EDGE + 820)} width={1600} />
        <Trees path="town/woodside" x={side * (EDGE + 10) + 10} width={180} />
      </>
    ))}
  </>
);

/** From above the map to below it. */
const Trees = ({ path, ...place }: { path: string; x: number; width: number }) => (
  <node
    {...place}
    y={480}
    height={9840}
    anchorY={1}
    parts={[part(Sprite, { path, tiled: true, sizeMode: 'custom' })]}
  />
);
