import { reg } from '../core/registry';
import { Button, Component, Label, Sprite } from '../engine';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { getVehicleFriendIcon } from '../ui/features/pictures';
import { ResMgr } from '../ui/ResMgr';
import { PrizeSlots } from '../ui/widgets/PrizeSlots';
import { showModel } from './looks';
import { friendliness } from './VehicleShowLay';

declare module '../core/registry' {
  interface Screens {
    vehicleRewardLay: VehicleRewardLay;
  }
}

/** What a stand of the car show gives away, and how well the player knows its car. Nothing in the game opens it. */
export class VehicleRewardLay extends Component implements Told<'VehicleRewardLay'> {
  static readonly key = 'vehicleRewardLay';
  private station = 1;
  private readonly ui = bind(this, {
    hallSpr: Sprite,
    iconSpr: Sprite,
    closeLab: Label,
    prizes: PrizeSlots,
    backBut: Button,
  });

  /** From the opener; the first station is 1. */
  setData(station: number): void {
    this.station = station;
  }

  override onLoad(): void {
    const { ui, station } = this;
    const { VehicleDB, VehicleList, VehicleReward } = reg.db;
    const { ID, VehicleID, background } = VehicleList[station - 1]!;
    const { icon, name } = getVehicleFriendIcon(friendliness(ID));
    showModel(this.node, VehicleDB[VehicleID]!);
    ResMgr.loadSpf(`myGui/singleCar/${background}`, ui.hallSpr);
    ResMgr.loadSpf(`myGui/vehicle/${icon}`, ui.iconSpr);
    ui.closeLab.text = name;
    ui.prizes.show(VehicleReward[station]);
    onTap(ui.backBut.node, () => this.node.destroy());
  }
}
