/*
 * Types the calls on open building, staff, expansion and cooperation screens. Most only redraw;
 * `buildingLay` is handed the building to show.
 */
import type { buildingTemp } from '../../net/records';
import type {
  Redraws,
  RedrawsData,
  RedrawsState,
  ShowsAttributes,
  ShowsItems,
  ShowsNews,
  ShowsRedPoint,
} from './traits';

export interface BusinessScreens {
  buildingLay: { setBuildData(building: buildingTemp): void };
  buildEmpoyTalentLay: RedrawsData;
  buildConstituteLay: RedrawsData;
  staffSM: Redraws;
  staffSMUpdate: Redraws;
  /**
   * Both broadcasts of the index reach this screen, as it takes attribute and item changes;
   * cooperation speed and the red point have calls of their own.
   */
  invest: Redraws &
    ShowsRedPoint &
    ShowsAttributes &
    ShowsItems & {
      updateCooperationSpeedUiInfo(): void;
      /** Turns to one of its faces, an `investType`. */
      setState(face: number): void;
    };
  companyRename: Redraws;
  expandLay: Redraws;
  expandCompose: RedrawsState;
  expandSingleSelectCompose: Redraws;
  expandSelectFriendLay: Redraws;
  cooperation: Redraws & ShowsRedPoint;
  cooperationSelect: Redraws;
  cooperationSuccess: { updateCohesion(): void };
  cooperationPublish: Redraws;
  cooperationRequest: ShowsNews;
  cooperationRole: Redraws;
}
