import { reg } from '../core/registry';
import { Component, Label, Node } from '../engine';
import { num } from '../player/values';
import { SUITED } from '../player/vehicleFormulas';
import type { VehicleEntry } from '../player/vehicles';
import { bind, bindUnder } from '../ui/bind';
import { onTap, spareFingerOnTop } from '../ui/common/taps';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { write } from '../ui/write';
import { askToScrap } from './askToScrap';
import { showModel } from './looks';
import { showStarTabs } from './starTabs';

declare module '../core/registry' {
  interface Screens {
    vehicleRecycleLay: VehicleRecycleLay;
  }
}

const ALL = 0;
const NOTHING = '无可回收车辆';

/** Scraps many vehicles at once. Those that nobody needs are marked when it opens. */
export class VehicleRecycleLay extends Component {
  static readonly key = 'vehicleRecycleLay';
  private typeIndex = ALL;
  /** Until the player chooses by himself, the screen marks what nobody needs. */
  private defultType = true;
  private spare: VehicleEntry[] = [];
  private readonly ui = bind(this, {
    starTabs: Node,
    list: ScrollViewEx,
    allBut: Node,
    allLab: Label,
    sureBut: Node,
  });

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.allBut, () => this.markAll());
    onTap(ui.sureBut, () => this.ask());
    fillList(ui.list, {
      records: () => this.shown,
      fill: (cell, vehicle) => this.fill(cell, vehicle),
      tap: vehicle => this.mark([vehicle], !vehicle.isDestroy),
    });
    this.updateData();
  }

  /** From the player state too, when vehicles were scrapped. */
  updateData(): void {
    this.typeIndex = ALL;
    this.markSpare();
    this.updateUiInfo();
  }

  private get free(): VehicleEntry[] {
    return Object.values(reg.userMgr.vehicleList).filter(({ talentId }) => !talentId);
  }

  private get shown(): VehicleEntry[] {
    if (this.typeIndex === ALL) return this.free.sort((a, b) => stars(a) - stars(b));
    return this.free.filter(vehicle => stars(vehicle) === this.typeIndex);
  }

  private get selectAll(): boolean {
    return this.shown.length > 0 && this.shown.every(({ isDestroy }) => isDestroy);
  }

  /** Leaves one for each talent who walks, and every good one; of the others those too many that are worth least. */
  private markSpare(): void {
    const { talentList, vehicleList } = reg.userMgr;
    const { free } = this;
    const isGood = ({ static: row }: VehicleEntry) => row!.star >= SUITED;
    const driven = Object.keys(vehicleList).length - free.length;
    const walking = Object.keys(talentList).length - driven;
    const spare = this.defultType ? free.length - Math.max(walking, free.filter(isGood).length) : 0;
    const poor = free.filter(vehicle => !isGood(vehicle)).sort(byWorth);
    this.spare = poor.slice(0, Math.max(0, spare));
    for (const vehicle of Object.values(vehicleList)) vehicle.isDestroy = this.spare.includes(vehicle);
  }

  private updateUiInfo(): void {
    const { ui } = this;
    ui.allLab.text = this.selectAll ? '取消' : '全选';
    showStarTabs(ui.starTabs, this.typeIndex, star => this.updateType(star));
    ui.list.reloadData();
  }

  /** What the player has marked stays marked; what was marked for him would go unseen. */
  private updateType(star: number): void {
    for (const vehicle of this.spare) vehicle.isDestroy = false;
    this.spare = [];
    this.defultType = false;
    this.typeIndex = star;
    this.updateUiInfo();
    this.ui.list.scrollToTop();
  }

  private mark(vehicles: VehicleEntry[], isMarked: boolean): void {
    this.defultType = false;
    for (const vehicle of vehicles) vehicle.isDestroy = isMarked;
    this.spare = this.spare.filter(vehicle => !vehicles.includes(vehicle));
    this.updateUiInfo();
  }

  private markAll(): void {
    if (!this.shown.length) {
      reg.commonUi.createShowTipInfo(NOTHING);
      return;
    }
    this.mark(this.shown, !this.selectAll);
    spareFingerOnTop();
  }

  private fill(cell: Node, { static: row, lv, isDestroy = false }: VehicleEntry): void {
    showModel(cell, row!);
    bindUnder(cell, 'jobSpr', Node).active = false;
    write(cell, { aptLab: row!.qualification, levelLab: lv });
    bindUnder(cell, 'tickSpr', Node).active = isDestroy;
  }

  private ask(): void {
    const { commonUi, userMgr } = reg;
    const marked = this.free.filter(({ isDestroy }) => isDestroy);
    if (!marked.length) {
      commonUi.createShowTipInfo(NOTHING);
      return;
    }
    const ids = marked.map(({ vehicleId }) => vehicleId);
    askToScrap(userMgr.getAllVehicleDestroyReward(marked), () => this.send(ids));
  }

  private send(vehicleId: number[]): void {
    request(reg.pb.M_ID_ALL_VEHICLE_DESTROY, { vehicleId }, reply => {
      if (this.valid) reg.commonUi.createRewardFloatEffectByNode(reply.rewards ?? '', this.ui.sureBut);
      reg.userMgr.destroyAllVehicle(reply.vehicleId);
    });
  }
}

const stars = ({ static: row }: VehicleEntry) => row!.star;

/** What the player has put into it counts among equals; skills that were rerolled don't come back as parts. */
const byWorth = (a: VehicleEntry, b: VehicleEntry) =>
  stars(a) - stars(b) || a.lv - b.lv || num(a.modifyTimes) - num(b.modifyTimes);
