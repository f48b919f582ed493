/*
 * Opens the dialog in each of its modes: buying, using and looking.
 */
import { itemInputType } from '../core/enums/goods';
import type { Node } from '../engine';
import type { ItemRequest } from '../ui/openers/shop';
import { ItemUseBuyLay } from './ItemUseBuyLay';

/**
 * Each sample passes its request through setData, as an opener would.
 */
const show = (item: ItemRequest) => (node: Node) => node.get(ItemUseBuyLay)?.setData(item);

const { ITEM_BUY, ITEM_USE, ITEM_INFO } = itemInputType;
const [MONEY_BAG, LUCK_TICKET] = [300006, 370037];
/**
 * Ids of offers, not of goods. With a mallId the goods come from the offer, so goodId can be 0.
 */
const [PACK_OFFER, FIVE_PIECES] = [1107, 6001];

export default show({ goodId: MONEY_BAG, itemState: ITEM_BUY });

export const pack = show({ goodId: 0, mallId: PACK_OFFER, itemState: ITEM_BUY, autoUse: true });

/** Five pieces at once, for money that the player lacks. */
export const short = show({ goodId: 0, mallId: FIVE_PIECES, itemState: ITEM_BUY });

/**
 * How many can be chosen depends on the player's bag.
 */
export const use = show({ goodId: MONEY_BAG, itemState: ITEM_USE });

/** It is used somewhere else. */
export const info = show({ goodId: LUCK_TICKET, itemState: ITEM_INFO, isGoTo: true });
