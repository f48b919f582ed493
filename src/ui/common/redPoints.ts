/*
 * Keeps at most one marker per node, found again by its child name. It is made when first needed
 * and afterwards only switched on and off.
 */
import { Node, Sprite } from '../../engine';
import { ResMgr } from '../ResMgr';

const NAME = 'redSpr';
const INSET = 10;

/** Says that something waits behind a button. */
export function addRedPoint(node: Node | null, position?: { x: number; y: number }, isHome = false): void {
  if (!node) return;
  // A point that exists keeps its picture and place: `isHome` counts only when it is made, and
  // only a given position moves it.
  const point = node.child(NAME) ?? makePoint(node, isHome);
  point.active = true;
  if (position) Object.assign(point, position);
}

export function delRedPoint(node: Node | null): void {
  const point = node?.child(NAME);
  if (point) point.active = false;
}

/** Adds the red point, or takes it away. */
export function showRedPoint(node: Node | null, isRed: boolean, isHome = false): void {
  if (isRed) addRedPoint(node, undefined, isHome);
  else delRedPoint(node);
}

export function isButShowRed(node: Node | null): boolean {
  return node?.child(NAME)?.active ?? false;
}

function makePoint(node: Node, isHome: boolean): Node {
  const point = new Node(NAME);
  const path = node._redPath ?? `myGui/${isHome ? 'home' : 'common'}/common_icon_21`;
  ResMgr.loadSpf(String(path), point.addComponent(Sprite));
  // A node of 100 by 60 gets its point at (40, 20).
  Object.assign(point, { x: node.width / 2 - INSET, y: node.height / 2 - INSET });
  node.add(point);
  return point;
}
