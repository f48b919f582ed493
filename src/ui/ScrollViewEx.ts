import { reg } from '../core/registry';
import {
  Component,
  call,
  delay,
  fadeTo,
  type Node,
  ScrollView,
  type Size,
  sequence,
  type TouchEvt,
  type Vec2,
} from '../engine';

/** Seconds between two looks whether rows may still come, before a list is called empty. */
const GRACE = 0.5;

interface Handlers {
  cellNum(list: ScrollViewEx): number;
  cellSize(list: ScrollViewEx, index: number): Size;
  /** Takes `dequeueCell()`, builds a cell and adds it with `addCell` when none waits, fills it and returns it. */
  cellAtIndex(list: ScrollViewEx, index: number): Node | null;
  cellTouched(list: ScrollViewEx, cell: Node, index: number): void;
}

interface Slot {
  size: Size;
  row: number;
  col: number;
  /** Upper left corner; y points down from the top of the content. */
  pos: Vec2;
}

/**
 * A grid of any length with nodes only for the cells in view. What scrolls out is hidden and used again; cells are never
 * destroyed before their screen.
 */
export class ScrollViewEx extends Component {
  /** The scroll view that it fills. */
  disposeScv: Node | null = null;
  /** What it shows while it has no cell. */
  emptyNode: Node | null = null;
  private func: Partial<Handlers> = {};
  private colNum = 1;
  private touchSize: Size | null = null;
  private contentCellOffsetX = 0;
  private contentCellOffsetY = 0;
  private _cellSizeInfo: Slot[] = [];
  private contentSize: Size = { width: 0, height: 0 };
  /** Shown cells by index. */
  private readonly queueCellTable = new Map<number, Node>();
  /** Hidden cells, each with the index from which it was recycled. */
  private dequeueCellTable: { index: number; cell: Node }[] = [];
  /** For which a cell is wanted. */
  private asked = -1;
  private initFinish = false;
  private isEmpty: boolean | null = null;
  private updateEndCallBack: (() => void) | null = null;

  override onLoad(): void {
    const { content } = this;
    const [dx, dy] = [-content.anchorX * content.width, (1 - content.anchorY) * content.height];
    Object.assign(content, { anchorX: 0, anchorY: 1, x: content.x + dx, y: content.y + dy });
    this.scrollBox.node.on('scrolling', () => {
      if (this.initFinish) this.refresh();
    });
    content.on('touchend', (event: TouchEvt) => this.touch(event.location));
  }

  registerHandler<K extends keyof Handlers>(fn: Handlers[K], name: K): void {
    this.func = { ...this.func, [name]: fn };
  }

  setColNum(columns: number): void {
    this.colNum = columns;
  }

  /** Takes the place of every cell's own size when it is tapped. */
  setTouchSize(size: Size | null): void {
    this.touchSize = size;
  }

  /** A margin before the first column and above the first row. */
  setContentCellOffset(x: number, y: number): void {
    this.contentCellOffsetX = x;
    this.contentCellOffsetY = y;
  }

  /**
   * Rebuilds all cells in the next frame. The callback runs when the new size is known and no cell is drawn yet, so it
   * may scroll.
   */
  reloadData(callback: (() => void) | null = null): void {
    this.updateEndCallBack = callback;
    this.scrollBox.scheduleOnce(() => {
      this._updateCellPositions();
      this.updateEndCallBack?.();
      for (const index of [...this.queueCellTable.keys()]) this.recyleCellAt(index);
      this.initFinish = true;
      this.refresh();
    });
  }

  /** When it begins to show something else. */
  scrollToTop(): void {
    this.scrollBox.scrollToTop();
  }

  /** So far below its top, or to its end. */
  scrollTo(y: number): void {
    this.scrollBox.scrollToOffset({ x: 0, y });
  }

  /** From the callback of `reloadData`: so far down that this row is whole in view. */
  reveal(index: number): void {
    const slot = this._cellSizeInfo[index];
    if (slot) this.scrollTo(slot.pos.y + slot.size.height - this.getOffset().size.height);
  }

  /** The one that showed the same row before, since a finger may be on it, else that of the first row. */
  dequeueCell(): Node | null {
    const rank = ({ index }: { index: number }) => (index === this.asked ? -1 : index);
    let first = 0;
    for (let i = 1; i < this.dequeueCellTable.length; i++)
      if (rank(this.dequeueCellTable[i]!) < rank(this.dequeueCellTable[first]!)) first = i;
    const [next] = this.dequeueCellTable.splice(first, 1);
    if (!next) return null;
    next.cell.active = true;
    return next.cell;
  }

  addCell(cell: Node): void {
    this.content.add(cell);
  }

  refresh(): void {
    const view = this.getOffset();
    for (const index of [...this.queueCellTable.keys()].sort((a, b) => a - b)) {
      const slot = this._cellSizeInfo[index];
      if (!slot || !this.isRectOverlap(slot.pos, slot.size, view.origin, view.size)) this.recyleCellAt(index);
    }
    if (this.count !== this._cellSizeInfo.length) this._updateCellPositions();
    for (let index = this.firstInView(view.origin); index < this._cellSizeInfo.length; index++) {
      const slot = this._cellSizeInfo[index]!;
      if (slot.pos.y >= view.origin.y + view.size.height) break;
      if (this.isRectOverlap(slot.pos, slot.size, view.origin, view.size)) this.getCellAt(index);
    }
  }

  /** The visible part of the content. */
  getOffset(): { origin: Vec2; size: Size } {
    const { x, y } = this.scrollBox.getScrollOffset();
    const view = this.scrollBox.view ?? this.scrollBox.node;
    return { origin: { x: -x, y }, size: { width: view.width, height: view.height } };
  }

  getRowAndColByIndex(index: number): { row: number; col: number } {
    return { row: Math.floor(index / this.colNum), col: index % this.colNum };
  }

  isPointInRect(point: Vec2, origin: Vec2, size: Size): boolean {
    const [x, y] = [point.x - origin.x, point.y - origin.y];
    return x > 0 && x < size.width && y > 0 && y < size.height;
  }

  /** Rectangles that only touch don't overlap. */
  isRectOverlap(a: Vec2, sizeA: Size, b: Vec2, sizeB: Size): boolean {
    return a.x + sizeA.width > b.x && a.x < b.x + sizeB.width && a.y + sizeA.height > b.y && a.y < b.y + sizeB.height;
  }

  private get scrollBox(): ScrollView {
    const scroll = (this.disposeScv ?? this.node).get(ScrollView);
    if (!scroll) throw new Error(`${this.node.name}: a list without a scroll view`);
    return scroll;
  }

  private get content(): Node {
    const { content } = this.scrollBox;
    if (!content) throw new Error(`${this.node.name}: a scroll view without content`);
    return content;
  }

  private get count(): number {
    return this.func.cellNum?.(this) ?? 0;
  }

  /** Each row is as high as its highest cell, each column as wide as its widest. */
  private _updateCellPositions(): void {
    const heights: number[] = [];
    const widths: number[] = [];
    this._cellSizeInfo = Array.from({ length: this.count }, (_, index) => {
      const size = this.func.cellSize?.(this, index) ?? { width: 0, height: 0 };
      const { row, col } = this.getRowAndColByIndex(index);
      heights[row] = Math.max(heights[row] ?? 0, size.height);
      widths[col] = Math.max(widths[col] ?? 0, size.width);
      return { size, row, col, pos: { x: 0, y: 0 } };
    });
    this.showEmptiness();
    const tops = sums(heights, this.contentCellOffsetY);
    const lefts = sums(widths, this.contentCellOffsetX);
    for (const slot of this._cellSizeInfo) slot.pos = { x: lefts[slot.col]!, y: tops[slot.row]! };
    this.contentSize = { width: lefts.at(-1)!, height: tops.at(-1)! };
    Object.assign(this.content, this.contentSize);
  }

  private showEmptiness(): void {
    const { emptyNode } = this;
    const isEmpty = !this._cellSizeInfo.length;
    if (!emptyNode || isEmpty === this.isEmpty) return;
    this.isEmpty = isEmpty;
    emptyNode.stopActions();
    Object.assign(emptyNode, { active: isEmpty, opacity: 0 });
    if (isEmpty) this.callEmpty(emptyNode, reg.net.watchAnswers());
  }

  private callEmpty(mark: Node, isAnswerComing: () => boolean): void {
    const look = () => (isAnswerComing() ? this.callEmpty(mark, isAnswerComing) : mark.run(fadeTo(0.2, 255)));
    mark.run(sequence(delay(GRACE), call(look)));
  }

  /** Rows stand in order, so the first one in view is found by halving. */
  private firstInView(origin: Vec2): number {
    let [low, high] = [0, this._cellSizeInfo.length];
    while (low < high) {
      const middle = Math.floor((low + high) / 2);
      const next = this._cellSizeInfo[(this._cellSizeInfo[middle]!.row + 1) * this.colNum];
      if ((next?.pos.y ?? this.contentSize.height) > origin.y) high = middle;
      else low = middle + 1;
    }
    return low;
  }

  private getCellAt(index: number): void {
    const slot = this._cellSizeInfo[index];
    this.asked = index;
    const cell = this.queueCellTable.get(index) ?? this.func.cellAtIndex?.(this, index);
    if (!slot || !cell) return;
    cell.x = slot.pos.x + cell.anchorX * slot.size.width;
    cell.y = -slot.pos.y - (1 - cell.anchorY) * slot.size.height;
    cell.name = `modelNode${index + 1}`;
    this.queueCellTable.set(index, cell);
  }

  private recyleCellAt(index: number): void {
    const cell = this.queueCellTable.get(index);
    if (!cell) return;
    this.queueCellTable.delete(index);
    cell.active = false;
    this.dequeueCellTable.push({ index, cell });
  }

  private touch(location: Vec2): void {
    const { x, y } = this.content.toLocal(location);
    const point = { x, y: -y };
    for (const [index, cell] of [...this.queueCellTable].sort(([a], [b]) => a - b)) {
      const slot = this._cellSizeInfo[index];
      if (!slot || !this.isPointInRect(point, slot.pos, this.touchSize ?? slot.size)) continue;
      this.func.cellTouched?.(this, cell, index);
      return;
    }
  }
}

/** [start, start + a, start + a + b, ...] */
function sums(values: number[], start: number): number[] {
  const result = [start];
  for (const value of values) result.push(result.at(-1)! + value);
  return result;
}
