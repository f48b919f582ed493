import type { Node } from '../../engine';
import { duelOf } from './duel';
import { TopForumBattleLay } from './TopForumBattleLay';

const show = (node: Node, isJoined: number): void => {
  const rival = { ret: 0, name: '苏半夏', fig: '10', titleId: 5, titleName: '杭州', goldSpeed: '1234567' };
  node.get(TopForumBattleLay)?.setAnimData(duelOf({ ...rival, isJoined }));
};

export default (node: Node): void => show(node, 1);
