import { systemOpenId } from '../core/enums/home';
import { guard } from '../core/guard';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { smSyncLooseMoney } from '../net/records';
import { rest } from './businessWar';
import { regrown } from './carShow';
import { IDLE, oldestOffer, PUBLISHED, regainTaps } from './companies';
import { PARADE_TIME } from './parades';
import type { UserMgr } from './UserMgr';
import { num } from './values';

/** What moves on by itself between two pushes; the home screen calls `loopUpdate` once a second. */
export class Ticks {
  static readonly resets: (keyof Ticks)[] = ['vehicleGoOutList', 'onVehicleGoOutComplete', 'speedCasheList'];

  /** Parades to show, the oldest first, each until it is over. The parade screen takes one off when it opens. */
  vehicleGoOutList: (smSyncLooseMoney & { end?: number })[] = [];
  /** Runs when the next parade screen closes. */
  onVehicleGoOutComplete: (() => void) | null = null;
  /** Steps of the gold-speed milestones to show. */
  speedCasheList: number[] = [];

  loopUpdate(this: UserMgr): void {
    guard(() => this.updatePublicCooperation());
    guard(() => this.updateInvestTaps());
    guard(() => this.updateTalentConsortiumCount());
    guard(() => this.updateVehicleGoOutUpdate());
    guard(() => this.updateRecoverPowerCount());
    guard(() => this.disposeGoldSpeedAchieveCache());
    guard(() => this.dropEndedForums());
    guard(() => this.updateActivityPhases());
  }

  syncLooseMoney(this: UserMgr, parade: smSyncLooseMoney): void {
    this.vehicleGoOutList.push({ ...parade, end: reg.time.getServerTime() + PARADE_TIME });
  }

  setOnVehicleGoOutCompleteCallback(this: UserMgr, done: () => void): void {
    this.onVehicleGoOutComplete = done;
  }

  /** Takes back offers that nobody accepted in time. Those of others are no news any more by then. */
  updatePublicCooperation(this: UserMgr): void {
    const oldest = oldestOffer();
    // Those that wait at the login are told before the server's time, and the device's clock may be hours away.
    this.latestRequestTime ||= reg.time.getServerTime();
    if (this.isHasNewCooperationRequest && this.latestRequestTime < oldest) this.setIsHasNewCooperationRequest(false);
    const expired = this.cooperations.filter(
      ({ status, cooperationTime }) => status === PUBLISHED && cooperationTime < oldest,
    );
    if (!expired.length) return;
    for (const company of expired) Object.assign(company, { status: IDLE, cooperationTime: 0 });
    this.cooperations.sort(reg.sort.cooperationSort);
    refresh('cooperation', 'updateUiInfo');
  }

  /** Taps on companies come back also before their screen was opened. */
  updateInvestTaps(this: UserMgr): void {
    const now = reg.time.getServerTime();
    for (const company of Object.values(this.investList)) regainTaps(this, company, now);
  }

  /** Tired talents can go to the business war again. */
  updateTalentConsortiumCount(this: UserMgr): void {
    const now = reg.time.getServerTime();
    const rested = Object.values(this.talentList).filter(talent => rest(talent, now));
    if (rested.length) refresh('consortiumEditBALay', 'updateUiState');
  }

  /**
   * Shows one parade after the other, when nothing else is before the player, unless he switched them off. Whoever was
   * busy or away for longer has missed them.
   */
  updateVehicleGoOutUpdate(this: UserMgr): void {
    if (!this.vehicleGoOutList.length) return;
    const isShown = Boolean(reg.ui.vehicleTeamLay);
    const isLooking = this.getSaveUserData().isLookVehicleList !== false;
    const now = reg.time.getServerTime();
    this.vehicleGoOutList = this.vehicleGoOutList.filter(({ end = now }) => isLooking && end >= now);
    if (isShown) return;
    if (!this.vehicleGoOutList.length) {
      endParade(this);
      return;
    }
    reg.commonUi.announce('vehicleTeamLay', () => {
      // He may have switched them off while they waited.
      if (this.vehicleGoOutList.length) reg.commonUi.createVehicleTeamLay(() => endParade(this));
    });
  }

  /** The power of the car show. */
  updateRecoverPowerCount(this: UserMgr): void {
    if (!this.getSystemIsOpenById(systemOpenId.SYSTEM_VEHICLESHOW)) return;
    const interval = num(reg.db.Vehicle_View_Strength_time);
    const now = reg.time.getServerTime();
    const before = { value: this.vehiclePower, since: this.vehiclePowerCoolTime || now };
    const { value, since } = regrown(before, interval, this.getMaxPower(), now);
    this.vehiclePower = value;
    this.vehiclePowerCoolTime = since;
    if (value !== before.value) refresh('vehicleShowLay', 'showPower');
    const isFull = value >= this.getMaxPower();
    refresh('vehicleShowLay', 'showPowerTime', isFull ? '' : reg.time.getTimeStrByEndTimeLong(since + interval));
  }

  /** Milestones wait until nothing is in the way, then come together. */
  disposeGoldSpeedAchieveCache(this: UserMgr): void {
    if (!this.speedCasheList.length) return;
    reg.commonUi.announce('goldSpeedAchieveLay', () => {
      reg.commonUi.createGoldSpeedRewardLay(this.speedCasheList);
      this.speedCasheList = [];
    });
  }
}

/** Opens what had to wait for the parade. */
function endParade(player: UserMgr): void {
  const done = player.onVehicleGoOutComplete;
  player.onVehicleGoOutComplete = null;
  done?.();
}
