import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import type { Num } from '../../player/values';
import { getGameWinSize } from '../../ui/common/fit';

/** No gold floats behind the bars at the top and at the bottom. */
const EDGE = 100;

const roofOf = (house: Node) => house.toWorld({ x: 0, y: house.height / 2 });

/** Whether gold that rises from there can be seen. */
export function isInView(house: Node): boolean {
  const { y } = roofOf(house);
  return y > EDGE && y <= getGameWinSize().height - EDGE;
}

/** Gold rises from the roof of something that stands in the town, on the same page of the map. */
export function floatGold(house: Node, gold: Num, seconds?: number, height?: number): void {
  const layer = house.parent?.parent?.child('floatLay');
  const prize = `${reg.goods.PRIZE_GOLD_ID}=${gold}`;
  reg.commonUi.createRewardFloatEffect(prize, roofOf(house), true, seconds, height, layer);
}
