import { Component } from '../../engine';
import type { WishRumorTemp } from '../../net/records';

/** The mansion: taps that earn gold, the goddess and the butler beside it. */
export class Mansion extends Component {
  updateMansionUiInfo(): void {}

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
