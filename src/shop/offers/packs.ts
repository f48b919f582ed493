import { reg } from '../../core/registry';
import type { Mall } from '../../data/rows';

/** What is in the pack that an offer sells, as a prize text. */
export const contentsOf = ({ goodsId }: Mall): string =>
  reg.db
    .getDbListBySearch(reg.db.GoodsBoxDB, { giftId: goodsId })
    .map(({ itemId, num }) => `${itemId}=${num}`)
    .join(';');

/** Buys an offer for money. What it brings floats up when the server delivers it. */
export function payFor(offer: Mall | undefined, fun?: (isPaid: boolean) => void): void {
  if (offer) globalThis.sdk?.payStart({ ...offer, fun });
}

/** Buys packs for diamonds, which are opened at once. */
export const buyOpened = ({ goodsId, id }: Mall, isMulti = false): void =>
  reg.commonUi.createItemUseLay({
    goodId: goodsId,
    mallId: id,
    isMulti,
    autoUse: true,
    itemState: reg.enum.itemInputType.ITEM_BUY,
  });
