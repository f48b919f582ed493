/*
 * Types the calls on open screens of missions, the business war, the rich area and the forum.
 * Plain redraws carry no data, so the screen must find the new state itself, while the seat, talk
 * and ranking calls hand over what changed. Screens with `ShowsAttributes` or `ShowsItems` are
 * also reached by the broadcasts in the index.
 */
import type { ChargedSeat } from '../richArea';
import type { Redraws, RedrawsData, ShowsAttributes, ShowsItems, ShowsNews, ShowsRedPoint } from './traits';

export interface BattlesScreens {
  missionLay: RedrawsData;
  missionBattleLay: ShowsAttributes;
  consortium: ShowsRedPoint &
    ShowsAttributes & {
      /** Turns to a page, a `consortiumBigType`, or draws the current one anew. */
      updateData(page?: number): void;
    };
  consortiumEditBALay: Redraws & ShowsItems & { updateUiState(): void };
  consortiumBattleArrayLay: Redraws;
  consortiumBattleInfo: Redraws & ShowsNews;
  consortiumRecordLay: ShowsNews;
  commonBattleInfo2: Redraws & ShowsNews;
  consortiumSingleBattleInfo1: { showTalk(line: string): void; updateRed(): void };
  consortiumSingleBattleInfo2: { showTalk(line: string): void; updateRed(): void };
  consortiumBossLay: Redraws;
  consortiumScoreLay: Redraws;
  tradeWarHomeLay: Redraws & ShowsAttributes;
  /**
   * Both arguments are plain numbers, so the compiler won't notice if group and section are
   * swapped.
   */
  tradeWarRankLay: { onRankInfoUpdate(group: number, section: number): void };
  tradeWarBattleLay: { updateRankInfos(): void; setChosenTalentId(talentId: number): void };
  richLay: Redraws &
    ShowsAttributes & {
      updateRed(): void;
      /** One of the player's seats has something to collect. */
      updateMyStationButIsRed(isRed: boolean): void;
    };
  richStationLay: RedrawsData & {
    setUpdateData(seats: ChargedSeat[], stationId: number): void;
    /** Somebody took it, or left it. */
    updateSeat(seat: ChargedSeat): void;
  };
  richMyStationLay: Redraws & { updateOtherUiInfo(): void };
  /**
   * Takes the same seats as `richStationLay`, but the second number is a player id here and a
   * station id there; the types can't tell them apart.
   */
  richOtherStationLay: {
    setUpdateData(seats: ChargedSeat[], playerId: number): void;
    updateSeat(seat: ChargedSeat): void;
  };
  richRankSingleLay: Redraws;
  topForumLay: Redraws;
  topForumDetailLay: Redraws;
}
