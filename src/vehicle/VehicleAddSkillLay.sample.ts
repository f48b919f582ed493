import type { Node } from '../engine';
import { fleet } from './fleet.sample';
import { VehicleAddSkillLay } from './VehicleAddSkillLay';

export default (node: Node): void => node.get(VehicleAddSkillLay)?.setData({ selectVehicleData: fleet()[0]! });
