import { reg } from '../../core/registry';
import type { PrizeEntry } from '../../data/DbGoods';

/** The letters of counts that fly about. */
export const COUNT_FONT = 'myGui/item/item_font1';

/** Each with its picture and name. Prizes come as the text of a table row or taken apart already. */
export const entriesOf = (prizes: string | PrizeEntry[] | null | undefined): PrizeEntry[] =>
  (typeof prizes === 'string' ? reg.goods.getResPathByPrizes(prizes) : prizes) ?? [];
