import { Component } from '../../engine';

/** The drawer at the left with what is seldom needed. */
export class Drawer extends Component {
  openCenter(): void {}

  closeCenter(): void {}
}
