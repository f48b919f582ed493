/** Finds texts that leave their room: cut off, beyond their ground, across a button or another text, under a picture. */
import { Button, engine, Label, Mask, type Node, RichText, Sprite } from '../../src/engine';
import { labelWriting, richWriting } from '../../src/engine/pixi/writings';
import { ScrollFade } from '../../src/ui/layout/ScrollFade';

interface Rect {
  left: number;
  right: number;
  bottom: number;
  top: number;
}

interface Thing {
  kind: 'text' | 'picture' | 'button';
  node: Node;
  /** What can be seen of it, and how much a mask or the window's edge takes away at the sides. */
  rect: Rect;
  lost: number;
  text: string;
}

export interface Crowded {
  /** The node with its next ancestors, what is wrong, and with whom. */
  where: string;
  what: string;
  text: string;
  rect: Rect;
}

/** How far letters reach above and below the middle of their line, in parts of the font size. */
const REACH = 0.36;
/** What is paler is no obstacle. */
const SOLID = 200;

const wide = ({ left, right }: Rect) => Math.max(0, right - left);
const high = ({ bottom, top }: Rect) => Math.max(0, top - bottom);
const area = (rect: Rect) => wide(rect) * high(rect);
const common = (a: Rect, b: Rect): Rect => ({
  left: Math.max(a.left, b.left),
  right: Math.min(a.right, b.right),
  bottom: Math.max(a.bottom, b.bottom),
  top: Math.min(a.top, b.top),
});

/** Measured from the node's upper left corner. */
function rectOf(node: Node, x = 0, y = 0, width = node.width, height = node.height): Rect {
  const [left, top] = [x - node.anchorX * node.width, (1 - node.anchorY) * node.height - y];
  const corners = [node.toWorld({ x: left, y: top }), node.toWorld({ x: left + width, y: top - height })];
  const [xs, ys] = [corners.map(corner => corner.x), corners.map(corner => corner.y)];
  return { left: Math.min(...xs), right: Math.max(...xs), bottom: Math.min(...ys), top: Math.max(...ys) };
}

const above = (node: Node): Node[] => (node.parent ? [node.parent, ...above(node.parent)] : []);
const nameOf = (node: Node) =>
  [node, ...above(node)]
    .flatMap(({ name }) => name || [])
    .slice(0, 4)
    .reverse()
    .join('/');

/** Whatever is in sight, in the order in which it is drawn. */
function thingsIn(node: Node, sight: Rect): Thing[] {
  if (!node.active || !node.inSight || !node.opacity) return [];
  const see = (kind: Thing['kind'], whole: Rect, text = ''): Thing => {
    const rect = common(whole, sight);
    return { kind, node, rect, lost: wide(whole) - wide(rect), text };
  };
  const [label, rich] = [node.get(Label), node.get(RichText)];
  const runs = label ? labelWriting(label).runs : rich ? richWriting(rich).runs : [];
  const texts = runs.filter(({ text }) => text.trim());
  const own = [
    ...(node.get(Sprite)?.frame && !node.get(ScrollFade) ? [see('picture', rectOf(node))] : []),
    ...(node.get(Button) ? [see('button', rectOf(node))] : []),
    ...texts.map(({ text, x, y, width, fontSize }) =>
      see('text', rectOf(node, x, y - REACH * fontSize, width, 2 * REACH * fontSize), text),
    ),
  ];
  const inner = node.get(Mask) ? common(sight, rectOf(node)) : sight;
  return [...own.filter(({ rect }) => area(rect)), ...node.children.flatMap(child => thingsIn(child, inner))];
}

export function findCrowded(): Crowded[] {
  const { width, height } = engine.visibleSize();
  const things = thingsIn(engine.scene, { left: 0, right: width, bottom: 0, top: height });
  /** Does a picture that is drawn between the two lie over this place? */
  const isCovered = (rect: Rect, from: number, to: number) =>
    things
      .slice(from + 1, to)
      .some(
        ({ kind, node, rect: cover }) =>
          kind === 'picture' && node.opacity > SOLID && area(common(cover, rect)) > 0.95 * area(rect),
      );

  return things.flatMap((thing, index) => {
    const { kind, node, rect, lost, text } = thing;
    if (kind !== 'text' || isCovered(rect, index, things.length)) return [];
    const around = above(node);
    const ground = around.find(parent => parent.get(Sprite)?.frame);
    const met = things.filter(
      (other, at) =>
        other.node !== node &&
        !around.includes(other.node) &&
        isMet(thing, other, at > index) &&
        !isCovered(common(rect, other.rect), Math.min(at, index), Math.max(at, index)),
    );
    const faults = [
      ...(lost > 3 ? ['is cut off'] : []),
      ...(ground && isLeft(rectOf(ground), rect) ? [`leaves ${nameOf(ground)}`] : []),
      ...met.map(other => `meets the ${other.kind} ${nameOf(other.node)}`),
    ];
    return faults.map(what => ({ where: nameOf(node), what, text, rect }));
  });
}

/** Does a text that stands on this ground reach beyond its sides? */
const isLeft = (ground: Rect, text: Rect) =>
  text.bottom > ground.bottom &&
  text.top < ground.top &&
  wide(common(ground, text)) > 0 &&
  (text.left < ground.left - 1 || text.right > ground.right + 1);

/** Does another thing disturb whoever reads the text? A button that carries it doesn't. */
function isMet(text: Thing, { kind, node, rect }: Thing, isDrawnLater: boolean): boolean {
  const shared = common(text.rect, rect);
  if (wide(shared) < 2 || high(shared) < 3) return false;
  const part = area(shared) / area(text.rect);
  if (kind === 'button') return part < 0.97;
  return isDrawnLater && (kind === 'text' || (part > 0.12 && node.opacity > SOLID));
}

/** Frames them on the page, instead of those before. */
export function frame(list: Crowded[]): void {
  for (const old of document.querySelectorAll('.crowded')) old.remove();
  const { width, height } = engine.visibleSize();
  const percent = (part: number, whole: number) => `${(100 * part) / whole}%`;
  for (const { rect } of list) {
    const frame = document.createElement('div');
    frame.className = 'crowded';
    Object.assign(frame.style, {
      left: percent(rect.left, width),
      top: percent(height - rect.top, height),
      width: percent(wide(rect), width),
      height: percent(high(rect), height),
    });
    document.body.append(frame);
  }
}
