import { Component, ScrollView } from '../engine';

/** Over the lower edge of a scroll view: what scrolls fades there while more of it follows. */
export class ScrollFade extends Component {
  override onAlign(): void {
    const scroll = this.node.parent?.get(ScrollView);
    if (!scroll) return;
    const rest = scroll.getMaxScrollOffset().height - scroll.getScrollOffset().y;
    this.node.opacity = 255 * Math.min(1, Math.max(0, rest / this.node.height));
  }
}
