import { establish } from '../../server/people/established';
import { newPlayer } from '../../server/player';
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { OtherTalentLay } from './OtherTalentLay';

export default (node: Node): void => {
  const now = reg.time.getServerTime();
  const host = establish(newPlayer(2, 1, '', now), '钱多多', 18, now);
  host.vehicles.forEach((vehicle, index) => {
    vehicle.talentId = host.talents[2 * index]?.talentId ?? 0;
  });
  const talents = Object.fromEntries(host.talents.map(talent => [talent.talentId, talent]));
  const vehicles = Object.fromEntries(host.vehicles.map(vehicle => [vehicle.vehicleId, vehicle]));
  node.get(OtherTalentLay)?.setData(host, talents, vehicles);
};
