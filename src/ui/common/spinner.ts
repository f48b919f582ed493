import { reg } from '../../core/registry';
import { engine, type Prefab } from '../../engine';
import { uiloadingPool } from '../loadingPool';
import { ResMgr } from '../ResMgr';
import { SHOW_TIME, UILoadingLay } from '../UILoadingLay';
import { isTaken } from './keys';
import { addLayer, getGameRootNode } from './layers';
import { spareFinger } from './taps';

let isPoolRequested = false;
let uiloadingPoolInited = false;
/** Takes back the offer of a new page. */
let takeBack = () => {};

/**
 * Loads a prefab while the spinner keeps taps from all that lies there. What is at hand comes at once: a banner must not
 * lay open what the player still has to wait for.
 */
export function loadCovered(path: string, show: (prefab: Prefab) => void, failed: (error: Error | null) => void): void {
  // The spinner has to come before what it covers.
  preparePool();
  let uncover = () => {};
  let isSettled = false;
  const settle =
    <T>(tell: (value: T) => void) =>
    (value: T) => {
      isSettled = true;
      uncover();
      tell(value);
    };
  ResMgr.loadPre(path, settle(show), settle(failed));
  if (isSettled) return;
  showSpinner();
  const root = getGameRootNode();
  // The spinner takes no taps yet.
  const spot = root && spareFinger(root, 0, SHOW_TIME / 1000);
  uncover = () => {
    spot?.destroy();
    stopSpinner();
  };
}

/** Until `stopSpinner`, when what was asked for has come or hasn't. */
export function showSpinner(isOpen = false): void {
  preparePool();
  if (!uiloadingPoolInited || isTaken('uiloading')) return;
  const node = uiloadingPool.get();
  const spinner = node?.valid ? node.get(UILoadingLay) : null;
  if (!node || !spinner) return;
  reg.ui.uiloading = node;
  addLayer(node);
  spinner.isOpen = isOpen;
  // Browsers ask for a script only once. One that nobody answers comes only with a new page.
  spinner.gaveUp = () => {
    takeBack();
    takeBack = reg.game.offerReload();
  };
  spinner.start();
}

function preparePool(): void {
  if (isPoolRequested) return;
  isPoolRequested = true;
  const ready = (prefab: Prefab) => {
    uiloadingPool.init(1, () => {
      const node = engine.instantiate(prefab);
      node.name = 'uiloading';
      return node;
    });
    uiloadingPoolInited = true;
  };
  const failed = () => {
    isPoolRequested = false;
  };
  ResMgr.loadPre('prefabs/LOAD_UILoading', ready, failed);
}

export function stopSpinner(): void {
  takeBack();
  const node = reg.ui.uiloading;
  const spinner = node?.valid ? node.get(UILoadingLay) : null;
  if (spinner) spinner.stop();
  else delete reg.ui.uiloading;
}
