import type { Node } from '../engine';
import { VehicleStationLay } from './VehicleStationLay';

export default (node: Node): void => {
  const stand = { id: 6, friendlyVlaueMax: 100 };
  node.get(VehicleStationLay)?.setData({ ...stand, curFriendlyValue: 59 }, { ...stand, curFriendlyValue: 64 }, null);
};
