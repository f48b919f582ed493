import type { Amount, List, Prize } from './values';

/** A mission is a run of stages; its key is the number of the first. */
export interface Mission {
  pointid: number;
  name: string;
  chapter: number;
  chaptername: string;
  chapterBg: string;
  /** 1 to 6. */
  difficulty: number;
  /** A prefix, a full-width colon, then the text that is shown. */
  description: string;
  /** Road picture and places of the markers, 1 to 3. */
  road: number;
  /** What clearing the mission unlocks, "0" for nothing. */
  unlockbuilding: Prize;
  /** Building id "," per mille for good. */
  addAddition: string;
  /** Building's picture first. */
  pic: List;
  /** "0", or boss and minion. */
  bossIcon: List;
  /** One entry per stage in each of the following. */
  blood: List;
  attack: List;
  /** Joined by ",". */
  reward: string;
  enmyname: List;
  actionlines: List;
  enmypic: List;
}

/** A trial; the four lists name its bosses and are of equal length. */
export interface BusinessBoss {
  id: number;
  name: string;
  icon: string;
  /** Hit points. */
  qualification: List;
  firstWinCurrency: List;
  /** Big picture "=" small picture. */
  bossIcon: List;
  bossName: List;
  battlepic: List;
  /** Trial coins per boss. */
  currencyBase: number;
  passPrize: Prize;
  /** Filled when the tables are prepared. */
  static?: Record<number, TrialBoss>;
  boosNums?: number;
}

export interface TrialBoss {
  id: number;
  hp: string;
  reward: string;
  bossName: string;
  bossIcon: string;
  smallIcon: string;
  /** Counts the bosses of all trials from 1. */
  index: number;
}

export interface ConsortiumActivity {
  activityId: number;
  beginDate: string;
  /** Exclusive. */
  endDate: string;
}

/** A rank of -1 stands for taking part. */
export interface ConsortiumAward {
  activityId: number;
  minRank: number;
  maxRank: number;
  reward: Prize;
}

export interface ConsortiumBuff {
  /** Tenths of a per cent. */
  attributeAddition: number;
  /** Gold per point of the lineup's ability. */
  costGold: Amount;
}

export interface RichBattle {
  ID: number;
  name: string;
  icon: string;
  capacity: number;
  /** Least ability of a lineup that may sit here. */
  attriLimit: number;
  /** Per mille of the last seat. */
  goldSpeed: number;
  /** Per mille more for each better seat. */
  goldSpeedincrement: number;
}

export interface WorldBoss {
  bossList: WorldBossEntry[];
}

export interface WorldBossEntry {
  bossId: number;
  /** Time section, 1 to 4. */
  type: number;
  bossBlood: number;
  /** Place within its section, written when the tables are prepared. */
  waveIndex?: number;
}

export interface WorldBossRank {
  rankList: { rank: [first: number, last: number]; reward: Prize }[];
}

export interface ForumSkill {
  description: string;
}
