/*
 * Draws one card with the number still held and marks the chosen one. Callers pass what is picked
 * elsewhere, so the number falls with each choice.
 */
import { reg } from '../core/registry';
import type { Goods } from '../data/rows';
import { Node } from '../engine';
import { bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { entriesOf } from '../ui/common/prizes';

/** Cards that are already chosen somewhere else don't count as held. */
export type Picked = Record<string, number>;

export function showCard(cell: Node, { goodsId }: Goods, picked: Picked, isChosen: boolean): void {
  // The 1 only makes a complete entry to read; the number held replaces it below.
  const [reward] = entriesOf(`${goodsId}=1`);
  const held = reg.userMgr.getItemNumByTypeAndExpand(goodsId, picked);
  if (reward) addCommonGoodInfo({ node: cell, reward: { ...reward, count: held }, isHaveFrame: true });
  bindUnder(cell, 'selectSpr', Node).active = isChosen;
}
