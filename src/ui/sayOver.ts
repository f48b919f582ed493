import { reg } from '../core/registry';

/** What an open screen was about has ended. */
export function sayOver(screen: { node: { destroy(): void } }): void {
  reg.commonUi.createShowTipInfo('活动已结束');
  screen.node.destroy();
}
