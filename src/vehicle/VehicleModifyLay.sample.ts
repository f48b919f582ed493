import { reg } from '../core/registry';
import type { Node } from '../engine';
import { fleet } from './fleet.sample';
import { VehicleModifyLay } from './VehicleModifyLay';

const show = (node: Node, result: { skillId?: number; value?: number }) => {
  const [best] = fleet();
  const { type } = reg.db.TalentDB[best!.talentId!]!;
  best!.list[0] = { pos: 0, skillId: (type % 5) + 1, value: 12 };
  if (result.value) result.skillId = type;
  node.get(VehicleModifyLay)?.setData({ vehicleId: best!.vehicleId, pos: 0, ...result });
};

/** Nothing has been tried yet. */
export default (node: Node): void => show(node, {});

/** The new skill is better for the one who drives. */
export const better = (node: Node): void => show(node, { value: 30 });
