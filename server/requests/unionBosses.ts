import type { Feature } from '../feature';

export const unionBosses: Feature = {};
