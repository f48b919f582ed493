import { Component } from '../../engine';
import type { smOtherPlayerInfo } from '../../net/records';

/** What is shown of the player whose town is visited, and what a visitor can do there. */
export class VisitedTown extends Component {
  showPlayerInfo(_isSelf: boolean, _reply?: smOtherPlayerInfo | null, _isCross = false): void {}

  showOtherUIInfo(): void {}

  showLikeButState(): void {}
}
