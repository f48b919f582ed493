import type { AssetSource } from '../assets';
import { engine } from '../engine';
import { host } from '../host';
import { pageScale } from './early';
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
/** Milliseconds that the first text waits for the page's fonts. A line that has fallen silent would keep the game shut. */
const FONTS_TIME = 8000;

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
    // As large as the player sees it: his finger is no smaller there, and the card would draw six times as much.
    engine.resize(width * pageScale(), height * pageScale());
    input.follow();
  };
  let [width, height] = [0, 0];
  resize();
  // Some browsers take no fonts from pages, and a weak line may lose them: the next of the list does as well.
  const faces = [...document.fonts];
  const loads = Promise.allSettled(faces.map(face => face.load()));
  const patience = new Promise(late => setTimeout(late, FONTS_TIME));
  const [stage] = await Promise.all([Stage.open(canvas), Promise.race([loads, patience])]);
  // One that comes later would not fit what was measured without it.
  const lost = faces.filter(({ status }) => status !== 'loaded').map(({ family }) => family);
  useFonts(fonts.filter(name => !lost.includes(name)));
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
