import type { PartyMainTemp, PartyTemp, smRefreshParty, smSyncPartyInfo, smSyncPartySeatInfo } from '../net/records';
import type { UserMgr } from './UserMgr';
import type { Num } from './values';

/** Festival banquets: the player's own and those he may join. */
export class Banquet {
  static readonly resets: (keyof Banquet)[] = [
    'myPartyInfo',
    'otherPartyList',
    'partyOpenCnt',
    'nextInviteTs',
    'nextInviteFriendTs',
  ];

  myPartyInfo: PartyTemp | null = null;
  otherPartyList: PartyMainTemp[] = [];
  partyOpenCnt = 0;
  nextInviteTs = 0;
  nextInviteFriendTs = 0;
  curScore: Num = 0;

  syncMyPartyInfo(this: UserMgr, _record: smSyncPartyInfo): void {}
  syncOtherPartyList(this: UserMgr, _record: smRefreshParty): void {}
  syncPartySeat(this: UserMgr, _record: smSyncPartySeatInfo): void {}
}
