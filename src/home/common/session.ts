import { reg } from '../../core/registry';

declare module '../../core/platform' {
  interface Platform {
    /** Leaves the channel's account; `done` may be called later. */
    logout(done: () => void): void;
  }
}

/** Back to the login scene. */
export function logout(): void {
  if (globalThis.sdk) globalThis.sdk.logout(leave);
  else leave();
}

function leave(): void {
  // The end of the session is no surprise, so that nobody offers to reconnect.
  reg.gameNetMgr.isDisconnect = true;
  reg.net.close();
  reg.game.clearCacheData();
  reg.commonUi.runNewScene('register');
}
