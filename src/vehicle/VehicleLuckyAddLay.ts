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
const ASKS = '<color=#6f370a>已达到最大值，购买无法增加，是否继续购买？</color>';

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
    onTap(bindUnder(goldOffer, 'buyBut', Button).node, () => this.ask(FOR_GOLD, ASKS));
    onTap(bindUnder(diamondOffer, 'buyBut', Button).node, () => this.ask(FOR_DIAMONDS, `${ASKS}？`));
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

  private ask(buyType: number, content: string): void {
    const isFull = reg.userMgr.vehicleLucky >= num(reg.db.Vehicle_View_Lucky_Limit);
    if (!isFull) {
      this.buy(buyType);
      return;
    }
    reg.commonUi.createDialogInfo({
      title: '提示',
      content,
      leftData: { name: '取消' },
      rightData: { name: '确定', fun: () => this.buy(buyType) },
    });
  }

  private buy(buyType: number): void {
    const { net, pb } = reg;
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
