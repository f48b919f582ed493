import { Component, Node } from '../../engine';
import { bind } from '../bind';

/** Of the bubble around its text, both sides together. */
const EDGE = 10;

/** A bubble that waits unseen for its text, and then is as large as that. Nothing in the game opens it. */
export class noticeBub extends Component {
  private readonly ui = bind(this, { rit: Node });

  /** Call it once the text is set. */
  shipei(): void {
    this.scheduleOnce(() => {
      const { width, height } = this.ui.rit;
      Object.assign(this.node, { width: width + EDGE, height: height + EDGE, opacity: 255 });
    });
  }
}
