import { engine } from '../engine';
import type { Vec2 } from '../geometry';
import type { Gesture } from '../touch';

const GESTURES: Record<string, Gesture> = {
  pointerdown: 'touchstart',
  pointermove: 'touchmove',
  pointerup: 'touchend',
  pointercancel: 'touchcancel',
};

/** Hands the first finger, or the mouse while its button is down, to the engine. */
export function watchFinger(canvas: HTMLCanvasElement): void {
  let finger: number | null = null;
  const handle = (event: PointerEvent) => {
    const isFirst = event.type === 'pointerdown' && finger === null && event.button === 0;
    if (isFirst) {
      finger = event.pointerId;
      // The touch goes on when the finger leaves the canvas.
      canvas.setPointerCapture(finger);
    }
    if (event.pointerId !== finger) return;
    if (event.type === 'pointerup' || event.type === 'pointercancel') finger = null;
    engine.touch(GESTURES[event.type]!, toWorld(canvas, event));
  };
  for (const type of Object.keys(GESTURES)) canvas.addEventListener(type as 'pointerdown', handle);
  canvas.addEventListener('contextmenu', event => event.preventDefault());
  canvas.style.touchAction = 'none';
}

function toWorld(canvas: HTMLCanvasElement, { clientX, clientY }: PointerEvent): Vec2 {
  const { left, bottom, width } = canvas.getBoundingClientRect();
  const scale = engine.visibleSize().width / width;
  return { x: (clientX - left) * scale, y: (bottom - clientY) * scale };
}
