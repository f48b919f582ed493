import { Component } from '../../engine';

/** The player's money, speed and person. */
export class TopBar extends Component {
  showGoldNum(_extra?: string): void {}

  showDiamondNum(): void {}

  showHeartNum(): void {}

  showVipLevel(): void {}

  showGoldSpeed(): void {}

  showPlayerName(): void {}

  showPlayerRank(): void {}

  showAddGoldPer(): void {}

  updatePlayerHeadUi(): void {}

  updatePlayerDingWeiRed(): void {}

  updateChargeStatus(): void {}
}
