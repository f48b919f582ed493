import type { Flag, List, Prize } from './values';

/** 1 model, 2 star, 3 entrepreneur, 4 noble, 5 investor. */
export type Profession = number;

export interface Talent {
  Id: number;
  name: string;
  icon: string;
  /** 1 to 4, 4 the rarest. */
  quality: number;
  type: Profession;
  /** 1 male, 2 female. */
  sex: number;
  /** 1 marks a leader of an industry. */
  isShowEffect: Flag;
  /** Gold per second and level. */
  goldSpeed: number;
  /** Skill ids by slot, 0 ends the list; slot 1 serves buildings, slot 4 raises the aptitude. */
  skill1: number;
  skill2: number;
  skill3: number;
  skill4: number;
  skill5: number;
  skill6: number;
  qualification: number;
  description: string;
  /** Voice line, "sounds/talent/" + sentence. */
  sentence: string;
  /** Text "=" navigation id, optionally "=" parameter, joined by ";"; "0" for none. */
  getWay: List;
}

export interface TalentSkill {
  id: number;
  name: string;
  pic: string;
  /** One "|" stands where the value goes. */
  description: string;
  /** 1 building, 3 own side in battle, 4 other side in battle, 12 gold speed. */
  type: number;
  /** 2 is a battle skill. */
  effectType: number;
  /** Building or investment id; in battle the sex it reaches. */
  param1: number;
  /** In battle the profession it reaches. */
  param2: number;
  /** Value at level 1. */
  param3: number;
  /** Gain of each further level. */
  param4: number;
  isCanUpdate: Flag;
}

export interface TalentSkillUpdate {
  level: number;
  /** `TalentSkill.type`. */
  skillType: number;
  consume: Prize;
  needTalentLv: number;
}

export interface TalentUpdateStar {
  star: number;
  /** Highest talent level at this star. */
  level: number;
  /** Price of the next star. */
  consume: Prize;
  /** Skill slots that the stars up to here add. */
  unlockSkillNum: number;
  title: string;
}

export interface UniversityClass {
  /** 1 high, 2 middle, 3 low. */
  level: number;
  type: Profession;
  calssname: string;
  icon: string;
}

/** The rows of a level stand in rank order. */
export interface UniversityClassReward {
  level: number;
  reward: Prize;
  /** Skill experience of the talent. */
  talentreward: number;
}

export interface Vehicle {
  ID: number;
  name: string;
  /** 1 to 7. */
  star: number;
  vehicleType: Profession;
  pic: string;
  /** What recycling returns. */
  reward: Prize;
  qualification: number;
  /** Aptitude per cent for a driver of the profession. */
  bonusPercent: number;
  /** Ability per cent for such a driver; above 0 the vehicle is exclusive. */
  bonusPercent2: number;
}

export interface VehicleSkill {
  id: number;
  name: string;
  pic: string;
  /** One "|" stands where the value goes. */
  description: string;
  /** 0 serves every profession. */
  effectTalentType: Profession;
  /** 0 serves both. */
  effectSex: number;
}

export interface VehicleStrengthen {
  star: number;
  level: number;
  cost: Prize;
  /** Cards spent from the start up to this level. */
  totalConsume: number;
}

/** With a vehicle it is a station of the car show, without one a reward row of that station. */
export interface VehicleView {
  ID: number;
  VehicleID: number;
  /** Station, from 1. */
  rewardPool: number;
  commonReward: Prize;
  goodsicon: number;
  perAddFriendlyValue: number;
  background: string;
  talk: string;
}
