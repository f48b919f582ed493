import { Component } from '../component';
import type { Color } from '../geometry';

/** The outline of the label on the same node. */
export class Outline extends Component {
  color: Color = '#372605';
  width = 2;
}
