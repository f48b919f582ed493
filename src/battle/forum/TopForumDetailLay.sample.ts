import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import { holdForums } from './forums.sample';
import { TopForumDetailLay } from './TopForumDetailLay';

function show(node: Node, own: boolean, index = 0): void {
  const forum = holdForums(own)[index]!;
  node.get(TopForumDetailLay)?.updateForumInfo(forum.createUid);
}

export default (node: Node): void => show(node, false);

export const seated = (node: Node): void => show(node, true);

/** With a friend of the union among those who are out of reach. */
export const strong = (node: Node): void => {
  show(node, false, 1);
  reg.userMgr.isUnionByUserId = id => id === 202;
};
