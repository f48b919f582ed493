import type { Feature } from '../feature';

export const journey: Feature = {};
