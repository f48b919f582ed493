/*
 * Lists the seats of one other player, each with a button to contest it. setData remembers the
 * player and asks for his seats, setUpdateData takes the list in, and updateSeat keeps it current
 * as single seats change hands. Both compare against playerId, so data about somebody else does
 * not get into the list.
 */
import { reg } from '../../core/registry';
import { Component, Node, Sprite } from '../../engine';
import type { ChargedSeat } from '../../player/richArea';
import { replaced } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { nodeOf } from '../../ui/common/layers';
import type { Told } from '../../ui/common/setups';
import { onRowTap, rowsMoved } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { ScrollViewEx } from '../../ui/ScrollViewEx';
import { fillList } from '../../ui/widgets/fillList';
import { write } from '../../ui/write';
import { contest, rateText } from './station';

declare module '../../core/registry' {
  interface Screens {
    richOtherStationLay: RichOtherStationLay;
  }
}

/** Where somebody else sits, for whoever has a bone to pick with him. */
export class RichOtherStationLay extends Component implements Told<'RichOtherStationLay'> {
  static readonly key = 'richOtherStationLay';
  private playerId = 0;
  private list: ChargedSeat[] = [];
  private readonly ui = bind(this, { seats: ScrollViewEx });

  setData(playerId: number): void {
    this.playerId = playerId;
    reg.userMgr.sendGetRichPlayerData(playerId);
  }

  override onLoad(): void {
    fillList(this.ui.seats, { records: () => this.list, fill: (row, seat) => this.fill(row, seat) });
  }

  /**
   * Seats may arrive before onLoad has set up the list. They are kept then without a reload, and
   * records finds them later.
   */
  setUpdateData(seats: ChargedSeat[], playerId: number): void {
    if (playerId !== this.playerId) return;
    this.list = seats;
    if (this.loaded) this.ui.seats.reloadData();
  }

  /** Seats come and go while somebody looks. */
  updateSeat(seat: ChargedSeat): void {
    // Three cases: a seat he holds is put in or renewed, a listed seat that now belongs to
    // somebody else is taken out, and one that is neither his nor listed is ignored. Only the
    // second makes rows move up.
    const isHis = seat.userId === this.playerId;
    if (!isHis && !this.list.some(({ id }) => id === seat.id)) return;
    if (!isHis) rowsMoved(this);
    this.setUpdateData(replaced(this.list, seat, 'id', isHis), this.playerId);
  }

  private fill(row: Node, seat: ChargedSeat): void {
    const { pos = 0, stationId = 0, static: station } = seat;
    ResMgr.loadSpf(`myGui/rich/${station?.icon}`, bindUnder(row, 'houseSpr', Sprite));
    write(row, {
      areaLab: `${station?.name}#${pos}`,
      rateLab: `金融币X${rateText(stationId, pos)}`,
      valueLab: seat.totalAttribute ?? 0,
    });
    onRowTap(this, bindUnder(row, 'contestBut', Node), () => {
      // This popup and the ranking, if it is open, are closed before the contest begins, so that
      // neither stays in front of it.
      this.node.destroy();
      nodeOf('richRankSingleLay')?.destroy();
      contest(stationId, pos, seat);
    });
  }
}
