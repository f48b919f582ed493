import type { ServerRecord } from '../core/CommonFront';
import { fameType, rankGoldSpeedType } from '../core/enums/social';
import { guard } from '../core/guard';
import { isSame } from '../core/loose';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type {
  attriuteTemp,
  smPlayerData,
  smPlayerOfflineAward,
  smPlayerOtherData,
  smSyncGoldSpeed,
} from '../net/records';
import { promisedGold } from './invest';
import type { PlayerSave } from './save';
import { type Changed, updateAllUiAttri } from './screens';
import { numberSeats } from './seats';
import type { UserMgr } from './UserMgr';
import { merge, type Num, num } from './values';

/** The field that each key of an attribute push stands for. */
export const ATTRIBUTES: Record<number, keyof UserMgr> = {
  1: 'diamond',
  2: 'gold',
  8: 'likeTimes',
  14: 'heartNum',
  16: 'finance',
  18: 'goldSpeedAddEndTime',
  19: 'goldSpeedAddValue',
  22: 'talentExp',
  23: 'systemOpenId',
  30: 'consortiumCurrency',
  31: 'looseMoneyReward',
  46: 'forbiddenSpeakTime',
  55: 'curScore',
  56: 'partyFreeTimes',
  57: 'vipLevel',
  58: 'businessCoin',
  59: 'isBuyedThreeGif',
  61: 'boxIntegral',
};

/** Accounts made or entered, as the channel is told. */
const REPORT = { REGISTER: 2, LOGIN: 3 };

const CARD_FIELDS: (keyof UserMgr)[] = [
  'weekCardEndTime',
  'lastGetWeekCardTime',
  'lifelongCardEndTime',
  'lastGetLifelongCardTime',
  'monthCardEndTime',
  'lastGetMonthCardTime',
];
const COOPERATION_FIELDS: (keyof UserMgr)[] = [
  'totalInvestemntTimes',
  'totalCooperationTimes',
  'totalCooperationGoldSpeed',
];

const PLACES = ['city', 'provincial', 'country', 'zhou'] as const;

/** The bit of `flag` that says that the player has told where he lives, which he can do once. */
export const MOVED = 4;
export const hasMoved = ({ flag }: { flag: number }): boolean => (flag & MOVED) !== 0;

/** Who the player is, what he has and what is open to him. */
export class Profile {
  static readonly resets: (keyof Profile)[] = [
    'playerId',
    'playerName',
    'vipLevel',
    'offlineAward',
    'offlineTime',
    'lastSystemOpenId',
  ];

  playerId = -1;
  playerName = '';
  /** 1 male, 2 female. */
  sex = 0;
  headUrl = '';
  registerTime = 0;
  isExist = false;
  lv = 0;
  exp = 0;
  rank = 0;
  vipLevel: Num = 0;
  /** Bits of personal settings. */
  flag = 0;
  unionName = '';
  titleId = '';
  titleId1 = 0;
  titleName = '';
  /** When the player was last liked. */
  zangTime = 0;
  likeTimes: Num = 0;
  /** Blessings less rumours. */
  heartNum: Num = 0;
  mansionLevel = 0;

  diamond: Num = 0;
  gold: Num = '0';
  /** Gold per second, the doubling card included; empty until the server says it. */
  goldSpeed = '';
  private goldStamp = 0;
  private isStampedByServer = true;
  goldSpeedAddEndTime: Num = 0;
  /** Factor of the doubling card in thousandths. */
  goldSpeedAddValue: Num = 0;
  finance: Num = '0';
  talentExp: Num = '0';
  talentSkillPoint = '0';
  consortiumCurrency: Num = '0';
  businessCoin: Num = 0;
  looseMoneyReward: Num = '0';
  luckValue = 0;
  rechargeValue = 0;

  city = '';
  provincial = '';
  country = '';
  zhou = '';
  worldStr = '世界';

  /** Bit n is set when system n is open. */
  systemOpenId: Num = 0;
  /** Before its last change, or before all those that no town has shown yet; none until then. */
  lastSystemOpenId: number | null = null;

  /** Bits of the boards that were worshipped today. */
  worshipTimes = 0;
  lastGetRumorCardTime = 0;
  chargeHeadUrlTime = 0;
  forbiddenSpeakTime: Num = 0;
  partyFreeTimes: Num = 0;
  identityFundEndTime = 0;
  loginFundEndTime = 0;
  isBuyedThreeGif: Num | boolean = false;
  isRewardThreeGif = false;

  /** Income of the time away that was not shown yet. */
  offlineAward: string | null = null;
  offlineTime = 0;

  curServer: ServerRecord | null = null;
  serverList: Record<number, ServerRecord> = {};
  /** Field of each attribute key; pushes before the login data are dropped. */
  attriKeys: Record<number, keyof UserMgr> | null = null;
  /** Screen point of the last item use. */
  useItemVer: { x: number; y: number } | null = null;
  /** The guide started last. */
  ngId = 0;

  /**
   * Server time up to which `gold` is right, 0 while there is none. A stamp taken before the server told its time is
   * taken anew as soon as it is known: the device's clock may be hours away, and the page's may have slept for as long.
   */
  get goldSyncTime(): number {
    if (!this.isStampedByServer && reg.time.isSure) this.goldSyncTime = reg.time.getServerTime();
    return this.goldStamp;
  }
  set goldSyncTime(time: number) {
    this.goldStamp = time;
    this.isStampedByServer = reg.time.isSure;
  }

  /** The login data. Everything else about the player follows it. */
  initUserData(this: UserMgr, record: smPlayerData): void {
    this.attriKeys = ATTRIBUTES;
    merge(this, record);
    // He was interrupted before he had read of it.
    Object.assign(this, this.getSaveUserData().absence);
    this.updatePlayerAttriInfo(Object.fromEntries(Object.keys(record).map(field => [field, true])));
    guard(() => reportLogin(this));
    const { seats, numbers } = numberSeats(reg.db.RichBattleDB);
    this.RichStationDatas = seats;
    this.RichRichareaIds = numbers;
  }

  syncUserData(this: UserMgr, attributes: attriuteTemp[]): void {
    if (!this.attriKeys) return;
    const changed: Changed = {};
    for (const { key, value } of attributes) {
      if (key === fameType.FAME_TYPE_60) this.syncFameHasWorship(value);
      const field = this.attriKeys[key];
      if (!field) continue;
      if (!isSame(this[field], value)) {
        changed[field] = true;
        if (field === 'systemOpenId') this.rememberOpen();
      }
      Reflect.set(this, field, value);
    }
    this.updatePlayerAttriInfo(changed);
  }

  syncGoldSpeed(this: UserMgr, { totalGold, goldSpeed }: smSyncGoldSpeed): void {
    const last = this.goldSpeed;
    this.gold = totalGold;
    if (last && reg.arith.isBig(goldSpeed, last)) {
      reg.commonUi.createRankGoldSpeedUpShow(rankGoldSpeedType.GOLD_SPEED_UP, last, goldSpeed);
    }
    this.goldSpeed = goldSpeed;
    this.goldSyncTime = reg.time.getServerTime();
  }

  /** The whole record after the login, or single fields that a reply has changed. */
  initSyncPlayerOtherData(this: UserMgr, record: Partial<smPlayerOtherData>): void {
    const changed: Changed = {};
    for (const field of Object.keys(record) as (keyof smPlayerOtherData)[]) {
      if (record[field] != null && !isSame(this[field], record[field])) changed[field] = true;
    }
    merge(this, record);
    const defaults = reg.db.TITLE_AREA_NAME?.split(';');
    if (!defaults) return;
    for (const [index, place] of PLACES.entries()) this[place] ||= defaults[index] ?? '';
    this.updatePlayerAttriInfo(changed);
  }

  initPlayerOfflineReward(this: UserMgr, { offlineTime, goldCount }: smPlayerOfflineAward): void {
    if (!offlineTime) return;
    this.keepAbsence({
      offlineAward: reg.arith.add(this.offlineAward ?? 0, goldCount),
      offlineTime: this.offlineTime + offlineTime,
    });
    refresh('main', 'showOfflineAward');
  }

  /** Once he has read of it there is none. */
  keepAbsence(this: UserMgr, absence: PlayerSave['absence']): void {
    Object.assign(this, absence ?? { offlineAward: null, offlineTime: 0 });
    this.getSaveUserData().absence = absence;
    this.setSaveUserData();
  }

  /** Tells the open screens which fields have changed. */
  updatePlayerAttriInfo(this: UserMgr, changed?: Changed): void {
    if (!changed) return;
    if (CARD_FIELDS.some(field => changed[field])) {
      refresh('WeekCardLay', 'updateUiInfo');
      refresh('ActivityWelfareLay', 'updateUiInfo');
    }
    if (COOPERATION_FIELDS.some(field => changed[field])) refresh('invest', 'updateCooperationSpeedUiInfo');
    updateAllUiAttri(changed);
  }

  getNotAddBeiCardGoldSpeed(this: UserMgr): string {
    if (!this.goldSpeed) return '0';
    if (reg.time.getServerTime() >= num(this.goldSpeedAddEndTime)) return this.goldSpeed;
    const { arith } = reg;
    const base = arith.div(this.goldSpeed, arith.div(this.goldSpeedAddValue, 1000));
    return arith.getNumberRemoveDian(base ?? this.goldSpeed);
  }

  /** The one test behind every lock. -1 is always open. */
  getSystemIsOpenById(this: UserMgr, systemId: number): boolean {
    if (!systemId) return false;
    return systemId === -1 || hasBit(num(this.systemOpenId), systemId);
  }

  private rememberOpen(this: UserMgr): void {
    if (reg.ui.main?.hasStarted || this.lastSystemOpenId === null) this.lastSystemOpenId = num(this.systemOpenId);
  }

  isSystemNewlyOpen(this: UserMgr, systemId: number): boolean {
    const last = this.lastSystemOpenId;
    return last !== null && !hasBit(last, systemId) && hasBit(num(this.systemOpenId), systemId);
  }

  /** Some buttons of the home screen appear with a higher gold speed. */
  speedJudgeMenuShow(this: UserMgr, button: number): boolean {
    return !reg.arith.isSmall(this.goldSpeed, reg.db.IconOpen?.[button]?.value);
  }

  /** Tells the player until when he may not chat. */
  isBiddenSpeak(this: UserMgr): boolean {
    const end = num(this.forbiddenSpeakTime);
    if (end <= reg.time.getServerTime()) return false;
    reg.commonUi.createShowTipInfo(`您已被禁言至${reg.time.TimeToDateHang(end)}`);
    return true;
  }

  /** The gold that is left once all taps under way are paid for. */
  getUpdateGold(this: UserMgr): number {
    return num(this.gold) - num(promisedGold(this));
  }

  syncVipLevel(this: UserMgr, level: number): void {
    this.vipLevel = level;
  }

  getCurServer(this: UserMgr): ServerRecord | null {
    return this.curServer;
  }
}

const hasBit = (mask: number, bit: number) => (mask & (2 ** bit)) !== 0;

/** Tells the channel who plays. */
function reportLogin({ playerName }: UserMgr): void {
  const { sdk } = globalThis;
  sdk?.setName(playerName);
  if (reg.data.isRegister) sdk?.reportData({ type: REPORT.REGISTER });
  sdk?.reportData({ type: REPORT.LOGIN });
  sdk?.savePlayerData();
  // The next login proposes both together, and in another window somebody else may have logged in since.
  const { curServer } = reg.front;
  if (curServer) reg.front.rememberServer(curServer.serverId);
  reg.data.isRegister = false;
}
