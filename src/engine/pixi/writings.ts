import type { EditBox } from '../components/EditBox';
import type { Label } from '../components/Label';
import { Outline } from '../components/Outline';
import type { RichText } from '../components/RichText';
import { WHITE } from '../geometry';
import { wrap } from '../text/lines';
import type { Ink, Writing } from './lettering';
import { measure } from './typeface';

/** Where the text of an edit box begins; the page's own input has the same inset. */
export const INSET = 20;
/** Likewise the height of its lines, in parts of the font size. */
export const LINE = 1.4;

type Paint = Pick<Ink, 'color' | 'shine' | 'outline'>;

/** Large figures gleam; one picture a font would blur them on most screens. */
function paintOf({ node, font }: Label, fontSize: number): Paint {
  if (font) {
    const color = node.color === WHITE ? '#ffc63f' : node.color;
    return { color, shine: '#fff6b8', outline: { color: '#8c440b', width: fontSize * 0.12 } };
  }
  const outline = node.get(Outline);
  return { color: node.color, outline: outline?.enabled ? { color: outline.color, width: outline.width } : null };
}

export function labelWriting(label: Label): Writing {
  const { node, weight, letterSpacing, align, verticalAlign } = label;
  const { lines, fontSize, lineHeight } = label.drawn;
  const { width, height } = node;
  const paint = paintOf(label, fontSize);
  const free = height - lines.length * lineHeight;
  const top = { top: 0, center: free / 2, bottom: free }[verticalAlign];
  const runs = lines.map((text, line): Ink => {
    const long = measure(text, { fontSize, weight, letterSpacing });
    const x = { left: 0, center: (width - long) / 2, right: width - long }[align];
    const y = top + (line + 0.5) * lineHeight;
    return { text, x, y, width: long, fontSize, underline: false, ...paint };
  });
  return { runs: runs.filter(run => run.text), weight, letterSpacing };
}

export const richWriting = ({ runs, weight }: RichText): Writing => ({ runs, weight, letterSpacing: 0 });

/** The text of an edit box, or paler its placeholder; nothing while the page's own input lies over it. */
export function boxWriting(box: EditBox): Writing {
  const { node, text, placeholder, focused, lines } = box;
  const { width, height } = node;
  const isSingle = lines === 'single';
  let face = { fontSize: box.fontSize, weight: 700, letterSpacing: 0 };
  // What is typed may run on, but what explains the box is there to be read.
  const excess = isSingle && !text ? measure(placeholder, face) / (width - 2 * INSET) : 1;
  if (excess > 1) face = { ...face, fontSize: Math.floor(box.fontSize / excess) };
  const { fontSize } = face;
  const clip = { left: INSET / 2, top: 0, width: width - INSET, height };
  const shown = text || placeholder;
  if (focused || !shown) return { runs: [], ...face, clip };
  const rows = isSingle ? [shown] : wrap(shown, width - 2 * INSET, part => measure(part, face));
  const lineHeight = fontSize * LINE;
  const top = isSingle ? (height - lineHeight) / 2 : INSET;
  const look = { fontSize, color: text ? node.color : `${node.color}99`, outline: null, underline: false };
  const runs = rows.map((row, i): Ink => {
    return { ...look, text: row, x: INSET, y: top + (i + 0.5) * lineHeight, width: measure(row, face) };
  });
  return { runs: runs.filter(run => run.text), ...face, clip };
}
