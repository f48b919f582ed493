import { Change } from './frame';
import { type Color, type Vec2, WHITE } from './geometry';

/** Where a node is in its parent, how large it is and how it looks. */
export abstract class Place {
  protected alive = true;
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

  /** Tells the renderer what has changed. */
  protected abstract mark(what: number): void;
  /** Size or anchor have changed, which concerns the layouts around. */
  protected abstract reshape(): void;
  /** Is there a size or layout to be worked out? */
  abstract get unsettled(): boolean;
  abstract settle(): void;

  get x(): number {
    return this.px;
  }
  set x(x: number) {
    if (x === this.px || !this.alive) return;
    this.px = x;
    this.mark(Change.Place);
  }

  get y(): number {
    return this.py;
  }
  set y(y: number) {
    if (y === this.py || !this.alive) return;
    this.py = y;
    this.mark(Change.Place);
  }

  get width(): number {
    if (this.unsettled) this.settle();
    return this.w;
  }
  set width(width: number) {
    this.resize(width, this.height);
  }

  get height(): number {
    if (this.unsettled) this.settle();
    return this.h;
  }
  set height(height: number) {
    this.resize(this.width, height);
  }

  get anchorX(): number {
    return this.ax;
  }
  set anchorX(x: number) {
    if (x === this.ax || !this.alive) return;
    this.ax = x;
    this.reshape();
  }

  get anchorY(): number {
    return this.ay;
  }
  set anchorY(y: number) {
    if (y === this.ay || !this.alive) return;
    this.ay = y;
    this.reshape();
  }

  get scaleX(): number {
    return this.sx;
  }
  set scaleX(scale: number) {
    if (scale === this.sx || !this.alive) return;
    this.sx = scale;
    this.mark(Change.Place);
  }

  get scaleY(): number {
    return this.sy;
  }
  set scaleY(scale: number) {
    if (scale === this.sy || !this.alive) return;
    this.sy = scale;
    this.mark(Change.Place);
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
    if (degrees === this.turn || !this.alive) return;
    this.turn = degrees;
    this.mark(Change.Place);
  }

  /** 0 to 255. */
  get opacity(): number {
    return this.alpha;
  }
  set opacity(opacity: number) {
    if (opacity === this.alpha || !this.alive) return;
    this.alpha = opacity;
    this.mark(Change.Look);
  }

  /** Does the opacity pass to the children? */
  get cascadeOpacity(): boolean {
    return this.cascade;
  }
  set cascadeOpacity(cascade: boolean) {
    if (cascade === this.cascade || !this.alive) return;
    this.cascade = cascade;
    this.mark(Change.Look);
  }

  /** Tints the node's own picture or text, never the children. */
  get color(): Color {
    return this.tint;
  }
  set color(color: Color) {
    if (color === this.tint || !this.alive) return;
    this.tint = color;
    this.mark(Change.Look);
  }

  /** From a point measured from this node's anchor to one measured from the parent's anchor. */
  toParent(point: Vec2): Vec2 {
    const { x, y } = turned(point.x * this.sx, point.y * this.sy, this.turn);
    return { x: this.px + x, y: this.py + y };
  }

  /** From a point measured from the parent's anchor to one measured from this node's anchor. */
  fromParent(point: Vec2): Vec2 {
    const { x, y } = turned(point.x - this.px, point.y - this.py, -this.turn);
    return { x: x / (this.sx || 1), y: y / (this.sy || 1) };
  }

  /** Does the node's rectangle hold a point measured from its anchor? */
  holds({ x, y }: Vec2): boolean {
    const [left, bottom] = [-this.ax * this.width, -this.ay * this.height];
    return x >= left && x <= left + this.w && y >= bottom && y <= bottom + this.h;
  }

  /** Both sizes at once. */
  resize(width: number, height: number): void {
    if ((width === this.w && height === this.h) || !this.alive) return;
    this.w = width;
    this.h = height;
    this.reshape();
  }
}

function turned(x: number, y: number, clockwise: number): Vec2 {
  if (clockwise === 0) return { x, y };
  const angle = (-clockwise * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  return { x: x * cos - y * sin, y: x * sin + y * cos };
}
