import { Component } from '../component';
import type { Color } from '../geometry';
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
  outline: { color: Color; width: number } | null;
  underline: boolean;
}

/** A text with tags for colour, outline, size and underline. White unless a tag says otherwise, times the node's colour. */
export class RichText extends Component {
  text: string | number = '';
  fontSize = 26;
  lineHeight = 38;
  weight = 700;
  /** 0: one line. */
  maxWidth = 0;
  align: HorizontalAlign = 'left';

  /** As drawn. */
  get runs(): readonly Run[] {
    return [];
  }
}
