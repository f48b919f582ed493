import { itemIdType } from '../core/enums/goods';
import { systemGoToId } from '../core/enums/home';
import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import { Button, Component, Label, Node, Sprite } from '../engine';
import type { smVehicleUseItem } from '../net/records';
import type { VehicleEntry } from '../player/vehicles';
import { bind, bindUnder } from '../ui/bind';
import { nodeOf } from '../ui/common/layers';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { professionIcon, professionName } from '../ui/features/professions';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { heldAndNeeded } from '../ui/widgets/prices';
import { tint } from '../ui/widgets/states';
import { askToScrap } from './askToScrap';
import { showVehicle } from './looks';
import { SkillPage } from './SkillPage';

declare module '../core/registry' {
  interface Screens {
    vehicleUpdateLay: VehicleUpdateLay;
  }
}

const EMPTY_SEAT = 'myGui/talent/talent_icon_04';

/** One of the player's vehicles: what it is, who drives it, its next level and its skills. */
export class VehicleUpdateLay extends Component implements Told<'VehicleUpdateLay'> {
  static readonly key = 'vehicleUpdateLay';
  private selectVehicleId = 0;
  private readonly ui = bind(this, {
    huishouBut: Node,
    seatBut: Node,
    driverSpr: Sprite,
    driverJobSpr: Sprite,
    carSpr: Node,
    levelLab: Label,
    aptLab: Label,
    ownLay: Node,
    ownSpr: Sprite,
    ownLab: Label,
    ownAddLab: Label,
    cardLay: Node,
    cardLab: Label,
    cardNeedLab: Label,
    upBut: Button,
    fullSpr: Node,
    goldLab: Label,
    skillPage: SkillPage,
  });

  setData(vehicleId: number): void {
    this.selectVehicleId = vehicleId;
  }

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.huishouBut, () => this.recycle());
    onTap(ui.seatBut, () => this.findDriver());
    onTap(ui.upBut.node, () => this.strengthen());
    this.updateData();
  }

  /** From the player state too, whenever a vehicle changes. One that is gone is shown as it was. */
  updateData(): void {
    const { selectVehicleData: vehicle, ui } = this;
    if (!vehicle) return;
    showVehicle(this.node, vehicle);
    this.showDriver(vehicle);
    this.showLevel(vehicle);
    this.showSuited(vehicle);
    ui.skillPage.show(vehicle);
    this.loopUpdate();
  }

  /** Once a second, since gold comes in all the time. */
  loopUpdate(): void {
    const { selectVehicleData: vehicle } = this;
    if (!vehicle) return;
    const { arith, userMgr } = reg;
    const { goldLab } = this.ui;
    const price = userMgr.getVehicleCurModifyCost(vehicle);
    const isEnough = arith.isBigSame(userMgr.gold, price);
    goldLab.text = heldAndNeeded(userMgr.gold, price).join(' / ');
    tint(goldLab, isEnough);
  }

  updateAttriUiInfo(): void {
    this.loopUpdate();
  }

  updateItemUiInfo(): void {
    if (this.selectVehicleData) this.showLevel(this.selectVehicleData);
  }

  private get selectVehicleData(): VehicleEntry | undefined {
    return reg.userMgr.vehicleList[this.selectVehicleId];
  }

  private showDriver({ talentId }: VehicleEntry): void {
    const { driverSpr, driverJobSpr } = this.ui;
    const driver = reg.db.TalentDB[talentId ?? 0];
    driverJobSpr.node.active = driver !== undefined;
    if (!driver) {
      ResMgr.loadSpf(EMPTY_SEAT, driverSpr);
      return;
    }
    reg.commonUi.showTalentHead(driverSpr.node, Number(driver.icon));
    ResMgr.loadSpf(professionIcon(driver.type), driverJobSpr);
  }

  private showLevel(vehicle: VehicleEntry): void {
    const { ui } = this;
    const { db, userMgr } = reg;
    const { lv, apt } = vehicle;
    const { star } = vehicle.static!;
    const isFull = lv >= db.getDbListBySearch(db.VehicleStrengthenDB, { star }).length;
    const [held, needed] = [
      userMgr.getItemNumByType(itemIdType.VEHICLE_UPDATE_CARD),
      userMgr.getVehicleUpdateCost(vehicle),
    ];
    ui.levelLab.text = isFull ? `${lv} (已满级)` : lv || '未强化';
    ui.aptLab.text = isFull ? (apt ?? '') : `${apt} （每级+${db.skillAptValues[star]?.addApt}）`;
    ui.cardLay.active = ui.upBut.node.active = !isFull;
    ui.fullSpr.active = isFull;
    ui.cardLab.text = held;
    ui.cardNeedLab.text = needed;
    const isReady = userMgr.getVehicleIsCanUpdate(vehicle);
    bindUnder(ui.upBut.node, 'redSpr', Node).active = isReady;
    tint(ui.cardLab, isReady);
  }

  /** Some vehicles are made for one profession. */
  private showSuited({ static: row, talentId }: VehicleEntry): void {
    const { ownLay, ownSpr, ownLab, ownAddLab } = this.ui;
    const { bonusPercent2, vehicleType } = row!;
    const driver = reg.db.TalentDB[talentId ?? 0];
    ownLay.active = bonusPercent2 > 0;
    ownLab.text = `专属座驾:${professionName(vehicleType)}`;
    ownAddLab.text = `${reg.lang.get('VehicleJobAddDes')}${bonusPercent2}%`;
    ownSpr.grey = driver !== undefined && driver.type !== vehicleType;
    ResMgr.loadSpf(professionIcon(vehicleType), ownSpr);
  }

  private findDriver(): void {
    if (!this.selectVehicleData || this.selectVehicleData.talentId) return;
    this.node.destroy();
    nodeOf('vehicleLay')?.destroy();
    reg.fun.goToLayById(systemGoToId.VEHICLE_NO_EQUIP_TALENT);
  }

  /** Nobody waits for the answer: each tap is a level. */
  private strengthen(): void {
    const { selectVehicleData: vehicle, selectVehicleId: vehicleId } = this;
    const { net, pb, userMgr } = reg;
    if (!vehicle) return;
    const num = userMgr.getVehicleUpdateCost(vehicle);
    if (!userMgr.isEnoughItemNum({ itemType: itemIdType.VEHICLE_UPDATE_CARD, num, isGoTo: true })) return;
    const answered = (reply: smVehicleUseItem) => {
      if (isDone(reply) && this.valid) this.celebrate();
    };
    net.sendPbMsg(pb.M_ID_VEHICLE_USE_ITEM, { vehicleId, itemNum: 0, param1: 0 }, answered);
  }

  private celebrate(): void {
    const { audioMgr, fun } = reg;
    const path = 'zuojia/jinji';
    fun.addNodeAndCreateSpineAction({ node: this.ui.carSpr, path, actionName: 'jinji', timeScale: 0.5 });
    audioMgr.playSFX(audioMgr.SOUND_PATH_UPGRADE);
  }

  private recycle(): void {
    const { selectVehicleData: vehicle, selectVehicleId: vehicleId } = this;
    const { commonUi, pb, userMgr } = reg;
    if (!vehicle) return;
    if (vehicle.talentId) {
      commonUi.createShowTipInfo('已经装备的座驾不能进行回收，请先卸下吧');
      return;
    }
    const confirmed = (button: Node) => {
      const { worldPosition } = button;
      request(pb.M_ID_VEHICLE_DESTROY, { vehicleId }, ({ rewards }) => {
        commonUi.createRewardFloatEffect(rewards, worldPosition);
        userMgr.destroyVehicle(vehicleId);
        if (this.valid) this.node.destroy();
      });
    };
    askToScrap(userMgr.getVehicleDestroyReward(vehicle), confirmed);
  }
}
