/*
 * Puts the mall on show at one of its tabs, after three purchases of offer 1102 and a doubleState
 * of 1 for offer 1001 have been written to the registry.
 */
import { shopType } from '../core/enums/goods';
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { shopLay } from './shopLay';

const show = (tab: number) => (node: Node) => {
  reg.userMgr.shopBuyGoods = { 1102: { shopId: 1102, count: 3 } };
  reg.data.updateShopData({ shopDatas: [{ goodId: 1001, doubleState: 1 }] });
  node.get(shopLay)?.setState(tab);
};

export default show(shopType.ZS);
export const packs = show(shopType.LB);
export const items = show(shopType.DJ);
