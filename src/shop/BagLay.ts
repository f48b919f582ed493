/*
 * Shows the player's goods, or the recipes, as a grid of places under three tabs. A tap on a tab
 * runs through `setState` and `updateState` to `collect`, which builds `itemList` for the current
 * `state`; `updateUiInfo` then has the list draw it through `showPlace`. `collect` must come
 * before each redraw that should show new contents, because the list only reads `itemList`.
 */
import { bagType } from '../core/enums/goods';
import { reg } from '../core/registry';
import type { Goods } from '../data/rows';
import { Component, Node } from '../engine';
import { isStrategyCard } from '../player/companies';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { entriesOf } from '../ui/common/prizes';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { Tabs } from '../ui/widgets/Tabs';
import { isPack, isTicket } from './goods';

declare module '../core/registry' {
  interface Screens {
    bag: BagLay;
  }
}

interface Entry {
  goods: Goods;
  num: number;
}

const { ALL, EXPAND, COMPOSE } = bagType;
/** So many places stand in the safe, filled or not. */
const PLACES = 20;
const COLUMNS = 4;
/** Goods that are shown elsewhere. */
const isHidden = ({ goodsId }: Goods) => goodsId >= 390001 && goodsId <= 391000;

/** The safe with all that the player holds, and what can be made of it. */
export class BagLay extends Component {
  static readonly key = 'bag';
  private state = ALL;
  private itemList: (Entry | undefined)[] = [];
  private readonly ui = bind(this, { tabs: Tabs, goods: ScrollViewEx });

  override onLoad(): void {
    const { tabs, goods } = this.ui;
    // Tabs count from 0, the values of `state` from 1.
    tabs.onChange = index => this.setState(index + 1);
    // The list must be filled before the first drawing at the end of this method.
    this.collect();
    fillList(goods, {
      columns: COLUMNS,
      // A function, since `collect` puts a new array in place each time.
      records: () => this.itemList,
      fill: (place, entry) => this.showPlace(place, entry),
    });
    this.updateUiInfo();
  }

  /**
   * Without an argument the current tab is built again and scrolled to its top.
   */
  setState(tab = this.state): void {
    this.state = tab;
    this.ui.tabs.chosen = tab - 1;
    this.updateState();
    this.ui.goods.scrollToTop();
  }

  /** After every change of the bag. */
  updateState(): void {
    this.collect();
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    // The recipes' tab carries its mark whichever tab is open.
    this.ui.tabs.showRed(COMPOSE - 1, reg.userMgr.isHasCompose());
    this.ui.goods.reloadData();
  }

  private collect(): void {
    const entries = this.state === COMPOSE ? recipes() : held(this.state === EXPAND);
    // Sorting in place is harmless here: both sources build a new array for each call.
    const list = entries.sort((a, b) => a.goods.sort - b.goods.sort);
    // Pads with undefined: 7 entries give 20 places, 13 of them empty, while 23 entries give 23.
    this.itemList = Array.from({ length: Math.max(PLACES, list.length) }, (_, index) => list[index]);
  }

  private showPlace(place: Node, entry: Entry | undefined): void {
    const cell = bindUnder(place, 'cell', Node);
    // An empty place keeps its board and loses only the cell. Nothing after the next line may run
    // without an entry.
    cell.active = entry !== undefined;
    if (!entry) return;
    const { goodsId } = entry.goods;
    // A tap means what is in view, which follows the tabs a frame later.
    const open = this.state === COMPOSE ? reg.commonUi.createItemComposeLay : look;
    const [reward] = entriesOf(`${goodsId}=${entry.num}`);
    addCommonGoodInfo({ node: cell, reward, isHaveFrame: true, fun: () => open(goodsId) });
    bindUnder(cell, 'redSpr', Node).active = this.isRed(entry.goods);
  }

  /**
   * Among the recipes the mark means that the item can be made now. Elsewhere packs have it at all
   * times, and tickets only while their season runs.
   */
  private isRed(goods: Goods): boolean {
    const { userMgr } = reg;
    if (this.state === COMPOSE) return userMgr.canCompose(goods.goodsId);
    return isPack(goods) || (isTicket(goods) && !userMgr.isOutOfSeason(goods.goodsId));
  }
}

const look = (goodId: number) => reg.commonUi.createItemUseLay({ goodId, isGoTo: true });

function held(isStrategy: boolean): Entry[] {
  const entries: Entry[] = [];
  for (const { static: goods, num: count } of Object.values(reg.userMgr.backPackDatas)) {
    // Strategy cards and other goods never share a tab. The hidden range is left out of the
    // general tab only, so a strategy card with such an id would still show.
    if (!goods || isStrategyCard(goods) !== isStrategy || (!isStrategy && isHidden(goods))) continue;
    entries.push({ goods, num: num(count) });
  }
  return entries;
}

/** All that can be put together, held or not. */
const recipes = (): Entry[] =>
  Object.values(reg.db.GoodsDB)
    .filter(({ composeConsume }) => composeConsume !== '0')
    .map(goods => ({ goods, num: num(reg.userMgr.getItemNumByType(goods.goodsId)) }));
