import { noticeType } from '../core/enums/home';
import { html2Escape } from '../core/markup';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { smSyncWorldTalk, talkTemp } from '../net/records';
import { noticeText, OWN_INVITATION, routeNotice } from './notices';
import type { UserMgr } from './UserMgr';

/** A line as shown: escaped, and notices put together. */
export type TalkLine = smSyncWorldTalk & { times?: number };
export type TalkScreen = 'worldTalkLay' | 'unionTalkLay' | 'luckyWheelLay';

const { WORLD_TALK, UNION_TALK, PARTY_WORLD_TALK, PARTY_PRIVATE_TALK } = noticeType;
export const TALKS = [WORLD_TALK, UNION_TALK, PARTY_WORLD_TALK, PARTY_PRIVATE_TALK];

/** Letters of a line. */
export const MOST_LETTERS = 60;
/** Lines of one writer: nobody can throw him out of the town, nor of a union that one of its own leads, if he goes on all day. */
export const MOST_OF_ONE = 20;

const NO_CITY = '西瓜市';
/** Seconds after which a private line gets its time written above. */
const PAUSE = 180;

/** Chat lines and notices on their way to histories, tickers and marquees. */
export class Chat {
  static readonly resets: (keyof Chat)[] = [
    'allFriTalkList',
    'worldTalkHistorys',
    'luckyWheelHistorys',
    'unionTalkHistorys',
    'partyWorldTalkHistorys',
    'privateTalkHistorys',
    'unionSingleTalkStr',
    'isNewUnionTalk',
    'WORLD_TALK_MAX_NUM',
    'UNION_TALK_MAX_NUM',
    'PARTY_WORLD_TALK_MAX_NUM',
    'LUCKY_WHEEL_TALK_MAX_NUM',
  ];

  /** Private lines by friend. */
  allFriTalkList: Record<number, talkTemp[]> = {};
  /** What is written and not sent, by friend or by channel. */
  drafts: Record<number, string> = {};
  worldTalkHistorys: TalkLine[] = [];
  unionTalkHistorys: TalkLine[] = [];
  partyWorldTalkHistorys: TalkLine[] = [];
  privateTalkHistorys: TalkLine[] = [];
  luckyWheelHistorys: TalkLine[] = [];
  WORLD_TALK_MAX_NUM = 50;
  UNION_TALK_MAX_NUM = 50;
  PARTY_WORLD_TALK_MAX_NUM = 50;
  LUCKY_WHEEL_TALK_MAX_NUM = 50;
  isNewUnionTalk = false;
  /** The latest private line of the banquets. */
  partySendTime = 0;
  /** What the tickers show. */
  unionSingleTalkStr = '';
  PartyWorldTalkStr = '';
  PartyPrivateTalkStr = '';

  /** Lines of a history that was asked for come without `isNew`, those sent at login with `isHistory`. */
  updateWorldTalkAndNotice(this: UserMgr, record: smSyncWorldTalk, isNew = false, isHistory = false): void {
    introduce(record);
    if (TALKS.includes(record.type)) routeTalk(this, record, isHistory);
    else if (!reg.config.isBanShu) routeNotice(this, record, isNew);
  }

  /** The oldest line makes room, of whoever fills the history his own. */
  updateTalk(this: UserMgr, line: TalkLine, history: TalkLine[], cap: number, screen?: TalkScreen): void {
    if (history.length >= cap) history.splice(placeOfSurplus(history), 1);
    history.push(line);
    if (screen) refresh(screen, 'updateUiInfo');
  }

  /** A private line. Gives the time above it, where one is due. */
  updataAllFriendTalkList(this: UserMgr, friendId: number, line: talkTemp, restart?: boolean | number): string | null {
    const lines = (!restart && this.allFriTalkList[friendId]) || [];
    const last = lines.at(-1);
    const label = last ? this.showSendTime(last.sendTime, line.sendTime) : reg.time.timeToString(line.sendTime);
    const isOwnInvitation = Boolean(line.type) && line.sendId === this.playerId;
    const content = isOwnInvitation ? OWN_INVITATION : noticeText({ type: line.type ?? 0, content: line.content });
    const kept = [...lines, { ...line, content }].slice(-reg.data.talkMaxSize);
    this.allFriTalkList[friendId] = kept.sort((a, b) => a.sendTime - b.sendTime);
    return label;
  }

  showSendTime(this: UserMgr, before?: number | null, now?: number | null): string | null {
    if (!before || !now) return null;
    const { time } = reg;
    const later = Math.max(before, now);
    if (Math.abs(now - before) > PAUSE) return time.timeToString(later, true);
    const isOneDay = time.getCurZeroTime(before) === time.getCurZeroTime(now);
    return isOneDay && time.isToday(now) ? null : time.timeToString(later);
  }
}

/** In a busy town news alone would leave nothing of what was said a quarter of an hour ago: they count as one writer's. */
const writerOf = ({ sendId, type }: TalkLine) => (TALKS.includes(type) ? sendId : 'news');

function placeOfSurplus(history: TalkLine[]): number {
  const writers = history.map(writerOf);
  const isOfMany = (writer: unknown) => writers.filter(other => other === writer).length > MOST_OF_ONE;
  return Math.max(0, writers.findIndex(isOfMany));
}

const isAbsent = (text: string | null) => !text || text === 'undefined' || text === 'null';

/** Fills in the sender's city where he has none. His identity's badge has a place of its own for an empty title. */
function introduce(record: smSyncWorldTalk): void {
  if (isAbsent(record.city)) record.city = NO_CITY;
  if (isAbsent(record.titleName)) record.titleName = '';
}

/** "张三：你好", as the tickers show it: without banned words. */
function tickerLine({ sendName, content }: smSyncWorldTalk): string {
  return html2Escape(`${reg.tool.subNameLen(sendName)}：${reg.tool.getShieldedStr(content ?? '')}`);
}

function routeTalk(player: UserMgr, record: smSyncWorldTalk, isHistory: boolean): void {
  const line = { ...record, content: html2Escape(record.content ?? '') };
  const ticker = tickerLine(record);
  switch (record.type) {
    case UNION_TALK:
      if (!isHistory) player.isNewUnionTalk = true;
      reg.commonUi.createUnionSingledTalk(ticker);
      player.updateTalk(line, player.unionTalkHistorys, player.UNION_TALK_MAX_NUM, 'unionTalkLay');
      refresh('friendListLay', 'updateUnionButRed');
      break;
    case PARTY_WORLD_TALK:
      reg.commonUi.createPartyWorldSingledTalk(ticker);
      player.updateTalk(line, player.partyWorldTalkHistorys, player.PARTY_WORLD_TALK_MAX_NUM);
      break;
    case PARTY_PRIVATE_TALK:
      reg.commonUi.createPartyPrivateSingledTalk(ticker);
      player.updateTalk(line, player.privateTalkHistorys, player.PARTY_WORLD_TALK_MAX_NUM);
      player.partySendTime = Math.max(player.partySendTime, record.sendTime);
      break;
    default:
      reg.commonUi.createPlayerWorldTalk(ticker);
      player.updateTalk(line, player.worldTalkHistorys, player.WORLD_TALK_MAX_NUM, 'worldTalkLay');
  }
}
