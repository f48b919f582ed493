import { noticeType } from '../core/enums/home';
import { html2Escape } from '../core/markup';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { smSyncWorldTalk } from '../net/records';
import type { UserMgr } from './UserMgr';

/** Groups of notices by their last type. What lies above is for everybody, as is the first group. */
const GROUPS = [
  { last: 100, name: '系统' },
  { last: 150, name: '商会' },
  { last: 170, name: '盛典' },
  { last: Number.POSITIVE_INFINITY, name: '派对' },
];
const [WORLD, UNION, FESTIVAL] = GROUPS.map(({ last }) => last) as [number, number, number];
const LAST_PARTY = 200;

/** To somebody's banquet, for everybody. */
export const isInvitation = (type: number): boolean => type > LAST_PARTY;

/** The third value of these is an amount. */
const AMOUNT_NOTICES = [11, 12];
/** Stands in some templates where a picture was planned. */
const NO_PICTURE = "<img src=''/>";

/**
 * Puts a notice together: the table has its sentence, the server sends what belongs into the gaps. The values may be
 * names that players chose; only the sentence brings tags.
 */
export function noticeText({ type, content }: { type: number; content: string | null }): string {
  const values = html2Escape(content ?? '').split('|');
  const sentence = reg.db.SystemNoticeDB[type]?.content;
  if (!type || !sentence) return values.join('|');
  if (values[2] && AMOUNT_NOTICES.includes(type)) values[2] = reg.arith.getCostStrUnitNumber(values[2]);
  const pieces = sentence.split('|');
  const steps = Array.from({ length: Math.max(pieces.length, values.length) }, (_, i) => i);
  const text = steps.map(i => (pieces[i] ?? '') + (values[i] ?? '')).join('');
  const { name } = GROUPS.find(({ last }) => type <= last)!;
  return headed(name, text.replaceAll(NO_PICTURE, ''));
}

const headed = (name: string, text: string) => `<color=#ff0000>【${name}】<color=#925a40>${text}</c>`;

/** What whoever invites a friend reads, while the friend is asked to come. */
export const OWN_INVITATION = headed('系统', '您已邀请对方赴宴，就等他入席了！');

/** Queues a notice for the marquees and lists that show its group. */
export function routeNotice(player: UserMgr, record: smSyncWorldTalk, isNew: boolean): void {
  const { type, sendTime } = record;
  const { data } = reg;
  const content = noticeText(record);
  const notice = { type, times: 1, content, sendTime };
  if (type <= WORLD || isInvitation(type)) {
    data.noticeInfos = queued(data.noticeInfos, notice);
    routeWorldNotice(player, { ...record, content });
  } else if (type <= UNION) {
    if (isNew) data.unionNoticeInfos = queued(data.unionNoticeInfos, notice);
    data.baseUnionNoticeInfos = queued(data.baseUnionNoticeInfos, notice).sort(reg.sort.unionNoticeSort);
    refresh('unionLay', 'showUnionNextNotice');
    if (isNew) refresh('unionActivityLay', 'updateUiInfo');
  } else if (type <= FESTIVAL) {
    data.partyWorldNoticeInfos = queued(data.partyWorldNoticeInfos, notice).sort(reg.sort.unionNoticeSort);
    data.partyWorldNoticeInfosTemp = queued(data.partyWorldNoticeInfosTemp, notice);
  } else {
    data.partyPrivateNoticeInfos = queued(data.partyPrivateNoticeInfos, notice).sort(reg.sort.unionNoticeSort);
    data.partyPrivateNoticeInfosTemp = queued(data.partyPrivateNoticeInfosTemp, notice);
    player.partySendTime = Math.max(player.partySendTime, sendTime);
  }
}

function routeWorldNotice(player: UserMgr, line: smSyncWorldTalk): void {
  if (line.type === noticeType.LUCKY_WHEEL) {
    const { luckyWheelHistorys, LUCKY_WHEEL_TALK_MAX_NUM } = player;
    player.updateTalk({ ...line, times: 1 }, luckyWheelHistorys, LUCKY_WHEEL_TALK_MAX_NUM, 'luckyWheelLay');
  }
  refresh('luckyWheelLay', 'showNextNotice');
  refresh('main', 'showNextNotice');
  player.updateTalk(line, player.worldTalkHistorys, player.WORLD_TALK_MAX_NUM, 'worldTalkLay');
}

function queued<T>(queue: T[] | null, notice: T): T[] {
  const notices = queue ?? [];
  notices.push(notice);
  return notices;
}
