/*
 * Prepares the member list, with 2 as the player's own post.
 */
import { belong } from './sampleUnion';

export default (): void => belong(2);
