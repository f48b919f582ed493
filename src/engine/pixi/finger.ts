import { engine } from '../engine';
import type { Vec2 } from '../geometry';
import { type Gesture, liesStill } from '../touch';
import { pixel } from '../window';

const GESTURES: Record<string, Gesture> = {
  pointerdown: 'touchstart',
  pointermove: 'touchmove',
  pointerup: 'touchend',
  pointercancel: 'touchcancel',
};

/** Milliseconds after which a finger that lies still gives way to the next one: it may belong to the hand that holds the phone. */
const RESTING = 1000;
/** Milliseconds that two thumbs which drum are down together at most. */
const DRUMMING = 200;

/** Pixels of what a wheel counts in: pixels, lines or pages. */
const WHEEL_UNITS = [1, 32, 600];

/** The one that counts, or the mouse while its button is down. */
class Finger {
  private id: number | null = null;
  /** Where it has come to rest, and when. */
  private place: Vec2 = { x: 0, y: 0 };
  private since = 0;
  /** Has landed beside it, and lies still since then. */
  private next: { id: number; place: Vec2; since: number } | null = null;

  land({ button, isPrimary, pointerId }: PointerEvent, point: Vec2): boolean {
    // Whoever left the page with his finger on it took its lifting with him. No other one is down when a primary one lands.
    const isOver = isPrimary || performance.now() - this.since > RESTING;
    if (this.id !== null && isOver) {
      this.id = null;
      // Where the next one lands, it would seem to have slid there.
      engine.touch('touchcancel', this.place);
    }
    this.next = this.id === null ? null : { id: pointerId, place: point, since: performance.now() };
    if (this.id !== null || button !== 0) return false;
    this.id = pointerId;
    this.rest(point);
    return true;
  }

  goOn({ pointerId, type }: PointerEvent, point: Vec2): boolean {
    const isLifting = type === 'pointerup' || type === 'pointercancel';
    const { next } = this;
    if (pointerId === next?.id && (isLifting || !liesStill(next.place, point))) this.next = null;
    if (pointerId !== this.id) return false;
    if (!liesStill(this.place, point)) this.rest(point);
    if (isLifting) this.id = null;
    return true;
  }

  /** Of two thumbs that drum, the second one is often down before the first has lifted: it counts from then on. */
  drum(): Vec2 | null {
    const { next } = this;
    if (this.id !== null || !next) return null;
    this.next = null;
    if (performance.now() - next.since > DRUMMING) return null;
    this.id = next.id;
    this.rest(next.place);
    return next.place;
  }

  private rest(place: Vec2): void {
    this.place = place;
    this.since = performance.now();
  }
}

/** Hands one finger to the engine. */
export function watchFinger(canvas: HTMLCanvasElement): void {
  const finger = new Finger();
  const handle = (event: PointerEvent) => {
    const point = toWorld(canvas, event);
    const isLanding = event.type === 'pointerdown';
    if (!(isLanding ? finger.land(event, point) : finger.goOn(event, point))) return;
    // The touch goes on when the finger leaves the canvas.
    if (isLanding) canvas.setPointerCapture(event.pointerId);
    engine.touch(GESTURES[event.type]!, point);
    const next = finger.drum();
    if (next) engine.touch('touchstart', next);
  };
  for (const type of Object.keys(GESTURES)) canvas.addEventListener(type as 'pointerdown', handle);
  canvas.addEventListener('contextmenu', event => event.preventDefault());
  canvas.style.touchAction = 'none';
}

export function watchWheel(canvas: HTMLCanvasElement): void {
  const handle = (event: WheelEvent) => {
    // That zooms the page.
    if (event.ctrlKey) return;
    event.preventDefault();
    const unit = WHEEL_UNITS[event.deltaMode]! * pixel.size;
    engine.turnWheel({ x: event.deltaX * unit, y: event.deltaY * unit }, toWorld(canvas, event));
  };
  canvas.addEventListener('wheel', handle, { passive: false });
}

function toWorld(canvas: HTMLCanvasElement, { clientX, clientY }: MouseEvent): Vec2 {
  const { left, bottom, width } = canvas.getBoundingClientRect();
  const scale = engine.visibleSize().width / width;
  return { x: (clientX - left) * scale, y: (bottom - clientY) * scale };
}
