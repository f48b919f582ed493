import { Component } from '../../../engine';

/** Stands buttons under one another at the right edge of its node, and the rest in further columns to the left. */
export class ButtonColumns extends Component {
  /** From the middle of one button to that of the next. */
  stepX = 0;
  stepY = 0;

  override onMeasure(): void {
    const { width, height, anchorX, anchorY, children } = this.node;
    const rows = Math.max(1, Math.floor(height / this.stepY));
    const [right, top] = [(1 - anchorX) * width, (1 - anchorY) * height];
    for (const [index, button] of children.filter(child => child.active).entries()) {
      button.x = right - (Math.floor(index / rows) + 0.5) * this.stepX;
      button.y = top - ((index % rows) + 0.5) * this.stepY;
    }
  }
}
