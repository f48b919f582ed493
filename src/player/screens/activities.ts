/*
 * Types what callers may ask of open activity, banquet and task screens, by screen key. Nothing
 * here runs: the index joins these shapes with the other groups and merges them into the
 * registry's `Screens`, so a renamed method has to change both here and in the screen itself.
 */
import type { PartyTemp } from '../../net/records';
import type { Redraws, RedrawsData, RedrawsState, ShowsAttributes, ShowsItems } from './traits';

export interface ActivitiesScreens {
  activityTimeLimitReward: RedrawsState;
  activityTimeLimitRank: RedrawsState & { updateRankInfo(): void };
  activityUnionLimitRecharge: RedrawsState;
  activityOpenServerLay: Redraws;
  activityRechargeRewardLay: Redraws;
  activityThreeRechargeLay: Redraws & ShowsAttributes;
  activityAbroadLay: RedrawsData & { getReward(claimed: number, next: number, hasExtra: boolean): void };
  activityFreeGiftLay: Redraws;
  activitySmallGiftLay: Redraws;
  chooseGiftLay: Redraws;
  /**
   * Has no `updateUiInfo`: its info and its ranking are redrawn by separate calls, and item
   * changes arrive through `updateAllItemUiInfo`.
   */
  activityFestivalMainLay: ShowsItems & { showUiInfo(): void; showRankInfo(): void };
  activityFestivalRankLay: Redraws;
  activityFestivalShopLay: RedrawsState & { showShopItem(): void };
  activityBoxLay: Redraws & ShowsAttributes & { OpenBoxEffect(opened: number): void };
  partyLay: { showMyInfo(): void; UpdatePartyItem(): void };
  partyMainLay: { refreshData(party: PartyTemp): void; updateData(party: PartyTemp): void };
  partyInviteLay: { reloadFriendList(): void };
  taskDaily: Redraws;
  taskMaster: RedrawsState;
  achievementLay: Redraws;
}
