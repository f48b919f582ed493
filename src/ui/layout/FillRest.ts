import { Component, Layout } from '../../engine';

/**
 * In a column of a fixed height: takes what its neighbours leave, so that a list is long on a long phone. Several of them
 * share it.
 */
export class FillRest extends Component {
  override onAlign(): void {
    const { parent } = this.node;
    const layout = parent?.get(Layout);
    if (!parent || !layout) return;
    const shown = parent.children.filter(node => node.active);
    const others = shown.filter(node => !node.get(FillRest));
    const taken = others.reduce((sum, { height }) => sum + height, layout.gapY * (shown.length - 1));
    const room = parent.height - layout.paddingTop - layout.paddingBottom - taken;
    this.node.height = room / (shown.length - others.length);
  }
}
