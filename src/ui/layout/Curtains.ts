import { Component, isSameSize, Node, type Size, Sprite, Widget } from '../../engine';
import { ResMgr } from '../ResMgr';

/** As wide as scenery is drawn. */
const WIDTH = 750;
/** How much larger it may get to fill a longer phone, before something at its sides is cut off. */
const LARGEST = 1.04;
/** Above all that stands between them. */
const FRONT = 90;
/** How wide it is. */
const CORD = 12;

export const curtainPictures = ['ui/curtain', 'ui/cord'] as const;

/**
 * In a window that is wider than its scenery, the node stands between curtains. In one that is longer it gets a little
 * larger first.
 */
export class Curtains extends Component {
  /** As high as its scenery is drawn. */
  reach = 1624;
  private curtains: Node[] = [];
  private room: Size | null = null;

  override onAlign(): void {
    const { node, reach, room } = this;
    const widget = node.get(Widget);
    const { parent } = node;
    if (!widget || !parent || (room && isSameSize(parent, room))) return;
    const { width, height } = parent;
    this.room = { width, height };
    const side = beyond(width, WIDTH);
    // What the window has too much for its scenery, and too little for curtains, would show the town at its edges.
    const scale = Math.min(LARGEST, Math.max(side ? 1 : width / WIDTH, height / reach));
    const end = beyond(height / scale, reach);
    Object.assign(widget, { left: null, right: null, top: null, bottom: null, centerX: 0, centerY: 0 });
    Object.assign(node, { width: WIDTH, height: height / scale - 2 * end, scale });
    this.draw(side, end, this.room);
  }

  /** So much room is free on both sides, or above and below. */
  private draw(side: number, end: number, { width, height }: Size): void {
    const { reach } = this;
    if ((side || end) && !this.curtains.length) this.curtains = [this.hang(), this.hang()];
    for (const [index, curtain] of this.curtains.entries()) {
      const way = index ? 0.5 : -0.5;
      const place = end
        ? { x: 0, y: way * (reach + end), width, height: end }
        : { x: way * (WIDTH + side), y: 0, width: side, height };
      Object.assign(curtain, place, { active: side + end > 0 });
      // The cord hangs at the left of a curtain, which is towards the page only on the right.
      curtain.scaleX = end || index ? 1 : -1;
      curtain.child('cord')!.active = !end;
    }
  }

  private hang(): Node {
    const curtain = new Node('curtain');
    cover(curtain, curtainPictures[0]);
    // It belongs to the page: where that goes on by a tap anywhere, it does by one here.
    curtain.on('touchend', () => {});
    const cord = new Node('cord');
    cord.width = CORD;
    Object.assign(cord.addComponent(Widget), { left: -CORD / 2, top: 0, bottom: 0 });
    cover(cord, curtainPictures[1]);
    curtain.add(cord);
    this.node.add(curtain, FRONT);
    return curtain;
  }
}

/** How much free room is on each side. Less than a pixel is left by rounding, and no place for a curtain. */
function beyond(window: number, scenery: number): number {
  const room = (window - scenery) / 2;
  return room < 1 ? 0 : room;
}

/** The picture repeats itself over all of the node. */
function cover(node: Node, path: string): void {
  const sprite = node.addComponent(Sprite);
  Object.assign(sprite, { sizeMode: 'custom', tiled: true });
  ResMgr.loadSpf(path, sprite);
}
