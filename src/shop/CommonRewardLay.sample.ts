/*
 * Opens the reward popup with sample strings of id=count pairs and triggers the gift after 0.05
 * seconds.
 */
import type { Node } from '../engine';
import { CommonRewardLay } from './CommonRewardLay';

const show = (rewards: string) => (node: Node) => {
  const popup = node.get(CommonRewardLay);
  popup?.showRewardInfo(rewards);
  popup?.scheduleOnce(() => popup.showInfo(), 0.05);
};

export default show('100001=365000;100002=200;310002=12');

/**
 * Eight entries are more than FEW, so the cells shrink to 0.7.
 */
export const many = show('100001=36500;100002=200;310002=12;370038=3;100006=12000;340002=2;311119=1;370037=5');
