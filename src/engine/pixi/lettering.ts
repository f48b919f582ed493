import type { Run } from '../components/RichText';
import type { Color } from '../geometry';
import type { Place } from './shapes';
import { type Lettering, order } from './sheets';

export interface Ink extends Run {
  /** The letters' upper edge, if they gleam. */
  shine?: Color;
}

/** What stands on one node, in one weight, measured from an upper left corner. */
export interface Writing {
  runs: readonly Ink[];
  weight: number;
  letterSpacing: number;
  /** Cuts off what lies outside. */
  clip?: Place;
}

/** How far letters reach to the sides of their run and above and below the middle of their line, in parts of the font size. */
const [OVERHANG, REACH] = [0.1, 0.66];

let sharpness = 1;

/** Pixels of the screen for one design pixel, from now on. */
export function sharpen(scale: number): void {
  sharpness = scale;
}

/** What the writing covers, in whole pixels of the screen, so that its letters stay sharp. */
export function extent({ runs, clip }: Writing): Place {
  let [left, top, right, bottom] = [Infinity, Infinity, -Infinity, -Infinity];
  for (const { x, y, width, fontSize, outline } of runs) {
    const rim = outline?.width ?? 0;
    left = Math.min(left, x - rim - OVERHANG * fontSize);
    right = Math.max(right, x + width + rim + OVERHANG * fontSize);
    top = Math.min(top, y - rim - REACH * fontSize);
    bottom = Math.max(bottom, y + rim + REACH * fontSize);
  }
  if (clip) {
    left = Math.max(left, clip.left);
    top = Math.max(top, clip.top);
    right = Math.min(right, clip.left + clip.width);
    bottom = Math.min(bottom, clip.top + clip.height);
  }
  const whole = (length: number) => Math.ceil(length * sharpness) / sharpness;
  return { left, top, width: whole(right - left), height: whole(bottom - top) };
}

/** The writing as a picture. It is there when the frame is drawn. */
export function write({ runs, weight, letterSpacing }: Writing, { left, top, width, height }: Place): Lettering {
  const moved = runs.map(run => ({ ...run, x: round(run.x - left), y: round(run.y - top) }));
  const size = { width: Math.round(width * sharpness), height: Math.round(height * sharpness) };
  return order({ runs: moved, weight, letterSpacing, sharpness, ...size });
}

const round = (length: number) => Math.round(length * 100) / 100;
