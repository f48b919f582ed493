import { reg } from '../core/registry';
import type { Node } from '../engine';
import { fleet, skills } from './fleet.sample';
import { VehicleUpdateLay } from './VehicleUpdateLay';

export default (node: Node): void => {
  const [best] = fleet();
  best!.list = skills([2, 28], [2, 30], [2, 24], [1, 12], [6, 21], [4, 8], [2, 15], [3, 9]);
  reg.userMgr.gold = '32860000';
  node.get(VehicleUpdateLay)?.setData(best!.vehicleId);
};

/** Nobody drives it, and it has reached its highest level. */
export const free = (node: Node): void => {
  const plain = fleet().find(({ static: row, talentId }) => row!.star === 3 && !talentId)!;
  plain.lv = 40;
  plain.list = skills([6, 18], [3, 9], [6, 22]);
  reg.userMgr.gold = '126000';
  node.get(VehicleUpdateLay)?.setData(plain.vehicleId);
};

/** One skill short of the next slot. */
export const extendable = (node: Node): void =>
  node.get(VehicleUpdateLay)?.setData(fleet().find(({ static: row }) => row!.star === 5)!.vehicleId);
