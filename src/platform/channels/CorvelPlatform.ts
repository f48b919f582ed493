import type { Answer } from '../bridge/GameSDKInterface';
import { ShellPlatform } from './ShellPlatform';

/** The apps and pages of the first channel. */
export class CorvelPlatform extends ShellPlatform {
  protected takeLogin({ sessionId = '' }: Answer): void {
    this.setSign(sessionId);
    this.setOpenid(sessionId);
    this.setUid(sessionId);
  }

  protected clientVersion(appNumber: number): number {
    return appNumber;
  }
}
