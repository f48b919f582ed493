/*
 * Puts the building screen into its various states: built, sending out talents, still locked, at
 * the top level and with its looks open. Each one starts from the same default building and
 * overrides only the fields that matter.
 */
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { bindUnder } from '../ui/bind';
import { Tabs } from '../ui/widgets/Tabs';
import { BuildingLay } from './BuildingLay';
import { LooksPanel } from './LooksPanel';

const [FRUIT, NEXT] = [201000, 202700];

const show = (node: Node, building: object) =>
  node.get(BuildingLay)?.setBuildData({ buildingId: FRUIT, staffCount: 420, level: 12, talentIds: [], ...building });

export default (node: Node): void => show(node, {});

export const dispatch = (node: Node): void => {
  const [first, second] = reg.userMgr.getBuildTalenAddSkillById(FRUIT).talent;
  reg.userMgr.buildList[FRUIT]!.talentIds = [first!, second!];
  // Chosen before the data goes in, so that the data meets the second page.
  bindUnder(node, 'tabs', Tabs).chosen = 1;
  show(node, reg.userMgr.buildList[FRUIT]!);
};

/**
 * It is the staff count of 0 that makes this an empty plot, not the level.
 */
export const locked = (node: Node): void => show(node, { buildingId: NEXT, staffCount: 0, level: 1 });

export const topLevel = (node: Node): void => show(node, { level: 20 });

export const looks = (node: Node): void => {
  show(node, {});
  bindUnder(node, 'looksPanel', LooksPanel).open(FRUIT);
};
