import { reg } from '../../core/registry';
import type { Talent, Vehicle } from '../../data/rows';
import { type Node, Sprite, type Vec2 } from '../../engine';
import type { VehicleSkillTemp } from '../../net/records';
import { addNodeAndCreateSpineAction, removeNodeAndCreateSpineAction } from '../common/effects';
import { ResMgr } from '../ResMgr';
import { showHead } from '../widgets/heads';

interface ShownVehicle {
  typeId: number;
  lv: number;
  static?: Vehicle;
}

/** Where the glow lies, by the way in which a screen places the vehicle: 0 is behind one that is placed by its middle. */
const SIDES = [0, -200, 200];
/** It is made for a vehicle on the stand of the garage. */
const GARAGE = 530;

/** A vehicle of many stars gets a second look at a high level, and a glow at a higher one. */
export function updateVehicleImgByData(vehicle: ShownVehicle | null | undefined, node: Node | null, side = 0): void {
  const row = vehicle?.static ?? reg.db.VehicleDB[vehicle?.typeId ?? 0];
  if (!vehicle || !row || !node) return;
  const { vehicleChangeLv2, vehicleChangeLv3, vehicleChangeStar } = reg.db;
  const isPolished = row.star >= vehicleChangeStar && vehicle.lv >= vehicleChangeLv2;
  ResMgr.changeSpf(`${ResMgr.vehicleFrontPath}${row.pic}${isPolished ? '_1' : ''}`, node.get(Sprite));
  const isGlowing = isPolished && vehicle.lv >= vehicleChangeLv3;
  const spot = isGlowing ? { x: SIDES[side] ?? 0, y: 0 } : null;
  glow(node, 'vehicleSpi', 'guang2/guang2', spot, node.width / GARAGE);
}

/** What has to be there before these vehicles are shown, as they come from the maker. */
export function vehiclePictures(vehicles: readonly { typeId: number }[]): string[] {
  const rows = vehicles.flatMap(({ typeId }) => reg.db.VehicleDB[typeId] ?? []);
  return rows.map(({ pic }) => ResMgr.vehicleFrontPath + pic);
}

/** A strong skill of a vehicle has a sign that shines; without one it is the place for a skill. */
export function skillPicture(skill?: Pick<VehicleSkillTemp, 'skillId' | 'value'>): string {
  const row = skill && reg.db.VehicleSkillDB[skill.skillId];
  if (!row) return 'myGui/vehicle/talent_icon_15';
  return `myGui/vehicle/${row.pic}${skill.value >= reg.db.vehicleSkillChangeValue ? '-1' : ''}`;
}

type ShownTalent = Pick<Talent, 'icon' | 'isShowEffect'>;

/** How high the glow lies, by the way in which a screen places the talent: 0 is behind one who is placed by his middle. */
const WHOLE: Record<number, [y: number, scale: number]> = { 1: [200, 1], 2: [-200, 1], 3: [500, 2], 4: [0, 2] };
/** The glow is made for a figure of this width. */
const GLOW = 420;
const HALF: Record<number, number> = { 1: 200, 2: -200 };

/** The talent from head to foot. Leaders of an industry glow. */
export function addTalentSkillEffect(talent: ShownTalent | null | undefined, node: Node | null, place = 0): void {
  if (!talent || !node) return;
  const [y, scale] = WHOLE[place] ?? [0, 1];
  reg.commonUi.showTalentWholeIcon(node, Number(talent.icon));
  glow(node, 'talentSpi', 'guang/guang', talent.isShowEffect === 1 ? { x: 0, y } : null, scale);
}

/** The same down to the waist. */
export function addTalentLayEffect(talent: ShownTalent | null | undefined, node: Node | null, place = 0): void {
  if (!talent || !node) return;
  reg.commonUi.showTalentHalfIcon(node, Number(talent.icon));
  const spot = { x: 0, y: HALF[place] ?? 0 };
  glow(node, 'talentSpi', 'guang/guang', talent.isShowEffect === 1 ? spot : null, node.width / GLOW);
}

export function updatePlayerHeadImgByData(head: string | null, node: Node | null): void {
  const sprite = node?.get(Sprite);
  if (sprite) showHead(sprite, head);
}

function glow(node: Node, name: string, path: string, pos: Vec2 | null, scale = 1): void {
  // Behind the picture.
  if (pos) addNodeAndCreateSpineAction({ node, path, name, pos, scale, isloop: true, zIndex: -1 });
  else removeNodeAndCreateSpineAction(node, name);
}

const FRIENDSHIPS = [
  { below: 0.25, icon: 'mosheng', name: '陌生' },
  { below: 0.5, icon: 'lianshu', name: '脸熟' },
  { below: 0.75, icon: 'qinqie', name: '亲切' },
];
const CLOSEST = { icon: 'aimei', name: '暧昧' };

/** How well a car of the show knows the player; 1 is as well as can be. */
export function getVehicleFriendIcon(ratio: number): { icon: string; name: string } {
  return FRIENDSHIPS.find(({ below }) => ratio < below) ?? CLOSEST;
}
