import { reg } from '../core/registry';
import { Button, Component, Label, Node, Sprite } from '../engine';
import { findRow } from '../player/tables';
import { bind, bindUnder } from '../ui/bind';
import { onTap, spareFingerOnTop } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';

/** How a building looks while it grows, each with the level from which it does. */
export class LooksPanel extends Component {
  private readonly ui = bind(this, { looks: Node, looksBackBut: Button });

  override onLoad(): void {
    for (const node of [this.node, this.ui.looksBackBut.node]) onTap(node, () => this.close());
  }

  open(buildingId: number): void {
    this.node.active = true;
    spareFingerOnTop();
    for (const [index, look] of this.ui.looks.children.entries()) {
      const pic = `${buildingId}_0${index + 1}`;
      const level = findRow(reg.db.BuildUpdateDB, { pic })?.Level;
      bindUnder(look, 'lookLab', Label).text = level ? reg.lang.get('JZ_level', level) : '';
      ResMgr.loadSpf(`myGui/build1/${pic}`, bindUnder(look, 'lookSpr', Sprite));
    }
  }

  close(): void {
    this.node.active = false;
    spareFingerOnTop();
  }
}
