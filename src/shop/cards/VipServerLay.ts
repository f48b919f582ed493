/*
 * Fills the VIP popup on loading with the contact and the prizes from reg.db. Both are read just
 * once, so they have to be there before the popup opens.
 */
import { reg } from '../../core/registry';
import { Component, Label } from '../../engine';
import { bind } from '../../ui/bind';
import { PrizeSlots } from '../../ui/widgets/PrizeSlots';

declare module '../../core/registry' {
  interface Screens {
    vipServerLay: VipServerLay;
  }
}

/** Who has paid a lot reaches somebody who knows his name. */
export class VipServerLay extends Component {
  static readonly key = 'vipServerLay';
  private readonly ui = bind(this, { weixinLab: Label, jianglibgSpr: PrizeSlots });

  override onLoad(): void {
    this.ui.weixinLab.text = `超级VIP客服微信：${reg.db.vipWChatNumber}`;
    this.ui.jianglibgSpr.show(reg.db.VIP_SERVER_REWARDS);
  }
}
