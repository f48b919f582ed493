/** The main script: shows that something happens, and fetches the game. */
import './older';
import { retry } from '../../core/retry';
import { readParams } from './params';
import { splash } from './splash';

globalThis.getGamePageVars ??= () => {
  globalThis.pageParams = readParams();
  return globalThis.pageParams;
};
splash.start();
const { start } = await retry(() => import('../start'), splash.offerReload);
start(splash).catch(error => {
  splash.fail();
  throw error;
});
