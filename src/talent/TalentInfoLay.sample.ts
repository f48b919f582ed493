/*
 * Opens the popup on the first missing talent of a given quality, filling the list for the arrows
 * before setData looks him up there.
 */
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { TalentInfoLay } from './TalentInfoLay';

const show = (quality: number) => (node: Node) => {
  const { userMgr } = reg;
  userMgr.curSelectNoHaveTalentList = userMgr.getNoHaveTalentList();
  const talent = userMgr.curSelectNoHaveTalentList.find(row => row.quality === quality)!;
  node.get(TalentInfoLay)?.setData(talent.Id);
};

export default show(4);

/** Fewer skills. */
export const common = show(2);
