import type { EditBox } from '../components/EditBox';
import type { Label } from '../components/Label';
import { Outline } from '../components/Outline';
import type { RichText } from '../components/RichText';
import { type Ink, measure, type Writing } from './lettering';

/** Where the text of an edit box begins; the page's own input has the same inset. */
export const INSET = 20;

export function labelWriting(label: Label): Writing {
  const { node, weight, letterSpacing, align, verticalAlign } = label;
  const { lines, fontSize, lineHeight } = label.drawn;
  const { width, height } = node;
  const own = node.get(Outline);
  const outline = own?.enabled ? { color: own.color, width: own.width } : null;
  const free = height - lines.length * lineHeight;
  const top = { top: 0, center: free / 2, bottom: free }[verticalAlign];
  const runs = lines.map((text, line): Ink => {
    const long = measure(text, { fontSize, weight, letterSpacing });
    const x = { left: 0, center: (width - long) / 2, right: width - long }[align];
    const y = top + (line + 0.5) * lineHeight;
    return { text, x, y, width: long, fontSize, color: node.color, outline, underline: false };
  });
  return { runs: runs.filter(run => run.text), weight, letterSpacing };
}

export function richWriting({ node, runs, weight }: RichText): Writing {
  return { runs: runs.map(run => ({ ...run, color: run.color ?? node.color })), weight, letterSpacing: 0 };
}

/** The text of an edit box, or paler its placeholder; nothing while the page's own input lies over it. */
export function boxWriting({ node, text, placeholder, focused, lines, fontSize, isPassword }: EditBox): Writing {
  const weight = 700;
  const { width, height } = node;
  const shown = isPassword ? '•'.repeat(text.length) : text;
  const color = text ? node.color : `${node.color}99`;
  const y = lines === 'single' ? height / 2 : INSET + fontSize / 2;
  const look = { fontSize, color, outline: null, underline: false };
  const long = measure(shown || placeholder, { fontSize, weight, letterSpacing: 0 });
  const run = { ...look, text: shown || placeholder, x: INSET, y, width: long };
  const clip = { left: INSET / 2, top: 0, width: width - INSET, height };
  return { runs: focused || !run.text ? [] : [run], weight, letterSpacing: 0, clip };
}
