import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { UniversityClass } from '../data/rows';
import type { classAllTemp, classSignUpTemp, smGetAllClass, smGetClassIdInfo, smSignUpClass } from '../net/records';
import type { UserMgr } from './UserMgr';
import { sum } from './values';

export type CollegeClass = classAllTemp & { static?: UniversityClass };
/** `nenglihe` is the ability of all talents sent. */
export type CollegeSeat = classSignUpTemp & { nenglihe: number };

/** Values of `collegeStatus`. */
export const phase = { SIGN_UP: 0, SETTLING: 1, RESULTS: 2 } as const;

/** Talents that one player may send to a class. */
export const MOST_PUPILS = 6;

/** Seats in a class. */
export const CLASSROOM = 30;

/** What a class of that level asks for, from the high ones down. */
export const collegeTicket = (level: number): number => ({ 1: 370080, 2: 370081 })[level] ?? 370082;

/** What the places of a class are worth, the first one first. */
export const collegeRewards = (level?: number) => reg.db.getDbListBySearch(reg.db.UniversityClassReward, { level });

/** The class competition of the college. */
export class College {
  static readonly resets: (keyof College)[] = ['collegeLogin'];

  collegeStatus: number = phase.SIGN_UP;
  collegeEndTs = 0;
  classList: CollegeClass[] = [];
  /** Of the class being looked at, the strongest first. */
  collegeSeatList: CollegeSeat[] = [];
  /** Who won it last time. */
  classLastPlayer: classSignUpTemp | null = null;
  /** Not looked at since the login. */
  collegeLogin = true;
  universityFlag = 0;

  updateCollegeInfo(this: UserMgr, { classList, status, endTs }: smGetAllClass): void {
    this.collegeStatus = status;
    this.collegeEndTs = endTs;
    this.classList = classList.map(entry => ({ ...entry, static: reg.db.UniversityClassDB[entry.classid] }));
    refresh('collegeLay', 'updateUiInfo');
    refresh('collegeStationLay', 'updateUiInfo');
  }

  updateClassInfo(this: UserMgr, { signupList, lastFirstPlayer }: smGetClassIdInfo): void {
    this.classLastPlayer = lastFirstPlayer;
    this.syncClassSeatInfo(signupList);
    refresh('collegeStationLay', 'updateData');
  }

  syncClassSeatInfo(this: UserMgr, list: classSignUpTemp[]): void {
    const seats = list.map(seat => ({ ...seat, nenglihe: sum(seat.talentAbilityList) }));
    this.collegeSeatList = seats.sort((a, b) => b.nenglihe - a.nenglihe);
  }

  /** A refused sign-up brings the list as well. */
  SyncClassSignUp(this: UserMgr, reply: smSignUpClass, classId: number): void {
    this.syncClassSeatInfo(reply.signupList);
    const entry = this.getClassInfoById(classId);
    if (entry) {
      entry.count = reply.signupList.length;
      if (isDone(reply)) entry.isSignUped = true;
    }
    refresh('collegeLay', 'updateUiInfo');
    refresh('collegeStationLay', 'updateData');
  }

  disposeCollegeReward(this: UserMgr, classId: number, rank: number): void {
    const entry = this.getClassInfoById(classId);
    if (!entry) return;
    entry.isReward = 1;
    const won = collegeRewards(entry.static?.level)[rank - 1];
    if (won) {
      const learned = `${reg.goods.PRIZE_TALENT_STUDY_EXP}=${won.talentreward}`;
      reg.commonUi.createRewardGet({ reward: `${won.reward};${learned}` });
    }
    refresh('collegeEndRewardLay', 'updateData');
    refresh('collegeLay', 'updateUiInfo');
  }

  isHasCollegeReward(this: UserMgr): boolean {
    return this.collegeStatus === phase.RESULTS && this.classList.some(entry => entry.isSignUped && !entry.isReward);
  }

  getClassInfoById(this: UserMgr, classId: number): CollegeClass | null {
    return this.classList.find(({ classid }) => classid === classId) ?? null;
  }
}
