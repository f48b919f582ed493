import { reg } from '../core/registry';
import { Label, Node } from '../engine';
import type { UnionTemp } from '../net/records';
import { bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';

/** What a master has written in several lines, for a place that has no room for them. */
export const withoutBreaks = (text: string): string => text.trim().replace(/\s+/g, ' ');

/** Two ways to reach a union's master, each to be copied if it is there, and the motto. */
export function showContacts(root: Node, { weiXin, qqMessage, outNotice }: UnionTemp): void {
  const show = (lab: string, button: string, contact: string) => {
    bindUnder(root, lab, Label).text = withoutBreaks(contact) || '暂无';
    const copy = bindUnder(root, button, Node);
    copy.active = contact !== '';
    onTap(copy, () => reg.tool.copyClipboard(contact));
  };
  show('weixinLab', 'fuzhi1Rit', weiXin);
  show('qqLab', 'fuzhi2Rit', qqMessage);
  bindUnder(root, 'jiaxunLab', Label).text = `家训：${withoutBreaks(outNotice) || '暂无'}`;
}
