import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import { nodeOf } from './layers';
import { type ItemRequest, type MissingItem, open } from './setups';
import { onTap } from './taps';
import { createShowTipInfo } from './tips';

/** The ways to an item that the player lacks. */
export function createItemNotEnoughLay(item: MissingItem): void {
  nodeOf('itemNotEnoughPropLay')?.destroy();
  if (!reg.config.canPay && item.itemId === reg.goods.PRIZE_DIAMOND_ID) {
    createShowTipInfo('钻石不足');
    return;
  }
  open(
    'ITEM_NotEnoughPropuyLay',
    'itemNotEnoughPropLay1',
    'ItemNotEnoughPropLay',
    screen => screen.setData(item),
    true,
    'itemNotEnoughPropLay',
  );
}

/** Use, buy or look at an item; without a state, what its row allows. */
export function createItemUseLay(item: ItemRequest): void {
  const { ITEM_USE, ITEM_INFO } = reg.enum.itemInputType;
  item.itemState ||= Number(reg.db.GoodsDB[item.goodId]?.canUse) === 1 ? ITEM_USE : ITEM_INFO;
  open('ITEM_UseBuyLay', 'itemUseBuy', 'ItemUseBuyLay', screen => screen.setData(item), item.isMulti);
}

export function createNotEnoughItem(goodId: number): void {
  if (goodId) createItemUseLay({ goodId, itemState: reg.enum.itemInputType.ITEM_BUY });
}

/** A tap on the node tells about the item. */
export function addItemTip(node: Node, goodId: number): void {
  onTap(node, () => createItemUseLay({ goodId, itemState: reg.enum.itemInputType.ITEM_INFO }));
}
