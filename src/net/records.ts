// Made by `npm run records` from assets/protobuf. Do not edit.

// Absent optional fields arrive as null, absent lists empty, 64-bit numbers as plain numbers.
export interface buildingTemp {
  buildingId: number;
  staffCount: number;
  level: number;
  talentIds: number[];
}
export interface buildingNanagerTemp {
  id: number;
  exp: number;
}
export interface investmentTemp {
  index: number;
  investmentId: number;
  name: string | null;
  currentGold: string | null;
  totalGold: string | null;
  exp: number;
  investmentTimes: number;
  coolTime: number;
  baseGoldSpeed: string | null;
  level: number;
  getGoldSpeed: string | null;
}
export interface investmentLevelTemp {
  investmentId: number;
  level: number;
  baseGoldSpeed: string;
  talentIds: number[];
}
export interface CooperationTemp {
  id: number;
  name: string;
  typeId: number;
  speed: string;
  userid: number;
  nickName: string;
  cooperationId: number;
  cooperationNickName: string;
  cooperationTime: number;
  status: number;
}
export interface TalentTemp {
  talentId: number;
  apt: number | null;
  level: number;
  star: number;
  richareaId: number;
  richareaFightTimes: number;
  lvs: number[];
  consortiumFightTimes: number | null;
  consortiumChallengeTimes: number | null;
  consortiumBuyTimes: number | null;
  richareaBuyTimes: number | null;
  coolStartTime: number | null;
  consortiumCurTotalFightTimes: number | null;
  exp: number | null;
  attackUnionBoosTime: number | null;
  unionFightTimes: number | null;
  curApt: number | null;
  curAttriValue: number | null;
  vehicleTypeId: number | null;
  nextSignUpTs: number | null;
  nextJoinPartyTs: number | null;
  nextChallengeWorldBossTs: number | null;
}
export interface TalentLearnSiteTemp {
  investmentId: number;
  lv: number;
  totalHole: number;
  holes: singleHoleTemp[];
}
export interface singleHoleTemp {
  talentId: number;
  learnTimes: number;
  learnTime: number;
  holeNumber: number | null;
}
export interface TalentLearmTemp {
  talentId: number;
  holeNumber: number;
}
export interface TalentInConsortiumTemp {
  talentId: number;
  consortiumFightTimes: number;
  coolStartTime: number;
  consortiumCurTotalFightTimes: number;
}
export interface TalentInChallengeTemp {
  talentId: number;
  consortiumChallengeTimes: number;
  consortiumBuyTimes: number;
}
export interface VehicleTemp {
  vehicleId: number;
  typeId: number;
  lv: number;
  talentId: number | null;
  list: VehicleSkillTemp[];
  equipTimes: number | null;
  modifyTimes: number | null;
  buyTimes: number | null;
  openHoleCount: number | null;
  unionFightTimes: number | null;
  skillUnlockState: number | null;
}
export interface VehicleSkillTemp {
  pos: number;
  skillId: number;
  value: number;
}
export interface vehicleViewTemp {
  id: number;
  curFriendlyValue: number;
  friendlyVlaueMax: number;
}
export interface vehicleViewCostTemp {
  type: number;
  value: number;
  costTs: number | null;
}
export interface VehicleViewDrawTemp {
  id: number;
  isCrit: number;
}
export interface FinanceFightDetailListTemp {
  list: FinanceFightDetailTemp[];
}
export interface FinanceFightDetailTemp {
  selfTalentId: number;
  selfMaxHp: number;
  selfEndHp: number;
  enemyTalentId: number;
  enemyMaxHp: number;
  enemyEndHp: number;
}
export interface RichAreaRankTemp {
  id: number;
  userId: number | null;
  headUrl: string | null;
  nickname: string | null;
  totalAttribute: number | null;
  getRewardTime: number | null;
  unionName: string | null;
}
export interface SelfRichAreaDataTemp {
  seatId: number;
  talentId: number[];
  getRewardTime: number | null;
}
export interface RichAreaFightRecordTemp {
  enmyUserId: number;
  enmyNickName: string;
  lastupdatetime: number;
  richareaId: string;
  isWin: boolean | null;
  titleId: number | null;
  titleName: string | null;
  headUrl: string | null;
  unionName: string | null;
  city: string | null;
}
export interface ConsortiumTemp {
  buyBuffTimes: number;
  talentIdList: number[];
  score: number;
  enemyUserId: number | null;
  enemyName: string | null;
  enemyScore: number | null;
  enemytitleId: number | null;
  enemyTitleName: string | null;
}
export interface ConsortiumNoticeTemp {
  userid: number;
  nickname: string;
  times: number;
  lastupdatetime: number;
  fightNickName: string;
  titleId: number;
  titleName: string | null;
  headUrl: string | null;
  unionName: string | null;
  enemyUnionName: string | null;
  enemyTitleName: string | null;
  enemyTitleId: number | null;
  city: string | null;
}
export interface ConsortiumRecordTemp {
  enmyNickname: string;
  killTalentCount: number;
  score: number;
  lastupdatetime: number;
  enmyUserId: number;
  enemyTitleId: number;
  isFight: boolean;
  enemyTitleName: string | null;
  attackType: number | null;
  headUrl: string | null;
  unionName: string | null;
  city: string | null;
}
export interface ConsortiumEnemyTemp {
  enmyUserId: number;
  enmyNickname: string;
  enmyScore: number;
  lastupdatetime: number;
  enemyTitleId: number;
  enemyTitleName: string | null;
  headUrl: string | null;
  unionName: string | null;
  city: string | null;
}
export interface ConsortiumBattleArrayTemp {
  talentIds: number[];
}
export interface smPlayerData {
  playerId: number;
  playerName: string | null;
  sex: number | null;
  headUrl: string | null;
  diamond: number | null;
  gold: string | null;
  lv: number | null;
  exp: number | null;
  rank: number | null;
  titleId: string | null;
  heartNum: number | null;
  mansionLevel: number | null;
  goldSpeed: string | null;
  isExist: boolean | null;
  zangTime: number | null;
  unionName: string | null;
  registerTime: number | null;
  city: string | null;
  titleName: string | null;
  titleId1: number | null;
  vipLevel: number | null;
  flag: number | null;
}
export interface smOtherPlayerInfo {
  playerData: smPlayerData | null;
  buildList: buildingTemp[];
  talentList: TalentTemp[];
  vehicleList: VehicleTemp[];
  romorList: WishRumorTemp[];
}
export interface attriuteTemp {
  key: number;
  value: string;
}
export interface playerSimpleTemp {
  playerId: number;
  playerName: string;
  headUrl: string | null;
  isOnline: boolean | null;
  isZaned: boolean | null;
  pos: string | null;
  isApplyed: boolean | null;
  npcType: number | null;
  unionName: string | null;
  titleId: number | null;
  titleName: string | null;
  city: string | null;
}
export interface WishRumorTemp {
  operType: number;
  userid: number;
  nickname: string;
  lastupdatetime: number;
  titleId: number | null;
  titleName: string | null;
  headUrl: string | null;
  unionName: string | null;
  city: string | null;
}
export interface FriendTemp {
  playerId: number;
  playerName: string | null;
  sex: number | null;
  headUrl: string | null;
  titleId: number | null;
  titleName: string | null;
  isExist: boolean | null;
  zangTime: number | null;
  unionName: string | null;
  city: string | null;
  lastLoginTime: number | null;
  cohesion: number | null;
}
export interface talkTemp {
  sendId: number;
  sendName: string;
  content: string;
  sendTime: number;
  headUrl: string | null;
  receiveId: number;
  ranks: string | null;
  vipLevel: number | null;
  type: number | null;
  tableId: number | null;
}
export interface smSyncWorldTalk {
  type: number;
  sendId: number | null;
  sendName: string | null;
  headUrl: string | null;
  content: string | null;
  sendTime: number;
  ranks: string | null;
  titleId: number | null;
  titleName: string | null;
  unionName: string | null;
  city: string | null;
  vipLevel: number | null;
}
export interface mailTemp {
  mesId: number;
  content: string;
  time: number;
  sendPlayerId: number;
  sendPlayerName: string;
  prizeStr: string | null;
  readState: number | null;
  getState: number | null;
  typeId: number | null;
  title: string | null;
  pos: string | null;
  readTime: number | null;
  operateId: number | null;
  stickState: number | null;
}
export interface mesSettingTemp {
  type: number;
  set: boolean;
}
export interface itemTemp {
  itemId: number;
  itemType: number | null;
  num: number | null;
  isExist: boolean;
}
export interface shopGoodTemp {
  goodId: number;
  doubleState: number;
}
export interface smBuyShopCountTemp {
  shopId: number;
  count: number;
}
export interface cmGetCardAward {
  cardType: number;
}
export interface smGetCardAward {
  ret: number;
  cardType: number | null;
  cardGetTime: number | null;
}
export interface achievementTemp {
  achievementId: number;
  param1: string | null;
  param2: string | null;
  param3: string | null;
  param4: string | null;
  state: number;
}
export interface cmGetTaskIntegal {
  index: number;
}
export interface smGetTaskIntegal {
  ret: number;
}
export interface activityTemp {
  activityId: number;
  list: activityConditionTemp[];
}
export interface activityConditionTemp {
  conditionId: number;
  value: string;
  isGetReward: boolean;
  startTime: number | null;
}
export interface activityDBTemp {
  activityId: number;
  activityName: string;
  activityType: number;
  childType: number;
  getWay: number;
  description: string;
  rewardDesc: string;
  beginTime: string;
  endTime: string;
  beginShowTime: string;
  endShowTime: string;
  icon: string;
  pic: string;
  conditionalText: string;
  unit: string;
}
export interface activityConditionDBTemp {
  conditionId: number;
  activityId: number;
  titie: string;
  type: number;
  reward: string;
  param1: string;
  param2: string;
  param3: string;
}
export interface PersionnalAttriTemp {
  name: string;
  headUrl: string;
  attri: string;
}
export interface rankListTemp {
  rankList: rankTemp[];
}
export interface rankTemp {
  playerId: number;
  playerName: string;
  headUrl: string | null;
  headType: number | null;
  totalAsset: string | null;
  titleId: number | null;
  titleName: string | null;
  unionName: string | null;
  city: string | null;
}
export interface CrossRankListTemp {
  rankList: CrossRankTemp[];
}
export interface CrossRankTemp {
  serverId: number;
  playerId: number;
  playerName: string;
  headUrl: string | null;
  headType: number | null;
  totalAsset: string | null;
  titleId: number | null;
  titleName: string | null;
  unionName: string | null;
  city: string | null;
}
export interface cmRankWorship {
  type: number;
}
export interface smRankWorship {
  ret: number;
  nickname: string | null;
  gold: number | null;
  worshipTimes: number | null;
  titleId: number | null;
  titleName: string | null;
  headUrl: string | null;
}
export interface unionActivityRankListTemp {
  rankList: unionActivityRankTemp[];
}
export interface unionActivityRankTemp {
  unionId: number;
  unionName: string;
  masterName: string | null;
  experience: number;
  totalAsset: string | null;
}
export interface UnionRankListTemp {
  worldRanks: UnionRankTemp[];
}
export interface UnionRankTemp {
  unionId: number;
  unionName: string;
  masterName: string | null;
  totalEarnMoney: string | null;
  currentPeopleCount: number | null;
  exp: number | null;
}
export interface CrossUnionRankListTemp {
  rankList: CrossUnionRankTemp[];
}
export interface CrossUnionRankTemp {
  serverId: number;
  unionId: number;
  unionName: string;
  masterName: string | null;
  totalEarnMoney: string | null;
  currentPeopleCount: number | null;
  exp: number | null;
}
export interface HallOfFameTemp {
  fameType: number;
  fameList: FameTemp[];
}
export interface FameTemp {
  playerId: number;
  playerName: string;
  headUrl: string | null;
  totalAsset: string | null;
  titleId: number | null;
  titleName: string | null;
  unionName: string | null;
  city: string | null;
  enterTime: number;
  likeValue: number;
  talentId: number | null;
  vehicleTypeId: number | null;
  vehicleLevel: number | null;
}
export interface UnionTemp {
  unionId: number;
  unionName: string;
  outNotice: string;
  innerNotice: string;
  lv: number;
  experience: number;
  ownerId: number;
  ownerNickName: string;
  weiXin: string;
  qqMessage: string;
  currentPeopleCount: number;
  isAllowRandomJoin: boolean;
  totalEarnGold: string;
  wealth: number;
  exist: boolean;
}
export interface UnionMemberTemp {
  unionId: number;
  userId: number | null;
  nickName: string | null;
  headUrl: string | null;
  goldSpeed: string | null;
  position: number | null;
  constructID: number | null;
  lastBuildingTime: number | null;
  contribution: number | null;
  totalContribution: number | null;
  totalBuildingMoney: string | null;
  buildingTimes: number | null;
  titleId: number | null;
  titleName: string | null;
  quitTime: number | null;
}
export interface UnionJoinTemp {
  userId: number | null;
  nickName: string | null;
  headUrl: string | null;
  goldSpeed: string | null;
  titleId: number | null;
  titleName: string | null;
  exist: boolean;
}
export interface UnionNoticeTemp {
  userId: number | null;
  nickName: string | null;
  type: number | null;
  enterTime: number | null;
  content: string | null;
}
export interface UnionBuildingTemp {
  buildingId: number;
  exp: number;
  lv: number;
}
export interface UnionBossTemp {
  bossId: number;
  isOpen: number;
  remainBlood: number;
  resetTimes: number;
}
export interface UnionBossDamageTemp {
  userId: number;
  nickName: string | null;
  titleId: number | null;
  titlename: string | null;
  headIcon: string | null;
  damage: number | null;
  kill: number | null;
  time: number | null;
  talentList: number[];
  position: number | null;
}
export interface UnionBossDamageRankTemp {
  userId: number;
  nickName: string | null;
  titleId: number | null;
  titlename: string | null;
  headIcon: string | null;
  damage: number | null;
  position: number | null;
}
export interface UnionPartyUserTemp {
  userId: number;
  playerName: string;
  headUrl: string;
  pos: number;
}
export interface UnionFightTalentListTemp {
  selfTalentList: UnionFightTalentTemp[];
  enemyTalentList: UnionFightTalentTemp[];
}
export interface UnionFightTalentTemp {
  playerName: string;
  position: number;
  talentId: number;
  talentStar: number | null;
  vehicleTypeId: number;
  vehicleLv: number | null;
  itemType: number | null;
  maxHp: number;
}
export interface UnionFightTalentInfoTemp {
  playerId: number;
  nickName: string;
  talentId: number;
  attr: number;
  position: number;
  bookType: number;
}
export interface classAllTemp {
  classid: number;
  count: number;
  isReward: number;
  isSignUped: boolean;
}
export interface classSignUpTemp {
  uid: number;
  name: string | null;
  fig: string | null;
  titleId: number | null;
  titleName: string | null;
  talentIdList: number[];
  talentAbilityList: number[];
}
export interface ForumTemp {
  createUid: number;
  name: string | null;
  fig: string | null;
  titleId: number | null;
  titleName: string | null;
  endTs: number;
  member: ForumMemberTemp[];
  dynamic: ForumDynamicTemp[];
  strongestTalentId: number | null;
}
export interface ForumMemberTemp {
  pos: number;
  member: number;
  joinTs: number;
  vipEndTs: number;
  name: string | null;
  fig: string | null;
  titleId: number | null;
  titleName: string | null;
  goldSpeed: string | null;
  strongestTalentId: number | null;
}
export interface ForumDynamicTemp {
  ts: number;
  type: number;
  param1: string;
  param2: string;
}
export interface ForumRewardTemp {
  time: number;
  type: number;
  param1: number | null;
  param2: string | null;
  isChairman: number;
  addForumExp: number;
}
export interface ForumSkillTemp {
  skillid: number;
  level: number;
}
export interface EventListTemp {
  eventList: number[];
  nextAddBuildEventTs: number;
  curDayRemainAddBuildCnt: number;
  nextAddPersonEventTs: number;
  curDayRemainAddPersonCnt: number;
}
export interface PartyTemp {
  mainParty: PartyMainTemp;
  list: SeatTemp[];
}
export interface PartyMainTemp {
  tableId: number;
  tableType: number;
  masterId: number;
  flag: string;
  name: string;
  titleId: number;
  titleName: string;
  endTs: number;
  member: number;
  union: string;
  city: string;
}
export interface SeatTemp {
  userId: number;
  name: string;
  talentId: number;
  attr: number;
  score: number;
}
export interface OpenPartyTemp {
  endTs: number;
  list: SeatTemp[];
}
export interface JoinPartyTemp {
  mainParty: PartyMainTemp;
  talentId: number;
  score: number;
  attr: number;
}
export interface WorldBossTemp {
  bossId: number;
  curBlood: number;
}
export interface TargetTemp {
  id: number;
  value: string | null;
  targetEndTs: number | null;
  systemEndTs: number | null;
}
export interface BoxTemp {
  id: number;
  value: string;
  isReward: boolean;
}
export interface cmLogin {
  playerId: number;
  password: string;
  clientType: number;
  friendId: number;
  latitude: string | null;
  longitude: string | null;
  ip: string | null;
  clientVer: number | null;
  deviceModel: string | null;
  deviceId: string | null;
  networkType: string | null;
  macAddress: string | null;
  packageId: string | null;
  urlId: string | null;
}
export interface smLogin {
  ret: number;
  clientVer: number | null;
  QQNumberDB: string | null;
  vipRechargeNumber: string | null;
  vipWChatNumber: string | null;
}
export interface smPlayerOfflineAward {
  offlineTime: number;
  goldCount: string;
}
export interface cmSetHeadUrl {
  headUrl: string;
}
export interface smSetHeadUrl {
  ret: number;
  headUrl: string | null;
  chargeHeadUrlTime: number | null;
}
export type cmPing = Record<never, never>;
export interface smPing {
  time: number;
}
export interface cmChangeName {
  name: string;
}
export interface smChangeName {
  ret: number;
  name: string | null;
}
export interface smServerStopNotice {
  content: string;
}
export interface cmTaskShare {
  type: number;
}
export interface smTaskShare {
  ret: number;
}
export interface smSyncTaskShare {
  shareRewardTime: number;
}
export type cmGetTaskShare = Record<never, never>;
export interface smGetTaskShare {
  ret: number;
  shareRewardTime: number;
}
export interface cmBuyGoods {
  goodId: number;
  num: number;
}
export interface smBuyGoods {
  ret: number;
  goodId: number | null;
}
export type cmGetShopDatas = Record<never, never>;
export interface smGetShopDatas {
  shopDatas: shopGoodTemp[];
}
export interface smSyncShopDatas {
  shopDatas: shopGoodTemp[];
}
export interface smGetGiftInfo {
  type: number;
  bought: string | null;
}
export interface cmBuyGift {
  itemId: number | null;
  all: boolean | null;
}
export interface smBuyGift {
  ret: number;
}
export interface smUserBuyShopCountList {
  list: smBuyShopCountTemp[];
}
export interface cmBuyAndUseItem {
  goodId: number;
  num: number;
  param1: number;
}
export interface smBuyAndUseItem {
  ret: number;
  goodId: number;
  gift: string;
}
export type cmGetAchievementDatas = Record<never, never>;
export interface smGetAchievementDatas {
  achievements: achievementTemp[];
}
export interface smSyncAchievementDatas {
  achievements: achievementTemp[];
}
export interface cmGetAchievementAward {
  achievementId: number;
  isAd: boolean | null;
}
export interface smGetAchievementAward {
  ret: number;
  achievementId: number | null;
  achievement: achievementTemp | null;
  isAd: boolean | null;
}
export interface smSyncActivityValue {
  integal: number;
  rewadIndex: number[];
}
export interface smActivityList {
  list: activityTemp[];
  dbList: activityDBTemp[];
  acdbList: activityConditionDBTemp[];
}
export interface smSyncActivityList {
  list: activityTemp[];
}
export interface cmActivityGetReward {
  activityId: number;
  conditionId: number;
}
export interface smActivityGetReward {
  ret: number;
  isPresidentReward: boolean | null;
}
export interface cmCoversionReward {
  code: string;
}
export interface smCoversionReward {
  ret: number;
  reward: string | null;
}
export interface smSyncSevenValue {
  integal: number;
  rewadIndex: number[];
  starSevenActivityTime: number | null;
}
export interface cmGetPlayerUnionActivityAttri {
  unionId: number;
  unionName: string;
  actId: number;
}
export interface smGetPlayerUnionActivityAttri {
  list: PersionnalAttriTemp[];
}
export interface cmGetMonthCardReward {
  activityId: number;
  conditionId: number;
}
export interface smGetMonthCardReward {
  ret: number;
}
export interface smAttriuteArr {
  attrs: attriuteTemp[];
}
export interface cmOtherPlayerInfo {
  playerId: number;
  type: number;
}
export interface cmGuide {
  id: number;
}
export interface smGuide {
  ret: number;
  rewards: string | null;
}
export interface smSyncGoldSpeed {
  totalGold: string;
  goldSpeed: string;
}
export interface smPlayerOtherData {
  weekCardEndTime: number;
  lastGetWeekCardTime: number;
  lifelongCardEndTime: number;
  lastGetLifelongCardTime: number;
  worshipTimes: number;
  lastGetRumorCardTime: number;
  totalInvestemntTimes: number;
  totalCooperationTimes: number;
  totalCooperationGoldSpeed: string;
  mansionLevel: number;
  consortiumRankGetRewardTime: number;
  likeTimes: number;
  systemOpenId: number;
  talentExp: string;
  goldSpeedAddEndTime: number;
  goldSpeedAddValue: number;
  finance: string | null;
  talentSkillPoint: string | null;
  identityId: number | null;
  identityGetRewardTime: number | null;
  country: string | null;
  provincial: string | null;
  city: string | null;
  zhou: string | null;
  consortiumCurrency: string | null;
  looseMoneyTime: number | null;
  looseMoneyReward: string | null;
  luckValue: number | null;
  rechargeValue: number | null;
  chargeHeadUrlTime: number | null;
  forbiddenSpeakTime: number | null;
  universityFlag: number | null;
  forumExp: number | null;
  identityFundEndTime: number | null;
  loginFundEndTime: number | null;
  businessCoin: number | null;
  isBuyedThreeGif: boolean | null;
  isRewardThreeGif: boolean | null;
  monthCardEndTime: number | null;
  lastGetMonthCardTime: number | null;
}
export interface smUpdateIdentity {
  ret: number;
  identityId: number | null;
}
export interface smIdentityGetReward {
  ret: number;
  identityGetRewardTime: number | null;
}
export interface smWishRumorList {
  list: WishRumorTemp[];
}
export interface smLooseMoney {
  ret: number;
  looseMoneyTime: number;
}
export interface smSyncLooseMoney {
  vehicleListId: number;
  playerId: number;
  playerName: string;
  headUrl: string;
  titleId: number;
  titleName: string;
  list: VehicleTemp[];
}
export interface cmGetLooseMoneyReward {
  vehicleListId: number;
}
export interface smGetLooseMoneyReward {
  ret: number;
  reward: string;
}
export interface smNoticeVehicleCome {
  playerNum: number;
  reward: string;
}
export interface cmLookVehicle {
  playerId: number;
}
export interface smLookVehicle {
  playerName: string;
  list: VehicleTemp[];
}
export interface cmLuckDraw {
  drawType: number;
}
export interface smLuckDraw {
  ret: number;
  rewards: string | null;
  luckValue: number | null;
}
export type cmActDiamondSpin = Record<never, never>;
export interface smActDiamondSpin {
  ret: number;
  result: string | null;
  reward: string | null;
}
export interface smSysNotice {
  content: string;
}
export interface smSyncNoticeShowUi {
  ret: number | null;
  titleStr: string | null;
  prizeStr: string | null;
}
export type cmGetFirstChargeReward = Record<never, never>;
export interface smGetFirstChargeReward {
  ret: number;
  rewardState: number;
}
export interface playerDataTemp {
  playerId: number;
  playerName: string | null;
  sex: number | null;
  headUrl: string | null;
  diamond: number | null;
  gold: string | null;
  lv: number | null;
  exp: number | null;
  rank: number | null;
  titleId: string | null;
}
export interface smBuildingList {
  buildList: buildingTemp[];
}
export interface cmUnlockBuild {
  buildingId: number;
}
export interface smUnlockBuild {
  ret: number;
  building: buildingTemp | null;
}
export interface cmUpdateBuild {
  buildingId: number;
}
export interface smUpdateBuild {
  ret: number;
  building: buildingTemp | null;
}
export interface cmRecruitStaff {
  buildingId: number;
  staffCount: number | null;
}
export interface smRecruitStaff {
  ret: number;
  building: buildingTemp | null;
}
export interface smBuildingManagerList {
  buildMangerList: buildingNanagerTemp[];
}
export interface cmUpdateBuildingManager {
  buildMangerId: number;
}
export interface smUpdateBuildingManager {
  ret: number;
  buildManager: buildingNanagerTemp | null;
}
export interface cmRecevGold {
  recevNum: number;
  critNum: number;
  goldNum: number;
}
export interface smRecevGold {
  ret: number;
}
export interface smHouseLevelUp {
  ret: number;
  mansionLevel: number;
}
export interface smGetRumorCard {
  ret: number;
  count: number | null;
  lastGetRumorCardTime: number | null;
}
export interface cmBuildConstitute {
  buildingId: number;
  talentIds: number[];
  operate: number;
}
export interface smBuildConstitute {
  ret: number;
  building: buildingTemp | null;
}
export interface smSyncBuildingList {
  buildList: buildingTemp[];
}
export interface smInvestList {
  list: investmentTemp[];
}
export type cmAddInvestTeam = Record<never, never>;
export interface smAddInvestTeam {
  ret: number;
  investment: investmentTemp | null;
}
export interface cmInventCompany {
  index: number;
  addGold: string | null;
}
export interface smInventCompany {
  ret: number;
  investment: investmentTemp | null;
}
export interface cmRenameCompany {
  index: number;
  name: string;
}
export interface smRenameCompany {
  ret: number;
  investment: investmentTemp | null;
}
export interface cmGetInventAward {
  index: number;
  name: string;
}
export interface smGetInventAward {
  ret: number;
  investment: investmentTemp | null;
}
export interface cmInvestUpdate {
  index: number;
}
export interface smInvestUpdate {
  ret: number;
  investment: investmentTemp | null;
}
export interface smSyncInvestment {
  investment: investmentTemp;
}
export interface smInvestmentLevelList {
  list: investmentLevelTemp[];
}
export interface cmInvestmentLevelUp {
  investmentId: number;
}
export interface smInvestmentLevelUp {
  ret: number;
  investmentId: number;
  level: number;
}
export interface cmInvestmentLevelAddTalent {
  investmentId: number;
  talentId: number;
  operate: number;
}
export interface smInvestmentLevelAddTalent {
  ret: number;
  investment: investmentLevelTemp | null;
}
export interface smCooperationInfo {
  cooperations: CooperationTemp[];
  strategicId: number;
}
export interface cmCooperationPublish {
  ids: number[];
  oppsitePlayerName: string | null;
}
export interface smCooperationPublish {
  ret: number;
  cooperations: CooperationTemp[];
}
export interface cmCooperationAgree {
  myCooperationId: number;
  oppositeCooperationId: number;
  oppositeUserId: number;
  isAgree: boolean;
  type: number;
  oppositeGrade: number;
}
export interface smCooperationAgree {
  ret: number;
  cooperation: CooperationTemp | null;
}
export interface cmCooperationRefresh {
  grade: number;
  cooperationType: number;
}
export interface smCooperationRefresh {
  cooperations: CooperationTemp[];
}
export interface cmCooperationUpgrade {
  consumeStr: string;
}
export interface smCooperationUpgrade {
  ret: number;
  strageryid: number | null;
}
export interface cmCooperationCompose {
  goodId: number;
  type: number;
  count: number;
}
export interface smCooperationCompose {
  ret: number;
}
export interface smSyncCooperationInfo {
  cooperation: CooperationTemp;
}
export interface smCooperationRequestList {
  cooperations: CooperationTemp[];
}
export interface smCooperationHaveNewRequest {
  ret: number | null;
}
export interface smFriendCohesion {
  playerId: number;
  cohesion: number;
}
export interface recevStoreGoldTemp {
  pos: number;
  gold: number;
}
export interface smDepotData {
  items: itemTemp[];
}
export interface smSyncItemData {
  items: itemTemp[];
}
export interface cmUseItem {
  itemId: number;
  itemNum: number;
  param1: number;
}
export interface smUseItem {
  ret: number;
  attrType: number;
  attrValue: number;
  itemType: number | null;
  itemNum: number | null;
  reward: string | null;
}
export interface cmOpenItemGift {
  itemId: number;
  itemNum: number;
}
export interface smOpenItemGift {
  ret: number;
  gift: string;
}
export interface cmItemCompose {
  goodId: number;
  count: number | null;
}
export interface smItemCompose {
  ret: number;
}
export interface cmPlayerRanks {
  type: number;
}
export interface smPlayerRanks {
  worldRanks: rankListTemp;
  myRank: number;
  type: number;
  value: string | null;
}
export interface smRankUpTip {
  type: number;
  curRank: number;
  upNum: number;
}
export interface smUnionRankList {
  unionList: UnionRankListTemp;
  myRank: number;
}
export interface cmUnionActivityRanks {
  type: number;
}
export interface smUnionActivityRanks {
  worldRanks: unionActivityRankListTemp;
  myRank: number;
  type: number;
  value: string | null;
}
export type cmGetOnline = Record<never, never>;
export interface smGetOnline {
  playerIds: number[];
}
export interface cmGetTalkHistory {
  playerId: number;
}
export interface smGetTalkHistory {
  talks: talkTemp[];
}
export interface cmSendTalk {
  talk: talkTemp;
}
export interface smSendTalk {
  ret: number;
}
export interface smSynTalk {
  talk: talkTemp;
}
export interface cmDianzan {
  playerId: number;
}
export interface smDianzan {
  ret: number;
}
export interface cmSearchPlayer {
  searchStr: string;
  row: number;
  page: number;
}
export interface smSearchPlayer {
  players: playerSimpleTemp[];
}
export interface cmAddFriend {
  playerId: number;
}
export interface smAddFriend {
  ret: number;
}
export interface cmDelFriend {
  playerId: number;
}
export interface smDelFriend {
  ret: number;
}
export interface cmSendWorldTalk {
  content: string;
  type: number | null;
  partyId: number | null;
}
export interface smSendWorldTalk {
  ret: number;
}
export type cmGetFriendList = Record<never, never>;
export interface smGetFriendList {
  friends: FriendTemp[];
}
export interface smSyncFriend {
  friend: FriendTemp;
}
export interface cmApplyDeal {
  playerId: number;
  isAgree: boolean;
}
export interface smApplyDeal {
  ret: number;
}
export interface smGetApplyList {
  players: FriendTemp[];
}
export interface smSyncApply {
  player: FriendTemp;
}
export type cmGetApplyOnline = Record<never, never>;
export interface smGetApplyOnline {
  playerIds: number[];
}
export type cmAddAllRecomment = Record<never, never>;
export interface smAddAllRecomment {
  ret: number;
  playerIds: number[];
}
export type cmGetRecommentList = Record<never, never>;
export interface smGetRecommentList {
  players: playerSimpleTemp[];
}
export type cmRecommentChange = Record<never, never>;
export interface smRecommentChange {
  ret: number;
  players: playerSimpleTemp[];
}
export interface smInitWorldTalkList {
  list: smSyncWorldTalk[];
}
export interface smGetNotReadChatUser {
  playerIds: number[];
}
export interface cmSendFriendTalk {
  playerId: number;
}
export interface smSendFriendTalk {
  talkList: talkTemp[];
}
export interface cmMarkFriendRead {
  playerId: number;
}
export type cmGetMesAndMail = Record<never, never>;
export interface smGetMesAndMail {
  mess: mailTemp[];
  mails: mailTemp[];
}
export interface cmMesSetting {
  setting: mesSettingTemp[];
}
export interface smMesSetting {
  ret: number;
}
export interface cmSetMailGeted {
  mailId: number;
}
export interface smSetMailGeted {
  ret: number;
}
export interface cmDelMesOrMail {
  type: number;
}
export interface smDelMesOrMail {
  ret: number;
}
export interface cmSetReaded {
  type: number;
  mesId: number;
}
export interface smSetReaded {
  ret: number;
}
export type cmGetMesSetting = Record<never, never>;
export interface smGetMesSetting {
  setting: mesSettingTemp[];
}
export type cmSetMailAllGeted = Record<never, never>;
export interface smSetMailAllGeted {
  ret: number;
  mesIds: number[];
}
export type cmGetAwardSend = Record<never, never>;
export interface smGetAwardSend {
  ret: number;
  reward: string | null;
}
export interface smTalentList {
  list: TalentTemp[];
}
export interface cmTalentLevelUp {
  talentId: number;
  times: number | null;
}
export interface smTalentLevelUp {
  ret: number;
  talent: TalentTemp | null;
}
export interface cmTalentStarUp {
  talentId: number;
}
export interface smTalentStarUp {
  ret: number;
  talent: TalentTemp | null;
}
export interface smSyncTalentList {
  list: TalentTemp[];
}
export interface cmTalentSkillUpdate {
  talentId: number;
  skillPos: number;
}
export interface smTalentSkillUpdate {
  ret: number;
  talentId: number | null;
  skillPos: number | null;
  lv: number | null;
}
export interface cmTalentEquipVehicle {
  talentId: number;
  vehicleId: number;
}
export interface smTalentEquipVehicle {
  ret: number;
  vt: VehicleTemp | null;
}
export interface smRichAreaRankList {
  list: RichAreaRankTemp[];
  isFirstMsg: boolean | null;
}
export interface cmRobRichArea {
  richareaId: number;
  talentIds: number[];
  enemyUserId: number;
}
export interface smRobRichArea {
  ret: number;
  winId: number | null;
  fightMsgs: FinanceFightDetailListTemp[];
  enemyTalentList: TalentTemp[];
  richAreaRank: RichAreaRankTemp | null;
  vehicleList: VehicleTemp[];
  playerName: string | null;
  unionName: string | null;
}
export interface smRichAreaGetReward {
  ret: number;
  totalMoney: number;
  getRewardTime: number;
}
export interface cmRulloutRichArea {
  id: number;
}
export interface smRulloutRichArea {
  ret: number;
  totalMoney: number | null;
}
export interface smRichAreaFightRecordList {
  list: RichAreaFightRecordTemp[];
  newRecord: number | null;
}
export interface smRichHavePlayerIds {
  richId: number[];
}
export interface smMyRichData {
  list: RichAreaRankTemp[];
}
export interface smRichStationPlayerNum {
  rids: number[];
}
export interface cmGetRichStationData {
  startId: number;
  endId: number;
}
export interface smGetRichStationData {
  startId: number;
  list: RichAreaRankTemp[];
}
export interface cmGetRichPlayerData {
  playerId: number;
}
export interface smGetRichPlayerData {
  playerId: number;
  list: RichAreaRankTemp[];
}
export interface smSelfRichAreaData {
  list: SelfRichAreaDataTemp[];
}
export interface cmSelfRichAreaSitting {
  seatId: number;
  talentId: number[];
}
export interface smSelfRichAreaSitting {
  ret: number;
  richAreaData: SelfRichAreaDataTemp | null;
}
export interface cmSelfRulloutRichArea {
  seatId: number;
}
export interface smSelfRulloutRichArea {
  ret: number;
  totalMoney: number | null;
  richAreaData: SelfRichAreaDataTemp | null;
}
export interface smReadAreaReport {
  ret: number;
}
export interface smMissionInfo {
  missionPassId: number | null;
  missionRemoveBlood: string | null;
}
export interface smMissionBattle {
  ret: number;
  missionPassId: number | null;
  missionRemoveBlood: string | null;
  removeMoney: string | null;
}
export interface smVehicleList {
  list: VehicleTemp[];
}
export interface cmVehicleModifyData {
  vehicleId: number;
  pos: number;
  customModify: boolean | null;
}
export interface smVehicleModifyData {
  ret: number;
  vehicleId: number | null;
  skillId: number | null;
  value: number | null;
  pos: number | null;
  modifyTimes: number | null;
}
export interface cmVehicleModifyAgree {
  vehicleId: number;
  pos: number;
  isAgree: boolean;
}
export interface smVehicleModifyAgree {
  ret: number;
}
export interface cmVehicleDestroy {
  vehicleId: number;
}
export interface smVehicleDestroy {
  ret: number;
  vehicleId: number | null;
  rewards: string | null;
}
export interface cmVehicleUseItem {
  vehicleId: number;
  itemNum: number;
  param1: number;
}
export interface smVehicleUseItem {
  ret: number;
}
export interface cmVehicleSkillExtend {
  vehicleId: number;
}
export interface smVehicleSkillExtend {
  ret: number;
}
export interface syncTalentList {
  list: TalentTemp[];
}
export interface smSyncVehicle {
  vt: VehicleTemp;
}
export interface smConsortiumInfo {
  consortium: ConsortiumTemp;
  notice: ConsortiumNoticeTemp | null;
  baList: ConsortiumBattleArrayTemp[];
}
export interface cmConsortiumBuyBuff {
  buyTimes: number;
}
export interface smConsortiumBuyBuff {
  ret: number;
  buyBuffTimes: number | null;
}
export interface smConsortiumNotice {
  list: ConsortiumNoticeTemp[];
}
export interface smConsortiumRecordList {
  recordlist: ConsortiumRecordTemp[];
  enemylist: ConsortiumEnemyTemp[];
}
export interface smConsortiumFight {
  ret: number;
  consortium: ConsortiumTemp | null;
  fightMsgs: FinanceFightDetailListTemp[];
  enemyTalentList: TalentTemp[];
  vehicleList: VehicleTemp[];
  addScore: number | null;
  reward: string | null;
  killTalentCount: number | null;
  talentIdList: number[];
}
export interface cmConsortiumPrepare {
  talentIds: number[];
  fightUserId: number;
  attackType: number;
  recordTime: number | null;
}
export interface smConsortiumPrepare {
  ret: number;
  consortium: ConsortiumTemp | null;
}
export interface cmAddConsortiumBattleArray {
  pos: number;
  talentIds: number[];
}
export interface smAddConsortiumBattleArray {
  ret: number;
  pos: number | null;
  talentIds: number[];
}
export interface smUnionAll {
  union: UnionTemp | null;
  buildingList: UnionBuildingTemp[];
  memberList: UnionMemberTemp[];
  type: number | null;
  unionQuitTime: number | null;
}
export interface cmUnionCreate {
  name: string;
  weixin: string;
  qq: string;
  outNotice: string;
  isAllowRandomJoin: boolean;
}
export interface smUnionCreate {
  ret: number;
}
export interface cmUnionConstruction {
  constructionId: number;
}
export interface smUnionConstruction {
  ret: number;
}
export interface cmUnionBuilding {
  buildingId: number;
}
export interface smUnionBuilding {
  ret: number;
  building: UnionBuildingTemp | null;
}
export interface smUnionDelete {
  ret: number;
  unionMessage: UnionTemp | null;
}
export interface cmUnionHandelRequest {
  isOneKey: number | null;
  userId: number | null;
  isAgree: boolean;
}
export interface smUnionHandelRequest {
  ret: number;
}
export interface cmUnionJoin {
  unionId: number;
}
export interface smUnionJoin {
  ret: number;
}
export interface cmUnionKickPlayer {
  userId: number;
}
export interface smUnionKickPlayer {
  ret: number;
}
export interface cmUnionModify {
  name: string;
  weixin: string;
  qq: string;
  outNotice: string;
  isAllowRandomJoin: boolean;
  innerNotice: string;
}
export interface smUnionModify {
  ret: number;
  union: UnionTemp | null;
}
export interface cmUnionPositionSet {
  userId: number;
  position: number;
}
export interface smUnionPositionSet {
  ret: number;
  member: UnionMemberTemp | null;
}
export interface smUnionQuit {
  ret: number;
}
export interface cmUnionSearch {
  unionName: string;
}
export interface smUnionSearch {
  ret: number;
  union: UnionTemp | null;
  memberList: UnionMemberTemp[];
}
export interface smUnionJoinList {
  list: UnionJoinTemp[];
}
export interface smSyncJoinList {
  list: UnionJoinTemp[];
}
export interface smUnionNoticeList {
  noticeList: UnionNoticeTemp[];
}
export interface smSyncSelfMember {
  member: UnionMemberTemp | null;
}
export interface smGetUnionNotice {
  list: smSyncWorldTalk[];
}
export interface cmUnionBuildingUpdate {
  buildingId: number;
}
export interface smUnionBuildingUpdate {
  ret: number;
  building: UnionBuildingTemp | null;
}
export interface smUnionBossList {
  ret: number;
  unionBossList: UnionBossTemp[];
}
export interface cmOpenBoss {
  bossId: number;
  type: number;
}
export interface smOpenBoss {
  ret: number;
}
export interface cmAttackUnionBoss {
  bossId: number;
  talentIdList: number[];
}
export interface smAttackUnionBoss {
  ret: number;
  isKill: number | null;
  realDamage: number | null;
}
export interface cmUnionBossAttackRecord {
  bossId: number;
}
export interface smUnionBossAttackRecord {
  ret: number;
  damageRecord: UnionBossDamageList | null;
}
export interface UnionBossDamageList {
  damageList: UnionBossDamageTemp[];
}
export interface cmUnionBossDamageRank {
  bossId: number;
}
export interface smUnionBossDamageRank {
  ret: number;
  rank: UnionBossDamageRank | null;
}
export interface UnionBossDamageRank {
  damageList: UnionBossDamageRankTemp[];
}
export interface cmUnionBossReset {
  bossId: number;
  type: number;
}
export interface smUnionBossReset {
  ret: number;
}
export interface ConsortiumRankTemp {
  userId: number;
  nickName: string;
  turnTimes: number;
  headUrl: string;
}
export interface smConsortiumRank {
  list: ConsortiumRankTemp[];
}
export interface smConsortiumGetRankAward {
  ret: number;
}
export type cmConsortiumFight = Record<never, never>;
export interface UnionBossResetResp {
  ret: number;
}
export interface cmTalentLearn {
  talentId: number;
  investmentId: number;
  holeNumber: number | null;
}
export interface smTalentLearn {
  ret: number;
}
export interface cmGetTalentLearnReward {
  investmentId: number;
  holeNumber: number | null;
}
export interface smGetTalentLearnReward {
  ret: number;
  talentids: number[];
  site: TalentLearnSiteTemp | null;
}
export interface cmUpgradeTalentLearnSite {
  investmentId: number;
}
export interface smUpgradeTalentLearnSite {
  ret: number;
  site: TalentLearnSiteTemp | null;
}
export interface smTalentLearnSiteList {
  siteList: TalentLearnSiteTemp[];
}
export interface cmTalentLearnOpenHole {
  investmentId: number;
  holeNumber: number | null;
}
export interface smTalentLearnOpenHole {
  ret: number;
  site: TalentLearnSiteTemp | null;
}
export interface cmTalentMultiLearn {
  learnInfo: TalentLearmTemp[];
  investmentId: number;
}
export interface smTalentMultiLearn {
  ret: number;
  site: TalentLearnSiteTemp | null;
}
export interface cmAttackBussinessBoss {
  id: number;
}
export interface smAttackBussinessBoss {
  ret: number;
}
export interface smGetBussinessBossReward {
  ret: number;
}
export interface smGetBussinessBossPassReward {
  ret: number;
}
export interface smBussinessBoss {
  bussinessBossUnlockId: number | null;
  bussinessBossRemainChallengeTimes: number | null;
  bussinessBossTodayChallengeTimes: number | null;
  bussinessBossScore: number | null;
  bussinessBossLastRecoverTime: number | null;
  bussinessBossRewardId: number | null;
  bussinessBossFirstKillId: number | null;
  bussinessBossPassRewardId: number | null;
}
export interface smNewViewRecordOrPaper {
  records: number | null;
  papers: number | null;
}
export interface smTalentInConsortium {
  list: TalentInConsortiumTemp[];
}
export interface smTalentInChallenge {
  list: TalentInChallengeTemp[];
}
export interface smSyncSignIn {
  signRewardDay: number;
  signCompletedDay: number;
  signGetGiftDay: number;
}
export interface smGetSignReward {
  ret: number;
}
export interface smGetGiftDay {
  ret: number;
}
export interface cmUnionFightDispatchTalent {
  upTalentId: number;
  downTalentId: number;
}
export interface smUnionFightDispatchTalent {
  ret: number;
}
export interface cmUnionFightInspire {
  money: string;
}
export interface smUnionFightInspire {
  ret: number;
}
export interface cmUnionFightUseBook {
  bookType: number;
}
export interface smUnionFightUseBook {
  ret: number;
}
export interface smUnionFightTalentInfo {
  nums: number;
  talents: UnionFightTalentInfoTemp[];
  rewardState: number | null;
  timeStage: string | null;
}
export interface smUnionFightSyncCapitalPool {
  myGold: string;
  enemyServerId: number | null;
  enemyUnionName: string | null;
  enemyGold: string | null;
}
export interface smSyncHallOfFame {
  hallOfFameList: HallOfFameTemp[];
  hasWorship: boolean;
}
export interface cmWorshipFame {
  fameType: number;
  playerId: number;
}
export interface smWorshipFame {
  ret: number;
  nickname: string | null;
  gold: number | null;
  titleId: number | null;
  titleName: string | null;
  headUrl: string | null;
  playerId: number | null;
  likeValue: number | null;
  fameType: number | null;
}
export type cmUnionPartyOpen = Record<never, never>;
export interface smUnionPartyOpen {
  ret: number;
}
export type cmUnionPartyJoin = Record<never, never>;
export interface smUnionPartyJoin {
  ret: number;
}
export type cmUnionPartyState = Record<never, never>;
export interface smUnionPartyState {
  openTime: number;
  unionUserList: UnionPartyUserTemp[];
}
export interface cmWBLogin {
  openid: string;
  openkey: string;
  appid: string;
  pf: string;
  userip: string;
}
export interface smWBLogin {
  msg: string;
  isLost: boolean;
  nickname: string;
  gender: string;
  country: string;
  province: string;
  city: string;
  figureurl: string;
  isYellowVip: boolean;
  yellowYearVip: boolean;
  yellowVipLevel: number | null;
  isYellowHighVip: boolean | null;
  level: number | null;
  userid: number;
}
export interface cmWBPay {
  openid: string;
  openkey: string;
  pf: string;
  zoneid: string;
  appid: string;
  itemid: string;
}
export interface smWBPay {
  ret: number;
  msg: string;
}
export type cmLookTalentrAd = Record<never, never>;
export interface smLookTalentrAd {
  ret: number;
  endTime: number;
}
export type cmLookSuperAd = Record<never, never>;
export interface smLookSuperAd {
  ret: number;
  lookNum: number;
  lookTime: number;
}
export type cmRecevBillReward = Record<never, never>;
export interface smRecevBillReward {
  ret: number;
  recvTime: number;
  reward: string;
}
export interface smInitDataEnd {
  ret: number | null;
}
export interface smCrossUnionRankList {
  worldRanks: CrossUnionRankListTemp;
  myRank: number;
}
export interface cmCrossPlayerRanks {
  type: number;
}
export interface smCrossPlayerRanks {
  worldRanks: CrossRankListTemp;
  myRank: number;
  type: number;
}
export interface cmCrossOtherPlayerInfo {
  serverId: number;
  playerId: number;
}
export interface cmUnionFightRecord {
  unionId: number;
}
export interface smUnionFightRecord {
  ret: number;
  talentData: UnionFightTalentListTemp;
  enemyServerId: number | null;
  unionName: string | null;
  selfAddGold: string | null;
  enemyAddGold: string | null;
  addScore: number | null;
}
export interface smSyncPartyInfo {
  partyCount: number;
  party: PartyTemp | null;
  nextInviteTs: number | null;
  curScore: number;
  nextInviteFriendTs: number | null;
}
export interface cmOpenParty {
  tableType: number;
}
export interface smOpenParty {
  ret: number;
}
export interface cmSearchParty {
  tableId: number;
}
export interface smSearchParty {
  ret: number;
  mainParty: PartyMainTemp | null;
}
export type cmRefreshParty = Record<never, never>;
export interface smRefreshParty {
  list: PartyMainTemp[];
}
export interface cmViewParty {
  tableId: number;
}
export interface smViewParty {
  ret: number;
  party: PartyTemp | null;
}
export interface cmJoinParty {
  tableId: number;
  talentId: number;
}
export interface smJoinParty {
  ret: number;
  score: number | null;
  totalScore: number | null;
}
export type cmGetOpenPartyRecord = Record<never, never>;
export interface smGetOpenPartyRecord {
  records: OpenPartyTemp[];
}
export type cmGetJoinPartyRecord = Record<never, never>;
export interface smGetJoinPartyRecord {
  records: JoinPartyTemp[];
}
export interface cmSendPartyInvite {
  type: number;
}
export interface smSendPartyInvite {
  ret: number;
  nextInviteTs: number | null;
  nextInviteFriendTs: number | null;
}
export interface smSyncPartySeatInfo {
  party: PartyTemp;
}
export interface smSyncMansionReward {
  reward: string;
}
export interface smNewRandomGiftInfo {
  status: number;
  showEndTs: number | null;
}
export type cmViewRandomGift = Record<never, never>;
export interface smViewRandomGift {
  ret: number;
  showEndTs: number | null;
  shopId: number | null;
  status: number | null;
}
export interface smSyncBuyShop {
  reward: string;
}
export interface smIdentityFundDailyReward {
  hasReward: boolean;
}
export type cmGetIdentityDailyReward = Record<never, never>;
export interface smGetIdentityDailyReward {
  ret: number;
}
export interface cmAddvehicleVewCost {
  type: number;
  buyType: number | null;
}
export interface smAddvehicleVewCost {
  ret: number;
  vehicleviewcost: vehicleViewCostTemp[];
  buyLuckyCntByCoin: number | null;
}
export interface smVehicleView {
  vehicleview: vehicleViewTemp[];
  vehicleviewcost: vehicleViewCostTemp[];
  buyLuckyCntByCoin: number;
}
export interface smVehicleViewDraw {
  ret: number;
  vehicleviewcost: vehicleViewCostTemp[];
  vehicleviewdraw: VehicleViewDrawTemp;
  vehicleview: vehicleViewTemp | null;
  reward: string | null;
}
export interface smVehicleViewAutoDraw {
  ret: number;
  vehicleviewcost: vehicleViewCostTemp[];
  vehicleviewdraw: VehicleViewDrawTemp[];
  vehicleview: vehicleViewTemp[];
  reward: string | null;
}
export interface cmModifyPostion {
  position: string;
}
export interface smModifyPostion {
  ret: number;
}
export interface cmGetClassIdInfo {
  classId: number;
}
export interface smGetClassIdInfo {
  ret: number;
  signupList: classSignUpTemp[];
  lastFirstPlayer: classSignUpTemp | null;
}
export type cmGetAllClass = Record<never, never>;
export interface smGetAllClass {
  classList: classAllTemp[];
  status: number;
  endTs: number;
}
export interface cmSignUpClass {
  classid: number;
  talentId: number[];
}
export interface smSignUpClass {
  ret: number;
  signupList: classSignUpTemp[];
}
export interface cmRewardClass {
  classid: number;
}
export interface smRewardClass {
  ret: number;
}
export interface cmVehicleViewReward {
  id: number;
}
export interface smVehicleViewReward {
  ret: number;
  reward: string | null;
  vehicleview: vehicleViewTemp | null;
}
export interface cmGetForumIdInfo {
  id: number;
}
export interface smGetForumIdInfo {
  ret: number;
  Forum: ForumTemp | null;
}
export type cmGetForumSkill = Record<never, never>;
export interface smGetForumSkill {
  forumSkill: ForumSkillTemp[];
}
export type cmGetAllForum = Record<never, never>;
export interface smGetAllForum {
  Forum: ForumTemp[];
  reward: ForumRewardTemp | null;
}
export type cmCreateForum = Record<never, never>;
export interface smCreateForum {
  ret: number;
}
export interface SyncForum {
  forum: ForumTemp;
}
export interface cmJoinForum {
  id: number;
  pos: number;
}
export interface smJoinForum {
  ret: number;
  isJoined: number | null;
  name: string | null;
  fig: string | null;
  titleId: number | null;
  titleName: string | null;
  goldSpeed: string | null;
}
export type cmGetForumReward = Record<never, never>;
export interface smGetForumReward {
  ret: number;
}
export type cmUseForumVIPCard = Record<never, never>;
export interface smUseForumVIPCard {
  ret: number;
}
export interface cmForumSkillUpgrade {
  skillId: number;
}
export interface smForumSkillUpgrade {
  ret: number;
  forumSkill: ForumSkillTemp | null;
  curForumExp: number | null;
}
export interface SyncForumReward {
  forum: ForumRewardTemp;
}
export type cmGetAllEvents = Record<never, never>;
export interface smGetAllEvents {
  eventList: EventListTemp;
}
export interface cmAddEvents {
  type: number;
}
export interface smAddEvents {
  ret: number;
  event: EventListTemp | null;
}
export interface cmGetEventReward {
  id: number;
  param: number | null;
}
export interface smGetEventReward {
  ret: number;
  event: EventListTemp | null;
}
export interface SysnEventList {
  event: EventListTemp;
}
export interface smOtherWishRumorList {
  list: WishRumorTemp[];
}
export interface SysnNewGoldSpeedReward {
  curRewardIndex: number;
}
export type cmGetWorldBossGroupInfo = Record<never, never>;
export interface smGetWorldBossGroupInfo {
  ret: number;
  group: number | null;
  businessCoin: number | null;
  lastChallegeBossInfo: WorldBossTemp | null;
  timeSection: number | null;
}
export interface cmFightWorldBoss {
  talantId: number;
  flag: number;
}
export interface smFightWorldBoss {
  ret: number;
  challageRet: number | null;
  bossInfo: WorldBossTemp | null;
  reward: string | null;
}
export type cmTargetInfo = Record<never, never>;
export interface smTargetInfo {
  target: TargetTemp;
}
export interface cmRewardTarget {
  id: number;
}
export interface smRewardTarget {
  ret: number;
  nextTarget: TargetTemp | null;
  isRewardExtraReward: boolean | null;
}
export interface SyncTargetValue {
  target: TargetTemp;
}
export type cmGetThreeGiftReward = Record<never, never>;
export interface smGetThreeGiftReward {
  ret: number;
}
export type cmBoxInfo = Record<never, never>;
export interface smBoxInfo {
  box: BoxTemp[];
  boxIntegral: number;
  totalRewardBoxCount: number;
}
export interface cmRewardBox {
  id: number;
}
export interface smRewardBox {
  ret: number;
  nextBox: BoxTemp | null;
}
export interface SyncBoxValue {
  box: BoxTemp;
}
export type cmGetRichBoxReward = Record<never, never>;
export interface smGetRichBoxReward {
  ret: number;
}
export interface cmAllVehicleDestroy {
  vehicleId: number[];
}
export interface smAllVehicleDestroy {
  ret: number;
  vehicleId: number[];
  rewards: string | null;
}
export interface SyncRandomReward {
  reward: string;
}
export type cmVehicleView = Record<never, never>;
export type cmVehicleViewDraw = Record<never, never>;
export type cmVehicleViewAutoDraw = Record<never, never>;

/** What may be left out when a record is sent: optional fields and empty lists. */
type Omissible<T> = { [K in keyof T]-?: null extends T[K] ? K : T[K] extends unknown[] ? K : never }[keyof T];
export type Body<T> = T extends (infer I)[]
  ? Body<I>[]
  : T extends object
    ? { [K in Exclude<keyof T, Omissible<T>>]: Body<T[K]> } & { [K in Omissible<T>]?: Body<T[K]> }
    : T;

/** Every record by its name. */
export interface Records {
  buildingTemp: buildingTemp;
  buildingNanagerTemp: buildingNanagerTemp;
  investmentTemp: investmentTemp;
  investmentLevelTemp: investmentLevelTemp;
  CooperationTemp: CooperationTemp;
  TalentTemp: TalentTemp;
  TalentLearnSiteTemp: TalentLearnSiteTemp;
  singleHoleTemp: singleHoleTemp;
  TalentLearmTemp: TalentLearmTemp;
  TalentInConsortiumTemp: TalentInConsortiumTemp;
  TalentInChallengeTemp: TalentInChallengeTemp;
  VehicleTemp: VehicleTemp;
  VehicleSkillTemp: VehicleSkillTemp;
  vehicleViewTemp: vehicleViewTemp;
  vehicleViewCostTemp: vehicleViewCostTemp;
  VehicleViewDrawTemp: VehicleViewDrawTemp;
  FinanceFightDetailListTemp: FinanceFightDetailListTemp;
  FinanceFightDetailTemp: FinanceFightDetailTemp;
  RichAreaRankTemp: RichAreaRankTemp;
  SelfRichAreaDataTemp: SelfRichAreaDataTemp;
  RichAreaFightRecordTemp: RichAreaFightRecordTemp;
  ConsortiumTemp: ConsortiumTemp;
  ConsortiumNoticeTemp: ConsortiumNoticeTemp;
  ConsortiumRecordTemp: ConsortiumRecordTemp;
  ConsortiumEnemyTemp: ConsortiumEnemyTemp;
  ConsortiumBattleArrayTemp: ConsortiumBattleArrayTemp;
  smPlayerData: smPlayerData;
  smOtherPlayerInfo: smOtherPlayerInfo;
  attriuteTemp: attriuteTemp;
  playerSimpleTemp: playerSimpleTemp;
  WishRumorTemp: WishRumorTemp;
  FriendTemp: FriendTemp;
  talkTemp: talkTemp;
  smSyncWorldTalk: smSyncWorldTalk;
  mailTemp: mailTemp;
  mesSettingTemp: mesSettingTemp;
  itemTemp: itemTemp;
  shopGoodTemp: shopGoodTemp;
  smBuyShopCountTemp: smBuyShopCountTemp;
  cmGetCardAward: cmGetCardAward;
  smGetCardAward: smGetCardAward;
  achievementTemp: achievementTemp;
  cmGetTaskIntegal: cmGetTaskIntegal;
  smGetTaskIntegal: smGetTaskIntegal;
  activityTemp: activityTemp;
  activityConditionTemp: activityConditionTemp;
  activityDBTemp: activityDBTemp;
  activityConditionDBTemp: activityConditionDBTemp;
  PersionnalAttriTemp: PersionnalAttriTemp;
  rankListTemp: rankListTemp;
  rankTemp: rankTemp;
  CrossRankListTemp: CrossRankListTemp;
  CrossRankTemp: CrossRankTemp;
  cmRankWorship: cmRankWorship;
  smRankWorship: smRankWorship;
  unionActivityRankListTemp: unionActivityRankListTemp;
  unionActivityRankTemp: unionActivityRankTemp;
  UnionRankListTemp: UnionRankListTemp;
  UnionRankTemp: UnionRankTemp;
  CrossUnionRankListTemp: CrossUnionRankListTemp;
  CrossUnionRankTemp: CrossUnionRankTemp;
  HallOfFameTemp: HallOfFameTemp;
  FameTemp: FameTemp;
  UnionTemp: UnionTemp;
  UnionMemberTemp: UnionMemberTemp;
  UnionJoinTemp: UnionJoinTemp;
  UnionNoticeTemp: UnionNoticeTemp;
  UnionBuildingTemp: UnionBuildingTemp;
  UnionBossTemp: UnionBossTemp;
  UnionBossDamageTemp: UnionBossDamageTemp;
  UnionBossDamageRankTemp: UnionBossDamageRankTemp;
  UnionPartyUserTemp: UnionPartyUserTemp;
  UnionFightTalentListTemp: UnionFightTalentListTemp;
  UnionFightTalentTemp: UnionFightTalentTemp;
  UnionFightTalentInfoTemp: UnionFightTalentInfoTemp;
  classAllTemp: classAllTemp;
  classSignUpTemp: classSignUpTemp;
  ForumTemp: ForumTemp;
  ForumMemberTemp: ForumMemberTemp;
  ForumDynamicTemp: ForumDynamicTemp;
  ForumRewardTemp: ForumRewardTemp;
  ForumSkillTemp: ForumSkillTemp;
  EventListTemp: EventListTemp;
  PartyTemp: PartyTemp;
  PartyMainTemp: PartyMainTemp;
  SeatTemp: SeatTemp;
  OpenPartyTemp: OpenPartyTemp;
  JoinPartyTemp: JoinPartyTemp;
  WorldBossTemp: WorldBossTemp;
  TargetTemp: TargetTemp;
  BoxTemp: BoxTemp;
  cmLogin: cmLogin;
  smLogin: smLogin;
  smPlayerOfflineAward: smPlayerOfflineAward;
  cmSetHeadUrl: cmSetHeadUrl;
  smSetHeadUrl: smSetHeadUrl;
  cmPing: cmPing;
  smPing: smPing;
  cmChangeName: cmChangeName;
  smChangeName: smChangeName;
  smServerStopNotice: smServerStopNotice;
  cmTaskShare: cmTaskShare;
  smTaskShare: smTaskShare;
  smSyncTaskShare: smSyncTaskShare;
  cmGetTaskShare: cmGetTaskShare;
  smGetTaskShare: smGetTaskShare;
  cmBuyGoods: cmBuyGoods;
  smBuyGoods: smBuyGoods;
  cmGetShopDatas: cmGetShopDatas;
  smGetShopDatas: smGetShopDatas;
  smSyncShopDatas: smSyncShopDatas;
  smGetGiftInfo: smGetGiftInfo;
  cmBuyGift: cmBuyGift;
  smBuyGift: smBuyGift;
  smUserBuyShopCountList: smUserBuyShopCountList;
  cmBuyAndUseItem: cmBuyAndUseItem;
  smBuyAndUseItem: smBuyAndUseItem;
  cmGetAchievementDatas: cmGetAchievementDatas;
  smGetAchievementDatas: smGetAchievementDatas;
  smSyncAchievementDatas: smSyncAchievementDatas;
  cmGetAchievementAward: cmGetAchievementAward;
  smGetAchievementAward: smGetAchievementAward;
  smSyncActivityValue: smSyncActivityValue;
  smActivityList: smActivityList;
  smSyncActivityList: smSyncActivityList;
  cmActivityGetReward: cmActivityGetReward;
  smActivityGetReward: smActivityGetReward;
  cmCoversionReward: cmCoversionReward;
  smCoversionReward: smCoversionReward;
  smSyncSevenValue: smSyncSevenValue;
  cmGetPlayerUnionActivityAttri: cmGetPlayerUnionActivityAttri;
  smGetPlayerUnionActivityAttri: smGetPlayerUnionActivityAttri;
  cmGetMonthCardReward: cmGetMonthCardReward;
  smGetMonthCardReward: smGetMonthCardReward;
  smAttriuteArr: smAttriuteArr;
  cmOtherPlayerInfo: cmOtherPlayerInfo;
  cmGuide: cmGuide;
  smGuide: smGuide;
  smSyncGoldSpeed: smSyncGoldSpeed;
  smPlayerOtherData: smPlayerOtherData;
  smUpdateIdentity: smUpdateIdentity;
  smIdentityGetReward: smIdentityGetReward;
  smWishRumorList: smWishRumorList;
  smLooseMoney: smLooseMoney;
  smSyncLooseMoney: smSyncLooseMoney;
  cmGetLooseMoneyReward: cmGetLooseMoneyReward;
  smGetLooseMoneyReward: smGetLooseMoneyReward;
  smNoticeVehicleCome: smNoticeVehicleCome;
  cmLookVehicle: cmLookVehicle;
  smLookVehicle: smLookVehicle;
  cmLuckDraw: cmLuckDraw;
  smLuckDraw: smLuckDraw;
  cmActDiamondSpin: cmActDiamondSpin;
  smActDiamondSpin: smActDiamondSpin;
  smSysNotice: smSysNotice;
  smSyncNoticeShowUi: smSyncNoticeShowUi;
  cmGetFirstChargeReward: cmGetFirstChargeReward;
  smGetFirstChargeReward: smGetFirstChargeReward;
  playerDataTemp: playerDataTemp;
  smBuildingList: smBuildingList;
  cmUnlockBuild: cmUnlockBuild;
  smUnlockBuild: smUnlockBuild;
  cmUpdateBuild: cmUpdateBuild;
  smUpdateBuild: smUpdateBuild;
  cmRecruitStaff: cmRecruitStaff;
  smRecruitStaff: smRecruitStaff;
  smBuildingManagerList: smBuildingManagerList;
  cmUpdateBuildingManager: cmUpdateBuildingManager;
  smUpdateBuildingManager: smUpdateBuildingManager;
  cmRecevGold: cmRecevGold;
  smRecevGold: smRecevGold;
  smHouseLevelUp: smHouseLevelUp;
  smGetRumorCard: smGetRumorCard;
  cmBuildConstitute: cmBuildConstitute;
  smBuildConstitute: smBuildConstitute;
  smSyncBuildingList: smSyncBuildingList;
  smInvestList: smInvestList;
  cmAddInvestTeam: cmAddInvestTeam;
  smAddInvestTeam: smAddInvestTeam;
  cmInventCompany: cmInventCompany;
  smInventCompany: smInventCompany;
  cmRenameCompany: cmRenameCompany;
  smRenameCompany: smRenameCompany;
  cmGetInventAward: cmGetInventAward;
  smGetInventAward: smGetInventAward;
  cmInvestUpdate: cmInvestUpdate;
  smInvestUpdate: smInvestUpdate;
  smSyncInvestment: smSyncInvestment;
  smInvestmentLevelList: smInvestmentLevelList;
  cmInvestmentLevelUp: cmInvestmentLevelUp;
  smInvestmentLevelUp: smInvestmentLevelUp;
  cmInvestmentLevelAddTalent: cmInvestmentLevelAddTalent;
  smInvestmentLevelAddTalent: smInvestmentLevelAddTalent;
  smCooperationInfo: smCooperationInfo;
  cmCooperationPublish: cmCooperationPublish;
  smCooperationPublish: smCooperationPublish;
  cmCooperationAgree: cmCooperationAgree;
  smCooperationAgree: smCooperationAgree;
  cmCooperationRefresh: cmCooperationRefresh;
  smCooperationRefresh: smCooperationRefresh;
  cmCooperationUpgrade: cmCooperationUpgrade;
  smCooperationUpgrade: smCooperationUpgrade;
  cmCooperationCompose: cmCooperationCompose;
  smCooperationCompose: smCooperationCompose;
  smSyncCooperationInfo: smSyncCooperationInfo;
  smCooperationRequestList: smCooperationRequestList;
  smCooperationHaveNewRequest: smCooperationHaveNewRequest;
  smFriendCohesion: smFriendCohesion;
  recevStoreGoldTemp: recevStoreGoldTemp;
  smDepotData: smDepotData;
  smSyncItemData: smSyncItemData;
  cmUseItem: cmUseItem;
  smUseItem: smUseItem;
  cmOpenItemGift: cmOpenItemGift;
  smOpenItemGift: smOpenItemGift;
  cmItemCompose: cmItemCompose;
  smItemCompose: smItemCompose;
  cmPlayerRanks: cmPlayerRanks;
  smPlayerRanks: smPlayerRanks;
  smRankUpTip: smRankUpTip;
  smUnionRankList: smUnionRankList;
  cmUnionActivityRanks: cmUnionActivityRanks;
  smUnionActivityRanks: smUnionActivityRanks;
  cmGetOnline: cmGetOnline;
  smGetOnline: smGetOnline;
  cmGetTalkHistory: cmGetTalkHistory;
  smGetTalkHistory: smGetTalkHistory;
  cmSendTalk: cmSendTalk;
  smSendTalk: smSendTalk;
  smSynTalk: smSynTalk;
  cmDianzan: cmDianzan;
  smDianzan: smDianzan;
  cmSearchPlayer: cmSearchPlayer;
  smSearchPlayer: smSearchPlayer;
  cmAddFriend: cmAddFriend;
  smAddFriend: smAddFriend;
  cmDelFriend: cmDelFriend;
  smDelFriend: smDelFriend;
  cmSendWorldTalk: cmSendWorldTalk;
  smSendWorldTalk: smSendWorldTalk;
  cmGetFriendList: cmGetFriendList;
  smGetFriendList: smGetFriendList;
  smSyncFriend: smSyncFriend;
  cmApplyDeal: cmApplyDeal;
  smApplyDeal: smApplyDeal;
  smGetApplyList: smGetApplyList;
  smSyncApply: smSyncApply;
  cmGetApplyOnline: cmGetApplyOnline;
  smGetApplyOnline: smGetApplyOnline;
  cmAddAllRecomment: cmAddAllRecomment;
  smAddAllRecomment: smAddAllRecomment;
  cmGetRecommentList: cmGetRecommentList;
  smGetRecommentList: smGetRecommentList;
  cmRecommentChange: cmRecommentChange;
  smRecommentChange: smRecommentChange;
  smInitWorldTalkList: smInitWorldTalkList;
  smGetNotReadChatUser: smGetNotReadChatUser;
  cmSendFriendTalk: cmSendFriendTalk;
  smSendFriendTalk: smSendFriendTalk;
  cmMarkFriendRead: cmMarkFriendRead;
  cmGetMesAndMail: cmGetMesAndMail;
  smGetMesAndMail: smGetMesAndMail;
  cmMesSetting: cmMesSetting;
  smMesSetting: smMesSetting;
  cmSetMailGeted: cmSetMailGeted;
  smSetMailGeted: smSetMailGeted;
  cmDelMesOrMail: cmDelMesOrMail;
  smDelMesOrMail: smDelMesOrMail;
  cmSetReaded: cmSetReaded;
  smSetReaded: smSetReaded;
  cmGetMesSetting: cmGetMesSetting;
  smGetMesSetting: smGetMesSetting;
  cmSetMailAllGeted: cmSetMailAllGeted;
  smSetMailAllGeted: smSetMailAllGeted;
  cmGetAwardSend: cmGetAwardSend;
  smGetAwardSend: smGetAwardSend;
  smTalentList: smTalentList;
  cmTalentLevelUp: cmTalentLevelUp;
  smTalentLevelUp: smTalentLevelUp;
  cmTalentStarUp: cmTalentStarUp;
  smTalentStarUp: smTalentStarUp;
  smSyncTalentList: smSyncTalentList;
  cmTalentSkillUpdate: cmTalentSkillUpdate;
  smTalentSkillUpdate: smTalentSkillUpdate;
  cmTalentEquipVehicle: cmTalentEquipVehicle;
  smTalentEquipVehicle: smTalentEquipVehicle;
  smRichAreaRankList: smRichAreaRankList;
  cmRobRichArea: cmRobRichArea;
  smRobRichArea: smRobRichArea;
  smRichAreaGetReward: smRichAreaGetReward;
  cmRulloutRichArea: cmRulloutRichArea;
  smRulloutRichArea: smRulloutRichArea;
  smRichAreaFightRecordList: smRichAreaFightRecordList;
  smRichHavePlayerIds: smRichHavePlayerIds;
  smMyRichData: smMyRichData;
  smRichStationPlayerNum: smRichStationPlayerNum;
  cmGetRichStationData: cmGetRichStationData;
  smGetRichStationData: smGetRichStationData;
  cmGetRichPlayerData: cmGetRichPlayerData;
  smGetRichPlayerData: smGetRichPlayerData;
  smSelfRichAreaData: smSelfRichAreaData;
  cmSelfRichAreaSitting: cmSelfRichAreaSitting;
  smSelfRichAreaSitting: smSelfRichAreaSitting;
  cmSelfRulloutRichArea: cmSelfRulloutRichArea;
  smSelfRulloutRichArea: smSelfRulloutRichArea;
  smReadAreaReport: smReadAreaReport;
  smMissionInfo: smMissionInfo;
  smMissionBattle: smMissionBattle;
  smVehicleList: smVehicleList;
  cmVehicleModifyData: cmVehicleModifyData;
  smVehicleModifyData: smVehicleModifyData;
  cmVehicleModifyAgree: cmVehicleModifyAgree;
  smVehicleModifyAgree: smVehicleModifyAgree;
  cmVehicleDestroy: cmVehicleDestroy;
  smVehicleDestroy: smVehicleDestroy;
  cmVehicleUseItem: cmVehicleUseItem;
  smVehicleUseItem: smVehicleUseItem;
  cmVehicleSkillExtend: cmVehicleSkillExtend;
  smVehicleSkillExtend: smVehicleSkillExtend;
  syncTalentList: syncTalentList;
  smSyncVehicle: smSyncVehicle;
  smConsortiumInfo: smConsortiumInfo;
  cmConsortiumBuyBuff: cmConsortiumBuyBuff;
  smConsortiumBuyBuff: smConsortiumBuyBuff;
  smConsortiumNotice: smConsortiumNotice;
  smConsortiumRecordList: smConsortiumRecordList;
  smConsortiumFight: smConsortiumFight;
  cmConsortiumPrepare: cmConsortiumPrepare;
  smConsortiumPrepare: smConsortiumPrepare;
  cmAddConsortiumBattleArray: cmAddConsortiumBattleArray;
  smAddConsortiumBattleArray: smAddConsortiumBattleArray;
  smUnionAll: smUnionAll;
  cmUnionCreate: cmUnionCreate;
  smUnionCreate: smUnionCreate;
  cmUnionConstruction: cmUnionConstruction;
  smUnionConstruction: smUnionConstruction;
  cmUnionBuilding: cmUnionBuilding;
  smUnionBuilding: smUnionBuilding;
  smUnionDelete: smUnionDelete;
  cmUnionHandelRequest: cmUnionHandelRequest;
  smUnionHandelRequest: smUnionHandelRequest;
  cmUnionJoin: cmUnionJoin;
  smUnionJoin: smUnionJoin;
  cmUnionKickPlayer: cmUnionKickPlayer;
  smUnionKickPlayer: smUnionKickPlayer;
  cmUnionModify: cmUnionModify;
  smUnionModify: smUnionModify;
  cmUnionPositionSet: cmUnionPositionSet;
  smUnionPositionSet: smUnionPositionSet;
  smUnionQuit: smUnionQuit;
  cmUnionSearch: cmUnionSearch;
  smUnionSearch: smUnionSearch;
  smUnionJoinList: smUnionJoinList;
  smSyncJoinList: smSyncJoinList;
  smUnionNoticeList: smUnionNoticeList;
  smSyncSelfMember: smSyncSelfMember;
  smGetUnionNotice: smGetUnionNotice;
  cmUnionBuildingUpdate: cmUnionBuildingUpdate;
  smUnionBuildingUpdate: smUnionBuildingUpdate;
  smUnionBossList: smUnionBossList;
  cmOpenBoss: cmOpenBoss;
  smOpenBoss: smOpenBoss;
  cmAttackUnionBoss: cmAttackUnionBoss;
  smAttackUnionBoss: smAttackUnionBoss;
  cmUnionBossAttackRecord: cmUnionBossAttackRecord;
  smUnionBossAttackRecord: smUnionBossAttackRecord;
  UnionBossDamageList: UnionBossDamageList;
  cmUnionBossDamageRank: cmUnionBossDamageRank;
  smUnionBossDamageRank: smUnionBossDamageRank;
  UnionBossDamageRank: UnionBossDamageRank;
  cmUnionBossReset: cmUnionBossReset;
  smUnionBossReset: smUnionBossReset;
  ConsortiumRankTemp: ConsortiumRankTemp;
  smConsortiumRank: smConsortiumRank;
  smConsortiumGetRankAward: smConsortiumGetRankAward;
  cmConsortiumFight: cmConsortiumFight;
  UnionBossResetResp: UnionBossResetResp;
  cmTalentLearn: cmTalentLearn;
  smTalentLearn: smTalentLearn;
  cmGetTalentLearnReward: cmGetTalentLearnReward;
  smGetTalentLearnReward: smGetTalentLearnReward;
  cmUpgradeTalentLearnSite: cmUpgradeTalentLearnSite;
  smUpgradeTalentLearnSite: smUpgradeTalentLearnSite;
  smTalentLearnSiteList: smTalentLearnSiteList;
  cmTalentLearnOpenHole: cmTalentLearnOpenHole;
  smTalentLearnOpenHole: smTalentLearnOpenHole;
  cmTalentMultiLearn: cmTalentMultiLearn;
  smTalentMultiLearn: smTalentMultiLearn;
  cmAttackBussinessBoss: cmAttackBussinessBoss;
  smAttackBussinessBoss: smAttackBussinessBoss;
  smGetBussinessBossReward: smGetBussinessBossReward;
  smGetBussinessBossPassReward: smGetBussinessBossPassReward;
  smBussinessBoss: smBussinessBoss;
  smNewViewRecordOrPaper: smNewViewRecordOrPaper;
  smTalentInConsortium: smTalentInConsortium;
  smTalentInChallenge: smTalentInChallenge;
  smSyncSignIn: smSyncSignIn;
  smGetSignReward: smGetSignReward;
  smGetGiftDay: smGetGiftDay;
  cmUnionFightDispatchTalent: cmUnionFightDispatchTalent;
  smUnionFightDispatchTalent: smUnionFightDispatchTalent;
  cmUnionFightInspire: cmUnionFightInspire;
  smUnionFightInspire: smUnionFightInspire;
  cmUnionFightUseBook: cmUnionFightUseBook;
  smUnionFightUseBook: smUnionFightUseBook;
  smUnionFightTalentInfo: smUnionFightTalentInfo;
  smUnionFightSyncCapitalPool: smUnionFightSyncCapitalPool;
  smSyncHallOfFame: smSyncHallOfFame;
  cmWorshipFame: cmWorshipFame;
  smWorshipFame: smWorshipFame;
  cmUnionPartyOpen: cmUnionPartyOpen;
  smUnionPartyOpen: smUnionPartyOpen;
  cmUnionPartyJoin: cmUnionPartyJoin;
  smUnionPartyJoin: smUnionPartyJoin;
  cmUnionPartyState: cmUnionPartyState;
  smUnionPartyState: smUnionPartyState;
  cmWBLogin: cmWBLogin;
  smWBLogin: smWBLogin;
  cmWBPay: cmWBPay;
  smWBPay: smWBPay;
  cmLookTalentrAd: cmLookTalentrAd;
  smLookTalentrAd: smLookTalentrAd;
  cmLookSuperAd: cmLookSuperAd;
  smLookSuperAd: smLookSuperAd;
  cmRecevBillReward: cmRecevBillReward;
  smRecevBillReward: smRecevBillReward;
  smInitDataEnd: smInitDataEnd;
  smCrossUnionRankList: smCrossUnionRankList;
  cmCrossPlayerRanks: cmCrossPlayerRanks;
  smCrossPlayerRanks: smCrossPlayerRanks;
  cmCrossOtherPlayerInfo: cmCrossOtherPlayerInfo;
  cmUnionFightRecord: cmUnionFightRecord;
  smUnionFightRecord: smUnionFightRecord;
  smSyncPartyInfo: smSyncPartyInfo;
  cmOpenParty: cmOpenParty;
  smOpenParty: smOpenParty;
  cmSearchParty: cmSearchParty;
  smSearchParty: smSearchParty;
  cmRefreshParty: cmRefreshParty;
  smRefreshParty: smRefreshParty;
  cmViewParty: cmViewParty;
  smViewParty: smViewParty;
  cmJoinParty: cmJoinParty;
  smJoinParty: smJoinParty;
  cmGetOpenPartyRecord: cmGetOpenPartyRecord;
  smGetOpenPartyRecord: smGetOpenPartyRecord;
  cmGetJoinPartyRecord: cmGetJoinPartyRecord;
  smGetJoinPartyRecord: smGetJoinPartyRecord;
  cmSendPartyInvite: cmSendPartyInvite;
  smSendPartyInvite: smSendPartyInvite;
  smSyncPartySeatInfo: smSyncPartySeatInfo;
  smSyncMansionReward: smSyncMansionReward;
  smNewRandomGiftInfo: smNewRandomGiftInfo;
  cmViewRandomGift: cmViewRandomGift;
  smViewRandomGift: smViewRandomGift;
  smSyncBuyShop: smSyncBuyShop;
  smIdentityFundDailyReward: smIdentityFundDailyReward;
  cmGetIdentityDailyReward: cmGetIdentityDailyReward;
  smGetIdentityDailyReward: smGetIdentityDailyReward;
  cmAddvehicleVewCost: cmAddvehicleVewCost;
  smAddvehicleVewCost: smAddvehicleVewCost;
  smVehicleView: smVehicleView;
  smVehicleViewDraw: smVehicleViewDraw;
  smVehicleViewAutoDraw: smVehicleViewAutoDraw;
  cmModifyPostion: cmModifyPostion;
  smModifyPostion: smModifyPostion;
  cmGetClassIdInfo: cmGetClassIdInfo;
  smGetClassIdInfo: smGetClassIdInfo;
  cmGetAllClass: cmGetAllClass;
  smGetAllClass: smGetAllClass;
  cmSignUpClass: cmSignUpClass;
  smSignUpClass: smSignUpClass;
  cmRewardClass: cmRewardClass;
  smRewardClass: smRewardClass;
  cmVehicleViewReward: cmVehicleViewReward;
  smVehicleViewReward: smVehicleViewReward;
  cmGetForumIdInfo: cmGetForumIdInfo;
  smGetForumIdInfo: smGetForumIdInfo;
  cmGetForumSkill: cmGetForumSkill;
  smGetForumSkill: smGetForumSkill;
  cmGetAllForum: cmGetAllForum;
  smGetAllForum: smGetAllForum;
  cmCreateForum: cmCreateForum;
  smCreateForum: smCreateForum;
  SyncForum: SyncForum;
  cmJoinForum: cmJoinForum;
  smJoinForum: smJoinForum;
  cmGetForumReward: cmGetForumReward;
  smGetForumReward: smGetForumReward;
  cmUseForumVIPCard: cmUseForumVIPCard;
  smUseForumVIPCard: smUseForumVIPCard;
  cmForumSkillUpgrade: cmForumSkillUpgrade;
  smForumSkillUpgrade: smForumSkillUpgrade;
  SyncForumReward: SyncForumReward;
  cmGetAllEvents: cmGetAllEvents;
  smGetAllEvents: smGetAllEvents;
  cmAddEvents: cmAddEvents;
  smAddEvents: smAddEvents;
  cmGetEventReward: cmGetEventReward;
  smGetEventReward: smGetEventReward;
  SysnEventList: SysnEventList;
  smOtherWishRumorList: smOtherWishRumorList;
  SysnNewGoldSpeedReward: SysnNewGoldSpeedReward;
  cmGetWorldBossGroupInfo: cmGetWorldBossGroupInfo;
  smGetWorldBossGroupInfo: smGetWorldBossGroupInfo;
  cmFightWorldBoss: cmFightWorldBoss;
  smFightWorldBoss: smFightWorldBoss;
  cmTargetInfo: cmTargetInfo;
  smTargetInfo: smTargetInfo;
  cmRewardTarget: cmRewardTarget;
  smRewardTarget: smRewardTarget;
  SyncTargetValue: SyncTargetValue;
  cmGetThreeGiftReward: cmGetThreeGiftReward;
  smGetThreeGiftReward: smGetThreeGiftReward;
  cmBoxInfo: cmBoxInfo;
  smBoxInfo: smBoxInfo;
  cmRewardBox: cmRewardBox;
  smRewardBox: smRewardBox;
  SyncBoxValue: SyncBoxValue;
  cmGetRichBoxReward: cmGetRichBoxReward;
  smGetRichBoxReward: smGetRichBoxReward;
  cmAllVehicleDestroy: cmAllVehicleDestroy;
  smAllVehicleDestroy: smAllVehicleDestroy;
  SyncRandomReward: SyncRandomReward;
  cmVehicleView: cmVehicleView;
  cmVehicleViewDraw: cmVehicleViewDraw;
  cmVehicleViewAutoDraw: cmVehicleViewAutoDraw;
}

/** Request and reply of each catalogued message. */
export interface Messages {
  /** socket login that opens the game session */
  M_ID_LOGIN: { id: 10001; request: cmLogin; reply: smLogin };
  /** offline income earned while away */
  M_ID_PLAYER_OFFLINE_AWARD: { id: 20007; request: null; reply: smPlayerOfflineAward };
  /** choose a head image */
  M_ID_SET_HEAD_URL: { id: 20009; request: cmSetHeadUrl; reply: smSetHeadUrl };
  /** heartbeat; the reply carries the server time */
  M_ID_PING: { id: 20010; request: cmPing; reply: smPing };
  /** rename the player */
  M_ID_CHANGE_NAME: { id: 20014; request: cmChangeName; reply: smChangeName };
  /** notice of a server stop */
  M_ID_SERVER_STOP_NOTICE: { id: 20015; request: null; reply: smServerStopNotice };
  /** report a share to the social feed */
  M_ID_TASK_SHARE: { id: 20101; request: cmTaskShare; reply: smTaskShare };
  /** state of the share reward */
  M_ID_SYNC_TASK_SHARE: { id: 20102; request: null; reply: smSyncTaskShare };
  /** claim the share reward */
  M_ID_GET_TASK_SHARE: { id: 20103; request: cmGetTaskShare; reply: smGetTaskShare };
  /** buy a shop good */
  M_ID_BUY_GOODS: { id: 20201; request: cmBuyGoods; reply: smBuyGoods };
  /** shop state of the goods */
  M_ID_GET_SHOP_DATAS: { id: 20202; request: cmGetShopDatas; reply: smGetShopDatas };
  /** claim the week- or lifelong-card reward */
  M_ID_GET_CARD_AWARD: { id: 20203; request: cmGetCardAward; reply: smGetCardAward };
  /** changed shop state */
  M_ID_SYNC_SHOP_DATAS: { id: 20204; request: null; reply: smSyncShopDatas };
  /** purchases of business packs */
  M_ID_GET_GIFT_INFO: { id: 20205; request: null; reply: smGetGiftInfo };
  /** buy a pack */
  M_ID_BUY_GIFT: { id: 20206; request: cmBuyGift; reply: smBuyGift };
  /** today's purchases of limited goods (after login) */
  M_ID_USER_BUY_SHOP_COUNT_LIST: { id: 20207; request: null; reply: smUserBuyShopCountList };
  /** changed purchases of one limited good */
  M_ID_SYNC_USER_BUY_SHOP_COUNT: { id: 20208; request: null; reply: smBuyShopCountTemp };
  /** buy an item and use it at once */
  M_ID_BUY_AND_USE_ITEM: { id: 20209; request: cmBuyAndUseItem; reply: smBuyAndUseItem };
  /** achievements and daily tasks */
  M_ID_GET_ACHIEVEMENT_DATA: { id: 20301; request: cmGetAchievementDatas; reply: smGetAchievementDatas };
  /** changed achievements and tasks */
  M_ID_SYNC_ACHIEVEMENT_DATA: { id: 20302; request: null; reply: smSyncAchievementDatas };
  /** claim a task or achievement reward */
  M_ID_GET_ACHIEVEMENT_AWARD: { id: 20303; request: cmGetAchievementAward; reply: smGetAchievementAward };
  /** claim a daily-task point chest */
  M_ID_GET_TASK_INTEGAL: { id: 20304; request: cmGetTaskIntegal; reply: smGetTaskIntegal };
  /** daily-task points and chests claimed */
  M_ID_SYNC_ACTIVITY_VALUE: { id: 20305; request: null; reply: smSyncActivityValue };
  /** the server-defined activities with progress */
  M_ID_ACTIVITY_LIST: { id: 20306; request: null; reply: smActivityList };
  /** changed activity progress */
  M_ID_SYNC_ACTIVITY_LIST: { id: 20307; request: null; reply: smSyncActivityList };
  /** claim an activity condition reward */
  M_ID_ACTIVITY_GET_REWARD: { id: 20308; request: cmActivityGetReward; reply: smActivityGetReward };
  /** claim the month-card reward */
  M_ID_GET_MONTHCARD_REWARD: { id: 20309; request: cmGetCardAward; reply: smGetCardAward };
  /** redeem a code */
  M_ID_COVERSION_REWARD: { id: 20310; request: cmCoversionReward; reply: smCoversionReward };
  /** claim a seven-day event point chest */
  M_ID_GET_SEVEN_INTEGAL: { id: 20312; request: cmGetTaskIntegal; reply: smGetTaskIntegal };
  /** seven-day event points and chests claimed */
  M_ID_SYNC_SEVEN_VALUE: { id: 20313; request: null; reply: smSyncSevenValue };
  /** members' contributions in a union ranking race */
  M_ID_GET_PLAYER_UNION_ATTRI: { id: 20315; request: cmGetPlayerUnionActivityAttri; reply: smGetPlayerUnionActivityAttri };
  /** the player's base data */
  M_ID_PLAYER_DATA: { id: 20401; request: null; reply: smPlayerData };
  /** changed player attributes */
  M_ID_ATTRIUTE_ARR: { id: 20402; request: null; reply: smAttriuteArr };
  /** view another player */
  M_ID_OTHER_PLAYER_INFO: { id: 20403; request: cmOtherPlayerInfo; reply: smOtherPlayerInfo };
  /** claim the offline income (no request or reply type) */
  M_ID_GET_PLAYER_OFFLIEN_AWARD: { id: 20405; request: null; reply: null };
  /** report a novice-guide step */
  M_ID_UPDATE_GUIDE: { id: 20407; request: cmGuide; reply: smGuide };
  /** current gold and gold speed */
  M_ID_SYNC_GOLD_SPEED: { id: 20408; request: null; reply: smSyncGoldSpeed };
  /** further player data */
  M_ID_PLAYER_OTHER_DATA: { id: 20409; request: null; reply: smPlayerOtherData };
  /** rise to the next identity */
  M_ID_UPDATE_IDENTITY: { id: 20410; request: null; reply: smUpdateIdentity };
  /** claim the identity's daily reward */
  M_ID_IDENTITY_GET_REWARD: { id: 20411; request: null; reply: smIdentityGetReward };
  /** blessings and rumours on the player */
  M_ID_WISH_RUMOR_LIST: { id: 20412; request: null; reply: smWishRumorList };
  /** a new blessing or rumour */
  M_ID_SYNC_WISH_RUMOR: { id: 20413; request: null; reply: WishRumorTemp };
  /** start the motorcade parade */
  M_ID_LOOSE_MONEY: { id: 20414; request: null; reply: smLooseMoney };
  /** another player's parade passing by */
  M_ID_SYNC_LOOSE_MONEY: { id: 20415; request: null; reply: smSyncLooseMoney };
  /** pick up a parade's reward */
  M_ID_GET_LOOSE_MONEY_REWARD: { id: 20416; request: cmGetLooseMoneyReward; reply: smGetLooseMoneyReward };
  /** the player's motorcade is back */
  M_ID_NOTICE_VEHICLE_COME: { id: 20417; request: null; reply: smNoticeVehicleCome };
  /** view another player's vehicles */
  M_ID_LOOK_VEHICLE: { id: 20418; request: cmLookVehicle; reply: smLookVehicle };
  /** lucky draw */
  M_ID_LUCK_DRAW: { id: 20419; request: cmLuckDraw; reply: smLuckDraw };
  /** spin the diamond wheel */
  M_ID_LUCKY_WHEEL: { id: 20420; request: cmActDiamondSpin; reply: smActDiamondSpin };
  /** a notice */
  M_ID_SYS_NOTICE: { id: 20501; request: null; reply: smSysNotice };
  /** show a reward notice */
  M_ID_SYNC_NOTICE_SHOW_UI: { id: 20502; request: null; reply: smSyncNoticeShowUi };
  /** claim the first-recharge reward */
  M_ID_GET_FIRST_CHARGE_REWARD: { id: 20503; request: cmGetFirstChargeReward; reply: smGetFirstChargeReward };
  /** the player's buildings */
  M_ID_BUILDING_LIST: { id: 20601; request: null; reply: smBuildingList };
  /** unlock a building */
  M_ID_UNLOCK_BUILD: { id: 20602; request: cmUnlockBuild; reply: smUnlockBuild };
  /** upgrade a building */
  M_ID_UPDATE_BUILD: { id: 20603; request: cmUpdateBuild; reply: smUpdateBuild };
  /** recruit staff for a building */
  M_ID_RECRUIT_STAFF: { id: 20604; request: cmRecruitStaff; reply: smRecruitStaff };
  /** building managers */
  M_ID_BUILDING_MANAGER: { id: 20605; request: null; reply: smBuildingManagerList };
  /** upgrade a building manager */
  M_ID_UPDATE_BUILDING_MANAGER: { id: 20606; request: cmUpdateBuildingManager; reply: smUpdateBuildingManager };
  /** collect the mansion's gold by tapping */
  M_ID_RECEV_GOLD: { id: 20607; request: cmRecevGold; reply: smRecevGold };
  /** upgrade the mansion */
  M_ID_HOUSE_LEVEL_UP: { id: 20608; request: null; reply: smHouseLevelUp };
  /** claim rumour cards */
  M_ID_GET_RUMOR_CARD: { id: 20609; request: null; reply: smGetRumorCard };
  /** dispatch or recall talents at a building */
  M_ID_BUILD_CONSTITUTE: { id: 20610; request: cmBuildConstitute; reply: smBuildConstitute };
  /** changed buildings */
  M_ID_SYNC_BUILD_DATA: { id: 20611; request: null; reply: smSyncBuildingList };
  /** all company investment slots (after login) */
  M_ID_INVEST_LIST: { id: 20701; request: null; reply: smInvestList };
  /** extend the investment team */
  M_ID_ADD_INVEST_TEAM: { id: 20702; request: cmAddInvestTeam; reply: smAddInvestTeam };
  /** invest in a company (one tap) */
  M_ID_INVENT_COMPANY: { id: 20703; request: cmInventCompany; reply: smInventCompany };
  /** rename a company */
  M_ID_RENAME_COMPANY: { id: 20704; request: cmRenameCompany; reply: smRenameCompany };
  /** take over a fully invested company */
  M_ID_GET_INVENT_AWARD: { id: 20705; request: cmGetInventAward; reply: smGetInventAward };
  /** upgrade an investment */
  M_ID_GET_INVENT_UPDATE: { id: 20706; request: cmInvestUpdate; reply: smInvestUpdate };
  /** a changed investment slot */
  M_ID_SYNC_INVESTMENT: { id: 20707; request: null; reply: smSyncInvestment };
  /** strategy development of the companies */
  M_ID_INVESTMENT_LEVEL_LIST: { id: 20708; request: null; reply: smInvestmentLevelList };
  /** one changed strategy development */
  M_ID_SYNC_INVESTMENT_TEMP: { id: 20709; request: null; reply: investmentLevelTemp };
  /** raise a company's strategy level */
  M_ID_INVESTEMNT_LEVEL_UP: { id: 20710; request: cmInvestmentLevelUp; reply: smInvestmentLevelUp };
  /** appoint or withdraw a talent for a strategy */
  M_ID_INVESTEMNT_LEVEL_ADD_TALENT: { id: 20711; request: cmInvestmentLevelAddTalent; reply: smInvestmentLevelAddTalent };
  /** companies in cooperation (after login) */
  M_ID_COOPERATION_INFO: { id: 20901; request: null; reply: smCooperationInfo };
  /** offer companies for cooperation */
  M_ID_COOPERATION_PUBLISH: { id: 20902; request: cmCooperationPublish; reply: smCooperationPublish };
  /** accept or refuse a cooperation */
  M_ID_COOPERATION_AGREE: { id: 20903; request: cmCooperationAgree; reply: smCooperationAgree };
  /** refresh the cooperation offers */
  M_ID_COOPERATION_REFRESH: { id: 20904; request: cmCooperationRefresh; reply: smCooperationRefresh };
  /** upgrade the strategy */
  M_ID_COOPERATION_UPGRADE: { id: 20905; request: cmCooperationUpgrade; reply: smCooperationUpgrade };
  /** compose or split strategy cards */
  M_ID_COOPERATION_COMPOSE: { id: 20907; request: cmCooperationCompose; reply: smCooperationCompose };
  /** a changed cooperation company */
  M_ID_COOPERATION_SYNC_INFO: { id: 20908; request: null; reply: smSyncCooperationInfo };
  /** cooperation requests to the player */
  M_ID_COOPERATION_REQUEST_LIST: { id: 20909; request: null; reply: smCooperationRequestList };
  /** whether new cooperation requests wait */
  M_ID_COOPERATION_HAVE_NEW_REQUEST: { id: 20910; request: null; reply: smCooperationHaveNewRequest };
  /** intimacy with a friend after a cooperation */
  M_ID_SYNC_FRIEND_COHESION: { id: 20911; request: null; reply: smFriendCohesion };
  /** the item depot */
  M_ID_DEPOT_DATA: { id: 21101; request: null; reply: smDepotData };
  /** changed item stacks */
  M_ID_SYNC_ITEM_DATA: { id: 21102; request: null; reply: smSyncItemData };
  /** use an item */
  M_ID_USE_ITEM: { id: 21103; request: cmUseItem; reply: smUseItem };
  /** open gift items */
  M_ID_OPEN_ITEM_GIFT: { id: 21104; request: cmOpenItemGift; reply: smOpenItemGift };
  /** compose items */
  M_ID_ITEM_COMPOSE: { id: 21105; request: cmItemCompose; reply: smItemCompose };
  /** a player ranking of this server */
  M_ID_PLAYER_RANK: { id: 21301; request: cmPlayerRanks; reply: smPlayerRanks };
  /** the player rose in a ranking */
  M_ID_SYNC_RANK_UP_TIP: { id: 21302; request: null; reply: smRankUpTip };
  /** worship the leaders of a server ranking */
  M_ID_RANK_WORSHIP: { id: 21303; request: cmRankWorship; reply: smRankWorship };
  /** the union ranking of this server */
  M_ID_UNION_RANK_LIST: { id: 21304; request: null; reply: smUnionRankList };
  /** worship the leaders of a cross-server ranking */
  M_ID_CROSS_RANK_WORSHIP: { id: 21305; request: cmRankWorship; reply: smRankWorship };
  /** a union ranking race */
  M_ID_UNION_ACTIVITY_RANK: { id: 21306; request: cmUnionActivityRanks; reply: smUnionActivityRanks };
  /** friends online */
  M_ID_GET_ONLINE: { id: 21401; request: cmGetOnline; reply: smGetOnline };
  /** private chat history with one player */
  M_ID_GET_TALK_HISTORY: { id: 21402; request: cmGetTalkHistory; reply: smGetTalkHistory };
  /** send a private chat line */
  M_ID_SEND_TALK: { id: 21403; request: cmSendTalk; reply: smSendTalk };
  /** an incoming private chat line */
  M_ID_SYN_TALK: { id: 21404; request: null; reply: smSynTalk };
  /** like a player */
  M_ID_DIANZAN: { id: 21405; request: cmDianzan; reply: smDianzan };
  /** search players */
  M_ID_SEARCH_PLAYER: { id: 21406; request: cmSearchPlayer; reply: smSearchPlayer };
  /** send a friend request */
  M_ID_ADD_FRIEND: { id: 21407; request: cmAddFriend; reply: smAddFriend };
  /** remove a friend */
  M_ID_DEL_FRIEND: { id: 21408; request: cmDelFriend; reply: smDelFriend };
  /** send a world, union or banquet chat line */
  M_ID_SEND_WORLD_TALK: { id: 21409; request: cmSendWorldTalk; reply: smSendWorldTalk };
  /** an incoming chat or notice line */
  M_ID_SYNC_WORLD_TALK: { id: 21410; request: null; reply: smSyncWorldTalk };
  /** the friend list */
  M_ID_GET_FRIEND_LIST: { id: 21411; request: cmGetFriendList; reply: smGetFriendList };
  /** a changed friend */
  M_ID_SYNC_FRIEND: { id: 21412; request: null; reply: smSyncFriend };
  /** accept or refuse a friend request */
  M_ID_APPLY_DEAL: { id: 21413; request: cmApplyDeal; reply: smApplyDeal };
  /** the friend requests */
  M_ID_GET_APPLY_LIST: { id: 21414; request: null; reply: smGetApplyList };
  /** a changed friend request */
  M_ID_SYNC_APPLY: { id: 21415; request: null; reply: smSyncApply };
  /** applicants online */
  M_ID_GET_APPLY_ONLINE: { id: 21416; request: cmGetApplyOnline; reply: smGetApplyOnline };
  /** send friend requests to all recommended players */
  M_ID_ADD_ALL_RECOMMEND: { id: 21417; request: cmAddAllRecomment; reply: smAddAllRecomment };
  /** recommended players */
  M_ID_GET_RECOMMENT_LIST: { id: 21418; request: cmGetRecommentList; reply: smGetRecommentList };
  /** another batch of recommended players */
  M_ID_RECOMMENT_CHANGE: { id: 21419; request: cmRecommentChange; reply: smRecommentChange };
  /** recent world chat (at login) */
  M_ID_INIT_WORLD_TALK_LIST: { id: 21420; request: null; reply: smInitWorldTalkList };
  /** players with unread private chat (at login) */
  M_ID_GET_NOT_READ_CHAT_USER: { id: 21421; request: null; reply: smGetNotReadChatUser };
  /** private chat lines with one player */
  M_ID_SEND_FRIEND_TALK: { id: 21422; request: cmSendFriendTalk; reply: smSendFriendTalk };
  /** mark a private chat read (no reply type) */
  M_ID_MARK_FRIEND_READ: { id: 21423; request: cmMarkFriendRead; reply: null };
  /** mails (all at first, then the new ones) */
  M_ID_GET_MES_AND_MAIL: { id: 21601; request: cmGetMesAndMail; reply: smGetMesAndMail };
  /** set the message-receiving settings */
  M_ID_MES_SETTING: { id: 21602; request: cmMesSetting; reply: smMesSetting };
  /** claim a mail's attachment */
  M_ID_SET_MAIL_GETED: { id: 21603; request: cmSetMailGeted; reply: smSetMailGeted };
  /** delete read mails */
  M_ID_DEL_MES_OR_MAIL: { id: 21604; request: cmDelMesOrMail; reply: smDelMesOrMail };
  /** mark a mail read */
  M_ID_SET_READED: { id: 21605; request: cmSetReaded; reply: smSetReaded };
  /** the message-receiving settings */
  M_ID_GET_MES_SETTING: { id: 21606; request: cmGetMesSetting; reply: smGetMesSetting };
  /** claim all attachments */
  M_ID_SET_MAIL_ALL_GETED: { id: 21607; request: cmSetMailAllGeted; reply: smSetMailAllGeted };
  /** share reward (types absent from the schema) */
  M_SHARE_GAME: { id: 21901; request: null; reply: null };
  /** reward for adding the game to the desktop or favourites */
  M_SHARE_DESKTOP: { id: 21902; request: cmGetAwardSend; reply: smGetAwardSend };
  /** the player's talents */
  M_ID_TALENT_LIST: { id: 22101; request: null; reply: smTalentList };
  /** level a talent up */
  M_ID_TALENT_LEVEL_UP: { id: 22102; request: cmTalentLevelUp; reply: smTalentLevelUp };
  /** raise a talent's stars */
  M_ID_TALENT_STAR_UP: { id: 22103; request: cmTalentStarUp; reply: smTalentStarUp };
  /** changed talents */
  M_ID_SYNC_TALENT_LIST: { id: 22104; request: null; reply: smSyncTalentList };
  /** level a talent skill up */
  M_ID_TALENT_SKILL_UPDATE: { id: 22105; request: cmTalentSkillUpdate; reply: smTalentSkillUpdate };
  /** equip or take off a vehicle */
  M_ID_TALENT_EQUIP_VEHICLE: { id: 22106; request: cmTalentEquipVehicle; reply: smTalentEquipVehicle };
  /** occupations of the rich-area stations */
  M_ID_RICH_AREA_RANK_LIST: { id: 22201; request: null; reply: smRichAreaRankList };
  /** attack a rich-area station */
  M_ID_ROB_RICH_AREA: { id: 22202; request: cmRobRichArea; reply: smRobRichArea };
  /** collect all rich-area rewards */
  M_ID_RICH_AREA_GET_REWARD: { id: 22203; request: null; reply: smRichAreaGetReward };
  /** withdraw from a rich-area station */
  M_ID_RULLOUT_RICH_AREA: { id: 22204; request: cmRulloutRichArea; reply: smRulloutRichArea };
  /** reports of attacks on the player's stations */
  M_ID_RICH_AREA_FIGHT_RECORD_LIST: { id: 22205; request: null; reply: smRichAreaFightRecordList };
  /** a changed station occupation */
  M_ID_SYNC_RICH_AREA_RANK: { id: 22206; request: null; reply: RichAreaRankTemp };
  /** stations occupied by players */
  M_ID_RICH_HAVE_PLAYERIDS: { id: 22207; request: null; reply: smRichHavePlayerIds };
  /** the player's own stations */
  M_ID_MY_RICH_DATA: { id: 22208; request: null; reply: smMyRichData };
  /** stations the player occupies */
  M_ID_RICH_STATION_PLAYER_NUM: { id: 22209; request: null; reply: smRichStationPlayerNum };
  /** occupations of a range of stations */
  M_ID_GET_RICH_STATION_DATA: { id: 22210; request: cmGetRichStationData; reply: smGetRichStationData };
  /** another player's stations */
  M_ID_GET_RICH_PLAYER_DATA: { id: 22211; request: cmGetRichPlayerData; reply: smGetRichPlayerData };
  /** the player's financial plaza */
  M_ID_SELF_RICH_AREA_DATA: { id: 22251; request: null; reply: smSelfRichAreaData };
  /** post talents on a plaza seat */
  M_ID_SELF_RICH_AREA_SITTING: { id: 22252; request: cmSelfRichAreaSitting; reply: smSelfRichAreaSitting };
  /** withdraw from a plaza seat */
  M_ID_SELF_RULLOUT_RICH_AREA: { id: 22253; request: cmSelfRulloutRichArea; reply: smSelfRulloutRichArea };
  /** mark the rich-area reports read */
  M_ID_READ_RICH_REPORT: { id: 22254; request: null; reply: smReadAreaReport };
  /** stage progress */
  M_ID_MISSION_INFO: { id: 22301; request: null; reply: smMissionInfo };
  /** fight the current stage */
  M_ID_MISSION_BATTLE: { id: 22302; request: null; reply: smMissionBattle };
  /** the player's vehicles */
  M_ID_VEHICLE_LIST: { id: 22401; request: null; reply: smVehicleList };
  /** a changed vehicle */
  M_ID_SYNC_VEHICLE: { id: 22402; request: null; reply: VehicleTemp };
  /** modify a vehicle skill slot (offers a new skill) */
  M_ID_VEHICLE_MODIFY_DATA: { id: 22403; request: cmVehicleModifyData; reply: smVehicleModifyData };
  /** take or drop the offered skill */
  M_ID_VEHICLE_MODIFY_AGREE: { id: 22404; request: cmVehicleModifyAgree; reply: smVehicleModifyAgree };
  /** recycle a vehicle */
  M_ID_VEHICLE_DESTROY: { id: 22405; request: cmVehicleDestroy; reply: smVehicleDestroy };
  /** strengthen a vehicle */
  M_ID_VEHICLE_USE_ITEM: { id: 22406; request: cmVehicleUseItem; reply: smVehicleUseItem };
  /** open an extra skill slot */
  M_ID_VEHICLE_SKILL_EXTEND: { id: 22407; request: cmVehicleSkillExtend; reply: smVehicleSkillExtend };
  /** business-war state */
  M_ID_CONSORTIUM_INFO: { id: 22500; request: null; reply: smConsortiumInfo };
  /** buy inspirations */
  M_ID_CONSORTIUM_BUYBUFF: { id: 22501; request: cmConsortiumBuyBuff; reply: smConsortiumBuyBuff };
  /** the business-war newspaper */
  M_ID_CONSORTIUM_NOTICE: { id: 22504; request: null; reply: smConsortiumNotice };
  /** business-war visits and enemies */
  M_ID_CONSORTIUM_RECORD: { id: 22505; request: null; reply: smConsortiumRecordList };
  /** fight the matched opponent */
  M_ID_CONSORTIUM_FIGHT: { id: 22506; request: null; reply: smConsortiumFight };
  /** prepare a business-war fight (match or pick the opponent) */
  M_ID_CONSORTIUM_PEPARE: { id: 22507; request: cmConsortiumPrepare; reply: smConsortiumPrepare };
  /** set a business-war lineup */
  M_ID_CONSORTIUM_BATTLEARRAY: { id: 22508; request: cmAddConsortiumBattleArray; reply: smAddConsortiumBattleArray };
  /** the player's union in full */
  M_ID_UNION_ALL: { id: 22601; request: null; reply: smUnionAll };
  /** create a union */
  M_ID_UNION_CREATE: { id: 22602; request: cmUnionCreate; reply: smUnionCreate };
  /** union construction */
  M_ID_UNION_CONSTRUCTION: { id: 22603; request: cmUnionConstruction; reply: smUnionConstruction };
  /** donate to a treasure-house building */
  M_ID_UNION_BUILDING: { id: 22604; request: cmUnionBuilding; reply: smUnionBuilding };
  /** delete the union */
  M_ID_UNION_DELETE: { id: 22605; request: null; reply: smUnionDelete };
  /** handle join requests */
  M_ID_UNION_HANDEL_REQUEST: { id: 22606; request: cmUnionHandelRequest; reply: smUnionHandelRequest };
  /** ask to join a union */
  M_ID_UNION_JOIN: { id: 22607; request: cmUnionJoin; reply: smUnionJoin };
  /** expel a member */
  M_ID_UNION_KICK_PLAYER: { id: 22608; request: cmUnionKickPlayer; reply: smUnionKickPlayer };
  /** change the union's settings */
  M_ID_UNION_MODIFY: { id: 22609; request: cmUnionModify; reply: smUnionModify };
  /** set a member's position */
  M_ID_UNION_POSITION_SET: { id: 22610; request: cmUnionPositionSet; reply: smUnionPositionSet };
  /** leave the union */
  M_ID_UNION_QUIT: { id: 22611; request: null; reply: smUnionQuit };
  /** search a union by name */
  M_ID_UNION_SEARCH: { id: 22612; request: cmUnionSearch; reply: smUnionSearch };
  /** applicants to the union */
  M_ID_UNION_JOIN_LIST: { id: 22613; request: null; reply: smUnionJoinList };
  /** changed applicants */
  M_ID_SYNC_JOIN: { id: 22614; request: null; reply: smSyncJoinList };
  /** union news lines */
  M_ID_UNION_NOTICE_LIST: { id: 22615; request: null; reply: smUnionNoticeList };
  /** the player's own member record */
  M_ID_SYNC_SELF_MEMBER: { id: 22616; request: null; reply: smSyncSelfMember };
  /** the union news */
  M_ID_GET_UNION_NOTICE: { id: 22617; request: null; reply: smGetUnionNotice };
  /** upgrade a treasure-house building */
  M_ID_UNION_BUILDING_UPDATE: { id: 22618; request: cmUnionBuildingUpdate; reply: smUnionBuildingUpdate };
  /** the union bosses */
  M_ID_UNION_BOSS_DATA: { id: 22619; request: null; reply: smUnionBossList };
  /** open a union boss */
  M_ID_UNION_BOSS_OPEN: { id: 22620; request: cmOpenBoss; reply: smOpenBoss };
  /** attack a union boss */
  M_ID_UNION_BOSS_ATTACK: { id: 22621; request: cmAttackUnionBoss; reply: smAttackUnionBoss };
  /** attacks on a union boss */
  M_ID_UNION_BOSS_HARM_RECORD: { id: 22622; request: cmUnionBossAttackRecord; reply: smUnionBossAttackRecord };
  /** damage ranking of a union boss */
  M_ID_UNION_BOSS_HARM_RANK: { id: 22623; request: cmUnionBossDamageRank; reply: smUnionBossDamageRank };
  /** reset a union boss */
  M_ID_UNION_BOSS_RESET: { id: 22624; request: cmUnionBossReset; reply: smUnionBossReset };
  /** put a talent into training */
  M_ID_TALENT_LEARN: { id: 22701; request: cmTalentLearn; reply: smTalentLearn };
  /** collect finished trainings */
  M_ID_TALENT_LEARN_REWARD: { id: 22702; request: cmGetTalentLearnReward; reply: smGetTalentLearnReward };
  /** upgrade a company's training site */
  M_ID_TALENT_LEARN_SITE: { id: 22703; request: cmUpgradeTalentLearnSite; reply: smUpgradeTalentLearnSite };
  /** the training sites */
  M_ID_SYNC_TALENT_LEARN: { id: 22704; request: null; reply: smTalentLearnSiteList };
  /** open a training seat */
  M_ID_TALENT_OPEN_HOLE: { id: 22705; request: cmTalentLearnOpenHole; reply: smTalentLearnOpenHole };
  /** put several talents into training */
  M_ID_TALENT_MULTI_LEARN: { id: 22706; request: cmTalentMultiLearn; reply: smTalentMultiLearn };
  /** attack a business-war trial boss */
  M_ID_CONSORTIUM_BOSS_ATK: { id: 22751; request: cmAttackBussinessBoss; reply: smAttackBussinessBoss };
  /** claim a trial first-kill reward */
  M_ID_CONSORTIUM_BOSS_REWARD: { id: 22752; request: null; reply: smGetBussinessBossReward };
  /** claim a trial clearing reward */
  M_ID_CONSORTIUM_BOSS_PASS_REWARD: { id: 22753; request: null; reply: smGetBussinessBossPassReward };
  /** business-war trial state */
  M_ID_CONSORTIUM_BOSS_DATA: { id: 22754; request: null; reply: smBussinessBoss };
  /** new visits and newspaper lines (red points) */
  M_ID_CONSORTIUM_RED_POINT: { id: 22755; request: null; reply: smNewViewRecordOrPaper };
  /** talents' counters after a matched fight */
  M_ID_CONSORTIUM_TALENT: { id: 22756; request: null; reply: smTalentInConsortium };
  /** talents' counters after a challenge */
  M_ID_CONSORTIUM_CHANGE_TALENT: { id: 22757; request: null; reply: smTalentInChallenge };
  /** sign-in state */
  M_ID_SYNC_SIGN_IN: { id: 22801; request: null; reply: smSyncSignIn };
  /** claim the sign-in reward */
  M_ID_GET_SIGN_REWARD: { id: 22802; request: null; reply: smGetSignReward };
  /** claim a sign-in pack */
  M_ID_GET_GIFT_DAY: { id: 22803; request: null; reply: smGetGiftDay };
  /** change the union-war lineup */
  M_ID_UNION_FIGHT_DISPATCH_TALENT: { id: 22851; request: cmUnionFightDispatchTalent; reply: smUnionFightDispatchTalent };
  /** inspire in the union war */
  M_ID_UNION_FIGHT_INSPIRE: { id: 22852; request: cmUnionFightInspire; reply: smUnionFightInspire };
  /** use a secret book in the union war */
  M_ID_UNION_FIGHT_USE_BOOK: { id: 22853; request: cmUnionFightUseBook; reply: smUnionFightUseBook };
  /** the union-war lineups */
  M_ID_UNION_FIGHT_TALENT_INFO: { id: 22854; request: null; reply: smUnionFightTalentInfo };
  /** the union war's gold pools */
  M_ID_UNION_SYNC_CAPITAL_POOL: { id: 22855; request: null; reply: smUnionFightSyncCapitalPool };
  /** the halls of fame */
  M_ID_SYNC_HALL_OF_FAME: { id: 22901; request: null; reply: smSyncHallOfFame };
  /** worship a hall-of-fame entrant */
  M_ID_WORSHIP_FAME: { id: 22902; request: cmWorshipFame; reply: smWorshipFame };
  /** open the union banquet */
  M_ID_UNION_PARTY_OPEN: { id: 23001; request: cmUnionPartyOpen; reply: smUnionPartyOpen };
  /** join the union banquet */
  M_ID_UNION_PARTY_JOIN: { id: 23002; request: cmUnionPartyJoin; reply: smUnionPartyJoin };
  /** the union banquet */
  M_ID_UNION_PARTY_INFO: { id: 23003; request: cmUnionPartyState; reply: smUnionPartyState };
  /** login through QQ Zone's game hall */
  M_QZONE_OPEN_DATA: { id: 24001; request: cmWBLogin; reply: smWBLogin };
  /** payment through QQ Zone's game hall (sent only by channel adapters that the adapter chooser never selects) */
  M_QZONE_PAY: { id: 25001; request: cmWBPay; reply: smWBPay };
  /** expert-offer advertisement watched */
  M_ID_AD_TALENT: { id: 26001; request: cmLookTalentrAd; reply: smLookTalentrAd };
  /** super-value pack advertisement watched */
  M_ID_AD_SUPER: { id: 26002; request: cmLookSuperAd; reply: smLookSuperAd };
  /** claim the richest-man NPC's reward */
  M_ID_BILL_REWARD: { id: 26003; request: cmRecevBillReward; reply: smRecevBillReward };
  /** seven-day login prize (types absent from the schema) */
  M_ID_GET_SEVEN_LOGIN_PRIZE: { id: 27001; request: null; reply: null };
  /** end of the initial data after login */
  M_ID_END: { id: 28001; request: null; reply: smInitDataEnd };
  /** diamond investment (types absent from the schema) */
  M_ID_DIAMOND_INVEST: { id: 29001; request: null; reply: null };
  /** diamond investment prize (types absent from the schema) */
  M_ID_GET_DIAMOND_INVEST_PRIZE: { id: 29002; request: null; reply: null };
  /** the cross-server union ranking */
  M_ID_CROSS_UNION_RANK_LIST: { id: 39801; request: null; reply: smCrossUnionRankList };
  /** a cross-server player ranking */
  M_ID_CROSS_PLAYER_RANK: { id: 39802; request: cmCrossPlayerRanks; reply: smCrossPlayerRanks };
  /** view a player of another server */
  M_ID_CROSS_OTHER_PLAYER_INFO: { id: 39803; request: cmCrossOtherPlayerInfo; reply: smOtherPlayerInfo };
  /** a union-war fight record */
  M_ID_CROSS_UNION_FIGHT_RECORD: { id: 39804; request: cmUnionFightRecord; reply: smUnionFightRecord };
  /** the player's banquet state */
  M_ID_PARTY_MY_PARTYINFO: { id: 44000; request: null; reply: smSyncPartyInfo };
  /** hold a banquet */
  M_ID_PARTY_OPEN: { id: 44001; request: cmOpenParty; reply: smOpenParty };
  /** find a banquet by table number */
  M_ID_PARTY_SEARCH: { id: 44002; request: cmSearchParty; reply: smSearchParty };
  /** refresh the banquet list */
  M_ID_PARTY_REFRESH_OTHERLIST: { id: 44003; request: cmRefreshParty; reply: smRefreshParty };
  /** visit a banquet */
  M_ID_PARTY_ENTER: { id: 44004; request: cmViewParty; reply: smViewParty };
  /** send a talent to a banquet */
  M_ID_PARTY_JOIN_TALENT: { id: 44005; request: cmJoinParty; reply: smJoinParty };
  /** banquets the player held */
  M_ID_PARTY_RECORD_OPEN: { id: 44006; request: cmGetOpenPartyRecord; reply: smGetOpenPartyRecord };
  /** banquets the player joined */
  M_ID_PARTY_RECORD_JOIN: { id: 44007; request: cmGetJoinPartyRecord; reply: smGetJoinPartyRecord };
  /** send banquet invitations */
  M_ID_PARTY_INVITE: { id: 44008; request: cmSendPartyInvite; reply: smSendPartyInvite };
  /** a banquet's seats */
  M_ID_PARTY_SYNC_SEATINFO: { id: 44009; request: null; reply: smSyncPartySeatInfo };
  /** festival items for tapping the mansion */
  M_ID_PARTY_MANSION_REWARD: { id: 44010; request: null; reply: smSyncMansionReward };
  /** the random gift's state */
  M_ID_NEW_RANDOMGIFT_INFO: { id: 44020; request: null; reply: smNewRandomGiftInfo };
  /** view the random gift */
  M_ID_VIEW_NEW_RANDOMGIFT: { id: 44021; request: cmViewRandomGift; reply: smViewRandomGift };
  /** items received for a money purchase */
  M_ID_RMB_BUY: { id: 44022; request: null; reply: smSyncBuyShop };
  /** whether the identity fund's daily reward can be claimed */
  M_ID_IDENTITY_FUN_DAILY_REWARD: { id: 44030; request: null; reply: smIdentityFundDailyReward };
  /** claim the identity fund's daily reward */
  M_ID_IDENTITY_DAILY_REWARD: { id: 44031; request: cmGetIdentityDailyReward; reply: smGetIdentityDailyReward };
  /** refill car-show stamina or luck */
  M_ID_VEHICLESHOW_CostAdd: { id: 55003; request: cmAddvehicleVewCost; reply: smAddvehicleVewCost };
  /** the car show */
  M_ID_VEHICLESHOW_Info: { id: 55004; request: null; reply: smVehicleView };
  /** visit the car show once (draw) */
  M_ID_VEHICLESHOW_Draw: { id: 55005; request: null; reply: smVehicleViewDraw };
  /** visit the car show with one tap (all draws) */
  M_ID_VEHICLESHOW_DrawAll: { id: 55006; request: null; reply: smVehicleViewAutoDraw };
  /** set the player's location */
  M_ID_MODIFY_POSITION: { id: 55007; request: cmModifyPostion; reply: smModifyPostion };
  /** one college class in detail */
  M_ID_DAXUE_GET_CLASSINFO: { id: 55009; request: cmGetClassIdInfo; reply: smGetClassIdInfo };
  /** all college classes */
  M_ID_DAXUE_GETALL: { id: 55010; request: cmGetAllClass; reply: smGetAllClass };
  /** sign up for a class */
  M_ID_DAXUE_SIGNUP: { id: 55011; request: cmSignUpClass; reply: smSignUpClass };
  /** claim a class reward */
  M_ID_DAXUE_REWARD: { id: 55012; request: cmRewardClass; reply: smRewardClass };
  /** take a vehicle home from the car show */
  M_ID_VEHICLESHOW_REWARD: { id: 55013; request: cmVehicleViewReward; reply: smVehicleViewReward };
  /** one summit forum */
  M_ID_TOPFORUM_GET_FORUM_INFO: { id: 55018; request: cmGetForumIdInfo; reply: smGetForumIdInfo };
  /** forum skills */
  M_ID_TOPFORUM_GET_SKILL: { id: 55019; request: cmGetForumSkill; reply: smGetForumSkill };
  /** all forums */
  M_ID_TOPFORUM_GET_ALLINFO: { id: 55020; request: cmGetAllForum; reply: smGetAllForum };
  /** create a forum */
  M_ID_TOPFORUM_CREATE_FORUM: { id: 55021; request: cmCreateForum; reply: smCreateForum };
  /** a changed forum */
  M_ID_TOPFORUM_SYNC_FORUM: { id: 55022; request: null; reply: SyncForum };
  /** take a forum seat */
  M_ID_TOPFORUM_JOIN_FORUM: { id: 55023; request: cmJoinForum; reply: smJoinForum };
  /** claim the forum reward */
  M_ID_TOPFORUM_GET_REWARD: { id: 55024; request: cmGetForumReward; reply: smGetForumReward };
  /** use a guest card */
  M_ID_TOPFORUM_USE_VIPCARD: { id: 55025; request: cmUseForumVIPCard; reply: smUseForumVIPCard };
  /** upgrade a forum skill */
  M_ID_TOPFORUM_SKILL_UPGRADE: { id: 55026; request: cmForumSkillUpgrade; reply: smForumSkillUpgrade };
  /** a forum settlement */
  M_ID_TOPFORUM_SYNC_REWARD: { id: 55027; request: null; reply: SyncForumReward };
  /** the random events (after login) */
  M_ID_RANDOM_ALL_EVENTS: { id: 55028; request: cmGetAllEvents; reply: smGetAllEvents };
  /** add a random event */
  M_ID_RANDOM_ADD_EVENTS: { id: 55029; request: cmAddEvents; reply: smAddEvents };
  /** claim a random event's reward */
  M_ID_RANDOM_GET_REWARD: { id: 55030; request: cmGetEventReward; reply: smGetEventReward };
  /** changed random events */
  M_ID_RANDOM_SYNC_EVENT: { id: 55031; request: null; reply: SysnEventList };
  /** blessings and rumours on another player */
  M_ID_WISH_OTHERPLAYER_LIST: { id: 55032; request: null; reply: smOtherWishRumorList };
  /** gold-speed achievement reward step */
  M_ID_SYNC_GOLDSPEED_ACHIEVE: { id: 55033; request: null; reply: SysnNewGoldSpeedReward };
  /** the trade-war group and boss */
  M_ID_GET_WORLD_BOSS_GROUP_INFO: { id: 55034; request: cmGetWorldBossGroupInfo; reply: smGetWorldBossGroupInfo };
  /** fight the trade-war boss */
  M_ID_FIGHT_WORLD_BOSS: { id: 55035; request: cmFightWorldBoss; reply: smFightWorldBoss };
  /** the study-abroad target */
  M_ID_ABROAD_GETINFO: { id: 55036; request: cmTargetInfo; reply: smTargetInfo };
  /** claim the study-abroad target reward */
  M_ID_ABROAD_REWARD: { id: 55037; request: cmRewardTarget; reply: smRewardTarget };
  /** changed study-abroad target */
  M_ID_ABROAD_SYNC: { id: 55038; request: null; reply: SyncTargetValue };
  /** claim the triple-recharge reward */
  M_ID_RECHARGE_THREE_REWARD: { id: 55039; request: cmGetThreeGiftReward; reply: smGetThreeGiftReward };
  /** the treasure-box tasks */
  M_ID_BOX_GETINFO: { id: 55040; request: cmBoxInfo; reply: smBoxInfo };
  /** claim a treasure-box task reward */
  M_ID_BOX_GETREWARD: { id: 55041; request: cmRewardBox; reply: smRewardBox };
  /** a changed treasure-box task */
  M_ID_BOX_SYNC: { id: 55042; request: null; reply: SyncBoxValue };
  /** claim the treasure-box points reward */
  M_ID_BOX_GET_SCORE_REWARD: { id: 55043; request: cmGetRichBoxReward; reply: smGetRichBoxReward };
  /** recycle several vehicles at once */
  M_ID_ALL_VEHICLE_DESTROY: { id: 55044; request: cmAllVehicleDestroy; reply: smAllVehicleDestroy };
  /** a random festival reward */
  M_ID_RANDOM_REWARD: { id: 55045; request: null; reply: SyncRandomReward };
}
