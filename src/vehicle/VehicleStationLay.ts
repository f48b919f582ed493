import { reg } from '../core/registry';
import { Button, Component, Label, Node, ProgressBar, Sprite } from '../engine';
import type { vehicleViewTemp } from '../net/records';
import { bind } from '../ui/bind';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { showStars } from '../ui/widgets/looks';

declare module '../core/registry' {
  interface Screens {
    vehicleStationLay: VehicleStationLay;
  }
}

const HEARTS = { count: 10, icon: 'myGui/vehicle/xin' };

/** A visit has pleased a car: hearts fly, its bar grows, and now and then it brings a friend along. */
export class VehicleStationLay extends Component implements Told<'VehicleStationLay'> {
  static readonly key = 'vehicleStationLay';
  private before!: vehicleViewTemp;
  private after!: vehicleViewTemp;
  private reward: string | null = null;
  private readonly ui = bind(this, {
    nameLab: Label,
    hallSpr: Sprite,
    carSpr: Sprite,
    stars: Node,
    xinSpr: Node,
    animNode: Node,
    friendlyPrb: ProgressBar,
    friendlyLab: Label,
    addLab: Label,
    sureBut: Button,
  });

  setData(before: vehicleViewTemp, after: vehicleViewTemp, reward: string | null): void {
    Object.assign(this, { before, after, reward });
  }

  override onLoad(): void {
    const { ui, before, after } = this;
    const { audioMgr, db } = reg;
    const { background, VehicleID } = db.VehicleViewDB[before.id]!;
    const { name, star, pic } = db.VehicleDB[VehicleID]!;
    // A car that was taken home has begun anew.
    const isRound = after.curFriendlyValue <= before.curFriendlyValue;
    const gain = after.curFriendlyValue - before.curFriendlyValue + (isRound ? before.friendlyVlaueMax : 0);
    ui.nameLab.text = name;
    ui.addLab.text = `+${gain}`;
    ui.sureBut.node.active = false;
    showStars(ui.stars, star);
    ResMgr.loadSpf(`myGui/singleCar/${background}`, ui.hallSpr);
    ResMgr.loadSpf(ResMgr.vehicleFrontPath + pic, ui.carSpr);
    onTap(ui.sureBut.node, () => this.node.destroy());
    audioMgr.playSFX(audioMgr.SOUND_PATH_THUMBS_UP);
    this.showBar(before);
    this.scheduleOnce(() => this.cheer(), 1);
    // Whoever taps beside it before the hearts have flown still meets the new car.
    this.node._closeCallback = () => this.introduceGuest();
  }

  private showBar({ curFriendlyValue, friendlyVlaueMax }: vehicleViewTemp): void {
    const ratio = friendlyVlaueMax ? curFriendlyValue / friendlyVlaueMax : 0;
    this.ui.friendlyPrb.progress = ratio;
    this.ui.friendlyLab.text = `${Math.floor(100 * ratio)}%`;
  }

  private cheer(): void {
    const { xinSpr, animNode } = this.ui;
    const launched = () => this.valid && this.finish();
    reg.commonUi.createIconFlyEffect(xinSpr.worldPosition, animNode.worldPosition, HEARTS.count, HEARTS.icon, launched);
  }

  private finish(): void {
    this.ui.sureBut.node.active = true;
    this.showBar(this.after);
    this.introduceGuest();
  }

  /** Once. */
  private introduceGuest(): void {
    const [guest] = entriesOf(this.reward);
    this.reward = null;
    if (guest) reg.commonUi.careteMissionBattleGetReward({ vehicleList: [{ typeId: guest.typeId }] });
  }
}
