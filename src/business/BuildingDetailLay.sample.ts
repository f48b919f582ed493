/*
 * Shows the details of a building the player already has; building 201000 must be in the list.
 */
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { BuildingDetailLay } from './BuildingDetailLay';

export default (node: Node): void => node.get(BuildingDetailLay)?.setData(reg.userMgr.buildList[201000]!);
