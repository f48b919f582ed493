import { ImageSource, Texture } from 'pixi.js';
import type { Run } from '../components/RichText';
import type { Color } from '../geometry';
import type { Typeface } from '../host';
import type { Place } from './shapes';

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

/** A writing as a picture; equal ones share it. */
export interface Lettering {
  readonly texture: Texture;
  readonly key: string;
  users: number;
}

/** The middle of Chinese characters and of digits above the baseline, in parts of the font size. */
const MIDDLE = 0.37;
/** How far letters reach to the sides of their run and above and below the middle of their line, likewise. */
const [OVERHANG, REACH] = [0.1, 0.66];

/** Screens come back, mostly with the same texts: these many are kept after their last use, the latest ones. */
const KEPT = 200;

const letterings = new Map<string, Lettering>();
const unused = new Set<Lettering>();
const ruler = sketch(1, 1);
let family = 'sans-serif';
let sharpness = 1;

export function useFonts(families: readonly string[]): void {
  family = families.map(name => (name.includes(' ') ? `"${name}"` : name)).join(', ');
}

/** Pixels of the screen for one design pixel, from now on. */
export function sharpen(scale: number): void {
  sharpness = scale;
}

/** A small canvas without graphics card: the texture is the copy there. */
function sketch(width: number, height: number): CanvasRenderingContext2D {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  return canvas.getContext('2d', { willReadFrequently: true })!;
}

export function font({ fontSize, weight }: { fontSize: number; weight: number }): string {
  return `${weight} ${fontSize}px ${family}`;
}

export function measure(text: string, face: Typeface): number {
  ruler.font = font(face);
  return ruler.measureText(text).width + face.letterSpacing * text.length;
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

export function write(writing: Writing, place: Place): Lettering {
  const { left, top } = place;
  const { weight, letterSpacing } = writing;
  const runs = writing.runs.map(run => ({ ...run, x: round(run.x - left), y: round(run.y - top) }));
  const moved = { runs, weight, letterSpacing };
  const key = JSON.stringify([sharpness, round(place.width), round(place.height), moved]);
  let lettering = letterings.get(key);
  if (!lettering) {
    lettering = { texture: paint(moved, place), key, users: 0 };
    letterings.set(key, lettering);
  }
  lettering.users++;
  unused.delete(lettering);
  return lettering;
}

export function release(lettering: Lettering): void {
  if (--lettering.users > 0) return;
  unused.add(lettering);
  if (unused.size <= KEPT) return;
  const [oldest] = unused;
  unused.delete(oldest!);
  letterings.delete(oldest!.key);
  oldest!.texture.destroy(true);
}

const round = (length: number) => Math.round(length * 100) / 100;

function paint({ runs, weight, letterSpacing }: Writing, { width, height }: Place): Texture {
  const pen = sketch(Math.round(width * sharpness), Math.round(height * sharpness));
  pen.scale(sharpness, sharpness);
  pen.lineJoin = 'miter';
  pen.miterLimit = 4;
  // All outlines first: none may lie on a neighbour's letters.
  for (const run of runs) {
    if (!run.outline?.width) continue;
    pen.strokeStyle = run.outline.color;
    pen.lineWidth = run.outline.width * 2;
    spell(pen, run, weight, letterSpacing, (text, x, y) => pen.strokeText(text, x, y));
  }
  for (const run of runs) {
    pen.fillStyle = run.shine ? gleam(pen, run, run.shine) : run.color;
    spell(pen, run, weight, letterSpacing, (text, x, y) => pen.fillText(text, x, y));
    if (run.underline) pen.fillRect(run.x, run.y + run.fontSize * 0.5, run.width, Math.max(1, run.fontSize * 0.07));
  }
  return new Texture({ source: new ImageSource({ resource: pen.canvas }) });
}

function gleam(pen: CanvasRenderingContext2D, { y, fontSize, color }: Ink, shine: Color): CanvasGradient {
  const gradient = pen.createLinearGradient(0, y - fontSize * 0.4, 0, y + fontSize * 0.4);
  gradient.addColorStop(0.2, shine);
  gradient.addColorStop(0.8, color);
  return gradient;
}

type Put = (text: string, x: number, y: number) => void;

/** Spaced letters one by one, since not every browser spaces them itself. */
function spell(pen: CanvasRenderingContext2D, run: Ink, weight: number, spacing: number, put: Put): void {
  pen.font = font({ fontSize: run.fontSize, weight });
  const baseline = run.y + MIDDLE * run.fontSize;
  if (!spacing) {
    put(run.text, run.x, baseline);
    return;
  }
  let x = run.x + spacing / 2;
  for (const letter of run.text) {
    put(letter, x, baseline);
    x += pen.measureText(letter).width + spacing;
  }
}
