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

/** Keeps taps from all that lies there until the call that this returns. */
export function coverWhileLoading(): () => void {
  showSpinner();
  const root = getGameRootNode();
  // The spinner takes no taps yet.
  const spot = root && spareFinger(root, 0, SHOW_TIME / 1000);
  return () => {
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
