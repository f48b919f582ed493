import { reg } from '../core/registry';

/** Back to the login, also before there is a game to leave. */
export function leaveGame(): void {
  if (reg.fun) {
    reg.fun.logout();
    return;
  }
  reg.game.clearCacheData();
  reg.commonUi.runNewScene('register');
}
