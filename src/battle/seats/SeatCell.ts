/*
 * Draws one seat: its number and rate in any case, and its holder if there is one. show sets the
 * parts anew for the seat it is given, so a cell can be used again for another.
 */
import { reg } from '../../core/registry';
import { Component, Label, Node, Sprite } from '../../engine';
import type { ChargedSeat } from '../../player/richArea';
import { OWN_SQUARE } from '../../player/seats';
import { bind } from '../../ui/bind';
import { ResMgr } from '../../ui/ResMgr';
import { showHead } from '../../ui/widgets/heads';

/** A seat in a house, with whoever holds it. */
export class SeatCell extends Component {
  private readonly ui = bind(this, {
    seat: Sprite,
    posLab: Label,
    rateLab: Label,
    freeSpr: Node,
    holder: Node,
    headSpr: Sprite,
    nameLab: Label,
    unionLab: Label,
    friendSpr: Node,
    unionSpr: Node,
  });

  show(stationId: number, pos: number, holder?: ChargedSeat): void {
    const { userMgr } = reg;
    const { ui } = this;
    const rate = userMgr.getRichStationFinanceAdd(stationId, pos) ?? 0;
    const userId = holder?.userId ?? 0;
    // A free seat counts as somebody else's here, which gives it the ordinary background.
    const isOther = userId !== userMgr.playerId;
    ui.posLab.text = `#${pos}`;
    // On the own square the fraction is cut off: a rate of 12.5 reads X12% there and X12.5% in a
    // house.
    ui.rateLab.text = `X${stationId === OWN_SQUARE ? Math.trunc(rate) : rate}%`;
    ui.freeSpr.active = !holder;
    ui.holder.active = Boolean(holder);
    ResMgr.loadSpf(isOther ? 'ui/row' : 'ui/row-own', ui.seat);
    if (!holder) return;
    showHead(ui.headSpr, holder.headUrl);
    ui.nameLab.text = holder.nickname ?? '';
    userMgr.updateUnionNameShow(ui.unionLab, holder.unionName);
    // The player's own seat gets neither mark, whatever the two lookups would say about his own
    // id.
    ui.friendSpr.active = isOther && userMgr.isFriendByUserId(userId);
    ui.unionSpr.active = isOther && userMgr.isUnionByUserId(userId);
  }
}
