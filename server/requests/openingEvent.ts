import type { Feature } from '../feature';

export const openingEvent: Feature = {};
