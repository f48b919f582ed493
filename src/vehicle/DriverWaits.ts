import { Component } from '../engine';
import { nodeOf } from '../ui/common/layers';

/** Part of a screen about somebody's vehicle: his own screen waits behind it, and comes back when it closes. */
export class DriverWaits extends Component {
  override onLoad(): void {
    this.show(false);
  }

  override onDestroy(): void {
    this.show(true);
  }

  private show(isShown: boolean): void {
    const driver = nodeOf('talentUpdateLay');
    if (driver) driver.active = isShown;
  }
}
