import { reg } from '../core/registry';
import { Button, Component, Label, Node } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';

declare module '../core/registry' {
  interface Screens {
    vehicleGoodLay: VehicleGoodLay;
  }
}

/** A visit to the car show has brought a present. */
export class VehicleGoodLay extends Component implements Told<'VehicleGoodLay'> {
  static readonly key = 'vehicleGoodLay';
  private reward = '';
  private rowId = 0;
  private isCrit = false;
  private readonly ui = bind(this, { cell: Node, countLab: Label, critSpr: Node, talkLab: Label, sureBut: Button });

  setData(reward: string, rowId: number, isCrit: number): void {
    Object.assign(this, { reward, rowId, isCrit: isCrit !== 0 });
  }

  override onLoad(): void {
    const { ui } = this;
    const { audioMgr, db } = reg;
    const [reward] = entriesOf(this.reward);
    addCommonGoodInfo({ node: ui.cell, reward, isHaveFrame: true, isShowInfo: true });
    bindUnder(ui.cell, 'bgSpr', Node).active = false;
    ui.countLab.text = `x${reward?.count}`;
    ui.critSpr.active = this.isCrit;
    ui.talkLab.text = db.VehicleViewDB[this.rowId]?.talk ?? '';
    onTap(ui.sureBut.node, () => this.node.destroy());
    audioMgr.playSFX(audioMgr.SOUND_PATH_THUMBS_UP);
  }
}
