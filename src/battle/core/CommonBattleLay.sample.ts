import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import { CommonBattleLay } from './CommonBattleLay';
import { fightAmongOurselves } from './testing';

/** Before the first blow somebody lifts the spirits of his own. */
export default (node: Node): void => node.get(CommonBattleLay)?.setData(fightAmongOurselves());

/** Whose identity is too low to hurry it. */
export const newcomer = (node: Node): void => {
  Object.assign(reg.userMgr, { city: '黄铜镇', identityId: 0, weekCardEndTime: 0 });
  node.get(CommonBattleLay)?.setData(fightAmongOurselves());
};
