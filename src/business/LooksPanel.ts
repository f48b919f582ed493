import { Button, Component, Node, Sprite } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';

/** How a building looks while it grows. */
export class LooksPanel extends Component {
  private readonly ui = bind(this, { looks: Node, looksBackBut: Button });

  override onLoad(): void {
    for (const node of [this.node, this.ui.looksBackBut.node]) onTap(node, () => this.close());
  }

  open(buildingId: number): void {
    this.node.active = true;
    for (const [index, look] of this.ui.looks.children.entries()) {
      ResMgr.loadSpf(`myGui/build1/${buildingId}_0${index + 1}`, bindUnder(look, 'lookSpr', Sprite));
    }
  }

  close(): void {
    this.node.active = false;
  }
}
