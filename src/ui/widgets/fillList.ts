import { type Component, type ComponentClass, engine, Node } from '../../engine';
import { bindUnder, componentOf } from '../bind';
import type { ScrollViewEx } from '../ScrollViewEx';

interface Filling<T, R> {
  columns?: number;
  records(): readonly T[];
  /** Cells are used again for other records, so this sets every part of the cell. */
  fill(row: R, record: T, index: number): void;
  tap?(record: T, index: number, cell: Node): void;
}

/**
 * Shows records in a `List`, each in a copy of its model. `reloadData` of the list shows them anew. With the component
 * that the model bears, `fill` gets that in place of the cell:
 *
 *     fillList(ui.tasks, { row: ProgressRow, records: () => this.tasks, fill: (row, task) => row.show(task) });
 */
export function fillList<T, R extends Component>(
  list: ScrollViewEx,
  filling: Filling<T, R> & { row: ComponentClass<R> },
): void;
export function fillList<T>(list: ScrollViewEx, filling: Filling<T, Node>): void;
export function fillList<T, R extends Component>(
  list: ScrollViewEx,
  { row, columns = 1, records, fill, tap }: Filling<T, Node | R> & { row?: ComponentClass<R> },
): void {
  const model = bindUnder(list.node, 'models', Node).children[0]!;
  const nextCell = () => {
    const cell = list.dequeueCell() ?? engine.instantiate(model);
    if (!cell.parent) list.addCell(cell);
    return cell;
  };
  list.setColNum(columns);
  list.registerHandler(() => model, 'cellSize');
  list.registerHandler(() => records().length, 'cellNum');
  list.registerHandler((_, index) => {
    const cell = nextCell();
    fill(row ? componentOf(cell, row) : cell, records()[index]!, index);
    return cell;
  }, 'cellAtIndex');
  list.registerHandler((_, cell, index) => {
    const all = records();
    // A record can be gone before its cell is.
    if (index < all.length) tap?.(all[index]!, index, cell);
  }, 'cellTouched');
  list.reloadData();
}
