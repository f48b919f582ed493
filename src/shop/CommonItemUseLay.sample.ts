/*
 * Opens the screen once for each kind of use, with data from the sample player.
 */
import { itemSingleUseType } from '../core/enums/goods';
import { reg } from '../core/registry';
import type { Node } from '../engine';
import type { QuickUse } from '../ui/openers/shop';
import { CommonItemUseLay } from './CommonItemUseLay';

/**
 * `use` is a function so that the player is read when the screen is shown, not while the module
 * loads.
 */
const show = (use: () => QuickUse) => (node: Node) => node.get(CommonItemUseLay)?.setData(use());
const { TALENT, INVEST, CONSORTIUM } = itemSingleUseType;

export default show(() => ({ state: TALENT, useParam: Number(Object.keys(reg.userMgr.talentList)[0]) }));

export const company = show(() => ({ state: INVEST, useParam: 1 }));

/** Nothing in the bag helps. */
export const war = show(() => {
  reg.userMgr.backPackDatas = {};
  return { state: CONSORTIUM };
});
