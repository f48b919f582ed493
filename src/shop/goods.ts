import { goodsCategory, shelfType } from '../core/enums/goods';
import type { Goods, Mall } from '../data/rows';

/** Packs are opened, everything else is used. */
export const isPack = ({ category }: Goods): boolean => category === goodsCategory.PACK;

export const isTicket = ({ category }: Goods): boolean => category === goodsCategory.TICKET;

/** The place where they are used that are not used out of the bag; 0 for all others. */
export const placeOfUse = ({ canUse }: Goods): number => (canUse > 100 ? canUse : 0);

const { HAITAO, MALL } = shelfType;

/** Things are bought in the mall and of the butler, and exchanged elsewhere; packs can be opened at once. */
export const buyWords = ({ shoptype }: Mall) =>
  [MALL, HAITAO].includes(shoptype)
    ? { plain: '购 买', opened: '购买并使用' }
    : { plain: '兑 换', opened: '兑换并使用' };
