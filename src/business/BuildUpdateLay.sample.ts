/*
 * Shows the popup for a made-up building that has just reached level 10.
 */
import type { Node } from '../engine';
import { BuildUpdateLay } from './BuildUpdateLay';

export default (node: Node): void =>
  node.get(BuildUpdateLay)?.setData({ buildingId: 200700, staffCount: 420, level: 10, talentIds: [] });
