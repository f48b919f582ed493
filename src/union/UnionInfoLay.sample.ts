import { unionInfoType } from '../core/enums/rivals';
import type { Node } from '../engine';
import { belong, someMembers, someUnion } from './sampleUnion';
import { UnionInfoLay } from './UnionInfoLay';

export default (): void => belong();

export const master = (): void => belong(1);

export const other = (node: Node): void => {
  const union = someUnion({ unionName: '远航', weiXin: '', experience: 500 });
  node.get(UnionInfoLay)?.setData({ type: unionInfoType.OTHER, union, memberList: someMembers() });
};
