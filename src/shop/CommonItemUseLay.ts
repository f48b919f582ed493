/*
 * Lists all goods that serve one purpose and uses one of them per tap. `setData` stores the
 * request, and `updateData` derives the entries, the talent or company block and the list from it.
 * A tap goes through `apply`, which either sends the use to the server or hands the choice back to
 * the caller. `updateItemUiInfo` redraws the list for changed items.
 */
import { goodsCategory, itemSingleUseType } from '../core/enums/goods';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { Goods } from '../data/rows';
import { Button, Component, Label, Node } from '../engine';
import type { itemTemp } from '../net/records';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { getNeedAddSpeedToCompanyNextModel } from '../ui/features/companies';
import { speedText } from '../ui/features/speed';
import type { QuickUse } from '../ui/openers/shop';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { toneButton } from '../ui/widgets/states';
import { write } from '../ui/write';

declare module '../core/registry' {
  interface Screens {
    commonItemUseLay: CommonItemUseLay;
  }
}

const { TALENT, INVEST, CONSORTIUM } = itemSingleUseType;
/** What serves each of them. */
const CATEGORIES: Record<number, number> = {
  [TALENT]: goodsCategory.TALENT,
  [INVEST]: goodsCategory.INVEST,
  [CONSORTIUM]: goodsCategory.BUSINESS_WAR,
};
/**
 * Takes the place of an item id for goods that are not in the bag, so that the sort has a number
 * for every entry.
 */
const NOT_HELD = -1;

/**
 * All goods of one kind, those in the bag first. Each tap uses one, and the screen stays open for the next. Nothing in
 * the game opens it.
 */
export class CommonItemUseLay extends Component implements Told<'CommonItemUseLay'> {
  static readonly key = 'commonItemUseLay';
  private use: QuickUse = { state: TALENT };
  private entries: { goods: Goods; itemId: number }[] = [];
  private readonly ui = bind(this, {
    talentLay: Node,
    nameLab: Label,
    abilityLab: Label,
    companyLay: Node,
    speedLab: Label,
    baseLab: Label,
    missingLab: Label,
    items: ScrollViewEx,
  });

  setData(use: QuickUse): void {
    this.use = use;
    // Before loading the nodes are not bound yet; the request is only kept, and `onLoad` draws it.
    if (this.loaded) this.updateData();
  }

  override onLoad(): void {
    fillList(this.ui.items, {
      records: () => this.entries,
      fill: (cell, { goods }) => this.showGoods(cell, goods),
    });
    this.updateData();
  }

  override onDestroy(): void {
    // The talent's own screen may show values from before the goods were used.
    if (this.use.state === TALENT) refresh('talentUpdateLay', 'updateUiInfo');
  }

  updateData(): void {
    const { db, sort, userMgr } = reg;
    // Starts from the table and not from the bag, so goods that the player lacks are listed too.
    this.entries = Object.values(db.GoodsDB)
      .filter(({ category }) => category === CATEGORIES[this.use.state])
      .map(goods => ({ goods, itemId: userMgr.getItemByType(goods.goodsId)?.itemId ?? NOT_HELD }))
      .sort(sort.singleUseSort);
    this.updateTalentAttriInfo();
    this.showCompany();
    this.ui.items.reloadData();
  }

  /** What is used up goes down to the others that the player lacks. */
  updateItemUiInfo(items: itemTemp[]): void {
    // An item that is gone changes its id to `NOT_HELD` and thereby its rank, which takes a new
    // sort. Otherwise only the counts differ, and the entries keep their order.
    if (items.some(({ isExist }) => !isExist)) this.updateData();
    else this.ui.items.reloadData();
  }

  updateTalentAttriInfo(): void {
    const { ui, use } = this;
    const { arith, userMgr } = reg;
    // Undefined for another kind of use or an unknown talent; the block is then hidden.
    const talent = use.state === TALENT ? userMgr.talentList[use.useParam ?? 0] : undefined;
    ui.talentLay.active = talent !== undefined;
    if (!talent) return;
    ui.nameLab.text = talent.static?.name ?? '';
    const ability = Math.trunc(userMgr.getTalentAptValue(talent.level, userMgr.getTalentApt(talent)));
    ui.abilityLab.text = arith.getCostStrUnitNumber(ability);
  }

  private showCompany(): void {
    const { ui, use } = this;
    // Works like the talent's block, so at most one of the two is visible, and for `CONSORTIUM`
    // neither.
    const company = use.state === INVEST ? reg.userMgr.investList[use.useParam ?? 0] : undefined;
    ui.companyLay.active = company !== undefined;
    if (!company) return;
    ui.speedLab.text = speedText(company.getGoldSpeed);
    ui.baseLab.text = speedText(company.baseGoldSpeed);
    ui.missingLab.text = speedText(getNeedAddSpeedToCompanyNextModel(company.getGoldSpeed));
  }

  private showGoods(cell: Node, { goodsId, introduct, name }: Goods): void {
    // The count decides the button's text and colour. The tap is the same in both cases, since
    // `apply` checks the stock itself.
    const held = num(reg.userMgr.getItemNumByType(goodsId));
    const [reward] = entriesOf(`${goodsId}=${held}`);
    const button = bindUnder(cell, 'but', Button);
    addCommonGoodInfo({ node: bindUnder(cell, 'cell', Node), reward, isHaveFrame: true, isShowInfo: true });
    write(cell, { titleLab: name, detailLab: introduct });
    bindUnder(button.node, 'lab', Label).text = held ? '使 用' : '获 取';
    toneButton(button, held ? 'gold' : 'blue');
    onTap(button.node, () => this.apply(goodsId));
  }

  private apply(goodsId: number): void {
    const { fun, state, useParam = 0 } = this.use;
    const { net, pb, userMgr } = reg;
    // Asked again at the tap, because the last one may be used up since the row was drawn.
    if (!userMgr.isEnoughItemNum({ itemType: goodsId, num: 1, isGoTo: true, useParam })) return;
    // Nothing is sent for this kind: the caller gets the goods id through `fun`, and the screen
    // closes. The other kinds leave it open.
    if (state === CONSORTIUM) {
      fun?.(goodsId);
      this.node.destroy();
      return;
    }
    // The `!` rests on the stock check above; this line must stay behind it.
    const { itemId } = userMgr.getItemByType(goodsId)!;
    // `param1` tells whom the item is for: the talent or the company, or 0 when the request named
    // none.
    net.sendPbMsg(pb.M_ID_USE_ITEM, { itemId, itemNum: 1, param1: useParam }, null, pb.M_ID_USE_ITEM);
  }
}
