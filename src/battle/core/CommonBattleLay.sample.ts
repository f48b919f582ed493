import type { Node } from '../../engine';
import { CommonBattleLay } from './CommonBattleLay';
import { fightAmongOurselves } from './testing';

/** Before the first blow somebody lifts the spirits of his own. */
export default (node: Node): void => node.get(CommonBattleLay)?.setData(fightAmongOurselves());
