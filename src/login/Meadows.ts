import { reg } from '../core/registry';
import { Component, engine, Sprite } from '../engine';

const TOWN_WIDTH = 750;

/** The land beside the town. Its picture comes once the window is wide enough to show it. */
export class Meadows extends Component {
  override update(): void {
    if (engine.visibleSize().width <= TOWN_WIDTH) return;
    this.enabled = false;
    for (const child of this.node.children) reg.resMgr.loadSpf('myGui/loadingscene/meadow', child.get(Sprite));
  }
}
