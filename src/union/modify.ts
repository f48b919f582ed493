import { reg } from '../core/registry';
import type { cmUnionModify } from '../net/records';

/** Changes something of what the player's union says about itself; the message carries the rest as it is. */
export function modify(change: Partial<cmUnionModify>, done?: (isDone: boolean) => void): void {
  const { union } = reg.userMgr;
  if (!union) return;
  const { unionName: name, weiXin: weixin, qqMessage: qq, outNotice, innerNotice, isAllowRandomJoin } = union;
  reg.userMgr.sendUnionModifyMsg({ name, weixin, qq, outNotice, innerNotice, isAllowRandomJoin, ...change }, done);
}
