import { cooperationComposeType } from '../core/enums/town';
import { reg } from '../core/registry';
import type { Goods } from '../data/rows';
import { Component, Label, Node } from '../engine';
import { PAIR, strategyCards } from '../player/companies';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { request } from '../ui/request';
import { Stepper } from '../ui/widgets/Stepper';
import { type Picked, showCard } from './strategyCards';

declare module '../core/registry' {
  interface Screens {
    expandCompose: ExpandCompose;
  }
}

const { COMPOSE, DECOMPOSE } = cooperationComposeType;
/** Cards of the lowest level can't be taken apart, those of the highest can't be put together. */
const [LOWEST, HIGHEST] = [1, 12];

/** Two cards of a level become one of the next, or the other way round. */
export class ExpandCompose extends Component implements Told<'ExpandCompose'> {
  static readonly key = 'expandCompose';
  private higher!: Goods;
  private lower: Goods | undefined;
  private picked: Picked = {};
  private way = COMPOSE;
  private readonly ui = bind(this, {
    composeLay: Node,
    decomposeLay: Node,
    stepper: Stepper,
    restLab: Label,
    sureBut: Node,
  });

  setData(cardId: number, picked: Picked): void {
    this.higher = reg.db.GoodsDB[cardId]!;
    const { category, param1 } = this.higher;
    [this.lower] = strategyCards(card => card.category === category && card.param1 === param1 - 1);
    this.picked = picked;
  }

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.composeLay, () => this.turn(COMPOSE));
    onTap(ui.decomposeLay, () => this.turn(DECOMPOSE));
    onTap(ui.sureBut, () => this.confirm());
    ui.stepper.onChange = () => this.showRest();
    this.updateState();
  }

  /** After the cards in the bag have changed. */
  updateState(): void {
    const { higher, lower, picked, ui } = this;
    const cards = { lower1: lower, lower2: lower, higher };
    for (const lay of [ui.composeLay, ui.decomposeLay]) {
      for (const [name, card] of Object.entries(cards)) {
        const cell = bindUnder(lay, name, Node);
        if (card) showCard(cell, card, picked, false);
      }
    }
    ui.composeLay.active = higher.param1 < HIGHEST;
    ui.decomposeLay.active = higher.param1 > LOWEST;
    this.turn(higher.param1 < HIGHEST ? COMPOSE : DECOMPOSE);
  }

  private get most(): number {
    const { higher, lower, picked, way } = this;
    const held = (card?: Goods) => (card ? reg.userMgr.getItemNumByTypeAndExpand(card.goodsId, picked) : 0);
    return way === COMPOSE ? Math.floor(held(lower) / PAIR) : held(higher);
  }

  private turn(way: number): void {
    const { ui } = this;
    this.way = way;
    bindUnder(ui.composeLay, 'chosenSpr', Node).active = way === COMPOSE;
    bindUnder(ui.decomposeLay, 'chosenSpr', Node).active = way === DECOMPOSE;
    ui.stepper.set(this.most, 0, 0);
    this.showRest();
  }

  private showRest(): void {
    this.ui.restLab.text = `数量剩余：${this.most - this.ui.stepper.chosen}`;
  }

  private confirm(): void {
    const { audioMgr, commonUi, pb } = reg;
    const { higher, lower, ui, way } = this;
    const count = ui.stepper.chosen;
    if (!count || !lower) {
      commonUi.createShowTipInfo('数量不足！');
      return;
    }
    const isUp = way === COMPOSE;
    const [given, gained] = isUp ? [lower, higher] : [higher, lower];
    const body = { goodId: given.goodsId, type: way, count: isUp ? PAIR * count : count };
    request(pb.M_ID_COOPERATION_COMPOSE, body, () => {
      audioMgr.playSFX(audioMgr.SOUND_PATH_UPGRAD_SMALL);
      if (this.valid) this.celebrate(isUp, `${gained.goodsId}=${isUp ? count : PAIR * count}`);
    });
  }

  private celebrate(isUp: boolean, won: string): void {
    const { composeLay, decomposeLay, sureBut } = this.ui;
    reg.commonUi.createRewardFloatEffectByNode(won, sureBut);
    const cells = isUp
      ? [bindUnder(composeLay, 'higher', Node)]
      : ['lower1', 'lower2'].map(name => bindUnder(decomposeLay, name, Node));
    for (const node of cells) reg.fun.addNodeAndCreateSpineAction({ node, path: 'ui005/ui005' });
  }
}
