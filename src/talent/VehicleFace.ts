/*
 * Fills the part of a screen that shows the vehicle of one talent: its picture and figures, and
 * its skills page by page. show has to come before the buttons are of use, as their handlers read
 * the talent it stores. The vehicle itself is looked up anew at each drawing, and without one the
 * other layer is shown instead. Turning a page changes the page number and runs show again, which
 * then corrects and applies it.
 */
import { skillOwnerType } from '../core/enums/town';
import { reg } from '../core/registry';
import { Button, Component, Label, Node, Sprite } from '../engine';
import type { TalentEntry } from '../player/talents';
import { num } from '../player/values';
import { SKILL_PAGE, SUITED, serves, skillPages } from '../player/vehicleFormulas';
import type { VehicleEntry } from '../player/vehicles';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { skillPicture } from '../ui/features/pictures';
import { professionIcon } from '../ui/features/professions';
import { ResMgr } from '../ui/ResMgr';
import { showStars } from '../ui/widgets/looks';

type Skill = VehicleEntry['list'][number];

/** What a talent drives, and how its modifications serve him. */
export class VehicleFace extends Component {
  private talent!: TalentEntry;
  /**
   * Counted from 1 and kept when another talent is shown; showSkills lowers it where the new
   * vehicle has fewer pages.
   */
  private page = 1;
  private readonly ui = bind(this, {
    drivenLay: Node,
    noVehicleLay: Node,
    carSpr: Node,
    carJobSpr: Sprite,
    carLab: Label,
    vehicleStars: Node,
    lvLab: Label,
    carAptLab: Label,
    addLab: Label,
    perLab: Label,
    slots: Node,
    leftPageBut: Button,
    rightPageBut: Button,
    changeBut: Button,
    equipBut: Button,
    modifyBut: Button,
  });

  override onLoad(): void {
    const { ui } = this;
    for (const button of [ui.changeBut, ui.equipBut])
      onTap(button.node, () => reg.commonUi.createVehicleEqupLay(this.talent.talentId));
    onTap(ui.modifyBut.node, () => this.modify());
    onTap(ui.leftPageBut.node, () => this.turn(-1));
    onTap(ui.rightPageBut.node, () => this.turn(1));
  }

  show(talent: TalentEntry): void {
    this.talent = talent;
    const { ui, vehicle } = this;
    ui.drivenLay.active = vehicle !== null;
    ui.noVehicleLay.active = vehicle === null;
    if (!vehicle) return;
    this.showVehicle(vehicle);
    this.showSkills(vehicle);
  }

  private get vehicle(): VehicleEntry | null {
    return reg.userMgr.getCurTalentEquipVehicle(this.talent);
  }

  private showVehicle(vehicle: VehicleEntry): void {
    const { ui, talent } = this;
    const { arith, userMgr } = reg;
    const { star, vehicleType, bonusPercent } = vehicle.static!;
    const apt = num(vehicle.apt);
    const isSuited = bonusPercent > 0 && vehicleType === talent.static?.type;
    const perCent = userMgr.getVehicleSameSkillAddPer(vehicle);
    reg.fun.updateVehicleImgByData(vehicle, ui.carSpr);
    userMgr.updateVehicleName(ui.carLab, vehicle);
    showStars(ui.vehicleStars, star);
    ui.carJobSpr.node.active = star >= SUITED;
    ResMgr.loadSpf(professionIcon(vehicleType), ui.carJobSpr);
    ui.lvLab.text = vehicle.lv || '未强化';
    // The bonus counts only for a driver of the vehicle's own type and is rounded down: an apt of
    // 55 with 15 per cent gives 55 + 8 = 63.
    ui.carAptLab.text = apt + (isSuited ? Math.floor((bonusPercent * apt) / 100) : 0);
    ui.addLab.text = `+${arith.getCostStrUnitNumber(userMgr.getVehicleAttrToTalent(talent))}`;
    ui.perLab.text = `${Math.floor(perCent)}%`;
  }

  private showSkills(vehicle: VehicleEntry): void {
    const { ui } = this;
    const lastPage = skillPages(vehicle);
    // Limits the page from above; taps do not take it below 1, because the left button is hidden
    // on page 1.
    this.page = Math.min(this.page, lastPage);
    ui.leftPageBut.node.active = this.page > 1;
    ui.rightPageBut.node.active = this.page < lastPage;
    const first = SKILL_PAGE * (this.page - 1);
    // Slots past the end of the list get undefined, and fill then clears what an earlier page or
    // vehicle left in them.
    for (const [index, slot] of ui.slots.children.entries()) this.fill(slot, vehicle.list[first + index]);
  }

  private modify(): void {
    const { vehicle } = this;
    if (vehicle) reg.commonUi.createVehicleLay(vehicle.vehicleId);
    else reg.commonUi.createShowTipInfo('你暂无配备座驾');
  }

  private turn(step: number): void {
    this.page += step;
    this.show(this.talent);
  }

  private fill(slot: Node, skill: Skill | undefined): void {
    const { db } = reg;
    const row = db.VehicleSkillDB[skill?.skillId ?? 0];
    const sprite = bindUnder(slot, 'spr', Sprite);
    const label = bindUnder(slot, 'lab', Label);
    const value = num(skill?.value);
    const isEffective = row !== undefined && serves(row, this.talent);
    ResMgr.loadSpf(skillPicture(skill), sprite);
    // Grey marks a skill that is there but does not serve this talent; an empty slot keeps its
    // normal colours.
    sprite.grey = row !== undefined && !isEffective;
    label.text = row ? `${value}%` : '';
    bindUnder(slot, 'maxSpr', Node).active = row !== undefined && value >= db.vehicleSkillEffectValue;
    const state = isEffective ? '<color=#158209> 已生效 </color>' : '<color=#FF3836> 不生效 </color>';
    const param = `生效状态：${state}`;
    // Carries the value and the state text of this drawing; it is called only where a row was
    // found, so the id belongs to a real skill.
    const tell = (skillId: number) =>
      reg.commonUi.createSkillInfo({ title: '改装效果', type: skillOwnerType.VEHICLE, lv: value, param, skillId });
    // New skills are opened where the others are modified.
    onTap(slot, () => (row ? tell(row.id) : this.modify()));
  }
}
