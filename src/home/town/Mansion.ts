import { reg } from '../../core/registry';
import { Component, Sprite } from '../../engine';
import type { WishRumorTemp } from '../../net/records';
import { num } from '../../player/values';
import { bindUnder } from '../../ui/bind';
import { ResMgr } from '../../ui/ResMgr';
import { shownTown } from '../shownTown';

/** The mansion: taps that earn gold, the goddess and the butler beside it. */
export class Mansion extends Component {
  updateMansionUiInfo(): void {
    const level = num(shownTown.isShowSelf ? reg.userMgr.mansionLevel : shownTown.playerData?.mansionLevel);
    const pictures = reg.db.MansionUpdateDB[level]?.pic.split(';') ?? [];
    pictures.forEach((picture, index) => {
      const part = bindUnder(this.node, `${index + 1}`, Sprite);
      part.node.active = picture !== '' && picture !== '0';
      if (part.node.active) ResMgr.loadSpf(ResMgr.mansionFrontPath + picture, part);
    });
  }

  confirmGold(): void {}

  showAddMansionGold(): void {}

  sendMansionTouchGold(): void {}

  setMainsionEffect(): void {}

  showMansionFinger(): void {}

  nvShenLoopUpdate(): void {}

  updateHaitaoState(): void {}

  updateHaitaoCd(): void {}

  addWishRumorData(_record: WishRumorTemp): void {}

  showWishRumorUiInfo(): void {}
}
