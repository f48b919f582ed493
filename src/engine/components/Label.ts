import type { Frame } from '../assets';
import { Component } from '../component';
import { host, type Typeface } from '../host';
import { wrap } from '../text/lines';
import { watch } from '../watch';

export type HorizontalAlign = 'left' | 'center' | 'right';
type VerticalAlign = 'top' | 'center' | 'bottom';

/**
 * - none: the node grows with its text
 * - shrink: the text gets smaller until it fits the node
 * - clamp: what does not fit is cut off
 * - height: the node keeps its width and grows in height
 */
type Overflow = 'none' | 'shrink' | 'clamp' | 'height';

interface DrawnText {
  lines: readonly string[];
  fontSize: number;
  lineHeight: number;
}

/** A text of one colour. The node's size is right in the same call in which the text was set. */
export class Label extends Component {
  /** Numbers are accepted, since most texts are figures. */
  declare text: string | number;
  declare fontSize: number;
  declare lineHeight: number;
  declare weight: number;
  declare letterSpacing: number;
  declare align: HorizontalAlign;
  declare verticalAlign: VerticalAlign;
  declare overflow: Overflow;
  declare wrap: boolean;
  /** The picture of a font for large figures; the renderer draws the text in its manner instead of in plain letters. */
  declare font: Frame | null;
  private result: DrawnText = { lines: [], fontSize: 0, lineHeight: 0 };

  /** As drawn: broken into lines, and smaller where it had to shrink. */
  get drawn(): DrawnText {
    if (this.node.unsettled) this.node.settle();
    return this.result;
  }

  /** The text as it is to be read. */
  protected get written(): string {
    return String(this.text);
  }

  override onMeasure(): void {
    const { node, overflow } = this;
    const { width, height } = node;
    this.result = this.layOut(width, height);
    const { lines, lineHeight } = this.result;
    if (overflow === 'none') node.resize(this.widest(lines, this.fontSize), lines.length * lineHeight);
    if (overflow === 'height') node.resize(width, lines.length * lineHeight);
    node.redraw();
  }

  private layOut(width: number, height: number): DrawnText {
    if (this.overflow === 'shrink') return this.shrink(width, height);
    const lines = this.linesAt(this.fontSize, width);
    const drawn = { lines, fontSize: this.fontSize, lineHeight: this.lineHeight };
    if (this.overflow !== 'clamp') return drawn;
    const fitting = Math.max(1, Math.floor(height / this.lineHeight));
    return { ...drawn, lines: lines.slice(0, fitting).map(line => this.cut(line, width)) };
  }

  private shrink(width: number, height: number): DrawnText {
    let { fontSize } = this;
    let lines = this.linesAt(fontSize, width);
    const widest = this.widest(lines, fontSize);
    if (!this.wrap) fontSize *= Math.min(1, width / (widest || 1), height / (fontSize * lines.length) || 1);
    while (this.wrap && fontSize > 1 && lines.length * this.lineHeightAt(fontSize) > height) {
      fontSize--;
      lines = this.linesAt(fontSize, width);
    }
    return { lines, fontSize, lineHeight: this.lineHeightAt(fontSize) };
  }

  private linesAt(fontSize: number, width: number): string[] {
    const text = this.written;
    if (!(this.wrap || this.overflow === 'height') || this.overflow === 'none') return text.split('\n');
    const face = this.face(fontSize);
    return wrap(text, width, part => host.measure(part, face));
  }

  private cut(line: string, width: number): string {
    const letters = [...line];
    while (letters.length && host.measure(letters.join(''), this.face(this.fontSize)) > width) letters.pop();
    return letters.join('');
  }

  private widest(lines: readonly string[], fontSize: number): number {
    return Math.max(...lines.map(line => host.measure(line, this.face(fontSize))));
  }

  private lineHeightAt(fontSize: number): number {
    return (this.lineHeight * fontSize) / this.fontSize;
  }

  private face(fontSize: number): Typeface {
    return { fontSize, weight: this.weight, letterSpacing: this.letterSpacing };
  }
}

watch(
  Label,
  {
    text: '',
    fontSize: 26,
    lineHeight: 38,
    weight: 700,
    letterSpacing: 0,
    align: 'center',
    verticalAlign: 'center',
    overflow: 'none',
    wrap: false,
    font: null,
  },
  label => {
    label.node.unsettle();
    label.node.redraw();
  },
);
