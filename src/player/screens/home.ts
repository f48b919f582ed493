import type { buildingTemp, EventListTemp, FriendTemp, WishRumorTemp } from '../../net/records';
import type { UserMgr } from '../UserMgr';
import type { Closable, Redraws, ShowsAttributes, Ticker } from './traits';

export interface HomeScreens {
  main: ShowsAttributes &
    Ticker & {
      /** The welfare packs were not looked at yet. */
      FirstWelfare: boolean;
      updateBuildUi(): void;
      updateSingleBuild(building: buildingTemp): void;
      /** Begins at the first page of the map, from which more than one may lead on. */
      openSecMap(): void;
      showOfflineAward(): void;
      updateChargeStatus(): void;
      addWishRumorData(record: WishRumorTemp): void;
      updateFestivalMenu(): void;
      updateSevenMenu(): void;
      showAchieveTipInfo(): void;
      showPlayerRank(): void;
      /** Shows the balance or counter of that field anew. */
      updateUiInfo(field: keyof UserMgr): void;
      updateHaitaoState(): void;
      updateEventBtn(events: EventListTemp): void;
      /** A friend has another name, identity or union: his town may be shown. */
      updateHost(friend: FriendTemp): void;
    };
  haitaoLay: Closable;
  newSystemOpenLay: object;
  goldSpeedAchieveLay: object;
  heartAddLay: Redraws & ShowsAttributes;
  famousLay: Redraws;
  mansionUpdateLay: Redraws & ShowsAttributes;
}
