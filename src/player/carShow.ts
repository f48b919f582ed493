import { cardType } from '../core/enums/goods';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type {
  smVehicleViewAutoDraw,
  smVehicleViewDraw,
  smVehicleViewReward,
  vehicleViewCostTemp,
  vehicleViewTemp,
} from '../net/records';
import { hasCard } from './cards';
import type { UserMgr } from './UserMgr';
import { num } from './values';

/** Of `GoodsDB`: fills up the power, whatever the number. */
export const SHOW_ENERGY = 311119;

/** Kinds of costs. */
export const POWER = 1;
export const LUCK = 2;
/** The page of the show with the prizes; the cars stand on those before. */
const PRIZE_PAGE = 8;

/** The level from which all visits can be made at once. */
export const HURRIED_VIP = 4;

/** What grows by one point at a time: how much there is, and since when the next point grows. */
export interface Supply {
  value: number;
  since: number;
}

/**
 * A point for each whole interval that has passed, up to the limit. Time goes on while it is full: what a card makes room
 * for may be there already.
 */
export function regrown({ value, since }: Supply, interval: number, limit: number, now: number): Supply {
  const points = Math.max(0, Math.min(limit - value, Math.floor((now - since) / interval)));
  return { value: value + points, since: since + points * interval };
}

/** Gold for more luck: each time as many times as much. */
export function luckPrice(bought: number): string {
  const { Lucky_coin_consume } = reg.db;
  let price = Lucky_coin_consume;
  for (let time = 0; time < bought; time++) price = reg.arith.mul(price, Lucky_coin_consume);
  return price;
}

/** The car show: draws cost power and luck and make the cars friendlier, until one can be taken home. */
export class CarShow {
  static readonly resets: (keyof CarShow)[] = [
    'vehicleShowInfoList',
    'vehiclePower',
    'vehiclePowerCoolTime',
    'vehicleLucky',
    'vehicleLuckyCoolTime',
    'buyLuckyCntByCoin',
  ];

  vehicleShowInfoList: vehicleViewTemp[] = [];
  vehiclePower = 0;
  /** Since when the next point grows. */
  vehiclePowerCoolTime = 0;
  vehicleLucky = 0;
  vehicleLuckyCoolTime = 0;
  /** Refills of luck that were paid for with gold. */
  buyLuckyCntByCoin = 0;

  disposeVehicleShowAttr(this: UserMgr, costs: vehicleViewCostTemp[] = []): void {
    for (const { type, value, costTs } of costs) {
      if (type === POWER) {
        this.vehiclePower = value;
        this.vehiclePowerCoolTime = costTs || this.vehiclePowerCoolTime;
        refresh('vehicleShowLay', 'showPower');
      } else if (type === LUCK) {
        this.vehicleLucky = value;
        this.vehicleLuckyCoolTime = costTs || this.vehicleLuckyCoolTime;
        refresh('vehicleShowLay', 'showLucky');
        refresh('vehicleLuckyLay', 'showBase');
      }
    }
  }

  /** One draw: a car becomes friendlier, or there is a prize. */
  disposeVehicleDraw(this: UserMgr, reply: smVehicleViewDraw): void {
    const { vehicleview: car, vehicleviewdraw: draw, reward } = reply;
    this.disposeVehicleShowAttr(reply.vehicleviewcost);
    if (car) {
      const before = { ...(this.getVehicleShowInfoById(car.id) ?? car) };
      replaceCar(this, car);
      const stand = reg.db.VehicleViewDB[draw.id];
      const tell = () => reg.commonUi.createVehicleStationLay(before, car, reward);
      // To a stand that only a newer server knows the halls would run for ever.
      if (stand) refresh('vehicleShowLay', 'doAnim', stand.rewardPool - 1, tell);
    } else if (reward) {
      const showPrize = () => reg.commonUi.createVehicleGoodLay(reward, draw.id, draw.isCrit);
      refresh('vehicleShowLay', 'doAnim', PRIZE_PAGE, showPrize);
    }
  }

  /** All draws at once: vehicles are revealed, everything else comes in one popup. */
  disposeVehicleDrawAll(this: UserMgr, reply: smVehicleViewAutoDraw): void {
    this.disposeVehicleShowAttr(reply.vehicleviewcost);
    for (const car of reply.vehicleview) replaceCar(this, car);
    const friendliness = reply.vehicleviewdraw
      .map(draw => reg.db.VehicleViewDB[draw.id])
      .filter(row => row && row.VehicleID > 0)
      .map(row => `${row!.goodsicon}=${row!.perAddFriendlyValue}`);
    const won = (reply.reward ?? '').split(';').filter(Boolean);
    const vehicleList = won.filter(isVehicle).map(prize => ({ typeId: typeOf(prize) }));
    if (vehicleList.length) reg.commonUi.careteMissionBattleGetReward({ vehicleList });
    const prizes = [...friendliness, ...won.filter(prize => !isVehicle(prize))];
    if (prizes.length) reg.commonUi.createRewardGet({ reward: prizes.join(';') });
    refresh('vehicleShowLay', 'updateInfo');
  }

  /** Takes a car home. */
  disposeVechicleShowReward(this: UserMgr, { reward, vehicleview }: smVehicleViewReward): void {
    if (reward) reg.commonUi.careteMissionBattleGetReward({ vehicleList: [{ typeId: typeOf(reward) }] });
    if (!vehicleview) return;
    replaceCar(this, vehicleview);
    refresh('vehicleShowLay', 'updateInfo');
  }

  getVehicleShowInfoById(this: UserMgr, id: number): vehicleViewTemp | null {
    return this.vehicleShowInfoList.find(car => car.id === id) ?? null;
  }

  /** Index of the first car that can be taken home, or -1. */
  isHaveVehicleShowReward(this: UserMgr): number {
    return this.vehicleShowInfoList.findIndex(car => car.curFriendlyValue >= car.friendlyVlaueMax);
  }

  getMaxPower(this: UserMgr): number {
    const { Vehicle_View_Strength_Limit, Weekcard_Strength_Limit, LIFELONGCARD_Strength_Limit } = reg.db;
    const extra = (card: number, power: string) => (hasCard(this, card) ? num(power) : 0);
    return (
      num(Vehicle_View_Strength_Limit) +
      extra(cardType.WEEK_CARD, Weekcard_Strength_Limit) +
      extra(cardType.LIFELONG_CARD, LIFELONGCARD_Strength_Limit)
    );
  }
}

function replaceCar({ vehicleShowInfoList }: UserMgr, car: vehicleViewTemp): void {
  const index = vehicleShowInfoList.findIndex(({ id }) => id === car.id);
  if (index >= 0) vehicleShowInfoList[index] = car;
}

const typeOf = (prize: string) => Number.parseInt(prize, 10);
const isVehicle = (prize: string) => reg.goods.bigTypeOf(typeOf(prize)) === reg.goods.ITEM_BIG_TYPE_VEHICLE;
