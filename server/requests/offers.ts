import type { Feature } from '../feature';

export const offers: Feature = {};
