import { type Node, Outline, Sprite } from '../../engine';
import { color, type Quality } from '../kit/look';
import { ResMgr } from '../ResMgr';

/** Gives the plate on which a name stands the colour of a quality. */
export function tintPlate(label: Node, quality: number): void {
  ResMgr.loadSpf(`ui/plate-${quality}`, label.parent?.get(Sprite));
  const outline = label.get(Outline);
  if (outline) outline.color = color.quality[quality as Quality].deep;
}

/** Of a row of marks the first ones. */
export function showStars(stars: Node, count: number): void {
  for (const [index, mark] of stars.children.entries()) mark.active = index < count;
}

/** Of a talent's stars the first is the one that nobody sees. */
export const shownStars = (star: number): number => star - 1;
