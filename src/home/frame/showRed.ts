import { reg } from '../../core/registry';
import type { Node } from '../../engine';

/** Says whether something waits behind a button of the town. */
export function showRed(button: Node, isRed: boolean): void {
  if (isRed) reg.fun.addRedPoint(button, undefined, true);
  else reg.fun.delRedPoint(button);
}
