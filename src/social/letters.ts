import { mailGetType, mailReadType } from '../core/enums/social';
import { reg } from '../core/registry';
import type { mailTemp } from '../net/records';
import { request } from '../ui/request';

/** In requests that serve messages as well. */
export const LETTERS = 2;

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
