import { HOUR } from '../../core/CommonTime';
import { reg } from '../../core/registry';
import { Component, Label } from '../../engine';
import { color } from '../kit/look';

/** Counts down to a server time on the label of its node, and says once when it is reached. */
export class CountdownLine extends Component {
  /** Stands around the time: "{0}后开始". */
  pattern = '{0}';
  /** On paper the last hour is red. */
  isOnPaper = false;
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
    label.text = this.pattern.replace('{0}', () => reg.time.getTimeStrByTime(Math.max(0, left)));
    if (this.isOnPaper) this.node.color = left < HOUR ? color.bad.onLight : color.text.onLight;
    if (left > 0) return;
    const { done } = this;
    this.endTime = 0;
    this.done = null;
    done?.();
  };
}
