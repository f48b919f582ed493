import type { Component } from './component';
import type { Vec2 } from './geometry';
import type { Node } from './node';
import { pixel } from './window';

/** What a finger does. */
export type Gesture = 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel';
/** In pixels: so much a finger moves that means to lie still. */
export const STILL = 10;
type TouchType = Gesture | 'click';

/** Whether a finger that has gone so far means to lie still. */
export const liesStill = (from: Vec2, to: Vec2): boolean =>
  Math.hypot(to.x - from.x, to.y - from.y) <= STILL * pixel.size;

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
