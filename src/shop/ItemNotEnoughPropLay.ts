/*
 * Shows goods the player lacks, with the held and needed count, above a list of ways to get them.
 * setData derives curNum and ways from the request and draws only once the popup has loaded;
 * otherwise onLoad draws. Later events read the count again and redraw the header, and those for
 * the bag redraw the rows as well. Each row turns its way into a Step, whose act either leaves the
 * popup open or closes it first.
 */
import { itemInputType } from '../core/enums/goods';
import { systemGoToId } from '../core/enums/home';
import { reg, type Screens } from '../core/registry';
import type { Goods } from '../data/rows';
import { Button, Component, Label, Node } from '../engine';
import { freeGold } from '../player/invest';
import { heldOf } from '../player/items';
import type { Num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { nodeOf } from '../ui/common/layers';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import type { Tone } from '../ui/kit/look';
import type { MissingItem } from '../ui/openers/shop';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { heldAndNeeded } from '../ui/widgets/prices';
import { tint, toneButton } from '../ui/widgets/states';
import { buyWords, isPack, placeOfUse } from './goods';
import { type Way, waysTo } from './waysTo';

/**
 * ItemComposeLay closes this popup through nodeOf by this name, so it has to stay equal to the
 * static key.
 */
declare module '../core/registry' {
  interface Screens {
    itemNotEnoughPropLay: ItemNotEnoughPropLay;
  }
}

/** What the button of a way says and does. */
interface Step {
  text: string;
  /**
   * Without a tone the button is gold.
   */
  tone?: Tone;
  act(): void;
}
const GO = { text: '前 往', tone: 'blue' } as const;

const { BUILDING_UPDATE_LV, COLLEGE, FRIEND, TALENT, TALENT_SKILL_LV_LITTLE, VEHICLE_MODIFY, VEHICLE_UPDATE } =
  systemGoToId;
/** Places that choose what the goods are for, and the screens on which the player has chosen that himself. */
const CHOSEN_ON: Partial<Record<number, (keyof Screens)[]>> = {
  [BUILDING_UPDATE_LV]: ['buildingLay', 'mansionUpdateLay', 'unionBuildingLay'],
  // In the safe they are lacked only for something better that he puts together.
  [COLLEGE]: ['collegeChooseTalentLay', 'bag'],
  // Rumours are only lacked in the town of whom they are about.
  [FRIEND]: ['main'],
  [TALENT]: ['talentUpdateLay', 'bag'],
  [TALENT_SKILL_LV_LITTLE]: ['talentUpdateLay'],
  [VEHICLE_MODIFY]: ['vehicleModifyLay'],
  [VEHICLE_UPDATE]: ['vehicleUpdateLay'],
};

/** Text and count start at the cell's right, or at the edge where there is none. */
const [BESIDE_CELL, AT_EDGE] = [-194, -288];

/** What is missing, how much of it, and where it can be had. It stays open while the player gets it. */
export class ItemNotEnoughPropLay extends Component implements Told<'ItemNotEnoughPropLay'> {
  static readonly key = 'itemNotEnoughPropLay';
  private item: MissingItem = { itemId: 0 };
  private curNum: Num = 0;
  private ways: Way[] = [];
  private readonly ui = bind(this, {
    biaotiLab: Label,
    tubiaoSpr: Node,
    touzikaLab: Label,
    xiaoguoLab: Label,
    numberLab: Label,
    ways: ScrollViewEx,
  });

  setData(item: MissingItem): void {
    this.item = item;
    // The caller's count wins for the first drawing; later updates ask count() instead.
    this.curNum = item.currCount ?? this.count();
    this.ways = waysTo(item.itemId);
    if (this.loaded) this.updateUiInfo();
  }

  override onLoad(): void {
    // records is a function because setData and updateData replace the array; one passed in here
    // would soon be the old one.
    fillList(this.ui.ways, { records: () => this.ways, fill: (row, way) => this.showWay(row, way) });
    // It grows by itself.
    if (this.item.itemId === reg.goods.PRIZE_GOLD_ID) this.schedule(() => this.recount(), 1);
    this.updateUiInfo();
  }

  updateItemUiInfo(): void {
    this.updateData();
  }

  updateAttriUiInfo(): void {
    this.recount();
  }

  updateData(): void {
    // The count comes before the rows: they ask isEnough, which reads curNum, to choose between
    // buying and using.
    this.curNum = this.count();
    this.ways = waysTo(this.item.itemId);
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    this.showHeader();
    this.ui.ways.reloadData();
  }

  /** What only a talent has keeps the count that the caller gave. */
  private count(): Num {
    const { itemId, currCount = 0 } = this.item;
    if (itemId === reg.goods.PRIZE_GOLD_ID) return freeGold(reg.userMgr);
    // Where heldOf knows no count, the caller's is used, or 0 if he gave none.
    return heldOf(reg.userMgr, itemId) ?? currCount;
  }

  private recount(): void {
    const count = this.count();
    // The tick each second mostly has to compare only; the header is redrawn on a changed count,
    // and the rows are left alone.
    if (count === this.curNum) return;
    this.curNum = count;
    this.showHeader();
  }

  private get needNum(): Num {
    // A request without a target asks for one piece.
    return this.item.targetCount ?? 1;
  }

  private showHeader(): void {
    const { curNum, item, needNum, ui } = this;
    const { db } = reg;
    const row = db.GoodsDB[item.itemId];
    if (!row) return;
    const [reward] = entriesOf(`${item.itemId}=-1`);
    addCommonGoodInfo({ node: ui.tubiaoSpr, reward, isHaveFrame: true });
    // Without a title of its own the prefab's text stays.
    if (item.title) ui.biaotiLab.text = item.title;
    ui.touzikaLab.text = row.name;
    ui.xiaoguoLab.text = item.noDesc ? '' : `描述：${row.introduct}`;
    ui.numberLab.text = `数量：${heldAndNeeded(curNum, needNum, 3).join(' / ')}`;
    tint(ui.numberLab, this.isEnough);
  }

  private get isEnough(): boolean {
    return reg.arith.isBigSame(this.curNum, this.needNum);
  }

  /**
   * Fills one row. Position and visibility are set for both cases, with goods and without, so a
   * row that is filled again keeps nothing of its former way.
   */
  private showWay(row: Node, way: Way): void {
    const { goodStatic: goods } = way;
    const text = bindUnder(row, 'lab1', Label);
    const held = bindUnder(row, 'lab2', Label);
    const cell = bindUnder(row, 'cell', Node);
    text.text = way.desc;
    // The cell is 84 wide around x -256 and ends at -214, so text at -194 leaves a gap of 20.
    // Without a cell it moves left to -288.
    text.node.x = held.node.x = goods ? BESIDE_CELL : AT_EDGE;
    // With goods the name moves up to 20 to make room for the held count at -20; alone it sits in
    // the middle.
    text.node.y = goods ? 20 : 2;
    cell.active = held.node.active = goods !== undefined;
    if (goods) {
      const [reward] = entriesOf(`${goods.goodsId}=-1`);
      addCommonGoodInfo({ node: cell, reward, isHaveFrame: true, isShowInfo: true });
      held.text = `拥有数量:${reg.userMgr.getItemNumByType(goods.goodsId)}`;
    }
    const step = this.stepOf(way);
    const button = bindUnder(row, 'gotoBut', Button);
    // A way without a step remains as plain information, with no button.
    button.node.active = step !== null;
    if (!step) return;
    bindUnder(button.node, 'lab', Label).text = step.text;
    toneButton(button, step.tone ?? 'gold');
    onTap(button.node, () => step.act());
  }

  /**
   * The order of the cases matters. Composing is tested before kind, so it leaves the popup open
   * even for a way of kind 'go', and goods that are already held in sufficient number are offered
   * for use before they are offered for sale.
   */
  private stepOf({ kind, gotoId, param, goodStatic: goods, mallStatic: offer }: Way): Step | null {
    const { itemId, useParam } = this.item;
    const go = (id: number, about?: unknown) => reg.fun.goToLayById(id, about, useParam);
    if (!gotoId) return null;
    if (gotoId === systemGoToId.COMPOSE) return { ...GO, act: () => go(gotoId, itemId) };
    if (kind === 'go') return { ...GO, act: () => this.leave(() => go(gotoId, param)) };
    if (kind === 'use') return this.use(Number(param));
    // Only the lacked goods themselves count here. A pack that contains them has another id and
    // can still be bought when there is enough.
    if (goods?.goodsId === itemId && this.isEnough) return this.nextWith(goods);
    if (!goods || !offer) return null;
    const { plain, opened } = buyWords(offer);
    return {
      text: isPack(goods) ? opened : plain,
      // The popup stays open under a purchase, so that its count can be updated afterwards. The
      // buy dialog gets the id of the lacked goods, other places the way's own param.
      act: () => go(gotoId, gotoId === systemGoToId.ITEM_BUY ? itemId : param),
    };
  }

  /** Bought already: now it can be used, here or elsewhere. Whoever came from what it is for goes back to that. */
  private nextWith(goods: Goods): Step | null {
    // Goods that can be used directly open the use dialog; for others without a place of use the
    // row shows no button.
    if (goods.canUse === 1) return this.use(goods.goodsId);
    const place = placeOfUse(goods);
    if (!place) return null;
    const go = () => {
      // If talentUpdateLay is open and the place is TALENT, closing this popup is enough: the
      // player is back where he chose.
      if (!CHOSEN_ON[place]?.some(nodeOf)) reg.fun.goToLayById(place);
    };
    return { ...GO, act: () => this.leave(go) };
  }

  /**
   * Hands the caller's useParam on as param1 and leaves this popup open behind the dialog.
   */
  private use(goodId: number): Step {
    const { useParam: param1 } = this.item;
    const act = () => reg.commonUi.createItemUseLay({ goodId, itemState: itemInputType.ITEM_USE, param1 });
    return { text: '使 用', act };
  }

  /**
   * The popup is gone before go runs, so go must not touch its nodes.
   */
  private leave(go: () => void): void {
    this.node.destroy();
    go();
  }
}
