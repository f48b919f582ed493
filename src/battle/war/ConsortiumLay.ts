import { systemOpenId } from '../../core/enums/home';
import { consortiumBigType } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import { Component, Node } from '../../engine';
import { bind } from '../../ui/bind';
import { onTap, spareFingerOnTop } from '../../ui/common/taps';
import { EntryFace } from './EntryFace';
import { MatchFace } from './MatchFace';
import { ReadyFace } from './ReadyFace';

declare module '../../core/registry' {
  interface Screens {
    consortium: ConsortiumLay;
  }
}

const { CONSORTIUM, CONSORTIUM_BOSS, MAIN } = consortiumBigType;

/**
 * The tab of the battles between companies: the way to each kind of them, the business war before and after a rival has
 * been found, and the trials.
 */
export class ConsortiumLay extends Component {
  static readonly key = 'consortium';
  private lastBigState = MAIN;
  private readonly ui = bind(this, {
    shangzhanLay: EntryFace,
    readLay: ReadyFace,
    settingLay: MatchFace,
    shilianLay: Node,
    shangzhanBut: Node,
    shilianBut: Node,
  });

  override onLoad(): void {
    const { shangzhanBut, shilianBut } = this.ui;
    // Whoever turns to one of them no longer waits for the trade war.
    const turn = (page: number) => {
      reg.commonUi.leaveOpenings();
      this.updateData(page);
    };
    onTap(shangzhanBut, () => turn(CONSORTIUM));
    onTap(shilianBut, () => {
      if (!reg.userMgr.getSystemIsOpenById(systemOpenId.SYSTEM_CONSORTIUM_BOSS)) return;
      turn(CONSORTIUM_BOSS);
      spareFingerOnTop();
    });
  }

  override onEnable(): void {
    this.updateData();
  }

  /** Turns to a `consortiumBigType`, or draws the last one anew. */
  updateData(page = this.lastBigState): void {
    this.lastBigState = page;
    const { consortium } = reg.userMgr;
    if (page === CONSORTIUM && !consortium) return;
    const { shangzhanLay, readLay, settingLay, shilianLay } = this.ui;
    const hasRival = Boolean(consortium?.enemyUserId);
    shangzhanLay.node.active = page === MAIN;
    readLay.node.active = page === CONSORTIUM && !hasRival;
    settingLay.node.active = page === CONSORTIUM && hasRival;
    shilianLay.active = page === CONSORTIUM_BOSS;
    if (settingLay.node.active) settingLay.show(consortium!);
    this.updateAttriUiInfo();
    this.updateRedPoint();
  }

  updateRedPoint(): void {
    this.ui.shangzhanLay.showState();
    this.ui.readLay.updateRed();
  }

  updateAttriUiInfo(): void {
    this.ui.readLay.updateCurrency();
  }

  /** Once a second. Talents have rested after a while, and all of them at midnight. */
  loopUpdate(): void {
    this.ui.shangzhanLay.showTradeWarTime();
    if (this.node.activeInTree) this.updateRedPoint();
    if (this.ui.settingLay.node.activeInTree) this.ui.settingLay.updateByBuffInfo();
  }
}
