import { Container } from 'pixi.js';
import { Button } from '../components/Button';
import { Mask } from '../components/Mask';
import { Change } from '../frame';
import type { Node, NodeView } from '../node';
import { type Drawing, drawingOf } from './drawings';
import { Stencil } from './Stencil';

const RADIANS = Math.PI / 180;
/** Over a button and all that stands on it while it is held. */
const HELD = 0xe0e0e0;

/**
 * A node in the renderer's tree. Most nodes are a single picture or text: its drawing then stands for the node itself.
 * All others have a box around their drawings and children.
 */
export class View implements NodeView {
  display!: Container;
  private box: Container | null = null;
  private mask: Stencil | null = null;
  private button: Button | null = null;
  private readonly drawings: Drawing[] = [];
  /** Components looked at so far; others may be added at any time. */
  private seen = 0;

  static of(node: Node): View {
    return node.view instanceof View ? node.view : new View(node);
  }

  private constructor(private readonly node: Node) {
    node.view = this;
    node.changes = 0;
    this.update();
    this.compose();
    this.place();
  }

  sync(changes: number): void {
    if (!this.node.valid || !changes) return;
    if (changes & (Change.Look | Change.Size)) this.update();
    if (changes & ~Change.Place) {
      const last = this.display;
      this.compose();
      if (this.display !== last) this.node.parent?.view?.sync(Change.Children);
    }
    this.place();
  }

  destroy(): void {
    for (const drawing of this.drawings) drawing.destroy();
    this.mask?.destroy();
    this.box?.destroy();
  }

  /** Brings the drawings up to date. */
  private update(): void {
    const { node } = this;
    for (; this.seen < node.components.length; this.seen++) {
      const component = node.components[this.seen]!;
      const drawing = drawingOf(component);
      if (drawing) this.drawings.push(drawing);
      else if (component instanceof Mask) this.mask = new Stencil(component);
      else if (component instanceof Button) this.button = component;
    }
    for (const drawing of this.drawings) drawing.update();
    this.mask?.update();
  }

  /** Decides what stands for the node, and how visible it is. */
  private compose(): void {
    const { node, mask, button } = this;
    const own = this.drawings.flatMap(drawing => drawing.display ?? []);
    const isAlone = own.length === 1 && !node.children.length && !mask && !button;
    if (isAlone) this.display = own[0]!;
    else this.display = this.fill(own);
    const alpha = node.opacity / 255;
    this.display.visible = node.active && node.inSight;
    this.display.alpha = isAlone || node.cascadeOpacity ? alpha : 1;
    if (button) this.display.tint = button.pressed ? HELD : 0xffffff;
    if (!isAlone) for (const one of own) one.alpha = node.cascadeOpacity ? 1 : alpha;
  }

  private fill(own: Container[]): Container {
    this.box ??= new Container();
    for (const one of own) {
      one.position.set(0, 0);
      one.scale.set(1, 1);
      one.rotation = 0;
      one.visible = true;
    }
    const children = this.node.children.filter(child => (child.active && child.inSight) || child.view);
    const first = children.findIndex(child => child.zOrder >= 0);
    const displays = children.map(child => View.of(child).display);
    // Children below 0, such as a glow, stand behind the node's own picture.
    displays.splice(first < 0 ? children.length : first, 0, ...own);
    arrange(this.box, this.mask ? [...displays, this.mask] : displays);
    this.box.mask = this.mask;
    return this.box;
  }

  private place(): void {
    const { display, node } = this;
    display.position.set(node.x, -node.y);
    display.scale.set(node.scaleX, node.scaleY);
    display.rotation = node.rotation * RADIANS;
  }
}

/** Gives a box these children in this order, and touches only those that are new, gone or elsewhere. */
function arrange(box: Container, wanted: readonly Container[]): void {
  const { children } = box;
  if (children.length === wanted.length && children.every((child, i) => child === wanted[i])) return;
  for (const child of [...children]) if (!wanted.includes(child)) box.removeChild(child);
  wanted.forEach((child, i) => {
    if (children[i] !== child) box.addChildAt(child, i);
  });
}
