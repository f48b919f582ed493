import { mailGetType, mailReadType } from '../core/enums/social';
import { refresh } from '../core/refresh';
import type { mailTemp, mesSettingTemp } from '../net/records';
import type { UserMgr } from './UserMgr';

/** In requests that serve messages as well, which nobody sends yet. */
export const LETTERS = 2;

/** The mailbox. */
export class Mail {
  static readonly resets: (keyof Mail)[] = ['myMails', 'myMess'];

  /** The oldest first. */
  myMails: mailTemp[] = [];
  haveNewMes = false;
  /** The newest first. */
  myMess: mailTemp[] = [];
  /** Kinds of messages that make no mark. */
  mesSetting: mesSettingTemp[] | null = null;

  receiveMails(this: UserMgr, mails: mailTemp[]): void {
    const received = mails.map(mail => ({ ...mail, stickState: mail.stickState ?? 0 }));
    this.myMails = keptOf([...received, ...this.myMails]).sort((a, b) => a.time - b.time);
    refresh('mailLay', 'updateUiInfo');
  }

  haveUnreadMail(this: UserMgr): boolean {
    return this.myMails.some(({ readState }) => readState === mailReadType.NO_READ);
  }

  /** An enclosure waits. */
  haveMailEncloseure(this: UserMgr): boolean {
    return this.myMails.some(({ getState }) => getState === mailGetType.NO_GET);
  }
}

/** Letters without a gift inside. */
const MOST_EMPTY = 30;

/** What the mailbox keeps: every gift until it is taken, and of all other letters the latest. */
export function keptOf<T extends mailTemp>(mails: T[]): T[] {
  const isEmpty = ({ getState }: T) => getState !== mailGetType.NO_GET;
  const oldest = mails.filter(isEmpty).sort((a, b) => a.mesId - b.mesId);
  const surplus = new Set(oldest.slice(0, -MOST_EMPTY));
  return mails.filter(mail => !surplus.has(mail));
}

/** It was read, and nothing is left in it. Both sides agree on that, however their clocks differ. */
export const isSettled = ({ getState, prizeStr, readState }: mailTemp): boolean =>
  readState === mailReadType.READED && (!prizeStr || getState === mailGetType.GETED);
