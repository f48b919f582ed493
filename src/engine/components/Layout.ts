import { Component } from '../component';

/**
 * Lays out the active children of its node: rows from left to right, columns from top to bottom, grids row by row.
 * It works again when a child changes its size, comes, goes, is shown or hidden, before the next drawing.
 */
export class Layout extends Component {
  type: 'horizontal' | 'vertical' | 'grid' = 'horizontal';
  gapX = 0;
  gapY = 0;
  paddingLeft = 0;
  paddingRight = 0;
  paddingTop = 0;
  paddingBottom = 0;
  /** Along the layout; `between` spreads the children over the whole length. */
  justify: 'start' | 'center' | 'end' | 'between' = 'start';
  /** Across the layout. */
  align: 'start' | 'center' | 'end' = 'center';
  /** The node takes the size of its children. */
  fit = false;

  /** Now instead of before the next drawing. */
  updateLayout(): void {}
}
