import type { Feature } from '../feature';

export const managers: Feature = {};
