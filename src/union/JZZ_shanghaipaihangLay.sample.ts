import type { Node } from '../engine';
import { belong } from './sampleUnion';
import { someWar } from './sampleWar';
import { UnionFightInspireRankLay } from './UnionFightInspireRankLay';
import { warHarm } from './warHarm';

export default (node: Node): void => {
  belong();
  node.get(UnionFightInspireRankLay)?.setData(warHarm(someWar().fightMsgs));
};
