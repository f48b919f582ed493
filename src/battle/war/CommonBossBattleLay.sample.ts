/*
 * Shows the boss battle screen with setData(3), provided the node carries its component.
 */
import type { Node } from '../../engine';
import { CommonBossBattleLay } from './CommonBossBattleLay';

export default (node: Node): void => node.get(CommonBossBattleLay)?.setData(3);
