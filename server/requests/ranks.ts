import type { Feature } from '../feature';

export const ranks: Feature = {};
