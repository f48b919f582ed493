/*
 * Fills the popup with the first talents that the player has and a gain of 498, once with four
 * places taken and once with one.
 */
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { TzTalentExpLay } from './TzTalentExpLay';

const show = (count: number) => (node: Node) => {
  const people = Object.keys(reg.userMgr.talentList).map(Number);
  node.get(TzTalentExpLay)?.setData(people.slice(0, count), 498);
};

export default show(4);
export const one = show(1);
