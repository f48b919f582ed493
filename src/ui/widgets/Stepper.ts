import { Component, Label, Node, Sprite } from '../../engine';
import { bind } from '../bind';
import { onTap } from '../common/taps';

/** Seconds that a button is held before the number runs by itself. */
const addBigTime = 1;

/** Ever faster. */
function headlong(seconds: number): number {
  const halves = Math.floor(2 * seconds);
  return halves * (halves > 6 ? 12 : halves > 4 ? 4 : halves > 2 ? 2 : 1);
}

/** A number between two bounds, with a button on either side that goes on while it is held. */
export class Stepper extends Component {
  /** Told when the player changes it; `set` is silent. */
  onChange: ((value: number) => void) | null = null;
  /** How far it runs with each frame, once it has been held for so many seconds. */
  pace = headlong;
  private value = 1;
  private smallNum = 1;
  private maxNum = 1;
  private held: { step: number; seconds: number } | null = null;
  private readonly ui = bind(this, { jianBut: Node, jiaBut: Node, shuliangLab: Label });

  get chosen(): number {
    return this.value;
  }

  /** New bounds keep what was chosen, as far as they allow. */
  set(maxNum: number, value = this.value, smallNum = 1): void {
    Object.assign(this, { maxNum, smallNum });
    this.value = this.within(value);
    if (this.loaded) this.draw();
  }

  override onLoad(): void {
    const { jianBut, jiaBut } = this.ui;
    for (const [button, step] of [[jianBut, -1] as const, [jiaBut, 1] as const]) {
      button.on('touchstart', () => {
        this.held = { step, seconds: 0 };
      });
      button.on('touchcancel', () => {
        this.held = null;
      });
      onTap(button, () => {
        this.held = null;
        this.updateNum(step);
      });
    }
    this.draw();
  }

  override update(dt: number): void {
    if (!this.held) return;
    this.held.seconds += dt;
    const { step, seconds } = this.held;
    if (seconds > addBigTime) this.updateNum(step * this.pace(seconds));
  }

  private updateNum(step: number): void {
    const { value } = this;
    this.value = this.within(value + step);
    if (this.value === value) return;
    this.draw();
    this.onChange?.(this.value);
  }

  private within(value: number): number {
    return Math.max(this.smallNum, Math.min(this.maxNum, value));
  }

  private draw(): void {
    const { maxNum, smallNum, ui, value } = this;
    ui.shuliangLab.text = value;
    dye(ui.jianBut, value > smallNum);
    dye(ui.jiaBut, value < maxNum);
  }
}

/** A button that leads no further is grey. */
function dye(button: Node, leadsOn: boolean): void {
  const ground = button.children[0]?.get(Sprite);
  if (ground) ground.grey = !leadsOn;
}
