import type { AssetSource } from '../assets';
import { engine } from '../engine';
import { host } from '../host';
import { watchFinger, watchWheel } from './finger';
import { runFrames } from './frames';
import { HowlerAudio } from './HowlerAudio';
import { PageInput } from './PageInput';
import { Stage } from './Stage';
import { measure, useFonts } from './typeface';

export interface PageSettings {
  assets: AssetSource;
  /** Font families in the order of preference. Those that the page brings itself are loaded before the first text. */
  fonts: readonly string[];
}

/** Milliseconds from the end of the typing until a phone's keyboard has left the window, or the next field has it. */
const KEYBOARD_GONE = 400;

/** Puts the engine onto a page: its canvas fills the window from now on, and frames run. */
export async function openPage(canvas: HTMLCanvasElement, { assets, fonts }: PageSettings): Promise<void> {
  const input = new PageInput(canvas, () => setTimeout(resize, KEYBOARD_GONE));
  const resize = () => {
    const { innerHeight, innerWidth } = window;
    // The keyboard of a phone lies over the game and must not press it together. It never makes the window narrower, and
    // one that was there when the phone was turned leaves more room than the game has.
    if (input.isOpen && !input.hasKeys && innerWidth === width && innerHeight <= height) {
      input.makeRoom();
      return;
    }
    [width, height] = [innerWidth, innerHeight];
    engine.resize(width, height);
    input.follow();
  };
  let [width, height] = [0, 0];
  resize();
  useFonts(fonts);
  // Some browsers take no fonts from pages, and a weak line may lose them: the next of the list does as well.
  const loads = Promise.allSettled([...document.fonts].map(font => font.load()));
  const [stage] = await Promise.all([Stage.open(canvas), loads]);
  host.renderer = stage;
  host.measure = measure;
  host.input = input;
  engine.audio = new HowlerAudio();
  engine.assets = assets;
  window.addEventListener('resize', resize);
  watchFinger(canvas);
  watchWheel(canvas);
  runFrames();
}
