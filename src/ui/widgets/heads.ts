import type { Sprite } from '../../engine';
import { areCardsSold } from '../../player/cards';
import { type Num, num } from '../../player/values';
import { ResMgr } from '../ResMgr';

const FIRST_HEAD = 1;

/** Whoever has chosen none has the first one. */
export const headNumber = (head: string | null) => Number(head) || FIRST_HEAD;

/** One of our own by its number. */
export const headPicture = (head: string | null) => `myGui/head/${headNumber(head)}`;

/** One of our pictures, or the player's own from its address. */
export const showHead = (sprite: Sprite, head: string | null): void =>
  ResMgr.changeSpf(head?.startsWith('http') ? head : headPicture(head), sprite);

/** The badge of a VIP level; nobody has one at level 0, or where such levels can't be had. */
export function showVip(badge: Sprite, level?: Num | null): void {
  badge.node.active = num(level) > 0 && areCardsSold();
  if (badge.node.active) ResMgr.loadSpf(`myGui/common/vip_lv_${level}`, badge);
}
