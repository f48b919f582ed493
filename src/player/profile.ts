import type {
  attriuteTemp,
  smPlayerData,
  smPlayerOfflineAward,
  smPlayerOtherData,
  smSyncGoldSpeed,
} from '../net/records';
import type { Changed } from './screens';
import type { UserMgr } from './UserMgr';
import { type Num, toBuild } from './values';

/** An entry of the server list. */
export interface GameServer {
  serverId: number;
  [field: string]: unknown;
}

/** Who the player is, what he has and what is open to him. */
export class Profile {
  static readonly resets: (keyof Profile)[] = ['playerId', 'playerName', 'vipLevel', 'offlineAward', 'offlineTime'];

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
  /** Bits of personal settings; 4: the location was set. */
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
  /** Server time up to which `gold` is right. */
  goldSyncTime = 0;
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
  /** Before its last change; none until then. */
  lastSystemOpenId: number | null = null;
  nextSystemOpenId: number | null = null;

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

  curServer: GameServer | null = null;
  serverList: Record<number, GameServer> = {};
  /** Field of each attribute key; pushes before the login data are dropped. */
  attriKeys: Record<number, keyof UserMgr> | null = null;
  canupdateUiInfo = false;
  /** Screen point of the last item use. */
  useItemVer: { x: number; y: number } | null = null;
  /** The guide started last. */
  ngId = 0;

  initUserData(this: UserMgr, _record: smPlayerData): void {}
  syncUserData(this: UserMgr, _attributes: attriuteTemp[]): void {}
  syncGoldSpeed(this: UserMgr, _record: smSyncGoldSpeed): void {}
  initSyncPlayerOtherData(this: UserMgr, _record: Partial<smPlayerOtherData>): void {}
  initPlayerOfflineReward(this: UserMgr, _record: smPlayerOfflineAward): void {}
  updatePlayerAttriInfo(this: UserMgr, _changed?: Changed): void {}

  getNotAddBeiCardGoldSpeed(this: UserMgr): string {
    return toBuild();
  }
  /** The one test behind every lock; -1 is always open. */
  getSystemIsOpenById(this: UserMgr, _systemId: number): boolean {
    return false;
  }
  isSystemNewlyOpen(this: UserMgr, _systemId: number): boolean {
    return false;
  }
  speedJudgeMenuShow(this: UserMgr, _button: number): boolean {
    return true;
  }
  isBiddenSpeak(this: UserMgr): boolean {
    return false;
  }
  getCurServer(this: UserMgr): GameServer | null {
    return this.curServer;
  }
  getUpdateGold(this: UserMgr): number {
    return toBuild();
  }
}
