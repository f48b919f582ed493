import type { Feature } from '../feature';

export const seats: Feature = {};
