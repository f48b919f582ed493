import type { Component } from './component';
import type { Node } from './node';

/** What has piled up for the running frame. The loop in engine.ts works it off. */
export const frame = {
  /** Frames run so far. What is begun during a frame counts its time from the next one on. */
  count: 0,
  /** Running components whose first frame has not come yet. */
  starting: [] as Component[],
  /** Running components with an `update` step. */
  updating: new Set<Component>(),
  /** Running animations. They go on after all actions. */
  animated: new Set<{ advance(dt: number): void }>(),
  /** Destroyed nodes whose last steps are still to run. */
  dying: [] as Node[],
  /** Nodes whose size or layout has to be worked out before the next drawing. */
  unsettled: [] as Node[],
  /** Nodes in the running tree that keep their place in their parent. */
  aligned: new Set<Node>(),
  /** Nodes that the renderer has to look at again. */
  changed: [] as Node[],
};

/** What has changed on a node since it was last drawn. */
export const Change = {
  Place: 1,
  Size: 2,
  Look: 4,
  Children: 8,
} as const;
