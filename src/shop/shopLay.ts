/*
 * Fills a tabbed shop popup from MallDB. The offers on sale are gathered and sorted once, when the
 * component loads. From then on setState picks the tab, and the list reads a getter that filters
 * the gathered offers by it, so a reload is enough to show another shelf. Tapping an offer starts
 * a payment if it has a priceRMB, and otherwise opens the purchase popup.
 */
import { itemIdType, itemInputType, shelfType, shopType } from '../core/enums/goods';
import { isAudit } from '../core/isAudit';
import { reg } from '../core/registry';
import type { Mall } from '../data/rows';
import { Component, Label, Node, RichText, Sprite } from '../engine';
import { endOfSale, isOnSale } from '../player/prices';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { Tabs } from '../ui/widgets/Tabs';
import { isPack } from './goods';
import { showTerms } from './terms';

/**
 * Declaration merging adds the screen to the registry's types, under the same word as the static
 * key.
 */
declare module '../core/registry' {
  interface Screens {
    shopLay: shopLay;
  }
}

const { ZS, LB } = shopType;
/** Not to be bought while the game is being reviewed. */
const RENAME_CARDS = [itemIdType.CHANGE_NAME_CARD, itemIdType.UNION_CHANGE_NAME_CARD];
const [DOUBLE, TRIPLE] = ['myGui/common/shop_icon_01', 'myGui/common/shop_icon_02'];

/** The mall: diamonds for money, packs and things for diamonds. */
export class shopLay extends Component implements Told<'shopLay'> {
  static readonly key = 'shopLay';
  private tab = LB;
  /** Of all tabs, as the mall was when it opened. */
  private offerList: Mall[] = [];
  private readonly ui = bind(this, { tabs: Tabs, offers: ScrollViewEx });

  /** From the opener, also while the mall is open. */
  setState(tab: number): void {
    // While diamonds aren't sold their tab is hidden, so a request for it lands on LB instead.
    this.tab = tab === ZS && !this.sellsDiamonds ? LB : tab;
    // Before loading only the tab is kept; onLoad hands it to setState again as its last step.
    if (!this.loaded) return;
    // Tab values count from 1 and the tab bar from 0, so tab 2 chooses index 1.
    this.ui.tabs.chosen = this.tab - 1;
    this.updateUiInfo();
    // This belongs here and not in updateUiInfo, which also runs after a purchase and would throw
    // the player back to the top.
    this.ui.offers.scrollToTop();
  }

  override onLoad(): void {
    const { tabs, offers } = this.ui;
    tabs.node.children[ZS - 1]!.active = this.sellsDiamonds;
    tabs.onChange = index => this.setState(index + 1);
    // Must come before the setState below, whose reload reads the shelf; without stock it would be
    // empty.
    this.stock();
    fillList(offers, {
      records: () => this.shelf,
      fill: (cell, offer) => this.showOffer(cell, offer),
    });
    this.setState(this.tab);
  }

  /** After each purchase. */
  updateUiInfo(): void {
    // Doesn't stock again: an offer that has ended since loading keeps its cell.
    this.ui.offers.reloadData();
  }

  private get shelf(): Mall[] {
    return this.offerList.filter(({ category }) => category === this.tab);
  }

  private get sellsDiamonds(): boolean {
    return reg.config.canPay && !reg.config.isBanShu;
  }

  private stock(): void {
    const { db, sort, userMgr } = reg;
    // A rename card is held back only under audit, and only if neither activeType nor festivalType
    // is set. As part of an activity the same card stays on the shelf.
    const isKept = ({ goodsId, activeType, festivalType }: Mall) =>
      isAudit() && !activeType && !festivalType && RENAME_CARDS.includes(goodsId);
    // The filter gives a new array, so sorting in place doesn't touch the table.
    this.offerList = Object.values(db.MallDB)
      .filter(offer => offer.shoptype === shelfType.MALL && isOnSale(userMgr, offer) && !isKept(offer))
      .sort(sort.shopSort);
  }

  /**
   * Marks are switched both on and off here, so that a cell filled a second time doesn't keep
   * those of its former offer.
   */
  private showOffer(cell: Node, offer: Mall): void {
    const { time, userMgr } = reg;
    const actTime = bindUnder(cell, 'actTime', Label);
    actTime.node.active = offer.activeType > 0;
    const days = time.getTianStrByEndTime(endOfSale(userMgr, offer) ?? 0);
    // It may end while the mall is open.
    actTime.text = days ? `剩余${days}` : '已结束';
    this.showGoods(cell, offer);
    const isTriple = offer.isThree === 1 && !num(userMgr.isBuyedThreeGif);
    const badge = bindUnder(cell, 'shouchongSpr', Sprite);
    badge.node.active = isTriple || this.isDoubled(offer);
    // One badge serves both marks, and the triple one wins where both apply.
    ResMgr.loadSpf(isTriple ? TRIPLE : DOUBLE, badge);
    // Offers for money show their bare name, the others add the amount: a num of 1 gives the name
    // followed by ×1.
    const name = offer.priceRMB
      ? offer.goodsName
      : `${offer.goodsName}×${reg.arith.getCostStrUnitNumber(offer.num, false, 3)}`;
    bindUnder(cell, 'goumaiLab', RichText).text = `${name}${isTriple ? '<color=#2E8E34>(四选一)</color>' : ''}`;
    const button = showTerms(cell, offer);
    onTap(button, () => this.buy(offer));
  }

  /** A heap of diamonds as it is; goods in their frame, and packs tell what is inside. */
  private showGoods(cell: Node, offer: Mall): void {
    // Undefined for an id that GoodsDB lacks. The frame is then hidden and no reward is made, so
    // the method ends early.
    const goods = reg.db.GoodsDB[offer.goodsId];
    const heap = bindUnder(cell, 'heapSpr', Sprite);
    const frame = bindUnder(cell, 'cell', Node);
    heap.node.active = offer.category === ZS;
    frame.active = offer.category !== ZS && goods !== undefined;
    const icon = `myGui/item/${offer.iconId}`;
    if (heap.node.active) ResMgr.loadSpf(icon, heap);
    const [reward] = frame.active ? entriesOf(`${offer.goodsId}=-1`) : [];
    if (!reward) return;
    const fun = goods && isPack(goods) ? () => reg.commonUi.createLibaokLay(offer.goodsId) : undefined;
    // The icon follows the spread, so the offer's own picture replaces the one that entriesOf
    // found.
    addCommonGoodInfo({ node: frame, reward: { ...reward, icon }, isHaveFrame: true, isShowInfo: true, fun });
  }

  /** The first purchase counts double, until the server says that it was made. */
  private isDoubled({ id, firstChargeDouble }: Mall): boolean {
    // A missing list or record counts as not bought yet; only a doubleState of 1 takes the mark
    // away.
    return firstChargeDouble === 1 && reg.data.shopDataList?.[id]?.doubleState !== 1;
  }

  /**
   * The payment gets a shallow copy of the row. Where there is no sdk, the tap on such an offer
   * does nothing.
   */
  private buy(offer: Mall): void {
    // What it brings floats up when the server delivers it.
    if (offer.priceRMB) globalThis.sdk?.payStart({ ...offer });
    else
      reg.commonUi.createItemUseLay({ goodId: 0, mallId: offer.id, itemState: itemInputType.ITEM_BUY, isMulti: true });
  }
}
