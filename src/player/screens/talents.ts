import type { Redraws, RedrawsData, ShowsAttributes, ShowsItems } from './traits';

export interface TalentsScreens {
  talentUpdateLay: Redraws & ShowsAttributes & ShowsItems;
  talentupdateStarLay: ShowsItems;
  talentStudyLay: Redraws;
  talentBuildSkillLay: Redraws;
  collegeLay: Redraws & ShowsItems;
  collegeStationLay: Redraws & RedrawsData;
  collegeChooseTalentLay: ShowsItems;
  collegeEndRewardLay: RedrawsData;
}
