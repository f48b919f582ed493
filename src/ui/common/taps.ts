import { reg } from '../../core/registry';
import type { Node, TouchEvt } from '../../engine';

/** The button wiring: that of the features once they are loaded, else that of the start. */
const wiring = () => reg.fun ?? reg.front;

/** Gives a node this one tap handler, with the click sound. Rows and cells are used again, so earlier ones go. */
export function onTap(node: Node, handler: ((event: TouchEvt) => void) | null): void {
  wiring().removeButtonFun(node);
  if (handler) wiring().addSingleButtonFun(node, handler);
}
