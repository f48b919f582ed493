import { BasePlatform } from './BasePlatform';

/** The plain web page: the player types the name of an account, and nobody asks for a password. */
export class QVPlatform extends BasePlatform {
  override login(...request: Parameters<BasePlatform['login']>): void {
    super.login(...request);
    this.loginCB(true);
  }
}
