import { reg } from '../../core/registry';
import type { Vec2 } from '../../engine';
import { FIRST_BUILDING, PLOT_STEP } from '../../player/buildings';
import { num } from '../../player/values';
import { size } from '../../ui/kit/look';
import { LOTS } from './streets';

/** The first shops stand side by side, later ones in pairs with parks between them. */
const isBuiltOn = (_: unknown, index: number) => index < 5 || index % 4 < 2;

/** Wholly in view, and not in front of the mansion. */
const sites = LOTS.filter(({ x, y }) => Math.abs(x) < 215 && y < -1100);

const COUNT = 30;

/** Right of the buttons at the edge of the window. */
export const LEFT = 8 + size.iconButton - 750 / 2;

/** Where each building stands, by its id, from top to bottom. */
export const PLOTS: ReadonlyMap<number, Vec2> = new Map(
  sites
    .filter(isBuiltOn)
    .slice(0, COUNT)
    .map(({ x, y }, index) => [FIRST_BUILDING + PLOT_STEP * index, { x, y }]),
);

/** The last plot on the first page of the map. */
export const pageEnd = (): number => num(reg.db.UNLOCK_SPACE_BUILD_ID) || 202500;

export const getBuildPageIndex = (buildingId: number): number => (buildingId > pageEnd() ? 2 : 1);

const taken = new Set([...PLOTS.values()].map(({ y }) => y));

/** What lies between the streets below the mansion, and nobody builds on. */
export const PARKS: readonly Vec2[] = LOTS.filter(({ y }) => y < -950 && y > -8700 && !taken.has(y));

/** Where the houses around the mansion stand, by their nodes. */
export const HOUSES = {
  collegeBut: { x: -210, y: -405 },
  fameBut: { x: 200, y: -410 },
  vehicleBut: { x: -225, y: -880 },
  huiyizhongxin: { x: 200, y: -858 },
};

/**
 * Where visitors wait: on lawns and pavements, each with room for his mark, and none before the airship, a house's name or
 * the mark of a shop. They come to the upper end of the town, which every player can see.
 */
// biome-ignore format: one row of the town a line
export const SPOTS: readonly Vec2[] = [
  [105, -385],
  [205, -640],
  [-88, -790],
  [-158, -985], [-95, -975], [-20, -975], [54, -975],
  [-225, -1076], [-150, -1103], [-15, -1090], [54, -1110],
  [-251, -1250], [235, -1275], [-8, -1432],
  [245, -1500], [-232, -1508], [13, -1672], [245, -1775],
].map(([x = 0, y = 0]) => ({ x, y }));
