import { Component } from '../../engine';

/** Makes a picture as large as it takes to cover its parent, whose mask cuts off the rest. */
export class Cover extends Component {
  override onAlign(): void {
    const { node } = this;
    const { parent, width, height } = node;
    if (parent && width && height) node.scale = Math.max(parent.width / width, parent.height / height);
  }
}
