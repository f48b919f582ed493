import { reg } from '../core/registry';

/** Those are through in about a minute. What dozens of members do in an evening would run for an hour. */
const MOST = 10;

/** The next line of the union's latest news; while there are none, what the union has to say by itself. */
export function unionNotice(otherwise: () => string): string {
  const waiting = reg.data.unionNoticeInfos?.filter(({ times }) => times > 0).slice(-MOST) ?? [];
  reg.data.unionNoticeInfos = waiting.slice(1);
  return waiting[0]?.content ?? otherwise();
}

export function openNews(): void {
  const message = reg.pb.M_ID_GET_UNION_NOTICE;
  reg.net.sendPbMsg(message, null, null, message);
  reg.commonUi.createUnionActivityLay();
}
