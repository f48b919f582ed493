import { reg } from '../core/registry';
import { Component, Node } from '../engine';
import { WAIT_OUT_TIME } from '../net/ReplyQueue';
import { bind } from './bind';
import { isHomeOnTop, spinnerOrder } from './common/layers';
import { uiloadingPool } from './loadingPool';

declare module '../core/registry' {
  interface Screens {
    uiloading: Node;
  }
}

/** Milliseconds before an overlay shows itself; most waits are shorter. */
export const SHOW_TIME = 500;
/** Milliseconds without a frame after which the player has been elsewhere. */
const ABSENCE = 2000;

/** The spinner while a screen loads. It takes no taps until it is seen. */
export class UILoadingLay extends Component {
  /** It takes no taps at all: who waits may also go elsewhere. */
  isOpen = false;
  /** Nothing has come for too long. */
  gaveUp = () => {};
  private timeOutId: ReturnType<typeof setTimeout> | undefined;
  private _endTime = 0;
  private lastFrame = 0;
  private readonly ui = bind(this, { bg: Node, animation: Node });

  /** Runs with each showing, and again before the first frame. */
  override start(): void {
    clearTimeout(this.timeOutId);
    this.show(false);
    this.lastFrame = performance.now();
    this._endTime = this.lastFrame + WAIT_OUT_TIME;
    this.timeOutId = setTimeout(() => {
      if (this.valid) this.show(true);
    }, SHOW_TIME);
  }

  /** Something else is awaited, too, or still. */
  goOn(isOpen: boolean): void {
    this.isOpen = isOpen;
    this._endTime = performance.now() + WAIT_OUT_TIME;
    this.show(this.ui.animation.active);
  }

  override update(): void {
    const now = performance.now();
    // Over a tab that still loads may lie a screen, and nobody waits there until it closes.
    const isBeneath = this.isOpen && !isHomeOnTop(this.node.name);
    this.node.zOrder = isBeneath ? spinnerOrder.beneath : spinnerOrder.above;
    // Nothing could come while the page slept.
    if (isBeneath || now - this.lastFrame > ABSENCE) this._endTime = now + WAIT_OUT_TIME;
    this.lastFrame = now;
    if (now < this._endTime) return;
    this.stop();
    this.gaveUp();
  }

  stop(): void {
    clearTimeout(this.timeOutId);
    uiloadingPool.put(this.node);
    delete reg.ui.uiloading;
  }

  private show(shown: boolean): void {
    this.ui.bg.active = shown && !this.isOpen;
    this.ui.animation.active = shown;
  }
}
