import { reg, type Screens } from '../../core/registry';
import { Component, engine, type Node, takePlace } from '../../engine';
import { freeKeys, holdKeys } from './keys';

/** Keeps the second half of a double tap from what lies there now. */
export const SPOT = 'spareSpot';

/** Children of the root that are no screens of their own. */
const ignoreLayList = new Set([
  'showTipInfo',
  'myselfUILay',
  'commonButLay',
  'otherUILay',
  'rankGoldUpLay',
  'New Node',
  'floatComp',
  'goodModelSpf',
  'mainBaseLay',
  'fingerLay',
  'COMMON_singleRewardLay',
  SPOT,
]);

/** The spinner turns over the screens, or out of sight beneath the town. */
export const spinnerOrder = { above: 3, beneath: -1 };

/** What floats over the screens, whatever order it comes in. Dialogs lie even over a story. */
const ORDER: Record<string, number> = {
  rankGoldUpLay: 1,
  floatComp: 2,
  uiloading: spinnerOrder.above,
  dialogLay: 201,
};

export const BASE = 'mainBaseLay';

interface Layer {
  node: Node;
  place: number;
}

let layers: Layer[] = [];

export function getRunningCanvas(): Node | null {
  return engine.scene.children[0] ?? null;
}

/** Where screens, popups, tips and effects are placed; its origin is the middle of the window. */
export function getGameRootNode(): Node | null {
  const canvas = getRunningCanvas();
  return canvas?.child('RootNode') ?? canvas;
}

/** The place of what is opened now, if it was asked for earlier. */
let askedPlace: number | null = null;

export const layerOf = (place: number): number => askedPlace ?? place;

/** Lays what this opens beneath all that was asked for since. */
export function openAt(place: number, open: () => void): void {
  askedPlace = place;
  open();
  askedPlace = null;
}

/** Attaches a node at once, on top or in the place that it has taken; its load step has run when this returns. */
export function addLayer(node: Node | null, place = takePlace()): void {
  if (!node) return;
  holdKeys(node);
  layers.push({ node, place });
  showLayers();
}

export function showLayers(): void {
  const root = getGameRootNode();
  if (!root?.valid || !root.active) {
    for (const { node } of layers) drop(node);
    layers = [];
    return;
  }
  const layer = layers.shift();
  if (!layer) return;
  const { node, place } = layer;
  if (!node.valid || !node.active) {
    drop(node);
    return;
  }
  root.add(node, ORDER[node.name] ?? node.zOrder, node.name, place);
  // What closes in its own load step never comes to hold its keys.
  if (!node.valid) freeKeys(node);
}

/** A node that can't be shown frees its screen's key, so that the screen can be opened again. */
function drop(node: Node): void {
  console.log(`layer dropped: ${node.name}`);
  freeKeys(node);
  node.destroy();
}

/** The node of an open screen; null while it is opening, closing or closed. */
export function nodeOf(key: keyof Screens): Node | null {
  const screen: unknown = reg.ui[key];
  return screen instanceof Component && screen.valid ? screen.node : null;
}

const topDown = () => [...(getGameRootNode()?.children ?? [])].reverse();

/** The screen that the player sees on top, or what lies beneath one that is left out. */
export function getLastLayer(except?: string): Node | null {
  const isScreen = ({ name }: Node) => name !== except && !ignoreLayList.has(name);
  return topDown().find(node => node.valid && node.active && isScreen(node)) ?? null;
}

/** Nothing lies over the town and its tabs, be it a fight or only a menu. */
export function isHomeOnTop(except?: string): boolean {
  const layers = getGameRootNode()?.children ?? [];
  const top = getLastLayer(except);
  return top !== null && layers.indexOf(top) <= layers.findIndex(({ name }) => name === BASE);
}

export function layerIsShow(name: string): boolean {
  return topDown().some(node => node.valid && node.active && node.name === name);
}

function until(nodes: readonly Node[], stop: string): readonly Node[] {
  const end = nodes.findIndex(node => node.name === stop);
  return end < 0 ? nodes : nodes.slice(0, end);
}

/** What several walks have hidden comes back with one walk that shows. */
function switchNode(node: Node, show: boolean): void {
  if (show) {
    if (node._lastActive) node.active = true;
    node._lastActive = undefined;
  } else if (node.active) {
    node._lastActive = true;
    node.active = false;
  }
}

/** Hides everything above the home screen, or shows it again. */
export function setTopLayShowSwitch(show: boolean): void {
  for (const node of until(topDown(), BASE)) if (node.name !== SPOT) switchNode(node, show);
}

/** The spinner lies there while only a tab loads, and may be needed over the screen. */
const WAKEFUL = ['Main Camera', 'uiloading'];

/** Hides what lies beneath a full screen, up to the node of that name, or shows it again. */
export function setBaseLayShowSwitch(show: boolean, stop = BASE): void {
  for (const node of until(getGameRootNode()?.children ?? [], stop)) {
    if (!WAKEFUL.includes(node.name)) switchNode(node, show);
  }
}

/** Closes what was opened over a screen, or still loads, but neither the screen itself nor what floats by. */
export function closeAbove(key: keyof Screens): void {
  const screen = nodeOf(key);
  if (!screen) return;
  leaveOpenings();
  for (const node of until(topDown(), screen.name)) if (!ignoreLayList.has(node.name)) node.destroy();
}

/** Whoever goes elsewhere has no use for the screens that he asked for before. */
let leftBehind = 0;

export const isLeftBehind = (place: number): boolean => place < leftBehind;

export function leaveOpenings(): void {
  leftBehind = takePlace();
}

/** What stays when all screens close. */
const LASTING = ['noviceGuideLay', SPOT];

/** Closes every screen above the home screen, also those that still load; their keys are free when this returns. */
export function setAllLayDestroy(): void {
  leaveOpenings();
  for (const node of until(topDown(), BASE)) if (!LASTING.includes(node.name)) node.destroy();
  engine.flushDestroyed();
}
