import type { Node } from '../../engine';
import { showRedPoint } from '../../ui/common/redPoints';

/** Says whether something waits behind a button of the town. */
export function showRed(button: Node, isRed: boolean): void {
  showRedPoint(button, isRed, true);
}
