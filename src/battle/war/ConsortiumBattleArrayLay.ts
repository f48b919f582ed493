import { itemIdType } from '../../core/enums/goods';
import { battleType } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import { Component, Label, Node, Sprite } from '../../engine';
import { num } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { ScrollViewEx } from '../../ui/ScrollViewEx';
import { fillList } from '../../ui/widgets/fillList';
import { tint } from '../../ui/widgets/states';
import { write } from '../../ui/write';
import { hasCard, prepare } from '../core/lineups/businessWar';
import { payForTired, refuse } from '../core/lineups/Lineup';

declare module '../../core/registry' {
  interface Screens {
    consortiumBattleArrayLay: ConsortiumBattleArrayLay;
  }
}

const MOST = 5;
const NUMERALS = '一二三四五';
const SLOTS = [1, 2, 3, 4, 5, 6];

/** Teams for the business war that were put together before: choose one and go. Nothing in the game opens it. */
export class ConsortiumBattleArrayLay extends Component {
  static readonly key = 'consortiumBattleArrayLay';
  private selected = reg.userMgr.getSaveUserData().lastBaSelectIndex ?? 0;
  private readonly ui = bind(this, {
    costLay: Node,
    cardLab: Label,
    diamondLab: Label,
    list: ScrollViewEx,
    chuzhanBut: Node,
  });

  override onLoad(): void {
    onTap(this.ui.chuzhanBut, () => this.go());
    fillList(this.ui.list, {
      records: () => this.lineups,
      fill: (cell, lineup, index) => this.fill(cell, lineup, index),
      tap: (lineup, index) => this.choose(lineup, index),
    });
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { cardLab, costLay, diamondLab, list } = this.ui;
    const { userMgr } = reg;
    const cards = num(userMgr.getItemNumByType(itemIdType.CONSORTIUM_CHALLENGE_CARD));
    costLay.active = this.isChallenge;
    cardLab.text = `${cards}/1`;
    tint(cardLab, cards > 0);
    diamondLab.text = userMgr.getBAToBattleCost(this.chosen);
    list.reloadData();
  }

  updateItemUiInfo(): void {
    this.updateUiInfo();
  }

  /** Against somebody whom the player has named. */
  private get isChallenge(): boolean {
    return reg.userMgr.consortiumFightUserId !== 0;
  }

  /** Those that are saved, and room for one more. */
  private get lineups(): number[][] {
    return [...reg.userMgr.consortiumBattleArray.map(({ talentIds }) => talentIds), []].slice(0, MOST);
  }

  private get chosen(): number[] {
    return this.lineups[this.selected] ?? [];
  }

  /** A place that is still free asks for its team at once. */
  private choose(lineup: number[], index: number): void {
    this.selected = index;
    this.updateUiInfo();
    if (!lineup.length) edit(lineup);
  }

  private fill(cell: Node, lineup: number[], index: number): void {
    const { arith, userMgr } = reg;
    const addBut = bindUnder(cell, 'addBut', Node);
    addBut.active = !lineup.length;
    onTap(addBut, () => this.choose(lineup, index));
    bindUnder(cell, 'lineupLay', Node).active = lineup.length > 0;
    bindUnder(cell, 'selectSpr', Node).active = index === this.selected;
    write(cell, {
      nameLab: `阵容${NUMERALS[index]}`,
      renshuLab: lineup.length,
      abilityLab: arith.getCostStrUnitNumber(userMgr.getDATalentAllAttriValue(lineup)),
    });
    onTap(bindUnder(cell, 'bianjiBut', Node), () => edit(lineup));
    for (const number of SLOTS) this.fillSlot(bindUnder(cell, `talent${number}`, Node), lineup[number - 1]);
  }

  private fillSlot(slot: Node, talentId = 0): void {
    const { commonUi, userMgr } = reg;
    const talent = userMgr.talentList[talentId];
    const times = bindUnder(slot, 'timesLab', Label);
    const picture = bindUnder(slot, 'spr', Sprite);
    if (talent) commonUi.showTalentHead(picture.node, talentId);
    else ResMgr.loadSpf('myGui/talent/talent_icon_02', picture);
    const left = num(this.isChallenge ? talent?.consortiumChallengeTimes : talent?.consortiumFightTimes);
    const price = talent && this.isChallenge ? userMgr.getTalentGoBattleCost(talent) : 0;
    times.text = talent ? (price ? `${price}钻` : `${left}次`) : '';
    tint(times, left > 0);
  }

  private go(): void {
    const { userMgr } = reg;
    const { chosen, isChallenge, selected } = this;
    const send = () =>
      prepare(chosen, () => {
        userMgr.getSaveUserData().lastBaSelectIndex = selected;
        userMgr.setSaveUserData();
        if (this.valid) this.node.destroy();
      });
    if (!chosen.length) refuse('此阵容未设置出阵的商人');
    else if (isChallenge) {
      if (hasCard()) payForTired(userMgr.getBAToBattleCost(chosen), send, '商人');
    } else if (userMgr.getBAIsCanToBattle(chosen)) send();
    else refuse('出阵的商人挑战次数不足');
  }
}

const edit = (baList: number[]) =>
  reg.commonUi.createConsortiumEditBALay({ type: battleType.CONSORTIUM, baList: [...baList] });
