import { reg } from '../core/registry';
import type { Node } from '../engine';
import { VehicleRewardLay } from './VehicleRewardLay';

export default (node: Node): void => {
  reg.userMgr.vehicleShowInfoList = [{ id: 6, curFriendlyValue: 60, friendlyVlaueMax: 100 }];
  node.get(VehicleRewardLay)?.setData(6);
};
