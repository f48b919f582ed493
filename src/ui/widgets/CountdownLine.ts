/*
 * Redraws the time left on enabling, after `until`, and by a schedule that lasts while it is
 * enabled.
 */
import { reg } from '../../core/registry';
import { Component, Label } from '../../engine';

/** Counts down to a server time on the label of its node. */
export class CountdownLine extends Component {
  private endTime = 0;

  until(endTime: number): void {
    this.endTime = endTime;
    this.draw();
  }

  override onEnable(): void {
    this.schedule(this.draw, 1);
    this.draw();
  }

  override onDisable(): void {
    this.unschedule(this.draw);
  }

  /**
   * An arrow field, so that it keeps `this` and `unschedule` gets the very function that was
   * scheduled.
   */
  private readonly draw = (): void => {
    const label = this.node.get(Label);
    if (!label || !this.endTime) return;
    const left = this.endTime - reg.time.getServerTime();
    label.text = reg.time.getTimeStrByTimeLong(Math.max(0, left));
  };
}
