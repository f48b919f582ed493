import { reg } from '../core/registry';
import type { classSignUpTemp } from '../net/records';

/** "黄铜镇新秀": where somebody in a class comes from, and what he is there. */
export function titleOf({ titleId, titleName }: classSignUpTemp): string {
  const { commonUi, db } = reg;
  const row = db.StatusDB[titleId ?? 0];
  const place = titleName || db.TITLE_AREA_NAME.split(';')[(row?.placeType ?? 1) - 1];
  return commonUi.getPlaceShortNameChange(place) + (row?.name ?? '');
}
