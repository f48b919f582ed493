import type { Color } from '../geometry';

export interface Look {
  /** null: that of the node. */
  color: Color | null;
  outline: { color: Color; width: number } | null;
  /** null: that of the text. */
  size: number | null;
  underline: boolean;
}

export interface Span extends Look {
  text: string;
}

const PLAIN: Look = { color: null, outline: null, size: null, underline: false };

const TAG = /<(\/?)([a-z]+)([^<>]*)>/gi;
const ENTITIES: Record<string, string> = { lt: '<', gt: '>', amp: '&', quot: '"', apos: "'", '#39': "'" };

/**
 * Texts close their tags in any order, with any name or not at all. So each closer ends the innermost open tag, extra
 * closers say nothing, and what no tag looks like is text.
 */
export function parseMarkup(text: string): Span[] {
  const spans: Span[] = [];
  const open: Look[] = [PLAIN];
  let from = 0;
  const put = (words: string) => {
    if (words) spans.push({ ...open.at(-1)!, text: decode(words) });
  };
  for (const tag of text.matchAll(TAG)) {
    const [whole, closer, name, rest] = tag as unknown as [string, string, string, string];
    const look = closer ? null : lookOf(name.toLowerCase(), rest, open.at(-1)!);
    if (!closer && look === null) continue;
    put(text.slice(from, tag.index));
    from = tag.index + whole.length;
    if (closer) open.length = Math.max(1, open.length - 1);
    else if (typeof look === 'string') put(look);
    else if (look) open.push(look);
  }
  put(text.slice(from));
  return spans;
}

/** The look within a tag, or the text that the tag stands for; null for what is no tag. */
function lookOf(name: string, rest: string, outer: Look): Look | string | null {
  const color = /=\s*(#[0-9a-f]{6})/i.exec(rest)?.[1] ?? null;
  const size = /^\s*=\s*(\d+(?:\.\d+)?)\s*$/.exec(rest)?.[1];
  const width = /width\s*=\s*(\d+(?:\.\d+)?)/i.exec(rest)?.[1];
  if (name === 'color' && color) return { ...outer, color };
  if (name === 'outline') return { ...outer, outline: { color: color ?? '#000000', width: Number(width ?? 1) } };
  if (name === 'size' && size) return { ...outer, size: Number(size) };
  if (name === 'u' && !rest.trim()) return { ...outer, underline: true };
  if (name === 'br') return '\n';
  if (name === 'img') return '';
  return null;
}

const decode = (text: string) => text.replace(/&(#39|[a-z]+);/g, (whole, name) => ENTITIES[name] ?? whole);
