import { Component, ScrollView } from '../../engine';

/** Over an edge of a scroll view: what scrolls fades there while more of it follows. */
export class ScrollFade extends Component {
  edge: 'above' | 'below' = 'below';

  override onAlign(): void {
    const scroll = this.node.parent?.get(ScrollView);
    if (!scroll) return;
    const above = scroll.getScrollOffset().y;
    const rest = this.edge === 'above' ? above : scroll.getMaxScrollOffset().height - above;
    this.node.opacity = 255 * Math.min(1, Math.max(0, rest / this.node.height));
  }
}
