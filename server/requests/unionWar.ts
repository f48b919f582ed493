import type { Feature } from '../feature';

export const unionWar: Feature = {};
