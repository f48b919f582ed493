/*
 * Shows the shop with one currency in three of its kinds, each picked through setState.
 */
import { shopSingleType } from '../core/enums/goods';
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { shopSingleLay } from './shopSingleLay';

const show = (kind: number) => (node: Node) => node.get(shopSingleLay)?.setState(kind);

/** The second offer is sold out for today. */
export default (node: Node): void => {
  // Written before the kind is set, so that the purchases are there when the offers are drawn.
  reg.userMgr.shopBuyGoods = { 2002: { shopId: 2002, count: 5 } };
  show(shopSingleType.RICH)(node);
};
export const war = show(shopSingleType.CONSORTIUM);
export const union = show(shopSingleType.UNION_DONATE);
