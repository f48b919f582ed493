import type { Typeface } from '../host';

/** A small canvas without graphics card: the texture is the copy there. */
export function sketch(width: number, height: number): CanvasRenderingContext2D {
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width, height });
  return canvas.getContext('2d', { willReadFrequently: true })!;
}

let ruler = sketch(1, 1);
let family = 'sans-serif';

export function useFonts(families: readonly string[]): void {
  family = families.map(name => (name.includes(' ') ? `"${name}"` : name)).join(', ');
}

export function font({ fontSize, weight }: { fontSize: number; weight: number }): string {
  return `${weight} ${fontSize}px ${family}`;
}

/** Widths that are asked for again and again, by text and face. */
const widths = new Map<string, number>();
const REMEMBERED = 5000;

export function measure(text: string, face: Typeface): number {
  const name = font(face);
  const key = `${name} ${text}`;
  let width = widths.get(key);
  if (width === undefined) {
    if (ruler.font !== name) ruler.font = name;
    width = ruler.measureText(text).width;
    if (widths.size >= REMEMBERED) {
      widths.clear();
      // Browsers keep every text that a canvas has measured, for as long as it is there.
      ruler = sketch(1, 1);
    }
    widths.set(key, width);
  }
  return width + face.letterSpacing * text.length;
}
