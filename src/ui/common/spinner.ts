import { reg } from '../../core/registry';
import { engine, type Prefab } from '../../engine';
import { uiloadingPool } from '../loadingPool';
import { ResMgr } from '../ResMgr';
import { SHOW_TIME, UILoadingLay } from '../UILoadingLay';
import { addLayer, getGameRootNode } from './layers';
import { spareFinger } from './taps';

let uiloadingPoolInited = false;
/** Takes back the offer of a new page. */
let takeBack = () => {};
/** What the player waits for, in the order in which he has asked. */
let awaited: { isOpen: boolean }[] = [];

/** The one that stands. */
function spinner(): UILoadingLay | null {
  const node = reg.ui.uiloading;
  return node?.valid ? node.get(UILoadingLay) : null;
}

/**
 * Loads a prefab while the spinner keeps taps from all that lies there. What is at hand comes at once: a banner must not
 * lay open what the player still has to wait for.
 */
export function loadCovered(path: string, show: (prefab: Prefab) => void, failed: (error: Error | null) => void): void {
  // The spinner has to come before what it covers.
  preparePool();
  let isSettled = false;
  let uncover = (_hasCome: boolean) => {};
  const settle = (hasCome: boolean, tell: () => void) => {
    isSettled = true;
    uncover(hasCome);
    tell();
  };
  ResMgr.loadPre(
    path,
    prefab => settle(true, () => show(prefab)),
    error => settle(false, () => failed(error)),
  );
  if (isSettled) return;
  const stop = showSpinner();
  const root = getGameRootNode();
  // The spinner takes no taps yet.
  const spot = root && spareFinger(root, 0, SHOW_TIME / 1000);
  uncover = hasCome => {
    spot?.destroy();
    stop(hasCome);
  };
}

/** Until the call that this returns, when what was asked for has come or hasn't, and nothing else is awaited. */
export function showSpinner(isOpen = false): (hasCome: boolean) => void {
  preparePool();
  const wait = { isOpen };
  // Without a spinner nobody waits any more: he has gone elsewhere, or was offered a new page.
  awaited = spinner() ? [...awaited, wait] : [wait];
  if (spinner()) goOn();
  else begin(isOpen);
  return hasCome => {
    takeBack();
    if (!spinner() || !awaited.includes(wait)) return;
    // What he has asked for before comes beneath it. A tab is seen again when it closes.
    const asked = awaited.indexOf(wait);
    awaitOnly(awaited.filter((other, at) => other !== wait && (!hasCome || other.isOpen || at > asked)));
  };
}

function awaitOnly(left: typeof awaited): void {
  awaited = left;
  if (left.length) goOn();
  else stopSpinner();
}

function begin(isOpen: boolean): void {
  const spinner = uiloadingPool.get()?.get(UILoadingLay);
  if (!spinner) return;
  reg.ui.uiloading = spinner.node;
  addLayer(spinner.node);
  spinner.isOpen = isOpen;
  // Browsers ask for a script only once. One that nobody answers comes only with a new page.
  spinner.gaveUp = () => {
    takeBack();
    takeBack = reg.game.offerReload();
  };
  spinner.start();
}

const goOn = () => spinner()?.goOn(awaited.every(({ isOpen }) => isOpen));

/** Asked for once more if a weak line has lost it. */
function preparePool(): void {
  if (uiloadingPoolInited) return;
  ResMgr.loadPre('prefabs/LOAD_UILoading', prefab => {
    if (uiloadingPoolInited) return;
    uiloadingPoolInited = true;
    uiloadingPool.init(1, () => {
      const node = engine.instantiate(prefab);
      node.name = 'uiloading';
      return node;
    });
  });
}

/** Whoever goes elsewhere waits for nothing any more. */
export function stopSpinner(): void {
  takeBack();
  spinner()?.stop();
}
