import { reg } from '../../core/registry';
import { Component, Node } from '../../engine';
import { num } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';
import { PrizeSlots } from '../../ui/widgets/PrizeSlots';
import { write } from '../../ui/write';
import { payFor } from './packs';

declare module '../../core/registry' {
  interface Screens {
    activityThreeRechargeLay: ActivityThreeRechargeLay;
  }
}

const PACKS = 4;
const TIMES = 3;

/** Whoever pays for the first time gets three times as much, and something on top. */
export class ActivityThreeRechargeLay extends Component {
  static readonly key = 'activityThreeRechargeLay';
  private readonly ui = bind(this, { goods: Node, rewardBtn: Node, rewardFlag: Node, reward: PrizeSlots });

  override onLoad(): void {
    const packs = Object.values(reg.db.MallDB).filter(({ isThree }) => isThree);
    for (let index = 0; index < PACKS; index++) {
      const node = bindUnder(this.node, `good${index + 1}`, Node);
      const pack = packs[index];
      node.active = pack !== undefined;
      if (!pack) continue;
      write(node, { price: `¥ ${pack.priceRMB}`, count: TIMES * pack.num });
      onTap(node, () => payFor(pack));
      onTap(bindUnder(node, 'buySpr', Node), () => payFor(pack));
    }
    const message = reg.pb.M_ID_RECHARGE_THREE_REWARD;
    const claim = () => void reg.net.sendPbMsg(message, {}, null, message);
    onTap(bindUnder(this.ui.rewardBtn, 'claimBut', Node), claim);
    this.updateUiInfo();
  }

  /** After the prize on top was given. */
  updateUiInfo(): void {
    const { goods, reward, rewardBtn, rewardFlag } = this.ui;
    const isBought = num(reg.userMgr.isBuyedThreeGif) !== 0;
    const isClaimed = Boolean(reg.userMgr.isRewardThreeGif);
    goods.active = !isBought;
    rewardBtn.active = isBought && !isClaimed;
    rewardFlag.active = isBought && isClaimed;
    bindUnder(rewardBtn, 'redSpr', Node).active = true;
    reward.show(reg.db.THREE_GIFT_EXTRA_REWARD, isClaimed);
  }

  updateAttriUiInfo(): void {
    this.updateUiInfo();
  }
}
