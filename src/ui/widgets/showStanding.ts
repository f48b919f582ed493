import { Label, Node, Sprite } from '../../engine';
import { bindUnder } from '../bind';
import { ResMgr } from '../ResMgr';

/** Shows the medal of one of the first three. The result is the number that all others wear instead. */
export function showMedal(row: Node, place: number): number | '' {
  for (const rank of [1, 2, 3]) bindUnder(row, `medal${rank}`, Node).active = rank === place;
  return place > 3 ? place : '';
}

/** Fills a `Standing`, and the ground of the row that it is in. */
export function showStanding(row: Node, place: number, isOwn = false): void {
  bindUnder(row, 'rankLab', Label).text = showMedal(row, place);
  const look = place < 4 ? `row-${place}` : isOwn ? 'row-own' : 'row';
  ResMgr.loadSpf(`ui/${look}`, bindUnder(row, 'ground', Sprite));
}
