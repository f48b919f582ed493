import { Component } from '../../engine';

/** The main-line task and how far it is. */
export class TaskTip extends Component {
  showAchieveTipInfo(): void {}
}
