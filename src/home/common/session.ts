import { reg } from '../../core/registry';
import { isSignInDue } from '../../player/tasks';
import { loadHere } from '../../ui/common/scenes';

declare module '../../core/platform' {
  interface Platform {
    /** Leaves the channel's account; `done` may be called later. */
    logout(done: () => void): void;
  }
}

const CALENDAR = 'prefabs/RW_qiandaoLay';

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

/** Opens the calendar by itself, once after each login, when a reward of it waits. */
export function firstOutSignIn(): void {
  const { commonUi, config, data, userMgr } = reg;
  if (!isSignInDue(userMgr) || config.isBanShu || data.isFirstOutSignIn || userMgr.identityId < 1) return;
  // He may have signed by himself before its turn comes.
  const show = () => isSignInDue(userMgr) && commonUi.createSignInLay();
  // Nobody has asked for it, so nobody hears of it when it doesn't load.
  loadHere(CALENDAR, () => commonUi.announce('signInLay', show));
  data.isFirstOutSignIn = true;
}
