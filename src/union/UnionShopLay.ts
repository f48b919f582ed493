/*
 * Lists the goods a union sells to its members in three columns, on one of two tabs. `setState`
 * picks the shelf, `turn` marks the tab, and `updateUiInfo` collects the matching `offers`, which
 * the list then reads through its callbacks. Goods of the next union level are listed as well,
 * covered and priced as they will be at that level. Price, badge, purchase limit and lock are
 * worked out cell by cell in `fill`.
 */
import { itemInputType, shelfType } from '../core/enums/goods';
import { unionShopType } from '../core/enums/rivals';
import { reg } from '../core/registry';
import type { Mall, UnionLevel } from '../data/rows';
import { Button, Component, Label, Node, Sprite } from '../engine';
import { FULL_PRICE, riseOf } from '../player/prices';
import { findRow } from '../player/tables';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { showWare } from '../ui/common/cells';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { showPicture } from '../ui/showPicture';
import { fillList } from '../ui/widgets/fillList';
import { enableButton } from '../ui/widgets/states';
import { Tabs } from '../ui/widgets/Tabs';
import { write } from '../ui/write';

const SHELVES = {
  [unionShopType.ITEM]: shelfType.UNION_ITEM,
  [unionShopType.TREASURE]: shelfType.UNION_TREASURE,
};

/**
 * Written the Chinese way, in tenths of the full price: 8500 becomes "8.5折", which is 85%, and
 * 10000 becomes "10.0折", no reduction at all.
 */
export const reduced = (discount: number) => `${(discount / 1000).toFixed(1)}折`;

/** What the union thanks its people with. What the next level brings lies there under a cover. */
export class UnionShopLay extends Component implements Told<'UnionShopLay'> {
  static readonly key = 'unionShopLay';
  private state = unionShopType.ITEM;
  private offers: Mall[] = [];
  private readonly ui = bind(this, { tabs: Tabs, contributionLab: Label, discountLab: Label, list: ScrollViewEx });

  /** One of the `unionShopType`s. */
  setState(state: number): void {
    this.state = state;
    // A state set before loading is only remembered; `onLoad` ends with `turn`, which then applies
    // it.
    if (this.loaded) this.turn();
  }

  override onLoad(): void {
    const { list, tabs } = this.ui;
    // Tabs count from 0 and states from 1, hence the + 1 here and the - 1 in `turn`.
    tabs.onChange = index => {
      this.setState(index + 1);
      list.scrollToTop();
    };
    fillList(list, {
      columns: 3,
      // A function rather than the array itself, because `updateUiInfo` puts a new array into
      // `offers` each time.
      records: () => this.offers,
      fill: (cell, offer) => this.fill(cell, offer),
    });
    this.turn();
  }

  /** Also when the union has grown: it sells more then, and for less. */
  updateUiInfo(): void {
    const { contributionLab, discountLab, list } = this.ui;
    const { level, next } = this;
    // A union of level 4 sees offers up to level 5 and none beyond. The comparison as numbers puts
    // what is unlocked (0) before what is locked (1); within each group the table's `sort`
    // decides.
    this.offers = Object.values(reg.db.MallDB)
      .filter(({ shoptype, unionLv }) => shoptype === SHELVES[this.state] && unionLv <= level + 1)
      .sort((a, b) => Number(a.unionLv > level) - Number(b.unionLv > level) || a.sort - b.sort);
    list.reloadData();
    // At the top level there is no row for `level + 1`, so the text says that the discount can't
    // get better.
    discountLab.text = `*下级商会兑换折扣：${next ? reduced(next.discount) : '折扣力度已达最大'}`;
    contributionLab.text = num(reg.userMgr.selfUnionMemberData?.contribution);
  }

  private get level(): number {
    return num(reg.userMgr.union?.lv);
  }

  private get next(): UnionLevel | undefined {
    return findRow(reg.db.Union, { Lv: this.level + 1 });
  }

  private turn(): void {
    this.ui.tabs.chosen = this.state - 1;
    this.updateUiInfo();
  }

  private fill(cell: Node, offer: Mall): void {
    const { arith, commonUi, userMgr } = reg;
    const { goodsName, id, num: count, price, unionLv } = offer;
    const isLocked = unionLv > this.level;
    const locked = `${unionLv}级商会解锁`;
    // A locked offer takes the discount of the next level, since that is the one in force when it
    // unlocks. Where no row is found, the full price holds.
    const discount = (isLocked ? this.next : userMgr.unionStaticData)?.discount ?? FULL_PRICE;
    const [currency] = entriesOf(price);
    const button = bindUnder(cell, 'buyBut', Button);
    const limit = bindUnder(cell, 'limitSpr', Node);
    const full = num(currency?.count) + riseOf(userMgr, offer);
    showWare(bindUnder(cell, 'cell', Node), offer);
    // The rise is part of `full` before the discount is taken, and fractions are dropped: a full
    // price of 105 at 85% is 89.25 and reads 89.
    write(cell, {
      nameLab: `${goodsName}×${arith.getCostStrUnitNumber(count)}`,
      priceLab: Math.floor((full * discount) / FULL_PRICE),
      unlockLab: locked,
    });
    const badge = bindUnder(cell, 'zhekouSpr', Node);
    badge.active = discount < FULL_PRICE;
    write(badge, { lab: reduced(discount) });
    showPicture(bindUnder(cell, 'costSpr', Sprite), currency?.icon);
    // Set for locked and unlocked offers alike, so that a cell which is filled again doesn't keep
    // the cover of an earlier offer.
    bindUnder(cell, 'coverLay', Node).active = bindUnder(cell, 'unlockLay', Node).active = isLocked;
    if (isLocked) {
      limit.active = false;
      enableButton(button, false, locked);
    } else commonUi.updateUnionShopBuyTimeInfo(id, limit, bindUnder(limit, 'countLab', Node), button.node);
    // The cover lies above the buy button, so a tap on a locked offer names the level it needs
    // instead of opening the purchase.
    onTap(bindUnder(cell, 'coverLay', Node), () => commonUi.createShowTipInfo(locked));
    onTap(button.node, () => commonUi.createItemUseLay({ goodId: 0, mallId: id, itemState: itemInputType.ITEM_BUY }));
  }
}
