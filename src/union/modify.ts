import { reg } from '../core/registry';
import type { Component } from '../engine';
import type { cmUnionModify } from '../net/records';
import { num } from '../player/values';

/** Ends a form once its writer has lost the post that it takes, rather than refuse what he has filled in. */
export function endWithoutPost(form: Component, lowest: number): void {
  if (!form.valid || num(reg.userMgr.selfUnionMemberData?.position) <= lowest) return;
  reg.commonUi.createShowTipInfo('您的职位已变动，不能再修改');
  form.node.destroy();
}

/** Changes something of what the player's union says about itself; the message carries the rest as it is. */
export function modify(change: Partial<cmUnionModify>, done?: (isDone: boolean) => void): void {
  const { union } = reg.userMgr;
  if (!union) return;
  const { unionName: name, weiXin: weixin, qqMessage: qq, outNotice, innerNotice, isAllowRandomJoin } = union;
  reg.userMgr.sendUnionModifyMsg({ name, weixin, qq, outNotice, innerNotice, isAllowRandomJoin, ...change }, done);
}
