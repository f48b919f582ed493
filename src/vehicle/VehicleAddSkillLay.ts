import { itemIdType } from '../core/enums/goods';
import { reg } from '../core/registry';
import { Button, Component, Label } from '../engine';
import { extensionCost, type VehicleEntry } from '../player/vehicles';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { request } from '../ui/request';
import { tint } from '../ui/widgets/states';

declare module '../core/registry' {
  interface Screens {
    vehicleAddSkillLay: VehicleAddSkillLay;
  }
}

/** One more place for a skill, for extension cards. */
export class VehicleAddSkillLay extends Component implements Told<'VehicleAddSkillLay'> {
  static readonly key = 'vehicleAddSkillLay';
  private selectVehicleData!: VehicleEntry;
  private readonly ui = bind(this, { nowLab: Label, nextLab: Label, costLab: Label, addBut: Button });

  setData({ selectVehicleData }: { selectVehicleData: VehicleEntry }): void {
    this.selectVehicleData = selectVehicleData;
  }

  override onLoad(): void {
    const { length } = this.selectVehicleData.list;
    this.ui.nowLab.text = length;
    this.ui.nextLab.text = length + 1;
    onTap(this.ui.addBut.node, () => this.extend());
    this.updateItemUiInfo();
  }

  updateItemUiInfo(): void {
    const { costLab } = this.ui;
    const held = reg.userMgr.getItemNumByType(itemIdType.VEHICLE_SKILL_EXTEND_CARD);
    costLab.text = `${held}/${this.extendCardCostNum}`;
    tint(costLab, reg.arith.isBigSame(held, this.extendCardCostNum));
  }

  private get extendCardCostNum(): number {
    return extensionCost(this.selectVehicleData);
  }

  private extend(): void {
    const { commonUi, pb, userMgr } = reg;
    const cards = { itemType: itemIdType.VEHICLE_SKILL_EXTEND_CARD, num: this.extendCardCostNum };
    if (!userMgr.isEnoughItemNum({ ...cards, isGoTo: true })) return;
    request(pb.M_ID_VEHICLE_SKILL_EXTEND, { vehicleId: this.selectVehicleData.vehicleId }, () => {
      commonUi.createShowTipInfo('恭喜您，座驾技能拓展成功！');
      if (this.valid) this.node.destroy();
    });
  }
}
