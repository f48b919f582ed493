import { Component } from '../component';
import type { Size } from '../geometry';
import type { Node } from '../node';

interface Box extends Size {
  /** Its left and upper edges, from the node's anchor. */
  left: number;
  top: number;
}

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
  /** The node takes the length of its children. Across it does so when it has no size of its own. */
  fit = false;
  /** The size across that the layout gave its node; another one was set by somebody else and holds. */
  private given = 0;

  override onMeasure(): void {
    const children = this.node.children.filter(child => child.active && child.valid);
    if (this.type === 'vertical') {
      this.fitNode(this.columnSize(children));
      this.placeColumn(children, this.box());
    } else {
      const lines = this.type === 'grid' ? this.wrap(children) : [children];
      this.fitNode(this.rowsSize(lines));
      this.placeRows(lines, this.box());
    }
  }

  private fitNode(needed: Size): void {
    const { node, fit, given } = this;
    const isRow = this.type === 'horizontal';
    const width = needed.width + this.paddingLeft + this.paddingRight;
    const height = needed.height + this.paddingTop + this.paddingBottom;
    const isFree = (isRow ? node.height : node.width) === given && this.type !== 'grid';
    if (isFree) this.given = isRow ? height : width;
    node.resize((isRow ? fit : isFree) ? width : node.width, (isRow ? isFree : fit) ? height : node.height);
  }

  private box(): Box {
    const { width, height, anchorX, anchorY } = this.node;
    return {
      left: this.paddingLeft - anchorX * width,
      top: (1 - anchorY) * height - this.paddingTop,
      width: width - this.paddingLeft - this.paddingRight,
      height: height - this.paddingTop - this.paddingBottom,
    };
  }

  private wrap(children: Node[]): Node[][] {
    const room = this.box().width;
    const lines: Node[][] = [];
    let used = 0;
    for (const child of children) {
      used += this.gapX + child.width;
      if (lines.length === 0 || used > room) {
        lines.push([]);
        used = child.width;
      }
      lines.at(-1)!.push(child);
    }
    return lines;
  }

  private columnSize(children: Node[]): Size {
    return {
      width: Math.max(0, ...children.map(child => child.width)),
      height: this.heightOf(children),
    };
  }

  private rowsSize(lines: Node[][]): Size {
    return {
      width: Math.max(0, ...lines.map(line => this.widthOf(line))),
      height: total(this.gapY, lines.map(tallest)),
    };
  }

  private widthOf(row: Node[]): number {
    return total(
      this.gapX,
      row.map(child => child.width),
    );
  }

  private heightOf(column: Node[]): number {
    return total(
      this.gapY,
      column.map(child => child.height),
    );
  }

  private placeRows(lines: Node[][], box: Box): void {
    let { top } = box;
    for (const line of lines) {
      const height = this.type === 'grid' ? tallest(line) : box.height;
      this.placeRow(line, { ...box, top, height });
      top -= height + this.gapY;
    }
  }

  private placeRow(children: Node[], { left, top, width, height }: Box): void {
    const { start, gap } = this.spread(width - this.widthOf(children), children.length);
    let x = left + start;
    for (const child of children) {
      child.x = x + child.anchorX * child.width;
      child.y = top - PART[this.align] * (height - child.height) - (1 - child.anchorY) * child.height;
      x += child.width + this.gapX + gap;
    }
  }

  private placeColumn(children: Node[], { left, top, width, height }: Box): void {
    const { start, gap } = this.spread(height - this.heightOf(children), children.length);
    let y = top - start;
    for (const child of children) {
      child.x = left + PART[this.align] * (width - child.width) + child.anchorX * child.width;
      child.y = y - (1 - child.anchorY) * child.height;
      y -= child.height + this.gapY + gap;
    }
  }

  /** What goes before the first child and, beside the usual gap, between all of them. */
  private spread(room: number, count: number): { start: number; gap: number } {
    if (this.justify !== 'between') return { start: PART[this.justify] * room, gap: 0 };
    return count > 1 ? { start: 0, gap: room / (count - 1) } : { start: room / 2, gap: 0 };
  }
}

const PART = { start: 0, center: 0.5, end: 1 };

const tallest = (line: Node[]) => Math.max(0, ...line.map(child => child.height));

function total(gap: number, sizes: number[]): number {
  return sizes.reduce((sum, size) => sum + size, 0) + gap * Math.max(0, sizes.length - 1);
}
