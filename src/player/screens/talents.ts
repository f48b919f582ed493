/*
 * Types the calls on open talent and college screens, several of which also hear of changed items.
 */
import type { Redraws, RedrawsData, ShowsAttributes, ShowsItems, ShowsRedPoint } from './traits';

export interface TalentsScreens {
  talentLay: { updateUiByState(): void } & ShowsItems & ShowsRedPoint;
  talentUpdateLay: Redraws & ShowsAttributes & ShowsItems;
  talentupdateStarLay: ShowsItems;
  talentStudyLay: Redraws;
  talentBuildSkillLay: Redraws;
  /**
   * `updateUiByState` is not the `updateState` of `RedrawsState`; the two can't be interchanged.
   */
  talentExchangeLay: { updateUiByState(): void };
  collegeLay: Redraws & ShowsItems;
  collegeStationLay: Redraws & RedrawsData;
  collegeChooseTalentLay: ShowsItems;
  collegeEndRewardLay: RedrawsData;
}
