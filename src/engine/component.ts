import type { Vec2 } from './geometry';
import { setRunning } from './life';
import type { Node } from './node';
import type { Part } from './prefab';
import { scheduler } from './scheduler';
import type { TouchEvt } from './touch';

/** Behaviour of a node. Created with `new`, it works before it is attached: openers hand over data first. */
export abstract class Component {
  node!: Node;
  /** Its description in the prefab. */
  madeFrom: Part | null = null;
  /** Set by the life cycle: the load step has run. */
  loaded = false;
  /** Set by the life cycle: enabled on a node that is active in the running tree. */
  running = false;
  /** Set by the life cycle: the first frame has come. */
  hasStarted = false;
  private on = true;

  onLoad?(): void;
  onEnable?(): void;
  start?(): void;
  /** Once a drawn frame, with the real time passed in seconds. */
  update?(dt: number): void;
  onDisable?(): void;
  onDestroy?(): void;

  /** A touch on the node, or on one beneath it that did not keep it. */
  onTouch?(event: TouchEvt): void;
  /** Every touch on the node or beneath it, kept or not: for what takes over when the finger drags. */
  onDrag?(event: TouchEvt): void;
  /** The mouse wheel over the node, in design units to the right and down. True once it has moved something. */
  onWheel?(way: Vec2): boolean;
  /** Works out the node's size from a text, or the places of its children. */
  onMeasure?(): void;
  /** Puts things in place that depend on sizes around them; before the load step and before each drawing. */
  onAlign?(): void;

  get valid(): boolean {
    return this.node?.valid ?? false;
  }

  get enabled(): boolean {
    return this.on;
  }

  set enabled(on: boolean) {
    if (this.on === on) return;
    this.on = on;
    if (this.loaded && this.node.activeInTree) setRunning(this, on);
  }

  /** Calls `fn` every `interval` seconds. Stands still while inactive. */
  schedule(fn: () => void, interval: number): void {
    scheduler.add(this, { fn, interval, wait: interval });
  }

  scheduleOnce(fn: () => void, delay = 0): void {
    scheduler.add(this, { fn, interval: null, wait: delay });
  }

  unschedule(fn: () => void): void {
    scheduler.remove(this, fn);
  }
}

export type ComponentClass<T extends Component = Component> = new () => T;

/** Is it of the class with this name, or of one that extends it? */
export function isNamed(component: Component, name: string): boolean {
  let type: unknown = component.constructor;
  while (typeof type === 'function' && type !== Component) {
    if (type.name === name) return true;
    type = Object.getPrototypeOf(type);
  }
  return false;
}
