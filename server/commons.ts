import { features } from './feature';

/** What belongs to nobody alone: unions, seats, rooms, boards. Features add theirs by `declare module`. */
export interface Commons {}

/** The world as it begins; what was kept of it holds over that. */
export const foundCommons = (now: number, kept: Partial<Commons> = {}): Commons =>
  Object.assign({}, ...features.map(feature => feature.found?.(now)), kept);
