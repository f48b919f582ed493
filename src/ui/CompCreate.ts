import { reg } from '../core/registry';
import { type Color, type Frame, Label, Node, Outline, Sprite, type Vec2 } from '../engine';
import { ResMgr } from './ResMgr';

declare module '../core/registry' {
  interface Registry {
    comp: typeof CompCreate;
  }
}

interface Look {
  color?: Color;
  pos?: Vec2;
  anchor?: Vec2;
  scale?: number;
}

interface LabelOptions extends Look {
  str?: string | number;
  fontSize?: number;
  lineHeight?: number;
  /** An outline is drawn when its colour or its width is given. */
  outLineColor?: Color;
  outLineWidth?: number;
}

interface ImageOptions extends Look {
  path?: string;
  opacity?: number;
}

/** Bare labels and pictures for effects that are put together in code. An option of 0 takes its default. */
export class CompCreate {
  static createLable(options: LabelOptions): Node {
    const { colorType } = reg.enum;
    const node = place(new Node(), { ...options, color: options.color || colorType.LIGHT_BULE });
    const label = node.addComponent(Label);
    label.fontSize = options.fontSize || 30;
    label.lineHeight = options.lineHeight || label.fontSize + 10;
    if (options.outLineColor || options.outLineWidth) {
      const outline = node.addComponent(Outline);
      outline.color = options.outLineColor || colorType.DEEP_PURPLE;
      outline.width = options.outLineWidth || 1;
    }
    label.text = options.str ?? '';
    return node;
  }

  /** The picture may come later; `loaded` is called with the node and its frame. */
  static createImg(options: ImageOptions, loaded?: (node: Node, frame: Frame) => void): Node {
    const node = place(new Node(), options);
    node.opacity = options.opacity || 255;
    const sprite = node.addComponent(Sprite);
    if (options.path) ResMgr.loadSpf(options.path, sprite, frame => loaded?.(node, frame));
    return node;
  }
}

function place(node: Node, { color, pos, anchor, scale }: Look): Node {
  if (color) node.color = color;
  node.x = pos?.x ?? 0;
  node.y = pos?.y ?? 0;
  node.anchorX = anchor?.x ?? 0.5;
  node.anchorY = anchor?.y ?? 0.5;
  node.scale = scale || 1;
  return node;
}
