import { Component } from '../component';
import { TouchEvt } from '../touch';
import { callWires, type Wire } from '../wire';

/** Emits "click" on its node when it is released inside. Without `interactable` it takes the touch and stays silent. */
export class Button extends Component {
  clicks: Wire[] = [];
  /** How much smaller it is under the finger; 1 for what covers the screen. */
  pressScale = 0.94;
  private isInteractable = true;
  /** The scale before and under the finger. */
  private press: { from: [number, number]; to: [number, number] } | null = null;

  get interactable(): boolean {
    return this.isInteractable;
  }

  set interactable(interactable: boolean) {
    this.isInteractable = interactable;
    if (!interactable) this.release();
  }

  override onClick(event: TouchEvt): void {
    callWires(this.clicks, event);
  }

  override onTouch(event: TouchEvt): void {
    event.stopPropagation();
    if (event.type === 'touchstart') this.shrink();
    else if (event.type !== 'touchmove') this.release();
    if (event.type !== 'touchend' || !this.isInteractable) return;
    this.node.emit('click', new TouchEvt('click', this.node, event.location, event.startLocation));
  }

  override onDisable(): void {
    this.release();
  }

  private shrink(): void {
    if (!this.isInteractable) return;
    const { node, pressScale } = this;
    const from: [number, number] = [node.scaleX, node.scaleY];
    this.press = { from, to: [from[0] * pressScale, from[1] * pressScale] };
    [node.scaleX, node.scaleY] = this.press.to;
  }

  /** Unless an animation has given the node another scale meanwhile. */
  private release(): void {
    const { node, press } = this;
    this.press = null;
    if (press && node.scaleX === press.to[0] && node.scaleY === press.to[1]) [node.scaleX, node.scaleY] = press.from;
  }
}
