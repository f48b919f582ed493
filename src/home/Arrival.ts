/*
 * Shows the player's name and gold and offers a button that logs out.
 */
import { reg } from '../core/registry';
import { Component, Label, Node } from '../engine';
import { bind } from '../ui/bind';

export class Arrival extends Component {
  private readonly ui = bind(this, { nameLab: Label, goldLab: Label, logoutBut: Node });

  override onLoad(): void {
    reg.front.addSingleButtonFun(this.ui.logoutBut, () => reg.fun.logout());
    reg.gameNetMgr.recheckDisconnect();
  }

  /**
   * Reads both values anew each frame, so nobody has to tell this screen of a change.
   */
  override update(): void {
    const { playerName, gold } = reg.userMgr;
    this.ui.nameLab.text = playerName;
    this.ui.goldLab.text = reg.arith.getCostStrUnitNumber(gold);
  }
}
