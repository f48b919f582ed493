import { mailGetType, mailReadType } from '../core/enums/social';
import { refresh } from '../core/refresh';
import type { FameTemp, mailTemp, mesSettingTemp, smSyncHallOfFame } from '../net/records';
import type { UserMgr } from './UserMgr';
import { num } from './values';

/** The mailbox and the hall of fame. */
export class MailFame {
  static readonly resets: (keyof MailFame)[] = ['myMails', 'myMess'];

  /** The oldest first. */
  myMails: mailTemp[] = [];
  haveNewMes = false;
  /** The newest first. */
  myMess: mailTemp[] = [];
  /** Kinds of messages that make no mark. */
  mesSetting: mesSettingTemp[] | null = null;
  /** `hallOfFameList` by kind of hall. */
  fame: { hasWorship: boolean; hallOfFameList?: Record<number, FameTemp[]> } | null = null;

  receiveMails(this: UserMgr, mails: mailTemp[]): void {
    const received = mails.map(mail => ({ ...mail, stickState: mail.stickState ?? 0 }));
    this.myMails = keptOf([...received, ...this.myMails]).sort((a, b) => a.time - b.time);
  }

  haveUnreadMail(this: UserMgr): boolean {
    return this.myMails.some(({ readState }) => readState === mailReadType.NO_READ);
  }

  /** An enclosure waits. */
  haveMailEncloseure(this: UserMgr): boolean {
    return this.myMails.some(({ getState }) => getState === mailGetType.NO_GET);
  }

  /** "1" once the player has worshipped today. */
  syncFameHasWorship(this: UserMgr, value: string): void {
    this.fame = { ...this.fame, hasWorship: num(value) !== 0 };
    refresh('famousLay', 'updateUiInfo');
  }

  syncFameInfo(this: UserMgr, { hasWorship, hallOfFameList }: smSyncHallOfFame): void {
    const halls = hallOfFameList.map(({ fameType, fameList }) => [fameType, fameList]);
    this.fame = { hasWorship, hallOfFameList: Object.fromEntries(halls) };
    refresh('famousLay', 'updateUiInfo');
  }

  getFameList(this: UserMgr, fameType: number): FameTemp[] | null {
    return this.fame?.hallOfFameList?.[fameType] ?? null;
  }

  updatePlayerFameLikes(this: UserMgr, id: number, likeValue: number): void {
    const entries = Object.values(this.fame?.hallOfFameList ?? {}).flat();
    for (const entry of entries) if (entry.playerId === id) entry.likeValue = likeValue;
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

/** It was read, and nothing is left in it. */
export const isSettled = ({ getState, prizeStr, readState, time }: mailTemp, now: number): boolean =>
  time <= now && readState === mailReadType.READED && (!prizeStr || getState === mailGetType.GETED);
