import type { VehicleView, WorldBossEntry } from './rows';

/** What is read out of the settings and tables once, so that no screen splits texts again. */
export interface Derived {
  // Missions and buildings
  minMissionId: number;
  /** Seven above the last row: its stages count as well. */
  maxMissionId: number;
  /** Dispatched talents to per cent. */
  buildTalentAdds: Record<number, number>;
  /** Most talents in a building. */
  buildMaxEmpoyTalentNum: number;
  /** Staff from which hiring follows the steep formula, and that formula's offset. */
  buildZhaoMuMaxCount: number;
  buildZhaoMuSplicData: string | number;
  goldSpeedRewards: { speed: string; diamond: string; title: string }[];

  // Talents
  /** Most skills of a talent. */
  TELENT_SKILL_NUM: number;
  /** Quality to skills open from the start. */
  talentGradeSkillInitCount: Record<number, number>;
  /** Talents at a training site to per cent. */
  expandTalentAdds: Record<number, number>;

  // Vehicles
  /** Equal skills to per cent. */
  skillAddPres: Record<number, number>;
  skillAddMaxNum: number;
  /** By star: the skills that count, and the aptitude of a level. */
  skillAptValues: Record<number, { skillNum: number; addApt: number }>;
  /** From this star and level a vehicle has its second picture, from `vehicleChangeLv3` on also a glow. */
  vehicleChangeStar: number;
  vehicleChangeLv2: number;
  vehicleChangeLv3: number;
  /** Value from which a skill has its second icon, and its effect. */
  vehicleSkillChangeValue: number;
  vehicleSkillEffectValue: number;
  /** Base and step of the price of another vehicle. */
  replaceCarTimes: string[];
  /** Stations of the car show in order. */
  VehicleList: VehicleView[];
  /** Prizes by station. */
  VehicleReward: Record<number, string>;

  // Battles
  consortiumInitBuyCostDiamand: number;
  consortiumAddBuyCostDiamand: number;
  richInitBuyCostDiamand: number;
  richAddBuyCostDiamand: number;
  /** The item that founds a forum. */
  CREATE_FORUM_COST_ITEM: number;
  FORUM_SKILL_UPGRADE_NEED_EXPS: number[];
  FORUM_SKILL_ADD_TALENT_PERCENTS: number[];
  /** Seconds of a time section, then their starts in seconds after midnight. */
  TradeWarTimeParams: number[];
  /** By group and boss id. */
  TradeWar: Record<number, Record<number, WorldBossEntry>>;
  /** By group and time section. */
  TradeWarFirstBoss: Record<number, Record<number, WorldBossEntry>>;

  // Cards, shop and activities. The cards add this many per cent of gold.
  weekAddGoldAdition: number;
  lifelongAddGoldAdition: number;
  headNoFreeTime: number;
  headCostDiamond: number;
  headMaxNum: number;
  /** Price of each construction of a member. */
  unionBuildCosts: string[];
  sevenActivityIntegal: string[];
  partyNeedScores: number[];
}
