import { reg } from '../core/registry';
import { Button, Component, Label, Node, Sprite } from '../engine';
import type { TalentEntry } from '../player/talents';
import type { VehicleEntry } from '../player/vehicles';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap, spareFingerOnTop } from '../ui/common/taps';
import { professionIcon } from '../ui/features/professions';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { toneButton } from '../ui/widgets/states';
import { showVehicle } from './looks';

declare module '../core/registry' {
  interface Screens {
    vehicleEqupLay: VehicleEqupLay;
  }
}

const NONE = 0;

/** All vehicles for one talent, with what each would do for him. */
export class VehicleEqupLay extends Component implements Told<'VehicleEqupLay'> {
  static readonly key = 'vehicleEqupLay';
  private talent!: TalentEntry;
  /** They keep their order while the screen is open. */
  private modelKeys: string[] = [];
  private readonly ui = bind(this, { list: ScrollViewEx, noCarSpr: Node });

  setData(talentId: number): void {
    const { sort, userMgr } = reg;
    this.talent = userMgr.talentList[talentId]!;
    const order = reg.ngm?.isHaveNovice() ? sort.vehicleNgmListSort : sort.vehicleEquipSort.bind(null, this.talent);
    this.modelKeys = Object.keys(userMgr.vehicleList).sort(order);
  }

  override onLoad(): void {
    this.ui.noCarSpr.active = !this.modelKeys.length;
    fillList(this.ui.list, {
      records: () => this.vehicles,
      fill: (cell, vehicle) => this.showOffer(cell, vehicle),
    });
  }

  /** A new day brings free changes. */
  updateData(): void {
    this.ui.list.reloadData();
  }

  private get vehicles(): VehicleEntry[] {
    return this.modelKeys.map(id => reg.userMgr.vehicleList[Number(id)]).filter(vehicle => vehicle !== undefined);
  }

  private isOwn({ talentId }: VehicleEntry): boolean {
    return talentId === this.talent.talentId;
  }

  private showOffer(cell: Node, vehicle: VehicleEntry): void {
    const { talent } = this;
    const { arith, userMgr } = reg;
    const isOwn = this.isOwn(vehicle);
    const free = vehicle.equipTimes ?? 0;
    const profession = talent.static!.type;
    const write = (name: string, text: string | number) => (bindUnder(cell, name, Label).text = text);
    const button = bindUnder(cell, 'anniuBut', Button);
    showVehicle(cell, vehicle);
    write('aptLab', vehicle.apt ?? '');
    write('gainLab', `+${arith.getCostStrUnitNumber(userMgr.getVehicleAttrToTalent(talent, vehicle))}`);
    write('skillLab', `${userMgr.getVehicleSameSkillType(vehicle, profession)} / ${vehicle.list.length}`);
    write('freeLab', free > 0 ? `今日可配备${free}次` : '');
    write('priceLab', userMgr.getVehicleEquipCost(vehicle.buyTimes ?? 0));
    write('anniuLab', isOwn ? '卸 下' : '配 备');
    bindUnder(cell, 'priceLay', Node).active = !isOwn && free <= 0;
    ResMgr.loadSpf(professionIcon(profession), bindUnder(cell, 'talentJobSpr', Sprite));
    this.showDriver(cell, vehicle);
    toneButton(button, isOwn ? 'red' : 'gold');
    onTap(button.node, () => this.choose(vehicle));
  }

  private showDriver(cell: Node, { talentId }: VehicleEntry): void {
    const driver = reg.db.TalentDB[talentId ?? 0];
    bindUnder(cell, 'driverLay', Node).active = driver !== undefined;
    if (driver) reg.commonUi.showTalentHead(bindUnder(cell, 'driverSpr', Node), Number(driver.icon));
  }

  private choose(vehicle: VehicleEntry): void {
    const { commonUi, goods, userMgr } = reg;
    const isFighting = (talent?: TalentEntry) => userMgr.isTalentInConsortiumBattle(talent);
    const driver = userMgr.talentList[vehicle.talentId ?? 0];
    const fighter = isFighting(this.talent) ? '该人才' : isFighting(driver) ? '车主' : '';
    // Before he is sent for diamonds, or asked for them.
    if (fighter) {
      commonUi.createShowTipInfo(`${fighter}已经在集团中,不能对座驾进行操作`);
      return;
    }
    if (this.isOwn(vehicle) || (vehicle.equipTimes ?? 0) > 0) {
      this.sendEquipVehicleMsg(this.isOwn(vehicle) ? NONE : vehicle.vehicleId);
      return;
    }
    const price = userMgr.getVehicleEquipCost(vehicle.buyTimes ?? 0);
    if (!userMgr.isEnoughItemNum({ itemType: goods.PRIZE_DIAMOND_ID, num: price, isGoTo: true })) return;
    commonUi.createDialogInfo({
      title: '次数不足',
      content: `座驾的装备次数不足,是否花费${price}钻石购买次数,并继续装备`,
      rightData: { name: '确定', fun: () => this.sendEquipVehicleMsg(vehicle.vehicleId) },
    });
  }

  private sendEquipVehicleMsg(vehicleId: number): void {
    const { commonUi, pb, userMgr } = reg;
    const { talentId } = this.talent;
    request(pb.M_ID_TALENT_EQUIP_VEHICLE, { talentId, vehicleId }, reply => {
      userMgr.syncVehicle(reply);
      if (!vehicleId) commonUi.createShowTipInfo('已卸下');
      if (!this.valid) return;
      if (vehicleId) this.node.destroy();
      else {
        // Driven again at once, it would take one of the day's changes.
        spareFingerOnTop();
        this.ui.list.reloadData();
      }
    });
  }
}
