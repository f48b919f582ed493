import { reg } from '../core/registry';
import type { Goods } from '../data/rows';
import { Component, Label, Node } from '../engine';
import { strategyCards } from '../player/companies';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { type Picked, showCard } from './strategyCards';

declare module '../core/registry' {
  interface Screens {
    expandSingleSelectCompose: ExpandSingleSelectCompose;
  }
}

/** The cards of one industry, by their levels. */
export class ExpandSingleSelectCompose extends Component implements Told<'ExpandSingleSelectCompose'> {
  static readonly key = 'expandSingleSelectCompose';
  private category = 0;
  private picked: Picked = {};
  private chosen = 0;
  private readonly ui = bind(this, { titleLab: Label, cards: ScrollViewEx });

  setData(category: number, picked: Picked): void {
    for (const id of Object.keys(picked)) delete picked[id];
    Object.assign(this, { category, picked });
  }

  override onLoad(): void {
    const cards = strategyCards(({ category }) => category === this.category);
    this.ui.titleLab.text = cards[0]?.name ?? '';
    fillList(this.ui.cards, {
      columns: 4,
      records: () => cards,
      fill: (cell, card) => showCard(bindUnder(cell, 'cell', Node), card, this.picked, card.goodsId === this.chosen),
      tap: card => this.open(card),
    });
  }

  updateUiInfo(): void {
    this.ui.cards.reloadData();
  }

  private open({ goodsId, param1 }: Goods): void {
    this.chosen = goodsId;
    this.updateUiInfo();
    if (param1 === 1) reg.commonUi.createShowTipInfo('此卡不能操作！');
    else reg.commonUi.createExpandCompose(goodsId, this.picked);
  }
}
