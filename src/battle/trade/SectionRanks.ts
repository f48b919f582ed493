/*
 * Shows the ranks of one section as a scrolling list, with the player's own line apart from it.
 * `show` stores the board and then reloads the list, whose callbacks read `board` at that time;
 * the other way round, the list would be filled from the board before.
 */
import { reg } from '../../core/registry';
import { Component, Node } from '../../engine';
import type { TradeWarBoard, TradeWarRank } from '../../player/tradeWar';
import { bind, bindUnder } from '../../ui/bind';
import { ScrollViewEx } from '../../ui/ScrollViewEx';
import { fillList } from '../../ui/widgets/fillList';
import { showMedal } from '../../ui/widgets/showStanding';
import { write } from '../../ui/write';
import { serverName } from './serverName';

/** The board below a fight, with the player's own line. */
export class SectionRanks extends Component {
  private board: TradeWarBoard | null = null;
  private readonly ui = bind(this, { list: ScrollViewEx, ownRow: Node });

  override onLoad(): void {
    fillList(this.ui.list, {
      records: () => this.board?.ranks ?? [],
      fill: (row, rank, index) => {
        // The index counts from 0, so ranks 1, 3, 5 and so on are striped. It is set both ways,
        // which keeps it right when a row is filled again.
        bindUnder(row, 'stripeSpr', Node).active = index % 2 === 0;
        fill(row, showMedal(row, index + 1), rank);
      },
    });
  }

  show(board: TradeWarBoard | null): void {
    this.board = board;
    const { playerId, playerName } = reg.userMgr;
    const { myRank = 0, myGate = 0 } = board ?? {};
    // Ranks begin at 1. A 0, also used while there is no board, is shown as '--'.
    fill(this.ui.ownRow, myRank >= 1 ? myRank : '--', { uid: playerId, name: playerName, gate: myGate });
    // Until it has come, nobody knows whether it is empty.
    this.ui.list.node.opacity = board ? 255 : 0;
    this.ui.list.reloadData();
  }
}

function fill(row: Node, rank: string | number, { uid, serverId, name, gate }: TradeWarRank): void {
  write(row, { rankLab: rank, serverLab: serverName(uid, serverId), nameLab: name, gateLab: `${gate}波` });
}
