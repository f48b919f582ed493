import type { Feature } from '../feature';

export const cards: Feature = {};
