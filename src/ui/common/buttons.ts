import { reg } from '../../core/registry';
import type { Node, TouchEvt } from '../../engine';
import { addTouchInfoByNode } from './touchLog';

export function addSingleButtonFun(node: Node, handler: (event: TouchEvt) => void): void {
  reg.front.addSingleButtonFun(node, event => {
    addTouchInfoByNode(node);
    handler(event);
  });
}

export function removeButtonFun(node: Node): void {
  reg.front.removeButtonFun(node);
}
