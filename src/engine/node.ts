import { type Action, type ActionHandle, actions } from './actions';
import { type Component, type ComponentClass, isNamed } from './component';
import { Emitter, type Listener } from './events';
import { Change, frame } from './frame';
import type { Color, Vec2 } from './geometry';
import { WHITE } from './geometry';
import { sleep, wake } from './life';
import type { TouchEvt } from './touch';

/** What the renderer keeps for a node. */
export interface NodeView {
  sync(changes: number): void;
  destroy(): void;
}

/**
 * A place in the tree. y points up, and a child's position is measured from its parent's anchor point. After
 * `destroy()` every setter and method does nothing, so that handlers can go on after closing their own screen.
 */
export class Node {
  [extra: `_${string}`]: unknown;

  readonly components: Component[] = [];
  readonly events = new Emitter();
  view: NodeView | null = null;
  /** The root of the running tree; the engine sets it. */
  isRoot = false;
  /** What the renderer has not seen yet. */
  changes = 0;

  private list: Node[] = [];
  private above: Node | null = null;
  private alive = true;
  private shown = true;
  private order = 0;
  private px = 0;
  private py = 0;
  private w = 0;
  private h = 0;
  private ax = 0.5;
  private ay = 0.5;
  private sx = 1;
  private sy = 1;
  private turn = 0;
  private alpha = 255;
  private cascade = true;
  private tint: Color = WHITE;

  constructor(public name = 'New Node') {}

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

  /** In drawing order at every moment. */
  get children(): readonly Node[] {
    return this.list;
  }

  get x(): number {
    return this.px;
  }
  set x(x: number) {
    if (x !== this.px && this.alive) this.px = this.change(Change.Place, x);
  }

  get y(): number {
    return this.py;
  }
  set y(y: number) {
    if (y !== this.py && this.alive) this.py = this.change(Change.Place, y);
  }

  get width(): number {
    return this.w;
  }
  set width(width: number) {
    if (width !== this.w && this.alive) this.w = this.change(Change.Size, width);
  }

  get height(): number {
    return this.h;
  }
  set height(height: number) {
    if (height !== this.h && this.alive) this.h = this.change(Change.Size, height);
  }

  get anchorX(): number {
    return this.ax;
  }
  set anchorX(x: number) {
    if (x !== this.ax && this.alive) this.ax = this.change(Change.Size, x);
  }

  get anchorY(): number {
    return this.ay;
  }
  set anchorY(y: number) {
    if (y !== this.ay && this.alive) this.ay = this.change(Change.Size, y);
  }

  get scaleX(): number {
    return this.sx;
  }
  set scaleX(scale: number) {
    if (scale !== this.sx && this.alive) this.sx = this.change(Change.Place, scale);
  }

  get scaleY(): number {
    return this.sy;
  }
  set scaleY(scale: number) {
    if (scale !== this.sy && this.alive) this.sy = this.change(Change.Place, scale);
  }

  /** Both scales at once. */
  set scale(scale: number) {
    this.scaleX = scale;
    this.scaleY = scale;
  }

  /** In degrees, clockwise, without wrapping. */
  get rotation(): number {
    return this.turn;
  }
  set rotation(degrees: number) {
    if (degrees !== this.turn && this.alive) this.turn = this.change(Change.Place, degrees);
  }

  /** 0 to 255. */
  get opacity(): number {
    return this.alpha;
  }
  set opacity(opacity: number) {
    if (opacity !== this.alpha && this.alive) this.alpha = this.change(Change.Look, opacity);
  }

  /** Does the opacity pass to the children? */
  get cascadeOpacity(): boolean {
    return this.cascade;
  }
  set cascadeOpacity(cascade: boolean) {
    if (cascade !== this.cascade && this.alive) this.cascade = this.change(Change.Look, cascade);
  }

  /** Tints the node's own picture or text, never the children. */
  get color(): Color {
    return this.tint;
  }
  set color(color: Color) {
    if (color !== this.tint && this.alive) this.tint = this.change(Change.Look, color);
  }

  get zOrder(): number {
    return this.order;
  }
  set zOrder(order: number) {
    if (order === this.order || !this.alive) return;
    this.order = order;
    this.above?.sort();
  }

  get active(): boolean {
    return this.shown;
  }
  set active(active: boolean) {
    if (active === this.shown || !this.alive) return;
    this.shown = this.change(Change.Look, active);
    if (!this.above?.activeInTree) return;
    if (active) wake(this);
    else sleep(this);
  }

  /** Valid, active and attached to the running tree, with all ancestors. */
  get activeInTree(): boolean {
    let node: Node = this;
    while (node.alive && node.shown) {
      if (node.isRoot) return true;
      if (!node.above) return false;
      node = node.above;
    }
    return false;
  }

  /** Attaches a child; with a running tree its load and enable steps run within this call. */
  add(child: Node, zOrder = child.zOrder, name = child.name): void {
    if (!this.alive || !child.alive) return;
    child.detach();
    child.name = name;
    child.order = zOrder;
    child.above = this;
    this.list = [...this.list, child];
    this.sort();
    if (child.activeInTree) wake(child);
  }

  /** Takes the node out of the tree; it stays alive and can be attached again. */
  detach(): void {
    if (!this.alive || !this.above) return;
    sleep(this);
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
    this.components.push(component);
    if (this.activeInTree) wake(this);
    return component;
  }

  get<T extends Component>(type: abstract new () => T): T | null;
  get(name: string): Component | null;
  get(type: (abstract new () => Component) | string): Component | null {
    const fits = (one: Component) => (typeof type === 'string' ? isNamed(one, type) : one instanceof type);
    return this.components.find(fits) ?? null;
  }

  /** From a point measured from this node's anchor to design units with the origin at the window's lower left. */
  toWorld(point: Vec2): Vec2 {
    const angle = (-this.turn * Math.PI) / 180;
    const [x, y] = [point.x * this.sx, point.y * this.sy];
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    const placed = { x: this.px + x * cos - y * sin, y: this.py + x * sin + y * cos };
    return this.above ? this.above.toWorld(placed) : placed;
  }

  toLocal(world: Vec2): Vec2 {
    const point = this.above ? this.above.toLocal(world) : world;
    const angle = (this.turn * Math.PI) / 180;
    const [x, y] = [point.x - this.px, point.y - this.py];
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
    return { x: (x * cos - y * sin) / (this.sx || 1), y: (x * sin + y * cos) / (this.sy || 1) };
  }

  get worldPosition(): Vec2 {
    return this.toWorld({ x: 0, y: 0 });
  }

  on<T = TouchEvt>(name: string, listener: Listener<T>, owner?: object): void {
    if (this.alive) this.events.on(name, listener, owner);
  }

  once<T = TouchEvt>(name: string, listener: Listener<T>, owner?: object): void {
    if (this.alive) this.events.once(name, listener, owner);
  }

  off(name: string, listener?: Listener<never>, owner?: object): void {
    this.events.off(name, listener, owner);
  }

  emit(name: string, event?: unknown): void {
    if (this.alive) this.events.emit(name, event);
  }

  /** Delivers a touch event to this node's listeners and on up its ancestors, without a hit test. */
  dispatch(event: TouchEvt): void {
    let node: Node | null = this;
    while (node && !event.stopped) {
      const next: Node | null = node.above;
      node.emit(event.type, event);
      node = next;
    }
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
    this.change(Change.Look, undefined);
  }

  /** Out of the parent's list, without any step. For the engine's own use. */
  remove(): void {
    const parent = this.above;
    if (!parent) return;
    this.above = null;
    parent.list = parent.list.filter(child => child !== this);
    parent.change(Change.Children, undefined);
  }

  private change<T>(what: number, value: T): T {
    if (this.changes === 0) frame.changed.push(this);
    this.changes |= what;
    return value;
  }

  private sort(): void {
    this.list = [...this.list].sort((a, b) => a.order - b.order);
    this.change(Change.Children, undefined);
  }

  private kill(): void {
    this.alive = false;
    for (const child of this.list) child.kill();
  }
}
