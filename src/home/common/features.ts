import { reg } from '../../core/registry';
import type { Node } from '../../engine';

/** Which features are open, and which of them is shown. */

export const getSystemIsOpenById = (id: number): boolean => reg.userMgr.getSystemIsOpenById(id);

/** Shows what belongs to a state, and hides what belongs to the others. */
export function setLayStateShow(lays: Record<number, (Node | undefined)[]>, state: number): void {
  const show = (nodes: (Node | undefined)[] = [], isShown: boolean) => {
    for (const node of nodes) if (node) Object.assign(node, { active: isShown, _lastActive: undefined });
  };
  for (const other of Object.keys(lays).map(Number)) if (other !== state) show(lays[other], false);
  show(lays[state], true);
}
