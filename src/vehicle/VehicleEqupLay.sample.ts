import { reg } from '../core/registry';
import type { Node } from '../engine';
import { fleet } from './fleet.sample';
import { VehicleEqupLay } from './VehicleEqupLay';

export default (node: Node): void => node.get(VehicleEqupLay)?.setData(fleet()[0]!.talentId!);

export const empty = (node: Node): void => {
  reg.userMgr.vehicleList = {};
  node.get(VehicleEqupLay)?.setData(reg.userMgr.getTalentListByProfession()[0]!.talentId);
};
