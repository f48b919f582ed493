import { itemIdType } from '../core/enums/goods';
import { reg } from '../core/registry';
import { Button, Component, Label, Node, Sprite, Toggle } from '../engine';
import type { smVehicleModifyData, VehicleSkillTemp } from '../net/records';
import type { VehicleEntry } from '../player/vehicles';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap, spareFingerOnTop } from '../ui/common/taps';
import { skillPicture } from '../ui/features/pictures';
import { professionIcon } from '../ui/features/professions';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { showPicture } from '../ui/showPicture';
import { heldAndNeeded } from '../ui/widgets/prices';
import { enableButton, tint } from '../ui/widgets/states';
import { write } from '../ui/write';

declare module '../core/registry' {
  interface Screens {
    vehicleModifyLay: VehicleModifyLay;
  }
}

const UNKNOWN = 'myGui/common/icon_common';
const BURST = { path: 'zuojia/qianghua', actionName: 'qianghua', timeScale: 0.5, pos: { x: 5, y: 0 } };

/** A skill beside the one that a reroll has brought. The player takes it, or tries again. */
export class VehicleModifyLay extends Component implements Told<'VehicleModifyLay'> {
  static readonly key = 'vehicleModifyLay';
  private vehicleId = 0;
  private pos = 0;
  private readonly ui = bind(this, {
    closeBut: Node,
    jobSpr: Sprite,
    driverLab: Label,
    lastLay: Node,
    nextLay: Node,
    gainLay: Node,
    gainLab: Label,
    modifyToggle: Toggle,
    cardLab: Label,
    goldLab: Label,
    agreeBut: Button,
    modifyBut: Button,
  });

  /** What was paid for and is not yet taken. */
  private get nextSkillData(): VehicleSkillTemp | null {
    const { tunedSkill: skill } = reg.userMgr;
    return skill?.vehicleId === this.vehicleId && skill.pos === this.pos ? skill : null;
  }

  private set nextSkillData(skill: VehicleSkillTemp | null) {
    const { playerId } = reg.userMgr;
    reg.userMgr.tunedSkill = skill && { ...skill, vehicleId: this.vehicleId, playerId };
  }

  /** Before the first reroll from the opener, then with each result. */
  setData({ vehicleId, pos, skillId, value }: Partial<smVehicleModifyData>): void {
    this.vehicleId = vehicleId ?? this.vehicleId;
    this.pos = pos ?? this.pos;
    if (skillId) this.nextSkillData = { pos: this.pos, skillId, value: value ?? 0 };
    if (this.loaded) this.showResult();
  }

  /** Nobody can take it any more once another one is asked for. The result puts it back, if that is refused. */
  clear(): () => void {
    const { nextSkillData: next } = this;
    const show = (skill: VehicleSkillTemp | null) => {
      this.nextSkillData = skill;
      if (this.valid) this.updateData();
    };
    show(null);
    return () => show(next);
  }

  override onLoad(): void {
    const { ui } = this;
    ui.modifyToggle.node.on('toggle', () => this.updateData());
    onTap(ui.modifyBut.node, () => this.unlessBetter(() => this.reroll()));
    onTap(ui.agreeBut.node, () => this.take());
    onTap(ui.closeBut, () => this.close());
    // A tap outside asks as well.
    this.node._closeCallback = () => {
      this.close();
      return false;
    };
    this.showResult();
  }

  private showResult(): void {
    this.updateData();
    if (this.nextSkillData) this.celebrate();
  }

  updateData(): void {
    const { ui, vehicle, nextSkillData: next, gain } = this;
    if (!vehicle) return;
    const driver = reg.db.TalentDB[vehicle.talentId ?? 0];
    showSkill(ui.lastLay, vehicle.list[this.pos], 'row');
    showSkill(ui.nextLay, next, next ? 'row-1' : 'well');
    ui.driverLab.text = driver?.name ?? '-';
    showPicture(ui.jobSpr, driver && professionIcon(driver.type));
    ui.gainLay.active = gain !== '';
    ui.gainLab.text = gain;
    enableButton(ui.agreeBut, next !== null, '改装出新技能后才能替换');
    this.updateItemUiInfo();
    this.loopUpdate();
  }

  /** Once a second, since gold comes in all the time. */
  loopUpdate(): void {
    const { ui, vehicle } = this;
    const { arith, userMgr } = reg;
    if (!vehicle) return;
    const price = userMgr.getVehicleCurModifyCost(vehicle);
    const isCard = ui.modifyToggle.checked;
    ui.goldLab.text = isCard
      ? `${arith.getCostStrUnitNumber(userMgr.gold)} /0`
      : heldAndNeeded(userMgr.gold, price).join(' / ');
    tint(ui.goldLab, isCard || arith.isBigSame(userMgr.gold, price));
  }

  updateAttriUiInfo(): void {
    this.loopUpdate();
  }

  updateItemUiInfo(): void {
    const held = Number(reg.userMgr.getItemNumByType(itemIdType.VEHICLE_MODIFY_CARD));
    this.ui.cardLab.text = `${held} / 1`;
    tint(this.ui.cardLab, held > 0);
  }

  private get vehicle(): VehicleEntry | undefined {
    return reg.userMgr.vehicleList[this.vehicleId];
  }

  /** What the new skill does for the driver whom it suits; empty when he would be none the stronger. */
  private get gain(): string {
    const { vehicle, nextSkillData: next, pos } = this;
    const { db, userMgr } = reg;
    const driver = userMgr.talentList[vehicle?.talentId ?? 0];
    const skill = db.VehicleSkillDB[next?.skillId ?? 0];
    if (!vehicle || !next || !driver || skill?.effectTalentType !== driver.static?.type) return '';
    const list = vehicle.list.with(pos, next);
    const strength = (driven: VehicleEntry) => userMgr.getTalentAllAttriValue(driver, driven);
    if (strength({ ...vehicle, list }) <= strength(vehicle)) return '';
    return `替换后${skill!.name}${vehicle.list[pos]!.skillId === next.skillId ? '加成提升' : '数+1'}`;
  }

  private celebrate(): void {
    const { audioMgr, fun } = reg;
    fun.addNodeAndCreateSpineAction({ node: bindUnder(this.ui.nextLay, 'iconSpr', Node), ...BURST });
    audioMgr.playSFX(audioMgr.SOUND_PATH_UPGRADE);
  }

  /** Nobody throws away by accident what would make his driver stronger. */
  private unlessBetter(goOn: () => void): void {
    if (!this.gain) {
      goOn();
      return;
    }
    reg.commonUi.createDialogInfo({
      title: reg.lang.get('GK_Tip'),
      content: '替换当前技能将提升座驾加成，确定要放弃吗?',
      leftData: { name: '取消' },
      rightData: { name: '确定', tone: 'red', fun: goOn },
    });
  }

  /** The second half of a double tap would pay again, and throw away what he hasn't seen yet. */
  private reroll(): void {
    spareFingerOnTop();
    reg.commonUi.createVehicleModifyLay(this.vehicleId, this.pos, this.ui.modifyToggle.checked);
  }

  private close(): void {
    this.unlessBetter(() => this.finish());
  }

  private finish(): void {
    if (!this.valid) return;
    this.nextSkillData = null;
    this.node.destroy();
  }

  private take(): void {
    const { vehicleId, pos } = this;
    request(reg.pb.M_ID_VEHICLE_MODIFY_AGREE, { vehicleId, pos, isAgree: true }, () => {
      reg.commonUi.createShowTipInfo('恭喜你，替换成功');
      this.finish();
    });
  }
}

function showSkill(card: Node, skill: VehicleSkillTemp | null | undefined, look: string): void {
  const row = reg.db.VehicleSkillDB[skill?.skillId ?? 0];
  const [name, text] = row
    ? [row.name, reg.userMgr.getSkillAddPerDesc(row.description, skill!.value)]
    : ['???', '-'.repeat(16)];
  ResMgr.loadSpf(`ui/${look}`, card.get(Sprite));
  ResMgr.loadSpf(skill ? skillPicture(skill) : UNKNOWN, bindUnder(card, 'iconSpr', Sprite));
  write(card, { nameLab: name, descLab: text, valueLab: `${skill?.value}%` });
  bindUnder(card, 'valuePlate', Node).active = row !== undefined;
  bindUnder(card, 'maxSpr', Node).active = (skill?.value ?? 0) >= reg.db.vehicleSkillEffectValue;
}
