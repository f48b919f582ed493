/*
 * Fills a row of a ranking for a player or a union, and opens the menu for a player who is picked
 * from such a list. `show` decides once, by the union id, which of the two it has, and sets the
 * parts of both kinds from that. `meet` keeps no state and needs only a record and the cell beside
 * which the menu belongs.
 */
import { unionTitle } from '../../core/names';
import { reg } from '../../core/registry';
import { Component, Label, Node, Sprite } from '../../engine';
import type { RankRow } from '../../player/ranks';
import { bind } from '../bind';
import { getIndetityTotalName } from '../features/identity';
import { showHead } from './heads';
import { showStanding } from './showStanding';

/** Somebody in a race, or a union with its master; `Runner` is what it looks like. */
export class RaceRow extends Component {
  private readonly ui = bind(this, {
    headSpr: Sprite,
    dengjiSpr: Node,
    levelLab: Label,
    nichengLab: Label,
    chenghaoLab: Label,
    lunLab: Label,
    texiao: Node,
  });

  show(row: RankRow, place: number, value: string, isOwn: boolean): void {
    const { ui } = this;
    // The loose comparison takes undefined for null too, but an id of 0 would still count as a
    // union.
    const isUnion = row.unionId != null;
    const name = isUnion ? unionTitle(row.unionName) : getIndetityTotalName(row.titleId, row.titleName);
    showStanding(this.node, place, isOwn);
    ui.headSpr.node.parent!.active = !isUnion;
    ui.dengjiSpr.active = isUnion;
    ui.texiao.active = isOwn;
    ui.lunLab.text = value;
    ui.nichengLab.text = (isUnion ? row.masterName : row.playerName) ?? '';
    ui.chenghaoLab.text = `[${name}]`;
    if (isUnion) ui.levelLab.text = reg.userMgr.getUnionLvByExp(row.experience);
    else showHead(ui.headSpr, row.headUrl ?? null);
  }
}

interface Listed {
  playerId?: number | null;
  playerName?: string | null;
  serverId?: number;
}

/** What a player can do with somebody on a board, or in a union. */
export function meet({ playerId, playerName, serverId }: Listed, cell: Node): void {
  // An id of 0 counts as nobody, just as a missing one does.
  if (!playerId) return;
  if (playerId === reg.userMgr.playerId) {
    reg.commonUi.createShowTipInfo('自己不能操作哦!');
    return;
  }
  const { x: posX, y: posY } = cell.worldPosition;
  const record = { friend: { playerId, playerName }, state: reg.enum.FRIEND_ITEM_TYPE.RANK, posX, posY, serverId };
  reg.commonUi.createFirendButManager(record);
}
