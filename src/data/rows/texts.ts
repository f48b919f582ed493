import type { List, Way } from './values';

export interface Config {
  param: string;
  value: string;
}

export interface Param {
  value: string;
}

export interface ErrorCode {
  errorMessages: string;
}

export interface SystemRule {
  desc: string;
}

/** Pieces joined by "|", with the parameters of the notice between them. */
export interface SystemNotice {
  content: string;
}

export interface Message {
  /** Group in the message settings, 1 to 6. */
  genre: number;
}

export interface PlaceReplace {
  placeShortName: string;
}

export interface ChangeCity {
  provice: string;
  showProvice: string;
  city: List;
  countryShow: string;
}

export interface NoviceGuide {
  id: number;
  /** Steps joined by "&", fields by "^", parts by "|". */
  data: string;
  nextId: number;
}

/** Screen "^" path of the node that the finger points to. */
export interface FingerHint {
  compPath: string;
}

export interface Plot {
  /** Non-zero where there is a story. */
  res: number;
  /** 1 first game, 2 main task, 3 mission, 4 new feature. */
  type: number;
  levelId: number;
  bgIcon: string;
  /** An empty name is the player. */
  npc: { name: string; icon: string; content: string }[];
}

export interface SecretBook {
  Id: number;
  /** 1 building, 2 talent, 3 investment. */
  type: number;
  name: string;
  desc: string;
  iconId: string;
  butStr: string;
  getWay: Way;
}

export interface PrivilegeTip {
  img: string;
  words: string;
  gotoId: number;
  param1: string;
  param2: string;
}

export interface FameHall {
  name: string;
  namePic: string;
}

export interface NamePart {
  id: number;
  surname: string;
  name: string;
}

export interface Caption {
  id: number;
  name: string;
}
