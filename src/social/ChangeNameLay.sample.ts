/*
 * Shows the name popup with one card and a typed name, or for the union without a card.
 */
import { reg } from '../core/registry';
import { EditBox, type Node } from '../engine';
import { bindUnder } from '../ui/bind';
import { ChangeNameLay } from './ChangeNameLay';

export default (node: Node): void => {
  reg.userMgr.getItemNumByType = () => 1;
  bindUnder(node, 'changeNameEdb', EditBox).text = '林家大宝';
};

/** Without the card, for the union. */
export const union = (node: Node): void => {
  // Replaced first, since setState redraws a loaded popup at once.
  reg.userMgr.getItemNumByType = () => 0;
  node.get(ChangeNameLay)?.setState(reg.enum.changeNameType.UNION_CHANGE_NAME);
};
