/*
 * Prepares a search that has found a union, and one not yet made.
 */
import type { Node } from '../engine';
import { someMembers, someUnion } from './sampleUnion';
import { UnionSearchLay } from './UnionSearchLay';

export default (node: Node): void => {
  // Waits until the running code has finished before showing the result, and skips it if the node
  // has no UnionSearchLay.
  setTimeout(() => node.get(UnionSearchLay)?.show(someUnion(), someMembers()));
};

/** Before the first search. */
export const empty = (): void => {};
