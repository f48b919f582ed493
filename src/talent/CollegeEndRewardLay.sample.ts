import { reg } from '../core/registry';
import type { Node } from '../engine';
import { phase } from '../player/college';
import { CollegeEndRewardLay } from './CollegeEndRewardLay';
import { holdClass } from './classmates.sample';

export default (node: Node): void => {
  holdClass(3, phase.RESULTS);
  node.get(CollegeEndRewardLay)?.setData(3);
};

export const taken = (node: Node): void => {
  holdClass(3, phase.RESULTS);
  reg.userMgr.getClassInfoById(3)!.isReward = 1;
  node.get(CollegeEndRewardLay)?.setData(3);
};
