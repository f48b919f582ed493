/*
 * Shows each seat of one house, taken or free, and lets the player contest those he does not hold.
 * setData chooses the house and updateData fetches its holders: from the server for a house, from
 * userMgr for the own square. setUpdateData and updateSeat then bring in what arrives, as long as
 * it belongs to the house on show. All of them end in updateUiInfo, which draws from richId and
 * richList.
 */
import { reg } from '../../core/registry';
import { Component, Label, Node, Sprite } from '../../engine';
import type { ChargedSeat } from '../../player/richArea';
import { OWN_SQUARE } from '../../player/seats';
import { num, replaced } from '../../player/values';
import { bind } from '../../ui/bind';
import type { Told } from '../../ui/common/setups';
import { ResMgr } from '../../ui/ResMgr';
import { ScrollViewEx } from '../../ui/ScrollViewEx';
import { fillList } from '../../ui/widgets/fillList';
import { SeatCell } from './SeatCell';
import { contest } from './station';

declare module '../../core/registry' {
  interface Screens {
    richStationLay: RichStationLay;
  }
}

const COLUMNS = 3;

/** The seats of a house, or of the player's own square. */
export class RichStationLay extends Component implements Told<'RichStationLay'> {
  static readonly key = 'richStationLay';
  private richId = 0;
  /** Held seats; null until they have arrived. */
  private richList: ChargedSeat[] | null = null;
  private readonly ui = bind(this, {
    titleLab: Label,
    houseSpr: Sprite,
    countLab: Label,
    hintLab: Node,
    seats: ScrollViewEx,
  });

  /**
   * May be called before onLoad; updateUiInfo then does nothing, and onLoad draws later with the
   * id kept here.
   */
  setData(stationId: number): void {
    this.richId = stationId;
    this.updateData();
  }

  override onLoad(): void {
    fillList(this.ui.seats, {
      row: SeatCell,
      columns: COLUMNS,
      // Places count from 1, and there is one for each seat the house has, not just for the held
      // ones. A capacity of 12 gives 1 to 12. Until the holders have arrived the list stays empty,
      // as every seat would otherwise look free.
      records: () => (this.richList ? Array.from({ length: this.station.capacity }, (_, i) => i + 1) : []),
      fill: (cell, pos) => cell.show(this.richId, pos, this.holderOf(pos)),
      tap: pos => this.choose(pos),
    });
    this.updateUiInfo();
  }

  /**
   * For a house the old list stays on show until the reply comes. The own square needs no reply
   * and is renewed at once.
   */
  updateData(): void {
    const { userMgr } = reg;
    if (this.richId > 0) userMgr.sendGetRichStationData(this.richId);
    else this.richList = ownSquare();
    this.updateUiInfo();
  }

  setUpdateData(seats: ChargedSeat[], stationId: number): void {
    // The player may have gone on to another house before this reply came.
    if (stationId !== this.richId) return;
    this.richList = seats;
    this.updateUiInfo();
  }

  updateSeat(seat: ChargedSeat): void {
    // Nothing is added before the whole list has arrived, since a list of this one seat would pass
    // for complete and show the others as free.
    if (seat.stationId !== this.richId || !this.richList) return;
    // A seat without a userId has been given up, so it does not stay among the held ones.
    this.richList = replaced(this.richList, seat, 'id', Boolean(seat.userId));
    this.updateUiInfo();
  }

  /**
   * The own square has no entry in RichBattleDB, so an id not found there gets the settings of the
   * square.
   */
  private get station() {
    const { db, userMgr } = reg;
    return db.RichBattleDB[this.richId] ?? userMgr.getSelfRichDBSetting();
  }

  private holderOf(pos: number): ChargedSeat | undefined {
    return this.richList?.find(seat => seat.pos === pos);
  }

  private updateUiInfo(): void {
    if (!this.loaded) return;
    const { ui } = this;
    const { capacity, icon, name } = this.station;
    ui.titleLab.text = name;
    // Nobody else sits on his own square.
    ui.hintLab.active = this.richId !== OWN_SQUARE;
    // Until the list is there, the number known from the map stands in, so the header can read
    // 7/12 while the cells are still to come.
    const held = this.richList?.length ?? num(reg.userMgr.richStationPlayerNums?.[this.richId]);
    ui.countLab.text = `${held}/${capacity}`;
    ResMgr.loadSpf(`myGui/rich/${icon}`, ui.houseSpr);
    ui.seats.reloadData();
  }

  /**
   * A free place has no holder and goes to contest as well, on the own square too. Only a seat the
   * player already holds ends in a hint.
   */
  private choose(pos: number): void {
    const holder = this.holderOf(pos);
    const isOwn = holder?.userId === reg.userMgr.playerId;
    if (isOwn) reg.commonUi.createShowTipInfo(this.richId === OWN_SQUARE ? '您已经派驻！' : '不能抢占自己！');
    else contest(this.richId, pos, holder);
  }
}

/**
 * Gives the player's own places the shape of seats in a house, so that the cells need no second
 * way of drawing. The id is 0 for all of them; they are told apart by pos, which is how holderOf
 * looks them up.
 */
function ownSquare(): ChargedSeat[] {
  const { headUrl, playerId, playerName, union } = reg.userMgr;
  return reg.userMgr.getSelfRealRichList().map(({ getRewardTime, pos }) => ({
    id: 0,
    userId: playerId,
    headUrl,
    nickname: playerName,
    totalAttribute: null,
    getRewardTime,
    unionName: union?.unionName ?? null,
    pos,
    stationId: OWN_SQUARE,
  }));
}
