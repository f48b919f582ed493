import { reg } from '../core/registry';
import { Label, Node, Sprite } from '../engine';
import type { classSignUpTemp } from '../net/records';
import { bindUnder } from '../ui/bind';
import { ResMgr } from '../ui/ResMgr';

/** "黄铜镇新秀": where somebody in a class comes from, and what he is there. */
export function titleOf({ titleId, titleName }: classSignUpTemp): string {
  const { commonUi, db } = reg;
  const row = db.StatusDB[titleId ?? 0];
  const place = titleName || db.TITLE_AREA_NAME.split(';')[(row?.placeType ?? 1) - 1];
  return commonUi.getPlaceShortNameChange(place) + (row?.name ?? '');
}

const MEDALS = 3;

/** A row of a ranking, counted from 0: medals for the first ones, numbers for the others. */
export function showPlace(row: Node, index: number, isOwn = false): void {
  const hasMedal = index < MEDALS;
  const ground = isOwn ? 'row-own' : hasMedal ? `row-${index + 1}` : 'row';
  ResMgr.loadSpf(`ui/${ground}`, bindUnder(row, 'ground', Sprite));
  for (let place = 1; place <= MEDALS; place++) bindUnder(row, `medal${place}`, Node).active = place === index + 1;
  bindUnder(row, 'rankLab', Label).text = hasMedal ? '' : index + 1;
}

/** A talent's place, taken or still free. */
export function showSeat(seat: Node, talentId?: number): void {
  const head = bindUnder(seat, 'headSpr', Node);
  if (talentId) reg.commonUi.showTalentHead(head, talentId);
  else ResMgr.loadSpf('myGui/common/common_other_23', head.get(Sprite));
}
