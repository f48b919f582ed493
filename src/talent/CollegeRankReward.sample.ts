import type { Node } from '../engine';
import { CollegeRankReward } from './CollegeRankReward';

export default (node: Node): void => node.get(CollegeRankReward)?.setData(2);
