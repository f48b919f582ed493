import { Component } from '../component';
import type { Node } from '../node';

/** Gives its bar a width between nothing and `totalLength`. */
export class ProgressBar extends Component {
  bar: Node | null = null;
  totalLength = 0;
  /** 0 to 1. */
  progress = 0;
}
