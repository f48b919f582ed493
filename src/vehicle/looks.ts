import { vehicleQualities } from '../core/enums/goods';
import { reg } from '../core/registry';
import type { Vehicle } from '../data/rows';
import { Label, type Node, Outline, Sprite } from '../engine';
import { SUITED } from '../player/vehicleFormulas';
import type { VehicleEntry } from '../player/vehicles';
import { bindUnder, findUnder } from '../ui/bind';
import { professionIcon } from '../ui/features/professions';
import { ResMgr } from '../ui/ResMgr';
import { showStars, tintPlate } from '../ui/widgets/looks';

/** A vehicle as it comes from the maker: picture, name, stars and badge, wherever the layout has them. */
export function showModel(root: Node, row: Vehicle): void {
  ResMgr.changeSpf(ResMgr.vehicleFrontPath + row.pic, bindUnder(root, 'carSpr', Sprite));
  bindUnder(root, 'nameLab', Label).text = row.name;
  dress(root, row);
}

/** One of somebody's: with his extensions behind its name, and the looks of its level. */
export function showVehicle(root: Node, vehicle: VehicleEntry): void {
  reg.fun.updateVehicleImgByData(vehicle, bindUnder(root, 'carSpr', Sprite).node);
  reg.userMgr.updateVehicleName(bindUnder(root, 'nameLab', Label), vehicle);
  dress(root, vehicle.static!);
}

function dress(root: Node, { star, vehicleType }: Vehicle): void {
  const quality = vehicleQualities[star - 1]!;
  const stars = findUnder(root, 'stars');
  if (stars) showStars(stars, star);
  const name = bindUnder(root, 'nameLab', Label).node;
  if (name.get(Outline)) tintPlate(name, quality);
  const ground = findUnder(root, 'carPlate');
  if (ground) ResMgr.loadSpf(`ui/card-${quality}`, ground.get(Sprite));
  const badge = findUnder(root, 'jobSpr');
  if (!badge) return;
  badge.active = star >= SUITED;
  ResMgr.loadSpf(professionIcon(vehicleType), badge.get(Sprite));
}
