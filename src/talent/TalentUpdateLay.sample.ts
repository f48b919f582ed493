/*
 * Puts the screen of an owned talent into the states worth looking at. Each sample prepares its
 * state and then calls show, which takes the first talent of the roster.
 */
import { reg } from '../core/registry';
import type { Node } from '../engine';
import type { TalentEntry } from '../player/talents';
import { bindUnder } from '../ui/bind';
import { Tabs } from '../ui/widgets/Tabs';
import { TalentUpdateLay } from './TalentUpdateLay';

/**
 * The list is set before setData, which searches it for his index, and the change is made before
 * it too, so that the first drawing has the new values.
 */
function show(node: Node, change: (talent: TalentEntry) => void = () => {}): void {
  const { userMgr } = reg;
  userMgr.curSelectSkillList = userMgr.getTalentListByProfession();
  const talent = userMgr.curSelectSkillList[0]!;
  change(talent);
  node.get(TalentUpdateLay)?.setData(talent);
}

/** `isTalentShowVehicleEquip` opens the second tab. */
export const walking = (node: Node): void => {
  // Read once, in onLoad, so it has to be set before the screen loads.
  reg.userMgr.isTalentShowVehicleEquip = true;
  show(node);
};

export default (node: Node): void =>
  show(node, talent => {
    talent.exp = 100_000;
  });

export const vehicle = (node: Node): void => {
  reg.userMgr.isTalentShowVehicleEquip = true;
  show(node, ({ talentId }) => {
    // Gives him the last vehicle, so that the second tab has one to show.
    Object.values(reg.userMgr.vehicleList).at(-1)!.talentId = talentId;
  });
};

export const peers = (node: Node): void => {
  // Tabs count from 0, so 2 is the third, the colleagues.
  bindUnder(node, 'tabs', Tabs).chosen = 2;
  show(node);
};

/** At the end of a star, and at the end of them all. */
export const ready = (node: Node): void =>
  show(node, talent => {
    talent.level = reg.db.TalentUpdateStarDB[talent.star]!.level;
  });
export const topLevel = (node: Node): void =>
  show(node, talent => {
    // The number of rows serves as the highest star, which holds while stars are numbered from 1
    // without gaps.
    talent.star = Object.keys(reg.db.TalentUpdateStarDB).length;
    talent.level = reg.db.TalentUpdateStarDB[talent.star]!.level;
    talent.lvs = [20, 20, 20, 20, 20, 20];
  });
