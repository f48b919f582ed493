/*
 * Prepares membership in a union for the screen, once plain and once as `leader`.
 */
import { belong } from './sampleUnion';

export default (): void => belong();

export const leader = (): void => belong(1);
