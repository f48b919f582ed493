import { Component, ScrollView } from '../../engine';
import { ScrollViewEx } from '../ScrollViewEx';

/** Makes a list no higher than its rows, so that the popup around it ends below the last one. */
export class FitRows extends Component {
  /** From here on it scrolls. */
  most = 0;
  /** What stands there while it has no row needs room. */
  least = 0;

  override onAlign(): void {
    const { node } = this;
    const list = node.get(ScrollViewEx);
    const content = list?.disposeScv?.get(ScrollView)?.content;
    const height = Math.min(this.most, content?.height ?? 0) || this.least;
    if (!list || height === node.height) return;
    const grows = height > node.height;
    node.height = height;
    if (grows) this.scheduleOnce(() => list.refresh());
  }
}
