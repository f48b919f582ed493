import { rankGoldSpeedType } from '../core/enums/social';
import type { Node } from '../engine';
import { RankGoldUpLay } from './RankGoldUpLay';

export default (node: Node): void =>
  node.get(RankGoldUpLay)?.setData({ state: rankGoldSpeedType.GOLD_SPEED_UP, lastValue: 1182000, curValue: 1286000 });
