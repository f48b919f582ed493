import { reg } from '../core/registry';

/** The next line of the union's news; while there are none, what the union has to say by itself. */
export function unionNotice(otherwise: () => string): string {
  const waiting = reg.data.unionNoticeInfos?.filter(({ times }) => times > 0) ?? [];
  reg.data.unionNoticeInfos = waiting.slice(1);
  return waiting[0]?.content ?? otherwise();
}

export function openNews(): void {
  const message = reg.pb.M_ID_GET_UNION_NOTICE;
  reg.net.sendPbMsg(message, null, null, message);
  reg.commonUi.createUnionActivityLay();
}
