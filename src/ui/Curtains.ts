import { Component, engine, Node, Sprite, Widget } from '../engine';
import { ResMgr } from './ResMgr';

/** As wide as scenery is drawn. */
const WIDTH = 750;
/** Above all that stands between them. */
const FRONT = 90;
/** How wide it is. */
const CORD = 12;

/** In a window that is wider or taller than its scenery, the node stands between curtains. */
export class Curtains extends Component {
  /** As high as its scenery is drawn. */
  reach = 1624;
  private curtains: Node[] = [];

  override onAlign(): void {
    const widget = this.node.get(Widget);
    const { width, height } = engine.visibleSize();
    const side = beyond(width, WIDTH);
    const end = beyond(height, this.reach);
    if (!widget || (widget.left === side && widget.top === end)) return;
    widget.left = widget.right = side;
    widget.top = widget.bottom = end;
    widget.updateAlignment();
    if ((side || end) && !this.curtains.length) this.curtains = [this.hang(), this.hang()];
    for (const [index, curtain] of this.curtains.entries()) {
      const way = index ? 0.5 : -0.5;
      const place = end
        ? { x: 0, y: way * (this.reach + end), width, height: end }
        : { x: way * (WIDTH + side), y: 0, width: side, height };
      Object.assign(curtain, place);
      // The cord hangs at the left of a curtain, which is towards the page only on the right.
      curtain.scaleX = end || index ? 1 : -1;
      curtain.child('cord')!.active = !end;
    }
  }

  private hang(): Node {
    const curtain = new Node('curtain');
    cover(curtain, 'ui/curtain');
    const cord = new Node('cord');
    cord.width = CORD;
    Object.assign(cord.addComponent(Widget), { left: -CORD / 2, top: 0, bottom: 0 });
    cover(cord, 'ui/cord');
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
