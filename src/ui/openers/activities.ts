import { reg } from '../../core/registry';
import type { PartyTemp } from '../../net/records';
import { open, opened, openOutcome, openPlain, type SetUps } from '../common/setups';
import { ResMgr } from '../ResMgr';
import { request } from '../request';

declare module '../common/setups' {
  interface SetUps {
    ActivityTimeLimitReward: { setData(state: number): void };
    PartyLay: { close(): void };
    PartyMainLay: { setData(party: PartyTemp | null): void };
  }
}

export const createLimitTimeActivityLay = (state: number) =>
  open('HD_huodongLay', 'activityTimeLimitReward', 'ActivityTimeLimitReward', screen => screen.setData(state));

/** A banquet takes the place of the list of all. Guests may have come while it was loading. */
function sitDown(screen: SetUps['PartyMainLay']): void {
  opened('partyLay', 'PartyLay')?.close();
  screen.setData(reg.userMgr.visitedParty);
}

/** The table that the player has just opened, and above it the good news. */
export function openPartySucceed(): void {
  reg.userMgr.visitedParty = reg.userMgr.myPartyInfo;
  openOutcome('YH_partyMainLay', 'partyMainLay', 'PartyMainLay', sitDown);
  openPlain('YH_succeedLay', 'partySucceedLay', null, () => {});
}

export const enterPartyMainLay = (tableId: number) =>
  request(reg.pb.M_ID_PARTY_ENTER, { tableId }, ({ party }) => {
    reg.userMgr.visitedParty = party;
    open('YH_partyMainLay', 'partyMainLay', 'PartyMainLay', sitDown);
  });

export function createPartyWorldSingledTalk(line: string): void {
  reg.userMgr.PartyWorldTalkStr = line;
}

export function createPartyPrivateSingledTalk(line: string): void {
  reg.userMgr.PartyPrivateTalkStr = line;
}

export const createActivityAbroadLay = () => openPlain('HD_abroadLay', 'activityAbroadLay');

export const createActivityBoxDetailLay = () => openPlain('HD_boxDetailLay', 'activityBoxDetailLay');

export const createActivityBoxLay = () => openPlain('HD_boxLay', 'activityBoxLay');

/** The festival's ground comes with the square, which else stands in the bare fields at first. */
export function createActivityCommonLay(): void {
  const art = reg.db.FestivalDB[reg.userMgr.festivalTypeId];
  if (art) ResMgr.loadSpf(`myGui/singleActivity/${art.bgPic}`);
  openPlain('HD_commonLay', 'activityCommonLay');
}

export const createActivityFestivalMainLay = () => openPlain('HD_festivalMainLay', 'activityFestivalMainLay');

export const createActivityFestivalRankLay = () => openPlain('HD_festivalRankLay', 'activityFestivalRankLay');

export const createActivityFestivalShopLay = () => openPlain('HD_festivalShopLay', 'activityFestivalShopLay');

export const createActivityOpenServerLay = () => openPlain('HD_kaifudaliLay2', 'activityOpenServerLay');

/** `shown` runs when a screen is about to stand: until then the one that leads to it is still needed. */
export const createActivityTimeLimitRank = (shown?: () => void) =>
  openPlain('HD_chongbangLay', 'activityTimeLimitRank', shown);

export const createActivityUnionLimitRecharge = () => openPlain('HD_jiazuLay', 'activityUnionLimitRecharge');

export const createPartyInviteLay = () => openPlain('YH_inviteLay', 'partyInviteLay');

export const createPartyLay = (shown?: () => void) => openPlain('YH_partyLay', 'partyLay', shown);

export const createPartyRecordLay = () => openPlain('YH_records', 'partyRecordLay');

export const createPartySearchLay = () => openPlain('YH_searchLay', 'partySearchLay');
