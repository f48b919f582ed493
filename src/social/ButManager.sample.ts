import { FRIEND_ITEM_TYPE } from '../core/enums/social';
import type { Node } from '../engine';
import { ButManager } from './ButManager';

const open = (node: Node, state: number) =>
  node.get(ButManager)?.setData({ friend: { playerId: 5, playerName: '苏半夏' }, state, posY: 800 });

export default (node: Node): void => open(node, FRIEND_ITEM_TYPE.RANK);

/** In the list of friends, where the second button ends the friendship. */
export const friend = (node: Node): void => open(node, FRIEND_ITEM_TYPE.NORMAL);
