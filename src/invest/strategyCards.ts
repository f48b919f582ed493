import { reg } from '../core/registry';
import type { Goods } from '../data/rows';
import { Node } from '../engine';
import { bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';

/** Strategy cards of one industry exist in levels; each industry has its category in the bag. */

const CATEGORIES = { first: 7, last: 16 };

/** Cards that are already chosen somewhere else don't count as held. */
export type Picked = Record<string, number>;

export const strategyCards = (isWanted: (card: Goods) => boolean): Goods[] =>
  Object.values(reg.db.GoodsDB).filter(
    card => (card.category ?? 0) >= CATEGORIES.first && (card.category ?? 0) <= CATEGORIES.last && isWanted(card),
  );

export function showCard(cell: Node, { goodsId }: Goods, picked: Picked, isChosen: boolean): void {
  const [reward] = reg.goods.getResPathByPrizes(`${goodsId}=1`) ?? [];
  const held = reg.userMgr.getItemNumByTypeAndExpand(goodsId, picked);
  if (reward) addCommonGoodInfo({ node: cell, reward: { ...reward, count: held }, isHaveFrame: true });
  bindUnder(cell, 'selectSpr', Node).active = isChosen;
}
