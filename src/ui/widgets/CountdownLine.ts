import { reg } from '../../core/registry';
import { Component, Label } from '../../engine';

/** Counts down to a server time on the label of its node, and says once when it is reached. */
export class CountdownLine extends Component {
  private endTime = 0;
  private done: (() => void) | null = null;

  until(endTime: number, done: (() => void) | null = null): void {
    this.endTime = endTime;
    this.done = done;
    this.draw();
  }

  override onEnable(): void {
    this.schedule(this.draw, 1);
    this.draw();
  }

  override onDisable(): void {
    this.unschedule(this.draw);
  }

  private readonly draw = (): void => {
    const label = this.node.get(Label);
    if (!label || !this.endTime) return;
    const left = this.endTime - reg.time.getServerTime();
    label.text = reg.time.getTimeStrByTimeLong(Math.max(0, left));
    if (left > 0) return;
    const { done } = this;
    this.endTime = 0;
    this.done = null;
    done?.();
  };
}
