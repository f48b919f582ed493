import { reg } from '../core/registry';
import type { Node } from '../engine';

/** Shows what comes back for it first. `confirmed` is given the button that was pressed. */
export function askToScrap(reward: string, confirmed: (button: Node) => void): void {
  reg.commonUi.createDialogInfo({
    title: '回收座驾',
    content: '回收此座驾,将返回以下材料，确定要回收',
    reward,
    leftData: { name: '取消' },
    rightData: { name: '确定', tone: 'red', fun: confirmed },
  });
}
