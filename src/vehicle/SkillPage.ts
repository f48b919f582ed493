import { reg } from '../core/registry';
import { Button, Component, Label, Node, Sprite } from '../engine';
import { SKILL_PAGE, SUITED, serves, skillPages } from '../player/vehicleFormulas';
import type { VehicleEntry } from '../player/vehicles';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { skillPicture } from '../ui/features/pictures';
import { color } from '../ui/kit/look';
import { ResMgr } from '../ui/ResMgr';
import { enableButton } from '../ui/widgets/states';

const SLOTS = Array.from({ length: SKILL_PAGE }, (_, index) => index);

/** A vehicle's skills, eight at a time. One is chosen, to be told about and to be rerolled. */
export class SkillPage extends Component {
  private vehicle!: VehicleEntry;
  private pageIndex = 1;
  /** Place of the chosen skill in the vehicle's list. */
  private chosen = 0;
  private readonly ui = bind(this, {
    leftBut: Button,
    rightBut: Button,
    skillLab: Label,
    modifyBut: Button,
    sameLab: Label,
    allLab: Label,
    bonusBut: Node,
  });

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.leftBut.node, () => this.turn(-1));
    onTap(ui.rightBut.node, () => this.turn(1));
    onTap(ui.bonusBut, () => this.tellBonus());
    onTap(ui.modifyBut.node, () => reg.commonUi.createVehicleRerollLay(this.vehicle.vehicleId, this.chosen));
    for (const index of SLOTS) onTap(this.slot(index), () => this.tap(this.first + index));
  }

  show(vehicle: VehicleEntry): void {
    const { ui } = this;
    const { userMgr } = reg;
    const maxPageIndex = skillPages(vehicle);
    this.vehicle = vehicle;
    this.pageIndex = Math.min(this.pageIndex, maxPageIndex);
    ui.leftBut.node.active = this.pageIndex > 1;
    ui.rightBut.node.active = this.pageIndex < maxPageIndex;
    ui.sameLab.text = `相同技能数：${userMgr.getVehicleRealSameSkillType(vehicle)}`;
    ui.allLab.text = `所有技能加成+${userMgr.getVehicleSameSkillAddPer(vehicle).toFixed(0)}%`;
    for (const index of SLOTS) this.fill(this.slot(index), this.first + index);
    this.tellChosen();
  }

  private get first(): number {
    return SKILL_PAGE * (this.pageIndex - 1);
  }

  private slot(index: number): Node {
    return bindUnder(this.node, `slot${index + 1}`, Node);
  }

  private turn(step: number): void {
    this.pageIndex += step;
    this.chosen = this.first;
    this.show(this.vehicle);
  }

  private fill(slot: Node, pos: number): void {
    const { db, userMgr } = reg;
    const { list, talentId, static: row } = this.vehicle;
    const skill = list[pos];
    const isNext = pos === list.length && row!.star >= SUITED;
    const driver = userMgr.talentList[talentId ?? 0];
    const icon = bindUnder(slot, 'iconSpr', Sprite);
    const label = bindUnder(slot, 'valueLab', Label);
    icon.grey = Boolean(skill && driver && !serves(db.VehicleSkillDB[skill.skillId]!, driver));
    label.text = skill ? `${skill.value}%` : isNext ? '技能拓展' : '';
    label.node.color = skill ? color.text.onDark : color.text.onDarkGold;
    bindUnder(slot, 'valuePlate', Node).active = Boolean(skill) || isNext;
    bindUnder(slot, 'maxSpr', Node).active = (skill?.value ?? 0) >= db.vehicleSkillEffectValue;
    bindUnder(slot, 'suo', Node).active = !skill && !isNext;
    bindUnder(slot, 'redSpr', Node).active = isNext;
    bindUnder(slot, 'kuangSpr', Node).active = Boolean(skill) && pos === this.chosen;
    ResMgr.loadSpf(skillPicture(skill), icon);
  }

  private tellChosen(): void {
    const { skillLab, modifyBut } = this.ui;
    const skill = this.vehicle.list[this.chosen];
    const row = reg.db.VehicleSkillDB[skill?.skillId ?? 0];
    skillLab.text = row ? `${row.name}:${reg.userMgr.getSkillAddPerDesc(row.description, skill!.value)}` : '';
    enableButton(modifyBut, row !== undefined, '还没有可以改装的技能');
  }

  private tap(pos: number): void {
    const { list, skillUnlockState } = this.vehicle;
    if (pos < list.length) {
      this.chosen = pos;
      this.show(this.vehicle);
    } else if (pos === list.length && (skillUnlockState ?? 0) & (1 << pos)) {
      reg.commonUi.createVehicleAddSkillLay(this.vehicle);
    } else reg.commonUi.createShowTipInfo(whyLocked(this.vehicle, pos));
  }

  private tellBonus(): void {
    const content = reg.userMgr.getVehicleSkillAddDesc(this.vehicle);
    reg.commonUi.createDialogInfo({ title: '技能加成', content, isMultLine: true, rightData: { name: '确定' } });
  }
}

/** What has to come first, before a slot opens. */
function whyLocked({ list, static: row }: VehicleEntry, pos: number): string {
  if (row!.star < SUITED) return '五星及以上的座驾才能拓展技能';
  return pos > list.length ? '请先拓展前面的技能' : `拥有${pos - row!.star}个30%的技能方可解锁`;
}
