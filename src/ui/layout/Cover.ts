import { Component } from '../../engine';

/** Makes a picture as large as it takes to cover its parent, whose mask cuts off the rest. */
export class Cover extends Component {
  /** Of a wider parent only so much has to be covered. */
  most = Number.POSITIVE_INFINITY;

  override onAlign(): void {
    const { node, most } = this;
    const { parent, width, height } = node;
    if (parent && width && height) node.scale = Math.max(Math.min(most, parent.width) / width, parent.height / height);
  }
}
