/*
 * Runs a popup that sells one shelf of MallDB for one currency. The state picks a row of SHOPS,
 * which gives the shelf, the currency and whether amounts are shortened. onLoad builds the list
 * from it once, so setState has to come first. Later a purchase refreshes the amount and the
 * cells, and loopUpdate calls sayOver as soon as a listed offer is no longer on sale.
 */
import { itemInputType, shelfType, shopSingleType } from '../core/enums/goods';
import { reg } from '../core/registry';
import { DbGoods } from '../data/DbGoods';
import type { Mall } from '../data/rows';
import { Button, Component, Label, Node, Sprite } from '../engine';
import { heldOf } from '../player/items';
import { isOnSale } from '../player/prices';
import type { Changed } from '../player/screens';
import { bind, bindUnder } from '../ui/bind';
import { showWare } from '../ui/common/cells';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { sayOver } from '../ui/sayOver';
import { fillList } from '../ui/widgets/fillList';
import { enableButton } from '../ui/widgets/states';
import { showTerms } from './terms';

declare module '../core/registry' {
  interface Screens {
    shopSingleLay: shopSingleLay;
  }
}

interface Shop {
  shelf: number;
  currency: number;
  /** Its numbers are large. */
  withUnits?: boolean;
}

const { RICH, CONSORTIUM, UNION_DONATE, CONSORTIUM_BOSS, FESTIVAL, TRADE_WAR } = shopSingleType;

/**
 * CONSORTIUM and UNION_DONATE take the same currency but sell from different shelves.
 */
const SHOPS: Record<number, Shop> = {
  [RICH]: { shelf: shelfType.RICH, currency: DbGoods.PRIZE_FINANCE, withUnits: true },
  [CONSORTIUM]: { shelf: shelfType.CONSORTIUM, currency: DbGoods.PRIZE_CONSORTIUM_CURRENCY },
  [UNION_DONATE]: { shelf: shelfType.UNION_ITEM, currency: DbGoods.PRIZE_CONSORTIUM_CURRENCY },
  [CONSORTIUM_BOSS]: { shelf: shelfType.CONSORTIUM_BOSS, currency: DbGoods.PRIZE_CONSORTIUM_BOSS },
  [FESTIVAL]: { shelf: shelfType.FESTIVAL, currency: DbGoods.PRIZE_FESTIVAL_SCORE },
  [TRADE_WAR]: { shelf: shelfType.TRADE_WAR, currency: DbGoods.PRIZE_TRADEWAR_CURRENCY },
};

/** A stall for other money than diamonds: what the player has of it stands above the shelf. */
export class shopSingleLay extends Component implements Told<'shopSingleLay'> {
  static readonly key = 'shopSingleLay';
  private state = RICH;
  private offerList: Mall[] = [];
  private readonly ui = bind(this, { jinrongbi: Sprite, numLab: Label, offers: ScrollViewEx });

  /**
   * Only stores the state. Called after onLoad it would leave the old shop's offers in the list,
   * while currency and locks already followed the new one.
   */
  setState(state: number): void {
    this.state = state;
  }

  override onLoad(): void {
    const { db, sort, userMgr } = reg;
    // A union also sees the offers one level above its own, as locked ones: at level 3 an offer
    // with unionLv 4 is listed and one with 5 is left out.
    const isListed = (offer: Mall) =>
      offer.shoptype === this.shop.shelf &&
      isOnSale(userMgr, offer) &&
      (this.state !== UNION_DONATE || offer.unionLv <= this.unionLevel + 1);
    this.offerList = Object.values(db.MallDB).filter(isListed).sort(sort.shopSort);
    const records = () => this.offerList;
    fillList(this.ui.offers, { records, fill: (cell, offer) => this.showOffer(cell, offer) });
    // Only the icon of this entry is used; the count of 1 merely completes it.
    const [currency] = entriesOf(`${this.shop.currency}=1`);
    if (currency) ResMgr.loadSpf(currency.icon, this.ui.jinrongbi);
    this.updateAttriUiInfo();
  }

  /** Once a second. A festival takes its shelf along. */
  loopUpdate(): void {
    // One offer off sale is enough. An empty list passes the check, so a shelf without offers
    // doesn't end the popup.
    if (this.valid && !this.offerList.every(offer => isOnSale(reg.userMgr, offer))) sayOver(this);
  }

  /**
   * A state without a row in SHOPS falls back to RICH.
   */
  private get shop(): Shop {
    return SHOPS[this.state] ?? SHOPS[RICH]!;
  }

  /**
   * No union counts as level 0, so offers of level 1 are listed but locked.
   */
  private get unionLevel(): number {
    return reg.userMgr.union?.lv ?? 0;
  }

  /** After each purchase. */
  updateUiInfo(): void {
    this.updateAttriUiInfo();
    this.ui.offers.reloadData();
  }

  /**
   * Reads the amount afresh whatever has changed, so the argument isn't needed.
   */
  updateAttriUiInfo(_changed?: Changed): void {
    this.ui.numLab.text = this.format(heldOf(reg.userMgr, this.shop.currency) ?? 0);
  }

  private format(amount: string | number): string | number {
    return this.shop.withUnits ? reg.arith.getCostStrUnitNumber(amount) : amount;
  }

  private showOffer(cell: Node, offer: Mall): void {
    const { goodsId, goodsName, id, num, unionLv } = offer;
    showWare(bindUnder(cell, 'cell', Node), offer);
    bindUnder(cell, 'goumaiLab', Label).text = `${goodsName}×${reg.arith.getCostStrUnitNumber(num)}`;
    this.explain(bindUnder(cell, 'chakanLab', Node), reg.db.GoodsDB[goodsId]?.introduct);
    // Only the price depends on withUnits; the amount of goods above is shortened in every shop.
    const button = showTerms(cell, offer, this.shop.withUnits);
    onTap(button, () => reg.commonUi.createItemUseLay({ goodId: 0, mallId: id, itemState: itemInputType.ITEM_BUY }));
    const isLocked = this.state === UNION_DONATE && unionLv > this.unionLevel;
    bindUnder(cell, 'grayLay', Node).active = isLocked;
    const locked = `${unionLv}级商会解锁`;
    bindUnder(cell, 'jiesuoLab', Label).text = locked;
    // Has to follow showTerms, which passes the same button on to updateShopBuyTimeInfo; done
    // earlier, the lock could be undone there.
    if (isLocked) enableButton(bindUnder(cell, 'anniuBut', Button), false, locked);
  }

  /** A bubble beside the words. */
  private explain(label: Node, text: string | undefined): void {
    // The position is read at the tap and not when the cell is filled, so the bubble stands right
    // after scrolling too. Goods without an introduct show nothing.
    onTap(label, () => {
      const { x, y } = label.worldPosition;
      if (text) reg.commonUi.createTiShiLay(x + 44, y + 20, text);
    });
  }
}
