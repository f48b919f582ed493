import { Component } from '../component';
import type { Color } from '../geometry';

/** The outline of the label on the same node. */
export class Outline extends Component {
  private ink: Color = '#372605';
  private thickness = 2;

  get color(): Color {
    return this.ink;
  }

  set color(color: Color) {
    if (color === this.ink) return;
    this.ink = color;
    this.node.redraw();
  }

  get width(): number {
    return this.thickness;
  }

  set width(width: number) {
    if (width === this.thickness) return;
    this.thickness = width;
    this.node.redraw();
  }
}
