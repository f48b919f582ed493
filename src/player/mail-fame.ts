/*
 * Gives a player's mail and hall of fame state its starting values, with methods typed to run on
 * the whole `UserMgr`. The sync methods leave that state as it is, and both mail queries answer
 * false whatever the lists hold.
 */
import type { FameTemp, mailTemp, smSyncHallOfFame } from '../net/records';
import type { UserMgr } from './UserMgr';
import { toBuild } from './values';

/** The mailbox and the hall of fame. */
export class MailFame {
  /**
   * `keyof` ties these names to the fields below, so renaming a field without its entry here fails
   * to compile.
   */
  static readonly resets: (keyof MailFame)[] = ['myMails', 'mailList'];

  myMails: mailTemp[] = [];
  mailList: Record<number, mailTemp> | null = null;
  haveNewMail = false;
  haveNewMes = false;
  myMess: mailTemp[] = [];
  mesSetting: unknown = null;
  /** `hallOfFameList` by kind of hall. */
  fame: { hasWorship: boolean; hallOfFameList?: Record<number, FameTemp[]> } | null = null;

  /** "1" once the player has worshipped today. */
  syncFameHasWorship(this: UserMgr, _value: string): void {}
  syncFameInfo(this: UserMgr, _record: smSyncHallOfFame): void {}
  updatePlayerFameLikes(this: UserMgr, _playerId: number, _likes: number): void {}

  haveUnreadMail(this: UserMgr): boolean {
    return false;
  }
  haveMailEncloseure(this: UserMgr): boolean {
    return false;
  }
  getFameList(this: UserMgr, _fameType: number): FameTemp[] | null {
    return toBuild();
  }
}
