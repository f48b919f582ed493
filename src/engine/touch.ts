import type { Component } from './component';
import type { Vec2 } from './geometry';
import type { Node } from './node';

/** What a finger does. */
export type Gesture = 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel';
/** In pixels: so much a finger moves that means to lie still. */
export const STILL = 10;
type TouchType = Gesture | 'click';

/** One type for taps and clicks, since handlers read the node from either. */
export class TouchEvt {
  stopped = false;
  /** The scroll view that has taken the touch from the node beneath the finger. */
  taker: Component | null = null;

  constructor(
    public type: TouchType,
    /** The node that was touched. */
    readonly target: Node,
    /** World point, in design units. */
    readonly location: Vec2,
    readonly startLocation: Vec2,
  ) {}

  stopPropagation(): void {
    this.stopped = true;
  }
}
