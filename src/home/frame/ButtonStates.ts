import { Component } from '../../engine';

/** Which buttons of the town are there, and which of them carry a red point. */
export class ButtonStates extends Component {
  showMainUiButsState(): void {}

  isShowBut(_type: number): boolean {
    return false;
  }

  updateMainUiBut(_type: number): void {}

  updateRedPoint(_type: number): void {}

  getButIdBySystemId(_systemId: number): number {
    return 0;
  }

  updateFestivalMenu(): void {}

  updateSevenMenu(): void {}

  showIdentityTipInfo(): void {}
}
