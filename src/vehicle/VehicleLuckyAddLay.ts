import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import { Button, Component, Label, Node, ProgressBar } from '../engine';
import type { smAddvehicleVewCost } from '../net/records';
import { LUCK, luckPrice } from '../player/carShow';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { onTap, spareFingerOnTop } from '../ui/common/taps';
import { write } from '../ui/write';

declare module '../core/registry' {
  interface Screens {
    vehicleLuckyLay: VehicleLuckyAddLay;
  }
}

const [FOR_GOLD, FOR_DIAMONDS] = [1, 2];

/** Luck for the next visits, for gold or diamonds. */
export class VehicleLuckyAddLay extends Component {
  static readonly key = 'vehicleLuckyLay';
  private readonly ui = bind(this, {
    goldLay: Node,
    diamondLay: Node,
    luckSpr: Node,
    luckLab: Label,
    luckPrb: ProgressBar,
    barLab: Label,
    goldOffer: Node,
    diamondOffer: Node,
  });

  override onLoad(): void {
    const { goldOffer, diamondOffer } = this.ui;
    onTap(bindUnder(goldOffer, 'buyBut', Button).node, () => this.buy(FOR_GOLD));
    onTap(bindUnder(diamondOffer, 'buyBut', Button).node, () => this.buy(FOR_DIAMONDS));
    this.showBase();
  }

  showBase(): void {
    const { ui } = this;
    const { arith, db, userMgr } = reg;
    const limit = num(db.Vehicle_View_Lucky_Limit);
    const { vehicleLucky } = userMgr;
    ui.luckLab.text = vehicleLucky;
    ui.luckPrb.progress = Math.min(1, vehicleLucky / limit);
    ui.barLab.text = `${vehicleLucky}/${limit}`;
    showOffer(ui.goldOffer, db.Lucky_coin_bye, arith.getCostStrUnitNumber(luckPrice(userMgr.buyLuckyCntByCoin)));
    showOffer(ui.diamondOffer, db.Lucky_cash_bye, db.Lucky_cash_consume);
    this.updateAttriUiInfo();
  }

  /** Once a second: gold grows by itself. */
  loopUpdate(): void {
    this.updateAttriUiInfo();
  }

  updateAttriUiInfo(): void {
    const { arith, userMgr } = reg;
    bindUnder(this.ui.goldLay, 'lab', Label).text = arith.getStrUnitNumber(userMgr.gold);
    bindUnder(this.ui.diamondLay, 'lab', Label).text = arith.getStrUnitNumber(userMgr.diamond);
  }

  private buy(buyType: number): void {
    const { commonUi, db, net, pb, userMgr } = reg;
    if (userMgr.vehicleLucky >= num(db.Vehicle_View_Lucky_Limit)) {
      commonUi.createShowTipInfo('幸运值已达到最大值');
      return;
    }
    const message = pb.M_ID_VEHICLESHOW_CostAdd;
    const answered = (reply: smAddvehicleVewCost) => {
      if (isDone(reply) && this.valid) this.celebrate();
      net.resvMsg.smAddvehicleVewCost?.(reply);
    };
    net.sendPbMsg(message, { type: LUCK, buyType }, answered, message);
  }

  private celebrate(): void {
    spareFingerOnTop();
    const { audioMgr, fun } = reg;
    const actionName = 'UIshengjida';
    const spot = { path: `rencai/${actionName}`, actionName, timeScale: 0.5, pos: { x: 15, y: 0 } };
    fun.addNodeAndCreateSpineAction({ node: this.ui.luckSpr, ...spot });
    audioMgr.playSFX(audioMgr.SOUND_PATH_UPGRAD_SMALL);
  }
}

function showOffer(offer: Node, luck: string, price: string): void {
  write(offer, { addLab: `幸运值+${luck}`, costLab: price });
}
