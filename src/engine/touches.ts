import type { Component } from './component';
import { Button } from './components/Button';
import { Mask } from './components/Mask';
import type { Vec2 } from './geometry';
import type { Node } from './node';
import { type Gesture, liesStill, TouchEvt } from './touch';

/** In design units. What is smaller can be hit a little beside it. */
const FINGER = 80;

/** The one touch that goes on at a time, from the finger's landing to its lifting. */
export class Touches {
  private target: Node | null = null;
  /** What lies beneath the finger, as long as it may mean the small target that it has just missed. */
  private beneath: Node | null = null;
  /** The scroll view that follows the finger instead of the target. */
  private taker: Component | null = null;
  private start: Vec2 = { x: 0, y: 0 };
  last: Vec2 = { x: 0, y: 0 };

  handle(type: Gesture, point: Vec2, scene: Node): void {
    this.check();
    this.last = point;
    if (type === 'touchstart') this.land(point, scene);
    else if (type === 'touchmove') this.move();
    else this.lift(type);
  }

  /** The innermost view beneath the mouse that can go that way takes the wheel, unless something covers it. */
  turnWheel(way: Vec2, point: Vec2, scene: Node): void {
    for (let node = hit(scene, point); node; node = node.parent) {
      if (node.components.some(component => component.running && component.onWheel?.(way))) return;
    }
  }

  /** A target that has gone or is hidden lets go of the finger. */
  check(): void {
    if (this.target && !this.target.activeInTree) this.lift('touchcancel');
  }

  private land(point: Vec2, scene: Node): void {
    if (this.target) return;
    const beneath = hit(scene, scene.parent?.toLocal(point) ?? point);
    const missed = nearest(beneath ?? scene, point);
    this.target = missed ?? beneath;
    this.beneath = missed && beneath;
    this.start = point;
    this.send('touchstart');
  }

  /** Whoever slides elsewhere didn't mean what he has missed: the list or the map beneath his finger comes along. */
  private move(): void {
    const { beneath, taker, start, last, target } = this;
    if (beneath && !taker && !liesStill(start, last) && !target?.holds(target.toLocal(last))) {
      this.send('touchcancel');
      this.target = beneath;
      this.beneath = null;
      beneath.dispatch(new TouchEvt('touchstart', beneath, start, start));
    }
    this.send('touchmove');
  }

  private lift(type: Gesture): void {
    const { target } = this;
    if (!target) return;
    // A button shrinks under the finger, which is still on it as long as it has hardly moved.
    const isInside =
      target.activeInTree && (liesStill(this.start, this.last) || target.holds(target.toLocal(this.last)));
    this.send(this.taker || (type === 'touchend' && isInside) ? 'touchend' : 'touchcancel');
    this.target = null;
    this.beneath = null;
    this.taker = null;
  }

  private send(type: Gesture): void {
    const { target } = this;
    if (!target) return;
    const event = new TouchEvt(type, target, this.last, this.start);
    event.taker = this.taker;
    if (this.taker) {
      this.taker.onDrag?.(event);
      return;
    }
    target.dispatch(event);
    if (event.taker) this.handOver(target, event.taker);
  }

  /** Buttons and holders beneath the finger hear that the touch is no longer theirs. */
  private handOver(target: Node, taker: Component): void {
    const cancel = new TouchEvt('touchcancel', target, this.last, this.start);
    cancel.taker = this.taker = taker;
    target.dispatch(cancel);
  }
}

export const touches = new Touches();

const GESTURES: Gesture[] = ['touchstart', 'touchmove', 'touchend', 'touchcancel'];

/** Covers need no picture: whatever listens takes the touch from all that lies beneath. */
function listens(node: Node): boolean {
  for (const component of node.components)
    if (component.running && (component.onTouch || component.onDrag)) return true;
  return node.events.any && GESTURES.some(type => node.events.has(type));
}

/** The ground of a popup only keeps taps, that of a list or a map only scrolls: buttons lie over it. */
function isGround({ components, events }: Node): boolean {
  if (!events.any) return components.some(component => component instanceof Button || component.onDrag);
  return !components.some(component => component.onTouch) && !GESTURES.some(type => events.has(type));
}

/** What was just missed by a finger that has landed here. */
function nearest(place: Node, point: Vec2): Node | null {
  let found = missed(place, place.toLocal(point));
  if (!isGround(place)) return found;
  for (let ground = place; !found && ground.parent; ground = ground.parent) {
    const { parent } = ground;
    found = missed(parent, parent.toLocal(point), parent.children.indexOf(ground) + 1);
  }
  return found;
}

/** What takes taps on a node, from one of its children on, and was just missed by the finger. */
function missed(node: Node, point: Vec2, first = 0): Node | null {
  const { children } = node;
  for (let at = children.length - 1; at >= first; at--) {
    const child = children[at]!;
    if (!child.activeInTree || child.scaleX === 0 || child.scaleY === 0) continue;
    const inside = child.fromParent(point);
    if (child.get(Mask)?.running && !child.holds(inside)) continue;
    const found = missed(child, inside);
    if (found) return found;
    if ((child.get(Button)?.running || child.events.has('touchend')) && isClose(child, inside)) return child;
  }
  return null;
}

function isClose({ width, height, anchorX, anchorY }: Node, { x, y }: Vec2): boolean {
  const [dx, dy] = [x + (anchorX - 0.5) * width, y + (anchorY - 0.5) * height];
  const isSeen = width > 0 && height > 0;
  return isSeen && 2 * Math.abs(dx) < Math.max(width, FINGER) && 2 * Math.abs(dy) < Math.max(height, FINGER);
}

/** The topmost node at a point, measured from the parent's anchor, that listens to touches. */
function hit(node: Node, outside: Vec2): Node | null {
  if (!node.activeInTree || node.scaleX === 0 || node.scaleY === 0) return null;
  const point = node.fromParent(outside);
  const isInside = node.holds(point);
  if (!isInside && node.get(Mask)?.running) return null;
  const { children } = node;
  for (let at = children.length - 1; at >= 0; at--) {
    const found = hit(children[at]!, point);
    if (found) return found;
  }
  return isInside && listens(node) ? node : null;
}
