import type { Tables } from '../../src/data/rows';
import { FameHallDB, ForumSkillDB, GetGoodDB, ParamDB, PrivilegeTips, SecretBooksDB } from './advice';
import { BuildBaseDB, BuilderDB, BuildingDB, BuildUpdateDB } from './buildings';
import { ConsortiumActivityDB, ConsortiumAwardDB, ConsortiumBuffDB, ConsortiumConfigDB } from './businessWar';
import { UniversityClassDB, UniversityClassReward } from './college';
import { ErrorCodeDB } from './errors';
import { RandomEventDB } from './events';
import { IconOpen, SystemOpenDB } from './features';
import { ChangeCityDB, PlaceReplaceDB } from './geography';
import { GiftBagItemDB, GoodsBoxDB } from './gifts';
import { GoodsDB } from './goods';
import { ErJiFingerDB, NoviceGuidesDB, PlotText } from './guides';
import { InvestTeamLvDb, StatusDB, TitleDB } from './identities';
import { InvestCompanyDB } from './industries';
import { CooperationDB, InvestDB, InvestLevelDB, InvestNameDB, InvestScaleDB, StrategyLevelDB } from './investment';
import { FestivalDB, RichBoxDB, TargetDB } from './journeys';
import { IAPDB, MallDB } from './mall';
import { BuildManagDB, BuildManagUpdateDB } from './managers';
import { MansionUpdateDB } from './mansion';
import { MissionDB } from './missions';
import { NameDataDB } from './names';
import { ChannelDB, MessageDB, SystemNoticeDB } from './notices';
import { ConfigDB } from './params';
import { RichBattleDB, RichBattleTalkDB } from './richArea';
import { SystemRuleDB } from './rules';
import { TalentDB, TalentSkillDB, TalentSkillUpdateDB, TalentUpdateStarDB } from './talents';
import { AchievmentConditionDB, SevenDB, TaskDB } from './tasks';
import { WorldBossDB, WorldBossRankDB } from './tradeWar';
import { BusinessBossDB } from './trials';
import {
  BanquetJoinDB,
  BanquetOpenDB,
  Union,
  UnionBossTable,
  UnionBuildingTable,
  UnionConstructionTable,
} from './unions';
import { VehicleDB, VehicleSkillDB, VehicleStrengthenDB, VehicleViewDB } from './vehicles';
import { LuckyWheel, SignInBoxsDB } from './welfare';

/** The world's data. In Node it is at hand as it stands; the page gets it packed. */
export const tables: Tables = {
  BuildBaseDB,
  BuildUpdateDB,
  BuilderDB,
  BuildingDB,
  BuildManagDB,
  BuildManagUpdateDB,
  MansionUpdateDB,
  RandomEvent: RandomEventDB,
  StatusDB,
  TitleDB,
  IconOpen,
  SystemOpenDB,

  InvestCompanyDB,
  InvestDB,
  InvestLevelDB,
  InvestNameDB,
  InvestScaleDB,
  InvestTeamLvDb,
  StrategyLevelDB,
  CooperationDB,

  TalentDB,
  TalentSkillDB,
  TalentSkillUpdateDB,
  TalentUpdateStarDB,
  UniversityClassDB,
  UniversityClassReward,
  VehicleDB,
  VehicleSkillDB,
  VehicleStrengthenDB,
  VehicleViewDB,

  MissionDB,
  BusinessBossDB,
  ConsortiumActivityDB,
  ConsortiumAwardDB,
  ConsortiumBuffDB,
  ConsortiumConfigDB,
  RichBattleDB,
  RichBattleTalkDB,
  WorldBossDB,
  WorldBossRankDB,
  ForumSkillDB,

  Union,
  UnionBoss: UnionBossTable,
  UnionBuilding: UnionBuildingTable,
  UnionConstruction: UnionConstructionTable,
  BanquetOpenDB,
  BanquetJoinDB,

  GoodsDB,
  GoodsBoxDB,
  GiftBagItemDB,
  GetGoodDB,
  MallDB,
  IAPDB,
  SignInBoxsDB,
  LuckyWheel,

  TaskDB,
  AchievmentConditionDB,
  TargetDB,
  SevenDB,
  RichBoxDB,
  FestivalDB,
  // The server sends these two.
  ActivityDB: {},
  ActivityConditionDB: {},

  ConfigDB,
  ParamDB,
  ErrorCodeDB,
  SystemRuleDB,
  SystemNoticeDB,
  ChannelDB,
  MessageDB,
  PlaceReplaceDB,
  ChangeCity: ChangeCityDB,
  NoviceGuidesDB,
  ErJiFingerDB,
  PlotText,
  SecretBooksDB,
  PrivilegeTips,
  FameHallDB,

  NameDataDB,
};
