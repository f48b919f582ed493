/** Words as outlines, so that a picture looks the same on a machine without our fonts. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { create, type Font } from 'fontkit';
import { type Picture, picture } from './picture';
import { gradient, group, path, short } from './svg';

const { resolve } = createRequire(import.meta.url);

function open(file: string): Font {
  const font = create(readFileSync(resolve(file)));
  if ('fonts' in font) throw new Error(`${file} holds several fonts`);
  return font;
}

const black = new Map<string, Font>();

/** The heaviest cut of a variable font; the others are heavy already. */
function fontOf(file: string): Font {
  let font = black.get(file);
  if (!font) {
    const opened = open(file);
    font = 'wght' in opened.variationAxes ? opened.getVariation({ wght: 900 }) : opened;
    black.set(file, font);
  }
  return font;
}

const LATIN = '@fontsource/nunito/files/nunito-latin-900-normal.woff2';

/** The Chinese font comes in a hundred files. Its style sheet says which holds what. */
let chinese: { file: string; ranges: [first: number, last: number][] }[] | null = null;

function chineseFile(code: number): string | undefined {
  chinese ??= [
    ...readFileSync(resolve('@fontsource-variable/noto-sans-sc/index.css'), 'utf8').matchAll(
      /url\(\.\/(files\/[^)]+)\)[^;]*;\s*unicode-range:\s*([^;]+);/g,
    ),
  ].map(([, file, list]) => ({
    file: `@fontsource-variable/noto-sans-sc/${file}`,
    ranges: list!.split(',').map(range => {
      const [first, last = first] = range.trim().slice(2).split('-');
      return [Number.parseInt(first!, 16), Number.parseInt(last!, 16)];
    }),
  }));
  return chinese.find(({ ranges }) => ranges.some(([first, last]) => code >= first && code <= last))?.file;
}

interface Outline {
  d: string;
  width: number;
}

/** The text on a line from the origin, `size` high. */
function outline(text: string, size: number): Outline {
  let width = 0;
  let d = '';
  for (const letter of text) {
    const code = letter.codePointAt(0)!;
    const file = code < 0x2000 ? LATIN : chineseFile(code);
    if (!file) throw new Error(`No font has "${letter}"`);
    const font = fontOf(file);
    const glyph = font.glyphForCodePoint(code);
    const scale = size / font.unitsPerEm;
    d += glyph.path.scale(scale, -scale).translate(width, 0).toSVG();
    width += glyph.advanceWidth * scale;
  }
  return { d: d.replace(/-?\d+\.\d+/g, number => `${short(Number(number))}`), width };
}

export interface Lettering {
  fill?: readonly [top: string, bottom: string];
  /** Colour around the letters; none on paper. */
  edge?: string;
}

const WHITE = ['#FFFFFF', '#FFFFFF'] as const;

/** A line of text with its middle at the given point. */
export function words(
  text: string,
  x: number,
  y: number,
  size: number,
  { fill = WHITE, edge }: Lettering = {},
): string {
  const { d, width } = outline(text, size);
  const stroke = edge
    ? path(d, edge, `stroke="${edge}" stroke-width="${short(size * 0.22)}" stroke-linejoin="round"`)
    : '';
  const paint = fill[0] === fill[1] ? fill[0] : gradient(fill);
  return group(`translate(${short(x - width / 2)} ${short(y + size * 0.36)})`, stroke + path(d, paint));
}

/** Words alone, as a picture. */
export function title(text: string, size: number, look?: Lettering): Picture {
  const rim = size * 0.16;
  const width = Math.ceil(outline(text, size).width + 2 * rim);
  const height = Math.ceil(size * 1.2 + rim);
  return picture(words(text, width / 2, height / 2, size, look), [0, 0, width, height]);
}
