import { reg } from '../core/registry';
import type { Node } from '../engine';
import type { MissingItem } from '../ui/openers/shop';
import { ItemNotEnoughPropLay } from './ItemNotEnoughPropLay';

const show = (item: MissingItem) => (node: Node) => node.get(ItemNotEnoughPropLay)?.setData(item);

const [GOLD, TALENT_EXP, MATERIAL] = [100001, 100006, 310002];

export default show({ itemId: MATERIAL, currCount: 12, targetCount: 60 });

/** Something in the bag turns into it. */
export const use = show({ itemId: TALENT_EXP, currCount: 3200, targetCount: 12500 });

/** The longest numbers. */
export const gold = show({ itemId: GOLD, targetCount: '9000000000' });

/** Nothing in the bag helps. */
export const buy = (node: Node): void => {
  reg.userMgr.backPackDatas = {};
  gold(node);
};
