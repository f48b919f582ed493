import { engine } from '../engine';
import type { Vec2 } from '../geometry';
import { type Gesture, STILL } from '../touch';
import { pixel } from '../window';

const GESTURES: Record<string, Gesture> = {
  pointerdown: 'touchstart',
  pointermove: 'touchmove',
  pointerup: 'touchend',
  pointercancel: 'touchcancel',
};

/** Milliseconds after which a finger that lies still gives way to the next one: it may belong to the hand that holds the phone. */
const RESTING = 1000;

/** Pixels of what a wheel counts in: pixels, lines or pages. */
const WHEEL_UNITS = [1, 32, 600];

/** Hands one finger, or the mouse while its button is down, to the engine. */
export function watchFinger(canvas: HTMLCanvasElement): void {
  let finger: number | null = null;
  /** Where it has come to rest, and when. */
  let place: Vec2 = { x: 0, y: 0 };
  let since = 0;
  const handle = (event: PointerEvent) => {
    const point = toWorld(canvas, event);
    // Whoever left the page with his finger on it took its lifting with him. No other one is down when a primary one lands.
    const isOver = event.isPrimary || performance.now() - since > RESTING;
    if (event.type === 'pointerdown' && finger !== null && isOver) {
      finger = null;
      // Where the next one lands, it would seem to have slid there.
      engine.touch('touchcancel', place);
    }
    const isFirst = event.type === 'pointerdown' && finger === null && event.button === 0;
    if (isFirst) {
      finger = event.pointerId;
      // The touch goes on when the finger leaves the canvas.
      canvas.setPointerCapture(finger);
    }
    if (event.pointerId !== finger) return;
    if (isFirst || Math.hypot(point.x - place.x, point.y - place.y) > STILL * pixel.size) {
      place = point;
      since = performance.now();
    }
    if (event.type === 'pointerup' || event.type === 'pointercancel') finger = null;
    engine.touch(GESTURES[event.type]!, point);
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
