import { engine } from '../engine';

/** Browsers call a little early or late; a frame that is nearly due is run. In milliseconds. */
const TOLERANCE = 4;

/** Runs the engine's frames at its own rate while the page is to be seen. */
export function runFrames(): void {
  let last = performance.now();
  // Phones open what is held down behind the page with the link.
  let { hidden } = document;
  const tick = (now: number) => {
    requestAnimationFrame(tick);
    if (hidden || now - last < 1000 / engine.frameRate - TOLERANCE) return;
    const passed = (now - last) / 1000;
    last = now;
    engine.step(passed);
  };
  document.addEventListener('visibilitychange', () => {
    if (hidden === document.hidden) return;
    hidden = document.hidden;
    if (hidden) engine.hide();
    else engine.show();
  });
  requestAnimationFrame(tick);
}
