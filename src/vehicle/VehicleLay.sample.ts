import { reg } from '../core/registry';
import type { Node } from '../engine';
import { fleet } from './fleet.sample';
import { VehicleLay } from './VehicleLay';

export default (): void => {
  fleet();
  reg.userMgr.vehiclePower = reg.userMgr.getMaxPower();
};

export const visited = (node: Node): void =>
  node.get(VehicleLay)?.setData(fleet().slice(3), { playerName: '苏半夏', headUrl: '12' });

export const empty = (): void => {
  reg.userMgr.vehicleList = {};
};
