/*
 * Shows the player's own seats with their income, and lets him collect the sum or give up a single
 * seat. onLoad draws what userMgr already holds and then asks for fresh data. updateUiInfo takes a
 * new snapshot from ownSeats and redraws everything, while loopUpdate only renews the amounts in
 * the rows and the total. Giving up a seat goes through a dialog and changes nothing here
 * directly: the requests in leave bring userMgr up to date.
 */
import { refresh } from '../../core/refresh';
import { reg } from '../../core/registry';
import { Component, Label, Node } from '../../engine';
import { OWN_SQUARE } from '../../player/seats';
import { num } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { onRowTap, onTap, rowsMoved } from '../../ui/common/taps';
import { request } from '../../ui/request';
import { ScrollViewEx } from '../../ui/ScrollViewEx';
import { fillList } from '../../ui/widgets/fillList';
import { OwnSeatRow } from './OwnSeatRow';
import { incomeOf, type OwnSeat, ownSeats } from './ownSeats';

declare module '../../core/registry' {
  interface Screens {
    richMyStationLay: RichMyStationLay;
  }
}

/**
 * A count of 50 gives the goods id, an equals sign and 50, the form in which the reward effects
 * below are handed their prize.
 */
const financeOf = (count: number) => `${reg.goods.PRIZE_FINANCE}=${count}`;

/** The player's own seats: what each has earned by now, to be collected or given up. */
export class RichMyStationLay extends Component {
  static readonly key = 'richMyStationLay';
  /**
   * The list reads this field anew through records, so it has to be replaced before reloadData.
   */
  private seats: OwnSeat[] = [];
  /**
   * A set, because fill may be handed the same row again for another seat, and loopUpdate should
   * still touch it once.
   */
  private readonly rows = new Set<OwnSeatRow>();
  private readonly ui = bind(this, {
    list: ScrollViewEx,
    postedLab: Label,
    totalLab: Label,
    claimBut: Node,
  });

  override onLoad(): void {
    const { userMgr } = reg;
    fillList(this.ui.list, {
      row: OwnSeatRow,
      records: () => this.seats,
      fill: (row, seat) => {
        this.rows.add(row);
        row.show(seat);
        // The handler holds on to its seat, so it is set again with every fill; otherwise a reused
        // row would give up the seat it showed before.
        onRowTap(this, bindUnder(row.node, 'withdrawBut', Node), () => askToLeave(seat));
      },
    });
    onTap(this.ui.claimBut, () => this.claim());
    this.updateUiInfo();
    userMgr.sendGetRichPlayerData(userMgr.playerId);
  }

  /**
   * The old and the new seats are compared place by place, so this has to happen before the field
   * is replaced. With seats A, B, C, losing A puts B in the first place and counts as a move; a
   * seat added at the end does not.
   */
  updateUiInfo(): void {
    const seats = ownSeats();
    // Somebody has robbed one, and the next stands in its place.
    if (this.seats.some(({ id, pos }, place) => seats[place]?.id !== id || seats[place].pos !== pos)) rowsMoved(this);
    this.seats = seats;
    this.ui.list.reloadData();
    this.updateOtherUiInfo();
    this.loopUpdate();
  }

  /** How many talents sit somewhere. */
  updateOtherUiInfo(): void {
    const { selfRichList, talentList } = reg.userMgr;
    const talents = Object.values(talentList);
    // Talents in houses are known by their richareaId, those on the square by selfRichList. With
    // 11 in houses and 3 on the square, 40 talents in all give 14/40.
    const onSquare = Object.values(selfRichList).flatMap(({ talentId }) => talentId);
    const posted = talents.filter(({ richareaId }) => num(richareaId) > 0).length + onSquare.length;
    this.ui.postedLab.text = `${posted}/${talents.length}`;
  }

  /**
   * Leaves the list itself alone, so it can run often without rows being filled again.
   */
  loopUpdate(): void {
    for (const row of this.rows) row.updateSingleFinanceUiInfo();
    this.ui.totalLab.text = `+${this.total}`;
  }

  /**
   * Added up anew at each reading and returned as a string, which is why claim passes it through
   * num before comparing.
   */
  private get total(): string {
    return reg.arith.sum(this.seats.map(incomeOf));
  }

  private claim(): void {
    // Renews the label first, so that the player sees the amount the check below is about.
    this.loopUpdate();
    if (num(this.total) === 0) {
      reg.commonUi.createShowTipInfo('未达到一分钟,暂无奖励可领取!');
      return;
    }
    request(reg.pb.M_ID_RICH_AREA_GET_REWARD, null, reply => {
      reg.userMgr.updateRichGetReward(reply);
      // The popup may have been closed while the request was under way. The reward is booked in
      // userMgr before this check, because it counts either way; only the effect and the redraw
      // need the screen.
      if (!this.valid) return;
      reg.commonUi.createRewardFloatEffectByNode(financeOf(reply.totalMoney), this.ui.claimBut);
      this.updateUiInfo();
    });
  }
}

function askToLeave(seat: OwnSeat): void {
  reg.commonUi.createDialogInfo({
    title: '据点撤回',
    content: '撤回将领取积攒的金融币，并失去对该据点的占领，确定要撤回吗？',
    leftFun: () => {},
    rightData: { name: reg.lang.get('RC_wodepaizhuLay_chehuiBut_chehuiLab'), tone: 'red' },
    rightFun: () => leave(seat),
  });
}

/**
 * A seat on the own square is named to the server by its place, a seat in a house by its id, and
 * each has its own request. Both end by asking for the numbers of taken seats again, which the map
 * shows.
 */
function leave({ id, pos, stationId }: OwnSeat): void {
  const { pb, userMgr } = reg;
  // A reply without money, be it null or 0, shows no effect.
  const paid = ({ totalMoney }: { totalMoney: number | null }) => {
    if (totalMoney) reg.commonUi.createRewardFloatEffect(financeOf(totalMoney));
  };
  if (stationId === OWN_SQUARE) {
    request(pb.M_ID_SELF_RULLOUT_RICH_AREA, { seatId: pos }, reply => {
      paid(reply);
      userMgr.syncSelfRichAreaData(reply);
      userMgr.sendGetRichstationPlayerNum();
    });
    return;
  }
  request(pb.M_ID_RULLOUT_RICH_AREA, { id }, reply => {
    paid(reply);
    // The house may be open as well and would go on showing the player in the seat he has left.
    refresh('richStationLay', 'updateData');
    userMgr.sendGetRichPlayerData(userMgr.playerId);
    userMgr.sendGetRichstationPlayerNum();
  });
}
