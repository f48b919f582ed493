import { reg } from '../../../core/registry';
import type { Node } from '../../../engine';
import type { VehicleTemp } from '../../../net/records';
import type { TalentEntry } from '../../../player/talents';
import { ResMgr } from '../../../ui/ResMgr';

/** Somebody in the ring, as he is shown. */
export interface Contestant {
  id: number;
  name: string;
  /** While he fights. */
  caption: string;
  showHead(head: Node): void;
  /** `pace` divides the time that it takes him. */
  appear(figure: Node, pace: number): void;
  /** Shows his vehicle, if he has one. */
  drive?(vehicle: Node): boolean;
  /** What he needs before he can be seen. */
  pictures: string[];
}

export function talentInRing(
  talent: Pick<TalentEntry, 'talentId' | 'level' | 'static'>,
  vehicle?: Pick<VehicleTemp, 'typeId' | 'lv'> | null,
): Contestant {
  const { commonUi, db, fun } = reg;
  const { talentId, level } = talent;
  const { name = '', icon } = talent.static ?? {};
  const pic = vehicle && db.VehicleDB[vehicle.typeId]?.pic;
  return {
    id: talentId,
    name,
    caption: `${name} LV${level}`,
    showHead: head => commonUi.showTalentHead(head, talentId),
    appear: figure => fun.addTalentSkillEffect(talent.static, figure),
    drive(node) {
      if (pic) fun.updateVehicleImgByData(vehicle, node);
      return Boolean(pic);
    },
    pictures: [
      `${ResMgr.talentFrontPath}${icon}`,
      `myGui/talentHead/${talentId}_1`,
      ...(pic ? [ResMgr.vehicleFrontPath + pic] : []),
    ],
  };
}

export const picturesOf = (contestants: Contestant[]) => contestants.flatMap(({ pictures }) => pictures);
