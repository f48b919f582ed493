import { systemOpenId } from '../../core/enums/home';
import { isAudit } from '../../core/isAudit';
import { reg } from '../../core/registry';
import { Component, Label, Node } from '../../engine';
import { bind, bindUnder } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';

const { SYSTEM_CONSORTIUM, SYSTEM_CONSORTIUM_BOSS, SYSTEM_TRADE_WAR } = systemOpenId;

/** The three kinds of battle; what is closed says what opens it. */
export class EntryFace extends Component {
  private readonly ui = bind(this, {
    shangzhanBut: Node,
    maoyiBut: Node,
    shilianBut: Node,
    maoyiLock: Node,
    shilianLock: Node,
    cdLay: Node,
    cdLab: Label,
  });

  override onLoad(): void {
    const { maoyiBut, shilianBut } = this.ui;
    maoyiBut.active = !isAudit();
    // Alone it stands in the middle.
    if (!maoyiBut.active) shilianBut.x = 0;
    onTap(maoyiBut, () => {
      if (reg.userMgr.getSystemIsOpenById(SYSTEM_TRADE_WAR)) reg.commonUi.createTradeWarHomeLay();
    });
    this.showTradeWarTime();
  }

  showState(): void {
    const { ui } = this;
    const { userMgr } = reg;
    showLock(ui.shilianLock, SYSTEM_CONSORTIUM_BOSS);
    showLock(ui.maoyiLock, SYSTEM_TRADE_WAR);
    const reds = new Map([
      [ui.shangzhanBut, userMgr.hasConsortiumFightTimes()],
      [ui.shilianBut, userMgr.consortiumBossRedDot()],
      [ui.maoyiBut, userMgr.tradeWarRedDot()],
    ]);
    for (const [button, isRed] of reds) bindUnder(button, 'redSpr', Node).active = isRed;
  }

  /** Until the section of the trade war ends that runs now. */
  showTradeWarTime(): void {
    const isOpen = reg.userMgr.getSystemIsOpenById(SYSTEM_TRADE_WAR);
    const left = isOpen ? reg.userMgr.getTradeWarTimeSectionEndCdTime() : 0;
    this.ui.cdLay.active = left > 0;
    this.ui.cdLab.text = reg.time.getTimeStrByTime(left);
  }
}

function showLock(lock: Node, system: number): void {
  const { commonUi, db, userMgr } = reg;
  lock.active = userMgr.getSystemIsOpenById(SYSTEM_CONSORTIUM) && !userMgr.getSystemIsOpenById(system);
  if (lock.active) commonUi.goLockShowByData(lock, db.SystemOpenDB[system] ?? null);
}
