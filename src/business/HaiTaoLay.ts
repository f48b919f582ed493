import { itemInputType, offerStateType } from '../core/enums/goods';
import { reg } from '../core/registry';
import type { Mall } from '../data/rows';
import { Button, Component, Label, Node } from '../engine';
import { num } from '../player/values';
import { bind } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { entriesOf } from '../ui/common/prizes';
import { onTap } from '../ui/common/taps';

declare module '../core/registry' {
  interface Screens {
    haitaoLay: HaiTaoLay;
  }
}

/** The row of goods, and each of them. */
const [ROW, CELL] = [300, 90];
const IN_WORDS = 1;

/** What the butler has brought from his travels. It will not wait. */
export class HaiTaoLay extends Component {
  static readonly key = 'haitaoLay';
  private readonly ui = bind(this, {
    goods1: Node,
    goods2: Node,
    goods3: Node,
    timeLab: Label,
    beforeLab: Label,
    buyBut: Button,
    priceLab: Label,
    diamondLay: Node,
    diamondLab: Label,
    closeBut: Button,
  });

  override onLoad(): void {
    const { ui, offer } = this;
    onTap(ui.buyBut.node, () => this.buy());
    onTap(ui.closeBut.node, () => {
      this.node.destroy();
      reg.commonUi.createMansionUpdateLay();
    });
    if (offer) this.show(offer);
  }

  /** Once a second. */
  loopUpdate(): void {
    const { status, showEndTs } = reg.userMgr.haitaoModel;
    if (status === offerStateType.RUNS) this.ui.timeLab.text = reg.time.getTimeStrByEndTime(showEndTs, IN_WORDS);
  }

  private get offer(): Mall | undefined {
    return reg.db.MallDB[reg.userMgr.haitaoModel.shopId ?? 0];
  }

  private show(offer: Mall): void {
    const { ui } = this;
    const isPaid = num(offer.priceRMB) > 0;
    ui.beforeLab.text = offer.Originalprice ?? '';
    ui.priceLab.text = isPaid ? `${offer.priceRMB}元抢购` : '';
    ui.diamondLay.active = !isPaid;
    ui.diamondLab.text = `${offer.price}`.split('=').at(-1) ?? '';
    this.showGoods(offer);
    this.loopUpdate();
  }

  private showGoods({ goodsId, num: count }: Mall): void {
    const { goods1, goods2, goods3 } = this.ui;
    const inside = Object.values(reg.db.GoodsBoxDB).filter(({ giftId }) => giftId === goodsId);
    const goods = inside.length ? inside.map(({ itemId, num }) => `${itemId}=${num}`) : [`${goodsId}=${count}`];
    const shown = goods.slice(0, 3);
    const gap = (ROW - CELL * shown.length) / (shown.length + 1);
    for (const [index, cell] of [goods1, goods2, goods3].entries()) {
      cell.active = index < shown.length;
      cell.x = gap + CELL / 2 + index * (gap + CELL) - ROW / 2;
      addCommonGoodInfo({ node: cell, reward: entriesOf(shown[index])[0], isHaveFrame: true, isShowInfo: true });
    }
  }

  private buy(): void {
    const { offer } = this;
    if (!offer) return;
    const close = () => this.node.destroy();
    if (num(offer.priceRMB)) {
      globalThis.sdk?.payStart({ ...offer });
      close();
    } else {
      // The same goods may be on sale elsewhere, at another price.
      const item = { goodId: offer.goodsId, mallId: offer.id, itemState: itemInputType.ITEM_BUY };
      reg.commonUi.createItemUseLay({ ...item, autoUse: true, noadd: true }, close);
    }
  }
}
