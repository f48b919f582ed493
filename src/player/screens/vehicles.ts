/*
 * Types the calls on open vehicle screens, from plain redraws to the paged show with its separate
 * parts.
 */
import type { RedrawsData, ShowsAttributes, ShowsItems } from './traits';

export interface VehiclesScreens {
  vehicleLay: { updateDataList(): void };
  vehicleUpdateLay: RedrawsData & ShowsAttributes & ShowsItems;
  vehicleEqupLay: RedrawsData;
  vehicleModifyLay: ShowsAttributes;
  vehicleRecycleLay: RedrawsData;
  /**
   * The callback takes no arguments, so whatever it needs must be captured by the caller.
   */
  vehicleTeamLay: { setOnDestroyCallback(done: () => void): void };
  vehicleShowLay: ShowsAttributes & {
    showPower(): void;
    /**
     * The time is passed as text, so a number must be formatted first.
     */
    showPowerTime(time: string): void;
    showLucky(): void;
    updateInfo(): void;
    /** Turns to a page of the show, then calls back. */
    doAnim(page: number, done: () => void): void;
  };
  vehicleLuckyLay: ShowsAttributes & { showBase(): void };
}
