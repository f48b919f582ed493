import type * as battles from './rows/battles';
import type * as people from './rows/people';
import type * as shop from './rows/shop';
import type * as tasks from './rows/tasks';
import type * as texts from './rows/texts';
import type * as town from './rows/town';
import type * as unions from './rows/unions';

export type * from './rows/battles';
export type * from './rows/params';
export type * from './rows/people';
export type * from './rows/shop';
export type * from './rows/tasks';
export type * from './rows/texts';
export type * from './rows/town';
export type * from './rows/unions';
export type * from './rows/values';

/**
 * Rows by key. A plain object visits whole-number keys in rising order, and many readers rely on that.
 * A key may have no row: look before you read a field.
 */
export type Table<Row> = Record<number | string, Row>;

/** The world's data as the client holds it, table by table. */
export interface Tables {
  // Town
  BuildBaseDB: Table<town.BuildBase>;
  BuildUpdateDB: Table<town.BuildUpdate>;
  BuilderDB: Table<town.Builder>;
  BuildingDB: Table<texts.Caption>;
  BuildManagDB: Table<town.BuildManager>;
  BuildManagUpdateDB: Table<town.BuildManagerStep>;
  MansionUpdateDB: Table<town.MansionUpdate>;
  RandomEvent: Table<town.RandomEvent>;
  StatusDB: Table<town.Status>;
  TitleDB: Table<town.Title>;
  IconOpen: Table<town.MainIcon>;
  SystemOpenDB: Table<town.SystemOpen>;

  // Investment
  InvestCompanyDB: Table<town.InvestCompany>;
  InvestDB: Table<texts.Caption>;
  InvestLevelDB: Table<town.InvestLevel>;
  InvestNameDB: Table<town.InvestName>;
  InvestScaleDB: Table<town.InvestScale>;
  InvestTeamLvDb: Table<town.InvestTeamLevel>;
  StrategyLevelDB: Table<town.StrategyLevel>;
  CooperationDB: Table<town.Cooperation>;

  // Talents and vehicles
  TalentDB: Table<people.Talent>;
  TalentSkillDB: Table<people.TalentSkill>;
  TalentSkillUpdateDB: Table<people.TalentSkillUpdate>;
  TalentUpdateStarDB: Table<people.TalentUpdateStar>;
  UniversityClassDB: Table<people.UniversityClass>;
  UniversityClassReward: Table<people.UniversityClassReward>;
  VehicleDB: Table<people.Vehicle>;
  VehicleSkillDB: Table<people.VehicleSkill>;
  VehicleStrengthenDB: Table<people.VehicleStrengthen>;
  VehicleViewDB: Table<people.VehicleView>;

  // Battles
  MissionDB: Table<battles.Mission>;
  BusinessBossDB: Table<battles.BusinessBoss>;
  ConsortiumActivityDB: Table<battles.ConsortiumActivity>;
  ConsortiumAwardDB: Table<battles.ConsortiumAward>;
  ConsortiumBuffDB: Table<battles.ConsortiumBuff>;
  ConsortiumConfigDB: Table<texts.Param>;
  RichBattleDB: Table<battles.RichBattle>;
  RichBattleTalkDB: Table<texts.SystemNotice>;
  WorldBossDB: Table<battles.WorldBoss>;
  WorldBossRankDB: Table<battles.WorldBossRank>;
  ForumSkillDB: Table<battles.ForumSkill>;

  // Unions
  Union: Table<unions.UnionLevel>;
  UnionBoss: Table<unions.UnionBoss>;
  UnionBuilding: Table<unions.UnionBuilding>;
  UnionConstruction: Table<unions.UnionConstruction>;
  BanquetOpenDB: Table<unions.BanquetOpen>;
  BanquetJoinDB: Table<unions.BanquetJoin>;

  // Goods and shops
  GoodsDB: Table<shop.Goods>;
  GoodsBoxDB: Table<shop.GoodsBox>;
  GiftBagItemDB: Table<shop.GiftBagItem>;
  GetGoodDB: Table<shop.GetGood>;
  MallDB: Table<shop.Mall>;
  /** By the page variable "series", then by `MallDB` id. */
  IAPDB: Table<Table<shop.InAppProduct>>;
  SignInBoxsDB: Table<shop.SignInBox>;
  LuckyWheel: Table<shop.LuckyWheel>;

  // Tasks and activities
  TaskDB: Table<tasks.Task>;
  AchievmentConditionDB: Table<tasks.AchievementCondition>;
  TargetDB: Table<tasks.Target>;
  SevenDB: Table<texts.Caption>;
  RichBoxDB: Table<tasks.RichBox>;
  FestivalDB: Table<tasks.Festival>;
  ActivityDB: Table<tasks.Activity>;
  ActivityConditionDB: Table<tasks.ActivityCondition>;

  // Parameters and texts
  ConfigDB: Table<texts.Config>;
  ParamDB: Table<texts.Param>;
  ErrorCodeDB: Table<texts.ErrorCode>;
  SystemRuleDB: Table<texts.SystemRule>;
  SystemNoticeDB: Table<texts.SystemNotice>;
  ChannelDB: Table<texts.SystemNotice>;
  MessageDB: Table<texts.Message>;
  PlaceReplaceDB: Table<texts.PlaceReplace>;
  ChangeCity: Table<texts.ChangeCity>;
  NoviceGuidesDB: Table<texts.NoviceGuide>;
  ErJiFingerDB: Table<texts.FingerHint>;
  PlotText: Table<texts.Plot>;
  SecretBooksDB: Table<texts.SecretBook>;
  PrivilegeTips: Table<texts.PrivilegeTip>;
  FameHallDB: Table<texts.FameHall>;

  /** An asset of its own: the login screen needs it before the rest is loaded. */
  NameDataDB: Table<texts.NamePart>;
}
