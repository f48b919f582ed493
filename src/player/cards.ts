import type { UserMgr } from './UserMgr';
import { toBuild } from './values';

/** The three privilege cards. */
export class Cards {
  static readonly resets: (keyof Cards)[] = ['weekCardEndTime', 'lastGetWeekCardTime'];

  weekCardEndTime = 0;
  lastGetWeekCardTime = 0;
  monthCardEndTime = 0;
  lastGetMonthCardTime = 0;
  lifelongCardEndTime = 0;
  lastGetLifelongCardTime = 0;

  /** 1 not owned, 2 claimed today, 3 to be claimed. */
  getCardStateType(this: UserMgr, _card: number): number {
    return toBuild();
  }
  /** Buys the card or claims its daily reward, which flies from the button. */
  btnCallBack(this: UserMgr, _card: number, _button: object): void {}
}
