import { reg } from '../../core/registry';
import { Component } from '../../engine';

/** The server's clock may be a little behind. */
const TIMES = 3;

/** Asks how the trade war stands whenever a section begins or ends while its screen is open. */
export class SectionWatch extends Component {
  onTurn: (() => void) | null = null;
  private section = reg.userMgr.getTradeWarTimeSectionByServerTime();
  private left = 0;

  override onLoad(): void {
    this.schedule(() => this.look(), 1);
  }

  private look(): void {
    const section = reg.userMgr.getTradeWarTimeSectionByServerTime();
    if (section !== this.section) this.left = TIMES;
    this.section = section;
    if (this.left <= 0 || !reg.net.connected) return;
    this.left--;
    reg.commonUi.askForTradeWar(() => this.valid && this.onTurn?.());
  }
}
