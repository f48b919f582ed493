import { Label, Node, Sprite } from '../../engine';
import { bindUnder } from '../bind';
import { ResMgr } from '../ResMgr';

/** Fills a `Standing`, and the ground of the row that it is in. */
export function showStanding(row: Node, place: number, isOwn = false): void {
  for (const rank of [1, 2, 3]) bindUnder(row, `medal${rank}`, Node).active = rank === place;
  bindUnder(row, 'rankLab', Label).text = place > 3 ? place : '';
  const look = place < 4 ? `row-${place}` : isOwn ? 'row-own' : 'row';
  ResMgr.loadSpf(`ui/${look}`, bindUnder(row, 'ground', Sprite));
}
