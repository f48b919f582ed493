/*
 * Tells where prizes float, as offsets from a common point. One to eight have hand-set places; any
 * other count is laid out by inRows, in rows of four.
 */
import type { Vec2 } from '../engine';

type Place = readonly [x: number, y: number];

/** Where so many prizes float over their gift. */
const PLACES: Record<number, readonly Place[]> = {
  1: [[0, 0]],
  2: [
    [-80, 0],
    [80, 0],
  ],
  3: [
    [-138, 50],
    [0, 0],
    [138, 50],
  ],
  4: [
    [-138, 50],
    [0, 0],
    [138, 50],
    [0, 140],
  ],
  5: [
    [-70, 0],
    [70, 0],
    [-140, 100],
    [0, 200],
    [140, 100],
  ],
  6: [
    [-70, 0],
    [70, 0],
    [-140, 100],
    [140, 100],
    [-70, 200],
    [70, 200],
  ],
  7: [
    [-70, 0],
    [70, 0],
    [-140, 100],
    [0, 100],
    [140, 100],
    [-70, 200],
    [70, 200],
  ],
  8: [
    [-70, 0],
    [70, 0],
    [-140, 100],
    [0, 100],
    [140, 100],
    [-140, 200],
    [0, 200],
    [140, 200],
  ],
};

/**
 * Starts at the middle and goes outwards, so a short last row stays near the centre.
 */
const COLUMNS = [-70, 70, -210, 210];
/** From here on rows are added below. */
const ROWS_ABOVE = 5;

/**
 * Index 5 lands in row 1 at [70, 100]; index 21 in row 5, the first one below, at [70, -100].
 */
function inRows(index: number): Place {
  const row = Math.floor(index / COLUMNS.length);
  return [COLUMNS[index % COLUMNS.length]!, row < ROWS_ABOVE ? 100 * row : -100 * (row - ROWS_ABOVE + 1)];
}

export function placesFor(count: number): Vec2[] {
  const places = PLACES[count] ?? Array.from({ length: count }, (_, index) => inRows(index));
  return places.map(([x, y]) => ({ x, y }));
}
