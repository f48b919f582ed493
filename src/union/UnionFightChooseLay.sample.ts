import type { Node } from '../engine';
import { belong } from './sampleUnion';
import { someTeam } from './sampleWar';
import { UnionFightChooseLay } from './UnionFightChooseLay';

export default (node: Node): void => {
  belong();
  node.get(UnionFightChooseLay)?.setData(someTeam());
};

/** Nobody has been sent yet. */
export const empty = (node: Node): void => {
  belong();
  node.get(UnionFightChooseLay)?.setData({ ...someTeam(0), talents: [] });
};
