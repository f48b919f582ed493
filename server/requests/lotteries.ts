import type { Feature } from '../feature';

export const lotteries: Feature = {};
