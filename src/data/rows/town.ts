import type { Amount, List, Prize } from './values';

export interface BuildBase {
  id: number;
  name: string;
  /** Shown once the building is at its top level. */
  description: string;
  /** Unlock price; only the first pair counts, an empty text is free. */
  consume: Prize;
  /** The player's gold speed that the building asks for. */
  goldSpeed: Amount;
  /** First stage after the one that must be cleared; 0 asks for none. */
  companyCount: number;
  /** Gold per second of one member of staff. */
  staffAddGold: Amount;
  /** Hiring price = this x `Builder.Conusme` / 1,000,000, cut to a whole number. */
  addStaffCost: Amount;
}

export interface BuildUpdate {
  buildingId: number;
  Level: number;
  /** What the staff's gold is multiplied by at this level. */
  productionAddition: number;
  /** Staff needed before the building rises from this level. */
  needStaffCount: number;
  /** Price of the next level. */
  consume: Prize;
  /** "myGui/build/" on the map, "myGui/build1/" on the building's own screen. */
  pic: string;
}

/** One row per member of staff, counted from 1. */
export interface Builder {
  Conusme: Amount;
}

export interface BuildManager {
  id: number;
  name: string;
  description: string;
  pic: string;
  /** Buildings of level 10 that make the manager available. */
  unlockNum: number;
}

export interface BuildManagerStep {
  /** Per mille on every building. */
  addition: number;
  consume: Prize;
  /** Chance shown, per mille. */
  fakeprobability: number;
  /** Progress of one success, per mille of a step. */
  addExp: number;
}

export interface MansionUpdate {
  level: number;
  /** Price of the next level: one gold entry and one item entry; empty at the top. */
  consume: Prize;
  /** Gold of one tap. */
  addGoldSpeed: number;
  /** Automatic taps a second. */
  autoClickTimes: number;
  /** Per mille, for show. */
  addGoldAddition: number;
  /** Up to eight part pictures, "0" hides one. */
  pic: List;
}

/** Type 1 asks a question in a building; any other type is a visitor with a gift. */
export interface RandomEvent {
  type: number;
  /** Building id, or the visitor's spot. */
  attachId: number;
  emergencies: string;
  /** Answers; a visitor says the first. */
  method: List;
  /** Reply to each answer. */
  feedback: List;
  /** Question: gold factor of each answer, joined by ",". Visitor: the gift. */
  K: string;
  /** Question: 1 for each good answer, joined by ",". */
  effect: string;
}

export interface InvestCompany {
  name: string;
  shortName: string;
  /** "myGui/singleInvest/" + pic + "-1" or "-3". */
  pic: string;
  /** The type's strategy card. */
  cardsArr: number;
}

export interface InvestLevel {
  level: number;
  /** Cards for the next level of the training site. */
  upgrade: number;
  /** Skill experience of one training. */
  addExperience: number;
}

/** The key is the company's name. */
export interface InvestName {
  id: number;
}

export interface InvestScale {
  id: number;
  name: string;
  /** Highest gold speed of the grade. */
  goldspeed: Amount;
  productCardLv: number;
  needCardNum: number;
  cooperationAddCardNum: number;
}

export interface InvestTeamLevel {
  lv: number;
  /** Most gold that one tap invests. */
  singleGold: Amount;
  addTalentExp: number;
  investmentTimes: number;
  /** Seconds until a tap comes back. */
  investmentCoolTime: number;
}

export interface StrategyLevel {
  level: number;
  /** Cards needed to reach the level. */
  consume: number;
  /** Multiplier, 1 is none. */
  addition: number;
}

export interface Cooperation {
  consume: List;
  /** Per mille. */
  addition: number;
}

export interface Status {
  ID: number;
  name: string;
  /** Which place name goes before the identity: 1 city, 2 province, 3 country, 4 continent, 5 the world. */
  placeType: number;
  icon: number;
  backcolor: number;
  /** Three flags: ten hires a tap, faster battles, ten talent levels a press. */
  tenAddtalent: List;
  /** Gold speed that lets the player rise from here. */
  goldSpeed: Amount;
  /** Daily reward. */
  reward: Prize;
  description: string;
  /** Talent that comes with the promotion, 0 for none. */
  unlockTalent: number;
  /** `InvestTeamLevel.lv` of this identity. */
  investmentId: number;
  forumExp: number;
}

/** Condition type 2 is a place among the first three, any other a gold speed. */
export interface Title {
  conditionType: number;
  conditionValue: Amount;
}

export interface MainIcon {
  /** Gold speed from which the button shows. */
  value: Amount;
}

export interface SystemOpen {
  /** As its button in town is called. */
  name: string;
  icon: string;
  /** Guide that follows the announcement, 0 for none. */
  guideId: number;
  /** A `systemConditionType`. */
  conditionValue: number;
  /** Threshold or id; for missions the stage after the one to clear. */
  value: Amount;
}
