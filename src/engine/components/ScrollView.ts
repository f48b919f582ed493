import { Component } from '../component';
import { type Easing, quartOut } from '../easings';
import { isSameSize, type Size, sizeOf, type Vec2 } from '../geometry';
import type { Node } from '../node';
import { STILL, type TouchEvt } from '../touch';
import { pixel } from '../window';

/** In pixels: from here on the view follows the finger, even across its own direction. */
const ANYWAY = 20;
/** Seconds in which a thrown content comes to rest, and in which one pulled too far comes back. */
const THROW = 1.2;
const RETURN = 0.3;
/** In design units: what would fly less far stays where it is. */
const SHORTEST = 10;
/** In design units: whoever touches a thrown content that has farther to go means to stop it, and nothing that flies past. */
const PAST = 80;
/** Seconds in which a step of the mouse wheel is done. */
const STEP = 0.15;

const NOTHING: Size = { width: -1, height: -1 };

interface Glide {
  from: Vec2;
  to: Vec2;
  elapsed: number;
  seconds: number;
  easing: Easing;
}

/** Scrolls "view/content" under its node. Emits "scrolling" whenever the content moved and "reachedEnd" at the bottom. */
export class ScrollView extends Component {
  horizontal = false;
  vertical = true;
  bounce = true;
  /** Comes to rest sideways only where a child begins, so that none is cut at the left. */
  snaps = false;
  private glide: Glide | null = null;
  /** What a finger does with the content. Whoever stops its movement and lets go lets it come to its end. */
  private grip: 'none' | 'stops' | 'drags' = 'none';
  private finger: Vec2 = { x: 0, y: 0 };
  /** Of the finger since the last frame, and in design units a second. */
  private way: Vec2 = { x: 0, y: 0 };
  private speed: Vec2 = { x: 0, y: 0 };
  private isAtEnd = false;
  /** Where the content was when it was last put in place, and its size and the view's then. */
  private rest = { x: 0, y: 0, content: NOTHING, view: NOTHING };

  get view(): Node | null {
    return this.node.child('view');
  }

  get content(): Node | null {
    return this.view?.child('content') ?? null;
  }

  /** How far the content has moved up; x is negative by the distance that it has moved to the left. */
  getScrollOffset(): Vec2 {
    const { x, y } = this.offset;
    return { x: -x || 0, y };
  }

  getMaxScrollOffset(): Size {
    const [view, content] = [this.view, this.content];
    if (!view || !content) return { width: 0, height: 0 };
    return {
      width: Math.max(0, content.width - view.width),
      height: Math.max(0, content.height - view.height),
    };
  }

  /** Distances from the upper left corner. Without seconds at once. */
  scrollToOffset(offset: Vec2, seconds = 0): void {
    const to = this.within(offset);
    this.stopScroll();
    if (seconds > 0) this.glide = { from: this.offset, to, elapsed: 0, seconds, easing: quartOut };
    else this.scroll(to);
  }

  scrollToTop(seconds = 0): void {
    this.scrollToOffset({ x: this.offset.x, y: 0 }, seconds);
  }

  scrollToBottom(seconds = 0): void {
    this.scrollToOffset({ x: this.offset.x, y: this.getMaxScrollOffset().height }, seconds);
  }

  scrollToLeft(seconds = 0): void {
    this.scrollToOffset({ x: 0, y: this.offset.y }, seconds);
  }

  scrollToRight(seconds = 0): void {
    this.scrollToOffset({ x: this.getMaxScrollOffset().width, y: this.offset.y }, seconds);
  }

  scrollToPercentHorizontal(part: number, seconds = 0): void {
    this.scrollToOffset({ x: this.getMaxScrollOffset().width * part, y: this.offset.y }, seconds);
  }

  stopScroll(): void {
    this.glide = null;
    this.speed = { x: 0, y: 0 };
  }

  override onDrag(event: TouchEvt): void {
    if (event.type === 'touchstart') this.grab(event);
    else if (event.type === 'touchmove') this.follow(event);
    else if (event.taker !== this) this.letSlip();
    // The cancel tells those beneath the finger that this view has taken over.
    else if (event.type === 'touchend') this.letGo();
  }

  /** Steps add up. Most mice only turn up and down, which also moves a view that lies sideways by itself. */
  override onWheel({ x, y }: Vec2): boolean {
    if (this.grip === 'drags') return true;
    const from = this.glide?.to ?? this.offset;
    const across = this.vertical || this.isInner ? x : x || y;
    const to = this.within({ x: from.x + (this.horizontal ? across : 0), y: from.y + (this.vertical ? y : 0) });
    if (to.x === from.x && to.y === from.y) return false;
    this.scrollToOffset(to, STEP);
    return true;
  }

  override update(dt: number): void {
    const { glide } = this;
    if (this.grip === 'drags') this.measure(dt);
    else if (this.snaps && !glide && this.grip === 'none') this.snap();
    if (!glide) return;
    glide.elapsed = Math.min(glide.elapsed + dt, glide.seconds);
    const part = glide.easing(glide.elapsed / glide.seconds);
    if (glide.elapsed === glide.seconds) this.glide = null;
    const { from, to } = glide;
    this.scroll({ x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part });
  }

  /** A content of another size keeps its offset, within the new limits. */
  override onAlign(): void {
    const [view, content] = [this.view, this.content];
    if (!view || !content || this.grip !== 'none' || this.glide) return;
    const { rest, offset } = this;
    const isSettled = isSameSize(rest.content, content) && isSameSize(rest.view, view);
    if (!isSettled) this.isAtEnd = false;
    const to = this.within(isSettled ? offset : rest);
    this.place(to);
    if (this.offset.x !== offset.x || this.offset.y !== offset.y) this.tell('scrolling');
  }

  override onDisable(): void {
    this.grip = 'none';
  }

  /** The finger has let go of the content, at a speed in design units a second. */
  protected release(speed: Vec2): void {
    const { offset } = this;
    const inside = this.within(offset);
    const isOutside = inside.x !== offset.x || inside.y !== offset.y;
    const distance = { x: (speed.x * THROW) / 4, y: (speed.y * THROW) / 4 };
    if (isOutside) this.scrollToOffset(inside, RETURN);
    else if (Math.hypot(distance.x, distance.y) > SHORTEST) {
      this.scrollToOffset({ x: offset.x + distance.x, y: offset.y + distance.y }, THROW);
    }
  }

  /** Distances from the upper left corner. */
  protected get offset(): Vec2 {
    const [view, content] = [this.view, this.content];
    if (!view || !content) return { x: 0, y: 0 };
    const left = content.x - content.anchorX * content.width;
    const top = content.y + (1 - content.anchorY) * content.height;
    return { x: -(left + view.anchorX * view.width) || 0, y: top - (1 - view.anchorY) * view.height };
  }

  private grab(event: TouchEvt): void {
    const { glide, offset } = this;
    const isFlying = glide?.seconds === THROW && Math.hypot(glide.to.x - offset.x, glide.to.y - offset.y) > PAST;
    if (isFlying) event.taker = this;
    this.grip = glide ? 'stops' : 'none';
    this.stopScroll();
    this.finger = event.location;
    this.way = { x: 0, y: 0 };
    this.isAtEnd = false;
  }

  private follow(event: TouchEvt): void {
    if (this.grip !== 'drags' && (event.taker ?? this) === this && this.isDrag(event)) {
      event.taker = this;
      this.grip = 'drags';
    }
    if (this.grip !== 'drags') return;
    const [dx, dy] = [event.location.x - this.finger.x, event.location.y - this.finger.y];
    this.finger = event.location;
    this.way = { x: this.way.x - dx, y: this.way.y + dy };
    const { offset } = this;
    const to = { x: offset.x - dx, y: offset.y + dy };
    const inside = this.within(to);
    // Beyond its limits the content follows half as fast.
    const slow = this.bounce ? { x: offset.x - dx / 2, y: offset.y + dy / 2 } : inside;
    this.scroll({ x: to.x === inside.x ? to.x : slow.x, y: to.y === inside.y ? to.y : slow.y });
  }

  private isDrag({ location, startLocation }: TouchEvt): boolean {
    const [dx, dy] = [location.x - startLocation.x, location.y - startLocation.y].map(
      way => Math.abs(way) / pixel.size,
    ) as [number, number];
    if (Math.max(dx, dy) > ANYWAY && !this.isInner) return true;
    return (this.vertical && dy > STILL && dy >= dx) || (this.horizontal && dx > STILL && dx >= dy);
  }

  /** A finger that goes across may mean the scroll view around this one. */
  private get isInner(): boolean {
    let node = this.node.parent;
    while (node && !node.get(ScrollView)) node = node.parent;
    return node !== null;
  }

  private letSlip(): void {
    if (this.grip === 'none') return;
    this.grip = 'none';
    this.release({ x: 0, y: 0 });
  }

  private letGo(): void {
    this.grip = 'none';
    this.release(this.speed);
  }

  private measure(dt: number): void {
    if (dt <= 0) return;
    const blend = (old: number, now: number) => old * 0.4 + (now / dt) * 0.6;
    this.speed = { x: blend(this.speed.x, this.way.x), y: blend(this.speed.y, this.way.y) };
    this.way = { x: 0, y: 0 };
  }

  private snap(): void {
    const { content, offset } = this;
    const edges = (content?.children ?? [])
      .filter(child => child.active)
      .map(child => this.within(this.edgeOf(child)).x);
    const nearest = edges.reduce(
      (best, x) => (Math.abs(x - offset.x) < Math.abs(best - offset.x) ? x : best),
      Infinity,
    );
    if (Number.isFinite(nearest) && Math.abs(nearest - offset.x) > 0.5)
      this.scrollToOffset({ x: nearest, y: offset.y }, RETURN);
  }

  /** The offset at which a child of the content begins at the view's left. */
  private edgeOf({ x, anchorX, width, parent }: Node): Vec2 {
    return { x: x - anchorX * width + parent!.anchorX * parent!.width, y: 0 };
  }

  /** The nearest offset at which the content fills the view. A direction that does not scroll stays as it is. */
  private within({ x, y }: Vec2): Vec2 {
    const { width, height } = this.getMaxScrollOffset();
    return {
      x: this.horizontal ? Math.min(Math.max(x, 0), width) : x,
      y: this.vertical ? Math.min(Math.max(y, 0), height) : y,
    };
  }

  private tell(event: 'scrolling' | 'reachedEnd'): void {
    if (this.running) this.node.emit(event, this);
  }

  private scroll(to: Vec2): void {
    this.place(to);
    this.tell('scrolling');
    const wasAtEnd = this.isAtEnd;
    const { y } = this.offset;
    this.isAtEnd = this.vertical && y > 0.5 && y >= this.getMaxScrollOffset().height - 0.5;
    if (this.isAtEnd && !wasAtEnd) this.tell('reachedEnd');
  }

  private place(to: Vec2): void {
    const [view, content] = [this.view, this.content];
    if (!view || !content) return;
    if (this.horizontal) content.x = content.anchorX * content.width - view.anchorX * view.width - to.x;
    if (this.vertical) content.y = (1 - view.anchorY) * view.height - (1 - content.anchorY) * content.height + to.y;
    this.rest = { ...this.offset, content: sizeOf(content), view: sizeOf(view) };
  }
}
