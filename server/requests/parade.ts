import type { Feature } from '../feature';

export const parade: Feature = {};
