/*
 * Prepares sample data for the screen: puts the first talent, if there is one, into the building
 * that the screen then gets.
 */
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { BuildConstituteLay } from './BuildConstituteLay';

const BUILDING = 201000;

/** One of them works there. */
export default (node: Node): void => {
  const [talent] = Object.values(reg.userMgr.talentList);
  if (talent) talent.buildingId = BUILDING;
  node.get(BuildConstituteLay)?.setData(BUILDING);
};
