import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import { getLastLayer, nodeOf } from '../common/layers';
import { open, openOrTell, openPlain, type SetUps } from '../common/setups';
import { onTap } from '../common/taps';
import { createTalentPage } from './talents';

export interface MissingItem {
  itemId: number;
  currCount?: number | string;
  targetCount?: number | string;
  useParam?: unknown;
  title?: string;
  noDesc?: boolean;
}

/** An item with what is asked of it: how to get it, buy it, use it, or only look at it. */
export interface ItemRequest {
  goodId: number;
  itemState?: number;
  isMulti?: boolean;
  param1?: unknown;
  isGoTo?: boolean;
  mallId?: number;
  noadd?: boolean;
  autoUse?: boolean;
}

/** Goods of one kind that are used one at a time: on a talent, on a company, or by whoever asks for them. */
export interface QuickUse {
  /** One of `itemSingleUseType`. */
  state: number;
  /** Id of the talent or index of the company. */
  useParam?: number;
  /** Takes what was chosen for the business war. */
  fun?: (goodsId: number) => void;
}

declare module '../common/setups' {
  interface SetUps {
    CommonItemUseLay: { setData(use: QuickUse): void };
    ItemComposeLay: { setData(goodId: number): void };
    ItemNotEnoughPropLay: { setData(item: MissingItem): void };
    ItemUseBuyLay: { setData(item: ItemRequest): void };
    LibaoLay: { setData(goodId: number): void };
    shopLay: { setState(tab: number): void };
    shopSingleLay: { setState(kind: number): void };
  }
}

export const createShopSingleLay = (kind: number) =>
  open('SC_dangeShangchengLay', 'shopSingleLay', 'shopSingleLay', screen => screen.setState(kind));

export const createLibaokLay = (goodId: number) =>
  open('SC_libaoLay', 'libaoLay', 'LibaoLay', screen => screen.setData(goodId));

/** `shown` runs when the shop shows that tab, or is about to. */
export const createShopLay = (tab: number, shown?: () => void) =>
  openOrTell('SC_shangchengLay', 'shopLay', 'shopLay', screen => {
    screen.setState(tab);
    shown?.();
  });

/** The ways to an item that the player lacks; the latest one counts, also when two are on their way. */
export function createItemNotEnoughLay(item: MissingItem): void {
  const closeFormer = () => nodeOf('itemNotEnoughPropLay')?.destroy();
  closeFormer();
  if (!reg.config.canPay && item.itemId === reg.goods.PRIZE_DIAMOND_ID) {
    reg.commonUi.createShowTipInfo('钻石不足');
    return;
  }
  open(
    'ITEM_NotEnoughPropuyLay',
    'itemNotEnoughPropLay1',
    'ItemNotEnoughPropLay',
    screen => {
      closeFormer();
      screen.setData(item);
    },
    true,
    null,
    'itemNotEnoughPropLay',
  );
}

/**
 * Use, buy or look at an item; without a state, what its row allows. A talent among prizes has a page of his own. `shown`
 * runs when the item's is about to stand.
 */
export function createItemUseLay(item: ItemRequest, shown?: () => void): void {
  const { ITEM_USE, ITEM_INFO } = reg.enum.itemInputType;
  item.itemState ||= Number(reg.db.GoodsDB[item.goodId]?.canUse) === 1 ? ITEM_USE : ITEM_INFO;
  if (item.itemState === ITEM_INFO && reg.db.TalentDB[item.goodId]) {
    createTalentPage(item.goodId);
    return;
  }
  // One that was covered meanwhile, as by the prizes of a draw, keeps no other from opening.
  const former = nodeOf('itemUseBuy');
  const isCovered = former !== null && former !== getLastLayer();
  const tell = (screen: SetUps['ItemUseBuyLay']) => {
    screen.setData(item);
    shown?.();
  };
  open('ITEM_UseBuyLay', 'itemUseBuy', 'ItemUseBuyLay', tell, item.isMulti || isCovered);
}

export function createNotEnoughItem(goodId: number): void {
  if (goodId) createItemUseLay({ goodId, itemState: reg.enum.itemInputType.ITEM_BUY });
}

/** A tap on the node tells about the item. */
export function addItemTip(node: Node, goodId: number): void {
  onTap(node, () => createItemUseLay({ goodId, itemState: reg.enum.itemInputType.ITEM_INFO }));
}

export const createBagLay = () => openPlain('ITEM_bagLay', 'bagLay');

/** Puts an item together. */
export const createItemComposeLay = (goodId: number) =>
  open('ITEM_hechengLay', 'itemComposeLay', 'ItemComposeLay', screen => screen.setData(goodId));

export const createCommonItemUseLay = (use: QuickUse) =>
  open('ITEM_danyongLay', 'commonItemUseLay', 'CommonItemUseLay', screen => screen.setData(use));
