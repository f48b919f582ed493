import { Component, engine, Node, Sprite, Widget } from '../engine';
import { BASE, layerIsShow, setBaseLayShowSwitch } from './common/layers';
import { color } from './kit/look';
import { ResMgr } from './ResMgr';

/** Pages in sight that cover the whole town. */
const open = new Set<FullPage>();

/** What a page is drawn for, at most. */
const [WIDTH, HEIGHT] = [750, 1624];
/** Above all that a page shows. */
const FRONT = 90;

/**
 * Part of a screen that covers the town: the town rests beneath it, and comes back when the last of them is gone or
 * hidden, as during a visit. In a window that is wider or taller than its scenery, the page stands between curtains.
 */
export class FullPage extends Component {
  private curtains: Node[] = [];

  override onEnable(): void {
    // Where there is no town, the page itself would be all that could rest.
    if (!open.size && layerIsShow(BASE)) setBaseLayShowSwitch(false);
    open.add(this);
  }

  override onAlign(): void {
    const widget = this.node.get(Widget);
    const { width, height } = engine.visibleSize();
    const side = Math.max(0, (width - WIDTH) / 2);
    const end = Math.max(0, (height - HEIGHT) / 2);
    if (!widget || (widget.left === side && widget.top === end)) return;
    widget.left = widget.right = side;
    widget.top = widget.bottom = end;
    widget.updateAlignment();
    if ((side || end) && !this.curtains.length) this.curtains = [this.hang(), this.hang()];
    for (const [index, curtain] of this.curtains.entries()) {
      const way = index ? 0.5 : -0.5;
      const place = end
        ? { x: 0, y: way * (HEIGHT + end), width, height: end }
        : { x: way * (WIDTH + side), y: 0, width: side, height };
      Object.assign(curtain, place);
    }
  }

  override onDisable(): void {
    open.delete(this);
    if (!open.size) setBaseLayShowSwitch(true);
  }

  private hang(): Node {
    const curtain = new Node('curtain');
    const sprite = curtain.addComponent(Sprite);
    sprite.sizeMode = 'custom';
    ResMgr.loadSpf('ui/white', sprite);
    curtain.color = color.moor.night;
    this.node.add(curtain, FRONT);
    return curtain;
  }
}
