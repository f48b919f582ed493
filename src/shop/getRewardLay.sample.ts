import type { Node } from '../engine';
import { getRewardLay } from './getRewardLay';

const show = (reward: string) => (node: Node) => node.get(getRewardLay)?.setData({ reward });

export default show('100001=365000;100002=200;310002=12;370038=3;100006=12000;340002=2;311119=1;370037=5');

export const few = show('100002=200;300006=2;370003=1');
