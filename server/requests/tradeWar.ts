import type { Feature } from '../feature';

export const tradeWar: Feature = {};
