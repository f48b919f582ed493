import type { List, Prize } from './values';

export interface UnionLevel {
  Lv: number;
  /** Experience at which the union leaves the level, 0 on the top one. */
  Experience: number;
  MaxPeopleNum: number;
  /** Talents in one attack on a boss, 1 to 4. */
  bossVacancy: number;
  FuMengZhuCount: number;
  JingYingCount: number;
  /** Price in the union's shop, per ten thousand. */
  discount: number;
  icon: string;
  describes: string;
}

export interface UnionBoss {
  id: number;
  name: string;
  icon: number;
  needLevel: number;
  qualification: number;
  unionReward: Prize;
  needWealth: Prize;
  needDiamond: Prize;
  /** One pair for each revival of the day. */
  ResetNeedWealth: List;
  ResetNeedDiamond: List;
  killerReward: Prize;
  bossIcon: List;
  battlepic: string;
}

export interface UnionBuilding {
  ID: number;
  Lv: number;
  Name: string;
  icon: string;
  /** Experience at which the level is full, 0 on the top one. */
  Experience: number;
  Reward: Prize;
  needUnionLv: number;
}

export interface UnionConstruction {
  ID: number;
  Name: string;
  EffectText: string;
  Icon: string;
  Cost: Prize;
  Reward: Prize;
}

export interface BanquetOpen {
  peopleUppe: number;
  /** Seconds. */
  banquetTime: number;
  /** Seconds from one opening to the next. */
  coolCd: number;
}

export interface BanquetJoin {
  joinPrize: Prize;
}
