/** The main script: shows that something happens, and fetches the game. */
import { persist } from '../../core/persist';
import { readParams } from './params';
import { splash } from './splash';

globalThis.getGamePageVars ??= () => {
  globalThis.pageParams = readParams();
  return globalThis.pageParams;
};
splash.start();
const { start } = await persist(() => import('../start'), splash.offerReload);
start(splash);
