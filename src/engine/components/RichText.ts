import { Component } from '../component';
import type { HorizontalAlign } from './Label';

/** A text with tags for colour, outline, size and underline. White unless a tag says otherwise, times the node's colour. */
export class RichText extends Component {
  text: string | number = '';
  fontSize = 26;
  lineHeight = 38;
  weight = 700;
  /** 0: one line. */
  maxWidth = 0;
  align: HorizontalAlign = 'left';
}
