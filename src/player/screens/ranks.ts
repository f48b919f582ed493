/*
 * Types the ranking screens, which callers can only ask to redraw.
 */
import type { Redraws } from './traits';

export interface RanksScreens {
  rankingLay: Redraws;
  rankSingleLay: Redraws;
  rankRewardShow: Redraws;
}
