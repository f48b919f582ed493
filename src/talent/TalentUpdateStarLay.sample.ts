/*
 * Shows the star screen with the first talent of the player's list, once as an offer at star 3 and
 * once as the party after reaching star 4.
 */
import { talentUpdateStarType } from '../core/enums/town';
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { TalentUpdateStarLay } from './TalentUpdateStarLay';

const show = (node: Node, star: number, state: number): void => {
  const screen = node.get(TalentUpdateStarLay);
  screen?.setData({ ...reg.userMgr.getTalentListByProfession()[0]!, star });
  // The state is private, so it is assigned past the type check; with no screen the value lands in
  // a throwaway object.
  Object.assign(screen ?? {}, { state });
};

export default (node: Node): void => show(node, 3, talentUpdateStarType.BASE);

export const raised = (node: Node): void => show(node, 4, talentUpdateStarType.UPDATE_COMPELETED);
