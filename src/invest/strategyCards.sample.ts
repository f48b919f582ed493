import { reg } from '../core/registry';

const [CATEGORY, FIRST, LEVELS] = [7, 330001, 8];

/** The town sells cards of the first level only; here are some better ones. */
export function dealCards(): { category: number; card: number } {
  const { GoodsDB } = reg.db;
  const ids = Array.from({ length: LEVELS }, (_, index) => FIRST + 100 * index);
  for (const [index, goodsId] of ids.entries()) GoodsDB[goodsId] = { ...GoodsDB[FIRST]!, goodsId, param1: index + 1 };
  const items = ids.map((itemType, index) => ({ itemId: 900 + index, itemType, num: 9 - index, isExist: true }));
  reg.userMgr.updateDepotDataByMsg({ items });
  return { category: CATEGORY, card: ids[2]! };
}
