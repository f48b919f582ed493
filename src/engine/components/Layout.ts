import { Component } from '../component';

/** Lays out the active children of its node. */
export class Layout extends Component {
  type: 'horizontal' | 'vertical' | 'grid' = 'horizontal';
  gapX = 0;
  gapY = 0;
  paddingLeft = 0;
  paddingRight = 0;
  paddingTop = 0;
  paddingBottom = 0;
  /** Across the direction of the layout. */
  align: 'start' | 'center' | 'end' = 'center';
  /** The node takes the size of its children. */
  fit = false;

  updateLayout(): void {}
}
