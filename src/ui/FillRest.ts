import { Component, Layout } from '../engine';

/** In a column of a fixed height: takes what its neighbours leave, so that a list is long on a long phone. */
export class FillRest extends Component {
  override onAlign(): void {
    const { parent } = this.node;
    const layout = parent?.get(Layout);
    if (!parent || !layout) return;
    const others = parent.children.filter(node => node.active && node !== this.node);
    const taken = others.reduce((sum, { height }) => sum + height + layout.gapY, 0);
    this.node.height = parent.height - layout.paddingTop - layout.paddingBottom - taken;
  }
}
