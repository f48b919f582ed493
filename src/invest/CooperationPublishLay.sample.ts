/*
 * Opens the publish screen with the player's first company, by default for everybody.
 */
import { reg } from '../core/registry';
import { Node } from '../engine';
import { bindUnder } from '../ui/bind';
import { CooperationPublishLay } from './CooperationPublishLay';

const show = (node: Node): void => node.get(CooperationPublishLay)?.setData(reg.userMgr.cooperations[0]!);

export default show;

/** To one player, who is named. */
export const player = (node: Node): void => {
  show(node);
  // The tap has to wait for the present code to end, as its handler is bound in onLoad.
  setTimeout(() => {
    bindUnder(node, 'playerBut', Node).emit('click');
    node.get(CooperationPublishLay)?.setInputPlayerName('苏半夏');
  });
};
