import { guard } from '../../core/guard';
import { reg } from '../../core/registry';
import { engine, type Node, type Prefab, takePlace } from '../../engine';
import { uiloadingPool } from '../loadingPool';
import { ResMgr } from '../ResMgr';
import { SHOW_TIME, UILoadingLay } from '../UILoadingLay';
import { UiEx } from '../UiEx';
import { isAnnounced } from './announcements';
import { isTaken, takeKey } from './keys';
import { addLayer, getGameRootNode, isLeftBehind, layerOf, showLayers } from './layers';
import { loopLoadRes } from './scenes';
import { spareFinger } from './taps';
import { tellWhyClosed } from './tips';
import { showNextInTurn } from './turns';

/** Messages follow the player into the next scene; a screen has no business there. */
const MESSAGE = 'dialogLay';

let isPoolRequested = false;
let uiloadingPoolInited = false;

/**
 * Opens a screen. The callback hands it its data before its load step runs; with a cached prefab both have run when
 * this returns. Screens lie in the order of the calls, whatever comes first. A key that is taken refuses a second screen
 * unless `allowSame` is set. What tells an outcome is given what goes on without it: see `openOutcome`.
 */
export function createLay<D>(
  path: string,
  nodeName: string | null,
  key: string | null,
  data: D,
  callback: ((node: Node, data: D) => void) | null = null,
  allowSame = false,
  goOn: (() => void) | null = null,
): void {
  if (!allowSame && isTaken(key)) {
    goOn?.();
    return;
  }
  if (reg.config.isLog) console.log(`open Lay: ${path}, uiName: ${key}`);
  showSpinner();
  const { scene } = engine;
  const place = takePlace();
  const layer = layerOf(place);
  const isTooLate = () => {
    if (nodeName === MESSAGE) return false;
    return scene !== engine.scene || (!allowSame && isLeftBehind(place) && !isAnnounced(key));
  };
  // A fight that nobody sees has to end, too.
  const leave = () => {
    if (scene === engine.scene) goOn?.();
  };
  const failed = (error: Error | null) => {
    stopSpinner();
    if (!isTooLate()) tellWhyClosed(path, error, goOn !== null);
    leave();
  };
  const root = getGameRootNode();
  // The spinner takes no taps yet.
  const spot = root && spareFinger(root, 0, SHOW_TIME / 1000);
  const opened = (prefab: Prefab) => {
    spot?.destroy();
    stopSpinner();
    if (isTooLate()) {
      leave();
      return;
    }
    const node = engine.instantiate(prefab);
    if (nodeName) node.name = nodeName;
    if (!allowSame && isTaken(key)) {
      node.destroy();
      leave();
      return;
    }
    if (key) {
      takeKey(key, node);
      node.get(UiEx)?.setUiName(key);
    }
    globalThis.sdk?.reportAction('openWindow', path);
    if (callback) guard(() => callback(node, data));
    addLayer(node, layer);
  };
  ResMgr.loadPre(path, opened, failed);
}

/** Takes back the offer of a new page. */
let takeBack = () => {};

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

/** Runs before each frame. */
export function update(): void {
  guard(() => {
    showLayers();
    showNextInTurn();
    for (let i = 0; i < 3; i++) loopLoadRes();
  });
}
