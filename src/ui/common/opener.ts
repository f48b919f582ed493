import { guard } from '../../core/guard';
import { reg } from '../../core/registry';
import { engine, type Node, type Prefab, takePlace } from '../../engine';
import { UiEx } from '../UiEx';
import { isAnnounced } from './announcements';
import { dropHidden, isTaken, takeKey } from './keys';
import { addLayer, isLeftBehind, layerOf, showLayers } from './layers';
import { loopLoadRes } from './scenes';
import { loadCovered } from './spinner';
import { tellWhyClosed } from './tips';
import { showNextInTurn } from './turns';

/** Messages follow the player into the next scene; a screen has no business there. */
const MESSAGE = 'dialogLay';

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
  dropHidden(key);
  if (!allowSame && isTaken(key)) {
    goOn?.();
    return;
  }
  if (reg.config.isLog) console.log(`open Lay: ${path}, uiName: ${key}`);
  const { scene } = engine;
  const place = takePlace();
  const layer = layerOf(place);
  // Something won, like what the game announces, is told wherever the player has gone since.
  const isWon = allowSame && goOn !== null;
  const isTooLate = () => {
    if (nodeName === MESSAGE) return false;
    return scene !== engine.scene || (isLeftBehind(place) && !isWon && !isAnnounced(key));
  };
  // A fight that nobody sees has to end, too.
  const leave = () => {
    if (scene === engine.scene) goOn?.();
  };
  const failed = (error: Error | null) => {
    if (!isTooLate()) tellWhyClosed(path, error, goOn !== null);
    leave();
  };
  const opened = (prefab: Prefab) => {
    if (isTooLate() || (!allowSame && isTaken(key))) {
      leave();
      return;
    }
    const node = made(prefab, nodeName, key);
    globalThis.sdk?.reportAction('openWindow', path);
    if (callback) guard(() => callback(node, data));
    addLayer(node, layer);
  };
  loadCovered(path, opened, failed);
}

function made(prefab: Prefab, nodeName: string | null, key: string | null): Node {
  const node = engine.instantiate(prefab);
  if (nodeName) node.name = nodeName;
  if (key) {
    takeKey(key, node);
    node.get(UiEx)?.setUiName(key);
  }
  return node;
}

/** Runs before each frame. */
export function update(): void {
  guard(() => {
    showLayers();
    showNextInTurn();
    for (let i = 0; i < 3; i++) loopLoadRes();
  });
}
