import { Component, engine, Node, Sprite, Widget } from '../engine';
import { setBaseLayShowSwitch } from './common/layers';
import { color } from './kit/look';
import { ResMgr } from './ResMgr';

/** Screens that cover the whole town. */
const open = new Set<FullPage>();

/** What a page is drawn for. */
const WIDTH = 750;
/** Above all that a page shows. */
const FRONT = 90;

/**
 * Part of a screen that covers the town: the town rests beneath it, and comes back when the last of them has gone. In a
 * wide window the page keeps its width, between curtains.
 */
export class FullPage extends Component {
  private curtains: Node[] = [];

  override onLoad(): void {
    if (!open.size) setBaseLayShowSwitch(false);
    open.add(this);
  }

  override onAlign(): void {
    const widget = this.node.get(Widget);
    const side = Math.max(0, (engine.visibleSize().width - WIDTH) / 2);
    if (!widget || widget.left === side) return;
    widget.left = widget.right = side;
    widget.updateAlignment();
    if (side && !this.curtains.length) this.curtains = [-1, 1].map(() => this.hang());
    for (const [index, curtain] of this.curtains.entries()) {
      curtain.x = ((index ? 1 : -1) * (WIDTH + side)) / 2;
      curtain.width = side;
    }
  }

  override onDestroy(): void {
    open.delete(this);
    if (!open.size) setBaseLayShowSwitch(true);
  }

  private hang(): Node {
    const curtain = new Node('curtain');
    const sprite = curtain.addComponent(Sprite);
    sprite.sizeMode = 'custom';
    ResMgr.loadSpf('ui/white', sprite);
    Object.assign(curtain, { height: engine.visibleSize().height, color: color.moor.night });
    this.node.add(curtain, FRONT);
    return curtain;
  }
}
