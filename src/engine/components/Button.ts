import { Component } from '../component';
import { backOut, type Easing, linear } from '../easings';
import { frame } from '../frame';
import type { Node } from '../node';
import { TouchEvt } from '../touch';

/**
 * Emits "click" on its node when it is released inside. Without `interactable` it emits "refused" instead. While nobody
 * listens it lies still.
 */
export class Button extends Component {
  /** How much smaller it is under the finger; 1 for what covers the screen. */
  pressScale = 0.94;
  private isInteractable = true;
  private press: Press | null = null;
  private isHeld = false;

  /** Under the finger, where it is drawn darker. */
  get pressed(): boolean {
    return this.isHeld;
  }

  get interactable(): boolean {
    return this.isInteractable;
  }

  set interactable(interactable: boolean) {
    this.isInteractable = interactable;
    if (!interactable) this.release();
  }

  override onTouch(event: TouchEvt): void {
    event.stopPropagation();
    if (event.type === 'touchstart') this.shrink();
    else if (event.type !== 'touchmove') this.release();
    if (event.type !== 'touchend') return;
    if (!this.isInteractable) this.node.emit('refused');
    else this.node.emit('click', new TouchEvt('click', this.node, event.location, event.startLocation));
  }

  override onDisable(): void {
    this.release();
    this.press?.finish();
  }

  private shrink(): void {
    if (!this.isInteractable || this.pressScale === 1 || !this.node.events.any) return;
    if (!this.press?.lasts) this.press = new Press(this.node);
    this.press.move(this.pressScale, DOWN, linear);
    this.hold(true);
  }

  private release(): void {
    if (!this.isHeld) return;
    this.press?.move(1, UP, backOut);
    this.hold(false);
  }

  private hold(isHeld: boolean): void {
    this.isHeld = isHeld;
    this.node.redraw();
  }
}

/** In seconds. */
const [DOWN, UP] = [0.08, 0.16];

/** A button's way under the finger and back. It ends when an animation gives the node another scale. */
class Press {
  lasts = true;
  private readonly own: readonly [number, number];
  private factor = 1;
  private way = { from: 1, to: 1, seconds: 1, ease: linear };
  private passed = 0;

  constructor(private readonly node: Node) {
    this.own = [node.scaleX, node.scaleY];
  }

  move(to: number, seconds: number, ease: Easing): void {
    this.way = { from: this.factor, to, seconds, ease };
    this.passed = 0;
    if (this.lasts) frame.animated.add(this);
  }

  advance(dt: number): void {
    const { from, to, seconds, ease } = this.way;
    this.passed = Math.min(seconds, this.passed + dt);
    this.apply(from + (to - from) * ease(this.passed / seconds));
    if (this.passed < seconds) return;
    frame.animated.delete(this);
    if (to === 1) this.lasts = false;
  }

  /** At once, since the node is being hidden. */
  finish(): void {
    if (this.lasts) this.apply(1);
    this.end();
  }

  private apply(factor: number): void {
    const { node, own } = this;
    if (node.scaleX !== own[0] * this.factor || node.scaleY !== own[1] * this.factor) {
      this.end();
      return;
    }
    this.factor = factor;
    node.scaleX = own[0] * factor;
    node.scaleY = own[1] * factor;
  }

  private end(): void {
    this.lasts = false;
    frame.animated.delete(this);
  }
}
