/*
 * Gives the skill popup sample data, once for a talent's skill and once for a vehicle's
 * modification.
 */
import { skillOwnerType } from '../core/enums/town';
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { skillInfoLay } from './skillInfoLay';

export default (node: Node): void => {
  // Takes the fourth key, so the table needs at least four skills; with fewer the id would be NaN.
  const skillId = Number(Object.keys(reg.db.TalentSkillDB)[3]);
  node.get(skillInfoLay)?.setData({ title: '技能信息', type: skillOwnerType.TALENT, lv: 0, param: '等级：1', skillId });
};

export const vehicle = (node: Node): void => {
  const param = '生效状态：<color=#158209> 已生效 </color>';
  const skillId = Number(Object.keys(reg.db.VehicleSkillDB)[0]);
  node.get(skillInfoLay)?.setData({ title: '改装效果', type: skillOwnerType.VEHICLE, lv: 12, param, skillId });
};
