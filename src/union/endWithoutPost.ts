import { reg } from '../core/registry';
import type { Component } from '../engine';
import { num } from '../player/values';

/** Ends a form once its writer has lost the post that it takes, rather than refuse what he has filled in. */
export function endWithoutPost(form: Component, lowest: number): void {
  if (!form.valid || num(reg.userMgr.selfUnionMemberData?.position) <= lowest) return;
  reg.commonUi.createShowTipInfo('您的职位已变动，不能再修改');
  form.node.destroy();
}
