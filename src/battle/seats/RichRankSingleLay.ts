/*
 * Ranks seats by their fixed order in RichStationDatas, not by the strength of those who hold
 * them, and looks up the holder of each. The list stays empty until richAreaRankList is there;
 * onLoad draws once and then asks for it, and updateUiInfo draws again with what has come.
 */
import { reg } from '../../core/registry';
import { Component, Label, Node } from '../../engine';
import type { Seat } from '../../player/seats';
import { bind, bindUnder } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';
import { getAreaRankDataByIdPos } from '../../ui/features/seatAttacks';
import { ScrollViewEx } from '../../ui/ScrollViewEx';
import { fillList } from '../../ui/widgets/fillList';
import { showStanding } from '../../ui/widgets/showStanding';
import { write } from '../../ui/write';
import { contest } from './station';

declare module '../../core/registry' {
  interface Screens {
    richRankSingleLay: RichRankSingleLay;
  }
}

/**
 * Seats beyond this rank are not listed, though the player's own best rank below the list may be a
 * higher number.
 */
const MOST = 200;

/** The seats in their order: the first of the first house is the best of all. */
export class RichRankSingleLay extends Component {
  static readonly key = 'richRankSingleLay';
  private readonly ui = bind(this, { ranks: ScrollViewEx, bestLab: Label });

  override onLoad(): void {
    const { userMgr } = reg;
    fillList(this.ui.ranks, {
      records: () => (userMgr.richAreaRankList ? Object.values(userMgr.RichStationDatas ?? {}).slice(0, MOST) : []),
      fill: (row, seat, index) => this.fill(row, seat, index + 1),
    });
    this.updateUiInfo();
    userMgr.sendGetRichRankList(true);
  }

  updateUiInfo(): void {
    const own = reg.userMgr.richMyStationRanks ?? [];
    // The id of a seat serves as its rank, so the smallest is the best: seats 5 and 333 give 5.
    // Without seats Math.min would return Infinity, hence the dash.
    this.ui.bestLab.text = own.length ? `第 ${Math.min(...own.map(({ id }) => id))} 名` : '-';
    this.ui.ranks.reloadData();
  }

  private fill(row: Node, { pos, static: station, stationId }: Seat, rank: number): void {
    const holder = getAreaRankDataByIdPos(stationId, pos);
    // A free seat has no holder, so it is not the player's own and can be contested.
    const isOwn = holder?.userId === reg.userMgr.playerId;
    const contestBut = bindUnder(row, 'contestBut', Node);
    showStanding(row, rank, isOwn);
    write(row, {
      areaLab: `${station.name}#${pos}`,
      nameLab: holder?.nickname ?? '-',
      valueLab: holder?.totalAttribute ?? '-',
    });
    // Label and button are both set at each fill, because a reused row may still show the state of
    // another seat.
    bindUnder(row, 'ownLab', Node).active = isOwn;
    contestBut.active = !isOwn;
    onTap(contestBut, () => contest(stationId, pos, holder));
  }
}
