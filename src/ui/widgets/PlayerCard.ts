import { reg } from '../../core/registry';
import { Component, Label, Node, Sprite } from '../../engine';
import { areCardsSold } from '../../player/cards';
import { type Num, num } from '../../player/values';
import { bind } from '../bind';
import { onTap } from '../common/taps';
import { updateIndetityInfoByData } from '../features/identity';
import { ResMgr } from '../ResMgr';

/** What every record of another player carries, under one name or another. */
export interface PlayerLook {
  playerId: number;
  playerName: string;
  /** A picture's number, or the address of one. */
  headUrl: string | null;
  titleId?: number | null;
  city?: string | null;
  /** The line below the name: a speed, a level, a union. */
  detail?: string | number;
}

/** Head, name, identity and one more line of a player; a tap on the head shows him. */
export class PlayerCard extends Component {
  private readonly ui = bind(this, { headSpr: Sprite, nameLab: Label, detailLab: Label, titleSpr: Node });

  show(player: PlayerLook): void {
    const { headSpr, nameLab, detailLab, titleSpr } = this.ui;
    showHead(headSpr, player.headUrl);
    nameLab.text = player.playerName;
    detailLab.text = player.detail ?? '';
    updateIndetityInfoByData(titleSpr, player.titleId, player.city);
    onTap(headSpr.node, () => reg.commonUi.createFirendButManager({ friend: player }));
  }
}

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
