import { goodsCategory } from '../core/enums/goods';
import { reg } from '../core/registry';
import { Component, Node } from '../engine';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { entriesOf } from '../ui/common/prizes';
import { onTap } from '../ui/common/taps';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { canPay } from '../ui/widgets/prices';
import { write } from '../ui/write';

declare module '../core/registry' {
  interface Screens {
    unionFightUseBookLay: UnionFightUseBookLay;
  }
}

/** One secret for each war. */
export class UnionFightUseBookLay extends Component {
  static readonly key = 'unionFightUseBookLay';
  private readonly ui = bind(this, { list: ScrollViewEx });

  override onLoad(): void {
    const books = Object.values(reg.db.GoodsDB).filter(({ category }) => category === goodsCategory.UNION_WAR);
    fillList(this.ui.list, {
      records: () => books,
      fill: (cell, { goodsId, name }) => {
        const [reward] = entriesOf(`${goodsId}=-1`);
        const [price] = entriesOf(`${goodsId}=1`);
        addCommonGoodInfo({ node: bindUnder(cell, 'cell', Node), reward, isHaveFrame: true, isShowInfo: true });
        write(cell, { nameLab: name, countLab: `${num(reg.userMgr.getItemNumByType(goodsId))}/1` });
        onTap(bindUnder(cell, 'but', Node), () => price && canPay(price) && this.read(goodsId));
      },
    });
  }

  updateItemUiInfo(): void {
    this.ui.list.reloadData();
  }

  private read(bookType: number): void {
    request(reg.pb.M_ID_UNION_FIGHT_USE_BOOK, { bookType }, () => this.valid && this.node.destroy());
  }
}
