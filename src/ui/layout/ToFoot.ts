import { Component } from '../../engine';

/** Hangs where it is placed and reaches down to its parent's lower edge, and a little beyond. */
export class ToFoot extends Component {
  beyond = 0;

  override onAlign(): void {
    const { node, beyond } = this;
    const { parent } = node;
    if (parent) node.height = node.y + parent.anchorY * parent.height + beyond;
  }
}
