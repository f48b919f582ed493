import { reg } from '../core/registry';
import type { Node } from '../engine';
import { BuildEmpoyTalentLay } from './BuildEmpoyTalentLay';

const FRUIT = 201000;

export default (node: Node): void => {
  const { buildList, talentList } = reg.userMgr;
  const [first, second] = Object.keys(talentList).map(Number);
  buildList[FRUIT]!.talentIds = [first!, second!];
  node.get(BuildEmpoyTalentLay)?.setData(FRUIT);
};

/** Only the better ones may work here, and nobody is free. */
export const choosy = (node: Node): void => node.get(BuildEmpoyTalentLay)?.setData(203000);
