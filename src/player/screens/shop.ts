/*
 * Types the calls on open bag, item and shop screens. The index's broadcasts find their listeners
 * by method, not by key, so dropping `ShowsItems` here doesn't stop them.
 */
import type { Redraws, RedrawsData, RedrawsState, ShowsAttributes, ShowsItems, Ticker } from './traits';

export interface ShopScreens {
  bag: RedrawsState;
  itemComposeLay: RedrawsData;
  itemNotEnoughPropLay: ShowsAttributes & ShowsItems;
  commonItemUseLay: RedrawsData & ShowsItems & { updateTalentAttriInfo(): void };
  changeNameLay: ShowsItems;
  shopLay: Redraws;
  shopSingleLay: Redraws & ShowsAttributes;
  preferentialLay: Redraws & ShowsAttributes;
  luckyWheelLay: Redraws & ShowsAttributes & Ticker;
  WeekCardLay: Redraws;
  ActivityWelfareLay: Redraws;
  signInLay: Redraws;
}
