import { reg } from '../../core/registry';
import { Button, type Component, delay, engine, Node, sequence, type TouchEvt } from '../../engine';
import { getGameRootNode, SPOT } from './layers';
import { finish } from './steps';

/** The second half of a double tap: how many seconds after the first one, and how wide around it. */
const DOUBLE_TAP = { time: 0.3, width: 160 };
/** Seconds before a player sees that something else stands where he reaches. */
export const GLANCE = 0.5;
/** Larger than any window, wherever its middle lies. */
const EVERYWHERE = { width: 4000, height: 4000 };

/** The button wiring: that of the features once they are loaded, else that of the start. */
const wiring = () => reg.fun ?? reg.front;

/** Gives a node this one tap handler, with the click sound. Rows and cells are used again, so earlier ones go. */
export function onTap(node: Node, handler: ((event: TouchEvt) => void) | null): void {
  wiring().removeButtonFun(node);
  if (handler) wiring().addSingleButtonFun(node, handler);
}

/** Whoever taps twice meant what was there before: the second tap neither closes what is there now nor buys it. */
export function spareFinger(parent: Node, zOrder = 0, time = DOUBLE_TAP.time): Node {
  const { width } = DOUBLE_TAP;
  const spot = Object.assign(new Node(SPOT), { width, height: width, ...parent.toLocal(engine.finger) });
  spot.addComponent(Button).pressScale = 1;
  parent.add(spot, zOrder);
  spot.run(sequence(delay(time), finish(spot)));
  return spot;
}

/** The same over all screens, for what comes, goes or changes beneath the finger and is no popup. */
export function spareFingerOnTop(): void {
  const root = getGameRootNode();
  if (root?.valid) spareFinger(root);
}

/** A fight ends by itself: whoever still taps at it, or reaches for one of its buttons, has not read its result yet. */
export function spareResult(result: Node): void {
  // On it, and not over it: in automatic mode it goes sooner, and its player may want to call that off.
  Object.assign(spareFinger(result, 0, GLANCE), EVERYWHERE);
}

/** Lists or single rows that have just moved, and how often. */
const moving = new WeakMap<Component, number>();

/** News of others have pushed the rows of this list down, or another one into this row. */
export function rowsMoved(list: Component): void {
  const times = () => moving.get(list) ?? 0;
  moving.set(list, times() + 1);
  list.scheduleOnce(() => moving.set(list, times() - 1), GLANCE);
}

/** `onTap` for what a row does: whoever taps one that has just moved has reached for another. */
export const onRowTap = (list: Component, node: Node, handler: () => void): void =>
  onTap(node, () => {
    if (!moving.get(list)) handler();
  });
