/*
 * Opens the popup for monster 4, either asleep or, in the revival variant, beaten after one
 * earlier revival.
 */
import type { Node } from '../engine';
import { belong } from './sampleUnion';
import { UnionBossOpenLay } from './UnionBossOpenLay';

const show = (isOpen: number, resetTimes: number) => (node: Node) => {
  belong();
  node.get(UnionBossOpenLay)?.setData({ bossId: 4, isOpen, remainBlood: 0, resetTimes });
};

export default show(0, 0);

export const revival = show(1, 1);
