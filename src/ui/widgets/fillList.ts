import { engine, Node } from '../../engine';
import { bindUnder } from '../bind';
import type { ScrollViewEx } from '../ScrollViewEx';

interface Filling<T> {
  columns?: number;
  records(): readonly T[];
  /** Cells are used again for other records, so this sets every part of the cell. */
  fill(cell: Node, record: T, index: number): void;
  tap?(record: T, index: number): void;
}

/** Shows records in a `List`, each in a copy of its model. `reloadData` of the list shows them anew. */
export function fillList<T>(list: ScrollViewEx, { columns = 1, records, fill, tap }: Filling<T>): void {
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
    fill(cell, records()[index]!, index);
    return cell;
  }, 'cellAtIndex');
  list.registerHandler((_, _cell, index) => tap?.(records()[index]!, index), 'cellTouched');
  list.reloadData();
}
