import type { Deed } from '../src/data/rows';
import type {
  achievementTemp,
  buildingNanagerTemp,
  buildingTemp,
  itemTemp,
  smBuyShopCountTemp,
  smMissionInfo,
  smPlayerData,
  smPlayerOtherData,
  smSyncActivityValue,
  smSyncSevenValue,
  smSyncSignIn,
  TalentTemp,
  VehicleTemp,
} from '../src/net/records';
import { features } from './feature';

export type Filled<T> = { [K in keyof T]: NonNullable<T[K]> };

/** A player as the server keeps him. What travels has the name under which it travels. */
export interface Player
  extends Omit<Filled<smPlayerData>, 'titleId1' | 'titleName'>,
    Filled<smPlayerOtherData>,
    Filled<smMissionInfo>,
    Filled<smSyncSignIn> {
  serverId: number;
  /** Channel and account name. */
  account: string;
  /** Opens his sockets. It is told to his own login alone. */
  ticket: string;
  /** Server time up to which the gold is booked. */
  goldTime: number;
  lastSeen: number;
  /** The most that his buildings have ever earned together, without any bonus. */
  bestBuildings: string;
  /**
   * His gold speed without doubling and week cards and blessings, and with his buildings at their best: what races
   * compare. Whoever sends his talents home before the start hasn't grown when they come back, and whose friends' blessings
   * wear off hasn't shrunk.
   */
  steadySpeed: string;
  /** The ability of all his talents together, as of the last look at his earnings. */
  strength: number;
  /** That of his best lineup: as strong he is in a fight. */
  prowess: number;
  /** Server time that taps on the mansion have used up: nobody taps faster than time goes by. */
  tapTime: number;
  /** The day whose limits and tasks the player has. */
  day: string;
  curScore: number;
  boxIntegral: number;

  buildings: buildingTemp[];
  managers: buildingNanagerTemp[];
  items: Filled<itemTemp>[];
  talents: TalentTemp[];
  /** Their skills stand in the order of today. */
  hasNewSkillOrder: boolean;
  vehicles: VehicleTemp[];
  /** Purchases of limited offers. */
  bought: smBuyShopCountTemp[];
  /** Mall ids whose first purchase has counted double. */
  doubled: number[];
  tasks: achievementTemp[];
  /** Tasks whose reward was taken. */
  claimed: number[];
  /** All that he ever did. */
  deeds: Partial<Record<Deed, number>>;
  activity: smSyncActivityValue;
  friends: number[];
  /** Milestones of the gold speed that were celebrated. */
  milestones: number;
  /** Systems that have opened, as long as it is not certain that he has heard of it. One bit each. */
  untoldSystems: number;
  sevenDays: Filled<smSyncSevenValue>;
}

export function newPlayer(playerId: number, serverId: number, account: string, now: number): Player {
  if (!features.length) throw new Error('a player needs the features of server/requests');
  const player = {
    playerId,
    serverId,
    account,
    ticket: '',
    playerName: '',
    sex: 1,
    headUrl: '1',
    isExist: true,
    registerTime: now,
    lastSeen: now,
    bestBuildings: '0',
    steadySpeed: '0',
    strength: 0,
    prowess: 0,
    tapTime: now,
    day: '',
    flag: 0,

    gold: '1000',
    goldSpeed: '0',
    goldTime: now,
    diamond: 50,
    finance: '0',
    talentExp: '0',
    talentSkillPoint: '0',
    consortiumCurrency: '0',
    looseMoneyReward: '0',
    businessCoin: 0,
    curScore: 0,
    boxIntegral: 0,
    luckValue: 0,
    rechargeValue: 0,

    systemOpenId: 0,
    identityId: 0,
    identityGetRewardTime: 0,
    mansionLevel: 1,
    vipLevel: 0,
    lv: 1,
    exp: 0,
    rank: -1,
    titleId: '0',
    unionName: '',
    heartNum: 0,
    zangTime: 0,
    likeTimes: 5,
    worshipTimes: 0,
    lastGetRumorCardTime: now,
    forbiddenSpeakTime: 0,
    chargeHeadUrlTime: 0,
    universityFlag: 0,
    forumExp: 0,

    weekCardEndTime: 0,
    lastGetWeekCardTime: 0,
    monthCardEndTime: 0,
    lastGetMonthCardTime: 0,
    lifelongCardEndTime: 0,
    lastGetLifelongCardTime: 0,
    identityFundEndTime: 0,
    loginFundEndTime: 0,
    isBuyedThreeGif: false,
    isRewardThreeGif: false,
    goldSpeedAddEndTime: 0,
    goldSpeedAddValue: 1000,
    looseMoneyTime: 0,
    consortiumRankGetRewardTime: 0,
    totalInvestemntTimes: 0,
    totalCooperationTimes: 0,
    totalCooperationGoldSpeed: '0',

    buildings: [],
    managers: [],
    items: [],
    talents: [],
    hasNewSkillOrder: true,
    vehicles: [],
    bought: [],
    doubled: [],
    missionPassId: 1,
    missionRemoveBlood: '0',
    tasks: [],
    claimed: [],
    deeds: {},
    activity: { integal: 0, rewadIndex: [] },
    friends: [],
    milestones: 0,
    untoldSystems: 0,
    sevenDays: { integal: 0, rewadIndex: [], starSevenActivityTime: now },
    signRewardDay: 1,
    signCompletedDay: 0,
    signGetGiftDay: 0,
  };
  return Object.assign(player, ...features.map(feature => feature.begin?.(now)));
}
