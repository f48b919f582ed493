import { type Act, type Action, type ActionHandle, actions } from './actions';
import { type Component, type ComponentClass, isNamed } from './component';
import { Emitter, type Listener } from './events';
import { Change, frame } from './frame';
import type { Vec2 } from './geometry';
import { join, sleep, wake } from './life';
import { Place } from './place';
import type { TouchEvt } from './touch';

/** What the renderer keeps for a node. */
export interface NodeView {
  sync(changes: number): void;
  /** The node is gone for good; each node beneath it gets its own call. */
  destroy(): void;
}

let arrivals = 0;

/** A place among siblings, for a child that is still to come: later ones will stand after it. */
export const takePlace = (): number => ++arrivals;

/**
 * A place in the tree. y points up, and a child's position is measured from its parent's anchor point. After
 * `destroy()` every setter and method does nothing, so that handlers can go on after closing their own screen.
 */
export class Node extends Place {
  [extra: `_${string}`]: unknown;

  readonly components: Component[] = [];
  readonly events = new Emitter();
  view: NodeView | null = null;
  /** What the renderer has not seen yet. */
  changes = 0;
  /** Part of the running tree and active there, with all ancestors. The life cycle keeps it. */
  live = false;
  /** Actions that run on this node. */
  acts: Act[] | null = null;

  private list: Node[] = [];
  /** Somebody may be walking `list`, so the next change makes a new one. */
  private lent = false;
  private above: Node | null = null;
  private shown = true;
  private seen = true;
  private order = 0;
  private arrival = 0;
  /** Does a component set the size or the places of the children: a picture, a text, a layout? */
  private sized = false;
  private settling: 'done' | 'due' | 'now' = 'done';

  constructor(public name = 'New Node') {
    super();
  }

  /** False from the moment `destroy()` is called, although the last steps run at the end of the frame. */
  get valid(): boolean {
    return this.alive;
  }

  get parent(): Node | null {
    return this.above;
  }

  set parent(parent: Node | null) {
    if (parent) parent.add(this);
    else this.detach();
  }

  /** In drawing order at every moment. A list once read stays as it is while the children change. */
  get children(): readonly Node[] {
    this.lent = true;
    return this.list;
  }

  get zOrder(): number {
    return this.order;
  }
  set zOrder(order: number) {
    if (order === this.order || !this.alive) return;
    this.order = order;
    const parent = this.above;
    if (!parent) return;
    parent.take(this);
    parent.insert(this);
  }

  get active(): boolean {
    return this.shown;
  }
  set active(active: boolean) {
    if (active === this.shown || !this.alive) return;
    this.shown = active;
    this.mark(Change.Look);
    this.above?.unsettle();
    if (!this.above?.activeInTree) return;
    if (active) wake(this);
    else sleep(this);
  }

  /** False for what lies out of view: it goes on living, but is not drawn. */
  get inSight(): boolean {
    return this.seen;
  }
  set inSight(inSight: boolean) {
    if (inSight === this.seen) return;
    this.seen = inSight;
    this.mark(Change.Look);
  }

  /** Valid, active and attached to the running tree, with all ancestors. */
  get activeInTree(): boolean {
    return this.live && this.alive;
  }

  /** Attaches a child; with a running tree its load and enable steps run within this call. */
  add(child: Node, zOrder = child.zOrder, name = child.name, place = takePlace()): void {
    if (!this.alive || !child.alive) return;
    child.detach();
    child.name = name;
    child.order = zOrder;
    child.above = this;
    child.arrival = place;
    this.insert(child);
    if (this.live && child.shown) wake(child);
  }

  /** Takes the node out of the tree; it stays alive and can be attached again. */
  detach(): void {
    if (!this.alive || !this.above) return;
    if (this.live) sleep(this);
    this.remove();
  }

  destroy(): void {
    if (!this.alive) return;
    frame.dying.push(this);
    this.kill();
  }

  /** Boxes that only lay out their children have no name and are looked through. */
  child(name: string): Node | null {
    for (const child of this.list) {
      const found = child.name === '' ? child.child(name) : child.name === name ? child : null;
      if (found) return found;
    }
    return null;
  }

  /** Walks one child a name: "view/content". */
  find(path: string): Node | null {
    let node: Node | null = this;
    for (const name of path.split('/')) node = node?.child(name) ?? null;
    return node;
  }

  addComponent<T extends Component>(type: ComponentClass<T>): T {
    const component = new type();
    component.node = this;
    if (!this.alive) return component;
    this.components.push(component);
    if (component.onMeasure) this.sized = true;
    this.unsettle();
    this.mark(Change.Look);
    if (this.live) join(component);
    return component;
  }

  get<T extends Component>(type: abstract new () => T): T | null;
  get(name: string): Component | null;
  get(type: (abstract new () => Component) | string): Component | null {
    for (const component of this.components) {
      if (typeof type === 'string' ? isNamed(component, type) : component instanceof type) return component;
    }
    return null;
  }

  /** From a point measured from this node's anchor to design units with the origin at the window's lower left. */
  toWorld(point: Vec2): Vec2 {
    const placed = this.toParent(point);
    return this.above ? this.above.toWorld(placed) : placed;
  }

  toLocal(world: Vec2): Vec2 {
    return this.fromParent(this.above ? this.above.toLocal(world) : world);
  }

  get worldPosition(): Vec2 {
    return this.toWorld({ x: 0, y: 0 });
  }

  on<T = TouchEvt>(name: string, listener: Listener<T>): void {
    if (this.alive) this.events.on(name, listener);
  }

  once<T = TouchEvt>(name: string, listener: Listener<T>): void {
    if (this.alive) this.events.once(name, listener);
  }

  off(name: string, listener?: Listener<never>): void {
    this.events.off(name, listener);
  }

  emit(name: string, event?: unknown): void {
    if (this.alive) this.events.emit(name, event);
  }

  /**
   * Delivers a touch event to this node's listeners and on up its ancestors, without a hit test. An event that is handed
   * on from elsewhere begins anew, even if it was kept there.
   */
  dispatch(event: TouchEvt): void {
    const before = event.stopped;
    event.stopped = false;
    for (let node: Node | null = this; node; node = node.above) {
      const kept = event.stopped;
      for (const component of node.components) {
        if (!component.running || !node.alive) continue;
        component.onDrag?.(event);
        if (!kept) component.onTouch?.(event);
      }
      if (!kept) node.emit(event.type, event);
    }
    event.stopped = before;
  }

  run(action: Action): ActionHandle {
    return actions.run(this, action);
  }

  stopActions(): void {
    actions.stopAll(this);
  }

  stopAction(handle: ActionHandle): void {
    actions.stop(handle);
  }

  /** Tells the renderer that a component of this node looks different now. */
  redraw(): void {
    this.mark(Change.Look);
  }

  /** The size or the layout has to be worked out again, here and in the layouts around this node. */
  unsettle(): void {
    if (!this.sized || this.settling !== 'done' || !this.alive) return;
    this.settling = 'due';
    frame.unsettled.push(this);
    this.above?.unsettle();
  }

  settle(): void {
    if (this.settling === 'now' || !this.alive) return;
    this.settling = 'now';
    for (const component of this.components) if (component.enabled) component.onMeasure?.();
    this.settling = 'done';
  }

  /** Is there a size or layout to be worked out? */
  get unsettled(): boolean {
    return this.settling === 'due';
  }

  /** Out of the parent's list, without any step. For the engine's own use. */
  remove(): void {
    const parent = this.above;
    if (!parent) return;
    this.above = null;
    parent.take(this);
  }

  protected reshape(): void {
    this.mark(Change.Size);
    this.unsettle();
    this.above?.unsettle();
  }

  protected mark(what: number): void {
    if (this.changes === 0) frame.changed.push(this);
    this.changes |= what;
  }

  /** Behind all that are drawn before it: mostly the end of the list. */
  private insert(child: Node): void {
    const list = this.ownList();
    let at = list.length;
    while (at > 0 && list[at - 1]!.isAfter(child)) at--;
    list.splice(at, 0, child);
    this.mark(Change.Children);
    this.unsettle();
  }

  private take(child: Node): void {
    const list = this.ownList();
    list.splice(list.lastIndexOf(child), 1);
    this.mark(Change.Children);
    this.unsettle();
  }

  private ownList(): Node[] {
    if (this.lent) this.list = [...this.list];
    this.lent = false;
    return this.list;
  }

  private isAfter(other: Node): boolean {
    return this.order === other.order ? this.arrival > other.arrival : this.order > other.order;
  }

  private kill(): void {
    this.alive = false;
    for (const child of this.list) child.kill();
  }
}
