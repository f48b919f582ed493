import { reg } from '../../core/registry';
import {
  type Color,
  engine,
  Label,
  Layout,
  moveBy,
  moveTo,
  type Node,
  type Prefab,
  Sprite,
  sequence,
  UnknownPrefab,
  type Vec2,
} from '../../engine';
import { bindUnder, componentOf } from '../bind';
import { CompCreate } from '../CompCreate';
import { ResMgr } from '../ResMgr';
import { getGameWinSize, rootPosition } from './fit';
import { addLayer, getGameRootNode, getLastLayer } from './layers';
import { loadCovered } from './spinner';
import { finish } from './steps';
import { spareFingerOnTop } from './taps';

const TIP_ORDER = 99;
/** Longer ones break into lines. */
const TIP_WIDTH = 600;

/** The short message that rises and fades; later ones cover earlier ones. */
export function createShowTipInfo(text: string): void {
  _createShowTipInfo('showTipInfo', text);
}

/** The same for the login scene and the channel adapters, where it counts as the top screen. */
export function createShowTipInfoLoading(text: string): void {
  _createShowTipInfo('showTipInfoLoading', text);
}

/** For a screen that could not be loaded. */
export function tellWhyClosed(path: string, error: Error | null, isOutcome = false): void {
  if (error instanceof UnknownPrefab) console.warn(`no screen ${path}`);
  const lost = isOutcome ? '已完成！网络不稳定，画面未能显示' : '网络不稳定，请重试';
  createShowTipInfo(error instanceof UnknownPrefab ? '暂未开放' : lost);
}

function _createShowTipInfo(name: string, text: string): void {
  ResMgr.loadPre(`prefabs/${name}`, prefab => {
    const root = getGameRootNode();
    if (!root) return;
    const tip = engine.instantiate(prefab);
    tip.y = 200;
    tip.once('stopped', () => tip.destroy());
    const label = bindUnder(tip, 'tip_label', Label);
    label.text = text;
    label.node.settle();
    if (label.node.width > TIP_WIDTH) {
      Object.assign(label, { overflow: 'height', wrap: true });
      label.node.width = TIP_WIDTH;
    }
    for (const other of root.children) if (other.name === name) cover(tip, other);
    root.add(tip, TIP_ORDER, name);
  });
}

/** The ends of a longer message beneath would be read together with this one. */
function cover(tip: Node, beneath: Node): void {
  tip.settle();
  const layout = componentOf(tip, Layout);
  const [aside, above] = [beneath.width - tip.width, beneath.height - tip.height].map(more => Math.max(0, more) / 2);
  layout.paddingLeft += aside!;
  layout.paddingRight += aside!;
  layout.paddingTop += above!;
  layout.paddingBottom += above!;
  tip.settle();
}

/** Between the touched point and the bubble, and between its text and its edges. */
const [BUBBLE_GAP, BUBBLE_EDGE] = [38, 22];

/** A hint beside a touched point; the next touch anywhere removes it. */
export function createTiShiLay(x: number, y: number, text: string): void {
  const path = 'prefabs/shopWenKuang';
  const top = () => getLastLayer('uiloading');
  const screen = top();
  const show = (prefab: Prefab) => {
    // Another one was quicker, or the player has gone on.
    if (top() !== screen) return;
    const layer = engine.instantiate(prefab);
    layer.name = 'showWenKuang';
    addLayer(layer);
    const bubble = layer.find('bgSpf');
    if (!bubble) return;
    const label = bindUnder(bubble, 'wenLab', Label);
    label.text = text;
    label.node.settle();
    bubble.height = Math.max(bubble.height, label.node.height + 2 * BUBBLE_EDGE);
    pointAt(bubble, { x, y });
    spareFingerOnTop();
    layer.on('touchend', () => {
      spareFingerOnTop();
      layer.destroy();
    });
  };
  loadCovered(path, show, error => tellWhyClosed(path, error));
}

/** Within the window, above or below the point, with its arrow at it. */
function pointAt(bubble: Node, point: Vec2): void {
  const { width, height } = getGameWinSize();
  const touched = rootPosition(point);
  const room = (width - bubble.width) / 2;
  const edge = Math.min(room, Math.max(-room, touched.x));
  const corner = bubble.width / 2 - 40;
  const shift = Math.floor(Math.min(corner, Math.max(-corner, touched.x - edge)));
  const isBelow = point.y > height / 2;
  const distance = BUBBLE_GAP + bubble.height / 2;
  bubble.x = Math.floor(edge);
  bubble.y = touched.y + (isBelow ? -distance : distance);
  for (const [name, shown] of [['upSpf', isBelow] as const, ['downSpf', !isBelow] as const]) {
    const arrow = bubble.child(name);
    if (!arrow) continue;
    arrow.active = shown;
    if (shown) arrow.x += shift;
  }
}

interface FloatLabel {
  desc: string;
  fontColor?: Color;
  /** Point on the screen. */
  ver?: Vec2;
  time?: number;
  fun?: () => void;
  outLineWidth?: number;
  fontSize?: number;
}

/** A text that floats up, such as the numbers over the heads in a battle. */
export function createFloatLab(options: FloatLabel): Node | null {
  if (!options.desc) return null;
  const { x, y } = rootPosition(options.ver ?? { x: 0, y: 0 });
  const node = CompCreate.createLable({
    str: options.desc,
    color: options.fontColor,
    outLineWidth: options.outLineWidth || 1,
    fontSize: options.fontSize,
    pos: { x, y: y + 20 },
  });
  node.name = 'floatComp';
  addLayer(node);
  node.run(sequence(moveBy(options.time || 0.5, { x: 0, y: 50 }), finish(node, options.fun)));
  return node;
}

const NOTICE_TIME = 20;

/** Runs across the screen when the server is about to stop. */
export function showStopServerNotice(text: string): void {
  const { width } = getGameWinSize();
  const banner = CompCreate.createImg({ path: 'myGui/baseFrame/wenzi_di', pos: { x: 0, y: 200 } });
  const sprite = banner.get(Sprite);
  if (sprite) Object.assign(sprite, { sliced: true, sizeMode: 'custom' });
  const label = CompCreate.createLable({ str: text, color: reg.enum.colorType.RED, outLineWidth: 2, fontSize: 50 });
  label.height = 60;
  banner.add(label);
  banner.name = 'floatComp';
  banner.width = width + 20;
  banner.height = label.height + 100;
  addLayer(banner);
  const end = (width + label.width) / 2;
  label.x = end;
  label.run(moveTo(NOTICE_TIME, { x: -end, y: 0 }));
  // It stands still in a hidden page, and whoever comes back must not read of a stop that is long over.
  setTimeout(() => banner.destroy(), NOTICE_TIME * 1000);
}
