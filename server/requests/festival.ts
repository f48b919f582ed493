import type { Feature } from '../feature';

export const festival: Feature = {};
