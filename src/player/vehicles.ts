import { itemIdType } from '../core/enums/goods';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { Vehicle } from '../data/rows';
import type { smVehicleList, VehicleTemp } from '../net/records';
import type { TextOnScreen } from './services';
import { findRow, firstPrize } from './tables';
import type { TalentEntry } from './talents';
import type { UserMgr } from './UserMgr';
import { merge, num, sum } from './values';

/** A vehicle as held: the record, its row, its aptitude, and the recycle screen's mark. */
export type VehicleEntry = VehicleTemp & { static?: Vehicle; apt?: number; isDestroy?: boolean };
export type VehicleMap = Record<number, VehicleEntry>;

/** Star from which a vehicle may join a parade. */
const PARADE_STAR = 6;
/** The talent that the guide puts at the wheel. */
const FIRST_DRIVER = 500001;
/** The price of a modification is settled after so many. */
const MODIFY_CHUNK = 150;

/** The garage, and what its works cost and give back. Entries are updated in place, so screens may hold them. */
export class Vehicles {
  static readonly resets: (keyof Vehicles)[] = ['vehicleList'];

  vehicleList: VehicleMap = {};
  /** The player's last parade. */
  looseMoneyTime = 0;

  initVehicleList(this: UserMgr, { list }: smVehicleList): void {
    for (const vehicle of list) store(this, vehicle);
    refresh('vehicleEqupLay', 'updateData');
  }

  syncVehicle(this: UserMgr, { vt }: { vt?: VehicleTemp | null }): void {
    if (!vt) return;
    store(this, vt);
    refresh('vehicleLay', 'updateDataList');
    refresh('vehicleUpdateLay', 'updateData');
    refresh('talentLay', 'updateUiByState');
    refresh('talentUpdateLay', 'updateUiInfo');
    refresh('unionFightChooseTalentLay', 'updateUiInfo');
  }

  destroyVehicle(this: UserMgr, vehicleId: number): void {
    delete this.vehicleList[vehicleId];
    refresh('vehicleLay', 'updateDataList');
  }

  destroyAllVehicle(this: UserMgr, vehicleIds: number[]): void {
    for (const id of vehicleIds) delete this.vehicleList[id];
    refresh('vehicleLay', 'updateDataList');
    refresh('vehicleRecycleLay', 'updateData');
  }

  getTalentVehicle(this: UserMgr, talent?: TalentEntry | null, vehicles?: VehicleMap | null): VehicleEntry | null {
    return talent ? this.getCurTalentEquipVehicle(talent, vehicles) : null;
  }

  getVehicleByTalentId(this: UserMgr, talentId?: number): VehicleEntry | null {
    return (talentId && Object.values(this.vehicleList).find(vehicle => vehicle.talentId === talentId)) || null;
  }

  getVehicleCount(this: UserMgr, typeId: number): number {
    return Object.values(this.vehicleList).filter(vehicle => vehicle.typeId === typeId).length;
  }

  getVehicleSameSkillNumByType(this: UserMgr, vehicle: VehicleEntry, skillId: number): number {
    return vehicle.list.filter(slot => slot.skillId === skillId).length;
  }

  /** How many may join a parade. */
  getVehicleNumByMaxStar(this: UserMgr): number {
    const least = num(reg.db.VEHICLE_CAN_GO_OUT_STAR) || PARADE_STAR;
    return Object.values(this.vehicleList).filter(vehicle => num(vehicle.static?.star) >= least).length;
  }

  /** Every star has its tab, also while it is empty. */
  isVehicleIsHaveStar(this: UserMgr, _star: number, _vehicles?: VehicleMap | null): boolean {
    return true;
  }

  updateVehicleName(this: UserMgr, label: Pick<TextOnScreen, 'text'>, vehicle: VehicleEntry): void {
    const extensions = num(vehicle.openHoleCount);
    label.text = (vehicle.static?.name ?? '') + (extensions > 0 ? `+${extensions}` : '');
  }

  /** Diamonds, once the free changes of the day are used up. */
  getVehicleEquipCost(this: UserMgr, bought = 0): number {
    const [first, step] = reg.db.replaceCarTimes.map(Number);
    return num(first) + num(step) * bought;
  }

  /** Cards for the next level, 0 at the top. */
  getVehicleUpdateCost(this: UserMgr, vehicle: VehicleEntry): number {
    return num(firstPrize(levelRow(vehicle, vehicle.lv + 1)?.cost)?.count);
  }

  /** Gold, growing by the same factor with each modification. */
  getVehicleCurModifyCost(this: UserMgr, vehicle: VehicleEntry): string {
    const { arith } = reg;
    const [base, growth] = reg.db.VEHICLE_MODIFY_COST.split(';');
    const factor = (1000 + Number.parseInt(growth ?? '0', 10)) / 1000;
    const raise = (amount: string, times: number) => arith.div(arith.mul(1000 * factor ** times, amount), 1000) ?? '0';
    let settled = '1';
    let times = num(vehicle.modifyTimes);
    for (; times > MODIFY_CHUNK; times -= MODIFY_CHUNK) settled = toThousandths(raise(settled, MODIFY_CHUNK));
    const thousandfold = arith.mul(1000 * factor ** times, settled);
    return arith.div(arith.mul(base, thousandfold), 1000) ?? '0';
  }

  /** The vehicle's own reward, and the cards that were spent on it. */
  getVehicleDestroyReward(this: UserMgr, vehicle: VehicleEntry): string {
    const { VEHICLE_UPDATE_CARD, VEHICLE_SKILL_EXTEND_CARD } = itemIdType;
    const prizes = [vehicle.static?.reward];
    const level = levelRow(vehicle, vehicle.lv);
    if (level) prizes.push(`${VEHICLE_UPDATE_CARD}=${level.totalConsume}`);
    const extensions = num(vehicle.openHoleCount);
    if (extensions > 0) {
      const paid = reg.db.VEHICLE_NEED_EXPANSION.split(';').slice(0, extensions).map(Number);
      prizes.push(`${VEHICLE_SKILL_EXTEND_CARD}=${sum(paid)}`);
    }
    return joined(prizes);
  }

  /** For the marked vehicles. */
  getAllVehicleDestroyReward(this: UserMgr, vehicles: VehicleMap): string {
    const marked = Object.values(vehicles).filter(vehicle => vehicle.isDestroy);
    return joined(marked.map(vehicle => this.getVehicleDestroyReward(vehicle)));
  }

  /** The bonuses for equal skills, with the one that is in force. */
  getVehicleSkillAddDesc(this: UserMgr, vehicle: VehicleEntry): string {
    const { skillAddPres, skillAddMaxNum } = reg.db;
    const equal = this.getVehicleRealSameSkillType(vehicle);
    const tiers = Object.entries(skillAddPres ?? {}).filter(([count]) => Number(count) <= skillAddMaxNum);
    const lines = tiers.map(([count, percent]) => {
      const state = Number(count) === equal ? GREEN('(已激活)') : RED('(未激活)');
      return `${CYAN(count)}个相同技能激活${GREEN(`+${percent}%`)}效果${state}<br/>`;
    });
    return `集齐相同的专座技能可激活全技能加成:<br/>${ORANGE('（拓展卡拓展的技能除外）')}<br/>${lines.join('')}`;
  }

  getVehicleIsCanUpdate(this: UserMgr, vehicle?: VehicleEntry | null): boolean {
    if (!vehicle || !levelRow(vehicle, vehicle.lv + 1)) return false;
    const cards = this.getItemNumByType(itemIdType.VEHICLE_UPDATE_CARD);
    return reg.arith.isBigSame(cards, this.getVehicleUpdateCost(vehicle));
  }

  getAllVehicleIsCanUpdate(this: UserMgr): boolean {
    return Object.values(this.vehicleList).some(vehicle => this.getVehicleIsCanUpdate(vehicle));
  }

  /** Of those that can be strengthened the highest star, then the lowest level. */
  getAllVehicleUpdateMaxStar(this: UserMgr): VehicleEntry | null {
    const ready = Object.values(this.vehicleList).filter(vehicle => this.getVehicleIsCanUpdate(vehicle));
    return ready.sort((a, b) => num(b.static?.star) - num(a.static?.star) || a.lv - b.lv)[0] ?? null;
  }

  /** Pointless once all skills are equal. */
  getVehicleIsCanModify(this: UserMgr, vehicle?: VehicleEntry | null): boolean {
    if (!vehicle || this.getVehicleSameSkillType(vehicle) >= vehicle.list.length) return false;
    return reg.arith.isBigSame(this.gold, this.getVehicleCurModifyCost(vehicle));
  }

  getAllVehicleIsCanModify(this: UserMgr): boolean {
    return Object.values(this.vehicleList).some(vehicle => this.getVehicleIsCanModify(vehicle));
  }

  /** Of those that can be modified the one with most skills, then with the fewest equal ones. */
  getAllVehicleModifyMaxSkillNum(this: UserMgr): VehicleEntry | null {
    const ready = Object.values(this.vehicleList).filter(vehicle => this.getVehicleIsCanModify(vehicle));
    const equal = (vehicle: VehicleEntry) => this.getVehicleSameSkillType(vehicle);
    return ready.sort((a, b) => b.list.length - a.list.length || equal(a) - equal(b))[0] ?? null;
  }

  getIsFreeVehicleAndIsFreeTalent(this: UserMgr): boolean {
    const vehicles = Object.values(this.vehicleList);
    const driven = vehicles.filter(isDriven).length;
    return driven < vehicles.length && driven < Object.keys(this.talentList).length;
  }

  /** The talent that should get a vehicle next, when there is a free one. */
  getFreeVehicleAndIsFreeTalent(this: UserMgr): TalentEntry | null {
    const vehicles = Object.values(this.vehicleList);
    if (vehicles.every(isDriven)) return null;
    if (reg.ngm?.isHaveNovice() && this.talentList[FIRST_DRIVER]) return this.talentList[FIRST_DRIVER];
    const drivers = new Set(vehicles.map(vehicle => vehicle.talentId));
    const free = Object.values(this.talentList).filter(talent => !drivers.has(talent.talentId));
    return free.sort((a, b) => b.level - a.level)[0] ?? null;
  }
}

/** One that only a newer server knows comes with the next loading of the page: no list could show it. */
function store(player: UserMgr, record: VehicleTemp): void {
  const { vehicleList } = player;
  if (!reg.db.VehicleDB[record.typeId]) return;
  const entry = vehicleList[record.vehicleId] ?? { ...record, static: reg.db.VehicleDB[record.typeId] };
  vehicleList[record.vehicleId] = merge(entry, record);
  player.updateVehicleApt(entry);
}

/** Cards for one more slot. */
export const extensionCost = ({ openHoleCount }: Pick<VehicleTemp, 'openHoleCount'>): number =>
  Number(reg.db.VEHICLE_NEED_EXPANSION.split(';')[num(openHoleCount)]);

const isDriven = (vehicle: VehicleEntry) => num(vehicle.talentId) > 0;

const levelRow = ({ static: row }: VehicleEntry, level: number) =>
  row && findRow(reg.db.VehicleStrengthenDB, { star: row.star, level });

const joined = (prizes: (string | undefined)[]) =>
  reg.goods.getSameTypeByReward(prizes.filter(Boolean).join(';')) ?? '';

/** Rounded, and exact however long the number is. */
const toThousandths = (amount: string) => reg.arith.add(amount, 0.0005).replace(/(\.\d{3})\d+$/, '$1');

const coloured = (color: string) => (text: string) => `<color=${color}>${text}</color>`;
const ORANGE = coloured('#ec662b');
const CYAN = coloured('#0e83b8');
const GREEN = coloured('#158209');
const RED = coloured('#f51d28');
