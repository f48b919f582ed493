import type { Vec2 } from '../../engine';
import { LOTS } from './streets';

/** The first shops stand side by side, later ones in pairs with parks between them. */
const isBuiltOn = (_: unknown, index: number) => index < 5 || index % 4 < 2;

/** Wholly in view, and not in front of the mansion. */
const sites = LOTS.filter(({ x, y }) => Math.abs(x) < 215 && y < -1100);

const COUNT = 30;

/** Where each building stands, by its id, from top to bottom. */
export const PLOTS: ReadonlyMap<number, Vec2> = new Map(
  sites
    .filter(isBuiltOn)
    .slice(0, COUNT)
    .map(({ x, y }, index) => [200100 + 100 * index, { x, y }]),
);

const taken = new Set([...PLOTS.values()].map(({ y }) => y));

/** Everything between the streets that nobody builds on. */
export const PARKS: readonly Vec2[] = LOTS.filter(({ y }) => y < -950 && !taken.has(y));
