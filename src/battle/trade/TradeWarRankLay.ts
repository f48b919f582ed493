/*
 * Shows the rank board of one group and section, with the player's own row beneath the list. The
 * board itself lives in the user model; this class keeps only which one to look up. setInitData
 * must therefore come before loading, which draws the known board and then requests a newer one.
 * When an answer is announced through onRankInfoUpdate, the same draw runs again. List rows and
 * own row share one write method.
 */
import { reg } from '../../core/registry';
import { Component, Label, Node } from '../../engine';
import type { TradeWarBoard, TradeWarRank } from '../../player/tradeWar';
import { bind, bindUnder } from '../../ui/bind';
import type { Told } from '../../ui/common/setups';
import { requestTradeWarRankInfo } from '../../ui/features/tradeWarRanks';
import { ScrollViewEx } from '../../ui/ScrollViewEx';
import { fillList } from '../../ui/widgets/fillList';
import { showStanding } from '../../ui/widgets/showStanding';
import { write } from '../../ui/write';
import { serverName } from './serverName';

declare module '../../core/registry' {
  interface Screens {
    tradeWarRankLay: TradeWarRankLay;
  }
}

/** The board of one section, with what each place is worth. */
export class TradeWarRankLay extends Component implements Told<'TradeWarRankLay'> {
  static readonly key = 'tradeWarRankLay';
  private group = 0;
  private section = 0;
  private readonly ui = bind(this, { list: ScrollViewEx, ownRow: Node });

  setInitData(group: number, section: number): void {
    Object.assign(this, { group, section });
  }

  override onLoad(): void {
    fillList(this.ui.list, {
      // Looks the board up at each call, so a reload shows the newest one.
      records: () => this.board?.ranks ?? [],
      fill: (row, record, index) => {
        showStanding(row, index + 1);
        // A record holds no place of its own; its position gives it, so index 0 is rank 1.
        this.write(row, { ...record, rank: index + 1 });
      },
    });
    this.draw();
    requestTradeWarRankInfo(this.group, this.section);
  }

  onRankInfoUpdate(group: number, section: number): void {
    // The home screen asks for all four sections, so answers for other boards can come by here and
    // must not cause a redraw.
    if (this.loaded && group === this.group && section === this.section) this.draw();
  }

  private get board(): TradeWarBoard | null {
    // Null means that no board has come yet, which is not the same as a board with no ranks.
    return reg.userMgr.getTradeWarRankInfo(this.group, this.section) ?? null;
  }

  private draw(): void {
    const { playerId: uid, playerName: name } = reg.userMgr;
    const { myRank: rank = 0, myGate: gate = 0 } = this.board ?? {};
    const { list, ownRow } = this.ui;
    // No serverId is passed: for the player's own id, serverName takes the current server.
    this.write(ownRow, { name, gate, uid, rank });
    bindUnder(ownRow, 'rankLab', Label).text = rank >= 1 ? rank : '--';
    // Without a place there is no reward, so what write put into this column stays hidden.
    bindUnder(ownRow, 'rewardLay', Node).active = rank >= 1;
    // Until a board is there the list is invisible; otherwise its empty text would claim that
    // nobody has beaten an opponent.
    list.node.opacity = this.board ? 255 : 0;
    list.reloadData();
  }

  private write(row: Node, { name, gate, uid, serverId, rank }: Row): void {
    const { db, goods, arith } = reg;
    // The rewards depend on the place as well as on group and section, so they are looked up for
    // every row.
    const prizes = goods.CreatePrize(db.getTradeWarRankRewardsStr(this.group, this.section, rank));
    const count = (wanted: number) => {
      const prize = prizes.find(({ typeId }) => typeId === wanted);
      return `x${arith.getCostStrUnitNumber(prize?.count)}`;
    };
    // This is the imported function, which fills labels by node name, and not the method around
    // it.
    write(row, {
      nameLab: name,
      serverLab: serverName(uid, serverId),
      gateLab: `${gate}波`,
      expLab: count(goods.PRIZE_TALENT_EXP),
      coinLab: count(goods.PRIZE_TRADEWAR_CURRENCY),
    });
  }
}

interface Row extends TradeWarRank {
  rank: number;
}
