import type { Tables } from '../../src/data/rows';
import { BuildBaseDB, BuilderDB, BuildingDB, BuildUpdateDB } from './buildings';
import { ErrorCodeDB } from './errors';
import { RandomEventDB } from './events';
import { IconOpen, SystemOpenDB } from './features';
import { GoodsDB } from './goods';
import { InvestTeamLvDb, StatusDB, TitleDB } from './identities';
import { InvestCompanyDB } from './industries';
import { BuildManagDB, BuildManagUpdateDB } from './managers';
import { MansionUpdateDB } from './mansion';
import { MissionDB } from './missions';
import { NameDataDB } from './names';
import { ConfigDB } from './params';
import { TalentDB, TalentSkillDB, TalentSkillUpdateDB, TalentUpdateStarDB } from './talents';
import { VehicleDB, VehicleSkillDB, VehicleStrengthenDB, VehicleViewDB } from './vehicles';

/** The world's data. In Node it is at hand as it stands; the page gets it packed. */
export const tables: Partial<Tables> = {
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
  InvestTeamLvDb,
  TalentDB,
  TalentSkillDB,
  TalentSkillUpdateDB,
  TalentUpdateStarDB,
  VehicleDB,
  VehicleSkillDB,
  VehicleStrengthenDB,
  VehicleViewDB,
  MissionDB,
  GoodsDB,
  ConfigDB,
  ErrorCodeDB,
  NameDataDB,
};
