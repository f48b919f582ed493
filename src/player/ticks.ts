import type { smSyncLooseMoney } from '../net/records';
import type { UserMgr } from './UserMgr';

/** What moves on by itself between two pushes; the home screen calls `loopUpdate` once a second. */
export class Ticks {
  static readonly resets: (keyof Ticks)[] = ['vehicleGoOutList', 'speedCasheList'];

  /** Parades to show, the oldest first. */
  vehicleGoOutList: smSyncLooseMoney[] = [];
  isLoadVehicleGoOutLay = false;
  /** Runs when the next parade screen closes. */
  onVehicleGoOutComplete: (() => void) | null = null;
  /** Steps of the gold-speed milestones to show. */
  speedCasheList: number[] = [];

  loopUpdate(this: UserMgr): void {}
  syncLooseMoney(this: UserMgr, _parade: smSyncLooseMoney): void {}
  setOnVehicleGoOutCompleteCallback(this: UserMgr, _done: () => void): void {}
  updatePublicCooperation(this: UserMgr): void {}
  updateTalentConsortiumCount(this: UserMgr): void {}
  updateVehicleGoOutUpdate(this: UserMgr): void {}
  updateRecoverPowerCount(this: UserMgr): void {}
  disposeGoldSpeedAchieveCache(this: UserMgr): void {}
}
