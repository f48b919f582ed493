/*
 * Lists the ways to contribute to the union, of which the player may take one a day. fill draws a
 * row from the fixed table and the player's own member record, and offer adds the cost and the
 * request. Nothing is remembered here: news of the union or of items reloads the rows, while a
 * change of diamonds renews only the counter. A successful request does not redraw the rows
 * itself, but leaves that to updateUiInfo.
 */
import { reg } from '../core/registry';
import type { PrizeEntry } from '../data/DbGoods';
import type { UnionConstruction } from '../data/rows';
import { Button, Component, Label, Node, Sprite } from '../engine';
import { hasBuilt } from '../player/union';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { entriesOf } from '../ui/common/prizes';
import { onTap } from '../ui/common/taps';
import { color } from '../ui/kit/look';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { canPay } from '../ui/widgets/prices';
import { enableButton } from '../ui/widgets/states';
import { write } from '../ui/write';

/** What the player does for his union today: one of several things. */
export class UnionBuildingLay extends Component {
  static readonly key = 'unionBuildingLay';
  private readonly ui = bind(this, { diamondLab: Label, list: ScrollViewEx });

  override onLoad(): void {
    this.updateAttriUiInfo();
    // The table is fixed, so the rows stay the same; what a reload renews is the state drawn in
    // them.
    fillList(this.ui.list, {
      records: () => Object.values(reg.db.UnionConstruction),
      fill: (cell, option) => this.fill(cell, option),
    });
  }

  updateUiInfo(): void {
    this.ui.list.reloadData();
  }

  updateAttriUiInfo(): void {
    this.ui.diamondLab.text = reg.userMgr.diamond;
  }

  /**
   * A cost may be an item, and its held number stands in the row, so the rows have to be drawn
   * again.
   */
  updateItemUiInfo(): void {
    this.updateUiInfo();
  }

  private fill(cell: Node, option: UnionConstruction): void {
    const { ID, Name, Icon, EffectText, Cost } = option;
    const self = reg.userMgr.selfUnionMemberData;
    const isBuilder = hasBuilt(self);
    // constructID counts only together with hasBuilt. After building with option 2, row 2 shows
    // the stamp in place of its button, and the other rows keep a disabled button that tells the
    // player to come back tomorrow.
    const isDone = isBuilder && self?.constructID === ID;
    const button = bindUnder(cell, 'buildBut', Button);
    const [price] = entriesOf(Cost);
    ResMgr.loadSpf(`myGui/family/${Icon}`, bindUnder(bindUnder(cell, 'cell', Node), 'spr', Sprite));
    // Frames are used up to number 5, so an option with ID 7 would get the fifth as well.
    ResMgr.loadSpf(`ui/cell-${Math.min(ID, 5)}`, bindUnder(cell, 'cell', Sprite));
    ResMgr.loadSpf(isDone ? 'ui/row-own' : 'ui/row', bindUnder(cell, 'ground', Sprite));
    write(cell, { nameLab: Name, effectLab: `效果：${EffectText}` });
    button.node.active = !isDone;
    bindUnder(cell, 'doneSpr', Node).active = isDone;
    enableButton(button, !isBuilder, '今天已经建设过了，请明天再来');
    if (price) this.offer(cell, option, price);
  }

  private offer(cell: Node, { ID, Reward }: UnionConstruction, price: PrizeEntry): void {
    const { db, goods, userMgr } = reg;
    const button = bindUnder(cell, 'buildBut', Node);
    const cost = bindUnder(cell, 'costLab', Label);
    const isItem = price.bigType === goods.ITEM_BIG_TYPE_GOOD;
    const held = userMgr.getItemNumByType(price.typeId);
    ResMgr.loadSpf(`myGui/item/${db.GoodsDB[price.typeId]?.iconId}`, bindUnder(cell, 'costSpr', Sprite));
    // An item shows held and needed, such as 3/5, and turns to the bad colour when too few are
    // held. Any other cost shows the bare amount, and its colour gives no warning.
    cost.text = isItem ? `${held}/${price.count}` : price.count;
    cost.node.color = isItem && num(held) < num(price.count) ? color.bad.onLight : color.good.onLight;
    onTap(button, () => {
      // What the player holds may have changed since the row was drawn, so payment is checked at
      // the tap.
      if (!canPay(price)) return;
      request(reg.pb.M_ID_UNION_CONSTRUCTION, { constructionId: ID }, () => {
        // The popup may be gone when the reply comes; the reward effect then gets null instead of
        // a dead node.
        reg.commonUi.createRewardFloatEffectByNode(Reward, button.valid ? button : null);
        reg.commonUi.createShowTipInfo('恭喜您，建设成功!');
      });
    });
  }
}
