import type { Feature } from '../feature';

export const races: Feature = {};
