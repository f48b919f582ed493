/*
 * Sets a bar node's width to a total length times a clamped share; every setter stores its value
 * and draws again, so bar, length and share can come in any order.
 */
import { Component } from '../component';
import type { Node } from '../node';

/** Gives its bar a width between nothing and `totalLength`. */
export class ProgressBar extends Component {
  private fill: Node | null = null;
  private length = 0;
  private part = 0;

  get bar(): Node | null {
    return this.fill;
  }

  set bar(bar: Node | null) {
    this.fill = bar;
    this.draw();
  }

  get totalLength(): number {
    return this.length;
  }

  set totalLength(length: number) {
    this.length = length;
    this.draw();
  }

  /** 0 to 1. */
  get progress(): number {
    return this.part;
  }

  set progress(progress: number) {
    // NaN passes through both limits, and `|| 0` makes it 0.
    this.part = Math.min(Math.max(progress, 0), 1) || 0;
    this.draw();
  }

  private draw(): void {
    if (this.fill) this.fill.width = this.length * this.part;
  }
}
