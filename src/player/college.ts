import type { UniversityClass } from '../data/rows';
import type { classAllTemp, classSignUpTemp, smGetAllClass, smGetClassIdInfo, smSignUpClass } from '../net/records';
import type { UserMgr } from './UserMgr';
import { toBuild } from './values';

export type CollegeClass = classAllTemp & { static?: UniversityClass };
/** `nenglihe` is the ability of all talents sent. */
export type CollegeSeat = classSignUpTemp & { nenglihe: number };

/** The class competition of the college. */
export class College {
  static readonly resets: (keyof College)[] = ['collegeLogin'];

  /** 0 sign-up, 1 settlement, 2 results. */
  collegeStatus = 0;
  collegeEndTs = 0;
  classList: CollegeClass[] = [];
  /** Of the class being looked at, the strongest first. */
  collegeSeatList: CollegeSeat[] = [];
  /** Who won it last time. */
  classLastPlayer: classSignUpTemp | null = null;
  /** Not looked at since the login. */
  collegeLogin = true;
  universityFlag = 0;

  updateCollegeInfo(this: UserMgr, _record: smGetAllClass): void {}
  updateClassInfo(this: UserMgr, _record: smGetClassIdInfo): void {}
  syncClassSeatInfo(this: UserMgr, _list: classSignUpTemp[]): void {}
  SyncClassSignUp(this: UserMgr, _reply: smSignUpClass, _classId: number): void {}
  disposeCollegeReward(this: UserMgr, _classId: number, _rank: number): void {}

  isHasCollegeReward(this: UserMgr): boolean {
    return false;
  }
  getClassInfoById(this: UserMgr, _classId: number): CollegeClass | null {
    return toBuild();
  }
}
