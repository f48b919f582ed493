import { offerStateType } from '../../core/enums/goods';
import { reg } from '../../core/registry';
import { Component, forever, Label, Node, scaleTo, sequence } from '../../engine';
import { bind } from '../../ui/bind';
import { CompAction } from '../../ui/CompAction';
import { onTap } from '../../ui/common/taps';
import { askForOffer } from '../../ui/openers/business';
import { mayAct, shownTown } from '../shownTown';

const { NEW, RUNS, OVER } = offerStateType;

const breathe = forever(sequence(scaleTo(1.2, 1, 1.03), scaleTo(1.2, 1)));

/** Looks after the mansion, and now and then brings something from his travels. */
export class Butler extends Component {
  private readonly ui = bind(this, { guanliSpi: Node, lab: Node, emptyBg: Node, cdLab: Label });

  override onLoad(): void {
    onTap(this.node, () => this.call());
  }

  /** The neighbours' butler has nothing to offer, nor has the player's own while his channel takes no money. */
  private get status(): number {
    return shownTown.isShowSelf && reg.config.canPay ? reg.userMgr.haitaoModel.status : OVER;
  }

  updateHaitaoState(): void {
    const { guanliSpi, lab, emptyBg, cdLab } = this.ui;
    const { status } = this;
    const isTimed = status === RUNS;
    cdLab.node.active = emptyBg.active = isTimed;
    lab.active = !isTimed;
    CompAction.clearActionShake(guanliSpi);
    if (status === NEW || isTimed) CompAction.actionShakeHead(guanliSpi, 0.6, 6);
    else guanliSpi.run(breathe);
    this.updateHaitaoCd();
  }

  updateHaitaoCd(): void {
    const { status, showEndTs } = reg.userMgr.haitaoModel;
    if (status !== RUNS) return;
    this.ui.cdLab.text = reg.time.getTimeStrByEndTime(showEndTs);
    if (reg.time.getServerTime() >= showEndTs) {
      reg.net.resvMsg.smNewRandomGiftInfo?.({ status: OVER, showEndTs: 0 });
    }
  }

  private call(): void {
    if (!mayAct()) return;
    reg.fun.removeFingerLay(this.node);
    const { status } = this;
    if (status === NEW || status === RUNS) askForOffer();
    else reg.commonUi.createMansionUpdateLay();
  }
}
