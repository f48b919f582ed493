import type { Node } from '../engine';
import { bindUnder } from '../ui/bind';
import { Tabs } from '../ui/widgets/Tabs';
import { ActivityFestivalRankLay } from './ActivityFestivalRankLay';
import { holdFestival } from './festival.sample';

export default (): void => holdFestival();

export const unions = (node: Node): void => {
  holdFestival();
  bindUnder(node, 'tabs', Tabs).chosen = 1;
};

/** The festival is over: the prizes wait. */
export const rewards = (node: Node): void => {
  holdFestival(220, -0.2);
  node.get(ActivityFestivalRankLay)!.showsPrizes = true;
};
