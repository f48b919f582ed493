import { Component } from '../../engine';

/** Makes a row smaller as soon as its texts need more room than there is. */
export class Within extends Component {
  room = 0;

  override onMeasure(): void {
    const { node, room } = this;
    node.scaleX = node.scaleY = Math.min(1, room / node.width);
  }
}
