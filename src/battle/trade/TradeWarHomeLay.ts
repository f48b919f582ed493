/*
 * Shows the day's four trade war sections as quays and answers taps on them. The state of a quay
 * is worked out afresh from the player's model and the server clock whenever it is needed; nothing
 * but the states last drawn is kept here. Loading wires the buttons, asks for the ranks and draws
 * what is already known. Later redraws come through updateUiInfo, or through loopUpdate once a
 * state differs from the one on screen.
 */
import { HOUR, MINUTE } from '../../core/CommonTime';
import { shopSingleType } from '../../core/enums/goods';
import { sysRule } from '../../core/enums/home';
import { reg } from '../../core/registry';
import { Component, Label, Node } from '../../engine';
import type { Changed } from '../../player/screens/traits';
import { bind, bindUnder } from '../../ui/bind';
import type { Told } from '../../ui/common/setups';
import { onTap } from '../../ui/common/taps';
import { getMySelfIdentityName } from '../../ui/features/titles';
import { requestTradeWarRankInfo } from '../../ui/features/tradeWarRanks';
import { ResMgr } from '../../ui/ResMgr';
import { SectionWatch } from './SectionWatch';
import { groundOf } from './TradeWarBattleLay';

declare module '../../core/registry' {
  interface Screens {
    tradeWarHomeLay: TradeWarHomeLay;
  }
}

/**
 * Sections count from 1, so section n has its state at index n - 1, and a timeSection of 0 matches
 * none of them.
 */
const SECTIONS = [1, 2, 3, 4];

type State = 'open' | 'over' | 'ahead';

/** Four quays, one for each section of the day. */
export class TradeWarHomeLay extends Component implements Told<'TradeWarHomeLay'> {
  static readonly key = 'tradeWarHomeLay';
  /**
   * The states as last drawn, in the order of SECTIONS; empty until the first draw.
   */
  private states: State[] = [];
  private readonly ui = bind(this, {
    closeBut: Node,
    helpBut: Node,
    duihuanBut: Node,
    groupLab: Label,
    identityLab: Label,
    coin: Node,
  });

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.closeBut, () => this.node.destroy());
    onTap(ui.helpBut, () => reg.commonUi.createRuleLay(sysRule.TRADE_WAR_RULE));
    onTap(ui.duihuanBut, () => reg.commonUi.createShopSingleLay(shopSingleType.TRADE_WAR));
    for (const section of SECTIONS) {
      const gate = this.gate(section);
      onTap(gate, () => this.enter(section));
      // The group is read at the tap and not at loading, so a group that arrives or changes later
      // is the one whose board opens.
      onTap(bindUnder(gate, 'rankBut', Node), () => reg.commonUi.createTradeWarRankLay(this.group, section));
    }
    // Only the end of a section settles its ranks.
    this.node.get(SectionWatch)!.onTurn = () => this.askForRanks();
    // The requests go out first, but the draw does not wait for them: it shows whatever ranks the
    // model holds by now.
    this.askForRanks();
    this.draw();
  }

  updateUiInfo(): void {
    if (this.loaded) this.draw();
  }

  /** Once a second. At midnight the quays wait for their ships again, although no section begins or ends. */
  loopUpdate(): void {
    // Redraws only on a difference. After midnight the minutes of the day start again from 0, so a
    // quay that was over turns to ahead here without any message.
    if (SECTIONS.some((section, index) => stateOf(section) !== this.states[index])) this.draw();
  }

  updateAttriUiInfo({ businessCoin }: Changed): void {
    if (businessCoin) this.showCoins();
  }

  private get group(): number {
    // Without a model the group counts as 0, and the label reads "0级".
    return reg.userMgr.tradeWarModel?.group ?? 0;
  }

  private askForRanks(): void {
    for (const section of SECTIONS) requestTradeWarRankInfo(this.group, section);
  }

  private gate(section: number): Node {
    return bindUnder(this.node, `gate${section}`, Node);
  }

  private draw(): void {
    this.ui.groupLab.text = `${this.group}级`;
    this.ui.identityLab.text = getMySelfIdentityName();
    this.showCoins();
    // Noted before the quays are shown, since showGate reads the clock again. If the minute turns
    // in between, the noted state is the older one, and the next loopUpdate sees the difference
    // and redraws.
    this.states = SECTIONS.map(stateOf);
    for (const section of SECTIONS) this.showGate(section);
  }

  private showCoins(): void {
    bindUnder(this.ui.coin, 'lab', Label).text = reg.arith.getCostStrUnitNumber(reg.userMgr.businessCoin);
  }

  /**
   * Sets every part of the quay on each call, hidden ones included, so nothing is left over from
   * an earlier state.
   */
  private showGate(section: number): void {
    const gate = this.gate(section);
    const state = stateOf(section);
    // It is there when the player comes ashore.
    if (state === 'open') ResMgr.loadSpf(groundOf(section));
    // The cover lies over both closed states. Of jinxingSpr, rankLay and timeLay exactly one is
    // active, for open, over and ahead in that order.
    const shown = { coverSpr: state !== 'open', jinxingSpr: state === 'open' };
    for (const [name, isShown] of Object.entries({ ...shown, rankLay: state === 'over', timeLay: state === 'ahead' })) {
      bindUnder(gate, name, Node).active = isShown;
    }
    // No board yet and a rank below 1 read the same here: not on the list.
    const { myRank = 0 } = reg.userMgr.getTradeWarRankInfo(this.group, section) ?? {};
    bindUnder(gate, 'rankLab', Label).text = `我的排行：${myRank >= 1 ? myRank : '未上榜'}`;
    // Pads both numbers to two digits: a start of 9 hours and 5 minutes reads "09:05开启".
    const [hour, minute] = startOf(section).map(part => String(part).padStart(2, '0'));
    bindUnder(gate, 'timeLab', Label).text = `${hour}:${minute}开启`;
  }

  /**
   * Closed quays only give a tip. Whether the battle is already won is asked just for the open
   * section; if it is not, the ranks are requested anew before the battle screen opens.
   */
  private enter(section: number): void {
    const state = stateOf(section);
    if (state === 'over') reg.commonUi.createShowTipInfo('此场次的贸易战争已经结束');
    else if (state === 'ahead') reg.commonUi.createShowTipInfo('此场次的贸易战争尚未开启');
    else if (reg.userMgr.tradeWarModel?.isBattleComplete) reg.commonUi.createShowTipInfo('此场次的贸易战争已经通关');
    else {
      requestTradeWarRankInfo(this.group, section);
      reg.commonUi.createTradeWarBattleLay();
    }
  }
}

/** Hour and minute of the day. */
function startOf(section: number): [hour: number, minute: number] {
  // A section without an entry counts as starting at midnight.
  const start = reg.db.TradeWarTimeParams[section] ?? 0;
  return [Math.floor(start / HOUR), Math.floor((start % HOUR) / MINUTE)];
}

/**
 * The model alone decides what is open; the clock only sorts the rest into over and ahead. The
 * comparison is strict: with a start at 12:00, 720 < 720 is false at 12:00, so a section that the
 * model does not call open stays ahead until 12:01.
 */
function stateOf(section: number): State {
  if (section === reg.userMgr.tradeWarModel?.timeSection) return 'open';
  const now = new Date(reg.time.getServerTime() * 1000);
  const [hour, minute] = startOf(section);
  return 60 * hour + minute < 60 * now.getHours() + now.getMinutes() ? 'over' : 'ahead';
}
