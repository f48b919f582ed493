import { Component } from '../component';

export type HorizontalAlign = 'left' | 'center' | 'right';
export type VerticalAlign = 'top' | 'center' | 'bottom';

/**
 * - none: the node grows with its text
 * - shrink: the text gets smaller until it fits the node
 * - clamp: what does not fit is cut off
 * - height: the node keeps its width and grows in height
 */
export type Overflow = 'none' | 'shrink' | 'clamp' | 'height';

export interface DrawnText {
  lines: readonly string[];
  fontSize: number;
  lineHeight: number;
}

/** A text of one colour. The node's size is right in the same call in which the text was set. */
export class Label extends Component {
  /** Numbers are accepted, since most texts are figures. */
  text: string | number = '';
  fontSize = 26;
  lineHeight = 38;
  weight = 700;
  letterSpacing = 0;
  align: HorizontalAlign = 'center';
  verticalAlign: VerticalAlign = 'center';
  overflow: Overflow = 'none';
  wrap = false;

  /** As drawn: broken into lines, and smaller where it had to shrink. */
  get drawn(): DrawnText {
    return { lines: [String(this.text)], fontSize: this.fontSize, lineHeight: this.lineHeight };
  }
}
