/*
 * Turns marked-up text into placed runs of one look each and sizes the node to hold them.
 * Measuring parses the text into words with known widths, breaks these into lines where there is a
 * maximum width, then joins neighbours of the same span. A watched property unsettles the node,
 * and reading the runs settles it first, so they fit the current text.
 */
import { Component } from '../component';
import type { Color } from '../geometry';
import { host } from '../host';
import { breakLines, lettersOf, type Piece, piecesOf } from '../text/lines';
import { type Look, parseMarkup, type Span } from '../text/markup';
import { watch } from '../watch';
import type { HorizontalAlign } from './Label';

/** A piece of one look within one line. */
export interface Run {
  text: string;
  /** Its left end and the middle of its line, from the node's upper left corner, downwards. */
  x: number;
  y: number;
  width: number;
  fontSize: number;
  color: Color;
  outline: Look['outline'];
  underline: boolean;
}

/**
 * Keeps its span, so that each word still finds its look after the lines are broken.
 */
interface Word extends Piece {
  span: Span;
}

/** A text with tags for colour, outline, size and underline, in the node's colour unless a tag says otherwise. */
export class RichText extends Component {
  declare text: string | number;
  declare fontSize: number;
  declare lineHeight: number;
  declare weight: number;
  /** 0: one line. */
  declare maxWidth: number;
  declare align: HorizontalAlign;
  /** Without a colour in that of the node. */
  private drawn: (Omit<Run, 'color'> & { color: Color | null })[] = [];

  /** As drawn. */
  get runs(): readonly Run[] {
    if (this.node.unsettled) this.node.settle();
    // The node's colour is filled in on reading, so a change of it needs no new measuring.
    return this.drawn.map(run => ({ ...run, color: run.color ?? this.node.color }));
  }

  override onMeasure(): void {
    const lines = this.lines();
    const widths = lines.map(line => line.reduce((sum, { width }) => sum + width, 0));
    // With a maximum the node takes all of it, even if every line is shorter; otherwise the widest
    // line decides.
    const width = this.maxWidth || Math.max(0, ...widths);
    const free = { left: 0, center: 0.5, right: 1 }[this.align];
    let top = 0;
    this.drawn = lines.flatMap((line, index) => {
      const height = this.heightOf(line);
      // A line of 120 in a width of 200 has 80 free, so it starts at 0, 40 or 80 for left, center
      // or right.
      const runs = this.join(line, (width - widths[index]!) * free, top + height / 2);
      top += height;
      return runs;
    });
    this.node.resize(width, top);
    this.node.redraw();
  }

  private lines(): Word[][] {
    const paragraphs: Word[][] = [[]];
    for (const span of parseMarkup(String(this.text))) {
      for (const [index, text] of span.text.split('\n').entries()) {
        // Only a line break opens a paragraph; the first part of a span goes on in the line where
        // the previous span ended.
        if (index > 0) paragraphs.push([]);
        const parts = this.maxWidth ? piecesOf(text) : text ? [text] : [];
        paragraphs.at(-1)!.push(...parts.map(part => this.word(part, span)));
      }
    }
    if (!this.maxWidth) return paragraphs;
    // Letters are measured one by one, in the size of the span that their word came from.
    const split = ({ text, span }: Word) => lettersOf(text).map(letter => this.word(letter, span));
    return paragraphs.flatMap(paragraph => breakLines(paragraph, this.maxWidth, split));
  }

  private word(text: string, span: Span): Word {
    const face = { fontSize: span.size ?? this.fontSize, weight: this.weight, letterSpacing: 0 };
    return { text, span, width: host.measure(text, face) };
  }

  /** Larger letters than usual get the same room between the lines. */
  private heightOf(line: Word[]): number {
    const sizes = line.map(({ span }) => span.size ?? this.fontSize);
    // With the defaults the room is 38 - 26 = 12, so letters of 40 make a line of 52. Smaller
    // letters or an empty line leave it at 38.
    return this.lineHeight - this.fontSize + Math.max(this.fontSize, ...sizes);
  }

  private join(line: Word[], left: number, y: number): RichText['drawn'] {
    const runs: RichText['drawn'] = [];
    let x = left;
    let last: Span | null = null;
    for (const { text, width, span } of line) {
      // Spans are compared by identity, so two separate spans of equal look stay two runs.
      const run = span === last ? runs.at(-1) : undefined;
      if (run) {
        run.text += text;
        run.width += width;
      } else {
        const { color, outline, underline } = span;
        runs.push({ text, x, y, width, fontSize: span.size ?? this.fontSize, color, outline, underline });
      }
      last = span;
      x += width;
    }
    return runs;
  }
}

watch(RichText, { text: '', fontSize: 26, lineHeight: 38, weight: 700, maxWidth: 0, align: 'left' }, rich =>
  rich.node.unsettle(),
);
