import { reg } from '../core/registry';
import { Component, Label, Node } from '../engine';
import { strategyCards } from '../player/companies';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { type Picked, showCard } from './strategyCards';

declare module '../core/registry' {
  interface Screens {
    expandSelectCompose: ExpandSelectCompose;
  }
}

/** One card among those of a level, from whichever industry. */
export class ExpandSelectCompose extends Component implements Told<'ExpandSelectCompose'> {
  static readonly key = 'expandSelectCompose';
  private level = 1;
  private choose!: (cardId: number) => void;
  private picked: Picked = {};
  private chosen = 0;
  private readonly ui = bind(this, { cards: ScrollViewEx, sureBut: Node });

  setData(level: number, choose: (cardId: number) => void, picked: Picked): void {
    Object.assign(this, { level, choose, picked });
  }

  override onLoad(): void {
    const cards = strategyCards(({ param1 }) => param1 === this.level);
    fillList(this.ui.cards, {
      columns: 4,
      records: () => cards,
      fill: (cell, card) => {
        showCard(bindUnder(cell, 'cell', Node), card, this.picked, card.goodsId === this.chosen);
        bindUnder(cell, 'nameLab', Label).text = card.name;
      },
      tap: ({ goodsId }) => {
        this.chosen = goodsId;
        this.ui.cards.reloadData();
      },
    });
    onTap(this.ui.sureBut, () => this.confirm());
  }

  private confirm(): void {
    const { chosen, picked } = this;
    const isHeld = reg.userMgr.isEnoughItemNum({ itemType: chosen, num: 1, disList: picked, isGoTo: true });
    if (!isHeld) return;
    this.choose(chosen);
    this.node.destroy();
  }
}
