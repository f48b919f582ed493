import { unionButType } from '../core/enums/rivals';
import type { Node } from '../engine';
import { belong, someMembers } from './sampleUnion';
import { UnionButManager } from './UnionButManager';

const show = (state: number, ownPost: number, member: number) => (node: Node) => {
  belong(ownPost);
  node.get(UnionButManager)?.setData({ state, member: someMembers()[member]! });
};

/** A plain member, before the master. */
export default show(unionButType.POS_CHANGE, 1, 5);

export const deputy = show(unionButType.POS_CHANGE, 2, 3);

export const union = show(unionButType.MANAGER, 1, 5);
