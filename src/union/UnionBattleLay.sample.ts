import type { Node } from '../engine';
import { belong } from './sampleUnion';
import { someWar } from './sampleWar';
import { UnionBattleLay } from './UnionBattleLay';

export default (node: Node): void => {
  belong();
  node.get(UnionBattleLay)?.setData(someWar());
};
