import { Component } from '../component';
import { watch } from '../watch';

/** Clips the children to the node's rectangle. */
export class Mask extends Component {
  /** Of its corners. */
  declare radius: number;
}

watch(Mask, { radius: 0 }, mask => mask.node.redraw());
