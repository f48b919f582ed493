import type { Color } from '../geometry';
import type { Ink, Writing } from './lettering';
import { font } from './typeface';

/** The middle of Chinese characters and of digits above the baseline, in parts of the font size. */
const MIDDLE = 0.37;

/** Writes from the pen's origin on. */
export function spellOut(pen: CanvasRenderingContext2D, { runs, weight, letterSpacing }: Writing): void {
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
