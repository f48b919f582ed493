import { frame } from './frame';

/** Layouts give parents their size, widgets give children theirs. More rounds than this mean that two of them quarrel. */
const ROUNDS = 8;

/** Works out the sizes and places that are due, so that the frame can be drawn. */
export function arrange(): void {
  for (let round = 0; round < ROUNDS; round++) {
    for (const node of frame.aligned) for (const component of node.components) component.onAlign?.();
    if (frame.unsettled.length === 0) return;
    const due = frame.unsettled;
    frame.unsettled = [];
    for (const node of due) if (node.unsettled && node.activeInTree) node.settle();
  }
}
