import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import type { Num } from '../../player/values';
import { getGameWinSize } from '../../ui/common/fit';
import { getGameRootNode } from '../../ui/common/layers';

/** No gold floats behind the bars at the top and at the bottom. */
const EDGE = 100;

/** Gold rises from the roof of something that stands in the town. Tells whether the player can see it. */
export function floatGold(house: Node, gold: Num, seconds?: number, height?: number): boolean {
  const roof = house.toWorld({ x: 0, y: house.height / 2 });
  if (roof.y <= EDGE || roof.y > getGameWinSize().height - EDGE) return false;
  const layer = getGameRootNode()?.find('mainBuildLay/floatLay');
  reg.commonUi.createRewardFloatEffect(`${reg.goods.PRIZE_GOLD_ID}=${gold}`, roof, true, seconds, height, layer);
  return true;
}
