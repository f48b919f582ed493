import { rankType } from '../core/enums/social';
import { reg } from '../core/registry';
import { Component, Label } from '../engine';
import { bind } from '../ui/bind';

declare module '../core/registry' {
  interface Screens {
    vehicleRankSingleLay: VehicleRankSingleLay;
  }
}

const BOARD = rankType.VEHICLE_LOOSE_MONEY;

/**
 * How much the player's parades have scattered, and where that puts him. Nobody else is listed. Nothing in the game opens
 * it.
 */
export class VehicleRankSingleLay extends Component {
  static readonly key = 'vehicleRankSingleLay';
  private readonly ui = bind(this, { rankLab: Label, moneyLab: Label });

  override onLoad(): void {
    reg.userMgr.sendRankMsg(BOARD);
  }

  override start(): void {
    const board = reg.userMgr.rankList[BOARD];
    if (!board) return;
    this.ui.rankLab.text = board.rank > 0 ? board.rank : '未上榜';
    this.ui.moneyLab.text = reg.arith.getCostStrUnitNumber(board.value ?? 0);
  }
}
