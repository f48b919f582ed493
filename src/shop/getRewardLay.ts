import { reg } from '../core/registry';
import { Component, Label, Node } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { addNodeAndCreateSpineAction } from '../ui/common/effects';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';

declare module '../core/registry' {
  interface Screens {
    getRewardLay: getRewardLay;
  }
}

const [ROW, MOST] = [5, 10];
/** Up to so many prizes are shown larger. */
export const FEW = 3;

/** What has just been won, in one or two rows. */
export class getRewardLay extends Component implements Told<'getRewardLay'> {
  static readonly key = 'getRewardLay';
  private rewardStr = '';
  private readonly ui = bind(this, {
    guangSpr: Node,
    caidaiSpi: Node,
    fewList: Node,
    itemList1: Node,
    itemList2: Node,
    quedingBut: Node,
  });

  setData({ reward }: { reward: string }): void {
    this.rewardStr = reward;
    if (this.loaded) this.updateUiInfo();
  }

  override onLoad(): void {
    const { caidaiSpi, guangSpr, quedingBut } = this.ui;
    onTap(quedingBut, () => this.node.destroy());
    reg.action.setNodeRotation(guangSpr);
    addNodeAndCreateSpineAction({ node: caidaiSpi, path: 'caidai/caidai', actionName: 'caidai' });
    reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_THUMBS_UP);
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { fewList, itemList1, itemList2 } = this.ui;
    const prizes = entriesOf(this.rewardStr);
    const isFew = prizes.length <= FEW;
    fewList.active = isFew;
    itemList1.active = !isFew;
    itemList2.active = prizes.length > ROW;
    for (let index = 0; index < (isFew ? FEW : MOST); index++) {
      const row = isFew ? fewList : index < ROW ? itemList1 : itemList2;
      const cell = bindUnder(row, `daojuSpr${(index % ROW) + 1}`, Node);
      const reward = prizes[index];
      // The place goes with its cell, so that the others stand in the middle.
      cell.parent!.active = reward !== undefined;
      if (!reward) continue;
      addCommonGoodInfo({ node: cell, reward, isHaveFrame: true, isShowInfo: true });
      bindUnder(row, `daojumingLab${(index % ROW) + 1}`, Label).text = reward.name;
    }
  }
}
