import { Component } from '../component';
import type { Color } from '../geometry';
import { watch } from '../watch';

/** The outline of the label on the same node. */
export class Outline extends Component {
  declare color: Color;
  declare width: number;
}

watch(Outline, { color: '#372605', width: 2 }, outline => outline.node.redraw());
