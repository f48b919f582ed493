/*
 * Stores what the server reports about banquets and tells the party screens to redraw. The same
 * table can sit in the list of other players' banquets and in the one visited last, so a seat
 * message is matched by `tableId` and replaces each copy it finds.
 */
import { refresh } from '../core/refresh';
import type { PartyMainTemp, PartyTemp, smRefreshParty, smSyncPartyInfo, smSyncPartySeatInfo } from '../net/records';
import type { UserMgr } from './UserMgr';
import type { Num } from './values';

/** At each table, without its host. */
export const SEATS = 6;

/** Festival banquets: the player's own and those he may join. */
export class Banquet {
  static readonly resets: (keyof Banquet)[] = [
    'myPartyInfo',
    'visitedParty',
    'otherPartyList',
    'partyOpenCnt',
    'nextInviteTs',
    'nextInviteFriendTs',
  ];

  myPartyInfo: PartyTemp | null = null;
  /** Where he went last. */
  visitedParty: PartyTemp | null = null;
  otherPartyList: PartyMainTemp[] = [];
  partyOpenCnt = 0;
  nextInviteTs = 0;
  nextInviteFriendTs = 0;
  curScore: Num = 0;

  syncMyPartyInfo(this: UserMgr, record: smSyncPartyInfo): void {
    this.curScore = record.curScore;
    this.partyOpenCnt = record.partyCount;
    // A missing timestamp becomes 0, so an earlier one does not linger.
    this.nextInviteTs = record.nextInviteTs ?? 0;
    this.nextInviteFriendTs = record.nextInviteFriendTs ?? 0;
    this.myPartyInfo = record.party;
    refresh('activityFestivalMainLay', 'showUiInfo');
    refresh('partyLay', 'showMyInfo');
    // The main screen needs a party to draw, so it is left alone when the player has none.
    if (record.party) refresh('partyMainLay', 'refreshData', record.party);
  }

  syncOtherPartyList(this: UserMgr, { list }: smRefreshParty): void {
    this.otherPartyList = list;
    refresh('partyLay', 'UpdatePartyItem');
  }

  /** Somebody sat down at a banquet. */
  syncPartySeat(this: UserMgr, { party }: smSyncPartySeatInfo): void {
    const { mainParty } = party;
    const index = this.otherPartyList.findIndex(({ tableId }) => tableId === mainParty.tableId);
    // -1 means the table is not listed; it is not added then, and the list is not redrawn.
    if (index >= 0) {
      this.otherPartyList[index] = mainParty;
      refresh('partyLay', 'UpdatePartyItem');
    }
    // With nothing visited yet the left side is undefined, which equals no real table id.
    if (this.visitedParty?.mainParty.tableId === mainParty.tableId) this.visitedParty = party;
    refresh('partyMainLay', 'updateData', party);
  }
}
