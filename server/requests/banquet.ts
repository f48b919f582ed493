import type { Feature } from '../feature';

export const banquet: Feature = {};
