import { reg } from '../core/registry';
import { Component, Node } from '../engine';
import { bind } from '../ui/bind';
import { onTap } from '../ui/common/taps';

declare module '../core/registry' {
  interface Screens {
    partySucceedLay: PartySucceedLay;
  }
}

/** The table is laid: now call the guests. */
export class PartySucceedLay extends Component {
  static readonly key = 'partySucceedLay';
  private readonly ui = bind(this, { guangSpr: Node });

  override onLoad(): void {
    reg.action.setNodeRotation(this.ui.guangSpr);
    reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_THUMBS_UP);
    onTap(this.node, () => this.node.destroy());
  }
}
