import { itemIdType } from '../../core/enums/goods';
import { reg } from '../../core/registry';
import { Component, Node } from '../../engine';
import { num } from '../../player/values';
import { bind } from '../../ui/bind';
import { CompAction } from '../../ui/CompAction';
import { onTap } from '../../ui/common/taps';
import { request } from '../../ui/request';
import { shownTown } from '../shownTown';

/** Stands beside the mansion when she has a rumour card to give away. */
export class Goddess extends Component {
  private readonly ui = bind(this, { kuangSpr: Node });

  override onLoad(): void {
    // The card in the bubble is what a finger goes for, and the bubble hangs beside her, before the mansion.
    for (const place of [this.node, this.ui.kuangSpr]) onTap(place, () => this.nvshenCallBack());
    CompAction.setNodeUpDownAction(this.ui.kuangSpr, 0.8, 15);
  }

  nvShenLoopUpdate(): void {
    this.node.active = isHome() && hasCard();
  }

  nvshenCallBack(): void {
    if (!isHome()) return;
    if (hasCard()) takeCard();
    else reg.commonUi.createShowTipInfo(`${reg.time.getTimeStrByEndTime(nextCard())}后可领取谣言卡`);
    reg.fun.removeFingerLay(this.node);
  }
}

const isHome = () => shownTown.isShowSelf && !reg.config.isBanShu;

/** When she has the next one. */
const nextCard = () => num(reg.userMgr.lastGetRumorCardTime) + num(reg.db.RUMOR_CARD_PRODUCTION_TIME);
const hasCard = () => reg.time.getServerTime() >= nextCard();

function takeCard(): void {
  request(reg.pb.M_ID_GET_RUMOR_CARD, {}, ({ count, lastGetRumorCardTime }) => {
    reg.userMgr.initSyncPlayerOtherData({ lastGetRumorCardTime: num(lastGetRumorCardTime) });
    if (num(count) > 0) reg.commonUi.createSinglePrize(`${itemIdType.RUMOR_CARD}=${count}`);
  });
}
