import { setRunning } from './life';
import type { Node } from './node';
import { scheduler } from './scheduler';

/** Behaviour of a node. Created with `new`, it works before it is attached: openers hand over data first. */
export abstract class Component {
  node!: Node;
  /** Set by the life cycle: the load step has run. */
  loaded = false;
  /** Set by the life cycle: enabled on a node that is active in the running tree. */
  running = false;
  private on = true;

  onLoad?(): void;
  onEnable?(): void;
  start?(): void;
  /** Once a drawn frame, with the real time passed in seconds. */
  update?(dt: number): void;
  onDisable?(): void;
  onDestroy?(): void;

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

  /** Calls `fn` every `interval` seconds, `times` + 1 times; without `times` for ever. Stands still while inactive. */
  schedule(fn: () => void, interval: number, times = Number.POSITIVE_INFINITY, delay = interval): void {
    scheduler.add(this, fn, interval, times, delay);
  }

  scheduleOnce(fn: () => void, delay = 0): void {
    scheduler.add(this, fn, 0, 0, delay);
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
