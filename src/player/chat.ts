import type { smSyncWorldTalk, talkTemp } from '../net/records';
import type { UserMgr } from './UserMgr';
import { toBuild } from './values';

/** A line as shown: escaped, and notices put together. */
export type TalkLine = smSyncWorldTalk & { times?: number };
export type TalkScreen = 'worldTalkLay' | 'unionTalkLay' | 'luckyWheelLay';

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

  updateWorldTalkAndNotice(this: UserMgr, _record: smSyncWorldTalk, _isNew = false, _isHistory = false): void {}
  updateTalk(this: UserMgr, _line: TalkLine, _history: TalkLine[], _cap: number, _screen?: TalkScreen): void {}
  /** Gives the time above the line, where one is due. */
  updataAllFriendTalkList(
    this: UserMgr,
    _friendId: number,
    _line: talkTemp,
    _restart?: boolean | number,
  ): string | null {
    return toBuild();
  }
  showSendTime(this: UserMgr, _before?: number | null, _now?: number | null): string | null {
    return toBuild();
  }
}
