/*
 * Prepares two states of the shop: one with two purchases of offer 6002 already counted, and one
 * turned to the treasure tab.
 */
import { unionShopType } from '../core/enums/rivals';
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { belong } from './sampleUnion';
import { UnionShopLay } from './UnionShopLay';

export default (): void => {
  belong(4, { experience: 8000 });
  reg.userMgr.shopBuyGoods = { 6002: { shopId: 6002, count: 2 } };
};

export const treasures = (node: Node): void => {
  belong();
  node.get(UnionShopLay)?.setState(unionShopType.TREASURE);
};
