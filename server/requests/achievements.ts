/*
 * An empty feature: it answers, times and pulses nothing itself.
 */
import type { Feature } from '../feature';

export const achievements: Feature = {};
