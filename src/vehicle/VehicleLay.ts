import { sysRule, systemOpenId } from '../core/enums/home';
import { reg } from '../core/registry';
import { Button, Component, Label, Node, Sprite } from '../engine';
import type { VehicleTemp } from '../net/records';
import type { VehicleEntry, VehicleMap } from '../player/vehicles';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import type { GarageOwner } from '../ui/openers/vehicles';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { showHead } from '../ui/widgets/heads';
import { Tabs } from '../ui/widgets/Tabs';
import { showVehicle } from './looks';
import { ParadeButton } from './ParadeButton';

declare module '../core/registry' {
  interface Screens {
    vehicleLay: VehicleLay;
  }
}

/** The stars that each tab shows. */
const TABS = [[1, 2, 3, 4, 5, 6, 7], [1, 2], [3, 4], [5], [6], [7]];
/** How a driver's name is written, by his quality. */
const DRIVERS = ['#00FF06', '#34FFF3', '#FF9CFC', '#FFDC00', '#FF6A5E'];

/** The garage: one vehicle on the stand, the others below. Another player's can only be looked at. */
export class VehicleLay extends Component implements Told<'VehicleLay'> {
  static readonly key = 'vehicleLay';
  /** Whose garage it is, when it isn't the player's own. */
  private playerData: GarageOwner | null = null;
  private tempVehicleList: VehicleMap = {};
  private shown: VehicleEntry[] = [];
  private chooseId = 0;
  private readonly ui = bind(this, {
    headSpr: Sprite,
    titleLab: Label,
    countLab: Label,
    helpBut: Button,
    closeBut: Button,
    paradeLay: ParadeButton,
    recycleBut: Node,
    showBut: Node,
    catalogueBut: Node,
    carBut: Node,
    moreSpr: Node,
    levelLab: Label,
    aptLab: Label,
    driverLab: Label,
    tabs: Tabs,
    list: ScrollViewEx,
  });

  /** From the opener; without a list it is the player's own garage. */
  setData(list?: VehicleTemp[], owner: GarageOwner = {}): void {
    this.playerData = list ? owner : null;
    this.tempVehicleList = Object.fromEntries((list ?? []).map(vehicle => [vehicle.vehicleId, entryOf(vehicle)]));
    this.ui.tabs.chosen = 0;
    if (this.loaded) this.updateDataList();
  }

  override onLoad(): void {
    const { ui } = this;
    reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_VEHICLE);
    ui.tabs.onChange = () => {
      this.updateDataList();
      ui.list.scrollToTop();
    };
    onTap(ui.helpBut.node, () => reg.commonUi.createRuleLay(sysRule.VEHICLE_RULE));
    onTap(ui.closeBut.node, () => this.node.destroy());
    onTap(ui.carBut, () => this.openVehicle());
    onTap(ui.recycleBut, () => reg.commonUi.createVehicleRecycleLay());
    onTap(ui.catalogueBut, () => reg.commonUi.createVehicleGetWay());
    onTap(ui.showBut, () => reg.commonUi.createVehicleShowLay());
    fillList(ui.list, {
      columns: 2,
      records: () => this.shown,
      fill: (cell, vehicle) => this.showCard(cell, vehicle),
    });
    this.updateDataList();
  }

  /** From the player state too, whenever a vehicle changes, comes or goes. */
  updateDataList(): void {
    const { ui, playerData: owner } = this;
    if (!owner) this.tempVehicleList = reg.userMgr.vehicleList;
    const stars = TABS[ui.tabs.chosen]!;
    const all = Object.values(this.tempVehicleList);
    this.shown = all.filter(vehicle => stars.includes(vehicle.static?.star ?? 0));
    this.shown.sort(reg.ngm?.isHaveNovice() ? reg.sort.vehicleNgmSort : reg.sort.vehicleSort);
    ui.titleLab.text = owner ? `${owner.playerName ?? ''}的车库` : '我的车库';
    showHead(ui.headSpr, owner ? (owner.headUrl ?? null) : reg.userMgr.headUrl);
    ui.countLab.text = all.length;
    ui.recycleBut.active = ui.catalogueBut.active = ui.moreSpr.active = !owner;
    ui.showBut.active = !owner && reg.userMgr.getSystemIsOpenById(systemOpenId.SYSTEM_VEHICLESHOW);
    ui.paradeLay.show(!owner);
    this.showChosen();
    this.loopUpdate();
  }

  /** Once a second. */
  loopUpdate(): void {
    const { paradeLay, showBut } = this.ui;
    paradeLay.tick();
    bindUnder(showBut, 'redSpr', Node).active = reg.userMgr.vehiclePower >= reg.userMgr.getMaxPower();
  }

  chooseVehicle({ vehicleId }: VehicleEntry): void {
    this.chooseId = vehicleId;
    this.showChosen();
  }

  private showChosen(): void {
    const { ui } = this;
    if (!this.chooseData && this.shown[0]) this.chooseId = this.shown[0].vehicleId;
    ui.list.reloadData();
    const { chooseData: chosen } = this;
    ui.carBut.active = chosen !== undefined;
    ui.levelLab.text = chosen?.lv ?? '-';
    ui.aptLab.text = chosen?.apt ?? '-';
    ui.driverLab.text = reg.db.TalentDB[chosen?.talentId ?? 0]?.name ?? '-';
    if (chosen) showVehicle(ui.carBut, chosen);
  }

  private get chooseData(): VehicleEntry | undefined {
    return this.shown.find(({ vehicleId }) => vehicleId === this.chooseId);
  }

  private openVehicle(): void {
    if (!this.playerData && this.chooseData) reg.commonUi.createVehicleLay(this.chooseData.vehicleId);
  }

  private showCard(cell: Node, vehicle: VehicleEntry): void {
    const driver = reg.db.TalentDB[vehicle.talentId ?? 0];
    const label = bindUnder(cell, 'driverLab', Label);
    showVehicle(cell, vehicle);
    bindUnder(cell, 'driverSpr', Node).active = driver !== undefined;
    label.text = driver?.name ?? '';
    if (driver) label.node.color = DRIVERS[driver.quality - 1]!;
    onTap(bindUnder(cell, 'carPlate', Node), () => this.chooseVehicle(vehicle));
    bindUnder(cell, 'choose', Node).active = vehicle.vehicleId === this.chooseId;
  }
}

function entryOf(vehicle: VehicleTemp): VehicleEntry {
  const entry: VehicleEntry = { ...vehicle, static: reg.db.VehicleDB[vehicle.typeId] };
  reg.userMgr.updateVehicleApt(entry);
  return entry;
}
