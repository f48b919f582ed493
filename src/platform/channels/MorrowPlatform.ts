/*
 * Takes over the account from a login's answer: `mem_id` becomes both openid and uid, `user_token`
 * the sign.
 */
import type { Answer } from '../bridge/GameSDKInterface';
import { ShellPlatform } from './ShellPlatform';

/** The app of the second channel. */
export class MorrowPlatform extends ShellPlatform {
  protected takeLogin({ mem_id = '', user_token }: Answer): void {
    this.setOpenid(mem_id);
    this.setUid(mem_id);
    this.setSign(user_token);
  }

  protected clientVersion(): number {
    return 0;
  }
}
