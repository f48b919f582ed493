import { reg } from '../../core/registry';
import { engine, type Node, type TouchEvt, type Vec2 } from '../../engine';
import { ResMgr } from '../ResMgr';
import { rootPosition } from './fit';
import { getGameRootNode, getLastLayer } from './layers';

const NAME = 'fingerLay';
const TOWN = 'mainBuildLay';

/** Seconds in which a player follows a finger. */
const PATIENCE = 15;
let pointsSince = 0;

/** A finger has just begun to point at something. */
export const isPointing = (): boolean => Boolean(mark || shown) && reg.time.getServerTime() - pointsSince < PATIENCE;

/** The finger in the town, which points at one node at a time. */
let mark: { lastAddFingerNode: Node; finger?: Node } | null = null;

export function addFingerLay(node: Node | null, position: Vec2 = { x: 0, y: 0 }, tap?: () => void): void {
  if (!node || !reg.ui.main) return;
  removeFinger();
  const current: typeof mark = { lastAddFingerNode: node };
  mark = current;
  pointsSince = reg.time.getServerTime();
  makeFinger(finger => {
    if (mark !== current || !node.valid) return;
    current.finger = finger;
    if (tap) {
      finger.on('touchend', () => {
        removeFingerLay(node);
        tap();
      });
    }
    const layer = layerOver(node);
    Object.assign(finger, layer.toLocal(node.toWorld(position)));
    layer.add(finger, 0, NAME);
  });
}

/** Where gold floats: visitors stand before the houses, and would stand on the hand. */
function layerOver(node: Node): Node {
  for (let map = node.parent; map; map = map.parent) {
    const layer = map.child('floatLay');
    if (layer) return layer;
  }
  return node;
}

export function removeFingerLay(node?: Node | null): void {
  if (!mark || mark.lastAddFingerNode !== node) return;
  mark.finger?.destroy();
  mark = null;
}

/** Takes it away wherever it points. */
export const removeFinger = (): void => removeFingerLay(mark?.lastAddFingerNode);

/** Whoever turns to something else follows none of them. */
export function removeAllFingers(): void {
  removeFinger();
  forgetShown();
}

/** The player looks for a house that must be in view. */
export const isPointingIntoTown = (): boolean => Boolean(mark?.lastAddFingerNode.activeInTree);

/** A hint for a screen that is still to be opened, and the one that is shown there. */
interface Hint {
  fingertLayName: string;
  fingerCompPath: string;
}
let armed: Hint | null = null;
let shown: { lastFingerLayName: string; lastFingerParentComp: Node; fingerTouchComp?: Node } | null = null;

/** Takes "screen^path of the node from the root" and points at it as soon as that screen is on top. */
export function addFingerById(hint: string): void {
  const [fingertLayName, fingerCompPath] = hint.split('^');
  if (!fingertLayName || !fingerCompPath || reg.ngm?.isHaveNovice()) return;
  forgetShown();
  armed = { fingertLayName, fingerCompPath };
}

/** Before each frame: puts the finger where it belongs, and takes it away with its screen. */
export function loopLookFingerLayer(): void {
  if (!armed && !shown) return;
  const top = getLastLayer()?.name;
  if (shown && (shown.lastFingerLayName !== top || reg.ngm?.isHaveNovice())) forgetShown();
  if (armed?.fingertLayName === top) place(armed!);
  if (shown?.fingerTouchComp) follow(shown.lastFingerParentComp, shown.fingerTouchComp);
}

function place({ fingertLayName, fingerCompPath }: Hint): void {
  const target = getGameRootNode()?.find(fingerCompPath);
  if (!target?.activeInTree) return;
  armed = null;
  // It moves with the map, beneath the bars.
  if (fingertLayName === TOWN) {
    addFingerLay(target);
    return;
  }
  removeFinger();
  const current: typeof shown = { lastFingerLayName: fingertLayName, lastFingerParentComp: target };
  shown = current;
  pointsSince = reg.time.getServerTime();
  makeFinger(finger => {
    if (shown !== current) return;
    current.fingerTouchComp = finger;
    finger.on('touchend', event => touchThrough(event, target));
    follow(target, finger);
    getGameRootNode()?.add(finger, 0, NAME);
  });
}

/** A popup still grows when the finger comes, and lists are scrolled. */
function follow(target: Node, finger: Node): void {
  finger.active = target.activeInTree;
  Object.assign(finger, getPosByCompByCenter(target));
}

function getPosByCompByCenter(node: Node): Vec2 {
  const { anchorX, anchorY, width, height } = node;
  return rootPosition(node.toWorld({ x: (0.5 - anchorX) * width, y: (0.5 - anchorY) * height }));
}

function touchThrough(event: TouchEvt, target: Node): void {
  forgetShown();
  if (target.activeInTree) target.dispatch(event);
}

function forgetShown(): void {
  shown?.fingerTouchComp?.destroy();
  shown = null;
}

function makeFinger(done: (finger: Node) => void): void {
  ResMgr.loadPre('prefabs/fingerLay', prefab => done(engine.instantiate(prefab)));
}
