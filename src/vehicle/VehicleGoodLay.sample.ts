import { prize } from '../../assets/tables/ids';
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { VehicleGoodLay } from './VehicleGoodLay';

export default (node: Node): void => {
  const row = Object.values(reg.db.VehicleViewDB).find(({ VehicleID }) => !VehicleID)!;
  node.get(VehicleGoodLay)?.setData(prize({ strengthenCard: 24 }), row.ID, 1);
};
