import type { Amount, List, Prize, Way } from './values';

export interface Task {
  taskId: number;
  /** 1 daily, 2 main line, 3 achievement, 4 the first seven days. */
  type: number;
  /** Achievement: 1 building, 2 talent, 3 rich, 4 all-round. Seven days: the day. */
  littleType: number;
  title: string;
  introduction: string;
  iconId: string;
  reward: Prize;
  goToScene: Way;
  /** 0 at the ends of a chain. */
  preTaskId: number;
  nextTaskId: number;
  /** Activity points. */
  integral: number;
}

/** How things stand with the player: read off whenever it changes. */
export type Measure =
  | 'buildings'
  | 'staff'
  | 'buildingLevel'
  | 'grownBuildings'
  | 'mansionLevel'
  | 'managers'
  | 'goldSpeed'
  | 'identity'
  | 'stages'
  | 'talents'
  | 'talentLevel'
  | 'talentStar'
  | 'vehicles'
  | 'vehicleLevel'
  | 'companies'
  | 'trials'
  | 'friends'
  | 'union'
  | 'activity';

/** What the player does: counted from the day on which the task came up. */
export type Deed =
  | 'taps'
  | 'hires'
  | 'trainings'
  | 'upgrades'
  | 'investments'
  | 'cooperations'
  | 'fights'
  | 'warFights'
  | 'seatFights'
  | 'finance'
  | 'trialFights'
  | 'strengthenings'
  | 'modifications'
  | 'carDraws'
  | 'likes'
  | 'bows'
  | 'homages'
  | 'events'
  | 'lessons'
  | 'forumSeats'
  | 'tradeFights'
  | 'unionBuilds'
  | 'purchases'
  | 'itemsUsed'
  | 'logins';

/** What the task of the same id counts. The client only shows it, the server keeps the score. */
export interface AchievementCondition {
  counts: Measure | Deed;
  /** A building or talent to which the count is confined, 0 for all; also passed on to the screen that the task leads to. */
  param1: number;
  /** Target. */
  param4: Amount;
  /** Asks for more of what the player has done already. */
  isAnew?: boolean;
}

export interface Target {
  counts: Measure | Deed;
  title: string;
  content: string;
  param1: Amount;
  param2: string;
  goToScene: Way;
  reward: Prize;
  extraReward: Prize;
}

export interface RichBox {
  counts: Measure | Deed;
  content: string;
  param2: Amount;
  addInteral: number;
  goToScene: Way;
}

export interface Festival {
  menuIcon: string;
  /** Joined by ",". */
  item: string;
  bgPic: string;
  titlePic: string;
  mainPic: string;
  btnPic: string;
  effect: string;
}

/** Sent by the server; the client ships none. */
export interface Activity {
  activityId: number;
  activityType: number;
  childType: number;
  activityName: string;
  description: string;
  rewardDesc: string;
  conditionalText: List;
  conditionalText1?: string;
  conditionalText2?: string;
  beginTime: string;
  endTime: string;
  beginShowTime: string;
  endShowTime: string;
  icon: List;
  pic: string;
  unit: string;
  getWay: Way;
}

/** Sent by the server with its activity. */
export interface ActivityCondition {
  conditionId: number;
  activityId: number;
  type: Amount;
  titie: string;
  reward: Prize;
  param1: Amount;
  param2: Amount;
  param3: Amount;
}
