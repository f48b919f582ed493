import type { Node } from '../engine';
import { belong } from './sampleUnion';
import { someTeam } from './sampleWar';
import { UnionFightEntryLay } from './UnionFightEntryLay';

export default (node: Node): void => {
  belong();
  node.get(UnionFightEntryLay)?.setData(someTeam());
};

/** While both sides gather money. */
export const funds = (node: Node): void => {
  belong();
  const lobby = node.get(UnionFightEntryLay);
  lobby?.setData(someTeam());
  const pool = { myGold: '864000000', enemyServerId: 2, enemyUnionName: '远航', enemyGold: '521000000' };
  setTimeout(() => lobby?.syncUnionFightCapitalPool(pool));
};
