import { reg } from '../../core/registry';
import type { PrizeEntry } from '../../data/DbGoods';
import {
  bezierTo,
  expoOut,
  type Frame,
  Node,
  parallel,
  rotateBy,
  Skeleton,
  scaleTo,
  sequence,
  type Vec2,
} from '../../engine';
import { CompCreate } from '../CompCreate';
import { ResMgr } from '../ResMgr';
import type { SpineAction } from '../services';
import { rootPosition } from './fit';
import { addLayer, getGameRootNode } from './layers';
import { entriesOf } from './prizes';
import { finish } from './steps';

const HERE: Vec2 = { x: 0, y: 0 };

/** Plays an animation on a node, in a child that stays for the next time. `fun` hears the end of every pass. */
export function addNodeAndCreateSpineAction({
  node,
  path,
  actionName = 'animation',
  isloop = false,
  pos = HERE,
  scale = 1,
  timeScale = 1,
  name = 'spi',
  zIndex = 0,
  fun,
}: SpineAction): void {
  if (!node.valid) return;
  node.active = true;
  const child = node.child(name) ?? new Node(name);
  if (!child.parent) {
    child.scale = scale;
    node.add(child, zIndex);
  }
  child.active = true;
  Object.assign(child, pos);
  const play = (skeleton: Skeleton) => {
    skeleton.timeScale = timeScale;
    skeleton.onComplete(fun ?? null);
    skeleton.play(actionName, isloop);
  };
  const skeleton = child.get(Skeleton);
  if (skeleton?.data?.name === path) play(skeleton);
  else ResMgr.loadSpine(path, child, play);
}

export function removeNodeAndCreateSpineAction(node: Node | null, name = 'spi'): void {
  const child = node?.child(name);
  if (child) child.active = false;
}

const ICON = 64;
const FLIGHT = 1.5;

/** What was won flies to the top bar of the home screen: each prize from its place, measured from the window's middle. */
export function createItemRecevEffect(prizes: string | PrizeEntry[], places: Vec2[]): void {
  const entries = entriesOf(prizes);
  for (const [index, place] of places.entries()) if (entries[index]) fly(entries[index], place);
}

function fly({ icon, typeId }: PrizeEntry, from: Vec2): void {
  const end = getGameRootNode()?.find(`commonButLay/selfPlayerInfoLay/${holderOf(typeId)}`);
  if (!end) return;
  const launch = (node: Node, frame: Frame) => {
    if (!node.valid) return;
    const scale = iconScale(frame);
    node.scale = scale;
    addLayer(node);
    const bend = [
      { x: from.x + 100, y: from.y + 50 },
      { x: from.x + 150, y: from.y + 200 },
    ] as const;
    const way = bezierTo(FLIGHT, ...bend, rootPosition(end.worldPosition)).ease(expoOut);
    node.run(sequence(parallel(way, scaleTo(FLIGHT, 0.75 * scale), rotateBy(FLIGHT, 150)), finish(node)));
  };
  CompCreate.createImg({ path: icon, pos: from }, launch);
}

function holderOf(typeId: number): string {
  const { PRIZE_GOLD_ID, PRIZE_DIAMOND_ID } = reg.goods;
  if (typeId === PRIZE_GOLD_ID) return 'goldIcon';
  return typeId === PRIZE_DIAMOND_ID ? 'diamondIcon' : 'headSpf';
}

/** Makes the side that is further from the size of an icon as long as one. */
function iconScale({ width, height }: Frame): number {
  const [byWidth, byHeight] = [ICON / width, ICON / height];
  return Math.abs(byWidth - 1) > Math.abs(byHeight - 1) ? byWidth : byHeight;
}
