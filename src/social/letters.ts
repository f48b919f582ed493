/*
 * Asks the server to mark a letter read or its gift taken. The caller's own record is changed only
 * in the answer's callback, before `done` runs, so `done` can draw from that record.
 */
import { mailGetType, mailReadType } from '../core/enums/social';
import { reg } from '../core/registry';
import type { mailTemp } from '../net/records';
import { LETTERS } from '../player/mail';
import { request } from '../ui/request';

/**
 * A missing or empty `prizeStr` gives false even while the state is `NO_GET`.
 */
export const hasGift = ({ getState, prizeStr }: mailTemp): boolean =>
  Boolean(prizeStr) && getState === mailGetType.NO_GET;

export function readLetter(mail: mailTemp, done: () => void): void {
  request(reg.pb.M_ID_SET_READED, { type: LETTERS, mesId: mail.mesId }, () => {
    mail.readState = mailReadType.READED;
    done();
  });
}

export function takeGift(mail: mailTemp, done: () => void): void {
  request(reg.pb.M_ID_SET_MAIL_GETED, { mailId: mail.mesId }, () => {
    mail.getState = mailGetType.GETED;
    done();
  });
}
