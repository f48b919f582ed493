import { reg } from '../core/registry';
import { Button, Component } from '../engine';
import { bind } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { isCardCanGet } from '../ui/features/sharing';

declare module '../core/registry' {
  interface Screens {
    shareLay: shareLay;
  }
}
declare module '../core/platform' {
  interface Platform {
    /** Puts the game on the first page of the phone. */
    doShortcut(): void;
  }
}

/** Who came by the player's links, and what it brought him. */
export class WechatRewardRecord extends Component {
  static readonly key = 'WechatRewardRecord';
}

/** Asks the player to follow the game's news. Nothing in the game opens it. */
export class WechatUnion extends Component {
  static readonly key = 'WechatUnion';
}

/** Asks the player to tell others of the game. */
export class shareLay extends Component {
  static readonly key = 'shareLay';
  private readonly ui = bind(this, { okBut: Button, shareBut: Button });

  override onLoad(): void {
    this.updateUiInfo();
  }

  /** Once he has shared there is only left to agree, until the next day. */
  updateUiInfo(): void {
    const { okBut, shareBut } = this.ui;
    const { data, userMgr } = reg;
    const isShared = data.isShared && !isCardCanGet(userMgr.shareRewardTime);
    okBut.node.active = isShared;
    shareBut.node.active = !isShared;
  }
}

/** Offers to put the game on the first page of the phone. Nothing in the game opens it. */
export class sendDeskLay extends Component {
  private readonly ui = bind(this, { sendBut: Button });

  override onLoad(): void {
    onTap(this.ui.sendBut.node, () => {
      this.node.destroy();
      globalThis.sdk?.doShortcut();
    });
  }
}
