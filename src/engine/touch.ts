import type { Vec2 } from './geometry';
import type { Node } from './node';

export type TouchType = 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel' | 'click';

/** One type for taps and clicks, since handlers read the node from either. */
export class TouchEvt {
  stopped = false;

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
