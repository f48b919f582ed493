import { Component } from '../component';

/** Keeps distances to the parent's edges or centre; null leaves a side free. */
export class Widget extends Component {
  left: number | null = null;
  right: number | null = null;
  top: number | null = null;
  bottom: number | null = null;
  centerX: number | null = null;
  centerY: number | null = null;

  updateAlignment(): void {}
}
