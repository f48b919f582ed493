import { reg } from '../core/registry';
import { type Component, EditBox, Label, Node } from '../engine';
import type { UnionTemp } from '../net/records';
import { isKept } from '../player/union';
import { bindUnder } from '../ui/bind';
import { checkText } from '../ui/checkText';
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

/** Fifteen letters are kept, but not as many Chinese characters. */
export function isTooLong(weixin: string): boolean {
  if (isKept(weixin)) return false;
  reg.commonUi.createShowTipInfo('会长WeChat太长了，请少写几个汉字');
  return true;
}

/**
 * Lets the master write them. The inputs are filled only once: news of the union come all the time, and must not wipe what
 * he is typing.
 */
export function editContacts(screen: Component): void {
  const input = (name: string, text = '') => {
    const edit = bindUnder(screen.node, name, EditBox);
    edit.text = text;
    return edit;
  };
  const { userMgr } = reg;
  const weixin = input('weixinEdit', userMgr.union?.weiXin);
  const qq = input('qqEdit', userMgr.union?.qqMessage);
  const motto = input('jiaxunEdit', userMgr.union?.outNotice);
  const saved = (isDone: boolean) => {
    if (!isDone) return;
    reg.commonUi.createShowTipInfo('恭喜您,修改成功!');
    if (screen.valid) screen.node.destroy();
  };
  onTap(bindUnder(screen.node, 'baocunBut', Node), () => {
    const texts = { weixin: weixin.text, qq: qq.text, outNotice: motto.text };
    if (isTooLong(texts.weixin)) return;
    checkText(texts.outNotice, () => userMgr.sendUnionModifyMsg(texts, saved));
  });
}
