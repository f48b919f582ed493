import type {
  smVehicleViewAutoDraw,
  smVehicleViewDraw,
  smVehicleViewReward,
  vehicleViewCostTemp,
  vehicleViewTemp,
} from '../net/records';
import type { UserMgr } from './UserMgr';
import { toBuild } from './values';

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

  disposeVehicleShowAttr(this: UserMgr, _costs?: vehicleViewCostTemp[]): void {}
  disposeVehicleDraw(this: UserMgr, _reply: smVehicleViewDraw): void {}
  disposeVehicleDrawAll(this: UserMgr, _reply: smVehicleViewAutoDraw): void {}
  disposeVechicleShowReward(this: UserMgr, _reply: smVehicleViewReward): void {}

  getVehicleShowInfoById(this: UserMgr, _id: number): vehicleViewTemp | null {
    return toBuild();
  }
  /** Index of the first car that can be taken home, or -1. */
  isHaveVehicleShowReward(this: UserMgr): number {
    return toBuild();
  }
  getMaxPower(this: UserMgr): number {
    return toBuild();
  }
}
