/*
 * Runs one dialog in three modes, chosen by itemState: buying an offer, using goods from the bag,
 * or only looking at them. setData finds offer and goods, and updateUiInfo draws everything from
 * them, again after each change of the stepper, the bag or the purse. The price isn't stored but
 * computed from the offer and the chosen number whenever it is asked for. confirm sends the tap to
 * the mode's own path, and the dialog closes there at different moments: at once, or only after a
 * successful reply.
 */
import { itemInputType, shelfType } from '../core/enums/goods';
import { reg } from '../core/registry';
import type { Goods, Mall } from '../data/rows';
import { Button, Component, Label, Node, RichText, Sprite } from '../engine';
import { POWER, SHOW_ENERGY } from '../player/carShow';
import { heldOf } from '../player/items';
import { affordable, costOf, isOnSale, leftToday, offerOf, priceOf } from '../player/prices';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import type { Tone } from '../ui/kit/look';
import type { ItemRequest } from '../ui/openers/shop';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { Stepper } from '../ui/widgets/Stepper';
import { enableButton, tint, toneButton } from '../ui/widgets/states';
import { buyWords, isPack, placeOfUse } from './goods';

declare module '../core/registry' {
  interface Screens {
    itemUseBuy: ItemUseBuyLay;
  }
}

const { ITEM_BUY, ITEM_USE, ITEM_INFO } = itemInputType;
const TITLES = { [ITEM_BUY]: '道具购买', [ITEM_USE]: '道具使用', [ITEM_INFO]: '道具' };

/** Goods to look at, to use out of the bag, or to buy. */
export class ItemUseBuyLay extends Component implements Told<'ItemUseBuyLay'> {
  static readonly key = 'itemUseBuy';
  private item: ItemRequest = { goodId: 0 };
  /** Missing where the tables know nothing of it; then the dialog stays empty. */
  private goods: Goods | undefined;
  /**
   * Set only while buying, so the other modes have no price and one piece.
   */
  private offer: Mall | undefined;
  private readonly ui = bind(this, {
    biaotiLab: Label,
    tubiaoSpr: Node,
    touzikaLab: Label,
    xiaoguoRit: RichText,
    danjiaLab: Label,
    numInputLay: Node,
    stepper: Stepper,
    jianBut: Node,
    jiaBut: Node,
    tipLab: Node,
    zongjiaLab: Node,
    zuanshiSpr: Sprite,
    zuanshiLab: Label,
    anniuBut: Button,
    anniuLab: Label,
  });

  /** From the opener. An offer of its own is bought as it is; of goods without one the first offer. */
  setData(item: ItemRequest): void {
    const { GoodsDB, MallDB } = reg.db;
    this.item = item;
    // Cleared first, or an offer from an earlier request would decide the goods of this one.
    this.offer = undefined;
    if (item.itemState === ITEM_BUY) {
      this.offer = item.mallId ? MallDB[item.mallId] : offerOf(reg.userMgr, item.goodId);
    }
    // The offer's goods win over goodId, which may be 0 when only a mallId is given.
    this.goods = GoodsDB[this.offer?.goodsId ?? item.goodId];
    if (this.loaded) this.updateUiInfo();
  }

  override onLoad(): void {
    // The unit price and the total both depend on the chosen number, so a change draws the dialog
    // anew.
    this.ui.stepper.onChange = () => this.updateUiInfo();
    onTap(this.ui.anniuBut.node, () => this.confirm());
    this.updateUiInfo();
  }

  /** The stack may shrink, and the purse may fill, while the dialog is open. */
  updateItemUiInfo(): void {
    this.updateUiInfo();
  }
  updateAttriUiInfo(): void {
    // Only a purchase depends on the purse; the other modes skip the drawing.
    if (this.offer) this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { goods, ui } = this;
    // A request without a state is only looked at, and confirm treats it the same way in its last
    // branch.
    const { itemState = ITEM_INFO, noadd } = this.item;
    // Without a price nothing is drawn, which is what lets showPrice rely on offer and price being
    // there.
    if (!goods || (itemState === ITEM_BUY && !this.price)) return;
    const isInfo = itemState === ITEM_INFO;
    const held = isInfo ? -1 : num(reg.userMgr.getItemNumByType(goods.goodsId));
    const [reward] = entriesOf(`${goods.goodsId}=${held}`);
    addCommonGoodInfo({ node: ui.tubiaoSpr, reward, isHaveFrame: true });
    // A bare number would look like what is paid for.
    const badge = bindUnder(ui.tubiaoSpr, 'lab', Label);
    // This needs the label freshly written by addCommonGoodInfo above, or each drawing would put
    // the prefix in front once more.
    if (itemState === ITEM_BUY) badge.text = `已有${badge.text}`;
    ui.biaotiLab.text = TITLES[itemState] ?? '';
    ui.touzikaLab.text = this.pieces > 1 ? `${goods.name}×${this.pieces}` : goods.name;
    ui.xiaoguoRit.text = `效果：${goods.introduct}`;
    ui.numInputLay.active = !isInfo;
    // The plus and minus buttons vanish if the opener forbids them, and for using SHOW_ENERGY,
    // whose message carries no number. The hint about holding them down goes with them.
    ui.jianBut.active = ui.jiaBut.active = !noadd && !(itemState === ITEM_USE && goods.goodsId === SHOW_ENERGY);
    ui.tipLab.active = ui.jiaBut.active;
    ui.danjiaLab.node.active = ui.zongjiaLab.active = itemState === ITEM_BUY;
    if (itemState === ITEM_BUY) this.showPrice(this.offer!);
    else if (itemState === ITEM_USE) this.showUse(goods);
    else if (this.place) this.showButton('前  往', 'blue');
    else this.showButton('确  定');
  }

  /** Pieces of one purchase. */
  private get pieces(): number {
    // For an offer of 5 pieces the name reads ×5, and buying it 3 times brings 15.
    return this.offer?.num ?? 1;
  }

  private get price() {
    return this.offer && costOf(reg.userMgr, this.offer, this.ui.stepper.chosen);
  }

  /** Where goods are used that are not used here. */
  private get place(): number {
    // 0 means there is nowhere to go, and then the button only closes the dialog.
    return this.item.isGoTo && this.goods ? placeOfUse(this.goods) : 0;
  }

  private showButton(text: string, tone: Tone = 'gold'): void {
    this.ui.anniuLab.text = text;
    toneButton(this.ui.anniuBut, tone);
  }

  private showPrice(offer: Mall): void {
    const { ui } = this;
    const { arith, userMgr } = reg;
    // Set before the price is read, because the price follows the chosen number. The limit is at
    // least 1, so a player who can afford none still sees what one costs.
    ui.stepper.set(Math.max(1, affordable(userMgr, offer)));
    const { typeId, count } = this.price!;
    const [currency] = entriesOf(`${typeId}=${count}`);
    const unit = priceOf(userMgr, offer, ui.stepper.chosen);
    ui.danjiaLab.text = `单价：${arith.getCostStrUnitNumber(unit, true, 3)}${currency?.name}`;
    ui.zuanshiLab.text = arith.getCostStrUnitNumber(count, true, 3);
    // Money that heldOf doesn't know counts as 0.
    const isPayable = arith.isBigSame(heldOf(userMgr, typeId) ?? 0, count);
    tint(ui.zuanshiLab, isPayable);
    if (currency) ResMgr.loadSpf(currency.icon, ui.zuanshiSpr);
    const { plain, opened } = buyWords(offer);
    // An offer from the HAITAO shelf keeps the plain wording even if its pack is opened at once.
    this.showButton(this.isOpenedAtOnce && offer.shoptype !== shelfType.HAITAO ? opened : plain);
  }

  private get isOpenedAtOnce(): boolean {
    return Boolean(this.item.autoUse && this.goods && isPack(this.goods));
  }

  private showUse({ goodsId, useMax }: Goods): void {
    const held = num(reg.userMgr.getItemByType(goodsId)?.num);
    // Holding 20 with a useMax of 5 allows 5; a useMax of 0 sets no limit and allows all 20.
    const most = useMax > 0 ? Math.min(held, useMax) : held;
    // The number already chosen is kept across drawings, starting at 1. With nothing held the last
    // argument drops to 0, and use() then refuses.
    this.ui.stepper.set(most, this.ui.stepper.chosen || 1, Math.min(1, most));
    this.showButton('使  用');
  }

  private confirm(): void {
    const { goods } = this;
    const { itemState } = this.item;
    if (!goods) this.node.destroy();
    else if (itemState === ITEM_BUY) this.buy();
    else if (itemState === ITEM_USE) this.use(goods);
    else {
      // Looking ends here: the dialog closes first, and the player is taken on only if there is a
      // place.
      const { place } = this;
      this.node.destroy();
      if (place) reg.fun.goToLayById(place);
    }
  }

  private buy(): void {
    const { goods, item, offer, price, ui } = this;
    if (!goods || !offer || !price) return;
    // Nobody is sent for money that would buy him nothing: the server says why.
    const isSold = isOnSale(reg.userMgr, offer) && leftToday(reg.userMgr, offer) > 0;
    // If the money is short, the dialog closes and no order is sent.
    if (isSold && !reg.userMgr.isEnoughItemNum({ itemType: price.typeId, num: price.count, isGoTo: true })) {
      this.node.destroy();
      return;
    }
    // Kept for the reply, since the stepper could show another number by the time it arrives.
    const num = ui.stepper.chosen;
    const order = { id: offer.id, num, fun: (isBought: boolean) => this.bought(isBought, num) };
    // Both orders report back through fun; opening at once also passes on param1, or 0 where the
    // request has none.
    if (this.isOpenedAtOnce) reg.fun.payAndUse({ ...order, param1: Number(item.param1 ?? 0) });
    else reg.fun.pay(order);
  }

  /** A refused purchase can be tried again. What was in a pack shows itself. */
  private bought(isBought: boolean, times: number): void {
    // The reply may come after the player has closed the dialog, and then there is no button left
    // for the effect.
    if (!isBought || !this.valid) return;
    const received = `${this.goods!.goodsId}=${this.pieces * times}`;
    if (!this.isOpenedAtOnce) reg.commonUi.createRewardFloatEffectByNode(received, this.ui.anniuBut.node);
    this.node.destroy();
  }

  /**
   * Sends the use of the chosen number. Packs leave early because their dialog must wait for the
   * reply; the other two messages close it without waiting.
   */
  private use(goods: Goods): void {
    const { pb, net, userMgr } = reg;
    const { anniuBut, stepper } = this.ui;
    // The server is asked by the id of the stack in the bag, not by goodsId. Without such a stack
    // itemId is undefined and the number check below refuses.
    const { itemId } = userMgr.getItemByType(goods.goodsId) ?? {};
    const itemNum = stepper.chosen;
    // Tested first, as this message needs neither a stack nor a number.
    if (goods.goodsId === SHOW_ENERGY) {
      net.sendPbMsg(pb.M_ID_VEHICLESHOW_CostAdd, { type: POWER }, null, pb.M_ID_VEHICLESHOW_CostAdd);
    } else if (!itemId || itemNum < 1) {
      reg.commonUi.createShowTipInfo('请输入正确的数值');
      return;
    } else if (isPack(goods)) {
      this.open(itemId, itemNum);
      return;
    } else {
      // What it brings floats up from here.
      userMgr.useItemVer = anniuBut.node.worldPosition;
      const param1 = Number(this.item.param1 ?? 0);
      net.sendPbMsg(pb.M_ID_USE_ITEM, { itemId, itemNum, param1 }, null, pb.M_ID_USE_ITEM);
    }
    this.node.destroy();
  }

  /** One pack after the other, or the rewards of the second would never show. */
  private open(itemId: number, itemNum: number): void {
    const { anniuBut } = this.ui;
    // Off until the reply, so a second tap can't send the same pack again; the last callback of
    // the request turns it back on.
    enableButton(anniuBut, false, '');
    const done = ({ gift }: { gift: string }) => {
      // The rewards are shown even if the dialog was closed meanwhile; only destroying it needs
      // the check.
      reg.commonUi.createRewardDialogInfo(gift);
      if (this.valid) this.node.destroy();
    };
    request(reg.pb.M_ID_OPEN_ITEM_GIFT, { itemId, itemNum }, done, () => enableButton(anniuBut, true, ''));
  }
}
