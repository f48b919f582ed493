import { cardType } from '../core/enums/goods';
import { sysRule } from '../core/enums/home';
import { privilegeTipsType } from '../core/enums/town';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { VehicleView } from '../data/rows';
import { Button, Component, forever, Label, Node, ProgressBar, Sprite, scaleTo, sequence } from '../engine';
import { areCardsSold, hasCard } from '../player/cards';
import { HURRIED_VIP, regrown } from '../player/carShow';
import type { Changed } from '../player/screens';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { showStars } from '../ui/widgets/looks';
import { PrizeSlots } from '../ui/widgets/PrizeSlots';
import { enableButton } from '../ui/widgets/states';
import { ShowPages } from './ShowPages';

declare module '../core/registry' {
  interface Screens {
    vehicleShowLay: VehicleShowLay;
  }
}

/** Luck that one mark stands for. */
const MARK = 10;
const CARDS = [cardType.WEEK_CARD, cardType.LIFELONG_CARD];

/** The car show: each visit pleases a car, until it goes home with the player, or brings a present. */
export class VehicleShowLay extends Component {
  static readonly key = 'vehicleShowLay';
  private readonly ui = bind(this, {
    pages: ShowPages,
    helpBut: Button,
    closeBut: Button,
    leftBut: Button,
    rightBut: Button,
    stationLay: Node,
    smallSpr: Sprite,
    friendlyPrb: ProgressBar,
    friendlyLab: Label,
    wonLay: Node,
    wonPrb: ProgressBar,
    wonLab: Label,
    collectBut: Button,
    giftLay: Node,
    prizes: PrizeSlots,
    power: Node,
    powerTime: Label,
    addPowerBut: Button,
    capBut: Node,
    luck: Node,
    addLuckBut: Button,
    drawLay: Node,
    drawBut: Button,
    allBut: Button,
    vipSpr: Node,
  });

  override onLoad(): void {
    const { ui } = this;
    const { audioMgr, commonUi, db, pb } = reg;
    ui.pages.onTurn = () => this.updateInfo();
    onTap(ui.helpBut.node, () => commonUi.createRuleLay(sysRule.CAR_SHOW_RULE));
    onTap(ui.closeBut.node, () => this.node.destroy());
    onTap(ui.leftBut.node, () => ui.pages.turnTo(ui.pages.current - 1));
    onTap(ui.rightBut.node, () => ui.pages.turnTo(ui.pages.current + 1));
    onTap(ui.collectBut.node, () => this.collect());
    onTap(ui.addPowerBut.node, () => this.addPower());
    onTap(ui.addLuckBut.node, () => commonUi.createVehicleLuckyAddLay());
    onTap(ui.capBut, () => commonUi.createPrivilegeTipsLay(privilegeTipsType.CHEZHAN_ENERGY));
    onTap(ui.drawBut.node, () => this.visit(pb.M_ID_VEHICLESHOW_Draw));
    onTap(ui.allBut.node, () => this.visit(pb.M_ID_VEHICLESHOW_DrawAll));
    ui.prizes.show(
      db.VEHICLE_VIEW_GIFT.split(';')
        .map(goods => `${goods}=-1`)
        .join(';'),
    );
    ui.collectBut.node.run(forever(sequence(scaleTo(1, 1.2), scaleTo(1, 1))));
    audioMgr.playSFX(audioMgr.SOUND_PATH_VEHICLE_SHOW);
    this.showPowerTime('');
    this.showHurry();
    this.updateInfo();
  }

  /** The page in front, and what is there for the next visit. */
  updateInfo(): void {
    const { ui, stand } = this;
    ui.leftBut.node.active = ui.pages.current > 0;
    ui.rightBut.node.active = ui.pages.current < ui.pages.last;
    ui.stationLay.active = stand !== undefined;
    ui.giftLay.active = stand === undefined;
    if (stand) this.showStand(stand);
    this.showPower();
    this.showLucky();
  }

  showPower(): void {
    const { userMgr } = reg;
    const limit = userMgr.getMaxPower();
    const hasRoom = CARDS.some(card => !hasCard(userMgr, card));
    light(this.ui.power, userMgr.vehiclePower);
    showStars(bindUnder(this.ui.power, 'marks', Node), limit);
    this.ui.capBut.active = hasRoom && areCardsSold();
  }

  showLucky(): void {
    light(this.ui.luck, reg.userMgr.vehicleLucky / MARK);
  }

  showPowerTime(time: string): void {
    const { powerTime } = this.ui;
    powerTime.text = time;
    powerTime.node.parent!.active = time !== '';
  }

  /** Runs past all halls to that page. Nothing can be done meanwhile. */
  doAnim(page: number, done: () => void): void {
    const { ui } = this;
    ui.leftBut.node.active = ui.rightBut.node.active = ui.drawLay.active = ui.giftLay.active = false;
    ui.stationLay.active = true;
    ui.pages.run(page, () => {
      ui.drawLay.active = true;
      done();
    });
  }

  /** Luck grows here, power in the player state. */
  loopUpdate(): void {
    const { db, time, userMgr } = reg;
    const now = time.getServerTime();
    const before = { value: userMgr.vehicleLucky, since: userMgr.vehicleLuckyCoolTime || now };
    const { value, since } = regrown(before, num(db.Vehicle_View_Lucky_time), num(db.Vehicle_View_Lucky_Limit), now);
    Object.assign(userMgr, { vehicleLucky: value, vehicleLuckyCoolTime: since });
    if (value === before.value) return;
    this.showLucky();
    refresh('vehicleLuckyLay', 'showBase');
  }

  updateAttriUiInfo(changed: Changed): void {
    const { vipLevel, weekCardEndTime, lastGetWeekCardTime, lifelongCardEndTime, lastGetLifelongCardTime } = changed;
    if (vipLevel) this.showHurry();
    if (weekCardEndTime || lastGetWeekCardTime || lifelongCardEndTime || lastGetLifelongCardTime) this.showPower();
  }

  /** Whether all can be visited at once. The way to the cards begins here, and who has paid comes back. */
  private showHurry(): void {
    const { allBut, vipSpr } = this.ui;
    const isHurried = num(reg.userMgr.vipLevel) >= HURRIED_VIP;
    enableButton(allBut, isHurried, `VIP${HURRIED_VIP}可一键参观`);
    vipSpr.active = !isHurried;
    allBut.node.active = isHurried || areCardsSold();
  }

  private get stand(): VehicleView | undefined {
    return reg.db.VehicleList[this.ui.pages.current];
  }

  private showStand({ ID, VehicleID }: VehicleView): void {
    const { friendlyPrb, friendlyLab, wonLay, wonPrb, wonLab, smallSpr } = this.ui;
    const ratio = friendliness(ID);
    const isWon = ratio >= 1;
    // Beside the button there is room for a shorter bar only.
    const [bar, lab] = isWon ? [wonPrb, wonLab] : [friendlyPrb, friendlyLab];
    bar.progress = ratio;
    lab.text = `${Math.floor(100 * ratio)}%`;
    friendlyPrb.node.active = !isWon;
    wonLay.active = isWon;
    ResMgr.changeSpf(ResMgr.vehicleFrontPath + reg.db.VehicleDB[VehicleID]!.pic, smallSpr);
  }

  private collect(): void {
    const message = reg.pb.M_ID_VEHICLESHOW_REWARD;
    if (this.stand) reg.net.sendPbMsg(message, { id: this.stand.ID }, null, message);
  }

  private addPower(): void {
    const { commonUi, fun, userMgr } = reg;
    if (userMgr.vehiclePower < userMgr.getMaxPower()) fun.AddPower();
    else
      commonUi.createDialogInfo({
        title: '提示',
        content: '<color=#6f370a>体力已达到最大值，购买无法增加，是否继续购买？</color>',
        leftData: { name: '取消' },
        rightData: { name: '确定', fun: () => fun.AddPower() },
      });
  }

  /** First a car that waits has to be taken home. */
  private visit(message: typeof reg.pb.M_ID_VEHICLESHOW_Draw | typeof reg.pb.M_ID_VEHICLESHOW_DrawAll): void {
    const { commonUi, db, net, userMgr } = reg;
    const waiting = userMgr.isHaveVehicleShowReward();
    if (waiting >= 0) {
      commonUi.createShowTipInfo('有车好感已满,请先提取车！');
      this.ui.pages.turnTo(waiting, 0.1);
    } else if (userMgr.vehiclePower < 1) commonUi.createShowTipInfo('体力不足');
    else if (userMgr.vehicleLucky < num(db.Vehicle_View_Lucky_consume)) commonUi.createShowTipInfo('幸运不足');
    else net.sendPbMsg(message, null, null, message);
  }
}

/** How well the car of a stand knows the player; from 1 on it goes home with him. */
export function friendliness(standId: number): number {
  const { curFriendlyValue, friendlyVlaueMax } = reg.userMgr.getVehicleShowInfoById(standId) ?? {};
  return friendlyVlaueMax ? num(curFriendlyValue) / friendlyVlaueMax : 0;
}

function light(supply: Node, count: number): void {
  const marks = bindUnder(supply, 'marks', Node).children;
  for (const [index, mark] of marks.entries()) bindUnder(mark, 'litSpr', Node).active = count >= index + 1;
}
