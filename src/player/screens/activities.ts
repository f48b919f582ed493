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
  activityFestivalMainLay: ShowsItems & { showUiInfo(): void; showRankInfo(): void };
  activityFestivalRankLay: Redraws;
  activityFestivalShopLay: RedrawsState & { showShopItem(): void };
  activityBoxLay: Redraws & ShowsAttributes & { OpenBoxEffect(opened: number): void };
  taskDaily: Redraws;
  taskMaster: RedrawsState;
  achievementLay: Redraws;
}
