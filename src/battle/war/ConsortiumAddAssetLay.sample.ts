import type { Node } from '../../engine';
import { ConsortiumAddAssetLay } from './ConsortiumAddAssetLay';

export default (node: Node): void =>
  node.get(ConsortiumAddAssetLay)?.setData({ maxNum: 120, curNum: 35, smallNum: 1, fun: () => {} });
